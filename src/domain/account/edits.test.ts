import { expect, test } from 'vitest';
import { appStrings } from '../../localization/strings';
import { isRTL } from '../../platform/layoutDirection';
import type { TextPart } from '../../services/records/profile';
import { createTestStore, type TestParts } from '../../store/testStore';
import { loginPropChanged } from '../session/session';
import { deleteAccount } from './deletion';
import { changeLanguage } from './language';
import { allowPromotion, savePersonalData } from './personalData';
import { fetchProfile } from './profile';
import { saveNewPhoneNumber } from './registration';

const profile = { FullName: 'Amal', Address: 'Doha', UserName: 'amal', Mobile: '+974 33123456' };
const donor = { type: 'LOGIN_PROP_CHANGED', prop: 'donorId', value: 7 } as const;
const answering = (answer: unknown) => async () => answer;
const silent = () => Promise.reject(new Error('The service does not answer'));

/** A donor whose profile is loaded when it is asked for, with the name that was saved last; notes each form that goes out. */
function signedIn({ api, ...parts }: TestParts, answers: unknown[] = [{ Success: true }]) {
  const forms: unknown[][] = [];
  const save = async (...form: unknown[]) => {
    forms.push(form);
    return answers.shift();
  };
  const read = async () => ({ ...profile, FullName: (forms.at(-1)?.[0] as TextPart | undefined)?.data ?? 'Amal' });
  const store = createTestStore({
    ...parts,
    api: { GetDonorProfileDataFull: read, ProfileChangeData: save, ...api },
  });
  store.dispatch(donor);
  store.dispatch({ ...donor, prop: 'fullname', value: profile.FullName });
  return { ...store, forms };
}

test('what the donor leaves alone goes out as the profile has it, also when that has to be loaded first', async () => {
  const { dispatch, forms, routes, getState, device } = signedIn({ stack: ['Settings', 'ChangePersonalInfo'] });
  await dispatch(savePersonalData('Amal Hassan', ''));
  expect(forms[0]?.map(part => (part as { data?: string } | undefined)?.data)).toEqual([
    'Amal Hassan',
    '',
    undefined,
    'amal',
    undefined,
    undefined,
  ]);
  expect(routes().map(({ name }) => name)).toEqual(['Settings']);
  expect([getState().auth.fullname, device.get('fullname')]).toEqual(['Amal Hassan', 'sealed:Amal Hassan']);

  const lost = signedIn({ api: { GetDonorProfileDataFull: answering(undefined) } });
  await lost.dispatch(savePersonalData('', ''));
  expect([lost.forms, lost.toasts.length]).toEqual([[], 1]);
});

test('an answer from before a change doesn’t bring the old name back', async () => {
  let answer = (_profile: object) => {};
  const slow = new Promise<object>(resolve => (answer = resolve));
  const now = { ...profile, FullName: 'Amal Hassan' };
  const answers = [slow, profile, now];
  const store = signedIn({ api: { GetDonorProfileDataFull: async () => answers.shift() } });
  const asked = store.dispatch(fetchProfile());
  await store.dispatch(savePersonalData(now.FullName, ''));
  answer(profile);
  await asked;
  expect([store.getState().auth.fullname, store.device.get('fullname')]).toEqual(['Amal Hassan', 'sealed:Amal Hassan']);
});

test('what was changed on another phone stays: only the donor’s own changes go over it', async () => {
  const seen = { ...profile, DonorPhotoPath: 'old.png' };
  const now = { ...profile, FullName: 'Amal Hassan', Address: 'Al Khor' };
  const store = signedIn({ api: { GetDonorProfileDataFull: answering(now) } }, [{ Success: true }, { Success: true }]);
  const see = () => store.dispatch({ type: 'PROFILE_FETCH_SUCESS', profile: seen });
  const photo = { name: 'File', filename: 'me.png', type: 'image/png', data: 'pixels' };
  see();
  await store.dispatch(savePersonalData(seen.FullName, seen.Address, photo));
  see();
  await store.dispatch(savePersonalData(seen.FullName, 'Lusail'));
  expect(store.forms.map(([name, address, file]) => [name, address, file])).toMatchObject([
    [{ data: 'Amal Hassan' }, { data: 'Al Khor' }, photo],
    [{ data: 'Amal Hassan' }, { data: 'Lusail' }, undefined],
  ]);
});

test('two switches that are turned in a row both reach the service', async () => {
  const store = signedIn({}, [{ Success: true }, { Success: true }]);
  const turned = [store.dispatch(allowPromotion('sms', false)), store.dispatch(allowPromotion('email', false))];
  expect(await Promise.all(turned)).toEqual([true, true]);
  expect(store.forms.map(form => form.slice(4))).toEqual([
    [undefined, false],
    [false, undefined],
  ]);
});

test.each([
  ['agrees', { Success: true }, true, 'false'],
  ['refuses', { Success: false, response: 'Not now' }, false, 'true'],
  ['says nothing', undefined, false, 'true'],
])('the phone keeps what the donor allows as the service does: it %s', async (_what, answer, agreed, kept) => {
  // The profile is read once more afterwards, which may take long.
  const profiles = [{ ...profile, SMSOptIn: true, EmailOptIn: true }, new Promise(() => {})];
  const api = { GetDonorProfileDataFull: async () => profiles.shift() };
  const store = signedIn({ kept: { SMS_OPT_IN: 'true' }, api }, [answer]);
  expect(await store.dispatch(allowPromotion('sms', false))).toBe(agreed);
  expect(store.getState().profile.profileItem).toMatchObject({ SMSOptIn: !agreed, EmailOptIn: true });
  expect(store.forms[0]?.slice(4)).toEqual([undefined, false]);
  expect(store.device.get('SMS_OPT_IN')).toBe(kept);
  expect(store.toasts).toHaveLength(1);
  expect(store.reports.length > 0).toBe(agreed);
});

