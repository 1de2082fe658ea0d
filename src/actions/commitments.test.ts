/*
 * Checks what the actions for campaigns, projects, gifts and sponsorships leave behind: state,
 * toasts, open routes and values kept on the device. Each test builds its own store with just the
 * service answers it needs and dispatches real actions to it. Several fakes take their answers
 * from an array with shift(), so the order of the dispatches decides which answer an action gets.
 */
import { expect, test } from 'vitest';
import { createTestStore } from '../store/testStore';
import { CreateNewPersonalCampaign, GetAllPublicPersonalCampaigns } from './campaigns';
import { checkNewGift, fetchGeneralGiftAccounts, giftPropsUpdate, MobileOtpVertification } from './gifts';
import { plainLine } from './giving';
import { fetchMyProjects, fetchProjectAlbum, mySponsershipPaymentsToBasket } from './sponsorships';

/**
 * Ids start at 0 in each batch, so two pages repeat ids. The 15 entries expected below show that
 * pages are joined without dropping repeats.
 */
const rows = (count: number) => Array.from({ length: count }, (_, index) => ({ PersonalCampaignId: index }));

test('public campaigns end with the first page of fewer than eight', async () => {
  const pages = [rows(8), rows(7)];
  const store = createTestStore({ api: { GetAllPublicPersonalCampaigns: async () => ({ Data: pages.shift() }) } });
  const ends: boolean[] = [];
  // Pages count from 0 here. The first brings 8 rows and leaves the list open; the second brings 7
  // and finishes it, 8 + 7 = 15 in all.
  for (const page of [0, 1]) {
    await store.dispatch(GetAllPublicPersonalCampaigns(0, '', page));
    ends.push(store.getState().publicPersonalCampaigns.finished);
  }
  expect(ends).toEqual([false, true]);
  expect(store.getState().publicPersonalCampaigns.publicCampaignList).toHaveLength(15);
});

// The last column is the number of routes left from MainPage and Form: 1 means that the form has
// closed, 2 that it stays open for another try. No answer at all gives a general message.
test.each([
  [{ IsSuccess: true }, 'Campaign created successfully', 1],
  [{ IsSuccess: false, Message: 'Wrong code' }, 'Wrong code', 2],
  [undefined, 'An error occurred while creating campaign', 2],
])('after the answer %j a donor reads "%s"', async (answer, message, routes) => {
  const store = createTestStore({
    stack: ['MainPage', 'Form'],
    api: { CreateNewPersonalCampaign: async () => answer },
  });
  await store.dispatch(CreateNewPersonalCampaign('', '', '', '', 1, '', '974', '', 1, 100, '', true, '123456'));
  expect(store.toasts).toMatchObject([{ message }]);
  expect(store.routes()).toHaveLength(routes);
});

test('a list of projects starts over at page 1 and with a new filter', async () => {
  // Gives each item its page number as id, so the ids left in the list tell which pages it was
  // made from.
  const load = async (page: number) => ({ Data: [{ ItemId: page }] });
  const store = createTestStore({ api: { GetDonorPrivateProjects: load } });
  const after = async (...query: Parameters<typeof fetchMyProjects>) => {
    await store.dispatch(fetchMyProjects(...query));
    return store.getState().myProjects.myPrivateProjects.map(({ ItemId }) => ItemId);
  };
  expect(await after(1)).toEqual([1]);
  expect(await after(2)).toEqual([1, 2]);
  // Without the last argument page 3 would be expected to join the list as [1, 2, 3]; with it, the
  // old items go although the page isn't 1.
  expect(await after(3, -1, 'asc', '', true)).toEqual([3]);
});

test('an album holds the pictures and videos that have a file', async () => {
  // Only the first two come through. The third carries a $ref and the fourth has no
  // AttachmentPath.
  const files = [
    { AttachmentPath: 'p', AttachmentFile: 'https://h/a.jpg' },
    { AttachmentPath: 'p', AttachmentFile: 'https://h/b.mp4' },
    { $ref: '7', AttachmentPath: 'p', AttachmentFile: 'c' },
    { AttachmentFile: 'd' },
  ];
  // The files are read from the second element of the answer; the first is empty here.
  const store = createTestStore({ api: { GetProjectsProgress2: async () => [{}, { Details: files }] } });
  await store.dispatch(fetchProjectAlbum(1));
  expect(store.getState().projectAlbum).toMatchObject({
    entries: [{ uri: 'https://h/a.jpg' }, { uri: 'https://h/b.mp4', type: 'stereo' }],
    loadQueue: [0, 0],
    videoPlay: [0, 0],
  });
});

