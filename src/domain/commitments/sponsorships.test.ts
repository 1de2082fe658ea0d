import { expect, test } from 'vitest';
import { createTestStore } from '../../store/testStore';
import { fetchMyProjects, fetchProjectAlbum, sponsorshipDonation } from './sponsorships';

test('a list of projects starts over at page 1 and with a new filter', async () => {
  const load = async (page: number) => ({ Data: [{ ItemId: page }] });
  const store = createTestStore({ api: { GetDonorPrivateProjects: load } });
  const after = async (...query: Parameters<typeof fetchMyProjects>) => {
    await store.dispatch(fetchMyProjects(...query));
    return store.getState().myProjects.myPrivateProjects.map(({ ItemId }) => ItemId);
  };
  expect(await after(1)).toEqual([1]);
  expect(await after(2)).toEqual([1, 2]);
  expect(await after(3, -1, 'asc', '', true)).toEqual([3]);
});

test('an album holds the pictures and videos that have a file', async () => {
  const files = [
    { AttachmentPath: 'p', AttachmentFile: 'https://h/a.jpg' },
    { AttachmentPath: 'p', AttachmentFile: 'https://h/b.mp4' },
    { $ref: '7', AttachmentPath: 'p', AttachmentFile: 'c' },
    { AttachmentFile: 'd' },
  ];
  const store = createTestStore({ api: { GetProjectsProgress2: async () => [{}, { Details: files }] } });
  await store.dispatch(fetchProjectAlbum(1));
  expect(store.getState().projectAlbum).toMatchObject({
    entries: [{ uri: 'https://h/a.jpg' }, { uri: 'https://h/b.mp4', type: 'stereo' }],
    loadQueue: [0, 0],
    videoPlay: [0, 0],
  });
});

const person = { ItemId: 80001, SponsorshipId: 101, PaidThroughId: 1, DefaultPrice: 200 };

test.each<[string, object | undefined, payNow: boolean, toast: string | undefined, routes: object[]]>([
  [
    'to pay, with the sum of the service',
    { Result: true, BasketId: 5, BasketIds: '5', Amount: '600' },
    true,
    undefined,
    [{}, { name: 'ChoosePayementMethod', params: { amount: 600, ids: '5' } }],
  ],
  [
    'to pay, with the sum on the page',
    { Succeed: true, ItemId: 101 },
    true,
    undefined,
    [{}, { name: 'ChoosePayementMethod', params: { amount: 400, ids: '101' } }],
  ],
  ['back, thanked', { Succeed: true, BasketId: 5 }, false, 'Item added to basket successfully', []],
  ['nowhere, for it is there already', { IsDublicated: true, Message: 'x' }, true, 'already selected', [{}]],
  ['nowhere, in the words of the service', { Result: false, Message: 'Closed' }, true, 'Closed', [{}]],
  ['nowhere', {}, false, 'An error occurred', [{}]],
])('a payment for a sponsored person leads %s', async (_where, reply, payNow, toast, routes) => {
  const store = createTestStore({
    api: { InsertWithValidationOrUnregisteredDonor: async () => reply },
    stack: ['MainPage', 'sponsershipPayInAdvance'],
  });
  store.dispatch({ type: 'LOGIN_PROP_CHANGED', prop: 'donorId', value: 4711 });
  await store.dispatch(sponsorshipDonation('advance', [person], { months: 0 }).give({ months: 2 }, { payNow }));
  expect(store.routes().slice(1)).toMatchObject(routes);
  expect(store.toasts.map(({ message }) => message)).toEqual(toast ? [expect.stringContaining(toast)] : []);
});
