import { expect, test } from 'vitest';
import { countriesWith } from '../../components/form/countrySearch';
import { counterGroups } from './counter';
import { factsOf } from './facts';

test.each([
  [undefined, '000,000'],
  [1234, '001,234'],
  [999_999, '999,999'],
  [1_000_000, '1,000,000'],
  [12_345_678, '12,345,678'],
])('a counter of %s', (count, shown) => {
  expect(
    counterGroups(count)
      .map(group => group.join(''))
      .join(),
  ).toBe(shown);
});

test('figures that nobody knows are left out', () => {
  const facts = factsOf({ CampaignId: 1, RemainingDays: 0, CampaignTargetTotalAmount: 2_100_000 });
  expect(facts.map(({ number }) => number)).toEqual(['--', '--', '2,100,000']);
});

test('a country is found by either of its names, as it is written, and with the blank that keyboards leave', () => {
  const chad = { id: 1, name: 'تشاد', names: ['تشاد', 'Chad'] };
  const unnamed = { id: 2, name: 'مالي', names: ['مالي', undefined] };
  const found = (text: string) => countriesWith(text, [chad, unnamed]).map(({ id }) => id);
  expect([found(''), found('Chad '), found('cha'), found('ال')]).toEqual([[1, 2], [1], [], [2]]);
});
