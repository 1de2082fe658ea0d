import { NEWEST_CHECKOUT } from '../service/data/history';
import { CAMPAIGN, tiles } from '../service/data/tiles';
import { appClient, sessionOf } from '../service/testClient';
import { donationTypes, getAboutProjectType } from '../src/domain/common/kinds';
import type { giftRoutes, routes, tabs } from '../src/router/routes';
import type { SessionValues } from '../src/services/session';
import type { ParamsOf } from '../src/store/ports';

type Table = typeof routes & typeof tabs & typeof giftRoutes;
type Needy = { [Name in keyof Table]: [] extends ParamsOf<Name> ? never : Name }[keyof Table];

/** A route that can't be opened without parameters has to be here; any other may. */
type Openings = { [Name in Needy]: ParamsOf<Name>[0] } & { [Name in keyof Table]?: ParamsOf<Name>[0] };

/** What a page needs and the service doesn't have: then the test is wrong, not the page. */
function known<Value>(value: Value): NonNullable<Value> {
  if (value === null || value === undefined) throw new Error('The stand-in service has changed');
  return value;
}

/** The app's own client, for the donor that the service knows. */
async function clientAt(address: string, isRTL: boolean) {
  const values: SessionValues = {};
  const { api, shakeHands } = appClient(address, sessionOf(values), { isRTL });
  await shakeHands();
  const { Token: token, DonorId: donorId } = known((await api.usernameLogin('amal', 'Amal-2024!'))?.Data);
  Object.assign(values, { token, donorId });
  return api;
}