const failing = (status: number) => async () => Promise.reject(Object.assign(new Error(), { response: { status } }));
const repeated = failing(401);

const session = { token: 'T', donorId: 'sealed:7', idToken: 'T', language: 'ar' };

test.each([
  ['their own quick sign-in', 'sealed:7', answering(true), ['language', 'SHOW_NOTIFICATION_INDICATOR']],
  [
    'not that of another',
    'sealed:8',
    answering(true),
    ['idToken', 'language', 'idDonorId', 'SHOW_NOTIFICATION_INDICATOR'],
  ],
  ['nothing when it is refused', 'sealed:7', answering({ Success: false }), undefined],
  ['nothing when no answer comes', 'sealed:7', silent, undefined],
  ['all when only the answer was lost', 'sealed:7', repeated, ['language', 'SHOW_NOTIFICATION_INDICATOR']],
])('with the account the phone forgets the donor and %s', async (_what, idDonorId, DeactivateDonor, left) => {
  const kept = { ...session, idDonorId };
  const checkForExistingUsername = answering(DeactivateDonor !== repeated);
  const store = signedIn({ kept, api: { DeactivateDonor, checkForExistingUsername } });
  await store.dispatch(deleteAccount(() => {}));
  expect([...store.device.keys()]).toEqual(left ?? Object.keys(kept));
  expect(store.getState().auth.donorId).toBe(left ? null : 7);
  expect(store.toasts).toHaveLength(left ? 0 : 1);
  expect(store.reports.at(-1)).toEqual(left && ['restart']);
});

test.each([
  ['completed by pressing again', 'a user name', 'amal', true],
  ['completed by pressing again', 'none, whose session is over', undefined, true],
  ['still open after a moment’s refusal', 'none', undefined, false],
])('a deletion whose answer was lost is %s: an account with %s', async (_end, _what, UserName, isDone) => {
  const answers = [failing(502), repeated];
  const looks = [undefined, false];
  const store = signedIn({
    kept: session,
    api: {
      GetDonorProfileDataFull: answering({ ...profile, UserName }),
      DeactivateDonor() {
        if (answers.length === 1) store.dispatch(loginPropChanged('hasEnded', isDone));
        return answers.shift()?.();
      },
      checkForExistingUsername: async () => looks.shift(),
    },
  });
  await store.dispatch(deleteAccount(() => {}));
  expect(store.toasts).toMatchObject([{ message: appStrings.donorPages.deletionUnsure }]);
  await store.dispatch(deleteAccount(() => {}));
  expect([store.device.has('token'), store.getState().auth.donorId]).toEqual(isDone ? [false, null] : [true, 7]);
});

test('another language starts the app anew, whatever the device refuses; push messages follow', async () => {
  const devices: unknown[] = [];
  const register = async (device: unknown) => void devices.push(device);
  const store = signedIn({ kept: { deviceId: '31' }, api: { UpdateDeviceToken: register } });
  await store.dispatch(changeLanguage('en'));
  expect(store.reports).toEqual([]);
  store.device.set = () => {
    throw new Error('full');
  };
  await store.dispatch(changeLanguage('ar'));
  expect(isRTL).toBe(false);
  expect(devices).toMatchObject([
    { DeviceID: '31', PlayerID: 'player-1', LanguageID: '2' },
    { DeviceID: '31', PlayerID: 'player-1', LanguageID: '1' },
  ]);
  expect(store.reports.map(([name]) => name)).toEqual(['marketing.logEvent', 'restart']);
});

test.each([
  ['the profile has the new number', '+974 55512345', 'PhoneNumberChangedSuccess', false],
  ['the profile has the old one', '+974 33123456', 'OtpAuth', false],
])('a phone change whose answer is lost: %s', async (_what, Mobile, page, isWrong) => {
  const api = { SaveNewMobile: answering(undefined), GetDonorProfileDataFull: answering({ ...profile, Mobile }) };
  const store = signedIn({ api, stack: ['ChangePhone', 'OtpAuth'] });
  await store.dispatch(saveNewPhoneNumber({ mobile: '55512345', callingCode: '974', code: '123456' }));
  expect(store.routes().at(-1)?.name).toBe(page);
  expect(store.getState().auth.otpVerificationFailed).toBe(isWrong);
});

test('a new phone number is refused to a session that has ended, and its code isn’t called wrong', async () => {
  const api = {
    async SaveNewMobile() {
      store.dispatch(loginPropChanged('hasEnded', true));
      return { Succeed: false, Message: 'Please sign in again' };
    },
  };
  const store = signedIn({ api });
  await store.dispatch(saveNewPhoneNumber({ mobile: '55512345', callingCode: '974', code: '123456' }));
  expect(store.getState().auth.otpVerificationFailed).toBe(false);
  expect(store.toasts.map(({ message }) => message)).toEqual(['Please sign in again']);
});
