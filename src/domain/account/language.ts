import type { Language } from '../../localization/texts';
import { isRTL } from '../../platform/layoutDirection';
import { act } from '../../store/run';
import { donorIdOf } from '../../store/selectors';
import { keepLanguage } from '../session/language';
import { startAnew } from '../session/session';
import { updateDeviceToken } from './device';

const languageIds: Record<Language, string> = { ar: '1', en: '2' };

/** Push messages come in the new language from now on; the app itself starts anew with it. */
export const changeLanguage = act(async ({ dispatch, getState, storage, pushService }, language: Language) => {
  const [deviceId, playerId] = await Promise.all([
    storage.get('deviceId').catch(() => null),
    pushService.getPlayerId().catch(() => undefined),
  ]);
  // Nobody waits for it.
  void dispatch(updateDeviceToken(deviceId ?? '', playerId ?? '', 'true', { languageId: languageIds[language] }));
  if ((language === 'ar') === isRTL) return;

  const user_id = String(donorIdOf(getState()) ?? getState().auth.tempDonorId ?? '');
  await dispatch(
    startAnew([
      run => run.dispatch(keepLanguage(language)),
      ({ marketing }) => marketing.logEvent('language_preference_change', { user_id, new_language: language }),
    ]),
  );
});
