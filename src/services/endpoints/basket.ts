/*
 * Reads, fills, empties and merges baskets, for a donor known by donorId or a guest known by
 * tempDonorId. Which basket is touched depends on the placeholder in the address: DeleteFromBasket
 * fills in the donor's id, DeleteFromBasketWithDonor the guest's. Most additions post the caller's
 * record through asGiven, and the page's choice of 0 or 1 selects the address in
 * InsertWithValidationOrUnregisteredDonor. At sign-in MergeDonorBasket joins the two baskets, and
 * the session forgets the guest only once isAccepted agrees.
 */
import { adapt, asGiven, evenRefused, get, getOnce, post, type ServiceResponse, whole } from '../endpoint';
import type {
  AdahyBasketRecord,
  BasketInsertReply,
  BasketInsertRequest,
  BasketLine,
  DeleteFromBasketReply,
  MirelCampaignBasketRecord,
  ProjectInstalmentRecord,
  SeasonalDonationRecord,
} from '../records/basket';
import type { Id, SuccessReply } from '../records/replies';
import { refused } from '../refused';

/**
 * The reply of the five additions for instalments, the Mirel kinds and external sponsored needs.
 * BasketIds is one string even though its name is plural, so it cannot be walked like an array.
 */
type AmountAndIds = SuccessReply<{ Amount: number; BasketIds: string }>;

/** A merge can be refused in an ordinary answer. */
const isAccepted = ({ status, data }: ServiceResponse): boolean =>
  status < 400 && data !== false && !refused(Object(data));

/** The basket of a donor or of a guest. */
export const basket = {
  GetDonorBasket: get<BasketLine[]>('api/DonorBasket/GetDonorBasket?DonorId={donorId}'),
  GetUnregisteredDonorBasket: get<BasketLine[]>('api/Basket/GetUnregisteredDonorBasket?TempDonorId={tempDonorId}'),
  getCartNumber: get<number>('api/DonorBasket/GetDonorBasketCount?donorId={donorId}'),
  DeleteFromBasket: getOnce<DeleteFromBasketReply, [ids: Id]>(
    'api/Basket/Delete?donorId={donorId}&MobileDBId=0&ListIds={0}',
  ),
  DeleteFromBasketWithDonor: getOnce<DeleteFromBasketReply, [ids: Id]>(
    'api/Basket/Delete?MobileDBId=0&ListIds={0}&TempDonorId={tempDonorId}',
  ),
  /** A sign-in hands over its new token: the session does not hold it yet. */
  MergeDonorBasket: adapt(
    evenRefused(
      whole(
        get<unknown, [tempDonorId: Id, donorId: Id, token?: string]>(
          'api/Basket/UpdateDonorBasket?TempDonorId={0}&DonorId={1}',
        ),
      ),
    ),
    {
      refusals: 'any',
      // The address uses only {0} and {1}, so the third argument reaches the request through this
      // header alone. Authorization stands after the spread in order to replace one already among
      // the signed headers. With no token, or an empty one, the signed headers go out as they are.
      headers: (signed, _tempDonorId, _donorId, token) =>
        token ? { ...signed, Authorization: `Bearer ${token}` } : signed,
      // Forgetting the guest too early would lose the id under which an unmerged basket is found.
      // A status of 200 with a body of false therefore leaves the session alone, as does a status
      // of 400. An empty body is no refusal by itself, because Object(undefined) is an empty
      // object when refused looks at it.
      onAnswer: (session, response) => (isAccepted(response) ? session.forgetGuest() : undefined),
    },
  ),
  /** 0 adds to the donor's basket, 1 to the guest's. */
  InsertWithValidationOrUnregisteredDonor: post<BasketInsertReply, [path: 0 | 1, line: BasketInsertRequest]>(
    path => (path === 0 ? 'api/DonorBasket/InsertWithValidation' : 'api/Basket/InsertForUnregisteredDonor'),
    (_values, _path, line) => line,
    'error',
  ),
  InsertSeasonalDonation: post<BasketInsertReply, [SeasonalDonationRecord]>(
    'api/DonorBasket/InsertSeasonalDonation',
    asGiven,
    'error',
  ),
  AddAdahyToBasket: post<BasketInsertReply, [AdahyBasketRecord]>('api/Donations/AddAdahyToBasket', asGiven, 'error'),
  AddProjectInstalmentToBasket: post<AmountAndIds, [ProjectInstalmentRecord]>(
    'api/Donations/AddProjectInstalmentToBasket',
    asGiven,
    'error',
  ),
  AddMirelCreateCampaignToBasket: post<AmountAndIds, [MirelCampaignBasketRecord]>(
    'api/Donations/AddMirelCreateCampaignToBasket',
    asGiven,
    'error',
  ),
  AddMirelContributedToBasket: post<AmountAndIds, [record: object]>(
    'api/Donations/AddMirelContributedToBasket',
    asGiven,
    'error',
  ),
  AddMirelSponsorProjectToBasket: post<AmountAndIds, [record: object]>(
    'api/Donations/AddMirelSponsorProjectToBasket',
    asGiven,
    'error',
  ),
  AddExternalSponsoredNeedsToBasket: post<AmountAndIds, [record: object]>(
    'api/Donations/AddExternalSponsoredNeedsToBasket',
    asGiven,
    'error',
  ),
  AddToBasketFastDonationSponsorship: getOnce<BasketLine[], [amount: number, count: number, categoryId: Id]>(
    'api/DonorBasket/AddToBasketFastDonationSponsorship?AmountFastDonation={0}&CounttFastDonation={1}&DonorId={donorId||0}&LanguageId={language}&TempDonorId={tempDonorId||0}&Version={version}&IsIOS={isIOS}&SponoshipsCategoryId={2}',
    'error',
  ),
};
