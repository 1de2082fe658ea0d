import { expect, test } from 'vitest';
import { appStrings } from '../../localization/strings';
import { createTestStore } from '../../store/testStore';
import { type CodeRequest, requestPhoneCode } from './phoneCode';

const phone = { mobile: '33123456', callingCode: '974' };
const page = { fromNav: 'fromLogin', headerTitle: 'Login by phone' };
const refuse = (body?: object) => () => Promise.reject(body);

interface Case {
  token?: string;
  answer: () => Promise<unknown>;
  request?: Partial<CodeRequest>;
  opens: boolean;
  says?: unknown[];
}

test.each<[what: string, expected: Case]>([
  ['a code that was sent', { answer: async () => ({ Success: true }), opens: true }],
  [
    'no proof that a person asks',
    { token: '', answer: async () => ({ Success: true }), opens: false, says: [appStrings.kit.noCaptcha] },
  ],
  ['a refusal', { answer: async () => ({ Success: false, Message: 'Unknown' }), opens: false, says: ['Unknown'] }],
  ['an error with a reason', { answer: refuse({ ErrorMessage: 'Too many' }), opens: false, says: ['Too many'] }],
  ['no answer', { answer: refuse(), opens: false, says: [expect.any(String)] }],
  [
    'no answer, where the donor goes on all the same',
    { answer: refuse(), request: { opensAfterFailure: true }, opens: true, says: [expect.any(String)] },
  ],
])('the code page after %s', async (_what, { token = 'token', answer, request, opens, says = [] }) => {
  const sent: unknown[] = [];
  const send = (body: unknown) => {
    sent.push(body);
    return answer();
  };
  let countdowns = 0;
  const store = createTestStore({ api: { GetMobileActivationCode: send }, stack: ['MobileLogin'] });
  const startCountdown = () => void countdowns++;
  await store.dispatch(requestPhoneCode(phone, async () => token, { page, startCountdown, ...request }));

  expect(sent).toEqual(token ? [{ mobile: '97433123456', captchaToken: 'token' }] : []);
  expect(store.toasts.map(({ message }) => message)).toEqual(says);
  expect(countdowns).toBe(opens ? 1 : 0);
  const codePage = { name: 'OtpAuth', params: { ...page, mobile: '33123456', countryCode: '974' } };
  expect(store.routes().slice(1)).toEqual(opens ? [codePage] : []);
});

test.each([
  ['a code that was sent', async () => ({ Success: true }), 'info'],
  ['a failure, and of no code', refuse(), 'error'],
])('who has gone on meanwhile hears of %s', async (_what, answer, type) => {
  const leave = () => store.dispatch((_dispatch, _getState, { navigation }) => navigation.goBack());
  const leaveAndAnswer = () => {
    leave();
    return answer();
  };
  const store = createTestStore({
    api: { GetMobileActivationCode: leaveAndAnswer },
    stack: ['LoginMainPage', 'MobileLogin'],
  });
  await store.dispatch(requestPhoneCode(phone, async () => 'token', { page, opensAfterFailure: true }));
  expect(store.toasts).toMatchObject([{ type }]);
});
