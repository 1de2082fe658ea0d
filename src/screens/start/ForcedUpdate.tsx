import { useEffect, useState } from 'react';
import { TextButton } from '../../components/TextButton';
import { useAppSelector } from '../../hooks/store';
import { appStrings } from '../../localization/strings';
import { device } from '../../platform/device';
import { isRTL } from '../../platform/layoutDirection';
import { getStoreVersion, openStorePage } from '../../platform/storeVersion';
import { generalData } from '../../store/selectors';
import { Text } from '../../theme/kit';
import { Dialog } from './Dialog';
import { isNewer, mustUpdate } from './versions';

/** Once open, the dialog stays: only a newer version helps. A card page is left to its end before. */
export function ForcedUpdate() {
  const general = useAppSelector(generalData);
  const isPaying = useAppSelector(({ cart }) => cart.isCardPageOpen);
  const [isOld, setOld] = useState(false);

  useEffect(() => {
    if (!mustUpdate(general, device.os)) return;
    getStoreVersion().then(
      published => {
        if (published && isNewer(published, device.version)) setOld(true);
      },
      () => {},
    );
  }, [general]);

  if (!isOld || isPaying) return null;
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
