/*
 * Turns the store's countries into choices for a searchable list inside a sheet. A choice closes
 * the sheet and opens the results for that country.
 */
import { useMemo } from 'react';
import { useWindowDimensions } from 'react-native';
import { CountryList } from '../../components/form/CountryList';
import type { CountryChoice } from '../../components/form/countrySearch';
import { Sheet } from '../../components/sheet/Sheet';
import { useAppSelector } from '../../hooks/store';
import { useNavigation } from '../../hooks/useNavigation';
import { appStrings } from '../../localization/strings';
import { getCountryFlag } from '../../theme/format';

interface CountrySheetProps {
  isOpen: boolean;
  onClose: () => void;
}

/** All countries that the charity works in; each leads to its causes. */
export default function CountrySheet({ isOpen, onClose }: CountrySheetProps) {
  const { navigate } = useNavigation();
  const countries = useAppSelector(({ globalData }) => globalData.countries);
  // Built anew only when the store's list changes, not each time the sheet opens or closes. Until
  // there are countries, the list is empty. Both names go along in names, whichever one is shown.
  const choices = useMemo(
    () =>
      countries?.map(({ CountryID, CountryName, CountryNameEn }) => ({
        id: CountryID,
        name: CountryName,
        names: [CountryName, CountryNameEn],
        flag: getCountryFlag(CountryID),
      })) ?? [],
    [countries],
  );
  // The sheet takes three quarters of the window, 600 of 800, and follows when the window changes
  // its size.
  const { height } = useWindowDimensions();
  function choose({ id, name }: CountryChoice) {
    // Closes before it navigates, so the sheet isn't left open on the page behind.
    onClose();
    navigate('CountrySearchResults', { searchText: null, countryId: id, countryName: name });
  }
  return (
    <Sheet
      label={appStrings.componentsStrings.SelectCountry}
      isOpen={isOpen}
      onClose={onClose}
      style={{ height: 0.75 * height }}
    >
      <CountryList countries={choices} onChoose={choose} isFirstPlain />
    </Sheet>
  );
}
