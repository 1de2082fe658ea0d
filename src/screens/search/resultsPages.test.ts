/*
 * Checks the pure rules behind the results pages: the order of the fields in a request, the tabs,
 * the country rows and the marking of the filter. Small builders make a category, a fresh filter
 * and a query, and each test changes just what it is about. Nothing is rendered and no service is
 * called.
 */
import { expect, test } from 'vitest';
import { ANY_PRICE, filterOffer, freshFilter, type ProductFilterState } from '../../domain/catalogue/catalogueFilters';
import type { SearchCategory } from '../../services/records/search';
import { cardsRequest, countryRows, PAGE_SIZE, type Query, resultsPages, tabsOf } from './resultsPages';

/**
 * With no `parts` the list is empty, not undefined, so looking up part 0 finds nothing.
 */
const category = (MainCategoryId: number, parts: number[] = []): SearchCategory => ({
  MainCategoryId,
  CategoryName: `Kind ${MainCategoryId}`,
  SubCategoriesDonationItems: parts.map(id => ({ SubCategoryName: `Part ${id}`, SubCategoryTypeId: id })),
});
/**
 * `defaults` is spread last, so a case can replace the country 0, as the one with 115 does.
 */
const fresh = (kind: number, defaults = {}) =>
  freshFilter(filterOffer('search', kind), { ...ANY_PRICE, countryId: 0, ...defaults });
const asked = (filter: ProductFilterState, part = 0): Query => ({ part, filter, isFiltered: false });

// In the first case part 1 of `[0, 11]` gives the third field, 11. Page 0, size 50 and the sort
// order follow the two empty fields.
test.each([
  [
    'projects',
    cardsRequest('well', category(2, [0, 11]), asked(fresh(2), 1), 0),
    'well,2,11,0,,,0,50,0,false,0,0,false,false',
  ],
  ['sponsorships', cardsRequest('well', category(1), asked(fresh(1)), 1), 'well,1,,0,,,1,50,3,false,0,0,,false'],
  [
    'a country, first page',
    cardsRequest(null, category(4), asked(fresh(4, { countryId: 115, showMirelCampaigns: false })), 0),
    ',4,,115,,,0,50,0,false,0,0,false,false',
  ],
])('asks for %s', (_what, request, fields) => {
  // Joining turns both null and undefined into an empty field, so the tests that must tell them
  // apart read single fields instead.
  expect(String(request)).toBe(fields);
});

test('a part without a number is asked for as such, and no part as none', () => {
  const unnumbered = { ...category(2), SubCategoriesDonationItems: [{ SubCategoryName: 'All' }] } as SearchCategory;
  const partIn = (of: SearchCategory) => cardsRequest('well', of, asked(fresh(2)), 0)[2];
  expect([partIn(unnumbered), partIn(category(2))]).toEqual([null, undefined]);
});

test('without a text, only the first page says so', () => {
  const text = (page: number) => cardsRequest(null, category(2), asked(fresh(2)), page)[0];
  expect([text(0), text(1)]).toEqual([null, '']);
});

test('the overview stands before the categories of a text, not of a country', () => {
  const found = { Data: [category(2)], Countries: [] };
  expect(tabsOf(resultsPages.text, found).map(({ MainCategoryId }) => MainCategoryId)).toEqual([0, 2]);
  expect(tabsOf(resultsPages.country, found)).toEqual(found.Data);
});

test('all countries come first, once, and none where there are none', () => {
  // An empty list stays empty, 115 alone gets a 0 before it, and a list that already begins with 0
  // gets no second one.
  const ids = (...countries: number[]) =>
    countryRows(countries.map(Id => ({ Id, Name: '' }))).map(({ CountryID }) => CountryID);
  expect([ids(), ids(115), ids(0, 115)]).toEqual([[], [0, 115], [0, 115]]);
});

type PageName = keyof typeof resultsPages;

test.each<[PageName, Partial<ProductFilterState>, rows: number, isMarked: boolean]>([
  ['text', {}, PAGE_SIZE, false],
  ['text', { countryId: 115 }, 1, true],
  ['category', { acceptZakat: true }, PAGE_SIZE, false],
  ['category', {}, PAGE_SIZE + 1, true],
  ['country', { countryId: 115 }, 1, false],
  ['country', { acceptZakat: true }, 1, true],
  ['textInCountry', { acceptZakat: true }, 1, false],
])('marks the filter of %s with %o and %i rows: %s', (name, changes, rows, isMarked) => {
  const filter = { ...fresh(2), ...changes };
  // `isFiltered` stays false whatever `changes` holds. That is why `acceptZakat` alone doesn't
  // mark a category page, while 51 rows do.
  const shown = { ...asked(filter), tab: 1, rows, hasCountries: true };
  expect(resultsPages[name].isMarked(filter, shown)).toBe(isMarked);
});
