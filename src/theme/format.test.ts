import { expect, test } from 'vitest';
import { amountWithCama, latinDigits, onlyDigit } from './format';

test.each([
  [0, 0],
  [undefined, 0],
  [0.5, '0.50'],
  [1234, '1,234'],
  [1234.5, '1,234.50'],
  [-1234.5, '-1,234.50'],
  [1_000_000, '1,000,000'],
  [999.995, '1,000'],
  [1.005, '1.01'],
])('the amount %s is shown as %s', (amount, text) => {
  expect(amountWithCama(amount)).toBe(text);
});

test('digits of an Arabic or Persian keyboard count as digits', () => {
  expect(latinDigits('١٢٫٥ ۰۹ a')).toBe('12٫5 09 a');
  expect(onlyDigit(latinDigits('ر.ق ٠٥٠'))).toBe(50);
  expect(onlyDigit('QAR 1,250')).toBe(1250);
});
