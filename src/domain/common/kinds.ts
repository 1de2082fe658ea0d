import { appStrings } from '../../localization/strings';
import { projectTypesPaidThroughID } from '../../services/paidThrough';
import type { DonationItem, ProjectItem } from '../../services/records/catalogue';
import type { ColorName } from '../../theme/colors';

/** The kinds of donation, as routes number them. */
export enum donationTypes {
  privateProject = 1,
  contributionProject = 2,
  generalWithAmount = 3,
  general = 4,
  seasonal = 5,
  assistanceCase = 6,
  sponsorship = 7,
}

/** 0 is none that donors can give to. */
export type DonationKind = donationTypes | 0;

/** The kinds of donation, as cards number them: the last two of `donationTypes` change places. */
export enum projectTypes {
  privateProject = 1,
  contributionProject = 2,
  generalProjectWithAmount = 3,
  generalProject = 4,
  seasonalProject = 5,
  sponsorshipsProject = 6,
  urgentCases = 7,
}

type ProjectText = keyof typeof appStrings.projects;
type AboutText = ProjectText extends infer Key ? (Key extends `${infer Name}ProjTitle` ? Name : never) : never;

/** What the page of a cause shows between its title and its questions. */
export type PageSection =
  | 'appeal'
  | 'remainingUnits'
  | 'progress'
  | 'facts'
  | 'orphanage'
  | 'about'
  | 'timeline'
  | 'instalments'
  | 'moreInformation'
  | 'whatHappensNext';

export interface KindRow {
  projectType: projectTypes;
  /** Names in reports: of pages, of a press on a card, of a press on the donate bar. */
  reports: { page: string; card: string; bar?: string };
  label: ProjectText;
  /** Behind the label on the page of a cause. */
  labelColor: ColorName;
  /** The tag of a card, and its text. */
  tag: readonly [background: ColorName, text: ColorName];
  /** Text of the category beside the label. */
  categoryColor: ColorName;
  about: AboutText;
  question: keyof typeof appStrings.donationDetails;
  /** The field of the details record that the donate bar asks for. */
  amountField: 'Amount' | 'DefaultAmount' | 'RemainingAmount';
  /** How the donor sets the amount: all at once, freely, by a count of units, or month by month. */
  choice: 'whole' | 'free' | 'units' | 'monthly';
  /** Captions of the amount on a card, the donate bar, a form, the donation page, and a row of search results. */
  captions: {
    card?: ProjectText;
    bar?: ProjectText;
    form?: ProjectText;
    page: keyof typeof appStrings.addToBasket;
    row?: keyof typeof appStrings.componentsStrings;
  };
  /** The donate bar shows the amount beside its button. */
  barHasAmount: boolean;
  cardButton: ProjectText;
  /** A card shows progress always, never, or when the cause has a target. */
  cardProgress: 'always' | 'never' | 'withTarget';
  /** A cause of this kind takes no more donations once everything is collected. */
  closesWhenCollected: boolean;
  sections: readonly PageSection[];
}

const general = {
  label: 'generalDonation',
  labelColor: 'Tertiary03_100',
  tag: ['Tertiary03_100', 'Black'],
  categoryColor: 'Black',
  about: 'generalDonation',
  question: 'whatIsGeneral',
  cardButton: 'donate',
  cardProgress: 'withTarget',
  closesWhenCollected: false,
} as const;

