import { appStrings } from '../../localization/strings';
import { roundMoney } from '../../theme/format';
import { cartPropChanged } from '../giving/basket';
import { noCharge, supportLine } from '../giving/giving';
import { createAttempt, lineIdsOf } from '../giving/press/attempt';
import { insertLines } from '../giving/press/lines';
import { inTime } from './patience';
import type { Order, Till } from './till';

const MOTIVATOR = 42000;

/** What donors can add for the app itself, in QAR. */
export const supportAmounts = [5, 10, 50, 100] as const;

export function createSupport({ run, state }: Till) {
  /** Lines that the basket took for a payment that did not come about. */
  const attempt = createAttempt();

  async function insert(amount: number) {
    if (!attempt.entries.some(({ mark }) => mark.amount === amount)) run.attribution.trackEvent('appSupport');
    run.dispatch(cartPropChanged('loadingSupport', true));
    const added = await inTime(run, run.dispatch(insertLines([supportLine(amount, MOTIVATOR)], { attempt })));
    run.dispatch(cartPropChanged('loadingSupport', false));
    return added ?? noCharge;
  }

  return {
    toggle(amount: number) {
      state.set({ support: state.get().support === amount ? 0 : amount });
      run.sessionRecording.logEvent('Improve our app', { Value: `${amount}QR` });
    },

    /** What is to be paid now. The donation is paid even if the basket doesn't take the support. */
    async order(): Promise<Order> {
      const { amount, ids, support, method } = state.get();
      if (!support) return { amount, ids, support, method };
      const added = await insert(support);
      if (added.ids) return { amount: roundMoney(amount + added.amount), ids: ids + added.ids, support, method };
      state.set({ support: 0 });
      run.showToast({ type: 'info', title: appStrings.checkout.withoutSupport });
      return { amount, ids, support: 0, method };
    },

    /** The basket holds these lines: any other support has to be added anew. */
    keepOnly(ids: readonly string[]) {
      attempt.entries = attempt.entries.filter(entry => lineIdsOf(entry).every(id => ids.includes(id)));
    },
  };
}
