/*
 * Shows a campaign's first countries as chips with flag and name, under a heading that counts them
 * all. A press on a country goes to the campaign's causes with that country's id. If some are left
 * out, a last chip tells how many and calls onShowAll, with which the page opens its full list.
 */
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { CountryFlag } from '../../components/cause/CountryFlag';
import { Icon } from '../../components/Icon';
import { Block } from '../../components/page/Block';
import { Touch } from '../../components/Touch';
import { useNavigation } from '../../hooks/useNavigation';
import { appStrings } from '../../localization/strings';
import { isRTL } from '../../platform/layoutDirection';
import type { CampaignCountry, CampaignInfo } from '../../services/records/catalogue';
import { Colors } from '../../theme/colors';
import { Box, Text } from '../../theme/kit';

const SHOWN = 5;

/**
 * The style stands before the spread, so a style passed to a chip would replace this one and not
 * add to it. The children reach Touch through the same spread.
 */
const Chip = (touch: ComponentProps<typeof Touch>) => <Touch style={styles.chip} {...touch} />;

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
  // Of 8 countries 5 are shown and 3 hidden, so the last chip reads 3. With 4 the result is -1
  // and, as with 0, that chip is left out.
  const hidden = countries.length - SHOWN;
  return (
    <Block title={componentsStrings.countries} count={countries.length} unit={componentsStrings.country}>
      <Box flexDirection="row" flexWrap="wrap" gap="s">
        {countries.slice(0, SHOWN).map(({ CountryId, ArName, EnName, ImageUrl }) => (
          <Chip
            key={CountryId}
            onPress={() => navigate('CampaignCausesList', { item: itemCampaign, countryId: CountryId })}
          >
            <CountryFlag source={ImageUrl} />
            <Text variant="Caption_1_Regular">{isRTL ? ArName : EnName}</Text>
          </Chip>
        ))}
        {hidden > 0 && (
          <Chip label={`${hidden} ${kit.others}`} onPress={onShowAll}>
            <Icon name="plus" size={16} />
            <Text variant="Caption_1_Meduim">{hidden}</Text>
            <Box width={1} height={17} backgroundColor="Gray_2" />
            <Text variant="Caption_1_Regular">{kit.others}</Text>
          </Chip>
        )}
      </Box>
    </Block>
  );
}

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 44,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 22,
    borderColor: Colors.Gray_2,
  },
});
