import { expect, test } from 'vitest';
import { fetchCart } from '../../domain/giving/basket';
import type { SeasonalProduct } from '../../services/records/search';
import { connectedApp } from '../../store/serviceStore';
import { countriesOf, productDonation, rowsOf, tabsOf, unitPrice } from './products';

const { startApp } = connectedApp();

const basket: SeasonalProduct = {
  id: 61002,
  ItemId: 61002,
  PaidThroughId: 6,
  AccountTypeId: 61002,
  ContryId: 101,
  CountryId: 101,
  Price: 180,
  TitleEn: 'Food basket',
};

test.each([
  [{ DefaultPrice: 150, Price: 180 }, 150],
  [{ Price: 180 }, 180],
  [{ DefaultPrice: 0, Price: 180 }, 0],
])('one of %o costs %i', (prices, price) => {
  expect(unitPrice({ ...basket, DefaultPrice: undefined, ...prices })).toBe(price);
});

test('from the sheet over a list, the basket gets what the sheet tells; the list stays, and the sheet closes', async () => {
  const app = await startApp({ stack: ['MainPage', 'SeasonCompaign'] });
  let isClosed = false;
  const { price, give } = productDonation(basket, () => {
    isClosed = true;
  });
  await app.dispatch(give({ count: 3 }, {}));
  await app.dispatch(fetchCart());
  expect(price({ count: 3 })).toBe(540);
  expect(app.getState().cart.dataSourceOneTimeList.map(({ Amount }) => Amount)).toEqual([540]);
  expect(app.reports).toContainEqual(['marketing.addedToBasket', expect.objectContaining({ name: 'Food basket' })]);
  expect([isClosed, app.routes().at(-1)?.name]).toEqual([true, 'SeasonCompaign']);
});

const food = { CategoryId: 1, CategoryName: 'Food' };
const clothes = { CategoryId: 2, CategoryName: 'Clothes' };
const toys = { CategoryId: 3, CategoryName: 'Toys' };
const all = { CategoryId: 0, CategoryName: 'All' };

test('a tab is its category, whichever others have given way', () => {
  const titles = (open?: number, stocked?: number[]) =>
    tabsOf([all, food, clothes, toys], open, stocked).map(({ id, title }) => `${id} ${title}`);
  expect(titles()).toEqual(['0 All', '1 Food', '2 Clothes', '3 Toys']);
  expect(titles(0, [2])).toEqual(['0 All', '2 Clothes']);
  expect(titles(1, [2])).toEqual(['0 All', '1 Food', '2 Clothes']);
});

test('a list in groups names each category that has something; a flat one names none', () => {
  const groups = [
    { Category: food, Products: [basket, basket] },
    { Category: toys, Products: [] },
    { Category: clothes, Products: [basket] },
  ];
  expect(rowsOf(groups, 'grouped')).toEqual(['Food', basket, basket, 'Clothes', basket]);
  expect(rowsOf(groups, 'flat')).toEqual([basket, basket, basket]);
  expect(rowsOf([{ Products: [basket] }, { Category: { CategoryId: 1 }, Products: [basket] }], 'grouped')).toEqual([
    basket,
    basket,
  ]);
});

test('all countries can be chosen again, unless the campaign has an entry of its own for them', () => {
  const yemen = { Id: 7, CountryId: 101, CountryName: 'Yemen' };
  const ids = (countries?: (typeof yemen)[]) =>
    countriesOf({ SeasonalCountries: countries }).map(({ CountryID }) => CountryID);
  expect(ids([yemen])).toEqual([undefined, 101]);
  expect(ids([{ Id: 0, CountryId: 0, CountryName: 'Anywhere' }, yemen])).toEqual([0, 101]);
  expect(ids()).toEqual([]);
});
