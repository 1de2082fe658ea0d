import type { MarketingProduct } from '../../../platform/marketing';
import type { BasketLine } from '../../../services/records/basket';
import { refusalIn } from '../../../services/refused';
import type { Run } from '../../../store/run';
import { isGuest } from '../../../store/selectors';
import type { WaitingLine } from '../../../store/slices/cart';
import { createTurns, type Turns } from '../../../store/turns';
import { ensureBasketOwner, isBasketNew, postToBasket } from '../../session/guest';
import { canBePaid, idOf, lookIntoBasket, type Removal, sumOf, takeOut } from '../basket';
import { costOf, type InsertReply, idsIn, joinedIdsOf } from '../giving';
import { linesBeingPaid } from '../sentOrders';
import { answerFor, isThere, lineFor, type Mark } from './mark';

/** A record that is to become a basket line. */
export interface Posting<Reply extends InsertReply = InsertReply> {
  /** Tells the record from others of the same donation: an earlier press may have sent it. */
  key: string;
  mark: Mark;
  post(): Promise<Reply | null | undefined>;
  accepts(reply: Reply): unknown;
  /** Nothing can follow without its line, as with a gift: a yes that names none is as good as lost. */
  needsLine?: boolean;
  /** Once, when its line is in the basket. */
  onTaken(reply: Reply): void;
  /** The line, as marketing hears of it: when it is taken, and when it is withdrawn. */
  product?(reply: Reply): MarketingProduct | undefined;
}

/** A line that the basket holds. */
export interface Held extends Omit<WaitingLine, 'amount'> {
  mark: Mark;
  /** The donor went on to pay the line, and what becomes of it there concerns all pages. */
  isWaiting?: boolean;
}

/** A record that was sent, and not refused. */
interface Sent extends Posting, Partial<Held> {
  key: string;
  mark: Mark;
  /** The basket's lines as it was sent, if they could be read: any other is new. */
  before: Promise<readonly string[] | undefined>;
  /** The record went into a guest's basket: after a sign-in, what the donor had already chosen would seem new. */
  wasGuest: boolean;
}

type Entry = Held | Sent;

/** What one donation has put into the basket, or may have. Its page keeps it: a further press goes on from there. */
export interface Attempt {
  entries: readonly Entry[];
  /** One press at a time. */
  turns: Turns;
}

export const createAttempt = (): Attempt => ({ entries: [], turns: createTurns() });

/** What became of records without an answer: the basket holds none of them, or nobody can tell. */
export type Loss = 'missing' | 'unknown';

export interface Taken<Reply extends InsertReply = InsertReply> {
  reply: Reply;
  mark: Mark;
  /** An earlier press has put it in. */
  isOlder?: boolean;
}

export interface Outcome<Reply extends InsertReply = InsertReply> {
  /** In the order of the records: a further press names them alike, and leads to the same checkout. */
  taken: readonly Taken<Reply>[];
  refused: readonly Reply[];
  loss?: Loss;
}

export const nothing: Outcome<never> = { taken: [], refused: [] };

export const isHeld = (entry: Entry): entry is Held => entry.reply !== undefined;
const isLost = (entry: Entry): entry is Sent => !isHeld(entry);

/** The ids of its lines. Some answers name them one level further in. */
export const lineIdsOf = ({ reply = {} }: Pick<Entry, 'reply'>): string[] =>
  idsIn(joinedIdsOf(reply) || joinedIdsOf(reply.Data ?? {}));

/** Whether an answer or the basket has named its line. */
export const hasLine = (entry: Pick<Entry, 'reply'>): boolean => lineIdsOf(entry).length > 0;

function forget(attempt: Attempt, gone: readonly Entry[]): void {
  attempt.entries = attempt.entries.filter(entry => !gone.includes(entry));
}

function take({ marketing }: Run, entry: Sent, reply: InsertReply, isFound = false): void {
  const product = entry.product?.(reply);
  Object.assign(entry, { reply, isFound, productId: product?.id });
  entry.onTaken(reply);
  if (product) marketing.addedToBasket(product);
}

