import { expect, test } from 'vitest';
import type { sponsoredItem } from '../../services/records/commitments';
import {
  ALL_MONTHS,
  buildSponsorshipLine,
  LAST_MONTH,
  type Persons,
  type SponsorshipChoices,
  type SponsorshipPaymentKind,
  sponsorshipPrice,
} from './sponsorshipPayments';

const person = (changes: Partial<sponsoredItem>): sponsoredItem => ({
  ItemId: 80001,
  SponsorshipId: 101,
  PaidThroughId: 1,
  AccountTypeId: 201,
  ContryId: 114,
  DefaultPrice: 200,
  ...changes,
});
const overdue = (months: number) => ({ HasLates: true, Lates: [{ Sub: Array(months).fill({}) }] });

const maryam = person(overdue(3));
const omar = person({ ItemId: 80002, SponsorshipId: 205, ContryId: 101, DefaultPrice: 150, ...overdue(2) });
const hajar = person({ ItemId: 80003, SponsorshipId: 309, DefaultPrice: 300 });

const coat = { NeedsDetailsId: 7, CostQr: 100, CountryId: 114, AccountTypeId: 201 };
const glasses = { NeedsDetailsId: 3, CostQr: 250.55, CountryId: 114, AccountTypeId: 202 };

const everyLine = {
  IsIOS: 'false',
  Version: '1.2.0',
  DonorId: 4711,
  IsNew: '0',
  CampaignId: 0,
  Count: 1,
  ItemTitle: '',
  ItemDiscription: '',
  AmountRemaining: 0,
  MobileDBId: '',
  PaidThroughId: 1,
};
const place = { CountryId: 114, AccountTypeId: 201 };

type Case<Kind extends SponsorshipPaymentKind = SponsorshipPaymentKind> = {
  [Each in Kind]: [kind: Each, persons: Persons, choice: SponsorshipChoices[Each], price: number, fields: object];
}[Kind];

const cases: Case[] = [
  [
    'arrears',
    [maryam],
    { months: ALL_MONTHS },
    600,
    { ItemId: '101', SponsorshipConditionType: 1, Months: 0, Amount: 200, ...place },
  ],
  [
    'arrears',
    [maryam, omar, hajar],
    { months: LAST_MONTH },
    350,
    { ItemId: '101,205,309', SponsorshipConditionType: 1, Months: -1 },
  ],
  [
    'advance',
    [hajar],
    { months: 3 },
    900,
    { ItemId: '309', SponsorshipConditionType: 2, Months: '3', Amount: 300, ...place },
  ],
  ['advance', [maryam, hajar], { months: 12 }, 6000, { ItemId: '101,309', SponsorshipConditionType: 2, Months: '12' }],
  [
    'gift',
    [maryam],
    { amount: 500 },
    500,
    { ItemId: '101', SponsorshipConditionType: 3, Amount: 500, IsGift: true, motivatorid: 20108, ...place },
  ],
  [
    'gift',
    [omar, maryam, hajar],
    { amount: 100 },
    300,
    { ItemId: '205,101,309', SponsorshipConditionType: 3, Amount: 100, IsGift: true },
  ],
  [
    'needs',
    [maryam],
    { needs: [glasses] },
    250.55,
    { ItemId: 101, IsGift: true, NeedId: '3', Amount: 250.55, CountryId: 114, AccountTypeId: 202 },
  ],
  ['needs', [maryam], { needs: [glasses, coat] }, 350.55, { ItemId: 101, IsGift: true, NeedId: '3,7' }],
];

test.each(cases)('the line and the price of %s', (...[kind, persons, choice, price, fields]) => {
  const session = { isIOS: 'false', currentVersion: '1.2.0', donorId: 4711 };
  expect(buildSponsorshipLine(kind, persons, choice, session)).toStrictEqual({ ...everyLine, ...fields });
  expect(sponsorshipPrice(kind, persons, choice)).toBe(price);
});

test('all overdue months of several persons', () => {
  expect(sponsorshipPrice('arrears', [maryam, omar, hajar], { months: ALL_MONTHS })).toBe(900);
});
