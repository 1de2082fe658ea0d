import { projectTypesPaidThroughID } from '../../services/paidThrough';
import { act, type Run } from '../../store/run';
import { showAddFailure, tellUnsure } from '../giving/additionToasts';
import { idOf, incrementBasketCount, lookIntoBasket } from '../giving/basket';
import { basketLine, hasAnyFlag, idsIn, joinedIdsOf, postLine } from '../giving/giving';
import { seasonalRecord } from '../giving/insertRecords';
import { type Attempt, putIn } from '../giving/press/attempt';
import { sentFor } from '../giving/sentOrders';
import { ensureBasketOwner } from '../session/guest';

const { generalProject } = projectTypesPaidThroughID;

/** The general donation; any other category is the id of a person's case. */
const GENERAL = 503;
const MOTIVATOR = 55828;
const CASE_NAME = 'Fast donation assistance case';

const caseLine = (category: number, amount: number) =>
  basketLine({
    ItemId: category,
    AccountTypeId: category,
    PaidThroughId: generalProject,
    CountryId: 613,
    Amount: amount,
    ItemTitle: CASE_NAME,
    ItemDiscription: CASE_NAME,
    ProjectName: CASE_NAME,
    seasonal: false,
    AppID: 1,
    MotivatorID: MOTIVATOR,
  });

/** The device remembers the last one until it is paid: category, sum and line. */
const KEY = 'spokenDonation';

async function lastOne({ storage }: Run) {
  const [wish, ids = ''] = ((await storage.get(KEY).catch(() => null)) ?? '').split('=');
  return { wish, ids };
}

/** Who asks for the same again while its line may wait in the basket, or may be being paid, means that line. */
async function findAskedFor(run: Run, wish: string): Promise<string | undefined> {
  const last = await lastOne(run);
  if (last.wish !== wish) return undefined;
  if ((await sentFor(run, last.ids)).length > 0) return last.ids;
  const lines = await lookIntoBasket(run);
  return !lines || lines.some(line => idsIn(last.ids).includes(idOf(line))) ? last.ids : undefined;
}

/** Once these lines are paid, or gone, the same words mean another donation. */
export const forgetSpoken = act(async (run, ids: string): Promise<void> => {
  const last = idsIn((await lastOne(run)).ids);
  if (idsIn(ids).some(id => last.includes(id))) await run.storage.remove(KEY).catch(() => undefined);
});

/**
 * Puts the donation that the voice assistant was asked for into the basket: its ids, or none when that failed. Asked
 * for again, it is put in once.
 */
export const addSpokenDonation = act(
  async (run, category: number, amount: number, attempt: Attempt): Promise<string> => {
    await ensureBasketOwner(run);
    const wish = `${category} ${amount}`;
    const askedFor = await findAskedFor(run, wish);
    if (askedFor) return askedFor;
    const post = async () =>
      category === GENERAL
        ? run.api.InsertSeasonalDonation({
            ...(await seasonalRecord(run, { categoryId: category, amount, paidThroughId: generalProject })),
            MotivatorID: MOTIVATOR,
          })
        : postLine(run, caseLine(category, amount));
    const { taken, refused, loss } = await putIn(run, attempt, [
      {
        key: 'spoken',
        mark: { amount },
        post,
        accepts: hasAnyFlag,
        onTaken: () => run.dispatch(incrementBasketCount()),
      },
    ]);
    const [line] = taken;
    if (line) {
      const ids = joinedIdsOf(line.reply);
      await run.storage.set(KEY, `${wish}=${ids}`).catch(() => undefined);
      return ids;
    }
    if (loss === 'unknown') tellUnsure(run);
    else showAddFailure(run, refused[0]);
    return '';
  },
);