const kinds: Readonly<Record<donationTypes, KindRow>> = {
  1: {
    projectType: projectTypes.privateProject,
    reports: { page: 'Private project', card: 'Private project', bar: 'Private project' },
    label: 'privateProject',
    labelColor: 'Secondary_200',
    tag: ['Primary_200', 'Primary_700'],
    categoryColor: 'Primary_700',
    about: 'private',
    question: 'whatIsPrivate',
    amountField: 'Amount',
    choice: 'whole',
    captions: { card: 'ProjectAmount', form: 'totalProjectAmount', page: 'TotalProjectAmount' },
    barHasAmount: true,
    cardButton: 'createProject',
    cardProgress: 'never',
    closesWhenCollected: false,
    sections: ['remainingUnits', 'facts', 'about', 'timeline', 'instalments'],
  },
  2: {
    projectType: projectTypes.contributionProject,
    reports: { page: 'Contribution project', card: 'Contribution Project' },
    label: 'contributionProject',
    labelColor: 'Secondary_200',
    tag: ['Secondary_200', 'Secondary_700'],
    categoryColor: 'Secondary_700',
    about: 'contrib',
    question: 'whatIsContributions',
    amountField: 'RemainingAmount',
    choice: 'free',
    captions: { page: 'RemainingAmount', row: 'remainingAmount' },
    barHasAmount: false,
    cardButton: 'donate',
    cardProgress: 'always',
    closesWhenCollected: true,
    sections: ['progress', 'facts', 'about', 'timeline'],
  },
  3: {
    ...general,
    projectType: projectTypes.generalProjectWithAmount,
    reports: {
      page: 'General donation fixed amount',
      card: 'General donation fixed amount',
      bar: 'General Donation with fixed amount',
    },
    amountField: 'DefaultAmount',
    choice: 'units',
    captions: { card: 'amount', bar: 'amount', form: 'amount', page: 'Amount' },
    barHasAmount: true,
    sections: ['progress', 'about'],
  },
  4: {
    ...general,
    projectType: projectTypes.generalProject,
    reports: { page: 'General donation', card: 'General donation' },
    amountField: 'RemainingAmount',
    choice: 'free',
    captions: { page: 'Amount', row: 'mealAmount' },
    barHasAmount: false,
    sections: ['about'],
  },
  5: {
    projectType: projectTypes.seasonalProject,
    reports: { page: 'Seasonal', card: 'Seasonal', bar: 'Seasonal donation' },
    label: 'generalDonation',
    labelColor: 'Tertiary01_100',
    tag: ['Tertiary01_100', 'Tertiary01_700'],
    categoryColor: 'Tertiary01_700',
    about: 'seasonal',
    question: 'whatIsSeasonal',
    amountField: 'DefaultAmount',
    choice: 'units',
    captions: { card: 'amount', form: 'mealAmount', page: 'Amount', row: 'remainingAmount' },
    barHasAmount: true,
    cardButton: 'donate',
    cardProgress: 'always',
    closesWhenCollected: false,
    sections: ['progress', 'facts', 'about'],
  },
  6: {
    projectType: projectTypes.urgentCases,
    reports: { page: 'Assistance cases', card: 'Assistance cases', bar: 'assistance case' },
    label: 'urgentCases',
    labelColor: 'Tertiary02_100',
    tag: ['Tertiary02_100', 'Tertiary02_700'],
    categoryColor: 'Tertiary02_700',
    about: 'humitarianCases',
    question: 'whatIsUrgent',
    amountField: 'RemainingAmount',
    choice: 'free',
    captions: { page: 'RemainingAmount', row: 'remainingAmount' },
    barHasAmount: true,
    cardButton: 'donate',
    cardProgress: 'always',
    closesWhenCollected: true,
    sections: ['progress', 'about'],
  },
  7: {
    projectType: projectTypes.sponsorshipsProject,
    reports: { page: 'Sponsorship', card: 'Sponsorship', bar: 'Sponsorship' },
    label: 'listSponsorships',
    labelColor: 'Tertiary04_100',
    tag: ['Tertiary04_100', 'Tertiary04_700'],
    categoryColor: 'Black',
    about: 'sponsorship',
    question: 'whatIsSponsorships',
    amountField: 'RemainingAmount',
    choice: 'monthly',
    captions: {
      card: 'AmountMonth',
      bar: 'amountByMonth',
      form: 'monthlyAmount',
      page: 'MontlyAmount',
      row: 'monthlyAmount',
    },
    barHasAmount: true,
    cardButton: 'sponsorMe',
    cardProgress: 'never',
    closesWhenCollected: false,
    sections: ['appeal', 'facts', 'orphanage', 'moreInformation', 'whatHappensNext'],
  },
};

/** The row of a kind; nothing for a number that names none. */
export const kindRow = (kind: DonationKind | undefined): KindRow | undefined => (kind ? kinds[kind] : undefined);

export const rowOfCard = (projectType: projectTypes | undefined) =>
  Object.values(kinds).find(row => row.projectType === projectType);

type Payable = Pick<DonationItem, 'PaidThroughId' | 'DefaultAmount'>;

/** The kind of a record. */
export function DonationType(item: Payable | null | undefined, isPrivate?: boolean): DonationKind {
  switch (item?.PaidThroughId) {
    case projectTypesPaidThroughID.sponsorshipsProject:
      return donationTypes.sponsorship;
    case projectTypesPaidThroughID.generalProject:
      return item.DefaultAmount ? donationTypes.generalWithAmount : donationTypes.general;
    case projectTypesPaidThroughID.contributionProject:
      return isPrivate ? donationTypes.privateProject : donationTypes.contributionProject;
    case projectTypesPaidThroughID.seasonalProject:
      return donationTypes.seasonal;
    case projectTypesPaidThroughID.urgentCases:
      return donationTypes.assistanceCase;
    default:
      return 0;
  }
}

export const findProjTypeByPaidThroughId = (item: Payable & { IsPrivateProject?: boolean }): projectTypes | undefined =>
  kindRow(DonationType(item, item.IsPrivateProject))?.projectType;

/** What the donate bar asks for. Of a sponsorship nothing has to remain: a month costs its amount. */
export function DonateAmount(item: ProjectItem, kind: DonationKind): number | undefined {
  const amount = item[kindRow(kind)?.amountField ?? 'RemainingAmount'];
  return kind === donationTypes.sponsorship ? amount || item.Amount : amount;
}

/** Fully funded, and closed by it. A cause that doesn't say what remains is open. */
export const isClosed = (kind: DonationKind, remaining: number | undefined): boolean =>
  remaining !== undefined && remaining <= 0 && Boolean(kindRow(kind)?.closesWhenCollected);

export const returnDonationNameType = (kind: DonationKind): string | undefined => kindRow(kind)?.reports.card;
export const ReturnCategory = (kind: DonationKind): string | undefined => kindRow(kind)?.reports.bar;

/** Label and colours of a kind on the page of a cause. */
export function renderProjectTypeHighlight(kind: DonationKind) {
  const row = kindRow(kind);
  return {
    title: row ? appStrings.projects[row.label] : '',
    backgroundColor: row?.labelColor ?? 'White',
    categoryColor: row?.categoryColor ?? 'Black',
  } as const;
}

export function getAmountPlaceholderText(projectType?: projectTypes): string {
  const caption = rowOfCard(projectType)?.captions.row;
  return caption ? appStrings.componentsStrings[caption] : '';
}

export function getAboutProjectType(kind: DonationKind): { title: string; desc: string } {
  const row = kindRow(kind);
  if (!row) return { title: '', desc: '' };
  return { title: appStrings.projects[`${row.about}ProjTitle`], desc: appStrings.projects[`${row.about}ProjDesc`] };
}
