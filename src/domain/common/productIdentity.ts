import { projectTypesPaidThroughID } from '../../services/paidThrough';
import type { Id } from '../../services/records/replies';

const { contributionProject, generalProject, seasonalProject, sponsorshipsProject, urgentCases } =
  projectTypesPaidThroughID;

/** What any record of a donation may tell about it: an item, a basket line, a line of a receipt. */
export interface ProductSource {
  PaidForId?: Id;
  ItemId?: Id;
  PaidThroughId?: Id;
  CategoryNameEn?: string;
  CategoryName?: string;
  TagAccountNameLevel1?: string;
  TypeNameEn?: string;
  Level2?: string;
  SponsoredName?: string;
  TitleEn?: string;
  TitleAr?: string;
  AccountName?: string;
  ItemTitle?: string;
  ItemTitleEn?: string;
  ProjectName?: string;
  AssistanceCaseNumber?: string;
}

type NameField = keyof ProductSource;

/** The id under which marketing automation knows a donation; null when the record does not tell. */
export function getInsiderProductId(item: ProductSource | null | undefined): string | null {
  if (!item?.PaidThroughId || !(item.PaidForId || item.ItemId)) return null;
  return `${item.PaidForId ?? item.ItemId}_${item.PaidThroughId}`;
}

/** By the kind of donation: the fields that may hold its name, then the name of the kind. */
const names: Record<string, { fields: NameField[]; kind?: string }> = {
  [sponsorshipsProject]: { fields: ['SponsoredName'], kind: 'Sponsorship' },
  [generalProject]: { fields: ['TitleEn', 'TitleAr'], kind: 'General donations' },
  [contributionProject]: { fields: ['TitleEn', 'AccountName', 'ItemTitle', 'ProjectName'], kind: 'Projects' },
  [seasonalProject]: { fields: ['TitleEn', 'ProjectName'], kind: 'seasonl project' },
  [urgentCases]: { fields: ['AssistanceCaseNumber', 'TitleEn', 'ItemTitleEn'], kind: 'assistance case' },
};
const otherNames = { fields: ['TitleEn'] as NameField[], kind: undefined };

const firstPresent = (item: ProductSource, fields: NameField[]): string | undefined => {
  const field = fields.find(name => item[name] !== undefined);
  return field && String(item[field]);
};

/** The name for marketing automation. An empty title counts; a kind's own name may be replaced. */
export function getProductName(
  item: ProductSource | undefined,
  kinds: { [PaidThroughId: number]: string } = {},
): string | undefined {
  const kind = Number(item?.PaidThroughId);
  const { fields, kind: kindName } = names[kind] ?? otherNames;
  return firstPresent(item ?? {}, fields) ?? kinds[kind] ?? kindName;
}
