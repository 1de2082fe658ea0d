import { expect, test } from 'vitest';
import { legacyStrings } from '../../../localization/legacyStrings';
import type { BasketInsertRequest } from '../../../services/records/basket';
import { createTestStore } from '../../../store/testStore';
import { asLeft, asTyped, type QuickChoices, type QuickItem, quickItemDonation, wayOf } from './quickItem';

/** What a press posts, and what the sheet says before. */
async function giveTo(item: QuickItem, changes: Partial<QuickChoices> = {}) {
  const posted: BasketInsertRequest[] = [];
  const app = createTestStore({
    stack: ['MainPage', 'FastDonationModal'],
    api: {
      GetNewTempDonorId: async () => 900,
      GetUnregisteredDonorBasket: async () => [],
      InsertWithValidationOrUnregisteredDonor: async (_path: 0 | 1, line: BasketInsertRequest) => {
        posted.push(line);
        return { Succeed: true, BasketIds: '5' };
      },
    },
  });
  const donation = quickItemDonation(item);
  const choices = { ...donation.choices, ...changes };
  expect(donation.problem?.(choices)).toBeUndefined();
  await app.dispatch(donation.give(choices, { payNow: true }));
  const { params } = app.routes().at(-1) as { params?: { amount: number } };
  return { total: donation.price(choices), charged: params?.amount, line: posted[0] };
}

const project = { PaidThroughId: 4, ItemId: 9, ItemTitle: 'A well' };
const founding: QuickItem = { ...project, TypeId: 2, IsNew: 1, FixedPrice: 2000, maxVlue: 10000 };
const tooMuch = () => legacyStrings.donationAmountCouldntBeMoreThanProjectTotalCost;
const tooLittle = () => legacyStrings.donationAmountCouldntBeLessThan20OfProjectTotalCost;

test.each<[string, QuickItem, Partial<QuickChoices>, total: number, Partial<BasketInsertRequest>]>([
  ['any amount', { PaidThroughId: 3, ItemId: 7, FixedPrice: 0 }, { amount: 50 }, 50, { Amount: 50, Months: 1 }],
  [
    'a year of a sponsorship',
    { PaidThroughId: '1', ItemId: 7, FixedPrice: '300' },
    { period: 'yearly' },
    3600,
    { Amount: 300, Months: 12 },
  ],
  [
    'what is left of a project, to the last dirham',
    { ...project, IsNew: '0', FixedPrice: 760.5, AmountRemaining: 760.5 },
    {},
    760.5,
    { Amount: 760.5 },
  ],
  ['a half riyal each month', { PaidThroughId: 1, ItemId: 7, FixedPrice: 150.5 }, {}, 150.5, { Amount: 150.5 }],
  ['three seasonal meals', { PaidThroughId: 6, FixedPrice: 100 }, { count: 3 }, 300, { Amount: 300, Count: 1 }],
  ['furnishing, but nothing to furnish', { ...project, FurnishingCost: '120' }, { hasFurnishing: true }, 0, {}],
  ['units of a broken price', { PaidThroughId: 3, Amount: 12.25 }, { count: 3 }, 37, { Amount: 37 }],
  [
    'furnishing, which comes on top',
    { ...project, AmountRemaining: 700, FurnishingCost: '120' },
    { amount: 500, hasFurnishing: true },
    620,
    { Amount: 500, FurnishingCost: 120, IncludeFurnishingCost: true, ProjectName: 'A well' },
  ],
])('%s: the sum on the page is the sum that is charged', async (_what, item, choices, expected, fields) => {
  const { total, charged, line } = await giveTo(item, choices);
  expect([total, charged]).toEqual([expected, expected]);
  expect(line).toMatchObject(fields);
});

test.each<[string, QuickItem, typed: number, asTyped: number, asLeft: number, onPress?: [number, () => string]]>([
  ['too little to found a project', founding, 500, 500, 2000, [2000, tooLittle]],
  ['more than a project costs', founding, 12000, 10000, 10000, [10000, tooMuch]],
  ['a project without an upper bound', { ...founding, maxVlue: -1 }, 12000, 12000, 12000],
  ['less than a fifth', { ...project, IsProject: 2, totalCost: 1505 }, 10, 10, 301, [301, tooLittle]],
  ['more than remains', { ...project, TypeId: 1, IsNew: '0', AmountRemaining: 700 }, 900, 900, 700, [700, tooMuch]],
  ['an emptied field of a case', { PaidThroughId: 7, AmountRemaining: 700 }, 0, 0, 0],
])('%s', (_what, item, amount, typed, left, onPress) => {
  expect([asTyped(item, amount), asLeft(item, amount)]).toEqual([typed, left]);
  const donation = quickItemDonation(item);
  const problem = donation.problem?.({ ...donation.choices, amount });
  expect([problem?.instead?.amount, problem?.message]).toEqual([onPress?.[0], onPress?.[1]()]);
});

test('some sponsorships are only given by the month', () => {
  const person = { PaidThroughId: 1, FixedPrice: 300 };
  expect([person, { ...person, TypeId: 2 }, { ...person, ItemId: 1719 }].map(wayOf)).toEqual([
    'period',
    'free',
    'free',
  ]);
});

test('the charity reads from a line where it came from', async () => {
  const { line } = await giveTo(
    { PaidThroughId: 1, ItemId: 7, FixedPrice: 300, ItemTitle: 'نور' },
    { period: 'yearly' },
  );
  expect(line?.Remarks).toBe(
    '|PS|NA|LS|NA_QuickDonationModal|SC|NONE|DO|{"Details":"نور"}|SO|{"ItemId":7,"PaidThroughId":1,"CountryId":613,' +
      '"Months":12,"Amount":300,"FurnishingCost":0,"inNameOfType":2,"inNameOf":"فاعل خير","projectName":"نور",' +
      '"AccountTypeId":7,"IsNew":"0","CampaignId":0}|RQ|Basket/InsertForUnregisteredDonor',
  );
});
