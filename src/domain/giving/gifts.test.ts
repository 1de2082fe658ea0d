import { expect, test } from 'vitest';
import { preparedGift } from '../../store/selectors';
import type { GiftForm } from '../../store/slices/gift';
import { createTestStore } from '../../store/testStore';
import { fetchGeneralGiftAccounts, MobileOtpVertification, prepareGift } from './gifts';

const giftFor = (RecieverName: string) => ({ RecieverName }) as GiftForm;

test('the categories of gifts are always a list, and are loaded without losing a filled-in gift', async () => {
  const answers = [{ Data: [{ Id: 1 }] }, { Data: null }];
  const store = createTestStore({ api: { generalGiftAccounts: async () => answers.shift() } });
  store.dispatch(prepareGift(giftFor('Noor')));
  await store.dispatch(fetchGeneralGiftAccounts());
  expect(store.getState().gift.generalGift).toEqual([{ Id: 1 }]);
  expect(preparedGift(store.getState())).toEqual(giftFor('Noor'));
  await store.dispatch(fetchGeneralGiftAccounts());
  expect(store.getState().gift.generalGift).toEqual([]);
});

test('each donation keeps the gift that was filled in for it, whatever is begun over it', () => {
  const store = createTestStore();
  for (const name of ['Noor', 'Sara', 'Hind']) store.dispatch(prepareGift(giftFor(name), name === 'Noor' ? '1' : '2'));
  const gifts = ['1', '2', '3', undefined].map(donation => preparedGift(store.getState(), donation)?.RecieverName);
  expect(gifts).toEqual(['Noor', 'Hind', undefined, undefined]);
});

test('a sender’s number becomes the donor’s own only from the gift form', async () => {
  const verify = async (caller: string | null, below: string) => {
    const store = createTestStore({
      stack: ['MainPage', 'Gift', below, 'OtpAuth'],
      api: { MobileLoginVerification: async () => ({ Succeed: true }) },
    });
    await store.dispatch(MobileOtpVertification('33123456', '974', '123456', caller));
    return [store.getState().gift.newDonorMobileNumber, store.device.get('mobile'), store.routes().length];
  };
  expect(await verify('fromGift', 'Gift')).toEqual(['33123456', 'sealed:33123456', 3]);
  expect(await verify(null, 'SendPhoneCode')).toEqual(['33123456', undefined, 2]);
  // Whoever has left the number's page comes by a toast, from a page that stays.
  expect(await verify(null, 'Gift')).toEqual(['33123456', undefined, 3]);
});
