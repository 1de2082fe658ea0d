/*
 * Checks how records become what the screens show: unknown facts vanish, reports are sorted, and a
 * country that is none loses its id.
 */
import { expect, test } from 'vitest';
import { countryOf, factsOf, parentsOf, reportsOf } from './about';

/**
 * Carries a `ContryId`, so the last test proves that the id is dropped because of the name and not
 * merely absent.
 */
const person = { ItemId: 1, SponsorshipId: 2, DefaultPrice: 200, ContryId: 613 };

test('of somebody who is not known, nothing is said', () => {
  expect([factsOf({}), parentsOf({}), reportsOf({})]).toEqual([[], [], []]);
  expect(parentsOf({ Sponsored: { FatherJob: 'Farmer', IsMotherLive: false } })).toEqual([
    { title: "Father's job", value: 'Farmer' },
    { title: 'Mother is alive', value: 'No' },
    { title: "Mother's job", value: 'Unemployed' },
  ]);
});

test('the latest report comes first', () => {
  const reports = [2019, 2021, 2020].map(ReportYear => ({ ReportYear, OrphanReportUrl: '' }));
  expect(reportsOf({ Reports: reports }).map(({ ReportYear }) => ReportYear)).toEqual([2021, 2020, 2019]);
});

test('who belongs to no country has no flag', () => {
  const names = { ContryNameAr: 'غير مشروطة', ContryNameEn: 'Unrestricted' };
  expect(countryOf({ ...person, ...names })).toEqual({ id: undefined, name: 'Unrestricted' });
});
