import { appStrings } from '../../localization/strings';
import { Box, Text } from '../../theme/kit';
import { Icon } from '../Icon';
import { passwordNeeds } from './newPassword';

const needs = [
  ['length', 'atLeast8Characters'],
  ['capital', 'atLeastOneCapitalLetter'],
  ['digit', 'atLeastOneNumber'],
  ['special', 'AtLeastOneSpecialChar'],
] as const;

/** What makes a good password: advice, which the service may insist on. */
export const PasswordNeeds = ({ password }: { password: string }) => (
  <Box gap="ss" paddingHorizontal="s">
    {needs.map(([need, text]) => (
      <Box key={need} accessible flexDirection="row" alignItems="center" gap="s">
        {password !== '' && <Mark isMet={passwordNeeds[need].test(password)} />}
        <Text variant="Caption_1_Regular" flex={1}>
          {appStrings.authStrings[text]}
        </Text>
      </Box>
    ))}
  </Box>
);

const Mark = ({ isMet }: { isMet: boolean }) => (
  <Box role="img" aria-label={isMet ? appStrings.kit.met : appStrings.kit.notMet}>
    {isMet ? <Icon name="check" size={14} color="Tertiary03_700" /> : <Icon name="close" size={14} color="Error" />}
  </Box>
);
