/*
 * Checks the plain functions behind the home sections: the choice of layout, the kinds of tile,
 * the days left, the item for a case and the tabs of All sections. Nothing is rendered, and tiles
 * are objects with just the fields in question. The state shared between tests is the layout
 * direction, which the test of the days switches on.
 */
import { afterEach, expect, test } from 'vitest';
import { markRTL } from '../../../platform/layoutDirection';
import { isRecommendation, sectionTabs, shownTab } from '../sectionTabs';
import { themeOf } from './themes';
import { caseItem, daysText, isOpenCase, isShown, lineKind, mapOf, remainingDays, saysMore } from './tiles';

// Runs after a failed test too, so a failure in right-to-left mode can't spread to the tests that
// follow.
afterEach(() => markRTL(false));

test('the service chooses a layout by its number', () => {
  const layouts = [1, 2, 3, 4, 5, 6, 7, 13, 14].map(id => themeOf(id)?.tile);
  expect(layouts.join(' ')).toBe('colour chip line banner story picture square case country');
  // The string '1' finds nothing because `themeOf` compares strictly, and 8 is the section that
  // `sectionTabs` reads.
  expect([8, 11, 12, '1', undefined].map(themeOf)).toEqual(Array(5).fill(undefined));
});

test('only the last chip can say that there is more', () => {
  // The first and last chips are alike, so only their place can explain the different results.
  const chips = [{ ShapeTypeId: 3 }, { ShapeTypeId: 0 }, { ShapeTypeId: 3 }];
  expect(chips.map(chip => saysMore(chip, chips))).toEqual([false, false, true]);
  expect(saysMore({ ShapeTypeId: 0 }, [])).toBe(false);
});

test('a card shows its map beside the wide buttons, when the map comes last', () => {
  const [line, button, map] = [{ ShapeTypeId: 0 }, { ShapeTypeId: 2 }, { ShapeTypeId: 1 }];
  expect([line, button, map].map(lineKind)).toEqual(['line', 'button', undefined]);
  // The same map tile isn't found once it comes first.
  expect([mapOf([line, button, map]), mapOf([map, button])]).toEqual([map, undefined]);
  expect([line, button, map].map(tile => isShown(tile, 'line'))).toEqual([true, true, false]);
});

// Half days count as whole ones: 492 hours are 20.5 days and give 21. Half a day past the end
// still gives 1, and a day and a half past it gives 0.
test.each([
  [12, 1, '1 Day', 'يوم'],
  [36, 2, '2 Days', 'يومان'],
  [132, 6, '6 Days', '6 ايام'],
  [492, 21, '21 Days', '21 يوم'],
  [-12, 1, '1 Day', 'يوم'],
  [-36, 0, '0 Days', '0 يوم'],
])('a case that ends in %i hours', (hours, days, english, arabic) => {
  // A time without a zone is read as local, so it is eight in the morning wherever the test runs.
  const now = Date.parse('2027-03-01T08:00:00');
  expect(remainingDays(new Date(now + hours * 3_600_000).toISOString(), now)).toBe(days);
  expect(daysText(days)).toBe(english);
  markRTL(true);
  expect(daysText(days)).toBe(arabic);
});

test('a case opens its own page, whatever the tile says of another item', () => {
  expect(remainingDays(undefined, 0)).toBeUndefined();
  expect(['0', 0, '', undefined, '2300'].map(AssistanceCaseId => isOpenCase({ AssistanceCaseId }))).toEqual([
    false,
    false,
    false,
    false,
    true,
  ]);
  // `ItemId` and `PaidThroughId` are set to values that must not win: 88 replaces 1, and '7'
  // replaces 3.
  const tile = { TabIndex: 40, ItemId: 1, PaidThroughId: 3, AssistanceItemId: 88, AssistanceCaseCountryId: 634 };
  expect(caseItem(tile)).toMatchObject({
    TabIndex: 40,
    ItemId: 88,
    CountryId: 634,
    PaidThroughId: '7',
    IsPrivateProject: true,
    MotivatorID: undefined,
  });
});

test('All sections shows the first tab when the chosen one has gone', () => {
  const tabs = [{ CategoryId: 601 }, { CategoryId: 605, IsNew: 600 }];
  const sections = [
    { DonationClassificationThemeId: 1, DonationCategories: [] },
    { DonationClassificationThemeId: 8, DonationCategories: tabs },
  ];
  expect([sectionTabs(sections), sectionTabs([])]).toEqual([tabs, []]);
  // Two tabs have places 0 and 1, so 1 is kept and 2 falls back to 0.
  expect([shownTab(1, 2), shownTab(2, 2)]).toEqual([1, 0]);
  expect(tabs.map(isRecommendation)).toEqual([false, true]);
});
