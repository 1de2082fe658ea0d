import { appStrings } from '../../localization/strings';
import type { MarketingProduct } from '../../platform/marketing';
import { projectTypesPaidThroughID } from '../../services/paidThrough';
import type { SuggestedAccount } from '../../services/records/payment';
import { act } from '../../store/run';
import { showRefusal, showThanks } from '../common/toasts';
import { whyMissing } from '../common/whyMissing';
import { showAddFailure, tellUnsure } from './additionToasts';
import { takeOut } from './basket';
import { basketLine, idsIn } from './giving';
import type { Attempt } from './press/attempt';
import { insertLines } from './press/lines';

const { generalProject } = projectTypesPaidThroughID;

/** What the charity says to somebody who has given, and suggests next. */
export const loadThanks = act(({ api }) => api.GetThankyouForYourSupport());

/** What one tap gives, in QAR. */
export const ONE_TAP = 50;

const NAME = 'recommendation';

const lineFor = ({ AccountTypeId, DefaultCountryId }: SuggestedAccount) =>
  basketLine({
    ItemId: AccountTypeId,
    PaidThroughId: generalProject,
    CountryId: DefaultCountryId,
    Amount: ONE_TAP,
    AccountTypeId,
    ItemTitle: NAME,
    ItemDiscription: NAME,
    ProjectName: NAME,
    seasonal: false,
    AppID: 1,
  });

const productIdOf = ({ AccountTypeId }: SuggestedAccount) => `${AccountTypeId}_${generalProject}`;

const productOf = (account: SuggestedAccount): MarketingProduct => ({
  id: productIdOf(account),
  name: account.AccountName ?? account.AppearAs,
  taxonomy: ['Projects'],
  image: account.Image ?? 'imageUrl',
  price: ONE_TAP,
  attributes: {
    category_name: (account.CategoryName ?? account.CategoryNameEn) || undefined,
    total_amount: String(ONE_TAP),
    country_id: account.CountryId ?? account.ContryId,
    country_name: account.CountryName ?? account.CountryNameEn ?? account.ContryNameEn,
  },
});

/**
 * Gives to an account that the charity suggests: one line, without a page. Its ids, once the basket holds it; the donor
 * is thanked for the first of several.
 */
export const addSuggestion = act(
  async (run, account: SuggestedAccount, attempt: Attempt, isFirst: boolean): Promise<string | undefined> => {
    const { ids, refused, loss } = await run.dispatch(
      insertLines([lineFor(account)], { attempt, product: () => productOf(account) }),
    );
    if (!ids) {
      if (loss === 'unknown') tellUnsure(run);
      else showAddFailure(run, refused[0]);
      return undefined;
    }
    if (isFirst) showThanks(run, appStrings.addToBasket.AnoouncementAddBasketSuccesDesc);
    attempt.entries = [];
    return ids;
  },
);

/** Takes such a line out again. False: it is still there, or nobody knows. */
export const removeSuggestion = act(async (run, account: SuggestedAccount, ids: string): Promise<boolean> => {
  const removal = await takeOut(run, idsIn(ids));
  if (removal === 'gone') run.marketing.removedFromBasket(productIdOf(account));
  else showRefusal(run, removal === 'left' ? appStrings.checkout.notRemoved : whyMissing(run.api).text);
  return removal === 'gone';
});
