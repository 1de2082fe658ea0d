import { allowRTL, forceRTL, isRTL } from '../platform/layoutDirection';
import { settings } from '../settings';
import { leftToRight } from './leftToRight';
import type { Texts } from './texts';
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
import { InstallemntStrings } from './texts/InstallemntStrings';
import { kit } from './texts/kit';
import { legacy } from './texts/legacy';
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

export type Language = 'en' | 'ar';
type Read<T extends Texts> = { readonly [Key in keyof T]: string };
type Switchable<Table> = Table & { setLanguage(language: Language): void };

/** Arabic falls back on English, never the other way round. */
const inLanguage = ([english, arabic]: Texts[string], language: Language) =>
  language === 'ar' ? (arabic ?? english) : english;

const textsIn = (texts: Texts, language: Language) =>
  Object.fromEntries(Object.entries(texts).map(([key, text]) => [key, inLanguage(text, language)]));

const supportNumber = settings.supportPhone.replace(/^974/, '');

/** Each is a function, so that its file is read when a text of it first is: a start needs few. */
const sections = {
  campain: () => campain,
  addToBasket: () => ({
    ...addToBasket,
    // The English one ends with the "+" already.
    anErrorOcuured: withEnding(
      addToBasket.anErrorOcuured,
      settings.supportPhone,
      leftToRight(`+${settings.supportPhone}`),
    ),
  }),
  projects: () => projects,
  componentsStrings: () => componentsStrings,
  donationDetails: () => donationDetails,
  bottomTabBar: () => bottomTabBar,
  UrgentProject: () => UrgentProject,
  AllSections: () => AllSections,
  authStrings: () => authStrings,
  CartStrings: () => ({ ...CartStrings, HV_phone: withEnding(CartStrings.HV_phone, supportNumber) }),
  giftStrings: () => giftStrings,
  ProfileStrings: () => ProfileStrings,
  donorPages: () => donorPages,
  ChangeEmailStrings: () => ChangeEmailStrings,
  InstallemntStrings: () => InstallemntStrings,
  CreateMirelStrings: () => CreateMirelStrings,
  CustomizedATTPermissionStrings: () => CustomizedATTPermissionStrings,
  Recommendation: () => Recommendation,
  SiriOnboarding: () => SiriOnboarding,
  kit: () => kit,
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

const flat = { ...legacy, ...unread.legacy, supportNumber: [supportNumber, supportNumber] as const };

type Unread<Name> = Name extends keyof typeof unread ? Read<(typeof unread)[Name]> : unknown;
type Sections = { readonly [Name in keyof typeof sections]: Read<ReturnType<(typeof sections)[Name]>> & Unread<Name> };

function withEnding(
  [english, arabic]: readonly [string, string],
  ending: string,
  arabicEnding = ending,
): readonly [string, string] {
  return [english + ending, arabic + arabicEnding];
}

forceRTL(isRTL);
allowRTL(isRTL);

const language: Language = isRTL ? 'ar' : 'en';

function createSections(): Switchable<Sections> {
  let active = language;
  let ready: Partial<Record<string, object>> = {};
  const table = {
    setLanguage(other: Language) {
      active = other;
      ready = {};
    },
  };
  for (const [name, textsOf] of Object.entries(sections))
    Object.defineProperty(table, name, {
      get: () => (ready[name] ??= textsIn({ ...textsOf(), ...(unread as Record<string, Texts>)[name] }, active)),
      enumerable: true,
    });
  return table as Switchable<Sections>;
}

/** The app's texts by section and key, in the active language. */
export const appStrings = createSections();

/** The flat texts of the older screens. */
export const legacyStrings = {
  ...textsIn(flat, language),
  setLanguage: (other: Language) => void Object.assign(legacyStrings, textsIn(flat, other)),
} as Switchable<Read<typeof flat>>;

export function setLanguage(other: Language): void {
  appStrings.setLanguage(other);
  legacyStrings.setLanguage(other);
}
