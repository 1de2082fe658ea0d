import type { BasketLine } from '../../services/records/basket';
import type { Run } from '../../store/run';
import { createTurns, type Turns } from '../../store/turns';
import { postToBasket } from '../session/guest';
import {
  cartPropChanged,
  idOf,
  incrementBasketCount,
  type KnownLines,
  knownLines,
  learnBasket,
  lookIntoBasket,
  namedIds,
  noteNamed,
  type Removal,
  takeOut,
} from './basket';
import { type InsertReply, idsIn, idsOf } from './giving';
import { answerFor, costs, isOfAccount, isOfItem, type Mark } from './mark';

/** A record that is to become a basket line. */
export interface Posting<Reply extends InsertReply = InsertReply> {
  /** Tells the record from others of the same donation: an earlier press may have sent it. */
  key: string;
  /** Without one, nobody can tell its line from others. */
  mark?: Mark;
  post(): Promise<Reply | null | undefined>;
  accepts(reply: Reply): unknown;
  /** Once, when its line is in the basket. */
  onTaken(reply: Reply): void;
}

interface Entry extends Pick<Posting, 'key' | 'mark'> {
  /** The basket before the record was sent, if the app knew it. */
  before?: KnownLines;
  isSent?: boolean;
  /** The answer of a basket that holds the line. */
  reply?: InsertReply;
  refusal?: InsertReply;
  /** The donor's basket counts it. */
  isCounted?: boolean;
}

/** What one donation has put into the basket, or may have. Its page keeps it: a further press goes on from there. */
export interface Attempt {
  entries: readonly Entry[];
  /** What the checkout was opened for: the donor may come back without having paid. */
  toPay: readonly Entry[];
  /** One press at a time. */
  turns: Turns;
}

export const createAttempt = (): Attempt => ({ entries: [], toPay: [], turns: createTurns() });

/** What became of records without an answer: the basket holds none of them, or it can't tell. */
export type Loss = 'missing' | 'unknown';

export interface Taken<Reply extends InsertReply = InsertReply> {
  reply: Reply;
  mark?: Mark;
  /** This press has put it in, no earlier one. */
  isNew: boolean;
}

export interface Outcome<Reply extends InsertReply = InsertReply> {
  /** In the order of the answers. */
  taken: Taken<Reply>[];
  refused: Reply[];
  loss?: Loss;
}

function take(run: Run, entry: Entry, reply: InsertReply): void {
  entry.reply = reply;
  noteNamed(run, idsIn(idsOf(reply)));
}

/** Lines that may have come of a record: they are new, and no answer has named them. */
function candidates(run: Run, { mark, before }: Entry, lines: readonly BasketLine[], fits = isOfItem): BasketLine[] {
  const known = [...(before?.ids ?? []), ...namedIds(run)];
  return lines.filter(line => mark && costs(mark, line) && fits(mark, line) && !known.includes(idOf(line)));
}

/** Looks into the basket for the lines of records whose answers were lost. False: it can't tell. */
async function find(run: Run, lost: readonly Entry[]): Promise<boolean> {
  if (lost.length === 0) return true;
  const lines = await lookIntoBasket(run);
  if (!lines) return false;
  for (const fits of [isOfItem, isOfAccount])
    for (const entry of lost) {
      const line = entry.reply ? undefined : candidates(run, entry, lines, fits).at(-1);
      if (line) take(run, entry, answerFor(line));
    }
  return lost.every(({ mark }) => mark);
}

const isLost = ({ isSent, reply }: Entry) => Boolean(isSent && !reply);

/** Some networks repeat a request whose answer was lost: the second answer then refuses a double of our own. */
const isDoubtful = ({ refusal, before }: Entry) => !refusal || Boolean(refusal.IsDublicated && before);

async function send<Reply extends InsertReply>(run: Run, entry: Entry, { post, accepts }: Posting<Reply>) {
  if (entry.reply) return;
  entry.isSent = true;
  const reply = (await postToBasket(run, post).catch(() => undefined)) ?? undefined;
  if (reply && accepts(reply)) take(run, entry, reply);
  else entry.refusal = reply;
}

const unanswered = ({ getState }: Run) => getState().cart.unanswered ?? 0;

/** Whatever is put in meanwhile can't be told from a double. */
async function unansweredWhile<Result>(run: Run, work: () => Promise<Result>): Promise<Result> {
  const count = (change: number) => run.dispatch(cartPropChanged('unanswered', unanswered(run) + change));
  count(1);
  try {
    return await work();
  } finally {
    count(-1);
  }
}

/** A basket that can't be read keeps nobody from giving. */
const LONGEST_LOOK = 3000;

/**
 * Puts records into the basket, side by side and each of them once: what an earlier press has put in counts, and after a
 * lost answer the basket tells.
 */
export const putIn = <Reply extends InsertReply>(run: Run, attempt: Attempt, postings: readonly Posting<Reply>[]) =>
  unansweredWhile(run, async () => {
    await Promise.race([run.dispatch(learnBasket()), run.wait(LONGEST_LOOK)]);
    return postOnce(run, attempt, postings);
  });

