import { appStrings } from '../../localization/strings';
import { Box, TextInput } from '../../theme/kit';
import { Icon } from '../Icon';

/** Narrows the list under it. */
export const ListSearch = ({ text, onChangeText }: { text: string; onChangeText(text: string): void }) => (
  <Box
    flexDirection="row"
    alignItems="center"
    height={44}
    marginHorizontal="l"
    marginBottom="s"
    paddingHorizontal="xs"
    borderRadius="m"
    backgroundColor="Natural_50"
  >
    <Icon name="search" size={18} />
    <TextInput
      role="searchbox"
      accessibilityLabel={appStrings.projects.search}
      placeholder={appStrings.projects.search}
      value={text}
      onChangeText={onChangeText}
      autoCapitalize="words"
      autoCorrect={false}
      style={{ flex: 1, alignSelf: 'stretch', marginStart: 8 }}
    />
  </Box>
);
