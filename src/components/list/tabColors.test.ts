import { expect, test } from 'vitest';
import { inkOn, pillGround } from './tabColors';

test.each([
  ['#A0DFDC', true, '#A0DFDC'],
  ['#A0DFDC', false, '#A0DFDC16'],
  ['', true, '#FEF7E9'],
  [undefined, false, '#FEF7E916'],
])('a tab of colour %s, selected: %s, stands on %s', (color, isSelected, ground) => {
  expect(pillGround(color, isSelected)).toBe(ground);
});

test('the name of a tab stays readable on its colour', () => {
  expect(['#074C83', '#B10C5F', '#38A4C3', '#FEF7E9'].map(inkOn)).toEqual(['White', 'White', 'Black', 'Black']);
});
