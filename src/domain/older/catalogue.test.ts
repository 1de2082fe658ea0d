import { expect, test } from 'vitest';
import { createTestStore } from '../../store/testStore';
import { fetchCampaignFilters } from './catalogue';

test('filters that arrive late never stand beside another campaign', async () => {
  const answers: ((countries: object[]) => void)[] = [];
  const load = () => new Promise(resolve => void answers.push(resolve));
  const store = createTestStore({ api: { GetCampaignCountryItems: load } });
  const loads = [1, 2].map(campaignId => store.dispatch(fetchCampaignFilters(campaignId)));
  answers[1]?.([{ CountryID: 2 }]);
  answers[0]?.([{ CountryID: 1 }]);
  await Promise.all(loads);
  expect(store.getState().main.campaignCountryFilter).toEqual([{ CountryID: 2 }]);
});
