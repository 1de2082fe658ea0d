import { beforeEach, expect, test } from 'vitest';
import { connectedApp } from '../../store/serviceStore';
import type { Thunk } from '../../store/store';
import { saveNewPhoneNumber } from '../account/registration';
import { submitLogin } from '../account/signIn';
import { basketLine } from '../giving/giving';
import { AddProductToBasketAction } from '../giving/inserts';
import { type CollectionForm, requestCollection } from './collectors';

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
  await app.dispatch(submitLogin('amal', 'Amal-2024!', {}));
  for (const status of [200, 400]) {
    service.control.fail({ path: `api/${path}`, status, message: `No, by ${status}` });
    await app.dispatch(ask());
  }
  expect(app.toasts.map(({ message }) => message)).toEqual(['No, by 200', 'No, by 400']);
});
