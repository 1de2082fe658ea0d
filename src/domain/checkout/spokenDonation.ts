import { projectTypesPaidThroughID } from '../../services/paidThrough';
import { act } from '../../store/run';
import { showAddFailure, tellUnsure } from '../giving/additionToasts';
import { incrementBasketCount } from '../giving/basket';
import { basketLine, hasAnyFlag, idsOf, postLine } from '../giving/giving';
import { seasonalRecord } from '../giving/insertRecords';
import { type Attempt, putIn } from '../giving/press/attempt';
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

/**
 * Puts the donation that the voice assistant was asked for into the basket: its ids, or none when that failed. Asked
 * again with the same attempt, it is put in once.
 */
export const addSpokenDonation = act(
  async (run, category: number, amount: number, attempt: Attempt): Promise<string> => {
    await ensureBasketOwner(run);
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
    if (line) return idsOf(line.reply);
    if (loss === 'unknown') tellUnsure(run);
    else showAddFailure(run, refused[0]?.Message);
    return '';
  },
);
