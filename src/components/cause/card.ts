import { itemIdOf, unitNameOf } from '../../domain/common/item';
import { type DonationKind, DonationType, donationTypes, isClosed, kindRow } from '../../domain/common/kinds';
import { type Portrait, portraitOf } from '../../domain/common/portrait';
import { canPayByInstalments, planFigures } from '../../domain/giving/instalments';
import { money } from '../../localization/money';
import { pick } from '../../localization/pick';
import { appStrings } from '../../localization/strings';
import { projectTypesPaidThroughID } from '../../services/paidThrough';
import type { DonationItem } from '../../services/records/catalogue';
import type { ColorName } from '../../theme/colors';

export const kindOf = (item: DonationItem): DonationKind => DonationType(item, item.IsPrivateProject);

/** The person's name, the number of a case, or the title in the donor's language. */
export function titleOf(item: DonationItem): string {
  const kind = kindOf(item);
  if (kind === donationTypes.sponsorship) return item.SponsoredName ?? '';
  if (kind === donationTypes.assistanceCase) return item.AssistanceCaseNumber ?? '';
  return pick(item, 'Title') ?? '';
}

const boundToNoCountry = new Set(['غير مشروطة', 'Unrestricted']);

/** Help that is bound to no country goes under this name, which has no flag. */
export const isBoundToCountry = (name: string | undefined): boolean => !boundToNoCountry.has(name ?? '');

/** Where the help goes, unless it goes wherever it is needed. */
export function placeOf(item: DonationItem) {
  const name = pick(item, 'ContryName');
  return name && isBoundToCountry(name) ? { name, id: item.ContryId ?? 0 } : undefined;
}

interface Tag {
  text: string;
  background: ColorName;
  color: ColorName;
}

export function tagsOf(item: DonationItem): Tag[] {
  const [background, color] = kindRow(kindOf(item))?.tag ?? (['Primary_200', 'Black'] as const);
  const isSponsorship = kindOf(item) === donationTypes.sponsorship;
  const { enableZakaa, orphanage } = appStrings.projects;
  const tags: Tag[] = [
    {
      text: item.EnableZakaa && !isSponsorship ? enableZakaa : '',
      background: 'Nuvelobrand_100',
      color: 'Nuvelobrand_700',
    },
    { text: item.TagAccountNameLevel1 ?? '', background, color },
    { text: item.TagCategoryTypeName ?? '', background: 'Natural_200', color: 'Black' },
    { text: item.IsFullCoverage && isSponsorship ? orphanage : '', background: 'Tertiary04_500', color: 'Black' },
  ];
  return tags.filter(({ text }, at) => text && text !== tags[at - 1]?.text);
}

const ORPHAN = 1;

export function pictureOf({ CategoryId, GenderShortForm, Age }: DonationItem): Portrait {
  const portrait = portraitOf(CategoryId, GenderShortForm, Age);
  return CategoryId === ORPHAN && GenderShortForm === 'M' ? { ...portrait, background: 'Light_Cyan' } : portrait;
}

export function hasProgress(item: DonationItem): boolean {
  const rule = kindRow(kindOf(item))?.cardProgress;
  return rule === 'always' || (rule === 'withTarget' && Boolean(item.TotalCost));
}

/** What has come in, and what is needed; nothing while one of them isn't known. */
export const fundingOf = ({ AmountPaid, AmountRemaining }: DonationItem) =>
  AmountPaid === undefined || AmountRemaining === undefined
    ? undefined
    : { paidAmount: AmountPaid, totalAmount: AmountPaid + AmountRemaining };

export const isComplete = (item: DonationItem): boolean => isClosed(kindOf(item), item.AmountRemaining);

interface CardAmount {
  caption?: string;
  amount: string;
  /** What a donor who pays by instalments gives first. */
  advance?: string;
}

/** What a donation of this kind costs; nothing where the donor sets the amount, or nobody knows it. */
export function amountOf(item: DonationItem, isCreateMirelCampaign = false): CardAmount | undefined {
  const kind = kindOf(item);
  const key = kindRow(kind)?.captions.card;
  const cost = item.DefaultAmount;
  if (!key || !cost) return undefined;

  const amount = money(cost);
  if (kind === donationTypes.privateProject && !isCreateMirelCampaign && canPayByInstalments(cost)) {
    return { amount, advance: money(planFigures(cost).deposit) + appStrings.projects.inadvance };
  }
  const unit = kindRow(kind)?.choice === 'units' ? unitNameOf(item) : '';
  const caption = appStrings.projects[key];
  return { caption: unit ? `${caption} / ${unit}` : caption, amount };
}

/** How a press on the button is known in reports; the button itself may ask for a campaign. */
export const buttonTitle = (item: DonationItem): string =>
  appStrings.projects[kindRow(kindOf(item))?.cardButton ?? 'donate'];

/** The id of an item that is looked at, for marketing: projects also tell which sort they are. */
export function viewedProductId(item: DonationItem): string {
  const id = `${item.PaidThroughId}-${itemIdOf(item)}`;
  return item.PaidThroughId === projectTypesPaidThroughID.contributionProject ? `${id}-${item.IsProject}` : id;
}
