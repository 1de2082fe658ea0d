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

const sectionIn = (texts: Texts, language: Language) =>
  Object.fromEntries(Object.entries(texts).map(([key, text]) => [key, inLanguage(text, language)]));

/** What stands under a name is put into the active language when it is first read: a start needs little of it. */
function switchable<Source extends object, Table extends object>(
  source: Source,
  read: (found: Source[keyof Source], language: Language) => unknown,
): Switchable<Table> {
  let active: Language = isRTL ? 'ar' : 'en';
  let ready: Partial<Record<keyof Source, unknown>> = {};
  const reader = {
    setLanguage(language: Language) {
      active = language;
      ready = {};
    },
  };
  for (const name of Object.keys(source) as (keyof Source)[]) {
    const get = () => {
      ready[name] ??= read(source[name], active);
      return ready[name];
    };
    Object.defineProperty(reader, name, { get, enumerable: true });
  }
  return reader as Switchable<Table>;
}

const supportNumber = settings.supportPhone.replace(/^974/, '');

const sections = {
  campain: { ...campain, ...unread.campain },
  addToBasket: {
    ...addToBasket,
    ...unread.addToBasket,
    // The English one ends with the "+" already.
    anErrorOcuured: withEnding(
      addToBasket.anErrorOcuured,
      settings.supportPhone,
      leftToRight(`+${settings.supportPhone}`),
    ),
  },
  projects: { ...projects, ...unread.projects },
  componentsStrings: { ...componentsStrings, ...unread.componentsStrings },
  donationDetails: { ...donationDetails, ...unread.donationDetails },
  bottomTabBar,
  UrgentProject: { ...UrgentProject, ...unread.UrgentProject },
  AllSections: { ...AllSections, ...unread.AllSections },
  authStrings: { ...authStrings, ...unread.authStrings },
  CartStrings: { ...CartStrings, ...unread.CartStrings, HV_phone: withEnding(CartStrings.HV_phone, supportNumber) },
  giftStrings,
  ProfileStrings: { ...ProfileStrings, ...unread.ProfileStrings },
  donorPages,
  ChangeEmailStrings: { ...ChangeEmailStrings, ...unread.ChangeEmailStrings },
  InstallemntStrings: { ...InstallemntStrings, ...unread.InstallemntStrings },
  CreateMirelStrings: { ...CreateMirelStrings, ...unread.CreateMirelStrings },
  CustomizedATTPermissionStrings: { ...CustomizedATTPermissionStrings, ...unread.CustomizedATTPermissionStrings },
  Recommendation: { ...Recommendation, ...unread.Recommendation },
  SiriOnboarding: { ...SiriOnboarding, ...unread.SiriOnboarding },
  kit,
  filter,
  search,
  season,
  notifications,
  stories,
  ownProjects,
  older,
  deductions,
  checkout,
  giving,
  seasonCampaigns,
  myGifts,
  start,
  places,
  sponsorships,
};
const flat = { ...legacy, ...unread.legacy, supportNumber: [supportNumber, supportNumber] as const };

type Sections = { readonly [Name in keyof typeof sections]: Read<(typeof sections)[Name]> };

function withEnding(
  [english, arabic]: readonly [string, string],
  ending: string,
  arabicEnding = ending,
): readonly [string, string] {
  return [english + ending, arabic + arabicEnding];
}

forceRTL(isRTL);
allowRTL(isRTL);

/** The app's texts by section and key, in the active language. */
export const appStrings: Switchable<Sections> = switchable(sections, sectionIn);

/** The flat texts of the older screens. */
export const legacyStrings: Switchable<Read<typeof flat>> = switchable(flat, inLanguage);

export function setLanguage(language: Language): void {
  appStrings.setLanguage(language);
  legacyStrings.setLanguage(language);
}
