import { expect, test } from 'vitest';
import { dialled, noPhone } from '../../components/form/phone';
import { fetchProfile } from '../../domain/account/profile';
import { saveNewPhoneNumber } from '../../domain/account/registration';
import { loadGiftAccounts, MobileOtpVertification, prepareGift } from '../../domain/giving/gifts';
import { loginPropChanged } from '../../domain/session/session';
import { readContacts } from '../../platform/contacts';
import { preparedGift } from '../../store/selectors';
import type { GiftForm } from '../../store/slices/gift';
import { createTestStore } from '../../store/testStore';
import { contactsWith, filledBy } from './contacts';
import { firstValues, giftOf, senderOf } from './senders';

test('contacts are found by a part of their name, and fill in their number with its country', async () => {
  const contacts = await readContacts();
  const find = (text: string) => contactsWith(text, contacts).map(({ name }) => name);
  expect(find('')).toHaveLength(contacts.length);
  expect(find('AR')).toEqual(['Sara', 'Maryam']);

  const typed = { ...noPhone, digits: '55667788' };
  const filled = ['Sara', 'Grandmother'].map(name => {
    const { phone } = filledBy(contactsWith(name, contacts)[0] as (typeof contacts)[number], typed);
    const { callingCode, mobile } = dialled(phone);
    return `+${callingCode} ${mobile}`;
  });
  expect(filled).toEqual(['+966 501234567', '+974 ']);
});

test('only a number that is known to be the donor’s, or that a code has proven, is sent as theirs', async () => {
  const store = createTestStore({
    api: {
      MobileLoginVerification: async () => ({ Succeed: true }),
      // Bahrain and Qatar both have such a number.
      GetDonorProfileDataFull: async () => ({ Mobile: '36001234' }),
    },
  });
  await store.dispatch(fetchProfile());
  const sender = (earlier?: Parameters<typeof senderOf>[1]) => {
    const found = senderOf(store.getState(), earlier);
    return found && `+${found.DonorCountryCode} ${found.DonorMobileNumber}`;
  };
  const signedIn = (mobile: string | null, callingCode: string | null) => {
    store.dispatch(loginPropChanged('mobile', mobile));
    store.dispatch(loginPropChanged('callingCode', callingCode));
  };
  expect(sender()).toBeUndefined();
  for (const [mobile, code] of [
    ['0', '974'],
    ['33123456', null],
  ] as const) {
    signedIn(mobile, code);
    expect(sender()).toBeUndefined();
  }
  signedIn('33123456', '974');
  expect(sender()).toBe('+974 33123456');
  expect(sender({ DonorCountryCode: '966', DonorMobileNumber: '501112222' })).toBe('+966 501112222');
  await store.dispatch(MobileOtpVertification('55123456', '974', '123456', null));
  expect(sender()).toBe('+974 55123456');
});

test.each([
  ['is known to the profile', async () => ({ Succeed: true }), '+974 55512345'],
  ['has yet to reach the profile', async () => ({ Succeed: true }), undefined],
  ['was saved, though its answer is lost', async () => undefined, '+974 55512345'],
])('a new phone number that %s is the one on all gifts from then on', async (_how, SaveNewMobile, Mobile) => {
  const profiles = [{ Mobile: '+974 33123456' }, Mobile && { Mobile }];
  const store = createTestStore({
    api: {
      SaveNewMobile,
      GetDonorProfileDataFull: async () => profiles.shift(),
      MobileLoginVerification: async () => ({ Succeed: true }),
    },
  });
  await store.dispatch(fetchProfile());
  await store.dispatch(MobileOtpVertification('66123456', '974', '123456', null));
  const sender = () => senderOf(store.getState());
  store.dispatch(prepareGift({ ...sender(), RecieverName: 'Sara' } as GiftForm));
  expect(sender()?.DonorMobileNumber).toBe('66123456');

  await store.dispatch(saveNewPhoneNumber({ mobile: '55512345', callingCode: '974', code: '123456' }));
  const changed = { DonorMobileNumber: '55512345', DonorCountryCode: '974' };
  expect([sender(), preparedGift(store.getState())]).toEqual([changed, { ...changed, RecieverName: 'Sara' }]);
});

test('a number that was changed on another phone is the one on gifts here, too, but not on one that has another', async () => {
  const store = createTestStore({
    api: {
      GetDonorProfileDataFull: async () => ({ Mobile: '+966 501112222' }),
      MobileLoginVerification: async () => ({ Succeed: true }),
      generalGiftAccounts: async () => ({ Data: [] }),
    },
  });
  store.dispatch(loginPropChanged('mobile', '33123456'));
  store.dispatch(loginPropChanged('callingCode', '974'));
  await store.dispatch(fetchProfile());
  expect(senderOf(store.getState())).toEqual({ DonorMobileNumber: '501112222', DonorCountryCode: '966' });

  await store.dispatch(MobileOtpVertification('66123456', '974', '123456', null));
  const proven = senderOf(store.getState());
  // What was proven is forgotten when the categories of gifts come.
  await store.dispatch(loadGiftAccounts());
  expect(senderOf(store.getState(), proven)).toEqual({ DonorMobileNumber: '66123456', DonorCountryCode: '974' });
});

test('a gift that is changed keeps what nobody has touched', () => {
  const gift = {
    RecieverCountryCode: '966',
    RecieverMobileNumber: '501234567',
    RecieverName: 'Sara',
    Message: 'For you',
    hideAmountValue: true,
    DonorName: 'Amal',
    DonorCountryCode: '974',
    DonorMobileNumber: '33123456',
  };
  const values = firstValues(gift, 'Somebody else');
  expect(values).toMatchObject({ phone: { country: 'SA' }, hasAgreed: false });
  expect(giftOf(values, gift)).toEqual(gift);
});

test.each([
  ['', '66781200', '974 66781200'],
  ['974', '97466781200', '974 66781200'],
  ['966', '0501234567', '966 501234567'],
])('who gets a gift again, from a record with "%s" and %s', (RecieverCountryCode, RecieverMobileNumber, expected) => {
  const again = giftOf(firstValues({ RecieverCountryCode, RecieverMobileNumber }, null), {
    DonorCountryCode: '974',
    DonorMobileNumber: '33123456',
  });
  expect(`${again.RecieverCountryCode} ${again.RecieverMobileNumber}`).toBe(expected);
});
