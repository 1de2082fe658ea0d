import { expect, test } from 'vitest';
import { createTestStore } from '../../store/testStore';
import { plainLine } from '../giving/giving';
import { fetchMyProjects, fetchProjectAlbum, mySponsershipPaymentsToBasket } from './sponsorships';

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

test('sponsorship payments cost what the service says, and a double is no error', async () => {
  const answers = [
    { Result: true, BasketIds: '5', Amount: 600 },
    { Result: false, IsDublicated: true, Message: 'x' },
  ];
  const store = createTestStore({ api: { InsertWithValidationOrUnregisteredDonor: async () => answers.shift() } });
  store.dispatch({ type: 'LOGIN_PROP_CHANGED', prop: 'donorId', value: 4711 });
  const pay = () =>
    store.dispatch(
      mySponsershipPaymentsToBasket(plainLine({ ItemId: '101,205', PaidThroughId: 1, Months: 0 }), { payNow: true }),
    );
  await pay();
  expect(store.routes().at(-1)).toEqual({ name: 'ChoosePayementMethod', params: { amount: 600, ids: '5' } });
  await pay();
  expect(store.toasts).toMatchObject([{ type: 'success', message: expect.stringContaining('already selected') }]);
});
