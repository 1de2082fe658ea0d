import { beforeEach, expect, test } from 'vitest';
import { appClient } from '../../../service/testClient';
import { appStrings } from '../../localization/strings';
import type { Http } from '../../platform/http';
import { createCiphers } from '../../services/ciphers';
import { settings } from '../../settings';
import { connectedApp } from '../../store/serviceStore';
import type { Thunk } from '../../store/store';
import { createTestStore } from '../../store/testStore';
import { deleteAccount } from '../account/deletion';
import { allowPromotion, savePersonalData } from '../account/personalData';
import { sendPhoneCode } from '../account/phoneCode';
import { submitMobileLoginVerification } from '../account/phoneSignIn';
import { changePasswordAction, submitEditEmail } from '../account/profile';
import {
  resetLoginCredentials,
  saveNewPhoneNumber,
  submitCompleteUserData,
  submitMobileVerificationAndUserRegistration,
  submitSocialLogin,
} from '../account/registration';
import { submitLogin } from '../account/signIn';
import { cancelSponsorship, switchDeduction } from '../commitments/deductions';
import { MobileOtpVertification } from '../giving/gifts';
import { basketLine } from '../giving/giving';
import {
  AddAdahyToBasket,
  AddProductToBasketAction,
  AddProjectInstalmentToBasket,
  AddSadakaToBasketAction,
  addMirelContributionToBasket,
  addMirelCreateCampaignToBasket,
} from '../giving/inserts';
import { CreateMirelCampaignAction, fetchEditMirelCampaign } from '../mirel/ownCampaigns';
import { changePhoneNum, olderAccount, sendCodePhone } from '../older/account';
import { addNewAdahyToBasket } from '../older/inserts';
import { DeletePersonalCampaign } from '../older/personalCampaigns';
import {
  resendActivationEmail,
  sendEmailVerifiCodeToMail,
  submitEditUserName,
  verifyUserEmailID,
} from '../older/profile';
import { type CollectionForm, orderCollection, orderCollector, requestCollection } from './collectors';
import { PaymentByCreditCard } from './payment';
import { removeLine } from './removal';

const { service, startApp } = connectedApp();
beforeEach(() => service.control.reset());

const phone = { mobile: '55512345', callingCode: '974', code: '123456' };
const noor = {
  RecieverName: 'Noor',
  RecieverMobileNumber: '33123456',
  RecieverCountryCode: '974',
  Message: '',
  hideAmountValue: false,
  DonorName: 'Amal',
  DonorMobileNumber: '33654321',
  DonorCountryCode: '974',
};
const well = basketLine({ ItemId: 40001, PaidThroughId: 4, CountryId: 101, Amount: 75 });

test.each<[string, path: string, ask: () => Thunk<Promise<unknown>>]>([
  ['a new phone number', 'Account/SaveNewMobile', () => saveNewPhoneNumber(phone)],
  ['a gift', 'Gift/CreateNewGift', () => AddProductToBasketAction(well, { gift: noor })],
  ['the code for a collector', 'Account/MobileLoginVerification', () => requestCollection({} as CollectionForm, phone)],
])('the donor reads why the service refuses %s, also by its status', async (_what, path, ask) => {
  const app = await startApp({ stack: ['MainPage', 'DonationDetails', 'AddToBasket'] });
  await app.dispatch(submitLogin('amal', 'Amal-2024!'));
  for (const status of [200, 400]) {
    service.control.fail({ path: `api/${path}`, status, message: `No, by ${status}` });
    await app.dispatch(ask());
  }
  expect(app.toasts.map(({ message }) => message)).toEqual(['No, by 200', 'No, by 400']);
});

/** What the service knows of a donor; whatever else is asked for, it has nothing. */
const known: Record<string, unknown> = {
  'DonorBasket/GetDonorBasket': [{ BasketId: 5, Amount: 75, PaidThroughId: 3 }],
  'Account/GetCompactDonorProfileData': { FullName: 'Amal', UserName: 'amal', Address: 'Doha' },
  'Account/GetDonorMirel': { Data: [] },
  'Account/GetDonorSponsorShipWithAmount': [{ SponsorshipId: 3 }],
  'User/GetDonorSponsorShipsMonthlyPayment': [{ Id: 8, PaymentTypeId: 8, IsActive: true }],
  'account/IsExistingHVUser': true,
};
const ADDRESS = 'https://service.test/';