/** What has become of a record, by the lines that no other record of the donation has become. */
async function search(run: Run, attempt: Attempt, { mark, before, wasGuest }: Sent, lines: readonly BasketLine[]) {
  const seen = wasGuest === isGuest(run.getState()) ? await before : undefined;
  const known = attempt.entries.flatMap(lineIdsOf);
  return lineFor(
    mark,
    lines.filter(line => !known.includes(idOf(line))),
    seen,
  );
}

/** The line that counts for each record: where an answer was lost, another page may have put in a second one. */
const linesFor = (attempt: Attempt, postings: readonly Posting[]): Held[] =>
  postings.flatMap(({ key }) => attempt.entries.filter(isHeld).find(entry => entry.key === key) ?? []);

/** Looks into the basket for the lines of records without an answer. */
async function find(run: Run, attempt: Attempt, lost: readonly Sent[]): Promise<Loss | undefined> {
  if (lost.length === 0) return undefined;
  const lines = await lookIntoBasket(run);
  if (!lines) return 'unknown';
  const losses: Loss[] = [];
  for (const entry of lost) {
    const found = await search(run, attempt, entry, lines);
    if (typeof found === 'object') take(run, entry, answerFor(found), true);
    else losses.push(found);
    // The donor is sent to the basket, and decides by the next press.
    if (found === 'unknown') forget(attempt, [entry]);
    // A line that comes later may be this record's, or another phone's.
    if (found === 'missing') entry.before = Promise.resolve(undefined);
  }
  return losses.includes('unknown') ? 'unknown' : losses[0];
}

interface Answered<Reply> {
  entry: Sent;
  reply: Reply;
}

/**
 * Looks into the basket for the lines that answers don't name. A yes may forget to. And a browser may have sent a record
 * twice: what is refused as a double has then put in its line itself. Gives the refusals that hold.
 */
async function findUnnamed<Reply extends InsertReply>(
  run: Run,
  attempt: Attempt,
  answers: readonly Answered<Reply>[],
): Promise<Reply[]> {
  const mayBeThere = ({ entry, reply }: Answered<Reply>) => entry.accepts(reply) || reply.IsDublicated;
  const lines = answers.some(mayBeThere) ? await lookIntoBasket(run) : undefined;
  const refused: Reply[] = [];
  for (const answer of answers) {
    const { entry, reply } = answer;
    const found = mayBeThere(answer) ? await search(run, attempt, entry, lines ?? []) : 'missing';
    if (typeof found === 'object') {
      take(run, entry, answerFor(found), true);
    } else if (entry.accepts(reply)) {
      take(run, entry, reply, true);
    } else {
      refused.push(reply.IsDublicated ? { ...reply, IsDublicated: isThere(entry.mark, lines) } : reply);
      forget(attempt, [entry]);
    }
  }
  return refused;
}

/** A record that overtook the look into the basket could not be told from older ones. Nobody notices so short a wait. */
const HEAD_START = 100;

async function send<Reply extends InsertReply>(
  run: Run,
  attempt: Attempt,
  postings: readonly Posting<Reply>[],
): Promise<Pick<Outcome<Reply>, 'refused' | 'loss'>> {
  if (postings.length === 0) return nothing;
  const wasGuest = isGuest(run.getState());
  // A look could be lost by the same broken line as the record.
  const before = isBasketNew(run) ? Promise.resolve([]) : lookIntoBasket(run).then(lines => lines?.map(idOf));
  await Promise.race([before, run.wait(HEAD_START)]);
  const entries = postings.map((posting): Sent => ({ ...posting, before, wasGuest }));
  const answers: Answered<Reply>[] = [];
  attempt.entries = [...attempt.entries, ...entries];
  await Promise.all(
    entries.map(async entry => {
      const reply = await postToBasket(run, entry.post).catch(refusalIn);
      if (!reply) return;
      const isYes = entry.accepts(reply);
      if (isYes && hasLine({ reply })) take(run, entry, reply);
      else if (!isYes || !entry.needsLine) answers.push({ entry, reply: reply as Reply });
    }),
  );
  const refused = await findUnnamed(run, attempt, answers);
  const loss = await find(
    run,
    attempt,
    entries.filter(entry => attempt.entries.includes(entry) && isLost(entry)),
  );
  return { refused, loss };
}

