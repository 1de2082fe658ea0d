import { describe, expect, it, vi } from 'vitest';
import { createToastQueue, leavingTime, returnsAfter } from './toastQueue';

const [first, second, third] = ['first', 'second', 'third'].map(title => ({ title }));

describe('toast queue', () => {
  it.each([
    ['a shown toast takes the place of the one in sight', ['show', 'queue', 'show'], [third, second]],
    ['a queued toast waits its turn', ['queue', 'queue', 'queue'], [first, second, third]],
  ])('%s', (_, steps, expected) => {
    const queue = createToastQueue();
    steps.forEach((step, turn) => {
      const toast = [first, second, third][turn] ?? {};
      if (step === 'show') queue.showToast(toast);
      else queue.queueToast(toast);
    });
    expect(queue.getToasts()).toEqual(expected);
  });

  it('brings the next one forward, and tells who listens', () => {
    const queue = createToastQueue();
    const heard = vi.fn();
    const stop = queue.subscribe(heard);
    queue.showToast(first);
    queue.queueToast(second);
    queue.hideToast();
    expect(queue.getToasts()).toEqual([second]);
    queue.clearToastQueue();
    queue.hideToast();
    expect(queue.getToasts()).toEqual([]);
    stop();
    queue.showToast(first);
    expect(heard).toHaveBeenCalledTimes(5);
  });
});

it('lets a panel go where the finger sent it', () => {
  expect([39, 38].map(released => returnsAfter(released, 50))).toEqual([true, false]);
  expect([0, -3500, -7000, 700].map(leavingTime)).toEqual([500, 0, 0, 600]);
});
