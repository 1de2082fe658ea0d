import { FormPage } from '../../components/form/FormPage';
import { Heading } from '../../components/page/Heading';
import { deleteAccount } from '../../domain/account/deletion';
import { useAppDispatch } from '../../hooks/store';
import { useBack } from '../../hooks/useBack';
import { useBusy } from '../../hooks/useBusy';
import { useScreenVisits } from '../../hooks/useScreenVisit';
import { appStrings } from '../../localization/strings';
import { reportAction } from '../../platform/reports';
import { Box, Text } from '../../theme/kit';

const NAME = 'Delete Account';

/** Says what goes with an account before it goes. */
export default function DeleteAccount() {
  const dispatch = useAppDispatch();
  const goBack = useBack(NAME);
  const [isBusy, run] = useBusy();
  useScreenVisits(NAME);
  const texts = appStrings.ProfileStrings;
  const title = texts.DeletemyaccountBtn;
  const remove = () => dispatch(deleteAccount(() => reportAction(NAME, title)));
  return (
    <FormPage
      onBack={goBack}
      title={texts.deleteAccountTitle}
      text={texts.deleteAccountTitledesc}
      isBusy={isBusy}
      button={{ title, onPress: () => void run(remove) }}
    >
      <Box gap="m" padding="m" borderRadius="card" backgroundColor="Primary_100">
        <Heading>{texts.AboutDeletion}</Heading>
        {[texts.DeleteInst1, texts.DeleteInst2, texts.DeleteInst3, texts.DeleteInst4].map(loss => (
          <Box key={loss} flexDirection="row" gap="xs">
            <Box width={6} height={6} marginTop="s" backgroundColor="Primary" style={{ borderRadius: 3 }} />
            <Text variant="bodyRegular" flex={1}>
              {loss}
            </Text>
          </Box>
        ))}
      </Box>
    </FormPage>
  );
}
