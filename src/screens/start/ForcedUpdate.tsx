/*
 * Covers the app with a dialog whose title and message come from the general data in the store,
 * and whose one button opens the store page. Nothing here compares versions, and the dialog gets
 * no way back: the press leaves it standing.
 */
import { TextButton } from '../../components/TextButton';
import { useAppSelector } from '../../hooks/store';
import { appStrings } from '../../localization/strings';
import { isRTL } from '../../platform/layoutDirection';
import { openStorePage } from '../../platform/storeVersion';
import { generalData } from '../../store/selectors';
import { Text } from '../../theme/kit';
import { Dialog } from './Dialog';

/** Asks for a newer version, in the charity's words. A card page is left to its end before. */
export function ForcedUpdate() {
  const general = useAppSelector(generalData);
  const isPaying = useAppSelector(({ cart }) => cart.isCardPageOpen);
  // Stands after both selectors, as hooks must run in the same order on every render. Once the
  // flag is cleared, the store renders the dialog.
  if (isPaying) return null;

  const [title = '', message = ''] = isRTL
    ? [general.HV_Mobile_Must_Update_Title_Ar, general.HV_Mobile_Must_Update_Message_Ar]
    : [general.HV_Mobile_Must_Update_Title_En, general.HV_Mobile_Must_Update_Message_En];
  return (
    <Dialog label={title} backdrop="rgba(0,0,0,0.7)">
      <Text variant="title_2_SemiBold">{title}</Text>
      <Text variant="bodyRegular" marginTop="s">
        {message}
      </Text>
      <TextButton
        title={appStrings.start.updateNow}
        variant="title_3_SemiBold"
        color="Urgent"
        onPress={() => void openStorePage().catch(() => {})}
        alignSelf="flex-end"
        marginTop="m"
      />
    </Dialog>
  );
}
