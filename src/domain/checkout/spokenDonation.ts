import type { BasketInsertReply } from '../../services/records/basket';
import { submission } from '../../store/request';
import { act } from '../../store/run';
import { showAddFailure } from '../giving/finishDonation';
import { basketLine, completed, hasAnyFlag, idsOf, postLine } from '../giving/giving';
import { seasonalRecord } from '../giving/insertRecords';
import { ensureBasketOwner, postToBasket } from '../session/guest';

/** The general donation; any other category is the id of a person's case. */
const GENERAL = 503;
const MOTIVATOR = 55828;
const CASE_NAME = 'Fast donation assistance case';

const caseLine = (category: number, amount: number) =>
  basketLine({
    ItemId: category,
    AccountTypeId: category,
    PaidThroughId: 3,
    CountryId: 613,
    Amount: amount,
    ItemTitle: CASE_NAME,
    ItemDiscription: CASE_NAME,
    ProjectName: CASE_NAME,
    seasonal: false,
    AppID: 1,
    MotivatorID: MOTIVATOR,
  });

const insert = submission<[category: number, amount: number], BasketInsertReply>(
  'ADD_SADAKA_TOBASKET_FETCH',
  run => (category, amount) =>
    postToBasket(run, () =>
      category === GENERAL
        ? run.api.InsertSeasonalDonation({
            ...seasonalRecord(run, { categoryId: category, amount, paidThroughId: 3 }),
            MotivatorID: MOTIVATOR,
          })
        : postLine(run, completed(run, caseLine(category, amount))),
    ),
  () => ({}),
  { accepts: hasAnyFlag, failed: (run, reply) => showAddFailure(run, reply?.Message) },
);

/** Puts the donation that the voice assistant was asked for into the basket: its ids, or none when that failed. */
export const addSpokenDonation = act(async (run, category: number, amount: number): Promise<string> => {
  await ensureBasketOwner(run);
  const reply = await run.dispatch(insert(category, amount));
  return reply ? idsOf(reply) : '';
});