/**
 * Puts records into the basket, side by side and each of them once: what an earlier press has put in counts, and after a
 * lost answer the basket tells.
 */
export async function putIn<Reply extends InsertReply>(
  run: Run,
  attempt: Attempt,
  postings: readonly Posting<Reply>[],
): Promise<Outcome<Reply>> {
  if (!(await ensureBasketOwner(run))) return { ...nothing, loss: 'missing' };
  const earlier = attempt.entries.filter(({ key }) => postings.some(posting => posting.key === key));
  if ((await find(run, attempt, earlier.filter(isLost))) === 'unknown') return { ...nothing, loss: 'unknown' };
  const held = linesFor(attempt, postings);
  forget(attempt, earlier.filter(isLost));
  const sent = await send(
    run,
    attempt,
    postings.filter(({ key }) => held.every(entry => entry.key !== key)),
  );
  const taken = linesFor(attempt, postings).map(entry => ({
    reply: entry.reply as Reply,
    mark: entry.mark,
    isOlder: held.includes(entry),
  }));
  return { ...sent, taken };
}

/**
 * Takes out again what the donation has put in, or what it doesn't want any more. What is being paid stays, and so do
 * others' lines, as far as one can tell.
 */
export async function withdraw(run: Run, attempt: Attempt, isUnwanted = (_entry: Held) => true): Promise<Removal> {
  const unwanted = attempt.entries.filter(isHeld).filter(isUnwanted);
  const beingPaid = await linesBeingPaid(run, unwanted.flatMap(lineIdsOf));
  const own = unwanted.filter(entry => !entry.isFound && !lineIdsOf(entry).some(id => beingPaid.includes(id)));
  const removal = own.length > 0 ? await takeOut(run, own.flatMap(lineIdsOf)) : 'gone';
  if (removal === 'gone') {
    for (const { productId } of own) if (productId) run.marketing.removedFromBasket(productId);
    forget(attempt, own);
  }
  return removal === 'gone' && own.length < unwanted.length ? 'left' : removal;
}

/** Since an earlier day the price may have changed, or the cause may be complete. Without an id nobody can tell. */
function isAsPosted(entry: Held, basket: readonly BasketLine[]): boolean {
  const { mark, reply } = entry;
  const lines = basket.filter(line => lineIdsOf(entry).includes(idOf(line)));
  const said = costOf(reply.Data ?? reply, mark.amount);
  return lines.length === 0 || (lines.every(canBePaid) && [mark.amount, said].includes(sumOf(lines)));
}

/**
 * Begins a further press: what earlier ones have put in counts as long as it waits in the basket, and what the donor has
 * changed since goes out again.
 */
export async function makeRoom(run: Run, attempt: Attempt, wanted: readonly Posting[]): Promise<Removal> {
  if (!attempt.entries.some(isHeld)) return 'gone';
  const lines = await lookIntoBasket(run);
  if (!lines) return 'unknown';
  const ids = lines.map(idOf);
  const beingPaid = await linesBeingPaid(run, ids);
  const isBeingPaid = (entry: Entry) => lineIdsOf(entry).some(id => beingPaid.includes(id));
  const waiting = attempt.entries.filter(entry => lineIdsOf(entry).every(id => ids.includes(id)));
  // What may still be charged counts first, or the donor would pay for an equal line besides.
  attempt.entries = [...waiting.filter(isBeingPaid), ...waiting.filter(entry => !isBeingPaid(entry))];
  const counting = linesFor(attempt, wanted);
  return withdraw(run, attempt, entry => !isAsPosted(entry, lines) || !counting.includes(entry));
}
