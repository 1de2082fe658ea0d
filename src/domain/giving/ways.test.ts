import { describe, expect, test } from 'vitest';
import { tiles } from '../../../service/data/tiles';
import { tileRecord } from '../../../service/records/tiles';
import { connectedApp } from '../../store/serviceStore';
import { anyCase } from './anyCase';
import { fetchCart } from './basket';
import { type DonationTable, partsOf, totalOf } from './donation';
import { periodicSadaqa, sadaqaOnce } from './sadaqa';

const { startApp } = connectedApp();

/** Any donation, with what a donor chooses. */
const given = <Choices extends object>(table: DonationTable<Choices>, choices: Partial<Choices>) => ({
  total: totalOf(table, { ...table.choices, ...choices }),
  parts: partsOf(table, { ...table.choices, ...choices }),
  press: (payNow: boolean) => table.give({ ...table.choices, ...choices }, { payNow }),
});

const sadaqa = (tile: keyof typeof tiles) => tileRecord(tiles[tile], 'en');

describe('the sum on the sheet is the sum that is charged', () => {
  test.each([
    ['any sadaqa', given(sadaqaOnce(sadaqa('sadaqa')), { amount: 75, count: 3 }), 75, 0],
    ['cartons of water', given(sadaqaOnce(sadaqa('waterSadaqa')), { amount: 75, count: 4 }), 60, 4],
    ['a sadaqa on each Friday', given(periodicSadaqa(sadaqa('fridaySadaqa')), { amount: 10 }), 10, 0],
    ['whichever case needs it', given(anyCase, { amount: 500 }), 500, 0],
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
