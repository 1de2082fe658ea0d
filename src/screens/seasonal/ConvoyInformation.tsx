import { AboutText } from '../../components/cause/AboutText';
import { Country } from '../../components/cause/Country';
import { Block } from '../../components/page/Block';
import { DetailPage } from '../../components/page/DetailPage';
import { useBack } from '../../hooks/useBack';
import { useScreenVisits } from '../../hooks/useScreenVisit';
import { pick } from '../../localization/pick';
import { appStrings } from '../../localization/strings';
import type { ConvoyCampaign, DonationIcon } from '../../services/records/catalogue';
import { Box, Text } from '../../theme/kit';

const PAGE = 'Convoys Information';

interface ConvoyInformationProps {
  /** Nothing when its figures didn't come. */
  convoy?: ConvoyCampaign;
  item: DonationIcon;
}

/** What a campaign of convoys is about, and where it helps. */
export default function ConvoyInformation({ convoy, item }: ConvoyInformationProps) {
  const { campain, componentsStrings } = appStrings;
  useScreenVisits(PAGE);
  return (
    <DetailPage onBack={useBack(PAGE)}>
      <Box paddingHorizontal="l" gap="s">
        <Text variant="title_1_Meduim" accessibilityRole="header">
          {pick(item, 'CategoryName')}
        </Text>
        <Text variant="bodyRegular">{item.Title}</Text>
        <Text variant="Caption_1_Regular" color="Muted">{`L. : ${convoy?.CampaignLicense ?? ''}`}</Text>
      </Box>
      <AboutText title={campain.AboutCampaign} text={item.Description} />
      <Block title={componentsStrings.countries} count={convoy?.Countries?.length} unit={componentsStrings.country}>
        <Box flexDirection="row" flexWrap="wrap" gap="s">
          {convoy?.Countries?.map(({ CountryId, CountryName }) => (
            <Box
              key={CountryId}
              height={40}
              justifyContent="center"
              paddingHorizontal="xs"
              borderWidth={1}
              borderColor="Gray_2"
              borderRadius="l"
            >
              <Country id={CountryId} name={CountryName} isSmall />
            </Box>
          ))}
        </Box>
      </Block>
    </DetailPage>
  );
}
