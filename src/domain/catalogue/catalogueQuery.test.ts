import { describe, expect, test } from 'vitest';
import { catalogue } from '../../services/endpoints/catalogue';
import type { DonationIcon } from '../../services/records/catalogue';
import { clearedFilter, freshFilter, type ProductFilterState, pricesOf } from './catalogueFilters';
import {
  type CatalogueInputs,
  catalogueOffer,
  countQuery,
  isSet,
  listQuery,
  menuTabsOf,
  openingContents,
} from './catalogueQuery';

const projects: DonationIcon = { TypeId: 1, SubTypeId: 4, DonationTypeId: 7, InternalCategory: 2 };
const orphans: DonationIcon = { TypeId: 3, SubTypeId: 1, DonationTypeId: 7, InternalCategory: 0 };
const funds: DonationIcon = { TypeId: 2, SubTypeId: 0, DonationTypeId: 7, InternalCategory: 0 };
const tabbed: DonationIcon = {
  ...funds,
  DonationTypeId: 0,
  GeneralMenuCategories: [{ Name: 'Wells', ...projects, MostWaiting: true }],
};

function opened(category: DonationIcon, changes: Partial<ProductFilterState> = {}): CatalogueInputs {
  const contents = openingContents(category);
  const filter = freshFilter(catalogueOffer(contents), { countryId: 0, ...pricesOf(category) });
  return { contents, isTabbed: menuTabsOf(category).length > 0, filter: { ...filter, ...changes } };
}

/** The values of a request under the names, and at the places, that its address gives them. */
function named({ address }: { address: unknown }, values: readonly unknown[]) {
  const fields = [...String(address).matchAll(/(\w+)=\{(\d+)/g)].map(
    ([, name, place]) => [name, Number(place)] as const,
  );
  expect(fields.map(([, place]) => place).toSorted((one, other) => one - other)).toEqual([...values.keys()]);
  return Object.fromEntries(fields.map(([name, place]) => [name, values[place]]));
}
const page = (...query: Parameters<typeof listQuery>) =>
  named(catalogue.fetchProjectsListWithPagination, listQuery(...query));
const count = (...query: Parameters<typeof countQuery>) =>
  named(catalogue.fetchDonationProjectsTotalCount, countQuery(...query));

test('the first page of a plain category narrows nothing', () => {
  expect(page(opened(funds), 'opening')).toEqual({
    ...{ CategoryId: null, TypeId: 2, SubTypeId: 0, DonationTypeId: 7, InternalCategory: 0, CountryId: 0 },
    ...{ MinPrice: 0, MaxPrice: 0, pageIndex: 0, sortOrder: 0, mostwaiting: false, IsMirelFilter: false },
    ...{ FewDirhams: false, month: 0, gender: 0, IsMirel: undefined, EnableZakaa: false, txtSearch: undefined },
  });
});

describe('what differs between requests', () => {
  const inputs = { ...opened(orphans, { countryId: 12 }), isSubMirel: true };

  test.each([
    ['opening, without tabs', inputs, 'opening', { CountryId: 12, MinPrice: 0, MaxPrice: 0, sortOrder: true }],
    ['further down, without tabs', inputs, 'opening', { MinPrice: 0, MaxPrice: 0, sortOrder: true }, 1],
    ['opening, with tabs', opened(tabbed), 'opening', { MinPrice: 10, MaxPrice: 10000000, sortOrder: 0 }],
    ['after a tab', inputs, 'tab', { CountryId: 12, MinPrice: 150, MaxPrice: 5000, sortOrder: true }],
    ['after a filter', inputs, 'refined', { CountryId: 12, MinPrice: 150, MaxPrice: 5000, sortOrder: 3 }],
  ] as const)('a page %s', (_name, given, occasion, fields, pageIndex?: number) => {
    expect(page(given, occasion, pageIndex)).toMatchObject(fields);
  });

  test.each([
    ['opening', { MinPrice: undefined, MaxPrice: undefined }],
    ['tab', { MinPrice: 150, MaxPrice: 5000 }],
    ['refined', { MinPrice: 150, MaxPrice: 5000 }],
  ] as const)('the count at %s is that of the list', (occasion, range) => {
    expect(count(inputs, occasion)).toMatchObject({ CountryId: 12, ...range, sortOrder: 3 });
  });
});

test('every choice of the donor reaches both requests', () => {
  const inputs: CatalogueInputs = {
    ...opened(projects, { selectedMonth: 5, selectGender: 2, showMirelCampaigns: true, acceptZakat: true }),
    ...{ txtSearch: 'بئر', fewDirhams: true, isFundraising: true },
  };
  const choices = { IsMirelFilter: true, FewDirhams: true, month: 5, gender: 'f', IsMirel: true, EnableZakaa: true };
  expect(page(inputs, 'refined', 3)).toMatchObject({ ...choices, txtSearch: 'بئر', pageIndex: 3 });
  expect(count(inputs, 'refined')).toMatchObject({ ...choices, txtSearch: 'بئر' });
});

test('a link that asks for nearly funded causes outweighs the tab', () => {
  expect(page(opened(tabbed), 'opening').mostwaiting).toBe(true);
  expect(page(opened(funds), 'opening').mostwaiting).toBe(false);
  expect(page({ ...opened(funds), almostDone: true }, 'opening').mostwaiting).toBe(true);
});

test('campaigns are told apart only among projects, and not where all are campaigns', () => {
  expect(page(opened(projects), 'opening').IsMirel).toBe(false);
  const offer = catalogueOffer(projects, true);
  const defaults = { countryId: 0, ...pricesOf(projects) };
  expect(freshFilter(offer, defaults).showMirelCampaigns).toBeUndefined();
  expect(clearedFilter(offer, defaults).showMirelCampaigns).toBe(false);
});

test('only a category without a type of its own has tabs', () => {
  expect(menuTabsOf(tabbed)).toHaveLength(1);
  expect(menuTabsOf({ ...tabbed, DonationTypeId: '0' })).toHaveLength(1);
  expect(menuTabsOf({ ...tabbed, DonationTypeId: 3 })).toEqual([]);
  expect(menuTabsOf({ ...tabbed, GeneralMenuCategories: undefined })).toEqual([]);
});

test.each([
  [true, true],
  ['true', true],
  [false, false],
  ['false', false],
  [null, false],
  [undefined, false],
] as const)('the flag %j of a link counts as %j', (flag, expected) => {
  expect(isSet(flag)).toBe(expected);
});
