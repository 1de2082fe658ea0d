/*
 * Lists the accounts that the store holds for a phone number and dispatches the choice of the one
 * that is pressed. The dispatch goes through the busy runner, whose flag is passed on to the page.
 * Nothing here navigates after a choice. The header button and the back key share one exit, which
 * picks pages by their part in signing in instead of going one page back.
 */
import { FormPage } from '../../components/form/FormPage';
import { IconTile } from '../../components/IconTile';
import { CardRow } from '../../components/list/CardRow';
import { Picture } from '../../components/Picture';
import { chooseAccount } from '../../domain/account/signIn';
import { partOf } from '../../domain/session/signInPages';
import { useAppDispatch, useAppSelector } from '../../hooks/store';
import { useBackKey } from '../../hooks/useBackKey';
import { useBusy } from '../../hooks/useBusy';
import { useNavigation } from '../../hooks/useNavigation';
import { useScreenVisits } from '../../hooks/useScreenVisit';
import { appStrings } from '../../localization/strings';
import { reportBack } from '../../platform/reports';
import type { MobileAccount } from '../../services/records/account';
import { Colors } from '../../theme/colors';
import { Box, Text } from '../../theme/kit';

/**
 * Names the page both in the visit and in the report of going back, so the two match.
 */
const NAME = 'Choose Account';
/**
 * Halved for the radius of a photo: 48 gives 24, a full circle.
 */
const PICTURE = 48;

/** One phone number, several donors: who is it? */
export default function ChooseAccount() {
  const dispatch = useAppDispatch();
  const { remove } = useNavigation();
  const accounts = useAppSelector(({ auth }) => auth.mobileAccountsList);
  const [isBusy, run] = useBusy();
  useScreenVisits(NAME);

  function leave() {
    reportBack(NAME);
    // The code on the page below has been used: back to all ways in.
    remove(page => partOf(page) === 'way');
  }
  // The back key has to take the same exit as the header, or it would lead to the page whose code
  // is used up.
  useBackKey(true, leave);

  return (
    <FormPage
      onBack={leave}
      title={appStrings.authStrings.chooseAccount}
      text={appStrings.authStrings.chooseAccountYouWantToLogin}
      isBusy={isBusy}
    >
      <Box gap="m" marginTop="s">
        {accounts.map(account => (
          <ChooseAccountComponent
            key={account.DonorId}
            account={account}
            onPress={() => void run(() => dispatch(chooseAccount(account)))}
          />
        ))}
      </Box>
    </FormPage>
  );
}

/**
 * The user name leads, with the full name under it. When the user name is empty or missing, the
 * full name moves up and the second line is dropped. Boolean() turns an empty name into false,
 * which renders nothing, instead of leaving a bare string outside a Text.
 */
const ChooseAccountComponent = ({ account, onPress }: { account: MobileAccount; onPress(): void }) => (
  <CardRow padding="m" onPress={onPress}>
    <Portrait address={account.DonorPhoto} />
    <Box flex={1}>
      <Text variant="title_3_Meduim" numberOfLines={1}>
        {account.UserName || account.FullName}
      </Text>
      {Boolean(account.UserName) && (
        <Text variant="Caption_1_Regular" numberOfLines={2}>
          {account.FullName}
        </Text>
      )}
    </Box>
  </CardRow>
);

/**
 * An empty address counts as no photo. The icon takes the same size and round shape, so the names
 * beside it stay in line.
 */
const Portrait = ({ address }: { address?: string }) =>
  address ? (
    <Picture
      source={address}
      style={{ width: PICTURE, height: PICTURE, borderRadius: PICTURE / 2, backgroundColor: Colors.Gray_3 }}
    />
  ) : (
    <IconTile icon="profile" size={PICTURE} isRound />
  );
