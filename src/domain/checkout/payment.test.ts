/*
 * Runs a saved-card payment against a test store whose service gives a fixed answer, then checks
 * the steps told to the caller, the page on top, the reported outcome and the cart's flags. The
 * three cases are paid, refused and unanswered.
 */
import { expect, test } from 'vitest';
import { createTestStore } from '../../store/testStore';
import { PaymentByCreditCard } from './payment';

test('a saved card pays once it says so; a refusal gives its reason, and silence is no refusal', async () => {
  const cases: [answer: unknown, route: string, params: object | undefined, steps: number[]][] = [
    [
      { success: 'true', transId: 9, donationAmount: 50 },
      'DonationInvoice',
      { item: { ReceiptId: 9 }, amount: 50 },
      [1, 3],
    ],
    [{ success: 'false', message: 'Declined' }, 'DonationsFailed', { errorMsg: 'Declined' }, [2, 3]],
    [undefined, 'ChoosePayementMethod', undefined, [2, 3]],
  ];
  for (const [answer, name, params, expected] of cases) {
    const store = createTestStore({
      api: { PayByCreditCard: async () => answer },
      stack: ['MainPage', 'ChoosePayementMethod'],
    });
    const steps: number[] = [];
    const onStep = (step: number) => void steps.push(step);
    await store.dispatch(PaymentByCreditCard({ token: 't', amount: 50, ids: '5', onStep }));
    expect(steps).toEqual(expected);
    expect(store.routes().at(-1)).toMatchObject({ name, ...(params && { params }) });
    const outcomes = store.reports.map(([, event]) => event).filter(event => String(event).startsWith('purchase'));
    // Silence reports neither outcome, because the card may or may not have been charged.
    expect(outcomes).toEqual(answer ? [expected[0] === 1 ? 'purchase completed' : 'purchase failed'] : []);
    // The stack starts with two pages. A receipt replaces the checkout, so two remain; the failure
    // page opens over it, which makes three; silence opens nothing.
    expect(store.routes()).toHaveLength(name === 'DonationsFailed' ? 3 : 2);
    expect(store.getState().cart).toMatchObject({ loadingCredit: false, payementSuccess: false });
  }
});
