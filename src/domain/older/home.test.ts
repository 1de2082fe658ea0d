import { expect, test } from 'vitest';
import { createTestStore } from '../../store/testStore';
import { fetchMainList } from './home';

const answering = (answer: unknown) => async () => answer;

test('one category is hidden while the app store reviews the app, and only there', async () => {
  const sections = [1, 2].map(DonationClassificationThemeId => ({
    DonationClassificationThemeId,
    DonationCategories: [{ CategoryId: 328 }, { CategoryId: 1 }],
  }));
  const GetDonationClassifications = answering(sections);
  const left = async (isIOS: string, isInTest: unknown) => {
    const store = createTestStore({ api: { isIOS, GetDonationClassifications, IsAppInTest: answering(isInTest) } });
    await store.dispatch(fetchMainList());
    return store.getState().main.mainList.map(section => section.DonationCategories?.length);
  };
  expect([await left('true', true), await left('true', undefined), await left('false', true)]).toEqual([
    [2, 1],
    [2, 2],
    [2, 2],
  ]);
});
