import type { MarketingProduct } from '../../platform/marketing';
import { projectTypesPaidThroughID } from '../../services/paidThrough';
import type { CodedFund, ProjectItem } from '../../services/records/catalogue';
import type { Id } from '../../services/records/replies';
import { request } from '../../store/request';
import { act, type Run } from '../../store/run';
import { getInsiderProductId, getProductName } from '../common/productIdentity';

const { contributionProject, generalProject, seasonalProject, sponsorshipsProject, urgentCases } =
  projectTypesPaidThroughID;

/** The price of one unit, as marketing knows it. */
function getUnitPrice(item: ProjectItem, paidThroughId: Id | undefined): number | undefined {
  switch (Number(paidThroughId)) {
    case sponsorshipsProject:
    case generalProject:
    case seasonalProject:
    // The service may send two more.
    case 2:
    case 5:
      return item.DefaultAmount;
    case contributionProject:
      return item.TotalCost || item.Amount || 0;
    case urgentCases:
      return item.Amount;
    default:
      return item.RemainingAmount;
  }
}

const text = (value: Id | undefined) => (value === undefined ? undefined : String(value));

/** A viewed item, with what has been given for it so far. */
export function viewedProduct(item: ProjectItem): MarketingProduct {
  const total = item.Amount || item.DefaultAmount || 0;
  const remaining = item.AmountRemaining ?? item.RemainingAmount ?? total - (item.AmountPaid ?? 0);
  return {
    id: getInsiderProductId(item),
    name: getProductName(item),
    taxonomy: item.InsiderTexonomy?.split(','),
    image: item.Image ?? 'imageUrl',
    price: getUnitPrice(item, item.PaidThroughId),
    attributes: {
      category_name: item.CategoryNameEn ?? item.CategoryName ?? item.AccountName ?? 'null',
      total_amount: String(total),
      paid_amount: String(total - remaining),
      remaining_amount: String(remaining),
      country_name: text(item.CountryName ?? item.CountryNameEn ?? item.ContryNameEn),
      country_id: item.CountryId ?? item.ContryId,
      campaign_id: item.CampaignId || undefined,
      campaign_name: item.AccountName || undefined,
    },
  };
}

/** Every request that fills the details page shares a place, so that a late answer never shows another item. */
export const ON_SCREEN = { place: 'MOSQUE_FETCH_SUCESS' };

/** A cause that the service doesn't know any more comes as an empty record; nothing comes when it doesn't answer. */
const GONE: ProjectItem = {};

type Details = Run['api']['GetDonationDetails'];

const loadDetails =
  ({ api }: Run) =>
  async (...args: Parameters<Details>) => {
    const item = await api.GetDonationDetails(...args);
    return item === null ? GONE : item;
  };

/** Reads a cause that is on the screen: it stays there meanwhile, and marketing hears of no second visit. */
export const rereadMosque = act((run, ...args: Parameters<Details>) => loadDetails(run)(...args));

export const fetchMosque = request('MOSQUE_FETCH', loadDetails, mosque => ({ mosque }), {
  ...ON_SCREEN,
  after: ({ marketing }, item) => item !== GONE && marketing.visitProduct(viewedProduct(item)),
});

const scanDonation = request(
  'GENERAL_DONATIONS_FETCH',
  ({ api }) => api.GetScanGeneralDonation,
  payload => ({ payload }),
);

/** The donation behind a scanned code. It is also the project on screen, unless another was opened meanwhile. */
export const GetGeneralDonation = act(
  async ({ dispatch, turns }, scanId: Id): Promise<CodedFund | null | undefined> => {
    const isOnScreen = turns.take(ON_SCREEN.place);
    const mosque = await dispatch(scanDonation(scanId));
    if (mosque && isOnScreen()) dispatch({ type: 'MOSQUE_FETCH_SUCESS', mosque });
    return mosque;
  },
);

/**
 * Puts a cause that was loaded before back where the donation pages find it. Requests for any other cause that are
 * still under way come too late.
 */
export const showCause = act(({ dispatch, getState, turns }, mosque: ProjectItem) => {
  turns.take(ON_SCREEN.place);
  if (getState().project.projectItem !== mosque) dispatch({ type: 'MOSQUE_FETCH_SUCESS', mosque });
});

export const getProjectDonationHistory = request(
  'PROJECT_DONATION_HISTORY',
  ({ api }) => api.getProjectDonationHistory,
  ({ Data }) => ({ donationHistory: Data }),
  { accepts: reply => reply.IsSuccess },
);

export const getProjectAttachments = request(
  'PROJECT_ATTACHMENTS',
  ({ api }) => api.getProjectAttachments,
  projectAttachments => ({ projectAttachments }),
);
