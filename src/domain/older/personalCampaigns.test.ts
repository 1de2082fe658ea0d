import { expect, test } from 'vitest';
import { createTestStore } from '../../store/testStore';
import { CreateNewPersonalCampaign, GetAllPublicPersonalCampaigns } from './personalCampaigns';

const rows = (count: number) => Array.from({ length: count }, (_, index) => ({ PersonalCampaignId: index }));

test('public campaigns end with the first page of fewer than eight', async () => {
  const pages = [rows(8), rows(7)];
  const store = createTestStore({ api: { GetAllPublicPersonalCampaigns: async () => ({ Data: pages.shift() }) } });
  const ends: boolean[] = [];
  for (const page of [0, 1]) {
    await store.dispatch(GetAllPublicPersonalCampaigns(0, '', page));
    ends.push(store.getState().publicPersonalCampaigns.finished);
  }
  expect(ends).toEqual([false, true]);
  expect(store.getState().publicPersonalCampaigns.publicCampaignList).toHaveLength(15);
});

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
