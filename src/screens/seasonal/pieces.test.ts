import { describe, expect, test } from 'vitest';
import { tiles } from '../../../service/data/tiles';
import { tileRecord } from '../../../service/records/tiles';
import { type AddOnChoice, addOnLines, offered, toggled } from '../../domain/giving/addOns';
import { fetchCart } from '../../domain/giving/basket';
import { donationTotal } from '../../domain/giving/donation';
import type { DonationIcon } from '../../services/records/catalogue';
import { connectedApp } from '../../store/serviceStore';
import { createTestStore } from '../../store/testStore';
import { offerOf, pieceDonation, piecesWith } from './pieces';

const { startApp, service } = connectedApp();

const meals = offered({
  DonationPackageItemId: 2001,
  Name: 'Meals for a family',
  TotalAmount: 25,
  CountryId: 115,
  AccountTypeId: 1207,
});

/** A guest on the page of a tile, with the pieces that the charity offers there. */
async function open(name: 'iftar' | 'sacrifice' | 'season' | 'bannerCampaign') {
  const app = await startApp({ stack: ['MainPage', 'EftarPage'] });
  const tile = tileRecord(tiles[name], 'en') as DonationIcon;
  const pieces = (await app.dispatch(offerOf(tile).load(tile))) ?? [];
  const donation = pieceDonation(tile);
  async function give(text: string, count: number, addOns: readonly AddOnChoice[], payNow: boolean) {
    const choices = { piece: piecesWith(text, pieces)[0], count };
    await app.dispatch(donation.give(choices, { addOns: { lines: addOnLines(addOns) }, payNow }));
    await app.dispatch(fetchCart());
    return {
      total: donationTotal(donation, choices, addOns),
      basket: app.getState().cart.dataSourceOneTimeList.map(({ Amount }) => Amount),
      ...app.routes().at(-1),
    };
  }
  return { ...app, pieces, donation, give };
}

describe('what the page tells is what the basket holds and the checkout charges', () => {
  test.each([
    ['iftar', 'yemen', 20, 20 * 20],
    ['sacrifice', 'Yemen', 3, 3 * 590],
    ['bannerCampaign', 'Syria', 2, 2 * 540],
    ['season', 'hand pump', 1, 2400],
  ] as const)('%s', async (name, text, count, price) => {
    const { give } = await open(name);
    const { total, basket, params } = await give(text, count, [toggled(meals)], true);
    expect([total, params]).toEqual([price + 25, expect.objectContaining({ amount: total, isSkip: true })]);
    expect(basket.toSorted((one, other) => one - other)).toEqual([25, price]);
  });
});

describe('without any piece', () => {
  test('what goes along is added and thanked for; nothing is paid at once', async () => {
    const { give, toasts } = await open('sacrifice');
    expect(await give('Yemen', 0, [toggled(meals)], true)).toMatchObject({ total: 25, basket: [25], name: 'MainPage' });
    expect(toasts).toMatchObject([{ type: 'success' }]);
  });

  test('nobody is thanked for what the charity refused', async () => {
    const { give, toasts } = await open('sacrifice');
    service.control.fail({ path: 'api/Basket/InsertForUnregisteredDonor', message: 'Complete' });
    expect(await give('Yemen', 0, [toggled(meals)], false)).toMatchObject({ basket: [], name: 'EftarPage' });
    expect(toasts).toMatchObject([{ type: 'error', message: 'Complete' }]);
  });
});

test('a country is found by its name in either language, and by what the list shows', async () => {
  const { pieces } = await open('sacrifice');
  const found = ['yemen', 'اليمن', ' Yemen - 590 QR'].map(text => piecesWith(text, pieces));
  expect(found.map(({ length }) => length)).toEqual([1, 1, 1]);
  expect(new Set(found.flat()).size).toBe(1);
});

test('a cause with one of its two prices costs that; one for nothing, or of another kind, is not offered', async () => {
  const causes = [
    { DefaultAmount: 50, PaidThroughId: 3 },
    { DefaultAmount: 40, DefaultPrice: 45, PaidThroughId: 3 },
    { DefaultAmount: 0, PaidThroughId: 3 },
    { DefaultAmount: 50, PaidThroughId: 4 },
  ];
  const { dispatch } = createTestStore({ api: { GetCampaignCausesList: async () => causes } });
  const tile = { TabIndex: 39, ItemId: 701 };
  expect((await dispatch(offerOf(tile).load(tile)))?.map(({ price }) => price)).toEqual([50, 45]);
});

test('a piece for no certain country is given once, with nothing beside it', () => {
  const { addOns } = pieceDonation({ TabIndex: 13, IsNew: 294 });
  const piece = { text: 'Anywhere', names: [], price: 20, isCounted: false, line: { ItemId: 61001 } };
  expect(addOns?.isOffered?.({ piece, count: 1 })).toBe(false);
});