async function postOnce<Reply extends InsertReply>(
  run: Run,
  attempt: Attempt,
  postings: readonly Posting<Reply>[],
): Promise<Outcome<Reply>> {
  const rows = postings.map(posting => {
    const { key, mark } = posting;
    const entry: Entry = attempt.entries.find(each => each.key === key) ?? { key, mark, before: knownLines(run) };
    return { entry, posting };
  });
  const entries = rows.map(({ entry }) => entry);
  attempt.entries = [...attempt.entries.filter(entry => !entries.includes(entry)), ...entries];
  const outcome: Outcome<Reply> = { taken: [], refused: [] };
  if (!(await find(run, entries.filter(isLost)))) return { ...outcome, loss: 'unknown' };

  const answered: typeof rows = [];
  await Promise.all(rows.map(row => send(run, row.entry, row.posting).then(() => answered.push(row))));
  const canTell = await find(
    run,
    entries.filter(entry => isLost(entry) && isDoubtful(entry)),
  );
  for (const { entry, posting } of answered) {
    const reply = entry.reply as Reply | undefined;
    if (reply) {
      outcome.taken.push({ reply, mark: entry.mark, isNew: !entry.isCounted });
      if (!entry.isCounted) posting.onTaken(reply);
      entry.isCounted = true;
    } else if (entry.refusal) outcome.refused.push(entry.refusal as Reply);
    else outcome.loss = canTell ? 'missing' : 'unknown';
  }
  attempt.entries = attempt.entries.filter(({ reply, refusal }) => reply || !refusal);
  return outcome;
}

/** An order for the line may still be charged. */
const isSentOff = ({ getState }: Run, id: string) => (getState().cart.underWay?.[id] ?? 0) > Date.now();

/**
 * Goes on with what still waits in the basket since the donor went to pay, so that a second press doesn't give a second
 * time. False: the basket can't tell.
 */
export async function resume(run: Run, attempt: Attempt, isWanted: (key: string) => boolean): Promise<boolean> {
  const { toPay } = attempt;
  if (toPay.length === 0) return true;
  const lines = await lookIntoBasket(run);
  if (!lines) return false;
  const held = lines.map(idOf);
  const waits = ({ key, reply }: Entry) =>
    idsIn(idsOf(reply ?? {})).every(id => held.includes(id) && (isWanted(key) || !isSentOff(run, id)));
  attempt.entries = [...attempt.entries, ...toPay.filter(waits)];
  attempt.toPay = [];
  return true;
}

/** Takes out again what an unfinished donation has put in, or what it doesn't want any more. */
export async function withdraw(run: Run, attempt: Attempt, isUnwanted = (_key: string) => true): Promise<Removal> {
  const unwanted = attempt.entries.filter(({ key }) => isUnwanted(key));
  if (!(await find(run, unwanted.filter(isLost)))) return 'unknown';
  const taken = unwanted.filter(({ reply }) => reply);
  if (taken.length === 0) return 'gone';
  for (const { isCounted } of taken) if (!isCounted) run.dispatch(incrementBasketCount());
  const removal = await takeOut(
    run,
    taken.flatMap(({ reply }) => idsIn(idsOf(reply ?? {}))),
  );
  if (removal === 'gone') attempt.entries = attempt.entries.filter(entry => !taken.includes(entry));
  return removal;
}

const made = ['Amount', 'ItemId', 'PaidThroughId', 'AccountTypeId', 'CountryId', 'CampaignId', 'Count'] as const;

/** One record has made both, sent again by itself. */
const isDoubleOf = (answered: BasketLine, line: BasketLine): boolean =>
  line.BasketId < answered.BasketId && made.every(name => line[name] === answered[name]);

/**
 * Ends a donation. A browser that loses its connection sends a record again by itself: what came of the first time is
 * taken out, for nobody has asked for it.
 */
export async function finish(run: Run, attempt: Attempt, isToPay = false): Promise<void> {
  const { entries } = attempt;
  attempt.entries = [];
  attempt.toPay = isToPay ? entries : [];
  if (!entries.some(({ before }) => before)) return;
  const lines = (await lookIntoBasket(run)) ?? [];
  if (unanswered(run) > 0) return;
  const owner = knownLines(run)?.owner;
  const ids = entries.flatMap(({ reply }) => idsIn(idsOf(reply ?? {})));
  const answered = lines.filter(line => ids.includes(idOf(line)));
  const doubles = entries
    .filter(({ before }) => before && before.owner === owner)
    .flatMap(entry => candidates(run, entry, lines))
    .filter(line => answered.some(own => isDoubleOf(own, line)))
    .map(idOf);
  if (doubles.length > 0 && (await takeOut(run, doubles)) === 'gone')
    run.dispatch(cartPropChanged('cartNumber', lines.length - new Set(doubles).size));
}
