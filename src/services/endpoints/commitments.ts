/*
 * Describes the calls about a donor's running commitments: sponsorships, deductions, the daily
 * sadaka and projects of their own. Reads about the donor take donorId from the session through
 * the address. UpdateDeductionState and CancelSponsorShip, which change something, go through
 * getOnce and expect the donor's id as their last argument instead, so the caller must hand it
 * over. Replies that hold their rows inside an envelope, such as the two project lists and the
 * donation history, are wrapped in listing, while plain arrays use get directly.
 */
import { get, getOnce, listing } from '../endpoint';
import type {
  DailySadakaDetails,
  DeductionRecord,
  LatePayments,
  MyProjectDetailsRecord,
  MyProjectRecord,
  ProjectAttachment,
  ProjectFilter,
  ProjectProgressPhase,
  ProjectReceipt,
  projectTrack,
  sponsoredItem,
  sponsoredItemDetails,
} from '../records/commitments';
import type { DataReply, Id, IsSuccessReply, Optional } from '../records/replies';

/**
 * Shared by GetDonorPrivateProjects and GetDonorContributionProjects, whose addresses must keep
 * the same order of places. Only the page number is required; the placeholders carry the defaults
 * for the rest after an equals sign. Asking for page 2 alone gives pageNumber=2, projectStatus=-1,
 * orderBy=desc and an empty search. The page size is fixed at 20 in both addresses, so a caller
 * cannot vary it here. Arguments go by position, so a search text needs the status and the order
 * filled in before it.
 */
type ProjectsPage = [pageNumber: number, projectStatus?: ProjectFilter, orderBy?: 'desc' | 'asc', search?: string];

/** Sponsorships, recurring deductions, daily sadaqa and the donor's own projects. */
export const commitments = {
  GetDonorSponsorShipWithAmount: get<sponsoredItem[], [isOverdueOnly?: boolean, isNeedsOnly?: boolean]>(
    'api/Account/GetDonorSponsorShipWithAmount?DonorId={donorId}&isOverdueOnly={0=false}&isNeedsOnly={1=false}&languageId={language}',
  ),
  GetSponsoredDetails: get<sponsoredItemDetails, [sponsoredId: Id]>(
    'api/User/GetSponsoredDetails?SponsoredId={0}&LanguageId={language}',
  ),
  GetDonorSponsorShipsLatePayments: get<LatePayments[], [sponsorshipId: Id, isActive: boolean | null]>(
    'api/Account/GetDonorSponsorShipsLatePayments?DonorId={donorId}&SponsorshipId={0}&IsActive={1}',
  ),
  GetDonorSponsorShipsMonthlyPayment: get<DeductionRecord[], [paymentTypeId: Id]>(
    'api/User/GetDonorSponsorShipsMonthlyPayment?DonorId={donorId}&PaymentTypeId={0}&LanguageId={language}',
  ),
  UpdateDeductionState: getOnce<
    unknown,
    [deductionId: Id, paymentTypeId: Id, switchToActive: boolean, donorId: Id | null | undefined]
  >('api/User/UpdateDeductionState?deductionId={0}&paymentTypeId={1}&switchToActive={2}&donorId={3}'),
  CancelSponsorShip: getOnce<
    unknown,
    [deductionId: Id, paidFor: Id | null, sponsoredId: Id | null, donorId: Id | null | undefined]
  >('api/User/CancelSponsorShip?deductionId={0}&paidfor={1}&sponsoredId={2}&donorId={3}'),

  FetchDailySadakaDetails: get<IsSuccessReply<DailySadakaDetails>, [paymentTypeId: Id, subscriptionId: Id]>(
    'api/Donations/GetDailySadakaCalenderDetails?donorId={donorId}&paymentTypeId={0}&subscriptionId={1}&languageId={language}',
    'error',
  ),
  CheckDailySdaka: get<IsSuccessReply>(
    'api/Donations/CheckDailySadakaSubscription?donorId={donorId}&languageId={language}',
    'error',
  ),

  GetDonorPrivateProjects: listing(
    get<DataReply<MyProjectRecord[]>, ProjectsPage>(
      'api/Account/GetDonorPrivateProjects?donorId={donorId}&languageId={language}&currencyId=1&pageNumber={0}&resultsPerPage=20&projectStatus={1=-1}&orderBy={2=desc}&search={3=}',
    ),
  ),
  GetDonorContributionProjects: listing(
    get<DataReply<MyProjectRecord[]>, ProjectsPage>(
      'api/Account/GetDonorContributionProjects?donorId={donorId}&languageId={language}&currencyId=1&pageNumber={0}&resultsPerPage=20&projectStatus={1=-1}&orderBy={2=desc}&search={3=}',
    ),
  ),
  GetDonationDetails2: get<
    MyProjectDetailsRecord,
    [itemId: Id, itemTypeId: Id, isProject: boolean, countryId: Optional, campaignId: Optional, isHistorical: boolean]
  >(
    'api/Donation/GetDonationDetails2?itemId={0}&itemTypeId={1}&isProject={2}&countryId={3}&campaignId={4}&languageId={language}&isHistorical={5}',
  ),
  MyProjectDetailsTrack: get<projectTrack, [projectId: Id]>(
    'api/Donation/MyProjectDetailsTrack?ProjectId={0}&languageId={language}',
  ),
  GetProjectsProgress2: get<ProjectProgressPhase[], [projectId: Id]>('api/Donation/GetProjectsProgress2?ProjectId={0}'),
  getProjectDonationHistory: listing(
    get<IsSuccessReply<ProjectReceipt[]>, [projectId: Id]>(
      'api/Account/GetProjectDonationHistory?DonorId={donorId}&ProjectId={0}&LanguageId={language}',
    ),
  ),
  getProjectAttachments: get<ProjectAttachment[], [projectId: Id]>(
    'api/Account/GetProjectAttachments?DonorId={donorId}&ProjectId={0}',
  ),
};
