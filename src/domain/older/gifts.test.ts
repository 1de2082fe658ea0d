import { expect, test } from 'vitest';
import { createTestStore } from '../../store/testStore';
import { checkNewGift } from './gifts';

test('a new gift is noted once; then the advert has its turn', async () => {
  const store = createTestStore({
    api: {
      CheckNewGift: async () => ({ data: { IsSuccess: true, Data: 12 } }),
      CheckNewAds: async () => ({ StoryId: 3 }),
    },
  });
  await store.dispatch(checkNewGift());
  expect(store.types()).toEqual(['FETCH_NEW_GIFT']);
  await store.dispatch(checkNewGift());
  await new Promise(done => setTimeout(done));
  expect(store.types()).toContain('FETCH_NEW_ADS');
  expect(Object.fromEntries(store.device)).toMatchObject({ giftId: '12', repeatGift: '1' });
});
