import { useState } from 'react';
import { ScrollView } from 'react-native';
import { monthOptions } from '../../domain/catalogue/catalogueCodes';
import {
  type CountryRow,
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
import { ListSearch } from '../form/ListSearch';
import { PickerField } from '../form/PickerField';
import { Icon } from '../Icon';
import { SettingsItem } from '../list/SettingsItem';
import { FootBar } from '../page/FootBar';
import { Header } from '../page/Header';
import { Heading } from '../page/Heading';
import { ChoiceSheet } from '../sheet/ChoiceSheet';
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
  <CoveringPanel isOpen={isOpen} onClose={onClose} from="bottom">
    <FilterPage onClose={onClose} {...content} />
  </CoveringPanel>
);

type Field = 'sort' | 'country' | 'month';

function FilterPage({
  filter,
  countries,
  fixedCountry,
  onShowResults,
  onClose,
}: Omit<ProductFilterSheetProps, 'isOpen'>) {
  const [openField, setOpenField] = useState<Field>();
  const { values, offer, change, clear } = filter;
  const texts = appStrings.componentsStrings;
  const sorts = sortOptions(offer);
  const sortKey = values.selectedSortBy?.key ?? 0;
  const country = countries.find(({ CountryID }) => String(CountryID) === String(values.countryId));
  const closeField = () => setOpenField(undefined);

  return (
    <>
      <Header left={{ icon: 'close', onPress: onClose, label: appStrings.kit.close }} title={texts.Filter} />
      <ScrollView contentContainerStyle={{ padding: 24, gap: 24 }}>
        <PickerField
          label={texts.SortBy.trim()}
          value={sorts.find(({ key }) => key === sortKey)?.label}
          onPress={() => setOpenField('sort')}
        />
        <PickerField
          label={texts.SelectCountry}
          value={fixedCountry ?? countryNameOf(country)}
          isFixed={fixedCountry !== undefined}
          onPress={() => setOpenField('country')}
        />
        {offer.month && (
          <PickerField
            label={texts.monthOfBirth}
            value={monthOptions[values.selectedMonth]?.label}
            onPress={() => setOpenField('month')}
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

      <ChoiceSheet
        isVisible={openField === 'sort'}
        title={texts.SortBy}
        rows={sorts}
        label={({ label }) => label}
        isPicked={({ key }) => key === sortKey}
        onPick={selectedSortBy => change({ selectedSortBy, sortBy: selectedSortBy.sortOrder })}
        onClose={closeField}
      />
      <ChoiceSheet
        isVisible={openField === 'month'}
        title={texts.monthOfBirth}
        rows={monthOptions}
        label={({ label }) => label}
        isPicked={({ key }) => key === values.selectedMonth}
        onPick={({ key }) => change({ selectedMonth: key })}
        onClose={closeField}
      />
      <CountrySheet
        isVisible={openField === 'country'}
        countries={countries}
        picked={country}
        onPick={({ CountryID }) => change({ countryId: CountryID })}
        onClose={closeField}
      />
    </>
  );
}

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

interface CountrySheetProps {
  isVisible: boolean;
  countries: readonly CountryRow[];
  picked?: CountryRow;
  onPick: (row: CountryRow) => void;
  onClose: () => void;
}

function CountrySheet({ countries, picked, ...sheet }: CountrySheetProps) {
  const [text, setText] = useState('');
  return (
    <ChoiceSheet
      {...sheet}
      isTall
      title={appStrings.componentsStrings.SelectCountry}
      rows={searchCountries(countries, text)}
      label={countryNameOf}
      isPicked={row => row === picked}
      picture={({ CountryID }) =>
        CountryID ? <CountryFlag source={getCountryFlag(CountryID)} /> : <Icon name="globe" size={24} />
      }
    >
      <ListSearch text={text} onChangeText={setText} />
    </ChoiceSheet>
  );
}
