import type { Id } from '../../services/records/replies';
import { submission } from '../../store/request';
import { act } from '../../store/run';
import { isSignedIn } from '../../store/selectors';
import { updateCartFocusIndicator } from '../giving/basket';
import { userLogout } from '../session/session';

const registerDevice = submission(
  'UPDATEDEVICETOKEN_FETCH',
  ({ api, device, storage, getState }) =>
    async (deviceId: Id, playerId: string, isActive: string, languageId: string) => {
      const answer = await api.UpdateDeviceToken({
        AppID: 1,
        DeviceID: deviceId,
        CurrentAppVersion: api.currentVersion,
        AppVersion: api.currentVersion,
        DonorID: isSignedIn(getState()) ? getState().auth.donorId : null,
        LanguageID: languageId,
        UniqID: await device.getUniqueId(),
        PlayerID: playerId,
        IsIOS: api.isIOS,
        IsActive: isActive,
      });
      if (answer?.Data !== undefined) await storage.set('deviceId', String(answer.Data));
      return answer;
    },
);

/** Registers the device for push messages, in another language when one is given, and signs out where asked to. */
export const updateDeviceToken = act(
  async (
    { api, dispatch, getState },
    deviceId: Id,
    playerId: string,
    isActive: string,
    { signsOut = false, languageId = api.language }: { signsOut?: boolean; languageId?: string } = {},
  ) => {
    const hasDonor = isSignedIn(getState());
    const isRegistered = await dispatch(registerDevice(deviceId, playerId, isActive, languageId));
    if (isRegistered && hasDonor) dispatch(updateCartFocusIndicator(true));
    if (signsOut) await dispatch(userLogout());
  },
);
