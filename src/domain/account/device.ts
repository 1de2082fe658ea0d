import type { Id } from '../../services/records/replies';
import { act } from '../../store/run';
import { isSignedIn } from '../../store/selectors';
import { updateCartFocusIndicator } from '../giving/basket';
import { registerDevice } from '../session/device';
import { userLogout } from '../session/session';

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
