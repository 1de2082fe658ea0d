import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { ScrollView } from 'react-native-gesture-handler';
import { appStrings } from '../../localization/strings';
import { Box, Text } from '../../theme/kit';
import { CountryFlag } from '../cause/CountryFlag';
import { Icon } from '../Icon';
import { PictureMessage } from '../page/PictureMessage';
import { Touch } from '../Touch';
import { type CountryChoice, countriesWith } from './countrySearch';
import { ListSearch } from './ListSearch';

const Row = ({ name, flag, onPress }: CountryChoice & { onPress: () => void }) => (
  <Touch
    flexDirection="row"
    alignItems="center"
    gap="xs"
    minHeight={52}
    borderBottomWidth={StyleSheet.hairlineWidth}
    borderColor="Gray_2"
    onPress={onPress}
  >
    <CountryFlag source={flag} width={32} />
    <Text variant="title_3_Regular" flex={1} numberOfLines={1}>
      {name}
    </Text>
    <Icon name="chevronForward" size={20} color="Gray_1" />
  </Touch>
);

interface CountryListProps {
  countries: readonly CountryChoice[];
  onChoose: (country: CountryChoice) => void;
  /** The first row keeps the place of its flag empty. */
  isFirstPlain?: boolean;
}

/** Countries under a field that narrows them; it fills the sheet that it stands in. */
export function CountryList({ countries, onChoose, isFirstPlain = false }: CountryListProps) {
  const [text, setText] = useState('');
  const found = countriesWith(text, countries);
  return (
    <Box flex={1} paddingTop="l">
      <ListSearch text={text} onChangeText={setText} />
      <ScrollView
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
        // Android leaves the last rows behind the keyboard.
        keyboardDismissMode="on-drag"
        contentContainerStyle={styles.list}
      >
        {found.map((country, place) => (
          <Row
            key={country.id}
            {...country}
            flag={isFirstPlain && place === 0 ? undefined : country.flag}
            onPress={() => onChoose(country)}
          />
        ))}
        {found.length === 0 && text !== '' && (
          <PictureMessage drawing="noResults" title={appStrings.componentsStrings.noResultTitle} />
        )}
      </ScrollView>
    </Box>
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 1, paddingHorizontal: 24, paddingTop: 8, paddingBottom: 40 },
});
