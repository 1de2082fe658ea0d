import { useState } from 'react';
import { leftToRight } from '../../localization/leftToRight';
import { appStrings } from '../../localization/strings';
import { Box, Text } from '../../theme/kit';
import { Icon } from '../Icon';
import { ChoiceSheet } from '../sheet/ChoiceSheet';
import { Touch } from '../Touch';
import { type Country, countryOf, findCountries } from './countries';
import { Flag } from './Flag';
import { OutlinedBox } from './OutlinedBox';

interface CountryPickerProps {
  /** ISO code. */
  country: string;
  onChange(country: Country): void;
}

const callingNameOf = ({ name, callingCode }: Country) => `${name} ${leftToRight(`+${callingCode}`)}`;

/** The country of a phone number, by flag and calling code. */
export function CountryPicker({ country, onChange }: CountryPickerProps) {
  const [isOpen, setOpen] = useState(false);
  const shown = countryOf(country);
  return (
    <>
      <Touch
        label={`${appStrings.componentsStrings.SelectCountry}: ${shown.name} +${shown.callingCode}`}
        onPress={() => setOpen(true)}
      >
        <OutlinedBox look={isOpen ? 'focused' : 'idle'}>
          <Box flex={1} flexDirection="row" alignItems="center" justifyContent="center" gap="s">
            <Flag flag={shown.flag} />
            <Text variant="title_3_Regular">{`\u200e+${shown.callingCode}`}</Text>
            <Icon name="chevronDown" size={14} />
          </Box>
        </OutlinedBox>
      </Touch>
      <ChoiceSheet
        isOpen={isOpen}
        title={appStrings.componentsStrings.SelectCountry}
        find={findCountries}
        label={callingNameOf}
        isPicked={({ iso }) => iso === country}
        picture={({ flag }) => <Flag flag={flag} />}
        onPick={onChange}
        onClose={() => setOpen(false)}
      />
    </>
  );
}
