/*
 * Describes the calls that fill the home sections, campaign pages, project lists, item details,
 * instalment plans and assistance areas. Entries are mostly address templates whose numbered
 * placeholders pick arguments by position, and askByPost serves those questions that need a body.
 * The project list and its total take the same leading filters, so both must be asked with equal
 * values for the count to fit the rows. GetDonationDetails alone reads its text through
 * readDetails: a RemainingAmount of null becomes 0, while null under another name stays null.
 */
import { adapt, asGiven, askByPost, findable, get, listing, parseJson } from '../endpoint';
import type {
  AssistanceArea,
  AssistanceCase,
  CampaignAccount,
  CampaignFastDonation,
  CampaignInfo,
  CategoryTab,
  CodedFund,
  ConvoyCampaign,
  DonationAddOn,
  DonationClassification,
  DonationCountry,
  DonationIcon,
  DonationItem,
  ProjectInstalmentOptions,
  ProjectInstalmentPlanRequest,
  ProjectItem,
  PromotionRecord,
} from '../records/catalogue';
import type { DataReply, Id, Optional, Refinements, SuccessReply } from '../records/replies';
import type { SuggestedLink } from '../records/startUp';

/**
 * These eight filters fill {0} to {7} in the project list, its total count and
 * GetDorDonationListSearchNew. Later arguments count on from there, and differently: {8} is the
 * page index in the list but mostWaiting in the count, and the search text is {17} in one and {15}
 * in the other. A ninth filter would shift each of those numbers, so the addresses must change
 * together with this tuple. The elements share one type, so the compiler does not notice two
 * filters in the wrong order.
 */
type ListFilters = [
  categoryId: Optional,
  typeId: Optional,
  subTypeId: Optional,
  donationTypeId: Optional,
  internalCategory: Optional,
  countryId: Optional,
  minPrice: Optional,
  maxPrice: Optional,
];

/**
 * Fills {0} to {4} of the details address for both GetDonationDetails and GetPelluIsmereDetails.
 * Each adds one argument of its own at {5}, where the first sends CAID and the second typeId, so
 * the same sixth argument means different things. The second place, paidThroughId, goes out as
 * itemTypeId. The campaign may be left out, and the address then falls back to 0; a caller who
 * needs the sixth argument must still fill the fifth place, if only with undefined. New elements
 * after campaignId have to be optional too, since TypeScript allows no required element behind an
 * optional one.
 */
type DetailsOf = [itemId: Id, paidThroughId: Id, isProject: boolean, countryId: Optional, campaignId?: Optional];

/** Here null is a sum: nothing remains to be given. */
const readDetails = (text: string) =>
  parseJson(text, (name, value) => (name === 'RemainingAmount' ? (value ?? 0) : value));

