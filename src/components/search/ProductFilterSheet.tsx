import { ScrollView } from 'react-native';
import { monthOptions } from '../../domain/catalogue/catalogueCodes';
import {
  type CountryRow,
  countriesInOrder,
  countryNameOf,
  type GenderChoice,
  searchCountries,
  sortOptions,
} from '../../domain/catalogue/catalogueFilters';
import { appStrings } from '../../localization/strings';
import { getCountryFlag } from '../../theme/format';
import { Box, Text } from '../../theme/kit';
import { CountryFlag } from '../cause/CountryFlag';
import { DonateButton } from '../DonateButton';
import { Choice } from '../form/Choice';
import { PickerField } from '../form/PickerField';
import { SelectField } from '../form/SelectField';
import { Icon } from '../Icon';
import { SettingsItem } from '../list/SettingsItem';
import { FootBar } from '../page/FootBar';
import { Header } from '../page/Header';
import { Heading } from '../page/Heading';
import { CoveringPanel } from '../sheet/CoveringPanel';
import { TextButton } from '../TextButton';
import type { ProductFilter } from './useProductFilter';

interface ProductFilterSheetProps {
  isOpen: boolean;
  filter: ProductFilter;
  countries: readonly CountryRow[];
  /** The name of a country that the list can't leave. */
  fixedCountry?: string;
  /** The list asks again with the filter's values. */
  onShowResults: () => void;
  onClose: () => void;
}

/** Sort order, country and whatever else narrows the list beneath. */
export const ProductFilterSheet = ({ isOpen, onClose, ...content }: ProductFilterSheetProps) => (
  <CoveringPanel label={appStrings.componentsStrings.Filter} isOpen={isOpen} onClose={onClose} from="bottom">
    <FilterPage onClose={onClose} {...content} />
  </CoveringPanel>
);

function FilterPage({
  filter,
  countries,
  fixedCountry,
  onShowResults,
  onClose,
}: Omit<ProductFilterSheetProps, 'isOpen'>) {
  const { values, offer, change, clear } = filter;
  const texts = appStrings.componentsStrings;
  const sorts = sortOptions(offer);
  const sortKey = values.selectedSortBy?.key ?? 0;
  const country = countries.find(({ CountryID }) => String(CountryID) === String(values.countryId));

  return (
    <>
      <Header onClose={onClose} title={texts.Filter} />
      <ScrollView contentContainerStyle={{ padding: 24, gap: 24 }}>
        <SelectField
          label={texts.SortBy.trim()}
          value={sorts.find(({ key }) => key === sortKey)}
          choices={sorts}
          nameOf={({ label }) => label}
          onChange={selectedSortBy => change({ selectedSortBy, sortBy: selectedSortBy.sortOrder })}
        />
        {fixedCountry === undefined ? (
          <SelectField
            label={texts.SelectCountry}
            value={country}
            choices={countries}
            nameOf={countryNameOf}
            pictureOf={flagOf}
            find={text => countriesInOrder(searchCountries(countries, text))}
            onChange={({ CountryID }) => change({ countryId: CountryID })}
          />
        ) : (
          <PickerField label={texts.SelectCountry} value={fixedCountry} isFixed />
        )}
        {offer.month && (
          <SelectField
            label={texts.monthOfBirth}
            value={monthOptions[values.selectedMonth]}
            choices={monthOptions}
            nameOf={({ label }) => label}
            onChange={({ key }) => change({ selectedMonth: key })}
          />
        )}
        <OtherFilters filter={filter} />
      </ScrollView>

      <FootBar flexDirection="row" alignItems="center" gap="l">
        <TextButton icon="refresh" title={texts.ClearFilter} onPress={clear} />
        <DonateButton
          style={{ flex: 1 }}
          text={{ title: texts.showResults }}
          onPress={() => {
            onClose();
            onShowResults();
          }}
        />
      </FootBar>
    </>
  );
}

const flagOf = ({ CountryID }: CountryRow) =>
  CountryID ? <CountryFlag source={getCountryFlag(CountryID)} /> : <Icon name="globe" size={24} />;

function OtherFilters({ filter: { values, offer, change } }: { filter: ProductFilter }) {
  const texts = appStrings.componentsStrings;
  if (!offer.gender && !offer.zakat && !offer.mirel) return null;
  const isGeneral = offer.zakat === 'donations';
  return (
    <Box gap="s">
      <Heading>{texts.otherFilters}</Heading>
      {offer.gender && <GenderRow picked={values.selectGender} onPick={selectGender => change({ selectGender })} />}
      {offer.zakat && (
        <SettingsItem
          caseSensitive
          title={isGeneral ? texts.acceptZakatSelectorGeneralTitle : texts.projectsAcceptZakatOnly}
          subtitle={isGeneral ? texts.acceptZakatSelectorGeneralSubtitle : texts.showAcceptZakat}
          showSwitch
          switchState={values.acceptZakat}
          switchAction={() => change({ acceptZakat: !values.acceptZakat })}
        />
      )}
      {offer.mirel && (
        <SettingsItem
          caseSensitive
          title={texts.showMirelCampaigns}
          subtitle={texts.showMirelCampaignsDesc}
          showSwitch
          switchState={values.showMirelCampaigns ?? false}
          switchAction={() => change({ showMirelCampaigns: !values.showMirelCampaigns })}
        />
      )}
    </Box>
  );
}

const genders = ['all', 'male', 'female'] as const;

const GenderRow = ({ picked, onPick }: { picked: GenderChoice; onPick: (choice: GenderChoice) => void }) => (
  <Box gap="s" accessibilityRole="radiogroup" accessibilityLabel={appStrings.componentsStrings.gender}>
    <Text variant="bodyMeduim">{appStrings.componentsStrings.gender}</Text>
    <Box flexDirection="row" gap="s">
      {genders.map((name, choice) => (
        <Choice
          key={name}
          text={appStrings.componentsStrings[name]}
          isChosen={choice === picked}
          onPress={() => onPick(choice as GenderChoice)}
        />
      ))}
    </Box>
  </Box>
);
