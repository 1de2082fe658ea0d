import { act, type Run } from '../../store/run';
import { actHere, type Visit } from '../../store/visit';
import { roundMoney } from '../../theme/format';
import { ensureBasketOwner } from '../session/guest';
import { type Attempt, createAttempt, type Loss, type Posting, putIn } from './attempt';
import { cartPropChanged, incrementBasketCount } from './basket';
import {
  type Charge,
  completed,
  costOf,
  type InsertReply,
  idsOf,
  isAccepted,
  type Line,
  noCharge,
  postLine,
} from './giving';
import { markOf } from './mark';

/** The lines that the basket holds are the charge. */
interface Inserted extends Charge {
  refused: InsertReply[];
  loss?: Loss;
}

const nothingInserted: Inserted = { ...noCharge, refused: [] };

export interface InsertOptions {
  /** Kept by a page: a further press posts only what is missing. */
  attempt?: Attempt;
  onAccepted?: (run: Run, line: Line) => void;
}

/** The keys of lines in one donation; the same line may be there twice. */
export function keysOf(lines: readonly Line[]): string[] {
  const texts = lines.map(line => JSON.stringify(line));
  return texts.map((text, at) => [text, ...texts.slice(0, at).filter(earlier => earlier === text)].join());
}

/** Posts lines all at once. Their ids follow the order of the answers, with a comma before each. */
export const insertLines = act(
  async (
    run,
    lines: readonly Line[],
    { attempt = createAttempt(), onAccepted }: InsertOptions = {},
  ): Promise<Inserted> => {
    if (!lines.length) return nothingInserted;
    if (!(await ensureBasketOwner(run))) return { ...nothingInserted, loss: 'missing' };

    const keys = keysOf(lines);
    const { taken, ...rest } = await putIn(
      run,
      attempt,
      lines.map(
        (line, at): Posting => ({
          key: keys[at] as string,
          mark: markOf(line),
          post: () => postLine(run, completed(run, line)),
          accepts: isAccepted,
          onTaken() {
            run.dispatch(incrementBasketCount());
            onAccepted?.(run, line);
          },
        }),
      ),
    );
    return {
      ...rest,
      amount: roundMoney(taken.reduce((sum, { reply, mark }) => sum + costOf(reply, mark?.amount ?? 0), 0)),
      ids: taken.map(({ reply }) => `,${idsOf(reply)}`).join(''),
    };
  },
);

/**
 * An action behind a button that gives. Until it ends, a further press of the same donation does nothing; the donor can
 * leave the page meanwhile, and what follows then is offered.
 */
export const press = <Args extends unknown[]>(
  work: (run: Visit, ...args: Args) => Promise<unknown>,
  attemptOf: (...args: Args) => Attempt | undefined = () => undefined,
) =>
  actHere((run, ...args: Args) =>
    (attemptOf(...args) ?? run).turns.alone('donation', async () => {
      run.dispatch(cartPropChanged('cartPageLoading', true));
      try {
        await ensureBasketOwner(run);
        await work(run, ...args);
      } finally {
        run.dispatch(cartPropChanged('cartPageLoading', false));
      }
    }),
  );
