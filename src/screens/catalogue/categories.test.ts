import { expect, test } from 'vitest';
import { privateProjects, sharedCauses } from './catalogueKinds';
import { newCampaignTile, pageNames } from './categories';

test('a category is reported under its own name', () => {
  const wells = { CategoryNameAr: 'آبار', CategoryNameEn: 'Wells', PaidThroughId: 3 };
  expect(pageNames(wells)).toEqual({
    recording: 'Product_List_{language}_Wells',
    analytics: 'Product_List_Wells',
    marketing: 'Product_List_Wells',
  });
  const projects = { ...wells, PaidThroughId: 4 };
  expect([wells, projects].map(sharedCauses.pathOf)).toEqual([['Wells'], ['Projects']]);
  expect(privateProjects.pathOf(projects)).toEqual(['Private Projects']);
});

test('a new campaign begins at the first tile of its section', () => {
  const sections = [
    { DonationClassificationThemeId: 1, DonationCategories: [{ CategoryId: 1 }] },
    { DonationClassificationThemeId: 11, DonationCategories: [{ CategoryId: 2 }, { CategoryId: 3 }] },
  ];
  expect(newCampaignTile(sections)).toEqual({ CategoryId: 2 });
  expect(newCampaignTile([])).toBeUndefined();
});
