import type { Endpoint } from '../endpoint';
import { adapt, evenRefused, get, listing } from '../endpoint';
import type { DonationItem } from '../records/catalogue';
import type { DataReply, Id, Optional, Refinements, SuccessReply } from '../records/replies';
import type {
  SearchFilterLists,
  SearchTabs,
  SeasonalCampaignDetails,
  SeasonalCountry,
  SeasonalProductGroup,
  SeasonalResult,
} from '../records/search';

/** Both outcomes of a seasonal request in one record, so that the page needs to look at one flag only. */
const seasonal = <Data, Args extends unknown[]>(
  endpoint: Endpoint<Args, unknown>,
): Endpoint<Args, SeasonalResult<Data>> => ({
  ...evenRefused(endpoint),
  result: response => {
    const reply = endpoint.result(response) as { IsSuccess?: boolean; Data: Data; Message?: string } | null | undefined;
    return reply?.IsSuccess === true
      ? { success: true, data: reply.Data }
      : { success: false, data: null, message: reply?.Message };
  },
});

interface SeasonalProductsQuery {
  campaignId: Id;
  categoryId?: Id | null;
  countryId?: Id | null;
  sortOrder?: Optional;
  searchText?: string | null;
}

/** Text search, filter lists and the seasonal catalogue. */
export const search = {
  getGeneralDonationSearchTabs: get<SearchTabs, [searchText: string | null, countryId?: Optional]>(
    'api/generalsearch/GeneralDonationSearchTabs?txtSearch={0}&langId={language}&CountryId={1}',
  ),
  getSearchResults: get<
    DonationItem[],
    [
      searchText: string | null,
      mainCategoryId: Optional,
      subCategoryTypeId: Optional,
      countryId: Optional,
      minAmount: Optional,
      maxAmount: Optional,
      pageIndex: number,
      pageSize: number,
      sortOrder: Optional,
      mostWaiting: Optional,
      ...Refinements,
    ]
  >(
    'api/generalsearch/GetSearchCardsNew?txtSearch={0}&MainCategoryId={1}&SubCategoryTypeId={2}&CountryId={3=0}&MinAmount=null&MaxAmount=null&pageIndex={6}&pageSize={7}&langId={language}&sortOrder={8}&mostwaiting={9}&month={10}&gender={11}&IsMirel={12}&EnableZakaa={13}',
  ),
  GetGeneralSearchCards: adapt(
    get<
      unknown,
      [
        mainId: Optional,
        typeId: Optional,
        countryId: Optional,
        campaignId: Optional,
        accountTypeId: Optional,
        projectTypeId: Optional,
        projectSubTypeId: Optional,
        sponsorshipsCategoryId: Optional,
        donationsTypeId: Optional,
        mostWaiting: Optional,
        enableZakaa: Optional,
        pageSize: Optional,
        minAmount: Optional,
        maxAmount: Optional,
        enableSadaka: Optional,
        year: Optional,
        month: Optional,
        day: Optional,
        needTypeId: Optional,
        searchText: Optional,
        isMobileApp: Optional,
        pageIndex: Optional,
      ]
    >(
      'api/GeneralSearch/GetSearchCards?MainId={0}&typeId={1}&CountryId={2}&campaignId={3}&accountTypeId={4}&ProjectTypeId={5}&ProjectSubTypeId={6}&SponoshipsCategoryId={7}&DonationsTypeId={8}&mostwaiting={9}&EnableZakaa={10}&pageSize={11}&MinAmount=null&MaxAmount=null&EnableSadaka={14}&year={15}&month={16}&day={17}&NeedTypeID={18}&txtSearch={19}&isMobileApp={20}&langId={language}&pageIndex={21}',
    ),
    { cancelsEarlier: true },
  ),
  GetGeneralDonationSearchCategories: get<
    SearchFilterLists,
    [
      mainAccountId: Optional,
      campaignId: Optional,
      typeId: Optional,
      projectTypeId: Optional,
      projectSubTypeId: Optional,
      sponsorshipsCategoryId: Optional,
      donationsTypeId: Optional,
      isMirel: Optional,
      ignored?: unknown,
    ]
  >(
    'api/GeneralSearch/GetDonationSearchItems?MainAccountId={0}&campaignId={1}&TypeId={2}&campaignId={1}&ProjectTypeId={3}&ProjectSubTypeId={4}&SponoshipsCategoryId={5}&DonationsTypeId={6}&IsMirel={7}&LangId={language}',
  ),

  GetDonorDonationPriceList: get<
    { Title: string }[],
    [
      categoryId: Optional,
      typeId: Optional,
      countryId: Optional,
      subTypeId: Optional,
      donationTypeId: Optional,
      internalCategory: Optional,
    ]
  >(
    'api/Search/GetDonorDonationPriceList?CategoryId={0}&TypeId={1}&CountryId={2}&SubTypeId={3}&DonationTypeId={4}&LanguageId={language}&InternalCategory={5}',
  ),
  FillDonationSearchItems: get<
    { PriceList: { Title: string }[]; ProjectTypes: { ProjectTypeName: string }[] },
    [mainAccountId: Optional, campaignId: Optional, typeId: Optional, projectTypeId: Optional]
  >(
    'api/Search/FillDonationSearchItems?MainAccountId={0}&CampaignId={1}&TypeId={2}&ProjectTypeId={3}&LanguageId={language}',
  ),
  GetSponsorshipCategory: get<{ CategoryName: string }[]>('api/Search/GetSponsorshipCategory?LanguageId={language}'),
  SerachNonSponosored: get<
    DonationItem[],
    [typeId: Optional, subTypeId: Optional, sponsorshipsCategoryId: Optional, countryId: Optional, gender: Optional]
  >(
    'api/Search/SerachNonSponosored?DonorId=0&LanguageId={language}&TypeId={0}&SubTypeId={1}&SponoshipsCategoryId={2}&CountryId={3}&Gender={4}&Price=0',
  ),

  GetRamadanSeasonalCountries: listing(
    get<DataReply<SeasonalCountry[]>, [typeId: Id]>(
      'api/Donations/GetRamadanSeasonalCountries?typeId={0}&languageId={language}',
    ),
  ),
  GetAdhaSeasonalCountries: listing(
    get<SuccessReply<SeasonalCountry[]>, [typeId: Id]>(
      'api/Donations/GetAdhaSeasonalCountries?typeId={0}&languageId={language}',
    ),
  ),
  GetSeasonalProjectsAmount: get<unknown, [countryId: Id]>('api/Donation/GetSeasonalProjectsAmount?CountryId={0}'),

  GetSeasonalCampaignDetails: seasonal<SeasonalCampaignDetails, [{ campaignId: Id }]>(
    get('api/seasonal/getproductcategories?campaignId={0.campaignId}&languageId={language}', 'errorBody'),
  ),
  GetSeasonalCampaignProducts: seasonal<SeasonalProductGroup[], [SeasonalProductsQuery]>(
    listing(
      get<DataReply<SeasonalProductGroup[]>, [SeasonalProductsQuery]>(
        ({ searchText }) =>
          `api/seasonal/getproducts?campaignId={0.campaignId}&languageId={language}&categoryId={0.categoryId=null}&countryId={0.countryId=null}&sortOrder={0.sortOrder}${searchText ? '&searchText={0.searchText}' : ''}`,
        'errorBody',
      ),
    ),
  ),
};
