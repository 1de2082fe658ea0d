import { expect, test } from 'vitest';
import { createTestStore } from '../../store/testStore';
import type { SocialAccount } from './registration';
import { signInWithProvider } from './socialSignIn';

const fail = async () => Promise.reject(new Error('offline'));
const FACEBOOK = 2;
const GOOGLE = 3;

test.each<
  [
    what: string,
    accountType: SocialAccount['accountType'],
    answer: () => Promise<unknown>,
    donorId: unknown,
    page?: string,
  ]
>([
  ['known account signs in', FACEBOOK, async () => ({ IsSuccess: true }), 7, 'LoginMainPage'],
  [
    'new account asks for a phone number',
    FACEBOOK,
    async () => ({ IsSuccess: false }),
    null,
    'CompleteDataAfterSignupMobile',
  ],
  ['Facebook account that could not be looked up stays here', FACEBOOK, fail, null, 'LoginMainPage'],
  ['Google account that could not be looked up counts as new', GOOGLE, fail, null, 'CompleteDataAfterSignupMobile'],
])('a %s', async (_what, accountType, CheckExistingSocialAccount, donorId, page) => {
  const create = async () => ({ Succeed: true, Token: 'T', DonorId: 7, FullName: 'Amal' });
  const store = createTestStore({
    api: { CheckExistingSocialAccount, CreateUser: create },
    stack: ['MainPage', 'LoginMainPage'],
  });
  await store.dispatch(signInWithProvider({ firstName: 'Amal', providerId: 'x1', accountType }, false));
  expect(store.getState().auth.donorId).toBe(donorId);
  expect(store.routes().at(-1)?.name).toBe(page);
});
