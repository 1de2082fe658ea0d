import { legacyStrings } from '../../../localization/legacyStrings';
import type { Run } from '../../../store/run';
import { isSignedIn } from '../../../store/selectors';
import { tell } from '../../common/toasts';
import { generalCountry } from '../../session/homeRequest';
import { showAddFailure } from '../additionToasts';
import { giftSetter } from '../gifts';
import { costOf, joinedIdsOf, type Line, lineTotal, postLine } from '../giving';
import { needsAccount } from '../needsAccount';
import { wrapFor } from '../press/finishDonation';
import { insertLine, type Press } from '../press/insertLine';
import { markOf } from '../press/mark';
import { choiceIn, purposesOf } from '../press/purpose';

const setBusy = ({ dispatch }: Run, isBusy: boolean) => dispatch(giftSetter('pageLoadingDonation', isBusy));

interface QuickPress extends Press {
  /** What the charity reads of how the line came about, once that is whole. */
  remarkOf?: (line: Line, isDonor: boolean) => string;
}

/** What names no country goes to the general one, which home's answer tells. */
async function post(run: Run, line: Line, remarkOf?: QuickPress['remarkOf']) {
  const whole = { ...line, CountryId: line.CountryId || (await generalCountry(run)) };
  return postLine(run, remarkOf ? { ...whole, Remarks: remarkOf(whole, isSignedIn(run.getState())) } : whole);
}

/** Gives from the quick-donation page. */
export const addQuickDonationToBasket = insertLine(
  'ADD_QUICK_DONATION_TOBASKET_FETCH',
  run =>
    (line: Line, { remarkOf }: QuickPress) =>
      post(run, line, remarkOf),
  {
    press: (_line, press) => press,
    purposes: line => purposesOf(line),
    key: line => choiceIn(line),
    mark: line => markOf(line),
    intent: (run, _line, { gift }) => gift && setBusy(run, true),
    ending(run, reply, line, { gift, payNow }) {
      setBusy(run, false);
      if (gift && !payNow) run.dispatch(giftSetter('basketId', reply));
      return {
        amount: costOf(reply, lineTotal(line)),
        ids: joinedIdsOf(reply),
        gift: wrapFor(gift, joinedIdsOf(reply)),
        signIn: { isSkip: !needsAccount({ PaidThroughId: line.PaidThroughId }) },
        thank: () => tell(run, legacyStrings.itemAddedToBasketSuccessfully),
      };
    },
    failed(run, reply) {
      setBusy(run, false);
      if (reply?.IsDublicated) showAddFailure(run, reply);
      else tell(run, reply?.Message || legacyStrings.anErrorOcuured);
    },
  },
);
