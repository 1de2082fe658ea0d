import type { Id } from '../../services/records/replies';
import { submission } from '../../store/request';
import { isSignedIn } from '../../store/selectors';

/** Tells the charity whose messages this phone gets: the donor's, or those for everybody. */
export const registerDevice = submission(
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
