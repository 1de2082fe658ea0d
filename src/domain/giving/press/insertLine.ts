import { appStrings } from '../../../localization/strings';
import type { MarketingProduct } from '../../../platform/marketing';
import { type Family, family, type Stem } from '../../../store/family';
import type { Call, Fields } from '../../../store/request';
import type { Run } from '../../../store/run';
import type { GiftForm } from '../../../store/slices/gift';
import { reasonOf, showAddFailure } from '../additionToasts';
import { type InsertReply, isAccepted, type Line } from '../giving';
import type { Attempt } from './attempt';
import type { Ending } from './finishDonation';
import { type InsertOptions, type LinesOptions, postingsOf } from './lines';
import type { Mark } from './mark';
import { give, press } from './press';
import { nameOf, type Purpose, purposesOf } from './purpose';

interface AddOns extends LinesOptions {
  lines: readonly Line[];
}

/** How the donor gives: what a donation page hands to its action with every press. */
export interface Press {
  payNow?: boolean;
  /** The donation becomes this gift, whatever the donor fills in while the answer is on its way. */
  gift?: GiftForm;
  addOns?: AddOns;
  /** What the earlier presses have come to. */
  attempt?: Attempt;
}

interface Insertion<Args extends unknown[], Reply> {
  purposes: (...args: Args) => readonly Purpose[];
  /** What the donor has chosen besides the sum: a press with another choice gives something else. */
  key: (...args: Args) => unknown;
  /** How the line looks in the basket, which tells what became of it when the answer is lost. */
  mark: (...args: Args) => Mark;
  /** Fields of the success action. */
  payload?: (run: Run, reply: Reply, args: Args) => Fields;
  accepts?: (reply: Reply) => unknown;
  /** Reports what the donor is about to do. */
  intent?: (run: Run, ...args: Args) => void;
  /** What marketing hears of the line. */
  product?: (run: Run, reply: Reply, ...args: Args) => MarketingProduct;
  press?: (...args: Args) => Press;
  /** What the donation itself costs, and how it ends. */
  ending: (run: Run, reply: Reply, ...args: Args) => Omit<Ending, 'payNow'>;
  /** In place of the usual message. A refusal comes with its answer. */
  failed?: (run: Run, reply: InsertReply | undefined, args: Args) => void;
}

/** A line that the store adds to the basket as it was posted. */
export const ITEM_INSERT: Family = {
  started: 'ADDFASTDONATIONSADAKATOBASKET_FETCH_STARTED',
  success: 'ADD_ITEM_TO_BASKET',
  failed: 'ADDFASTDONATIONSADAKATOBASKET_FETCH_FAILED',
};

const receiverOf = ({ RecieverCountryCode, RecieverMobileNumber }: GiftForm): Purpose => [
  RecieverCountryCode,
  RecieverMobileNumber,
];

/** An action that gives: one donation, put in once however often it is pressed, on its way to the basket or the checkout. */
export function insertLine<Args extends unknown[], Reply extends InsertReply>(
  types: Stem | Family,
  call: Call<Args, Reply>,
  {
    purposes: purposesOfArgs,
    key,
    mark,
    payload,
    accepts = isAccepted,
    intent,
    product,
    press: pressOf = () => ({}),
    ending,
    failed = showAddFailure,
  }: Insertion<Args, NoInfer<Reply>>,
) {
  const { started, success, failed: failure } = family(types);
  return press(
    (run, ...args: Args) => {
      const { payNow, attempt, addOns, gift } = pressOf(...args);
      const purposes = purposesOfArgs(...args).map(purpose => (gift ? [...purpose, ...receiverOf(gift)] : purpose));
      const look = mark(...args);
      intent?.(run, ...args);
      return give(run, {
        attempt,
        purposes,
        // An add-on belongs to its donation: another one brings its own.
        addOns: postingsOf(run, addOns?.lines ?? [], addOns).map(one => ({ ...one, key: nameOf(purposes, one.key) })),
        records: [
          {
            // Another receiver gets another line: nobody can call back a gift whose answer was lost.
            key: nameOf(purposes, look.amount, key(...args), gift && Object.values(gift)),
            mark: look,
            post() {
              // What this page waits for covers no other.
              if (started && run.isHere()) run.dispatch({ type: started });
              return call(run)(...args);
            },
            accepts,
            needsLine: Boolean(gift),
            onTaken: reply => run.dispatch({ type: success, ...payload?.(run, reply, args) }),
            product: reply => product?.(run, reply, ...args),
          },
        ],
        ending: reply => ({ ...ending(run, reply, ...args), payNow }),
        failed(refusal) {
          if (failure)
            run.dispatch({ type: failure, data: reasonOf(refusal) || appStrings.addToBasket.anErrorOcuured });
          failed(run, refusal, args);
        },
      });
    },
    (...args) => pressOf(...args).attempt,
  );
}

interface LinesPress extends InsertOptions, Pick<Ending, 'thank' | 'closes'> {
  payNow?: boolean;
}

/** Gives several lines of equal rank, such as a package. The donor pays for those that the basket took. */
export const giveLines = press(
  (run, lines: readonly Line[], { attempt, payNow, thank, closes, ...options }: LinesPress) =>
    give(run, {
      attempt,
      purposes: lines.flatMap(purposesOf),
      records: postingsOf(run, lines, options),
      ending: (_reply, charge) => ({ ...charge, payNow, signIn: null, thank, closes }),
      failed: refusal => showAddFailure(run, refusal),
    }),
  (_lines, { attempt }) => attempt,
);
