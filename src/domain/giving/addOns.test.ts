import { expect, test } from 'vitest';
import { createTestStore } from '../../store/testStore';
import { type AddOnChoice, givenWith, loadAddOns, lowered, offered, raised, toggled } from './addOns';

const row = offered({ DonationPackageItemId: 7, Name: 'A meal', TotalAmount: 10 });
const type = (amount: number) => (choice: AddOnChoice) => ({ ...choice, amount });

test.each<[string, ((choice: AddOnChoice) => AddOnChoice)[], number[]]>([
  ['grows and shrinks by its own amount, never below it', [toggled, raised, lowered, lowered], [10, 20, 10, 10]],
  ['keeps a typed rest', [toggled, type(25), lowered, lowered, lowered], [10, 25, 15, 5, 5]],
  ['counts nothing when emptied', [toggled, type(0), raised], [10, 0, 10]],
  ['counts a typed amount once it is chosen', [type(40), toggled, toggled, toggled], [0, 40, 0, 10]],
])('an add-on %s', (_, steps, amounts) => {
  const after = steps.map((_step, count) => steps.slice(0, count + 1).reduce((choice, step) => step(choice), row));
  expect(after.map(givenWith)).toEqual(amounts);
});

test('a refusal in place of add-ons offers none', async () => {
  const store = createTestStore({ api: { GetDonationPackageAddOns: async () => ({ IsSuccess: false }) } });
  expect(await store.dispatch(loadAddOns(294))).toEqual([]);
});
