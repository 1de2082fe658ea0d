/*
 * Supplies what the app shows on opening: the start page in one large response, and routes that
 * fetch some of its parts again on their own. Most content comes from fixed data lists, put into
 * the requested language; urgent projects and classifications are drawn from the items in the
 * state. The advert, the sections and the campaign records are made by the same functions in both
 * cases, so a change to one reaches both.
 */
import type { Ask, Routes } from '../ask.ts';
import { campaigns, shortcuts, stories, suggestions, trends } from '../data/campaigns.ts';
import { countries, countryOf, fieldCountries, UNRESTRICTED } from '../data/countries.ts';
import { homeSections } from '../data/home.ts';
import { PAID_THROUGH, pictureAddress } from '../data/items.ts';
import { type Language, say } from '../language.ts';
import { campaignRecord } from '../records/campaigns.ts';
import { itemCard } from '../records/items.ts';
import { sectionRecords } from '../records/tiles.ts';
import { find } from '../state/catalogue.ts';

/**
 * The same for each request, which is why the texts carry both languages instead of being chosen
 * by one. The two Must_Update switches for the platforms are text, '0', not numbers or booleans.
 */
const generalData = {
  GeneralCountryId: UNRESTRICTED,
  MaxGuestDonationAmount: 10000,
  pageInsideHv: true,
  HV_Biometric_Login: true,
  ThirdpLogin_HV: true,
  AppleReviewHV: false,
  AppleReviewVersionHV: '',
  showSiriOnboard: true,
  HV_About_Ar: '@/ar/about',
  HV_About_En: '@/en/about',
  HV_Governance_Ar: '@/ar/governance',
  HV_Governance_En: '@/en/governance',
  HV_Terms_Ar: '@/ar/terms',
  HV_Terms_En: '@/en/terms',
  HV_IOS_Mobile_Must_Update: '0',
  HV_Android_Mobile_Must_Update: '0',
  HV_Mobile_Must_Update_Title_Ar: 'إصدار جديد',
  HV_Mobile_Must_Update_Title_En: 'A new version',
  HV_Mobile_Must_Update_Message_Ar: 'حدّث التطبيق لتواصل عطاءك.',
  HV_Mobile_Must_Update_Message_En: 'Please update the app to go on giving.',
};

/**
 * The language only picks the picture, so one must exist for each language the app offers. The
 * start page and the AdsPopUp route both send this advert.
 */
const advert = (language: Language) => ({
  StoryId: 22801,
  MobileImageFullUrl: `@/pictures/tall-ramadan-${language}.png`,
  Url: 'halvera://pageByTabIndex/515',
  IsSplashScreen: true,
  Duration: 4,
});

/**
 * The picture name is put together from scene and storyId, so a new shortcut needs a picture of
 * that name. A shortcut that does not say whether it is new counts as not new.
 */
const suggestedLinks = (language: Language) =>
  shortcuts.map(({ storyId, title, scene, link, isNew }) => ({
    StoryId: storyId,
    Title: say(title, language),
    Url: link,
    ImageFullUrl: `@/pictures/tile-${scene}-${storyId}.png`,
    IsNew: isNew ?? false,
  }));

/**
 * Looks among projects only, with almostDone set and mirel excluded by false, and keeps the first
 * twelve in the order that find gives. IsProject is added to the ordinary item card.
 */
const urgentProjects = (ask: Ask, language: Language) =>
  find(ask.state.items, { paidThroughIds: [PAID_THROUGH.project], almostDone: true, mirel: false, sort: 2 })
    .slice(0, 12)
    .map(item => ({ ...itemCard(item, language), IsProject: true }));

/**
 * The current time is passed in from the state rather than read from the system clock, so the
 * sections follow the same clock as the other handlers.
 */
const sections = (ask: Ask, language: Language) =>
  sectionRecords(homeSections, ask.state.items, language, ask.state.now());

