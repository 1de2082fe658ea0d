/*
 * Offers three ways back into an account: for a forgotten user name, a forgotten password, or
 * both. The page holds no form and sends nothing; each choice only opens the route that asks for
 * the details.
 */
import type { IconName } from '../../assets/icons';
import { FormPage } from '../../components/form/FormPage';
import { Icon } from '../../components/Icon';
import { IconTile } from '../../components/IconTile';
import { Touch } from '../../components/Touch';
import { useBack } from '../../hooks/useBack';
import { useNavigation } from '../../hooks/useNavigation';
import { useScreenVisits } from '../../hooks/useScreenVisit';
import { appStrings } from '../../localization/strings';
import type { RouteName } from '../../store/ports';
import { Box, Text } from '../../theme/kit';

/**
 * Used for both the back handler and the visit report, so the two can't drift apart.
 */
const NAME = 'Recovery Account';

/** What has the donor forgotten? */
export default function Recover() {
  const { navigate } = useNavigation();
  const goBack = useBack(NAME);
  useScreenVisits(NAME);
  const texts = appStrings.authStrings;
  // Returns a handler instead of navigating at once: open('RecoverBoth') runs during rendering,
  // and the navigation waits for the press.
  const open = (route: RouteName) => () => navigate(route);
  return (
    <FormPage
      onBack={goBack}
      drawing="signIn"
      title={`${texts.cantLoginsimple} !`}
      text={texts.pleaseChooseOneOfTheChoices}
    >
      <Box gap="m">
        <RecoverAccountButton icon="profile" title={texts.forgetUsername} onPress={open('RecoveryOptionsUsername')} />
        <RecoverAccountButton icon="lock" title={texts.forgetPassword} onPress={open('RecoveryOptionsPassword')} />
        <RecoverAccountButton icon="question" title={texts.forgetBoth} onPress={open('RecoverBoth')} />
      </Box>
    </FormPage>
  );
}

/**
 * Declared below its use, which works because Recover reads it only when it renders, after the
 * whole module has been evaluated.
 */
const RecoverAccountButton = ({ icon, title, onPress }: { icon: IconName; title: string; onPress(): void }) => (
  <Touch
    onPress={onPress}
    flexDirection="row"
    alignItems="center"
    gap="m"
    minHeight={78}
    padding="m"
    borderWidth={1}
    borderColor="Gray_2"
    borderRadius="card"
  >
    <IconTile icon={icon} size={40} />
    <Text variant="bodyMeduim" flex={1}>
      {title}
    </Text>
    <Icon name="chevronForward" size={18} color="Primary" />
  </Touch>
);
