import type { MarketingProduct } from '../../../platform/marketing';
import { act, type Run } from '../../../store/run';
import { roundMoney } from '../../../theme/format';
import { incrementBasketCount } from '../basket';
import { type Charge, costOf, isAccepted, type Line, postLine } from '../giving';
import { type Attempt, createAttempt, lineIdsOf, type Outcome, type Posting, putIn, type Taken } from './attempt';
import { markOf } from './mark';
import { choiceIn, nameOf } from './purpose';

export interface LinesOptions {
  onAccepted?: (run: Run, line: Line) => void;
  /** What marketing hears of a line. */
  product?: (line: Line) => MarketingProduct | undefined;
}

/** Lines as records for the basket. The same one may be there twice. */
export function postingsOf(run: Run, lines: readonly Line[], { onAccepted, product }: LinesOptions = {}): Posting[] {
  const keys = lines.map(line => nameOf(choiceIn(line)));
  return lines.map((line, at) => ({
    key: [keys[at], ...keys.slice(0, at).filter(key => key === keys[at])].join(),
    mark: markOf(line),
    post: () => postLine(run, line),
    accepts: isAccepted,
    onTaken() {
      run.dispatch(incrementBasketCount());
      onAccepted?.(run, line);
    },
    product: () => product?.(line),
  }));
}

/** What the basket has taken: its ids have a comma before each. */
export const chargeOf = (taken: readonly Taken[]): Charge => ({
  amount: roundMoney(taken.reduce((sum, { reply, mark }) => sum + costOf(reply, mark.amount), 0)),
  ids: taken
    .flatMap(lineIdsOf)
    .map(id => `,${id}`)
    .join(''),
});

export interface InsertOptions extends LinesOptions {
  /** Kept by a page: a further press posts only what is missing. */
  attempt?: Attempt;
}

/** Posts lines all at once. The lines that the basket holds are the charge. */
export const insertLines = act(
  async (
    run,
    lines: readonly Line[],
    { attempt = createAttempt(), ...options }: InsertOptions = {},
  ): Promise<Charge & Omit<Outcome, 'taken'>> => {
    const { taken, ...rest } = await putIn(run, attempt, postingsOf(run, lines, options));
    return { ...rest, ...chargeOf(taken) };
  },
);
