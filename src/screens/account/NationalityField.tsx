import { SelectField } from '../../components/form/SelectField';
import type { Field } from '../../components/form/useForm';
import { LoadingSpinner } from '../../components/motion/LoadingSpinner';
import { FailedToLoad } from '../../components/page/FailedToLoad';
import { fetchCountriesData } from '../../domain/account/registration';
import { useAppDispatch, useAppSelector } from '../../hooks/store';
import { useLoaded } from '../../hooks/useLoaded';
import { appStrings } from '../../localization/strings';
import type { CountryItem } from '../../services/records/startUp';
import { Box } from '../../theme/kit';

/** The countries are loaded once for as long as the app runs. */
function useCountries() {
  const dispatch = useAppDispatch();
  const countries = useAppSelector(({ auth }) => auth.countriesData);
  const { state, again } = useLoaded('countries', async () =>
    countries.length > 0 ? countries : (await dispatch(fetchCountriesData()))?.Data,
  );
  return { countries, hasFailed: state === 'failed', again };
}

interface NationalityFieldProps extends Pick<Field<CountryItem | undefined>, 'value' | 'fault'> {
  onChange(country: CountryItem): void;
}

/** The country whose national a donor is. */
export function NationalityField({ value, fault, onChange }: NationalityFieldProps) {
  const { countries, hasFailed, again } = useCountries();
  const { nationality, selectNationality } = appStrings.authStrings;
  const find = (text: string) => {
    const wanted = text.trim().toLowerCase();
    return countries.filter(({ Name }) => Name.toLowerCase().includes(wanted));
  };
  return (
    <SelectField
      value={value}
      fault={fault}
      onChange={onChange}
      label={nationality}
      title={selectNationality}
      choices={countries}
      nameOf={({ Name }) => Name}
      find={find}
      missing={
        countries.length === 0 &&
        (hasFailed ? (
          <FailedToLoad onRetry={again} />
        ) : (
          <Box alignItems="center" padding="xl">
            <LoadingSpinner />
          </Box>
        ))
      }
    />
  );
}
