/*
 * Offers a campaign's countries in a sheet and leads to the causes of the chosen one. Each country
 * is first brought into the form that CountryList takes, and the id that comes back goes into the
 * route.
 */
import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CountryList } from '../../components/form/CountryList';
import { Sheet } from '../../components/sheet/Sheet';
import { useNavigation } from '../../hooks/useNavigation';
import { appStrings } from '../../localization/strings';
import { isRTL } from '../../platform/layoutDirection';
import type { CampaignCountry, CampaignInfo } from '../../services/records/catalogue';
import { log } from './campaignReports';

/**
 * Only name follows the layout direction; names holds both, so the search can match either.
 */
const choice = ({ CountryId, ArName, EnName, ImageUrl }: CampaignCountry) => ({
  id: CountryId,
  name: isRTL ? ArName : EnName,
  names: [ArName, EnName],
  flag: ImageUrl,
});

interface CountrySearchProps {
  campaign: CampaignInfo;
  isOpen: boolean;
  onClose: () => void;
}

/** Every country of a campaign, in the page's sheet. */
export function CountrySearch({ campaign, ...sheet }: CountrySearchProps) {
  const { top } = useSafeAreaInsets();
  const { navigate } = useNavigation();
  // The sheet follows the window: 800 points with an inset of 45 give 800 - 55 - 45 = 700.
  const { height } = useWindowDimensions();
  return (
    <Sheet
      label={appStrings.componentsStrings.SelectCountry}
      isPartOfPage
      {...sheet}
      style={{ height: height - 55 - top }}
    >
      <CountryList
        countries={campaign.CampaignCountries?.map(choice) ?? []}
        onChoose={({ id, name }) => {
          log('custom_call_to_action', { action: `click_on_campaign_country_${name}` });
          navigate('CampaignCausesList', { item: campaign, countryId: id });
        }}
      />
    </Sheet>
  );
}