/** A donor whose every order is turned down in this way. */
async function refusedDonor(status: number, text: string) {
  const http: Http = async (address, { isRepeatable }) => {
    const [path = ''] = address
      .replace(ADDRESS, '')
      .replace(/^\/?api\//, '')
      .split('?');
    const answer = JSON.stringify(known[path] ?? {});
    return isRepeatable ? { status: 200, text: async () => answer } : { status, text: async () => text };
  };
  const store = createTestStore({
    stack: ['MainPage', 'Settings', 'ChangePersonalInfo'],
    ciphers: createCiphers(settings),
    connect: session => appClient(ADDRESS, session, { http }).api,
  });
  const session = { Key: 'key', Segment: 'one', Pass: 'two', donorId: 7, token: 'bearer' };
  for (const [prop, value] of Object.entries(session)) store.dispatch({ type: 'LOGIN_PROP_CHANGED', prop, value });
  return store;
}

const { addToBasket, checkout, CreateMirelStrings, deductions, donorPages, kit, places, ProfileStrings } = appStrings;
const project = { TemplateId: 1, CountryId: 1, AccountTypeId: 1, InNameOf: 'Mother', ProjectName: 'A well' };
const firstGift = { ...project, ProjectId: 1, MirelId: 1, Amount: 50 };
const deduction = { Id: 8, PaymentTypeId: 8, PaidFor: 3, PaidthroughId: 1 } as Parameters<typeof switchDeduction>[0];
const missing = { ...phone, fullname: 'Amal', email: 'amal@example.org', donorId: 7, countryId: 1 };
const plan = { projectItem: {}, Deposit: 50, SelectedInstalmentMonth: 3, inNameOf: 'Mother', projectName: 'A well' };

/** The service's own words. */
const NO = 'Closed today';

/** What the donor reads after a refusal that says nothing, then after one by its status and one in an ordinary answer. */
test.each<[string, ask: () => Thunk<unknown>, empty?: string, byStatus?: string, inAnswer?: string]>([
  ['a donation', () => AddProductToBasketAction(well, {}), addToBasket.anErrorOcuured],
  ['sadaqa', () => AddSadakaToBasketAction({ CategoryId: 5 }, 40, { countryId: 101 }), addToBasket.anErrorOcuured],
  ['a sacrifice', () => AddAdahyToBasket(900, 1, 3, 101, {}), addToBasket.anErrorOcuured],
  ['instalments', () => AddProjectInstalmentToBasket(plan, {}), addToBasket.anErrorOcuured],
  ['a campaign’s first gift', () => addMirelCreateCampaignToBasket(firstGift, {}), addToBasket.anErrorOcuured],
  ['a further gift', () => addMirelContributionToBasket(firstGift, {}), addToBasket.anErrorOcuured],
  ['a removal', () => removeLine({ BasketId: 5, Amount: 75, PaidThroughId: 3 }), checkout.notRemoved],
  ['a payment', () => PaymentByCreditCard({ token: 'order', amount: 5, ids: '5', onStep() {} })],
  ['a collection', () => orderCollection({} as CollectionForm), places.unsureRequest],
  ['a collector', () => orderCollector('M', 51.5, 25.3)],
  ['a collection’s code', () => requestCollection({} as CollectionForm, phone), kit.serviceFailed],
  ['a new e-mail address', () => submitEditEmail('amal@example.org'), donorPages.changeUnsure],
  ['a password', () => changePasswordAction('a', 'b'), donorPages.passwordUnsure, ProfileStrings.changePasswordFailed],
  ['a new name', () => savePersonalData('Amal', 'Doha'), donorPages.changeUnsure],
  ['a preference', () => allowPromotion('sms', false), donorPages.changeUnsure],
  ['a new number', () => saveNewPhoneNumber(phone), kit.serviceFailed],
  ['missing data', () => submitCompleteUserData(missing), kit.serviceFailed],
  ['a recovery', () => resetLoginCredentials({} as never), kit.mayBeSent],
  ['a sign-in', () => submitLogin('amal', 'secret'), kit.serviceFailed],
  ['a sign-in’s code', () => submitMobileLoginVerification('1', '2', '3'), kit.serviceFailed],
  ['a registration', () => submitMobileVerificationAndUserRegistration(phone), kit.serviceFailed],
  [
    'a social account',
    () => submitSocialLogin({ firstName: 'Amal', providerId: '1', accountType: 3 }, false),
    kit.serviceFailed,
  ],
  ['a sender’s code', () => MobileOtpVertification('1', '2', '3'), kit.serviceFailed],
  ['a code', () => sendPhoneCode(phone, async () => 'person'), kit.serviceFailed],
  ['a deletion', () => deleteAccount(() => {}), donorPages.deletionUnsure],
  ['a stop', () => switchDeduction(deduction, false), deductions.failed, deductions.failed, deductions.failed],
  ['a cancellation', () => cancelSponsorship(deduction), deductions.failed, deductions.failed, deductions.failed],
  [
    'a campaign',
    () => CreateMirelCampaignAction({ ...project, CampaignDescription: '' } as never, {}),
    addToBasket.anErrorOcuured,
  ],
  ['a campaign’s edit', () => fetchEditMirelCampaign({}, 1, 'Mother', ''), CreateMirelStrings.editUnsureText],
  ['an older sign-in', () => olderAccount.submitLogin('amal', 'secret'), kit.serviceFailed],
  ['an older code', () => sendCodePhone('55512345'), 'Something Wrong !'],
  ['an older new number', () => changePhoneNum(phone), 'Something Wrong !'],
  ['older missing data', () => olderAccount.submitCompleteUserData(missing)],
  ['an older sacrifice', () => addNewAdahyToBasket(900, 1, 1, 101, false), 'An error occurred'],
  ['a user name', () => submitEditUserName('amal', 'noor')],
  ['an address to verify', () => verifyUserEmailID('amal@example.org'), addToBasket.anErrorOcuured],
  ['a code by e-mail', () => sendEmailVerifiCodeToMail('amal@example.org', 'person', ''), addToBasket.anErrorOcuured],
  ['an e-mail once more', () => resendActivationEmail()],
  ['a personal campaign’s end', () => DeletePersonalCampaign(4)],
])('a no to %s is a no in whatever form, and an empty one is no answer', async (...row) => {
  const [, ask, empty, byStatus = NO, inAnswer = NO] = row;
  const flags = '"IsSuccess":"False","Success":"False","Succeed":"False","Result":"False","success":"False"';
  for (const [status, text, told] of [
    [400, '', empty],
    [400, `{"ErrorMessage":"${NO}"}`, byStatus],
    [200, `{${flags},"Message":"${NO}"}`, inAnswer],
  ] as const) {
    const { dispatch, routes, toasts } = await refusedDonor(status, text);
    await dispatch(ask());
    const { name, params } = routes().at(-1) ?? {};
    // A payment that has failed is told on a page of its own.
    const read = [...toasts.map(({ message }) => message), (params as { errorMsg?: string })?.errorMsg];
    expect(read.filter(Boolean)).toEqual([told].filter(Boolean));
    expect(['ChangePersonalInfo', 'DonationsFailed', 'Settings']).toContain(name);
  }
});

test.each<[string, check: () => Thunk<unknown>]>([
  ['a sign-in', () => submitMobileLoginVerification('55512345', '974', '123456')],
  ['a registration', () => submitMobileVerificationAndUserRegistration(phone)],
  ['a new number', () => saveNewPhoneNumber(phone)],
  ['missing data', () => submitCompleteUserData(missing)],
  ['a gift', () => MobileOtpVertification('55512345', '974', '123456')],
  ['a collection', () => requestCollection({} as CollectionForm, phone)],
])('a busy service that turns everybody away calls no code wrong: %s', async (_what, check) => {
  const hear = async (status: number, answer: object) => {
    const { dispatch, getState, toasts } = await refusedDonor(status, JSON.stringify(answer));
    await dispatch(check());
    return [getState().auth.otpVerificationFailed, toasts.map(({ message }) => message)];
  };
  for (const [status, Message] of [
    [429, 'Rate limit is exceeded'],
    [403, 'Forbidden'],
    [401, 'Authorization has been denied'],
  ] as const) {
    expect(await hear(status, { Message })).toEqual([false, [kit.serviceFailed]]);
    expect((await hear(status, { Succeed: false, Message: NO })).at(-1)).toEqual([NO]);
  }
});
