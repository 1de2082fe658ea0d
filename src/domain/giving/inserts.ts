import { projectTypesPaidThroughID } from '../../services/paidThrough';
import type { DonationItem, ProjectItem } from '../../services/records/catalogue';
import type { Id } from '../../services/records/replies';
import type { Stem } from '../../store/family';
import type { Call } from '../../store/request';
import { act, type Run } from '../../store/run';
import { generalData, isSignedIn } from '../../store/selectors';
import { roundMoney } from '../../theme/format';
import { identityOf } from '../common/item';
import { confirmAddition } from './additionToasts';
import {
  completed,
  costOf,
  hasAnyFlag,
  hasSuccess,
  type InsertReply,
  joinedIdsOf,
  type Line,
  lineTotal,
  postLine,
} from './giving';
import {
  instalmentRecord,
  type MirelContribution,
  type MirelDonation,
  mirelCampaignRecord,
  mirelContributionRecord,
  sacrificeRecord,
  seasonalRecord,
} from './insertRecords';
import {
  type MarketingSource,
  productOf,
  projectProduct,
  reportIntent,
  reportPress,
  type SadakaItem,
  sadakaProduct,
} from './insertReports';
import { needsAccount } from './needsAccount';
import { wrapFor } from './press/finishDonation';
import { ITEM_INSERT, insertLine, type Press } from './press/insertLine';
import { markOf } from './press/mark';
import { choiceIn, purposesOf } from './press/purpose';

const { contributionProject, generalProject, sponsorshipsProject } = projectTypesPaidThroughID;

const ONCE = -1;

/** A line with the English names that analytics hear; the service does not. */
export type ReportedLine = Line & { countryName?: string; categoryName?: string };

export interface ProductOptions extends Press {
  /** What marketing automation hears about; else the line itself. */
  product?: MarketingSource;
  /** After a gift was added to the basket: home, instead of two pages back. */
  opensHome?: boolean;
  /** Closes the sheet that it is given from, once it is added: the page under it stays. */
  closeSheet?: () => void;
}

const withoutNames = ({ countryName: _country, categoryName: _category, ...line }: ReportedLine): Line => line;

/** Gives to any listed item. */
export const AddProductToBasketAction = insertLine(
  ITEM_INSERT,
  run => (line: ReportedLine, _options: ProductOptions) => postLine(run, withoutNames(line)),
  {
    payload: (run, _reply, [line]) => ({ payload: completed(run, withoutNames(line)) }),
    press: (_line, options) => options,
    purposes: line => purposesOf(line),
    key: line => choiceIn(withoutNames(line)),
    mark: line => markOf(line),
    intent: (run, line, { payNow }) =>
      reportIntent(run, payNow, {
        properties: {
          Category: line.PaidThroughId,
          productName: line.ProjectName,
          countryId: line.CountryId,
          countryName: line.countryName,
          categoryName: line.categoryName,
          Amount: line.Amount,
        },
        name: line.categoryName,
        category: String(line.PaidThroughId),
        amount: Number(line.Amount),
      }),
    ending(run, reply, line, { gift: form, opensHome, closeSheet }) {
      const gift = wrapFor(form, reply.BasketIds);
      return {
        amount: lineTotal(line),
        ids: joinedIdsOf(reply),
        gift: gift && { ...gift, opensHome },
        checkout: { checkBoxCredit: Number(line.PaidThroughId) === sponsorshipsProject },
        signIn: { isSkip: !needsAccount(line) },
        thank: () => confirmAddition(run, !closeSheet),
        closes: closeSheet,
      };
    },
    product: (_run, { BasketIds }, line, { gift, product }) =>
      productOf(product ?? line, line, Boolean(gift && BasketIds)),
  },
);

interface SadakaOptions extends Press {
  /** Without one, the donation goes to the charity's general country. */
  countryId?: Id;
}

