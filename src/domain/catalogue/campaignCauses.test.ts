import { expect, test } from 'vitest';
import type { CategoryTab } from '../../services/records/catalogue';
import { causesQuery, countOf, startOf } from './campaignCauses';
import { ANY_PRICE, clearedFilter, filterOffer, freshFilter } from './catalogueFilters';

const part = (SubCategoryTypeId: number) => ({ SubCategoryTypeId, SubCategoryName: '' });
const tabs = [
  { CategoryName: 'Projects', CategoryTypeId: 2, SubCategoriesDonationItems: [part(0), part(11)] },
  { CategoryName: 'Sponsorships', CategoryTypeId: 3 },
];

test.each([
  [{}, { tab: 0, part: 0 }],
  [
    { mainListIndex: '0', subListIndex: '1' },
    { tab: 0, part: 1 },
  ],
  [
    { mainListIndex: 1, subListIndex: 1 },
    { tab: 1, part: 0 },
  ],
  [
    { mainListIndex: '9', subListIndex: '-1' },
    { tab: 0, part: 0 },
  ],
])('the causes of a campaign that a link opens with %j begin at %j', (link, start) => {
  expect(startOf(tabs, link)).toEqual(start);
});

test('what the donor has chosen reaches the request; sponsorships begin with the urgent ones', () => {
  const asked = (tab: number, at: number) => {
    const filter = freshFilter(filterOffer('campaignCauses', tabs[tab]?.CategoryTypeId), {
      ...ANY_PRICE,
      countryId: 112,
    });
    return causesQuery('campaignCauses', 701, tabs, {
      tab,
      part: at,
      filter: { ...filter, selectGender: 2, acceptZakat: true },
    });
  };
  expect(asked(0, 1)).toEqual([701, 0, 112, 2, 11, null, null, 0, false, 0, 'f', undefined, true]);
  expect(asked(1, 0)).toEqual([701, 0, 112, 3, 0, null, null, 3, false, 0, 'f', undefined, true]);
});

test('a convoy is asked for in its own words: people in need come first, though its sheet has no such order', () => {
  const offer = filterOffer('convoy', 3);
  const filter = freshFilter(offer, { ...ANY_PRICE, countryId: 0, showMirelCampaigns: false });
  const query = causesQuery('convoy', 813, tabs, { tab: 1, part: 0, filter });
  expect(query).toEqual([813, 0, 0, 3, undefined, null, null, 3, null, 0, 0, false, false]);
  expect(clearedFilter(offer, ANY_PRICE)).toMatchObject({ sortBy: 0, selectedSortBy: { sortOrder: 0 } });
});

test('a tab without a number is asked for as such', () => {
  const filter = freshFilter(filterOffer('convoy', undefined), ANY_PRICE);
  const unnumbered = [{ CategoryName: 'All' }] as CategoryTab[];
  expect(causesQuery('convoy', 813, unnumbered, { tab: 0, part: 0, filter })[3]).toBeNull();
});

test('one campaign never tells how many causes it has', () => {
  expect([countOf(701, [1, 2]), countOf(622, [1, 2])]).toEqual([2, 0]);
});
