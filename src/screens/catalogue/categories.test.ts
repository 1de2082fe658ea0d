import { expect, test } from 'vitest';
import { type Held, privateProjects, sharedCauses } from './catalogueKinds';
import { isSameList, newCampaignTile, pageNames } from './categories';

const list = (rows: Held['rows'], isFinished = false) => ({ rows, isFinished }) as Held;

test('a catalogue knows its own rows again, also when more of them have come', () => {
  const [well, school] = [{ ItemId: 1 }, { ItemId: 2 }];
  expect(isSameList(list([well]), list([well, school]))).toBe(true);
  expect(isSameList(list([well]), list([{ ...well }]))).toBe(false);
  expect(isSameList(list([well]), list([]))).toBe(false);
  expect(isSameList(list([], true), list([], true))).toBe(true);
  expect(isSameList(list([]), list([]))).toBe(false);
});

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
