/*
 * Pins down how the helpers in `./card` read a donation record, with expected texts in English and
 * sums in QAR. A handful of small records, one for each sort of cause, are spread into variants
 * that change just the field under test. Together the cases fix the cost, completion, progress,
 * naming, tags, pictures and marketing ids that the cards rely on.
 */
import { expect, test } from 'vitest';
import type { DonationItem } from '../../services/records/catalogue';
import {
  amountOf,
  fundingOf,
  hasProgress,
  isComplete,
  pictureOf,
  placeOf,
  tagsOf,
  titleOf,
  viewedProductId,
} from './card';

const shared: DonationItem = { PaidThroughId: 4, ItemId: 7, TitleEn: 'A well', IsProject: 1 };
/**
 * Differs from the shared project only by `IsPrivateProject`, so different results for the two
 * come from that flag.
 */
const whole: DonationItem = { ...shared, IsPrivateProject: true };
const fund: DonationItem = { PaidThroughId: 3, ItemId: 9 };
const season: DonationItem = { PaidThroughId: 6, DefaultAmount: 50 };
const orphan: DonationItem = {
  PaidThroughId: 1,
  ItemId: 5,
  CategoryId: 1,
  SponsoredName: 'Maryam',
  DefaultAmount: 200,
};
const familyInNeed: DonationItem = { PaidThroughId: 7, AssistanceCaseNumber: '2349', TitleEn: 'A family' };

// The two project rows sit on either side of a limit: 2,999.99 keeps its caption, while 3,000
// drops it and names an advance of 600, a fifth of the cost. The same kind of project at 5,000
// shows no advance when the flag for a campaign is set.
test.each<[string, DonationItem, boolean, ReturnType<typeof amountOf>]>([
  ['shared project', shared, false, undefined],
  ['fund without a fixed amount', fund, false, undefined],
  ['fund with one', { ...fund, DefaultAmount: 30 }, false, { caption: 'Amount', amount: '30 QAR' }],
  ['season by units', { ...season, UnitNameEn: 'Meal' }, false, { caption: 'Amount / Meal', amount: '50 QAR' }],
  ['sponsorship', orphan, false, { caption: 'Amount / Month', amount: '200 QAR' }],
  ['small project', { ...whole, DefaultAmount: 2999.99 }, false, { caption: 'Project Amount', amount: '2,999.99 QAR' }],
  ['large project', { ...whole, DefaultAmount: 3000 }, false, { amount: '3,000 QAR', advance: '600 QAR in advance' }],
  ['sponsorship whose cost nobody knows', { ...orphan, DefaultAmount: undefined }, false, undefined],
  ['campaign', { ...whole, DefaultAmount: 5000 }, true, { caption: 'Project Amount', amount: '5,000 QAR' }],
])('the cost on the card of a %s', (_name, item, isCreateMirelCampaign, cost) => {
  expect(amountOf(item, isCreateMirelCampaign)).toEqual(cost);
});

test('only shared projects and cases close when all is collected', () => {
  // The fund has a target and still stays open at 0, so a target alone doesn't make a cause close.
  const collected = [shared, familyInNeed, { ...fund, TotalCost: 900 }, season].map(item =>
    isComplete({ ...item, AmountRemaining: 0 }),
  );
  expect(collected).toEqual([true, true, false, false]);
  // A missing remainder doesn't count as zero.
  expect(isComplete(shared)).toBe(false);
  // Having received more than was needed also closes a case.
  expect(isComplete({ ...familyInNeed, AmountRemaining: -20 })).toBe(true);
});

test('a fund shows progress when it has a target', () => {
  expect(hasProgress(fund)).toBe(false);
  expect(hasProgress({ ...fund, TotalCost: 900 })).toBe(true);
  // The shared project, season and case show progress without a `TotalCost`; the sponsorship and
  // the private project don't.
  expect([shared, season, familyInNeed, orphan, whole].map(hasProgress)).toEqual([true, true, true, false, false]);
});

test('a sum that is missing tells nothing of how far a cause has come', () => {
  const known = { AmountPaid: 240, AmountRemaining: 760 };
  // The total is the sum of both fields, 240 + 760 = 1,000, so losing either one makes the whole
  // result undefined.
  const causes = [known, { ...known, AmountPaid: undefined }, { ...known, AmountRemaining: undefined }];
  expect(causes.map(fundingOf)).toEqual([{ paidAmount: 240, totalAmount: 1000 }, undefined, undefined]);
});

test('a card is named by its title, its person or the number of its case', () => {
  // The case gives its number although it also has a title, so the number takes precedence there.
  expect([shared, orphan, familyInNeed].map(titleOf)).toEqual(['A well', 'Maryam', '2349']);
});

test('help that is bound to no country names none', () => {
  expect(placeOf({ ...fund, ContryNameEn: 'Unrestricted' })).toBeUndefined();
  expect(placeOf({ ...fund, ContryNameEn: 'Chad', ContryId: 12 })).toMatchObject({ name: 'Chad' });
});

test('tags tell kind, category and what is special', () => {
  const named = { TagAccountNameLevel1: 'Projects', TagCategoryTypeName: 'Water', EnableZakaa: true };
  const texts = (item: DonationItem) => tagsOf(item).map(({ text }) => text);
  expect(texts({ ...shared, ...named })).toEqual(['Zakat eligible', 'Projects', 'Water']);
  // The sponsorship gets no Zakat tag although `EnableZakaa` is set, and its full coverage adds a
  // tag at the end.
  expect(texts({ ...orphan, ...named, IsFullCoverage: true })).toEqual(['Projects', 'Water', 'Orphan School']);
  // Kind and category with the same text give one tag, not two.
  expect(texts({ ...fund, TagAccountNameLevel1: 'Funds', TagCategoryTypeName: 'Funds' })).toEqual(['Funds']);
});

// In category 1 gender and age choose the drawing, and a missing age falls back to the plain one.
// Category 4 shows the boy even for "F".
test.each([
  [1, 'M', undefined, 'boy', 'Light_Cyan'],
  [1, 'M', 3, 'boy4', 'Light_Cyan'],
  [1, 'F', 8, 'girl', 'Primary_100'],
  [1, 'F', 17, 'girl16', 'Primary_100'],
  [8, 'M', 20, 'student', 'Gray_4'],
  [8, 'F', 20, 'studentWoman', 'Gray_4'],
  [4, 'F', undefined, 'boy', 'Additional_2_Light'],
])('sponsorship category %d of %s, aged %s, shows a %s', (CategoryId, GenderShortForm, Age, person, background) => {
  expect(pictureOf({ CategoryId, GenderShortForm, Age })).toEqual({ person, background });
});

test('marketing learns of projects also which sort they are', () => {
  // The last record has an `ItemId` of 0, so its id is built from `PaidForId`, giving 3-31. Only
  // the project, whose `IsProject` is 1, gets a third part.
  const items = [whole, orphan, fund, { PaidThroughId: 3, ItemId: 0, PaidForId: 31 }];
  expect(items.map(viewedProductId)).toEqual(['4-7-1', '1-5', '3-9', '3-31']);
});