/**
 * One languageId governs the whole page. The countries start with the unrestricted entry, ahead of
 * those with field work, and each carries its English name besides the translated one. KafalaData,
 * PopupData and MobileHomeImage are sent as empty objects, so a reader finds the keys but nothing
 * in them.
 */
function homePage(ask: Ask) {
  const language = ask.language('languageId');
  return {
    AppInitialInfo: {
      Data: {
        GeneralData: generalData,
        KafalaData: {},
        PopupData: {},
        MobileHomeImage: {},
        countries: [countryOf(UNRESTRICTED), ...fieldCountries].map(({ id, name }) => ({
          CountryID: id,
          CountryName: say(name, language),
          CountryNameEn: name[1],
        })),
      },
    },
    SuggestedLinks: suggestedLinks(language),
    UrgentHelpProjects: urgentProjects(ask, language),
    CampaignsAndNewsWithDefulats: campaigns.map(campaign => campaignRecord(campaign, language)),
    DonationClassifications: sections(ask, language),
    AutoCompleteSuggestions: suggestions.map(title => ({ Title: say(title, language) })),
    TrendSuggestions: trends.map(({ title, link }) => ({ Title: say(title, language), Url: link })),
    AdsPopUp: advert(language),
  };
}

const feed = (ask: Ask) => {
  // The parameter is read under exactly this spelling; languageId has no effect here.
  const language = ask.language('LangaugeId');
  const wanted = ask.number('storyId');
  // Story number 0 keeps them all, another number leaves that story or an empty list. Names and
  // descriptions go out in both languages, while the film address and the button follow the
  // requested one. A missing picture, film, link or button becomes an empty text, so the fields
  // are there for each story.
  return stories
    .filter(({ id }) => !wanted || id === wanted)
    .map(({ id, scene, countryId, name, text, hasFilm, link, button }) => ({
      StoryId: id,
      ArName: name[0],
      EnName: name[1],
      ImageBannerUrlAr: scene ? pictureAddress({ scene, countryId, picture: id }) : '',
      ImageBannerUrlEn: '',
      VideoUrl: hasFilm ? `@/${language}/film?v=${id}` : '',
      DescriptionAr: text[0],
      DescriptionEn: text[1],
      LinkUrl: link ?? '',
      ButtonText: button ? say(button, language) : '',
    }));
};

/**
 * Both country routes leave out countries without a calling code, so they offer the same choice,
 * one with codes and one with names. The latest feed number is simply how many stories there are,
 * so it grows only when one is added to the list.
 */
export const startRoutes: Routes = {
  'GET api/donation/GetHVAppHomePageInfo': homePage,
  'GET api/Donation/AdsPopUp': ask => advert(ask.language('languageId')),
  'GET api/MobileDevice/IsAppInTest': () => false,
  'GET api/Donation/GetDonationClassifications': ask => sections(ask, ask.language('languageId')),
  'GET api/MobileDevice/GetCampaignsAndNewsWithDefulats': ask => {
    // As in the feed, 0 means no choice and gives all campaigns. The language is read from
    // LangaugeId here, though the start page takes it from languageId for the same records.
    const wanted = ask.number('campaignId');
    return campaigns
      .filter(({ id }) => !wanted || id === wanted)
      .map(entry => campaignRecord(entry, ask.language('LangaugeId')));
  },
  'GET api/MobileDevice/GetLatestGoodnessFeedNumber': () => ({ IsSuccess: true, Data: stories.length }),
  'GET api/MobileDevice/GetGoodnessFeed': feed,
  'GET api/search/getactivecountries': () =>
    countries
      .filter(({ callingCode }) => callingCode)
      .map(({ id, callingCode }) => ({ CountryId: id, CallingCode: callingCode })),
  'GET api/HelpApp/GetCountries': ask => ({
    Success: true,
    Data: countries
      .filter(({ callingCode }) => callingCode)
      .map(({ id, name }) => ({ CountryId: id, Name: say(name, ask.language('languageId')) })),
  }),
};
