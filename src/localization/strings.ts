/*
 * Gathers the text modules into one table, `appStrings`, whose sections are made on first read. A
 * read calls the section's function, lets `textsIn` pick one language from each pair, and keeps
 * the result until the language changes. `setLanguage` drops everything kept; `followLanguage`
 * calls it once at load and again with each change. A section or text that was taken out earlier
 * stays in its old language, so read through `appStrings` each time.
 */
import { settings } from '../settings';
import { leftToRight } from './leftToRight';
import { followLanguage, type Language, type Read, type Switchable, supportNumber, textsIn } from './texts';
import { AllSections } from './texts/AllSections';
import { addToBasket } from './texts/addToBasket';
import { authStrings } from './texts/authStrings';
import { bottomTabBar } from './texts/bottomTabBar';
import { CartStrings } from './texts/CartStrings';
import { ChangeEmailStrings } from './texts/ChangeEmailStrings';
import { CreateMirelStrings } from './texts/CreateMirelStrings';
import { CustomizedATTPermissionStrings } from './texts/CustomizedATTPermissionStrings';
import { campain } from './texts/campain';
import { checkout } from './texts/checkout';
import { componentsStrings } from './texts/componentsStrings';
import { deductions } from './texts/deductions';
import { donationDetails } from './texts/donationDetails';
import { donorPages } from './texts/donorPages';
import { filter } from './texts/filter';
import { giftStrings } from './texts/giftStrings';
import { giving } from './texts/giving';
import { home } from './texts/home';
import { InstallemntStrings } from './texts/InstallemntStrings';
import { kit } from './texts/kit';
import { myGifts } from './texts/myGifts';
import { notifications } from './texts/notifications';
import { older } from './texts/older';
import { ownProjects } from './texts/ownProjects';
import { ProfileStrings } from './texts/ProfileStrings';
import { places } from './texts/places';
import { projects } from './texts/projects';
import { Recommendation } from './texts/Recommendation';
import { SiriOnboarding } from './texts/SiriOnboarding';
import { search } from './texts/search';
import { season } from './texts/season';
import { seasonCampaigns } from './texts/seasonCampaigns';
import { sponsorships } from './texts/sponsorships';
import { start } from './texts/start';
import { stories } from './texts/stories';
import { UrgentProject } from './texts/UrgentProject';
import { unread } from './texts/unread';

/**
 * Each is a function, so that its file is read when a text of it first is: a start needs few. What no page shows lies
 * under the others, so that it hides no new text.
 */
const sections = {
  campain: () => ({ ...unread.campain, ...campain }),
  // The override stands after both spreads, or the text without its number would win. The Arabic
  // ending is wrapped so that the plus sign stays in front of the digits.
  addToBasket: () => ({
    ...unread.addToBasket,
    ...addToBasket,
    // The English one ends with the "+" already.
    anErrorOcuured: withEnding(
      addToBasket.anErrorOcuured,
      settings.supportPhone,
      leftToRight(`+${settings.supportPhone}`),
    ),
  }),
  projects: () => ({ ...unread.projects, ...projects }),
  componentsStrings: () => ({ ...unread.componentsStrings, ...componentsStrings }),
  donationDetails: () => ({ ...unread.donationDetails, ...donationDetails }),
  bottomTabBar: () => bottomTabBar,
  UrgentProject: () => ({ ...unread.UrgentProject, ...UrgentProject }),
  AllSections: () => ({ ...unread.AllSections, ...AllSections }),
  authStrings: () => ({ ...unread.authStrings, ...authStrings }),
  // `supportNumber` has lost a leading 974, so a setting of 97412345 ends this text with 12345, in
  // both languages alike.
  CartStrings: () => ({
    ...unread.CartStrings,
    ...CartStrings,
    HV_phone: withEnding(CartStrings.HV_phone, supportNumber),
  }),
  giftStrings: () => giftStrings,
  ProfileStrings: () => ({ ...unread.ProfileStrings, ...ProfileStrings }),
  donorPages: () => donorPages,
  ChangeEmailStrings: () => ({ ...unread.ChangeEmailStrings, ...ChangeEmailStrings }),
  InstallemntStrings: () => ({ ...unread.InstallemntStrings, ...InstallemntStrings }),
  CreateMirelStrings: () => ({ ...unread.CreateMirelStrings, ...CreateMirelStrings }),
  CustomizedATTPermissionStrings: () => ({
    ...unread.CustomizedATTPermissionStrings,
    ...CustomizedATTPermissionStrings,
  }),
  Recommendation: () => ({ ...unread.Recommendation, ...Recommendation }),
  SiriOnboarding: () => ({ ...unread.SiriOnboarding, ...SiriOnboarding }),
  kit: () => kit,
  home: () => home,
  filter: () => filter,
  search: () => search,
  season: () => season,
  notifications: () => notifications,
  stories: () => stories,
  ownProjects: () => ownProjects,
  older: () => older,
  deductions: () => deductions,
  checkout: () => checkout,
  giving: () => giving,
  seasonCampaigns: () => seasonCampaigns,
  myGifts: () => myGifts,
  start: () => start,
  places: () => places,
  sponsorships: () => sponsorships,
};

/**
 * Derived from `sections`: a function added there gives `appStrings` a typed section with the same
 * keys, each read as a plain string.
 */
type Sections = { readonly [Name in keyof typeof sections]: Read<ReturnType<(typeof sections)[Name]>> };

/**
 * Adds an ending to both texts of a pair, the same one unless an Arabic ending is given. The type
 * asks for two strings, so a pair with a missing text can't be passed.
 */
function withEnding(
  [english, arabic]: readonly [string, string],
  ending: string,
  arabicEnding = ending,
): readonly [string, string] {
  // Nothing is put between the two, so a space has to be part of the text or the ending.
  return [english + ending, arabic + arabicEnding];
}

/**
 * Both variables start unset. Reading a section before the first `setLanguage` would throw, which
 * is why `followLanguage` is called right after the table is made.
 */
function createSections(): Switchable<Sections> {
  let active: Language;
  let ready: Partial<Record<string, object>>;
  const table = {
    // Uses the closure and not `this`, so it can be handed over as a bare function. Sections
    // aren't rebuilt here, but at their next read.
    setLanguage(other: Language) {
      active = other;
      ready = {};
    },
  };
  // Only lists the functions; none of them runs yet.
  for (const [name, textsOf] of Object.entries(sections))
    Object.defineProperty(table, name, {
      // After a change to Arabic, the first read of `home` builds it and the second returns the
      // same object. Being enumerable, sections also appear in a spread, which builds them all.
      get: () => (ready[name] ??= textsIn(textsOf(), active)),
      enumerable: true,
    });
  // The compiler can't follow properties added by `defineProperty`, hence the cast.
  return table as Switchable<Sections>;
}

/** The app's texts by section and key, in the active language. */
export const appStrings = createSections();

// Calls back at once with the current language, so the table is readable as soon as this module
// has loaded.
followLanguage(appStrings.setLanguage);
