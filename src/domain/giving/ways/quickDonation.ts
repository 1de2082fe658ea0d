import { legacyStrings } from '../../../localization/legacyStrings';
import type { Run } from '../../../store/run';
import { isSignedIn } from '../../../store/selectors';
import { tell } from '../../common/toasts';
import { generalCountry } from '../../session/home';
import { giftSetter } from '../gifts';
import { costOf, type InsertReply, idsOf, type Line, lineTotal, postLine } from '../giving';
import { needsAccount } from '../needsAccount';
import { wrapFor } from '../press/finishDonation';
import { insertLine, type Press } from '../press/insertLine';
import { keyOf } from '../press/lines';
import { markOf } from '../press/mark';

/** The service's own words follow those about a double, and take their place. */
async function tellRefusal(run: Run, reply: InsertReply = {}) {
  if (reply.IsDublicated) tell(run, legacyStrings.selectedSponsorAlreadyExistInYourBasket);
  await run.wait(100);
  tell(run, reply.Message || legacyStrings.anErrorOcuured);
}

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
    key: line => keyOf(line),
    mark: line => markOf(line),
    intent: (run, _line, { gift }) => gift && setBusy(run, true),
    ending(run, reply, line, { gift, payNow }) {
      setBusy(run, false);
      if (gift && !payNow) run.dispatch(giftSetter('basketId', reply));
      return {
        amount: costOf(reply, lineTotal(line)),
        ids: idsOf(reply),
        gift: wrapFor(gift, idsOf(reply)),
        signIn: { isSkip: !needsAccount({ PaidThroughId: line.PaidThroughId }) },
        added() {
          tell(run, legacyStrings.itemAddedToBasketSuccessfully);
          run.navigation.pop(1);
        },
      };
    },
    failed(run, reply) {
      setBusy(run, false);
      return tellRefusal(run, reply);
    },
  },
);
