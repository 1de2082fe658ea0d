import { describe, expect, test } from 'vitest';
import { createItems } from '../../../../service/data/items';
import { itemCard, itemDetails } from '../../../../service/records/items';
import { connectedApp } from '../../../store/serviceStore';
import { DonationType } from '../../common/kinds';
import { type AddOnChoice, addOnLines, offered, raised, toggled } from '../addOns';
import { fetchCart } from '../basket';
import { donationTotal } from '../donation';
import { causeOf, type ListedItem, type LoadedItem } from './cause';
import { type Choices, causeDonation } from './causeDonation';

const { startApp } = connectedApp();

const cards = createItems().map(item => ({ card: itemCard(item, 'en') as ListedItem, item }));
const offers = [25, 15].map((TotalAmount, index) =>
  offered({
    DonationPackageItemId: index ? 1209 : 2001,
    Name: 'More',
    TotalAmount,
    CountryId: 115,
    AccountTypeId: 1207,
  }),
);
const [meals, books] = offers as [AddOnChoice, AddOnChoice];

/** A cause of each kind, as lists and as its own page know it. */
function causesOf(kind: number) {
  const found = cards.find(
    ({ card, item }) => DonationType(card, card.IsPrivateProject) === kind && item.paid < (item.target || 1),
  );
  if (!found) throw new Error('The service has no such cause');
  const details = itemDetails(found.item, 'en', 2025) as unknown as LoadedItem;
  return {
    price: found.card.DefaultAmount ?? 0,
    causes: [
      causeOf({ DonationType: kind, item: found.card }, null),
      causeOf({ DonationType: String(kind) }, details),
    ] as const,
  };
}

/** What a donor chooses for each kind, and what it comes to for a given price. */
const donations: [kind: number, choices: Partial<Choices>, addOns: AddOnChoice[], total: (price: number) => number][] =
  [
    [1, { projectName: 'Noor', inNameOf: 'Amal', hasAgreed: true }, [toggled(meals)], price => price + 25],
    [2, { amount: 75 }, [raised(toggled(meals)), toggled(books)], () => 75 + 50 + 15],
    [2, { amount: 0 }, [toggled(books), meals], () => 15],
    [3, { count: 4 }, [], price => 4 * price],
    [3, { count: 4 }, [toggled(meals)], price => 4 * price + 25],
    [4, { amount: 30 }, [], () => 30],
    [5, { count: 20 }, [], price => 20 * price],
    [6, { amount: 500 }, [toggled(meals)], () => 525],
    [7, { period: 'monthly', hasAgreed: true }, [], price => price],
    [7, { period: 'yearly', hasAgreed: true, monthlyAmount: 450 }, [], () => 12 * 450],
  ];

describe('the sum on the sheet is the sum that is charged', () => {
  test.each(donations)('kind %i with %o', async (kind, choices, addOns, expected) => {
    const { price, causes } = causesOf(kind);
    for (const cause of causes) {
      const app = await startApp({ stack: ['MainPage', 'AddToBasket'] });
      const donation = causeDonation(cause);
      const given = { ...donation.choices, ...choices };
      const total = donationTotal(donation, given, addOns);
      expect(total).toBe(expected(price));

      await app.dispatch(donation.give(given, { addOns: { lines: addOnLines(addOns) }, payNow: true }));
      expect(app.toasts).toEqual([]);
      const { name, params } = app.routes().at(-1) as { name: string; params: { amount: number; ids: string } };
      expect([name, params.amount]).toEqual(['LoginMainPage', total]);

      await app.dispatch(fetchCart());
      const ids = params.ids.split(',');
      const charged = app
        .getState()
        .cart.dataSourceOneTimeList.filter(({ BasketId }) => ids.includes(String(BasketId)));
      expect(charged.reduce((sum, { Amount }) => sum + Amount, 0)).toBe(total);
    }
  });
});

test.each<[number, Partial<Choices>, object]>([
  [
    1,
    { projectName: 'Noor', inNameOf: 'Amal' },
    { ProjectName: 'Noor', InNameOf: 'Amal', IsNew: '1', AmountRemaining: 0 },
  ],
  [3, { count: 4 }, { Count: 4, Months: 1, InNameOf: 'فاعل خير', seasonal: false }],
  [4, { amount: 30 }, { Amount: 30, Count: 1, seasonal: true }],
  [7, { period: 'yearly' }, { Months: 12, IsNew: 1 }],
])('the basket line of kind %i says what the donor chose, and whose project it is', async (kind, choices, line) => {
  const app = await startApp({ stack: ['MainPage', 'AddToBasket'] });
  const donation = causeDonation(causesOf(kind).causes[0]);
  await app.dispatch(donation.give({ ...donation.choices, ...choices }, {}));
  expect(app.actions.find(({ type }) => type === 'ADD_ITEM_TO_BASKET')?.payload).toMatchObject(line);
});

test('a sponsorship is worth nothing until the donor has chosen how to pay it', () => {
  const donation = causeDonation(causesOf(7).causes[0]);
  expect(donationTotal(donation, donation.choices)).toBe(0);
});

test.each<[number, Partial<Choices>, string | undefined]>([
  [1, { hasAgreed: true }, 'Fill in project details'],
  [1, { projectName: 'Noor' }, 'Fill in project details'],
  [1, { projectName: ' ', inNameOf: 'Amal' }, 'Please agree to the terms and conditions'],
  [1, { projectName: 'Noor', inNameOf: 'Amal', hasAgreed: true }, undefined],
  [7, {}, 'Please agree to the terms and conditions'],
  [7, { hasAgreed: true }, undefined],
  [4, {}, undefined],
])('kind %i with %o: %s', (kind, choices, message) => {
  const donation = causeDonation(causesOf(kind).causes[0]);
  expect(donation.problem?.({ ...donation.choices, ...choices })?.message).toBe(message);
});

test('an add-on is reported with the cause that it was given beside', async () => {
  const app = await startApp({ stack: ['MainPage', 'AddToBasket'] });
  const { choices, addOns, give } = causeDonation(causesOf(2).causes[0]);
  await app.dispatch(
    give(
      { ...choices, amount: 50 },
      { addOns: { ...addOns?.reports, lines: addOnLines([toggled(meals), toggled(books)]) } },
    ),
  );
  const reported = app.reports.filter(([name]) => name === 'marketing.addedToBasket');
  expect([app.getState().cart.cartNumber, reported.length]).toEqual([3, 3]);
});
