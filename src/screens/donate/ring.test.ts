/*
 * Tests the ring's geometry together with the amounts and stars that follow from it. One part
 * climbs the ring step by step, another feeds finger positions through `follow`, and the last
 * checks the drawn path.
 */
import { describe, expect, test } from 'vitest';
import { amountAt, CENTER, FIRST, follow, highestAmount, PI, pointAt, starsFor, stepped, sweptPath, TAU } from './ring';

/** Every amount that a screen reader's user meets on the way up. */
function amountsOf(base: number): number[] {
  const amounts: number[] = [];
  // At the left end `stepped` holds the knob in place, so the amount repeats and the loop ends.
  for (let knob = FIRST; !amounts.includes(amountAt(base, knob)); knob = stepped(base, knob, 1))
    amounts.push(amountAt(base, knob));
  return amounts;
}

// From 280 the steps are 50 and the top is 830. Four stars need three times the price, 840, so
// that ring ends at three.
test.each([
  [300, [300, 400, 500, 600, 700, 800, 900], [1, 1, 2, 2, 3, 3, 4]],
  [150, [150, 200, 250, 300, 350, 400, 450], [1, 1, 2, 2, 3, 3, 4]],
  [280, [280, 330, 380, 430, 480, 530, 580, 630, 680, 730, 780, 830], [1, 1, 1, 1, 1, 1, 1, 1, 2, 2, 3, 3]],
  [330, [330, 430, 530, 630, 730, 830, 930, 1030], [1, 1, 1, 2, 2, 3, 3, 4]],
  [0, [0], [4]],
])('from %i a month the ring gives these amounts and stars', (base, amounts, stars) => {
  expect(amountsOf(base)).toEqual(amounts);
  expect(amounts.map(amount => starsFor(base, amount))).toEqual(stars);
  expect(highestAmount(base)).toBe(amounts.at(-1));
});

const at = (degrees: number, distance = 1) => {
  const { x, y } = pointAt((degrees / 360) * TAU);
  return { x: CENTER.x + (x - CENTER.x) * distance, y: CENTER.y + (y - CENTER.y) * distance };
};

describe('a finger that drags the knob', () => {
  test.each<[string, number[], number]>([
    ['half way round the lower half', [350, 300, 270], 600],
    ['to the left end and beyond', [330, 270, 200, 170, 100], 900],
    ['up from the right end: never below the price', [10, 45, 80], 300],
    ['over the top: no leap to the other end', [30, 90, 150, 190], 300],
    ['back to the start', [330, 270, 330, 5], 300],
  ])('%s', (_, degrees, amount) => {
    for (const distance of [0.4, 1, 1.6]) {
      // Each move starts from the place the last one gave, because `follow` ignores a leap of more
      // than a quarter turn: from the right end, 190 degrees is too far.
      const knob = degrees.reduce((place, angle) => follow(place, at(angle, distance)), FIRST);
      expect(amountAt(300, knob)).toBe(amount);
    }
  });

  test('draws the whole ring at the end, and half of it at the start', () => {
    // 16 and 208 are the centre, 112, minus and plus the radius of 96; the loose `11…` allows for
    // rounding.
    expect(sweptPath(PI)).toMatch(/^M 16 11[\d.]+ .* 208 11[\d.]+ .* 16 11[\d.]+$/);
    expect(sweptPath(FIRST)).toMatch(/^M 208 11[\d.]+ .* 11[\d.]+ 16 .* 16 11[\d.]+$/);
  });
});
