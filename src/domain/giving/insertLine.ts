import { appStrings } from '../../localization/strings';
import { type Family, family, type Stem } from '../../store/family';
import type { Call, Fields } from '../../store/request';
import type { Run } from '../../store/run';
import type { PreparedGift } from '../../store/slices/gift';
import { showAddFailure, tellPart, tellRefused, tellShare, tellUnsure, thankForAddition } from './additionToasts';
import { type Attempt, createAttempt, finish, type Loss, type Posting, putIn, resume, withdraw } from './attempt';
import { type Ending, finishDonation } from './finishDonation';
import { type InsertReply, isAccepted, joinCharges, type Line } from './giving';
import { type InsertOptions, insertLines, keysOf, press } from './insertLines';
import type { Mark } from './mark';

export interface AddOns extends Pick<InsertOptions, 'onAccepted'> {
  lines: readonly Line[];
}

/** How the donor gives: what a donation page hands to its action with every press. */
export interface Press {
  payNow?: boolean;
  /** The donation becomes this gift, whatever the donor fills in while the answer is on its way. */
  gift?: PreparedGift;
  addOns?: AddOns;
  /** What the earlier presses have come to. */
  attempt?: Attempt;
}

interface Insertion<Args extends unknown[], Reply> {
  /** Fields of the success action. */
  payload?: (run: Run, reply: Reply, args: Args) => Fields;
  accepts?: (reply: Reply) => unknown;
  /** How the line looks in the basket, which tells what became of it when the answer is lost. */
  mark?: (...args: Args) => Mark;
  /** Reports what the donor is about to do. */
  intent?: (run: Run, ...args: Args) => void;
  /** The add-ons that it brings go into the basket first, and are paid together with the donation. */
  press?: (...args: Args) => Press;
  /** What the donation itself costs, and how it ends. */
  ending: (run: Run, reply: Reply, ...args: Args) => Ending;
  /** In place of the usual message. A refusal comes with its answer. */
  failed?: (run: Run, reply: InsertReply | undefined, args: Args) => void;
}

/** A line that the store adds to the basket as it was posted. */
export const ITEM_INSERT: Family = {
  started: 'ADDFASTDONATIONSADAKATOBASKET_FETCH_STARTED',
  success: 'ADD_ITEM_TO_BASKET',
  failed: 'ADDFASTDONATIONSADAKATOBASKET_FETCH_FAILED',
};

const tellFailure = (run: Run, reply: InsertReply | undefined): void => showAddFailure(run, reply?.Message);

/** Takes out what an earlier press has put in, and the donor has changed since. False: it may still be there. */
async function makeRoom(run: Run, attempt: Attempt, wanted: readonly string[]): Promise<boolean> {
  const isWanted = (key: string) => wanted.includes(key);
  const isUnwanted = (key: string) => !isWanted(key);
  const removal = (await resume(run, attempt, isWanted)) ? await withdraw(run, attempt, isUnwanted) : 'unknown';
  if (removal === 'unknown') tellUnsure(run);
  if (removal === 'left') {
    tellPart(run);
    attempt.entries = attempt.entries.filter(({ key }) => !isUnwanted(key));
  }
  return removal === 'gone';
}

/** Ends a press that has come to nothing: the basket is again as it was, or the donor hears that it isn't. */
async function giveUp(run: Run, attempt: Attempt, loss: Loss | undefined, tellWhy: () => void, reason?: string) {
  if (loss === 'unknown') return tellUnsure(run);
  tellWhy();
  if ((await withdraw(run, attempt)) !== 'gone') tellPart(run, reason);
}

/** An action that gives: one donation, put in once however often it is pressed, on its way to the basket or the checkout. */
export function insertLine<Args extends unknown[], Reply extends InsertReply>(
  types: Stem | Family,
  call: Call<Args, Reply>,
  {
    payload,
    accepts = isAccepted,
    mark,
    intent,
    press: pressOf = () => ({}),
    ending,
    failed = tellFailure,
  }: Insertion<Args, NoInfer<Reply>>,
) {
  const { started, success, failed: failure } = family(types);
  const postingOf = (run: Run, args: Args): Posting<Reply> => ({
    // Another receiver gets another line: nobody can call back a gift whose answer was lost.
    key: JSON.stringify([...args.filter(arg => arg !== pressOf(...args)), pressOf(...args).gift]),
    mark: mark?.(...args),
    post: () => call(run)(...args),
    accepts,
    onTaken: reply => run.dispatch({ type: success, ...payload?.(run, reply, args) }),
  });

  return press(
    async (run, ...args: Args) => {
      const { addOns, attempt = createAttempt() } = pressOf(...args);
      const { lines = [], onAccepted } = addOns ?? {};
      const posting = postingOf(run, args);
      intent?.(run, ...args);
      if (!(await makeRoom(run, attempt, [...keysOf(lines), posting.key]))) return;
      const extra = await run.dispatch(insertLines(lines, { attempt, onAccepted }));
      if (extra.loss) return giveUp(run, attempt, extra.loss, () => failed(run, undefined, args));

      // What this page waits for covers no other.
      if (started && run.isHere()) run.dispatch({ type: started });
      const { taken, refused, loss } = await putIn(run, attempt, [posting]);
      const [line] = taken;
      if (!line) {
        const reason = refused[0]?.Message;
        if (failure) run.dispatch({ type: failure, data: reason || appStrings.addToBasket.anErrorOcuured });
        return giveUp(run, attempt, loss, () => failed(run, refused[0], args), reason);
      }
      const end = ending(run, line.reply, ...args);
      const isDone = await run.dispatch(finishDonation({ ...end, ...joinCharges(end, extra), isRetry: !line.isNew }));
      if (isDone) void finish(run, attempt, end.payNow);
      tellRefused(run, extra.refused);
    },
    (...args) => pressOf(...args).attempt,
  );
}

interface LinesOptions extends InsertOptions {
  payNow?: boolean;
  /** Confirms an addition to the basket and leaves the page. */
  added?: (run: Run) => void;
  /** Why a line was refused; else the service's own words. */
  reasonOf?: (reply: InsertReply) => string | undefined;
}

/** Gives several lines of equal rank, such as a package. The donor pays for those that the basket took. */
export const giveLines = press(
  async (run, lines: readonly Line[], options: LinesOptions = {}) => {
    const { payNow, attempt = createAttempt(), onAccepted, added = leaveWithThanks, reasonOf = wordsOf } = options;
    if (!(await makeRoom(run, attempt, keysOf(lines)))) return;
    const { amount, ids, refused, loss } = await run.dispatch(insertLines(lines, { attempt, onAccepted }));
    const [reason] = refused.map(reasonOf);
    if (loss || !ids) return giveUp(run, attempt, loss, () => showAddFailure(run, reason));
    await run.dispatch(finishDonation({ amount, ids, payNow, signIn: null, added }));
    void finish(run, attempt, payNow);
    if (refused.length > 0) tellShare(run, lines.length - refused.length, lines.length, reason);
  },
  (_lines, options) => options?.attempt,
);

const wordsOf = ({ Message }: InsertReply) => Message;

function leaveWithThanks(run: Run): void {
  thankForAddition(run);
  run.navigation.pop(1);
}
