/*
 * Lays out what is known of a campaign in a fixed order: names, progress, description, countries,
 * key figures and photos. All parts read from the same item. Progress, countries and photos are
 * checked here first, so a campaign without them gets no empty block.
 */
import { AboutText } from '../../components/cause/AboutText';
import { KeyFigures } from '../../components/cause/KeyFigures';
import { Block } from '../../components/page/Block';
import { appStrings } from '../../localization/strings';
import { isRTL } from '../../platform/layoutDirection';
import type { CampaignInfo } from '../../services/records/catalogue';
import { Box, Text } from '../../theme/kit';
import { CampaignProgress, hasProgress } from './CampaignProgress';
import { CountriesComponent } from './CountriesComponent';
import { factsOf } from './facts';
import { PhotoGallery } from './PhotoGallery';

/**
 * The last line stays even without a licence, as a bare "L: ", because a missing one becomes an
 * empty text.
 */
const Introduction = ({ item }: { item: CampaignInfo }) => (
  <Box paddingHorizontal="l" gap="ss">
    <Text variant="large_3_SemiBold" accessibilityRole="header">
      {isRTL ? item.ArName : item.EnName}
    </Text>
    <Text variant="bodyRegular">{isRTL ? item.SloganAr : item.SloganEn}</Text>
    <Text variant="Caption_1_Regular" color="Muted">{`L: ${item.Campaignlicense ?? ''}`}</Text>
  </Box>
);

interface CampaignBodyProps {
  item: CampaignInfo;
  /** Opens the list of the campaign's countries. */
  onShowCountries: () => void;
}

/** What scrolls over the campaign's picture. */
export function CampaignBody({ item, onShowCountries }: CampaignBodyProps) {
  // A campaign without the countries field counts as one with none, so the length can be read
  // below. Gallery has no such default and is tested for itself.
  const { CampaignCountries = [], Gallery } = item;
  return (
    <>
      <Introduction item={item} />
      {hasProgress(item) && (
        <Block>
          <CampaignProgress campaign={item} />
        </Block>
      )}
      <AboutText title={appStrings.campain.AboutCampain} text={isRTL ? item.DescriptionAr : item.DescriptionEn} />
      {CampaignCountries.length > 0 && (
        <CountriesComponent countries={CampaignCountries} itemCampaign={item} onShowAll={onShowCountries} />
      )}
      <KeyFigures figures={factsOf(item)} />
      {Gallery && Gallery.length > 0 && <PhotoGallery photoGalleryUriList={Gallery} />}
    </>
  );
}
