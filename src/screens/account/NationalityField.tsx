/*
 * Lets a donor pick a country from the list that the store keeps under auth. While that list is
 * empty, the field shows the state of the loading in place of choices. Value and fault belong to
 * the form around it, which also gets the chosen country through onChange.
 */
import { SelectField } from '../../components/form/SelectField';
import type { Field } from '../../components/form/useForm';
import { WhenLoaded } from '../../components/page/WhenLoaded';
import { fetchCountriesData } from '../../domain/account/registration';
import { useAppDispatch, useAppSelector } from '../../hooks/store';
import { useLoaded } from '../../hooks/useLoaded';
import { appStrings } from '../../localization/strings';
import type { CountryItem } from '../../services/records/startUp';

interface NationalityFieldProps extends Pick<Field<CountryItem | undefined>, 'value' | 'fault'> {
  onChange(country: CountryItem): void;
}

/** The country whose national a donor is. The countries are loaded once for as long as the app runs. */
export function NationalityField(field: NationalityFieldProps) {
  const dispatch = useAppDispatch();
  const countries = useAppSelector(({ auth }) => auth.countriesData);
  // A filled list in the store is used as it is and nothing is fetched. The result only feeds
  // WhenLoaded below; the choices are read from the store.
  const list = useLoaded(async () => (countries.length > 0 ? countries : (await dispatch(fetchCountriesData()))?.Data));
  const { nationality, selectNationality } = appStrings.authStrings;
  const find = (text: string) => {
    // Blank text becomes '', which each name includes, so the search then gives the whole list.
    const wanted = text.trim().toLowerCase();
    return countries.filter(({ Name }) => Name.toLowerCase().includes(wanted));
  };
  return (
    <SelectField
      {...field}
      label={nationality}
      title={selectNationality}
      choices={countries}
      nameOf={({ Name }) => Name}
      find={find}
      missing={countries.length === 0 && <WhenLoaded page={list}>{() => null}</WhenLoaded>}
    />
  );
}
