import { expect, test } from 'vitest';
import { appStrings } from '../../localization/strings';
import { createTestStore } from '../../store/testStore';
import { changePasswordAction, fetchDonationHistory, getReports, submitEditEmail } from './profile';

const answering = (answer: unknown) => async () => answer;
const failing = (status: number) => async () =>
  Promise.reject(Object.assign(new Error(), { response: { status, data: { Message: `Error ${status}` } } }));

test('a page of reports that does not come leaves the list open and ends the loading', async () => {
  const pages = [Array.from({ length: 50 }, (_, ItemId) => ({ ItemId })), undefined, [{ ItemId: 50 }]];
  const store = createTestStore({ api: { getReports: async () => pages.shift() } });
  const list = () => {
    const { reportsKafala, reportsKafalaFinished, pageLoadingReportKafala } = store.getState().profile;
    return [reportsKafala.length, reportsKafalaFinished, pageLoadingReportKafala];
  };
  await store.dispatch(getReports(false, 1));
  await store.dispatch(getReports(false, 2));
  expect(list()).toEqual([50, false, false]);
  await store.dispatch(getReports(false, 2));
  expect(list()).toEqual([51, true, false]);
});

test.each([
  ['a refusal', { IsSuccess: false, Data: null }, [[], true, 0]],
  ['an answer that is no list', { Data: {} }, [[], true, 0]],
  ['nothing given', { Data: [] }, [[], false, 0]],
  ['odd amounts', { Data: [{ AmountQR: 360.1 }, { AmountQR: 0.45 }] }, [[360.1, 0.45], false, 360.55]],
])('the payments of a period after %s', async (_what, answer, expected) => {
  const store = createTestStore({ api: { GetDonationHistory: answering(answer) } });
  await store.dispatch(fetchDonationHistory('01/01/2027', '01/31/2027'));
  const { donorPaymentsList, donorPaymentsPageLoadingError, totalPaid } = store.getState().profile;
  expect([donorPaymentsList.map(({ AmountQR }) => AmountQR), donorPaymentsPageLoadingError, totalPaid]).toEqual(
    expected,
  );
});

test('a password is changed unless the service says no', async () => {
  const change = async (ProfileChangePassword: () => Promise<unknown>) => {
    const store = createTestStore({ api: { ProfileChangePassword } });
    await store.dispatch(changePasswordAction('old', 'new'));
    return [store.routes().at(-1)?.name, ...store.toasts.map(({ message }) => message)];
  };
  expect(await change(answering({}))).toEqual(['PasswordChangeSuccess']);
  expect(await change(answering({ IsSuccess: false, Message: 'Too short' }))).toEqual(['MainPage', 'Too short']);
  const { changePasswordFailed } = appStrings.ProfileStrings;
  const { passwordUnsure } = appStrings.donorPages;
  expect(await change(async () => Promise.reject(new Error('Silence')))).toEqual(['MainPage', passwordUnsure]);
  expect(await change(failing(400))).toEqual(['MainPage', changePasswordFailed]);
  expect(await change(failing(502))).toEqual(['MainPage', passwordUnsure]);
});

test.each([
  ['a refusal', failing(400), 'Error 400'],
  ['a failure of the service', failing(504), appStrings.donorPages.changeUnsure],
  ['silence', async () => Promise.reject(new Error('Silence')), appStrings.donorPages.changeUnsure],
])('after %s a donor knows how their new address stands', async (_what, editUserEmailAPI, message) => {
  const store = createTestStore({ api: { editUserEmailAPI } });
  await store.dispatch(submitEditEmail('amal@example.org'));
  expect(store.toasts).toMatchObject([{ message }]);
  expect(store.routes().at(-1)?.name).toBe('MainPage');
});