/** What donors bring along to each page. */
export async function openingsAt(address: string, isRTL: boolean): Promise<Openings> {
  const api = await clientAt(address, isRTL);
  const tile = async ({ id }: { id: number }) => known(await api.GetDonationIconDetails(id));
  const category = await tile(tiles.projects);
  const [shared, privately] = known(category.SubDonationCategoryItem).map(known);
  const campaign = known((await api.GetCampaignsWithDefulats(701))?.[0]);
  const searchText = isRTL ? 'بئر' : 'well';
  const found = known(await api.getGeneralDonationSearchTabs(searchText));
  const foundCategory = known(found.Data?.[0]);
  const item = known(foundCategory.donationsResult?.[0]);
  const project = known(await api.GetDonationDetails(45001, 4, true, 101));
  const quick = known(await api.CampaignFastDonationDetails({ CampaignId: 701 }));
  const convoy = known(await api.GetConvoys(tiles.convoys.id));
  const convoys = await tile(tiles.convoys);
  const otherApp = known((await api.GatOtherApps())?.Data?.[0]);
  const title = isRTL ? 'المشاريع' : 'Projects';
  const country = { countryId: 101, countryName: isRTL ? 'بنغلاديش' : 'Bangladesh' };
  const phone = { mobile: '33123456', countryCode: '974' };
  const account = { username: 'noor', password: 'Noor-2024!' };

  const payment = known((await api.GetDonationHistory())?.Data?.[0]);
  const ownProject = known((await api.GetDonorPrivateProjects(1))?.Data?.[0]);
  const deduction = known((await api.GetDonorSponsorShipsMonthlyPayment(-1))?.[0]);
  const giftAccount = known((await api.generalGiftAccounts())?.Data?.[0]);
  const gift = known((await api.FectchDonorGiftSummary())?.data?.RecievedGifts[0]);
  const { ProjectId: projectId } = known((await api.GetDonorMirel())?.Data?.[0]);
  const ownCampaign = known((await api.GetMirelDetails(projectId))?.Data?.Project);
  const sponsored = known((await api.GetDonorSponsorShipWithAmount())?.[0]);

  return {
    WebView: { title, url: `${address}${isRTL ? 'ar' : 'en'}/qa/donorprofile/donationtermsandconditions` },
    Campaigns: { item: campaign },
    SubCategory: { item: await tile(tiles.cases) },
    CampaignCauses: { item: campaign },
    AdsSplash: { firstTimeAd: false, Duration: 60, MobileImageFullUrl: known(campaign.ImageBannerUrlAr) },

    ProjectCardsPage: { title, category: known(shared), privateCategoryData: privately },
    ProjectCardsPage2: { title, category: await tile(tiles.mirel), isMirel: true },
    PrivateProjectCards: { title, category: known(privately) },
    Projects: { title, category: known(shared) },
    Project: { item },
    DonationDetails: { item: { ItemId: 80002, PaidThroughId: 1, CountryId: 111, IsPrivateProject: false } },
    ProjectTypeDescriptionModal: { title, description: getAboutProjectType(donationTypes.privateProject).desc },
    SearchResult: { title, typeId: 2 },
    SelectDonationScreen: { category: await tile(tiles.newMirel) },
    CampaignCausesList: { item: campaign },
    ProjectFAQ: { faqArray: project.FAQ },

    CustomFastDonation: { campaign: quick },
    AddToBasket: { DonationType: donationTypes.privateProject, item },
    AmountComponent: { amount: 500, type: 1 },
    SadakaAddToBasket: { item: await tile(tiles.waterSadaqa) },
    PeriodicSadakaAddToBasket: { item: await tile(tiles.fridaySadaqa) },
    DonationPackageDetails: { list: known(quick.FastDonationPackages?.[0]), customPackage: true, campaign: quick },
    Installement: { project },
    InstallementAddToBasket: { project, numberOfMonth: 6, AdvancePayemnt: 1500, projectAmount: 9000 },
    FastDonationModal: { item: { ...item, IsProject: 1, IsNew: 0 } },
    CustomInstallement: { project },

    ChoosePayementMethod: { amount: 100, ids: '', withDetails: false },
    DonationInvoice: { item: { ReceiptId: NEWEST_CHECKOUT, PayementType: '1', amount: '50' } },
    OrderHomeCollector: { amount: 1500 },
    OrderCollector: {
      ...{ requestorName: 'Noor', donationsData: '1', phoneNumber: phone.mobile },
      ...{ zone: '61', street: '840', buildingNo: '12', unitNo: '3' },
    },

    LoginMainPage: { isSkip: true, amount: 100 },
    OtpAuth: phone,
    EmailOtpAuth: { email: 'noor@example.org' },
    CompleteDataStep2: account,
    CompleteDataStep3: { ...account, fullname: 'Noor', email: 'noor@example.org', countryId: 101 },
    CompleteDataAfterSignupMobile: { fullname: 'Noor', ExternalOrganizationId: '1', AccountType: 2 },

    SingleApp: { item: otherApp },
    DonorPaymentDetailsPage: { item: payment },
    EmailSentSuccess: { newEmail: 'noor@example.org' },
    PhoneNumberChangedSuccess: phone,

    sponsershipPayInAdvance: { sponsoredItem: sponsored },
    sponsershipNeeds: { sponsoredItem: sponsored },
    latePayementSponsorship: { items: [sponsored] },
    GiftPayementSposnsorship: { items: [sponsored] },
    sponsershipDetails: { item: sponsored },

    MyDeductionsDetails: { item: deduction },
    MyProjectDetails: {
      item: { ...ownProject, ProjectPhasesCount: 4, ProjectCurrentPhase: 2, ProjectCurrentPhaseName: title },
      isMyProject: true,
    },
    ProjectDetailsTabs: { item: ownProject, isMyProject: true },

    SendGiftDonation: { item: giftAccount },
    GiftDetails: { giftId: gift.GiftId },

    CreateMirel: { item: project },
    FeMirelEditCampaign: { projectId },
    MyFeMirelProjectDetails: { projectId },
    AddToBasketMirel: { campaign: ownCampaign },

    ZakatPage: { item: await tile(tiles.zakat) },
    EftarPage: { item: await tile(tiles.iftar) },
    SeasonalCampaigns: { item: await tile(tiles.sacrifice) },
    BannerCampaignTheme: { item: await tile(tiles.bannerCampaign) },
    GeneralSpecificDonation: { item: await tile(tiles.fund) },
    SeasonCompaign: { campaignId: CAMPAIGN.products },
    SeasonCompaignSearchResults: { searchText, comapignDetails: { campaignId: CAMPAIGN.products } },
    TenXten: { item: await tile(tiles.tenDays) },
    TenXTenRamadan: { item: await tile(tiles.lastTen) },
    Taraweeh: { item: await tile(tiles.taraweeh) },
    Convoys: { item: convoys },
    ConvoysList: { item: known(convoy.ConvoyCollectionStatisticsList?.[0]), icon: convoys },
    ConvoysAddToBasket: { convoyDetails: convoy },
    ConvoysInformation: { convoy, item: convoys },

    SearchResults: { searchText },
    SearchResultsByCategory: { searchText, tabItem: foundCategory, countries: found.Countries },
    SearchFilter: { navigateTo: 'SearchResults' },
    CountrySearchResults: country,
    CountryWithTextSearchResults: { ...country, searchText },
    SearchTextCountry: country,
  };
}
