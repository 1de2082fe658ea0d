/*
 * Checks the plain functions behind the campaign pages: the counter's digits, the key figures, the
 * country search, and where the causes begin and how they are asked for. No component is rendered.
 */
import { expect, test } from 'vitest';
import { countriesWith } from '../../components/form/countrySearch';
import { ANY_PRICE, filterOffer, freshFilter } from '../../domain/catalogue/catalogueFilters';
import { causesQuery, countOf, startOf } from './campaignCauses';
import { counterGroups } from './counter';
import { factsOf } from './facts';

// Shorter counts are filled up with zeros to six digits; from a million on, the counter grows.
test.each([
  [undefined, '000,000'],
  [1234, '001,234'],
  [999_999, '999,999'],
  [1_000_000, '1,000,000'],
  [12_345_678, '12,345,678'],
])('a counter of %s', (count, shown) => {
  expect(
    counterGroups(count)
      .map(group => group.join(''))
      .join(),
  ).toBe(shown);
});

// RemainingDays is 0 here, yet no figure reads 0.
test('figures that nobody knows are left out', () => {
  const facts = factsOf({ CampaignId: 1, RemainingDays: 0, CampaignTargetTotalAmount: 2_100_000 });
  expect(facts.map(({ number }) => number)).toEqual(['--', '--', '2,100,000']);
});

// Case matters: "Cha" finds Chad, "cha" doesn't. An empty text finds all, and a missing name does
// no harm.
test('a country is found by either of its names, as it is written', () => {
  const chad = { id: 1, name: 'تشاد', names: ['تشاد', 'Chad'] };
  const unnamed = { id: 2, name: 'مالي', names: ['مالي', undefined] };
  const found = (text: string) => countriesWith(text, [chad, unnamed]).map(({ id }) => id);
  expect([found(''), found('Cha'), found('cha'), found('ال')]).toEqual([[1, 2], [1], [], [2]]);
});

const part = (SubCategoryTypeId: number) => ({ SubCategoryTypeId, SubCategoryName: '' });
const tabs = [
  { CategoryName: 'Projects', CategoryTypeId: 2, SubCategoriesDonationItems: [part(0), part(11)] },
  { CategoryName: 'Sponsorships', CategoryTypeId: 3 },
];

// Positions count from 0. Tab 9 and part -1 don't exist, so both become 0; the second tab has no
// parts, so part 1 becomes 0 there.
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

// The fourth and fifth fields are the types of tab and part: 2 and 11, then 3 and, for want of
// parts, 0. The eighth is the order, 0 or 3.
test('what the donor has chosen reaches the request; sponsorships begin with the urgent ones', () => {
  const asked = (tab: number, at: number) => {
    const filter = freshFilter(filterOffer('campaignCauses', tabs[tab]?.CategoryTypeId), {
      ...ANY_PRICE,
      countryId: 112,
    });
    return causesQuery(701, tabs, { tab, part: at, filter: { ...filter, selectGender: 2, acceptZakat: true } });
  };
  expect(asked(0, 1)).toEqual([701, 0, 112, 2, 11, null, null, 0, false, 0, 'f', undefined, true]);
  expect(asked(1, 0)).toEqual([701, 0, 112, 3, 0, null, null, 3, false, 0, 'f', undefined, true]);
});

test('one campaign never tells how many causes it has', () => {
  expect([countOf(701, [1, 2]), countOf(622, [1, 2])]).toEqual([2, 0]);
});
