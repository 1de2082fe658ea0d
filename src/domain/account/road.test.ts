import { expect, test } from 'vitest';
import type { DonationItem } from '../../services/records/catalogue';
import { settings } from '../../settings';
import { connectedApp } from '../../store/serviceStore';
import { PaymentByCreditCard } from '../checkout/payment';
import { signOrder } from '../checkout/savedCardOrder';
import { deleteFromCart, fetchCart } from '../giving/basket';
import { addOnLine, basketLine } from '../giving/giving';
import { AddAdahyToBasket, AddProductToBasketAction, AddSadakaToBasketAction } from '../giving/inserts';
import { insertLines } from '../giving/press/lines';
import { GetDonationInvoice } from '../older/basket';
import { fetchProjectsList } from '../older/catalogue';
import { GetHVAppHomePageInfo } from '../session/home';
import { getNewTempDonorId } from '../session/session';
import { submitMobileLoginVerification } from './phoneSignIn';
import { changePasswordAction, fetchProfile } from './profile';
import { submitLogin } from './signIn';

const { service, startApp } = connectedApp();

test('a guest fills a basket, signs in, finds it merged, pays and holds the receipt', async () => {
  const app = await startApp();
  const state = () => app.getState();
  await app.dispatch(GetHVAppHomePageInfo());
  await app.dispatch(getNewTempDonorId());
  const guestId = state().auth.tempDonorId;
  expect(state().main.mainList.length).toBeGreaterThan(0);
  expect(Number(guestId)).toBeGreaterThan(0);

  await app.dispatch(fetchProjectsList(0, 0, 0, 0, 0, 0, 0, 0, 0, 0, false, false, false, 0, 0, false, false, ''));
  const causes = state()
    .projects.projectsList.filter(item => (item.AmountRemaining ?? 0) > 1000)
    .slice(0, 2);
  expect(causes).toHaveLength(2);

  const line = ({ ItemId = 0, PaidThroughId = 4, CountryId }: DonationItem, index: number) =>
    basketLine({ ItemId, PaidThroughId, CountryId, Amount: 50 * (index + 1) });
  const inserted = await app.dispatch(insertLines(causes.map(line)));
  expect(inserted).toMatchObject({ amount: 150, refused: [] });
  expect(state().cart.cartNumber).toBe(2);
  await app.dispatch(fetchCart());
  expect(state().cart.dataSelected.map(({ Amount }) => Amount)).toEqual([50, 100]);

  await app.dispatch(submitLogin('amal', 'Amal-2024!'));
  expect(state().auth).toMatchObject({ fullname: expect.any(String), loading: false });
  expect(app.device.has('tempDonorId')).toBe(false);
  await app.dispatch(fetchCart());
  const lines = state().cart.dataSourceOneTimeList;
  const mine = lines.filter(line => causes.some(({ ItemId }) => ItemId === (line.ItemId ?? line.PaidForId)));
  expect(mine.map(({ Amount }) => Amount)).toEqual([50, 100]);

  const others = lines.filter(line => !mine.includes(line)).map(({ BasketId }) => `,${BasketId}`);
  if (others.length > 0) await app.dispatch(deleteFromCart(others.join('')));
  expect(state().cart.cartNumber).toBe(2);

  const ids = mine.map(({ BasketId }) => `,${BasketId}`).join('');
  const seen: number[] = [];
  const order = { donorId: state().auth.donorId ?? 0, country: 'QA', amount: 150, ids };
  const token = signOrder(order, app.api.baseURL, settings.savedCardSecret ?? '');
  await app.dispatch(PaymentByCreditCard({ token, amount: 150, ids, onStep: step => seen.push(step) }));
  expect(seen).toEqual([1, 3]);
  expect(app.routes().at(-1)).toMatchObject({ name: 'DonationInvoice', params: { amount: 150 } });

  const [{ params }] = app.routes().slice(-1) as { params: { item: { ReceiptId: number } } }[];
  await app.dispatch(GetDonationInvoice(params.item.ReceiptId));
  expect(state().cart.donationInvoice?.map(({ TotalAmount }) => TotalAmount)).toEqual([50, 100]);
  expect(app.reports).toContainEqual(['attribution.trackEvent', 'purchase', { revenue: 150 }]);
  await app.dispatch(fetchCart());
  expect(state().cart).toMatchObject({ cartNumber: 0, dataSelected: [], isUnreachable: false });

  service.control.fail({ path: 'api/DonorBasket/GetDonorBasket', status: 500 });
  await app.dispatch(fetchCart());
  expect(state().cart.isUnreachable).toBe(true);
});

test('a refused profile passes for none, and the one that is known stays', async () => {
  const app = await startApp();
  const known = () => app.getState().profile.profileItem?.FullName;
  const refuse = () =>
    service.control.fail({ path: 'api/Account/GetCompactDonorProfileData', message: 'Not now', times: 2 });
  refuse();
  await app.dispatch(submitLogin('amal', 'Amal-2024!'));
  expect([await app.dispatch(fetchProfile()), known()]).toEqual([undefined, undefined]);
  await app.dispatch(fetchProfile());
  refuse();
  expect([await app.dispatch(fetchProfile()), known()]).toEqual([undefined, 'Amal Al-Kuwari']);
});

test('the checkout charges what the service counts for the same lines', async () => {
  const app = await startApp();
  await app.dispatch(submitLogin('amal', 'Amal-2024!'));
  const [addOn] = (await app.api.GetDonationPackageAddOns(294)) ?? [];
  if (!addOn) throw new Error('The service offers no add-ons');
  const addOns = () => ({ lines: [addOnLine(addOn, 35.5)] });
  const fund = { ItemId: 1201, AccountTypeId: 1201, PaidThroughId: 3, CountryId: 613 };

  const donations = [
    AddProductToBasketAction(basketLine({ ...fund, Amount: 75 }), { payNow: true }),
    AddProductToBasketAction(basketLine({ ...fund, Amount: 50, Count: 3 }), { payNow: true, addOns: addOns() }),
    AddProductToBasketAction(basketLine({ ...fund, Amount: 20, Months: 12 }), { payNow: true }),
    AddAdahyToBasket(900, 61003, 3, 101, { payNow: true, addOns: addOns() }),
    AddSadakaToBasketAction({ CategoryId: 503, PaidThroughId: 3, PopupType: -1 }, 40, { payNow: true }),
  ];
  const charged: number[] = [];
  for (const donation of donations) {
    await app.dispatch(donation);
    const [{ params }] = app.routes().slice(-1) as { params: { amount: number; ids: string } }[];
    const { amount, ids } = params;
    const paid = ids.split(',').filter(Boolean);
    const basket = (await app.api.GetDonorBasket()) ?? [];
    const counted = basket.filter(({ BasketId }) => paid.includes(String(BasketId)));
    expect([counted.length, counted.reduce((sum, { Amount }) => sum + Amount, 0)]).toEqual([paid.length, amount]);
    charged.push(amount);
  }
  expect(charged).toEqual([75, 185.5, 240, 2735.5, 40]);
});

test('with a lent phone nobody sets a new password, however its owner has signed in', async () => {
  const { dispatch, routes, toasts } = await startApp();
  await dispatch(submitMobileLoginVerification('33123456', '974', '123456'));
  for (const current of ['', 'Guessed-1', 'Amal-2024!']) await dispatch(changePasswordAction(current, 'Amal-2025!'));
  expect(toasts.map(({ message }) => message)).toEqual([
    'Please write your current password, too',
    'The current password is wrong',
  ]);
  expect(routes().at(-1)?.name).toBe('PasswordChangeSuccess');
});
