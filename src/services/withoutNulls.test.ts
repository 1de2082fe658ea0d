import { expect, test } from 'vitest';
import { byPlace, isLastPage, withGaps, withoutNulls } from './withoutNulls';

const read = (answer: unknown) => withoutNulls(structuredClone(answer));

test('what the service writes as null is not there', () => {
  const tile = { CategoryId: 7, ImagePath: null, SubDonationCategoryItem: null };
  expect(read([null, { DonationCategories: [null, tile], Title: '', Count: 0, IsNew: false }])).toStrictEqual([
    { DonationCategories: [{ CategoryId: 7 }], Title: '', Count: 0, IsNew: false },
  ]);
  expect([null, 'null', 0, false].map(read)).toEqual([null, 'null', 0, false]);
});

test('a list knows its empty places, and a full page is never the last', () => {
  const { Days } = read({ Days: [{ Day: 1 }, null, { Day: 3 }] }) as { Days: { Day: number }[] };
  expect(withGaps(Days)).toEqual([{ Day: 1 }, undefined, { Day: 3 }]);
  expect(byPlace(Days, ['first', 'second', 'third'])).toEqual([
    [{ Day: 1 }, 'first'],
    [{ Day: 3 }, 'third'],
  ]);
  expect(byPlace(Days, ['only'])).toEqual([[{ Day: 1 }, 'only']]);
  expect([isLastPage(Days, 3), isLastPage(Days, 4)]).toEqual([false, true]);
  expect(withGaps(['own'])).toEqual(['own']);
});
