import { describe, expect, test } from 'vitest';
import { createItems } from '../../../../service/data/items';
import { tiles } from '../../../../service/data/tiles';
import { itemCard, itemDetails } from '../../../../service/records/items';
import { tileRecord } from '../../../../service/records/tiles';
import { connectedApp } from '../../../store/serviceStore';
import { fetchCart } from '../basket';
import { type DonationTable, donationParts, donationTotal } from '../donation';
import { anyCase } from './anyCase';
import type { ListedItem, LoadedItem } from './cause';
import { type InstalmentPlan, instalmentDonation } from './instalmentDonation';
import { periodicSadaqa, sadaqaOnce, zakat } from './sadaqa';

const { startApp } = connectedApp();

/** Any donation, with what a donor chooses. */
const given = <Choices extends object>(table: DonationTable<Choices>, chosen: Partial<Choices> = {}) => {
  const choices = { ...table.choices, ...chosen };
  return {
    total: donationTotal(table, choices),
    parts: donationParts(table, choices),
    press: (payNow: boolean) => table.give(choices, { payNow }),
  };
};

const sadaqa = (tile: keyof typeof tiles) => tileRecord(tiles[tile], 'en');

const project = createItems().find(({ isPrivate }) => isPrivate);
if (!project) throw new Error('The service has no private project');
const plan: InstalmentPlan = {
  item: itemCard(project, 'en') as ListedItem,
  numberOfMonth: 6,
  AdvancePayemnt: 1234.5,
  projectAmount: project.price,
};
const mother = { projectName: 'The well of mothers', inNameOf: 'Noor', hasAgreed: true };

describe('the sum on the sheet is the sum that is charged', () => {
  test.each([
    ['any sadaqa', given(sadaqaOnce(sadaqa('sadaqa')), { amount: 75, count: 3 }), 75, 0],
    ['cartons of water', given(sadaqaOnce(sadaqa('waterSadaqa')), { amount: 75, count: 4 }), 60, 4],
    ['a sadaqa on each Friday', given(periodicSadaqa(sadaqa('fridaySadaqa')), { amount: 10 }), 10, 0],
    ['zakat', given(zakat(sadaqa('zakat')), { amount: 2500 }), 2500, 0],
    ['whichever case needs it', given(anyCase, { amount: 500 }), 500, 0],
    ['the first payment of a listed project', given(instalmentDonation(plan), mother), 1234.5, 0],
    [
      'the first payment of a loaded project',
      given(
        instalmentDonation({ ...plan, item: undefined, project: itemDetails(project, 'en', 2025) as LoadedItem }),
        mother,
      ),
      1234.5,
      0,
    ],
  ])('%s', async (_what, { total, parts, press }, expected, expectedParts) => {
    expect([total, parts]).toEqual([expected, expectedParts]);
    const app = await startApp({ stack: ['MainPage', 'Donation'] });
    await app.dispatch(press(true));
    expect(app.toasts).toEqual([]);
    const { params } = app.routes().at(-1) as { params: { amount: number; ids: string } };
    expect(params.amount).toBe(total);
    await app.dispatch(fetchCart());
    const lines = app.getState().cart.dataSourceOneTimeList;
    expect(lines.map(({ BasketId }) => BasketId).join()).toBe(params.ids);
    expect(lines.reduce((sum, { Amount }) => sum + Amount, 0)).toBe(total);
  });
});