test('sponsorship payments cost what the service says, and a double is no error', async () => {
  const answers = [
    { Result: true, BasketIds: '5', Amount: 600 },
    { Result: false, IsDublicated: true, Message: 'x' },
  ];
  const store = createTestStore({ api: { InsertWithValidationOrUnregisteredDonor: async () => answers.shift() } });
  store.dispatch({ type: 'LOGIN_PROP_CHANGED', prop: 'donorId', value: 4711 });
  const pay = () =>
    store.dispatch(
      mySponsershipPaymentsToBasket(true, plainLine({ ItemId: '101,205', PaidThroughId: 1, Months: 0 }), 1),
    );
  await pay();
  // The amount and the basket id come from the reply, 600 and 5, not from the item ids 101 and 205
  // that were sent.
  expect(store.routes().at(-1)).toEqual({ name: 'ChoosePayementMethod', params: { amount: 600, ids: '5' } });
  await pay();
  // The second answer has Result false, yet its IsDublicated flag turns it into a success toast,
  // and the service's own message 'x' isn't shown.
  expect(store.toasts).toMatchObject([{ type: 'success', message: expect.stringContaining('already selected') }]);
});

test('the categories of gifts are always a list, and are loaded without losing a filled-in gift', async () => {
  const answers = [{ Data: [{ Id: 1 }] }, { Data: null }];
  const store = createTestStore({ api: { generalGiftAccounts: async () => answers.shift() } });
  // Filled in before loading, so the first check would fail if the loaded categories replaced the
  // whole gift state.
  store.dispatch(giftPropsUpdate({ prop: 'giftDetails', value: { RecieverName: 'Noor' } }));
  await store.dispatch(fetchGeneralGiftAccounts());
  expect(store.getState().gift).toMatchObject({ giftDetails: { RecieverName: 'Noor' }, generalGift: [{ Id: 1 }] });
  // This answer has null for Data, which must empty the list rather than put null in it.
  await store.dispatch(fetchGeneralGiftAccounts());
  expect(store.getState().gift.generalGift).toEqual([]);
});

test('a sender’s number becomes the donor’s own only from the gift form', async () => {
  const verify = async (caller: string | null) => {
    const store = createTestStore({
      stack: ['MainPage', 'Gift', 'PhoneEntry', 'Otp'],
      api: { MobileLoginVerification: async () => ({ Succeed: true }) },
    });
    await store.dispatch(MobileOtpVertification('33123456', '974', '123456', caller));
    // Tells three effects apart: the number in the gift state, set either way; the sealed copy on
    // the device, kept only from the gift form; and the routes left of four, 3 after the gift form
    // and 2 otherwise.
    return [store.getState().gift.newDonorMobileNumber, store.device.get('mobile'), store.routes().length];
  };
  expect(await verify('fromGift')).toEqual(['33123456', 'sealed:33123456', 3]);
  expect(await verify(null)).toEqual(['33123456', undefined, 2]);
});

test('a new gift is noted once; then the advert has its turn', async () => {
  const store = createTestStore({
    api: {
      // This answer is nested one level deeper than most here: the gift's id 12 is in data.Data.
      CheckNewGift: async () => ({ data: { IsSuccess: true, Data: 12 } }),
      CheckNewAds: async () => ({ StoryId: 3 }),
    },
  });
  await store.dispatch(checkNewGift());
  expect(store.types()).toEqual(['FETCH_NEW_GIFT']);
  // The same id 12 comes back, is already kept on the device, and so leads on to the advert.
  await store.dispatch(checkNewGift());
  // Lets waiting promises settle first, as the advert's answer may still be under way when
  // checkNewGift has resolved.
  await new Promise(done => setTimeout(done));
  expect(store.types()).toContain('FETCH_NEW_ADS');
  expect(Object.fromEntries(store.device)).toMatchObject({ giftId: '12', repeatGift: '1' });
});
