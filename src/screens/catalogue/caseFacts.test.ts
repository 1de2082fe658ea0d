import { expect, test } from 'vitest';
import type { AssistanceCase } from '../../services/records/catalogue';
import { amountsOf, flagOf } from './caseFacts';

const told = (item: AssistanceCase) => amountsOf(item).map(({ label, amount }) => `${label} ${amount}`);

test.each<[AssistanceCase, string[]]>([
  [{ TotalCost: 9000, IsNew: 1, DefaultAmount: 1234567 }, ['Total amount 1,234,567 QR']],
  [{ TotalCost: 9000, IsNew: '1', TypeId: 3, DefaultAmount: 500 }, ['Cost 500 QR']],
  [{ TotalCost: 0, PaidThroughId: 7, AmountRemaining: 250 }, ['Remaining amount 250 QR']],
  [{ TotalCost: 0, PaidThroughId: 3, AmountRemaining: 250 }, []],
  [{ PaidThroughId: 6, AmountRemaining: 250, DefaultAmount: 10 }, ['Remaining amount 250 QR', 'Unit Cost 10 QR']],
  [{ PaidThroughId: 7, AmountRemaining: 0 }, []],
])('the amounts of %o', (item, lines) => expect(told(item)).toEqual(lines));

test('help that is bound to no country has no flag', () => {
  expect(flagOf({ CountryId: 542, CountryName: 'Qatar' })).toContain('542');
  expect(flagOf({ CountryId: 613, CountryName: 'غير مشروطة' })).toBeUndefined();
});
