/*
 * Checks that a late answer for one cause can't displace another that was opened meanwhile.
 */
import { expect, it } from 'vitest';
import { createTestStore } from '../store/testStore';
import { fetchMosque } from './details';
import { showCause } from './shownCause';

it('keeps the cause that the donor came back to, whatever arrives late for another', async () => {
  // Replaced by the request's own resolver, which lets the test hold the answer back until the
  // other cause is shown.
  let answer = (_record: object) => {};
  const store = createTestStore({ api: { GetDonationDetails: () => new Promise(resolve => (answer = resolve)) } });
  const other = store.dispatch(fetchMosque(2, 4, true, 101));
  const mine = { ItemId: 1 };
  store.dispatch(showCause(mine));
  answer({ ItemId: 2 });
  await other;
  expect(store.getState().project).toMatchObject({ projectItem: mine, pageLoading: false });
});
