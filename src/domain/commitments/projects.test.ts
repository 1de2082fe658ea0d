import { expect, test } from 'vitest';
import { createTestStore } from '../../store/testStore';
import { arrearsOf, fetchMyProjects } from './projects';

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

test('arrears are paid for the account of a project that is paid through a fund', () => {
  const project = { ItemId: 45002, PaidThroughId: 4, AccountTypeId: 311, AmountRemaining: 300 } as const;
  const details = { PaidThroughId: 3, AccountTypeId: 1201, AccountName: 'A well' } as const;
  expect(arrearsOf(project)).toMatchObject({ ItemId: 45002, PaidThroughId: 4, AmountRemaining: 300, ItemTitle: '' });
  expect(arrearsOf(project, details)).toMatchObject({ ItemId: 1201, PaidThroughId: 3, ItemTitle: 'A well' });
});
