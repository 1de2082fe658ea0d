/*
 * Turns a fixed table of menu entries into the sections and rows that the profile tab shows. The
 * table holds keys of texts, not the texts themselves, and `profileMenu` looks them up at each
 * call, together with the donor's figures and the callbacks it is given. An entry's target is
 * either a route or the name of a callback, and that decides whether its row opens a page or runs
 * a function. Hidden rows stay in the result, marked as such, for `inSight` to take out.
 */
import type { IconName } from '../../assets/icons';
import { money } from '../../localization/money';
import { appStrings } from '../../localization/strings';
import type { DonorProfile } from '../../services/records/profile';
import type { ColorName } from '../../theme/colors';
import type { Count, MenuSection, PlainRoute } from './menu';

/**
 * Taking the keys from the strings themselves makes a misspelt text key in the table a compile
 * error.
 */
type Text = keyof typeof appStrings.ProfileStrings;

/** What the menu does beside opening pages. */
type Deeds = Record<'openAnnualReport' | 'rateApp' | 'shareApp' | 'signOut', () => void>;

/**
 * The position carries the meaning: title and subtitle are both text keys, so swapping them still
 * compiles. `inPlace` reads the type of the target by its index, 4, which has to follow if the
 * order changes.
 */
type Entry = readonly [
  title: Text,
  subtitle: Text | undefined,
  icon: IconName,
  ground: ColorName,
  goes: PlainRoute | keyof Deeds,
  figure?: Figure,
];

/**
 * The looks are those of `MenuSection`, but title and rows are still keys here, to be resolved by
 * `profileMenu`.
 */
interface Entries extends Pick<MenuSection, 'look'> {
  title?: Text;
  /** A guest signs in first. */
  isDonors?: true;
  rows: readonly Entry[];
}

/** What the donor's figures count. */
const units = {
  LastMonthDonorPayments: 'lastMonthdonation',
  SponsoredCount: 'sponsorships',
  ProjectsCount: 'privateProject',
  DeductionsCount: 'DeductionsCount',
} as const satisfies { [Figure in keyof DonorProfile]?: Text };

/**
 * Derived from `units`, so a new figure needs its unit there before an entry can use it.
 */
type Figure = keyof typeof units;

/**
 * Last month's payments are an amount and are written as money; the other figures are plain
 * counts, where a missing one reads "0".
 */
const countOf = (profile: DonorProfile, figure: Figure): Count => ({
  figure: figure === 'LastMonthDonorPayments' ? money(profile[figure]) : String(profile[figure] ?? 0),
  unit: appStrings.ProfileStrings[units[figure]],
});

/**
 * Sections and rows appear in the order they have here. A sixth element asks for a figure on the
 * row, as with the receipts.
 */
const menu: readonly Entries[] = [
  {
    title: 'MyReports',
    isDonors: true,
    rows: [
      ['MyReports', 'ReportDetails', 'document', 'Secondary_100', 'MyReports'],
      ['AnualReports', 'AnualReportsDetails', 'calendar', 'Secondary_100', 'openAnnualReport'],
    ],
  },
  {
    title: 'MyDonations',
    isDonors: true,
    look: 'tiles',
    rows: [
      ['MyReceipt', 'MyReceiptDescription', 'receipt', 'Primary_100', 'DonationHistory', 'LastMonthDonorPayments'],
      ['MYSPONSORSHIPS', 'MYSPONSORSHIPS_Description', 'child', 'Tertiary02_100', 'mySponsership', 'SponsoredCount'],
      ['myProject', 'myProjectDescription', 'building', 'Tertiary03_100', 'MyProjects', 'ProjectsCount'],
      [
        'periodicDonation',
        'periodicDonationDescription',
        'repeat',
        'Tertiary04_100',
        'MyDeductionsPage',
        'DeductionsCount',
      ],
    ],
  },
  {
    title: 'initiatives',
    isDonors: true,
    rows: [
      ['MyMirel', 'MyMirelDescription', 'heart', 'Primary_100', 'MyFeMirelCampaigns'],
      ['MyGift', 'MyGiftDescription', 'gift', 'Tertiary01_100', 'GiftSummaryPage'],
      ['alTavrin', 'altavrinDescription', 'trophy', 'Tertiary04_100', 'TavrinProfile'],
    ],
  },
  {
    title: 'OtherLink',
    look: 'aside',
    rows: [
      ['OurApplication', 'OurApplicationDescription', 'grid', 'White', 'OtherAppsPage'],
      ['AboutHV', 'AboutHVDescription', 'info', 'White', 'aboutUs'],
      ['RateApp', 'RateAppDescription', 'star', 'White', 'rateApp'],
      ['Share', 'ShareDescription', 'share', 'White', 'shareApp'],
    ],
  },
  {
    title: 'Settingsupport',
    look: 'aside',
    rows: [
      ['Settings', 'SettingsupportDesc', 'settings', 'White', 'Settings'],
      ['CUSTOMERSERVICES', 'CUSTOMERSERVICESDesc', 'message', 'White', 'CustomerServices'],
    ],
  },
  { rows: [['LOGOUT', undefined, 'logout', 'Primary_100', 'signOut']] },
];

/**
 * These run a callback without leading to a page. `openAnnualReport` is a callback too but isn't
 * listed, so its row doesn't get `staysHere`.
 */
const inPlace: ReadonlySet<Entry[4]> = new Set(['rateApp', 'shareApp', 'signOut']);

/** All that the profile tab leads to. The donor's figures stand there once the profile does. */
export function profileMenu(profile: DonorProfile | null, isDonor: boolean, deeds: Deeds): MenuSection[] {
  const texts = appStrings.ProfileStrings;
  // `goes in deeds` tells the two kinds of target apart at run time, so `deeds` must really hold
  // each of its keys: an absent one would be passed on as a route. For a guest the row for signing
  // out is hidden, and as it is alone in its section, `inSight` then drops that section whole. A
  // row has no count until the profile is there.
  return menu.map(({ title, look, isDonors, rows }) => ({
    title: title && texts[title],
    look,
    rows: rows.map(([name, subtitle, icon, ground, goes, figure]) => ({
      title: texts[name],
      subtitle: subtitle && texts[subtitle],
      icon,
      ground,
      isDonors,
      isHidden: goes === 'signOut' && !isDonor,
      count: profile && figure ? countOf(profile, figure) : undefined,
      staysHere: inPlace.has(goes),
      ...(goes in deeds ? { onPress: deeds[goes as keyof Deeds] } : { opens: goes as PlainRoute }),
    })),
  }));
}
