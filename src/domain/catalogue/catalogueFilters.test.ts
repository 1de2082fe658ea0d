import { expect, test } from 'vitest';
import { SORT_ORDER } from './catalogueCodes';
import {
  ANY_PRICE,
  clearedFilter,
  countriesInOrder,
  type FilteredList,
  filterOffer,
  freshFilter,
  isFiltered,
  searchCountries,
  sortOptions,
} from './catalogueFilters';

const defaults = { countryId: 0, ...ANY_PRICE };

test.each([
  ['catalogue', '3-1', [3, 0], 'month gender'],
  ['catalogue', '1-4', [0, 1, 2], 'zakat mirel'],
  ['catalogue', '1-5', [0, 1, 2], ''],
  ['catalogue', '2-0', [0, 1], ''],
  ['privateProjects', undefined, [0, 1], 'zakat'],
  ['campaignCauses', 3, [3, 0], 'month gender'],
  ['campaignCauses', 4, [0, 1, 2], 'zakat'],
  ['search', 1, [3, 0], 'month gender'],
  ['search', 4, [0, 1], 'zakat'],
  ['convoy', 3, [0, 1, 2], 'month gender'],
  ['convoy', 1, [0, 1, 2], 'mirel'],
  ['seasonal', undefined, [0, 1], ''],
] as const)('over %s %s the sheet sorts by %j and offers "%s"', (list, contents, orders, extras) => {
  const offer = filterOffer(list as FilteredList, contents);
  expect(sortOptions(offer).map(({ sortOrder }) => sortOrder)).toEqual(orders);
  const offered = (['month', 'gender', 'zakat', 'mirel'] as const).filter(name => offer[name]);
  expect(offered.join(' ')).toBe(extras);
});

test('clearing sorts sponsorships by urgency again and returns to the country of the link', () => {
  const offer = filterOffer('search', 1);
  const cleared = clearedFilter(offer, { ...defaults, countryId: '12' });
  expect(cleared).toMatchObject({ sortBy: SORT_ORDER.URGENT_FIRST, countryId: '12', selectedSortBy: { key: 0 } });
});

test('the icon is marked by every choice but the first way of sorting', () => {
  const offer = filterOffer('catalogue', '1-4');
  const fresh = freshFilter(offer, defaults);
  const [first, , almostDone] = sortOptions(offer);
  expect(isFiltered(fresh)).toBe(false);
  expect(isFiltered({ ...fresh, selectedSortBy: first, minPrice: 50 })).toBe(false);
  const choices = [
    { selectedSortBy: almostDone },
    { countryId: 12 },
    { selectedMonth: 1 },
    { selectGender: 1 },
    { showMirelCampaigns: true },
    { acceptZakat: true },
  ] as const;
  for (const choice of choices) expect(isFiltered({ ...fresh, ...choice })).toBe(true);
});

test('countries stand in the order of their names, after all of them', () => {
  const names = ['Yemen', 'Albania', 'All', 'Türkiye', 'Tunisia'];
  const rows = names.map(name => ({ CountryID: name === 'All' ? 0 : name.length, CountryNameEn: name }));
  const listed = countriesInOrder(rows).map(({ CountryNameEn }) => CountryNameEn);
  expect(listed).toEqual(['All', 'Albania', 'Tunisia', 'Türkiye', 'Yemen']);
});

test('countries are found by either name', () => {
  const rows = [
    { CountryID: 0, CountryName: 'الكل', CountryNameEn: 'All' },
    { CountryID: 1, CountryName: 'قطر', CountryNameEn: 'Qatar' },
  ];
  const found = (text: string) => searchCountries(rows, text).map(({ CountryID }) => CountryID);
  expect(found('')).toEqual([0, 1]);
  expect(found('qAtar ')).toEqual([1]);
  expect(found('قط')).toEqual([1]);
  expect(found('zz')).toEqual([]);
});
