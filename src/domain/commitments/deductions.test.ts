import { expect, test } from 'vitest';
import { appStrings } from '../../localization/strings';
import type { DeductionRecord } from '../../services/records/commitments';
import type { Id } from '../../services/records/replies';
import { createTestStore } from '../../store/testStore';
import { CARD, cancelSponsorship, fetchMyDeductions, switchDeduction } from './deductions';

const deduction: DeductionRecord = {
  Id: 5,
  PaymentTypeId: 8,
  PaidthroughId: 4,
  PaidFor: 101,
  IsActive: true,
  Amount: 50,
};
const texts = appStrings.deductions;

const open = (api: object) => createTestStore({ api, stack: ['MyDeductionsPage', 'MyDeductionsDetails'] });
type Store = ReturnType<typeof open>;
const told = ({ toasts, routes }: Store) => [toasts.at(-1)?.message, routes().at(-1)?.name];

const list = 'MyDeductionsPage';
const details = 'MyDeductionsDetails';
/** The deduction, behind one by SMS that has the same number. Numbers may come as texts. */
const records = (IsActive: boolean) =>
  [
    { ...deduction, PaymentTypeId: 6, IsActive: !IsActive },
    { ...deduction, Id: '5', IsActive },
  ] as DeductionRecord[];

test.each<[string, unknown, DeductionRecord[] | undefined, (string | undefined)[]]>([
  ['done', true, undefined, [texts.done, list]],
  ['refused outright', false, undefined, [texts.failed, details]],
  ['refused in an answer', { IsSuccess: false }, undefined, [texts.failed, details]],
  ['done, though the answer was lost', undefined, records(false), [texts.done, list]],
  ['not done when no answer came', undefined, records(true), [texts.failed, details]],
  ['known to nobody', undefined, undefined, [texts.unsure, list]],
])('a deduction is stopped: %s', async (_case, reply, known, expected) => {
  const store = open({
    UpdateDeductionState: async () => reply,
    GetDonorSponsorShipsMonthlyPayment: async () => known,
  });
  await store.dispatch(switchDeduction(deduction, false));
  expect(told(store)).toEqual(expected);
});

test('a stopped deduction of a sponsorship keeps its page, for there is more to ask', async () => {
  const store = open({ UpdateDeductionState: async () => true });
  const sponsorship = { ...deduction, PaidthroughId: 1 } as const;
  expect(await store.dispatch(switchDeduction(sponsorship, false))).toEqual({ isDone: true, mayCancel: true });
  expect(told(store)).toEqual([undefined, details]);
  await store.dispatch(switchDeduction(sponsorship, true));
  expect(told(store)).toEqual([texts.done, list]);
});

test('a donor who has left is told as well, and the list they look at is loaded again, as they narrowed it', async () => {
  const rows = records(true);
  const asked: Id[] = [];
  const store = open({
    async UpdateDeductionState() {
      store.dispatch((_dispatch, _getState, { navigation }) => navigation.goBack());
      await store.dispatch(fetchMyDeductions(CARD));
      rows[0] = { ...deduction, IsActive: false };
      return true;
    },
    async GetDonorSponsorShipsMonthlyPayment(paymentType: Id) {
      asked.push(paymentType);
      return rows;
    },
  });
  const change = await store.dispatch(switchDeduction({ ...deduction, PaidthroughId: 1 }, false));
  expect(change).toEqual({ isDone: true, mayCancel: false });
  await expect.poll(() => store.getState().myDeductions.myInActiveDeductionsList).toHaveLength(1);
  expect(asked).toEqual([CARD, CARD]);
  expect(told(store)).toEqual([texts.done, list]);
});

test.each([
  ['it is gone', [{ SponsorshipId: 7 }], texts.done],
  ['it is still there', [{ SponsorshipId: '101' }], texts.failed],
  ['nobody answers', undefined, texts.unsure],
])('after a lost answer the sponsorships tell whether one was cancelled: %s', async (_case, left, message) => {
  const store = open({ GetDonorSponsorShipWithAmount: async () => left });
  await store.dispatch(cancelSponsorship(deduction));
  expect(told(store)).toEqual([message, list]);
});
