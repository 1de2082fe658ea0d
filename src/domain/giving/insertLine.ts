import { appStrings } from '../../localization/strings';
import type { Family, Stem } from '../../store/family';
import { type Call, type Fields, submission } from '../../store/request';
import type { Run } from '../../store/run';
import { postToBasket } from '../session/guest';
import { type Ending, finishDonation, showAddFailure, thankForAddition } from './finishDonation';
import { type InsertOptions, type InsertReply, insertLines, isAccepted, joinCharges, type Line, press } from './giving';

export interface AddOns extends InsertOptions {
  lines: readonly Line[];
}

/** How the donor gives: what a donation page hands to its action with every press. */
export interface Press {
  payNow?: boolean;
  /** Wraps the donation as the gift that the donor has prepared, if there is one. */
  isGift?: boolean;
  addOns?: AddOns;
}

interface Insertion<Args extends unknown[], Reply> {
  /** Fields of the success action. */
  payload?: (run: Run, reply: Reply, args: Args) => Fields;
  accepts?: (reply: Reply) => unknown;
  /** Reports what the donor is about to do. */
  intent?: (run: Run, ...args: Args) => void;
  /** The add-ons that it brings go into the basket first, and are paid together with the donation. */
  press?: (...args: Args) => Press;
  /** What the donation itself costs, and how it ends. */
  ending: (run: Run, reply: Reply, ...args: Args) => Ending;
  /** In place of the usual message. A refusal comes with its answer, a lost request without. */
  failed?: (run: Run, reply: InsertReply | undefined, args: Args) => void;
}

/** A line that the store adds to the basket as it was posted. */
export const ITEM_INSERT: Family = {
  started: 'ADDFASTDONATIONSADAKATOBASKET_FETCH_STARTED',
  success: 'ADD_ITEM_TO_BASKET',
  failed: 'ADDFASTDONATIONSADAKATOBASKET_FETCH_FAILED',
};

const tellFailure = (run: Run, reply: InsertReply | undefined): void => showAddFailure(run, reply?.Message);

/** An action that gives: one donation, posted once, on its way to the basket or the checkout. */
export const insertLine = <Args extends unknown[], Reply extends InsertReply>(
  types: Stem | Family,
  call: Call<Args, Reply>,
  {
    payload,
    accepts = isAccepted,
    intent,
    press: pressOf,
    ending,
    failed = tellFailure,
  }: Insertion<Args, NoInfer<Reply>>,
) =>
  press(async (run, ...args: Args) => {
    intent?.(run, ...args);
    const more = pressOf?.(...args).addOns;
    const extra = await run.dispatch(insertLines(more?.lines ?? [], more));
    if (extra.isLost) return showAddFailure(run);

    const post = () => postToBasket(run, () => call(run)(...args));
    const insert = submission(
      types,
      () => post,
      reply => payload?.(run, reply, args) ?? {},
      {
        accepts,
        failure: reply => ({ data: reply?.Message || appStrings.addToBasket.anErrorOcuured }),
        after: async (_run, reply) => {
          const end = ending(run, reply, ...args);
          const isDone = await run.dispatch(finishDonation({ ...end, ...joinCharges(end, extra) }));
          if (isDone && more?.taken) more.taken.length = 0;
          for (const { Message } of extra.refused) showAddFailure(run, Message);
        },
        failed: (_run, reply) => failed(run, reply as InsertReply | undefined, args),
      },
    );
    await run.dispatch(insert());
  });

interface LinesOptions extends InsertOptions {
  payNow?: boolean;
  /** Confirms an addition to the basket and leaves the page. */
  added?: (run: Run) => void;
}

/** Gives several lines of equal rank, such as a package. The donor pays for those that the basket took. */
export const giveLines = press(async (run, lines: readonly Line[], options: LinesOptions = {}) => {
  const { payNow, taken, added = leaveWithThanks } = options;
  const { amount, ids, refused, isLost } = await run.dispatch(insertLines(lines, options));
  if (isLost) return showAddFailure(run);
  if (ids) await run.dispatch(finishDonation({ amount, ids, payNow, signIn: null, added }));
  if (taken) taken.length = 0;
  for (const { Message } of refused) showAddFailure(run, Message);
});

function leaveWithThanks(run: Run): void {
  thankForAddition(run);
  run.navigation.pop(1);
}
