/*
 * Pins down the rules by which the older lists show, sort, search and hand on causes, with plain
 * records and no screens. Two sample causes, a project and a fund, are varied one field at a time,
 * so a failing case points to the field that matters. Several cases pass numbers as texts, because
 * ids may come either way.
 */
import { expect, test } from 'vitest';
import {
  byPrice,
  campaignFigures,
  categoryFigures,
  filtersOf,
  foundFigures,
  isFixed,
  type OlderCause,
  peopleQuery,
  quickRecord,
  recordedSearch,
} from './olderCauses';

/**
 * Nothing is paid here, so sums of paid and remaining give 4000, while TotalCost gives 5000: a
 * test can tell which was used.
 */
const project: OlderCause = { PaidThroughId: 4, ItemId: 9, AccountTypeId: 311, TotalCost: 5000, AmountRemaining: 4000 };
const fund: OlderCause = { PaidThroughId: 3, ItemId: 8, AccountTypeId: 1201, DefaultPrice: 75 };

test.each<[string, OlderCause, ReturnType<typeof campaignFigures>]>([
  ['a share of a fund', fund, [['Contribution Amount', 75]]],
  ['a project', { ...project, TypeId: 2 }, [['Project value', 5000]]],
  ['one of which a part remains', { ...project, TypeId: '1' }, [['Remaining amount', 4000]]],
  [
    'a person',
    { ...project, TypeId: 3, DefaultPrice: 200 },
    [
      ['Cost', 200],
      ['Unit Cost', 200],
    ],
  ],
])('a campaign tells of %s what it costs', (_what, cause, figures) => {
  // The person's 200 shows twice, as DefaultPrice is both the cost and the unit price. The project
  // has no DefaultPrice, hence no second line.
  expect(campaignFigures(cause)).toEqual(figures);
});

test('a category tells what remains also of a cause that is complete', () => {
  const category = { TypeId: 2, ParentCategoryId: 326 };
  // With 0 left the usual figure drops out, and the category's own rule puts it back. With 4000
  // left that rule stays silent, so the line isn't doubled.
  expect(categoryFigures({ ...project, IsNew: '0', AmountRemaining: 0 }, category)).toEqual([['Remaining amount', 0]]);
  expect(categoryFigures({ ...project, IsNew: 0 }, category)).toEqual([['Remaining amount', 4000]]);
  expect(categoryFigures({ ...project, IsNew: 1 }, { TypeId: 2 })).toEqual([['Total amount', 5000]]);
});

test.each<[string, OlderCause, ReturnType<typeof foundFigures>]>([
  ['what is paid and what remains', { ...project, AmountPaid: 1000.5 }, [['Total Cost', 5000.5]]],
  ['the price of a piece', { PaidThroughId: 6, AmountPaid: 900, DefaultPrice: 100 }, [['Total Cost', 100]]],
  ['the price where nothing is counted', fund, [['Total Cost', 75]]],
  ['nothing that is unknown', { PaidThroughId: 3 }, []],
])('a search tells of a cause %s', (_what, cause, figures) => {
  // The total is 1000.5 + 4000, not TotalCost. For the piece, the 900 already paid is ignored in
  // favour of its price.
  expect(foundFigures(cause)).toEqual(figures);
});

test('the charity reads by which search a cause was found', () => {
  expect(recordedSearch(filtersOf({ typeId: 2, countryId: 101 }), '1')).toBe(
    'User/GetDonorDonationListSearchNew?DonorId=0&LanguageId=1&CategoryId=0&TypeId=2&SubTypeId=0&DonationTypeId=0' +
      '&InternalCategory=0&CountryId=101&MinPrice=0&MaxPrice=0',
  );
});

test('only a fund with a fixed price is given to without its page', () => {
  // The text False is truthy, so it has to be ruled out by name.
  const fixed = [true, 'True', false, 'False', undefined].map(IsFixed => isFixed({ ...fund, IsFixed }));
  expect(fixed).toEqual([true, true, false, false, false]);
  expect(isFixed({ ...project, IsFixed: true })).toBe(false);
});

test('the quick donation asks for a fifth of a project, and finds a fund by its account', () => {
  expect(quickRecord(project, 2)).toMatchObject({ ItemId: 9, maxVlue: 5000, FixedPrice: 1000, AmountRemaining: 0 });
  // With TotalCost 0 the most is 4000 + 500 = 4500, and a fifth of that is 900.
  expect(quickRecord({ ...project, TotalCost: 0, AmountPaid: 500 }, '2')).toMatchObject({
    maxVlue: 4500,
    minValue: 900,
  });
  // A fund has no upper limit to work out: its most is -1, and its least is the DefaultPrice.
  expect(quickRecord(fund, 1, 701)).toMatchObject({ ItemId: 1201, CampaignId: 701, maxVlue: -1, FixedPrice: 75 });
});

test('causes are ordered by what the list tells, then by what remains', () => {
  // Two causes tie at 1, so the remaining 5 against an unknown, counted as 0, settles their order.
  const [dear, cheap, same] = [{ TotalCost: 9 }, { TotalCost: 1, AmountRemaining: 5 }, { TotalCost: 1 }];
  expect(byPrice([dear, cheap, same], { TypeId: 2 }, true)).toEqual([same, cheap, dear]);
  expect(byPrice([dear, cheap, same], { TypeId: 2 }, false)).toEqual([dear, cheap, same]);
});

test('people are looked for once the donor has said something about them', () => {
  expect(peopleQuery({ country: 0 })).toBeUndefined();
  // The country left out falls back to 613; a country of 0, as above, would stay 0.
  expect(peopleQuery({ gender: 2 }, 613)).toEqual([3, 1, 0, 613, 2]);
});
