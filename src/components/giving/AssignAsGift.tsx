/*
 * Shows a row that leads to the gift form. The store tells whether the donor is signed in, and
 * that picks the press handler: `open` itself, or the sign-in hook's function, which was given the
 * same `open`.
 */
import { useAppSelector } from '../../hooks/store';
import { useNavigation } from '../../hooks/useNavigation';
import { useSignInFirst } from '../../hooks/useSignInFirst';
import { appStrings } from '../../localization/strings';
import { isSignedIn } from '../../store/selectors';
import { Box, Text } from '../../theme/kit';
import { Icon } from '../Icon';
import { IconTile } from '../IconTile';
import { Touch } from '../Touch';

/** Opens the gift form. A guest signs in first and finds the form open then; without a sign-in the wish is forgotten. */
export function AssignAsGift({ donation }: { donation?: string }) {
  const hasDonor = useAppSelector(isSignedIn);
  const { navigate } = useNavigation();
  // `donation` may be undefined: `useGift` passes no name for a gift that is kept.
  const open = () => navigate('Gift', { donation });
  // Called on every render, as hooks must be, even when the donor is signed in and its result goes
  // unused.
  const signIn = useSignInFirst(open);

  const { AssignAsGift: title, NeedLogin } = appStrings.addToBasket;
  return (
    <Touch
      onPress={hasDonor ? open : signIn}
      flexDirection="row"
      alignItems="center"
      gap="xs"
      padding="xs"
      borderWidth={1}
      borderColor="Gray_2"
      borderRadius="card"
    >
      <IconTile icon="gift" size={56} />
      <Box flex={1} gap="ss">
        <Text variant="title_3_Meduim">{title}</Text>
        {!hasDonor && <Text variant="Caption_1_Regular">{NeedLogin}</Text>}
      </Box>
      <Icon name="chevronForward" size={20} />
    </Touch>
  );
}
