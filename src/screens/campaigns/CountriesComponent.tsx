import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Icon } from '../../components/Icon';
import { Touch } from '../../components/Touch';
import { useNavigation } from '../../hooks/useNavigation';
import { appStrings } from '../../localization/strings';
import { isRTL } from '../../platform/layoutDirection';
import type { CampaignCountry, CampaignInfo } from '../../services/records/catalogue';
import { Colors } from '../../theme/colors';
import { Box, Text } from '../../theme/kit';
import { BlockHeading } from './BlockHeading';

const SHOWN = 5;

const Chip = ({ onPress, label, children }: { onPress: () => void; label?: string; children: ReactNode }) => (
  <Touch label={label} style={styles.chip} onPress={onPress}>
    {children}
  </Touch>
);

interface CountriesComponentProps {
  countries: readonly CampaignCountry[];
  itemCampaign: CampaignInfo;
  /** Opens the list of all of them. */
  onShowAll: () => void;
}

/** Where a campaign helps; each country leads to its causes there. */
export function CountriesComponent({ countries, itemCampaign, onShowAll }: CountriesComponentProps) {
  const { navigate } = useNavigation();
  const { componentsStrings, kit } = appStrings;
  const hidden = countries.length - SHOWN;
  return (
    <Box>
      <BlockHeading title={componentsStrings.countries} count={countries.length} unit={componentsStrings.country} />
      <Box flexDirection="row" flexWrap="wrap" paddingHorizontal="l" gap="s">
        {countries.slice(0, SHOWN).map(({ CountryId, ArName, EnName, ImageUrl }) => (
          <Chip
            key={CountryId}
            onPress={() => navigate('CampaignCausesList', { item: itemCampaign, countryId: CountryId })}
          >
            <Image source={ImageUrl} style={styles.flag} accessible={false} />
            <Text variant="Caption_1_Regular">{isRTL ? ArName : EnName}</Text>
          </Chip>
        ))}
        {hidden > 0 && (
          <Chip label={`${hidden} ${kit.more}`} onPress={onShowAll}>
            <Icon name="plus" size={16} />
            <Text variant="Caption_1_Meduim">{hidden}</Text>
            <Box width={1} height={17} backgroundColor="Gray_2" />
            <Text variant="Caption_1_Regular">{kit.more}</Text>
          </Chip>
        )}
      </Box>
    </Box>
  );
}

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 35,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 17,
    borderColor: Colors.Gray_2,
  },
  flag: { width: 26, height: 20, borderRadius: 5, borderWidth: 1, borderColor: Colors.Gray_3 },
});
