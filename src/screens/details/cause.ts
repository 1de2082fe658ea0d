import { countryIdOf, itemIdOf } from '../../domain/common/item';
import { type DonationKind, donationTypes, kindRow, type PageSection } from '../../domain/common/kinds';
import { genderOf, type Portrait, portraitOf } from '../../domain/common/portrait';
import { canPayByInstalments } from '../../domain/giving/instalments';
import type { DonationItem, ProjectItem } from '../../services/records/catalogue';
import type { Id } from '../../services/records/replies';

/** The row of a list, or what a link tells, from which the page of a cause was opened. */
export type ListingItem = Omit<
  Partial<DonationItem>,
  'ItemId' | 'PaidForId' | 'PaidThroughId' | 'CountryId' | 'MotivatorID'
> & {
  ItemId?: Id;
  PaidForId?: Id;
  PaidThroughId?: Id;
  CountryId?: Id;
  MotivatorID?: Id;
};

/** What the service wants to know of a cause; two pages with the same answer show the same one. */
export const requestFor = (item: ListingItem, campaignId?: Id) =>
  [
    itemIdOf(item) ?? 0,
    item.PaidThroughId ?? 0,
    !item.IsPrivateProject,
    countryIdOf(item) ?? null,
    campaignId || 0,
    item.CAID ?? null,
  ] as const;

export const motivatorOf = ({ MotivatorID }: ListingItem): number | undefined =>
  Number.parseInt(String(MotivatorID), 10) || undefined;

export type Section = 'honour' | 'basics' | PageSection | 'questions';

const conditions: Partial<Record<Section, (record: ProjectItem, kind: DonationKind) => unknown>> = {
  honour: record => record.IsMirel,
  progress: (record, kind) => kind !== donationTypes.generalWithAmount || (record.DefaultAmount && record.Amount),
  orphanage: record => record.IsFullCoverage,
  instalments: record => canPayByInstalments(record.Amount),
  moreInformation: record => record.MoreInformations?.length,
  whatHappensNext: record => record.WhatHappensNext?.length,
  questions: record => record.FAQ?.length,
};

/** The blocks of a cause's page, from top to bottom. */
export const sectionsOf = (record: ProjectItem, kind: DonationKind): Section[] =>
  (['honour', 'basics', ...(kindRow(kind)?.sections ?? []), 'questions'] as const).filter(
    section => conditions[section]?.(record, kind) ?? !conditions[section],
  );

/** What has come in, and what is needed; nothing while one of them isn't known. */
export const fundingOf = ({ Amount, RemainingAmount }: ProjectItem) =>
  Amount !== undefined && RemainingAmount !== undefined
    ? { paidAmount: Amount - RemainingAmount, totalAmount: Amount }
    : undefined;

/** A drawing of who is sponsored, or of the school that takes care of them. A link has no row that tells the gender. */
export const pictureOf = (
  record: ProjectItem,
  genderShortForm: string | undefined = record.Sex && genderOf(record),
): Portrait =>
  record.IsFullCoverage
    ? { person: 'orphanage', background: 'Gray_4' }
    : portraitOf(record.CategoryTypeID, genderShortForm, record.Age);

interface Scrolled {
  offset: number;
  visibleHeight: number;
  contentHeight: number;
}

/** Which screenful the donor reads after a drag; the bars at both ends don't count. */
export function screenAfterDrag(current: number, { offset, visibleHeight, contentHeight }: Scrolled): number {
  const height = visibleHeight - 175;
  if (height <= 0) return current;
  const screen = Math.max(1, Math.ceil(offset / height));
  return screen === 1 || screen <= Math.round(contentHeight / height) ? screen : current;
}
