import { describe, expect, test } from 'vitest';
import { createItems } from '../../../service/data/items';
import { itemCard, itemDetails } from '../../../service/records/items';
import { DonationType } from '../../domain/common/kinds';
import { type AddOnChoice, offered, raised, toggled } from '../../domain/giving/addOns';
import { fetchCart } from '../../domain/giving/basket';
import { connectedApp } from '../../store/serviceStore';
import {
  blocksOf,
  type Cause,
  type Choices,
  causeOf,
  donationLine,
  firstChoices,
  type ListedItem,
  type LoadedItem,
  problemOf,
  totalOf,
} from './addToBasket';
import { giveToCause } from './giveToCause';

const { service, startApp } = connectedApp();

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
    causes: [causeOf({ DonationType: kind, item: found.card }, null), causeOf({ DonationType: String(kind) }, details)],
  };
}

/** What a donor chooses for each kind, and what it comes to for a given price. */
const gifts: [kind: number, choices: Partial<Choices>, addOns: AddOnChoice[], total: (price: number) => number][] = [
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
  test.each(gifts)('kind %i with %o', async (kind, choices, addOns, expected) => {
    const { price, causes } = causesOf(kind);
    for (const cause of causes) {
      const app = await startApp({ stack: ['MainPage', 'AddToBasket'] });
      const given = { ...firstChoices(cause), ...choices };
      const total = totalOf(cause, given, addOns);
      expect(total).toBe(expected(price));

      await app.dispatch(giveToCause({ cause, choices: given, addOns, taken: [], isGift: true, payNow: true }));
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

test('the basket line says what the donor chose, and whose project it is', () => {
  const lineOf = (kind: number, choices: Partial<Choices>) => {
    const [cause] = causesOf(kind).causes as [Cause];
    return donationLine(cause, { ...firstChoices(cause), ...choices });
  };
  expect(lineOf(1, { projectName: 'Noor', inNameOf: 'Amal' })).toMatchObject({
    ProjectName: 'Noor',
    InNameOf: 'Amal',
    IsNew: '1',
    AmountRemaining: 0,
  });
  expect(lineOf(3, { count: 4 })).toMatchObject({ Count: 4, Months: 1, InNameOf: 'فاعل خير', seasonal: false });
  expect(lineOf(4, { amount: 30 })).toMatchObject({ Amount: 30, Count: 1, seasonal: true });
  expect(lineOf(7, { period: 'yearly' })).toMatchObject({ Months: 12, IsNew: 1 });
});

test('a sponsorship is worth nothing until the donor has chosen how to pay it', () => {
  const [cause] = causesOf(7).causes as [Cause];
  expect(totalOf(cause, firstChoices(cause))).toBe(0);
});

test.each([
  [1, ['projectForm', 'addOns']],
  [2, ['amount', 'amountPicker', 'addOns', 'gift']],
  [3, ['amount', 'counter', 'addOns', 'gift']],
  [4, ['amountPicker', 'addOns', 'gift']],
  [5, ['amount', 'counter', 'addOns', 'gift']],
  [6, ['amount', 'amountPicker', 'addOns', 'gift']],
  [7, ['ring', 'period']],
  [0, []],
])('blocks of kind %i', (kind, blocks) => {
  expect(blocksOf(kind)).toEqual(blocks);
  expect(blocksOf(kind, { productCardType: 1, hideGift: true })).toEqual(
    blocks.filter(block => block !== 'gift').map(block => (block === 'amount' ? 'product' : block)),
  );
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
  expect(problemOf(kind, { ...firstChoices({ amount: 300 }), ...choices })?.message).toBe(message);
});

test('an add-on that was lost is posted by the next press, one that was taken is not', async () => {
  const app = await startApp({ stack: ['MainPage', 'AddToBasket'] });
  const [cause] = causesOf(2).causes as [Cause];
  const gift = {
    cause,
    choices: { ...firstChoices(cause), amount: 50 },
    addOns: [toggled(meals), toggled(books)],
    taken: [],
    isGift: true,
  };
  service.control.fail({ path: 'api/Basket/InsertForUnregisteredDonor', status: 500, times: 1 });
  await app.dispatch(giveToCause(gift));
  expect(app.toasts).toMatchObject([{ type: 'error' }]);
  expect(app.routes().at(-1)?.name).toBe('AddToBasket');
  const reported = () => app.reports.filter(([name]) => name === 'marketing.addedToBasket').length;
  expect([app.getState().cart.cartNumber, reported()]).toEqual([1, 1]);

  await app.dispatch(giveToCause(gift));
  expect([app.getState().cart.cartNumber, reported()]).toEqual([3, 3]);
});
