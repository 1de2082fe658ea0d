import { expect, it } from 'vitest';
import { createDesignChoice } from './design';

function device(kept?: string) {
  const values = new Map(kept ? [['designPreference', kept]] : []);
  return {
    values,
    get: async (key: string) => values.get(key) ?? null,
    set: async (key: string, value: string) => void values.set(key, value),
  };
}

it('keeps what the donor chose, while a screen may ask for cards once', async () => {
  const storage = device();
  const choice = createDesignChoice(storage);
  await choice.userSelectedStyleGetter();
  expect(choice.getDesign()).toBe('cardStyleDesign');

  choice.toggleDesign();
  choice.oneTimeCardStyleDesignSetter();
  expect(choice.getDesign()).toBe('cardStyleDesign');
  await choice.userSelectedStyleGetter();
  expect(choice.getDesign()).toBe('listStyleDesign');
  expect([...storage.values]).toEqual([['designPreference', 'listStyleDesign']]);
});

it('does not let a slow read undo what was asked for after it', async () => {
  const choice = createDesignChoice(device('listStyleDesign'));
  const reading = choice.userSelectedStyleGetter();
  choice.oneTimeCardStyleDesignSetter();
  await reading;
  expect(choice.getDesign()).toBe('cardStyleDesign');
});

it('goes on without a device that keeps anything', async () => {
  const broken = { get: () => Promise.reject(new Error('full')), set: () => Promise.reject(new Error('full')) };
  const choice = createDesignChoice(broken);
  choice.toggleDesign();
  await choice.userSelectedStyleGetter();
  expect(choice.getDesign()).toBe('listStyleDesign');
});
