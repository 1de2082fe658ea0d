/*
 * Pins down the rules behind the page of a cause without drawing it: which blocks appear and in
 * what order, what is asked of the service, and how sums, portraits, facts and scroll positions
 * are derived. The cases lean on the edges, such as zero, empty and absent values, because that is
 * where the outcome changes.
 */
import { describe, expect, it } from 'vitest';
import { plainText } from '../../domain/common/plainText';
import { fundingOf, motivatorOf, pictureOf, requestFor, screenAfterDrag, sectionsOf } from './cause';
import { factsOf } from './facts';

/**
 * A list with an entry brings the questions block; the case with an empty FAQ shows that an empty
 * one does not.
 */
const questions = [{ Question: 'When?', Answer: 'Now.' }];
/**
 * Shared by the two sponsorship cases that have more to tell, so that they differ in
 * IsFullCoverage alone.
 */
const notes = {
  MoreInformations: [{ Title: 'School', Detail: 'Third grade' }],
  WhatHappensNext: [{ Title: 'A report', Description: 'Each year' }],
};

describe('the page of a cause', () => {
  // Each row holds a name, the number of the kind, the record and the expected blocks in order.
  // 2999 and 3000 sit on either side of the instalment limit. For kind 3 an Amount of 0 drops the
  // progress block, as both DefaultAmount and Amount must be truthy there.
  it.each([
    ['a small private project', 1, { Amount: 2999 }, 'basics remainingUnits facts about timeline'],
    [
      'a large private project',
      1,
      { Amount: 3000, FAQ: questions },
      'basics remainingUnits facts about timeline instalments questions',
    ],
    ['a project in honour of someone', 2, { IsMirel: true, FAQ: [] }, 'honour basics progress facts about timeline'],
    ['a fund with an amount and a target', 3, { DefaultAmount: 25, Amount: 900 }, 'basics progress about'],
    ['a fund with an amount only', 3, { DefaultAmount: 25, Amount: 0 }, 'basics about'],
    ['a fund', 4, {}, 'basics about'],
    ['a seasonal item', 5, {}, 'basics progress facts about'],
    ['an assistance case', 6, {}, 'basics progress about'],
    ['a sponsorship', 7, notes, 'basics appeal facts moreInformation whatHappensNext'],
    [
      'a sponsorship that has nothing more to tell',
      7,
      { MoreInformations: [], WhatHappensNext: undefined },
      'basics appeal facts',
    ],
    [
      'a place in an orphan school',
      7,
      { IsFullCoverage: true, ...notes },
      'basics appeal facts orphanage moreInformation whatHappensNext',
    ],
  ])('shows the blocks of %s', (_name, kind, record, sections) => {
    expect(sectionsOf(record, kind).join(' ')).toBe(sections);
  });

  it('asks for the cause by whatever its list calls it', () => {
    // An ItemId of 0 gives way to PaidForId, and the country is found under the field name
    // ContryId.
    const row = { ItemId: 0, PaidForId: 31, PaidThroughId: 4, ContryId: 12, IsPrivateProject: true, CAID: 5 };
    // The third value is the negation of IsPrivateProject, hence false; an absent campaign becomes
    // 0.
    expect(requestFor(row, undefined)).toEqual([31, 4, false, 12, 0, 5]);
    expect([{ MotivatorID: '17' }, { MotivatorID: 0 }, { MotivatorID: '' }, {}].map(motivatorOf)).toEqual([
      17,
      undefined,
      undefined,
      undefined,
    ]);
  });

  it('tells how far a cause has come where both sums are known', () => {
    // A remaining amount of 0 counts as known and gives 1000 paid of 1000, while a sum that is
    // absent gives undefined.
    const causes = [{ Amount: 1000, RemainingAmount: 0 }, { RemainingAmount: 760 }, { Amount: 1000 }];
    expect(causes.map(fundingOf)).toEqual([{ paidAmount: 1000, totalAmount: 1000 }, undefined, undefined]);
  });

  it('draws who is sponsored', () => {
    // The gender is handed over here as a list row would tell it; full coverage outranks it and
    // gives the school.
    const drawn = (CategoryTypeID: number, gender?: string, IsFullCoverage?: boolean) =>
      pictureOf({ CategoryTypeID, IsFullCoverage }, gender).person;
    expect([drawn(1, 'M'), drawn(1), drawn(1, 'M', true), drawn(2), drawn(9)]).toEqual([
      'boy',
      'girl',
      'orphanage',
      'family',
      'boy',
    ]);
    // No second argument is passed, so `pictureOf` works the gender out from Sex, in Arabic or in
    // English.
    const byLink = (CategoryTypeID: number, Sex: string) => pictureOf({ CategoryTypeID, Sex }).person;
    expect([byLink(1, 'ذكر'), byLink(1, 'Female'), byLink(5, 'أنثى')]).toEqual(['boy', 'girl', 'teacherWoman']);
  });

  it('tells only the facts that are known', () => {
    // Without IsFullCoverage the school figure is left out altogether, while the other unknown
    // ones keep their place as "--".
    const figures = factsOf({ CategoryName: 'Orphan', DateOfBirth: '2014-05-04T00:00:00' }, 7);
    expect(figures.map(({ number }) => number)).toEqual(['Orphan', '--', '--', '04/05/2014', '--']);
  });

  it('knows which screenful is read, and keeps it beyond the last', () => {
    // The screenful is 775 - 175 = 600 high and 1800 / 600 = 3 of them exist. An offset of 600 is
    // still the first, 601 the second; 1801 would be a fourth, so the current 1 stays.
    const at = (offset: number) => screenAfterDrag(1, { offset, visibleHeight: 775, contentHeight: 1800 });
    expect([-20, 0, 600, 601, 1200, 1750, 1801].map(at)).toEqual([1, 1, 1, 2, 2, 3, 1]);
  });
});

it('takes the markup out of a description', () => {
  // The doubly escaped space has to be decoded twice before it can be trimmed from the end; the
  // line break within the text is kept.
  expect(plainText('<p>Food &amp; water for\n<b>all</b>&amp;nbsp;</p>')).toBe('Food & water for\nall');
  expect(plainText(null)).toBe('');
});