const insertSadaka = insertLine(
  'ADD_SADAKA_TOBASKET_FETCH',
  run =>
    async (item: SadakaItem, amount: number, { countryId }: SadakaOptions) =>
      run.api.InsertSeasonalDonation(
        await seasonalRecord(run, {
          categoryId: item.CategoryId ?? 0,
          amount,
          paidThroughId: item.PaidThroughId ?? 0,
          countryId,
        }),
      ),
  {
    accepts: hasAnyFlag,
    press: (_item, _amount, options) => options,
    purposes: ({ CategoryId }) => [['sadaqa', CategoryId]],
    key: (_item, _amount, { countryId }) => countryId,
    mark: (_item, amount) => ({ amount }),
    intent: (run, item, amount, { payNow, countryId }) =>
      reportIntent(run, payNow, {
        properties: {
          Category: item.PaidThroughId,
          productName: 'sadaka',
          countryId: countryId || generalData(run.getState()).GeneralCountryId,
          Amount: amount,
        },
        name: 'sadaka',
        category: String(item.PaidThroughId),
        amount,
      }),
    ending(_run, reply, item, amount, { gift }) {
      const isOnce = item.PopupType === ONCE;
      return {
        amount,
        ids: joinedIdsOf(reply),
        gift: wrapFor(gift, reply.BasketIds),
        checkout: { checkBoxCredit: !isOnce },
        signIn: { cartItems: [reply], PaidThroughId: generalProject, isSkip: !needsAccount({ IsRecurrent: !isOnce }) },
        thank: confirmAddition,
      };
    },
    product: (run, { BasketIds }, item, amount, { gift, countryId }) =>
      gift && BasketIds
        ? productOf(item, { Amount: amount }, true)
        : sadakaProduct(item, amount, countryId || generalData(run.getState()).GeneralCountryId),
  },
);

/** Gives to a sadaqa or zakat category. Some of them ask a guest to sign in first, and come back to the same page. */
export const AddSadakaToBasketAction = act(
  async (run, item: SadakaItem, amount: number, options: SadakaOptions): Promise<void> => {
    if (item.IsMustLogin && !isSignedIn(run.getState()))
      run.navigation.navigate('LoginMainPage', { isSkip: false, navigateToCurrentScreenAfterAuthSuccess: true });
    else await run.dispatch(insertSadaka(item, amount, options));
  },
);

interface InstalmentPlan {
  /** The details record of the project. */
  projectItem: ProjectItem & MarketingSource;
  /** The card that the donor came from. */
  item?: Pick<DonationItem, 'ItemId'>;
  Deposit: number;
  SelectedInstalmentMonth: number | string;
  SuggestedBudget?: number | null;
  /** In whose name the project is given. */
  inNameOf: string;
  projectName: string;
}

/** Puts a project that is paid by the month into the basket, with its down payment. */
export const AddProjectInstalmentToBasket = insertLine(
  'AddPAYMENTINSTALLMENTSTOBASKET_FETCH',
  run => (plan: InstalmentPlan, _press: Press) =>
    run.api.AddProjectInstalmentToBasket(
      instalmentRecord(run, {
        ItemId: plan.item?.ItemId || plan.projectItem.PaidForId || 0,
        Deposit: plan.Deposit,
        SelectedInstalmentMonth: plan.SelectedInstalmentMonth,
        SuggestedBudget: plan.SuggestedBudget ?? null,
        InNameOf: plan.inNameOf,
        ProjectName: plan.projectName,
      }),
    ),
  {
    accepts: hasSuccess,
    press: (_plan, press) => press,
    // The purpose is the same where the project is paid at once.
    purposes: ({ projectItem, inNameOf }) => purposesOf({ ...identityOf(projectItem), InNameOf: inNameOf }),
    key: ({ SelectedInstalmentMonth, projectName }) => [SelectedInstalmentMonth, projectName],
    mark: ({ Deposit }) => ({ amount: roundMoney(Deposit) }),
    intent: (run, { projectName, Deposit }, { payNow }) =>
      reportIntent(run, payNow, {
        properties: {
          Category: contributionProject,
          product: 'Project Instalment',
          productName: projectName,
          Amount: Deposit,
        },
        name: 'Project Instalment',
        category: String(contributionProject),
        amount: Deposit,
      }),
    ending: (_run, { Data }, { Deposit }) => ({
      amount: costOf(Data ?? {}, Deposit),
      ids: joinedIdsOf(Data ?? {}),
      checkout: { checkBoxCredit: true },
      // Further payments follow: a guest has to sign in.
      signIn: { isSkip: false },
      thank: confirmAddition,
      closes: 3,
    }),
    product: (_run, _reply, { projectItem, projectName, Deposit }) =>
      projectProduct(projectItem, projectName || projectItem.TitleEn, Deposit, 'Project Installment'),
  },
);