/** Home sections, campaigns, project lists and the details of one item. */
export const catalogue = {
  GetDonationClassifications: get<DonationClassification[]>(
    'api/Donation/GetDonationClassifications?languageId={language}&AppVersion=1',
  ),
  GetDonationSubClassifications: get<DonationClassification[], [parentId: Id]>(
    'api/Donation/GetDonationSubClassifications?parentId={0}&languageId={language}&appVersion=2',
  ),
  GetDonationIconDetails: findable(
    get<DonationIcon, [iconId: Id]>('api/Donation/GetDonationIconDetails?iconId={0}&languageId={language}'),
  ),
  GetSuggestedlinks: get<SuggestedLink[]>('api/Donation/Suggestedlinks?LanguageId={language}'),
  GetUrgentProject: get<DonationItem[]>(
    'api/Donation/GetUrgentHelpProjects?campaignIDs=181&campaignIDs=195&campaignIDs=0',
  ),
  GetPromotion: get<PromotionRecord, [typeId: Id, ignored?: unknown]>(
    'api/Donation/GetPromotion?TypeId={0}&LanguageId={language}',
  ),

  GetCampaignsWithDefulats: get<CampaignInfo[], [campaignId?: Id]>(
    'api/MobileDevice/GetCampaignsAndNewsWithDefulats?DonorId={donorIdOrFallback}&campaignId={0}&IsDeepLink=true&LangaugeId={language}',
  ),
  CampaignFastDonationDetails: findable(
    get<CampaignFastDonation, [{ CampaignId: Id }]>(
      'api/MobileDevice/CampaignFastDonation?CampaignId={0.CampaignId}&LangId={language}&CurrencyId=1',
    ),
  ),
  GetCampaignCountryItems: get<DonationCountry[], [campaignId: Id]>(
    '/api/GeneralSearch/GetMainDonationCountryItems?MainAccountId=0&campaignId={0}&langId={language}',
  ),
  GetDonationCampaignItems: get<unknown[], [campaignId: Id]>(
    '/api/GeneralSearch/GetMainDonationItems?campaignId={0}&CurrencyId=0&langId={language}',
  ),
  GetCampaignCausesCategories: get<CategoryTab[], [campaignId: Id]>(
    'api/Donations/GetCampaignCausesCategories?CampaignId={0}&languageId={language}',
  ),
  GetCampaignCausesList: get<
    DonationItem[],
    [
      campaignId: Id,
      categoryId: Optional,
      countryId: Optional,
      typeId: Optional,
      donationTypeId: Optional,
      minAmount: Optional,
      maxAmount: Optional,
      sortOrder: Optional,
      mostWaiting: Optional,
      ...Refinements,
    ]
  >(
    'api/Donations/GetCampaignCausesList?DonorId=0&CampaignId={0}&CategoryId={1}&CountryId={2}&TypeId={3}&DonationTypeId={4}&MinAmount=null&MaxAmount=null&LanguageId={language}&SubTypeId=4&sortOrder={7}&mostwaiting={8}&month={9}&gender={10}&IsMirel={11}&EnableZakaa={12}',
  ),
  GetCampaignAccountsDetails: get<CampaignAccount[], [campaignId: Id]>(
    'api/Donation/GetCampaignAccountsDetails?CampaignId={0}&Lang={language}',
    'error',
  ),
  GetDonationPackageAddOns: get<DonationAddOn[], [packageId?: Optional]>(
    'api/donation/GetDonationPackageAddOns?DonationPackageId={0||294}&LangId={language}',
    'error',
  ),
  GetConvoys: findable(
    get<ConvoyCampaign, [campaignId: Id]>('api/Programs/GetConvoys?campaignId={0}&languageId={language}'),
  ),
  GetScanGeneralDonation: get<CodedFund, [scanId: Id]>(
    'api/Donation/QRScanLogin?scanid={0}&LangId={language}',
    'error',
  ),

  fetchProjectsListWithPagination: get<
    DonationItem[],
    [
      ...ListFilters,
      pageIndex: number,
      sortOrder: Optional,
      mostWaiting: Optional,
      isMirelFilter: Optional,
      fewDirhams: Optional,
      ...Refinements,
      searchText?: string | null,
    ]
  >(
    'api/User/GetDonorDonationListSearchNew?DonorId={donorId||0}&LanguageId={language}&CategoryId={0}&TypeId={1}&SubTypeId={2}&DonationTypeId={3}&InternalCategory={4}&CountryId={5}&MinPrice={6}&MaxPrice={7}&pageIndex={8}&pageSize=60&sortOrder={9}&mostwaiting={10}&IsMirelFilter={11}&FewDirhams={12}&month={13}&gender={14}&IsMirel={15}&EnableZakaa={16}&txtSearch={17||}',
  ),
  fetchDonationProjectsTotalCount: get<
    { TotalCount: number },
    [
      ...ListFilters,
      mostWaiting: Optional,
      isMirelFilter: Optional,
      fewDirhams: Optional,
      ...Refinements,
      searchText?: string | null,
      sortOrder?: Optional,
    ]
  >(
    'api/User/GetDonationProjectsTotalCount?DonorId={donorId||0}&LanguageId={language}&CategoryId={0}&TypeId={1}&SubTypeId={2}&DonationTypeId={3}&InternalCategory={4}&CountryId={5}&MinPrice={6}&MaxPrice={7}&mostwaiting={8}&IsMirelFilter={9}&FewDirhams={10}&month={11}&gender={12}&IsMirel={13}&EnableZakaa={14}&txtSearch={15||}&sortOrder={16}',
  ),
  GetDonorDonationListSearchNew: get<DonationItem[], ListFilters>(
    'api/User/GetDonorDonationListSearchNew?DonorId={donorId||0}&LanguageId={language}&CategoryId={0}&TypeId={1}&SubTypeId={2}&DonationTypeId={3}&InternalCategory={4}&CountryId={5}&MinPrice={6}&MaxPrice={7}',
  ),
  GetMainDonationCountryItems: get<DonationCountry[], [paidThroughId: Optional]>(
    'api/User/GetMainDonationCountryItems?CategoryId=0&PaidThroughId={0}',
  ),
  GetDonationDetails: adapt(
    findable(
      get<ProjectItem, [...DetailsOf, CAID?: Optional]>(
        'api/Donation/GetDonationDetails?itemId={0}&itemTypeId={1}&isProject={2}&countryId={3}&campaignId={4||0}&CAID={5}&tafjId=null&languageId={language}',
      ),
    ),
    { parse: readDetails },
  ),
  GetPelluIsmereDetails: get<ProjectItem, [...DetailsOf, typeId?: Optional]>(
    'api/Donation/GetDonationDetails?itemId={0}&itemTypeId={1}&isProject={2}&countryId={3}&campaignId={4||0}&tafjId=null&typeId={5}&languageId={language}',
  ),
  GetPelluCases: get<DataReply<unknown[]>, [countryId: Optional, sponsorshipCategoryId: Optional, genderId: Optional]>(
    'api/Search/GetPelluCases?languageId={language}&countryId={0}&sponsorshipCategoryId={1}&genderId={2}&pageIndex=0&pageSize=60',
  ),
  GetIsmereCases: get<DataReply<unknown[]>, [countryId: Optional, sponsorshipCategoryId: Optional, genderId: Optional]>(
    'api/Search/GetIsmereCases?languageId={language}&countryId={0}&sponsorshipCategoryId={1}&genderId={2}&pageIndex=0&pageSize=60',
  ),
  GetProjectInstalmentOptions: get<SuccessReply<ProjectInstalmentOptions>, [itemId: Id]>(
    'api/Donations/GetProjectInstalmentOptions?itemId={0}&languageId={language}',
  ),
  CalcProjectInstalments: askByPost<SuccessReply, [ProjectInstalmentPlanRequest]>(
    'api/Donations/CalcProjectInstalments',
    asGiven,
  ),
  GetFastDonationData: get<{
    /**
     * The text of a row stands under AppearAsLevel3 here, not under AppearAs as in the standing
     * order model.
     */
    AccountsTypesThirdLevel2: { AppearAsLevel3: string }[];
    /**
     * Only the name is typed. AddToBasketFastDonationSponsorship in the basket wants a category
     * id, so code that takes one from these rows has to widen this type first.
     */
    SponsorshipCategories: { CategoryName: string }[];
    /**
     * Plain numbers, not rows with a name, so an amount can be used directly.
     */
    DefaultSponsorshipAmounts: number[];
    /**
     * Keep the spelling of the key. Types are gone at run time, so correcting it here would rename
     * nothing in the reply, and code using the new name would read undefined.
     */
    CampainList: { CampaignName: string }[];
  }>('api/search/GetFastDonationData?LanguageId={language}'),
  GetStandingOrderModel: get<
    {
      /**
       * Types carry their text under AppearAs and periods under Name, so one piece of code that
       * shows both lists must be told which key to read.
       */
      PrivateDeductionTypes: { AppearAs: string }[];
      /**
       * A row offers only its name to typed code; anything else needed from a period must be
       * declared here first.
       */
      PrivateDeductionPeriods: { Name: string }[];
      /**
       * Has the same name and shape as the field in GetFastDonationData, but the two are declared
       * apart, so a change to one does not carry over to the other.
       */
      DefaultSponsorshipAmounts: number[];
    },
    [ignored?: unknown]
  >('api/Search/GetStandingOrderModel?LanguageId={language}'),

  GetAssistanceAreas: listing(
    askByPost<DataReply<AssistanceArea[]>, [{ latitude: number | null; longitude: number | null }]>(
      'api/Donations/GetAssistanceAreas',
      ({ donorId, language }, { latitude, longitude }) => ({
        DonorId: donorId || 0,
        LanguageId: language,
        Latitude: latitude,
        Longitude: longitude,
      }),
    ),
  ),
  GetAssistanceCasesByArea: listing(
    askByPost<DataReply<AssistanceCase[]>, [subAreaId: Id]>(
      'api/Donations/GetAssistanceCasesByArea',
      ({ donorId, language }, SubAreaId) => ({ DonorId: donorId, LanguageId: language, SubAreaId }),
    ),
  ),
};