/** Gives animals for sacrifice: so many, each at its cost. */
export const AddAdahyToBasket = insertLine(
  'ADD_Adahy_TOBASKET_FETCH',
  run => (ItemCost: number, AccountTypeId: Id, Count: number, CountryId: Id, _press: Press) =>
    run.api.AddAdahyToBasket(sacrificeRecord(run, { ItemCost, AccountTypeId, Count, CountryId })),
  {
    accepts: hasAnyFlag,
    press: (_cost, _account, _count, _country, press) => press,
    purposes: (_cost, accountTypeId, _count, countryId) => [['sacrifice', accountTypeId, countryId]],
    key: (_cost, _account, count) => count,
    mark: (cost, _account, count) => ({ amount: lineTotal({ Amount: cost, Count: count }) }),
    intent: (run, _cost, _account, _count, _country, { payNow }) => reportPress(run, payNow),
    ending: (_run, reply, cost, _account, count, _country, { gift }) => ({
      amount: lineTotal({ Amount: cost, Count: count }),
      ids: joinedIdsOf(reply),
      gift: wrapFor(gift, reply.BasketIds),
      checkout: { checkBoxCredit: false },
      signIn: { cartItems: [reply], isSkip: true },
    }),
  },
);

interface MirelOptions extends Press {
  /** The project that the campaign is for, as marketing automation hears of it. */
  item?: (MarketingSource & { projectName?: string }) | null;
  /** The card that the donor came from. */
  listingItem?: Pick<DonationItem, 'TitleEn'> | null;
}

/** A new campaign's form has done its work, and so has the page that led there. */
function leaveCampaign({ navigation }: Run): void {
  navigation.pop(1);
  if (navigation.current()?.name === 'CreateMirel') navigation.pop(2);
}

/** Gives to a campaign in somebody's honour. */
const mirelInsert = <Donation extends Pick<MirelDonation, 'Amount' | 'ProjectId'>>(
  types: Stem,
  call: Call<[donation: Donation, options: MirelOptions], InsertReply>,
) =>
  insertLine(types, call, {
    accepts: hasSuccess,
    press: (_donation, options) => options,
    purposes: ({ ProjectId }) => [['campaign', ProjectId]],
    key: () => undefined,
    mark: ({ Amount }) => ({ amount: roundMoney(Amount) }),
    intent: (run, _donation, { payNow }) => reportPress(run, payNow),
    ending: (_run, { Data }, { Amount }) => ({
      amount: costOf(Data ?? {}, Amount),
      ids: joinedIdsOf(Data ?? {}),
      closes: leaveCampaign,
    }),
    product: (_run, _reply, { Amount }, { item, listingItem }) =>
      projectProduct(
        item ?? {},
        item?.projectName || (item?.AccountName ?? listingItem?.TitleEn),
        Amount,
        'Mirel Project',
      ),
  });

/** The first donation to a campaign that the donor has made. */
export const addMirelCreateCampaignToBasket = mirelInsert(
  'ADD_MiREL_SPONSOR_TOBASKET_FETCH',
  run => (donation: MirelDonation) => run.api.AddMirelCreateCampaignToBasket(mirelCampaignRecord(run, donation)),
);

/** A further donation to a campaign that is under way. */
export const addMirelContributionToBasket = mirelInsert(
  'ADD_MiREL_CONTRIBUTED_TOBASKET_FETCH',
  run => (donation: MirelContribution) => run.api.AddMirelContributedToBasket(mirelContributionRecord(run, donation)),
);
