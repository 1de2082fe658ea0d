import { projectTypesPaidThroughID } from '../../../services/paidThrough';
import type { Id } from '../../../services/records/replies';
import { sha256Hex } from '../../../services/signing';
import { idsIn, type Line, lineTotal } from '../giving';

/** What a donation is for, and for whom. Its sum, number and months make no difference. */
export type Purpose = readonly (Id | boolean | undefined)[];

/** What a payment for somebody who is sponsored already settles. */
const OVERDUE = 1;

const { contributionProject, generalProject, seasonalProject } = projectTypesPaidThroughID;
const isAccount = (kind: Line['PaidThroughId']) => [generalProject, seasonalProject].includes(Number(kind));

type Named = Pick<Line, 'ItemId' | 'PaidThroughId' | 'CountryId' | 'CampaignId' | 'InNameOf'> &
  Partial<Pick<Line, 'NeedId' | 'LateMonth' | 'SponsorshipConditionType'>>;

/** One for each person or need that the line is for. */
export function purposesOf(line: Named): Purpose[] {
  const { ItemId, PaidThroughId, CountryId, CampaignId, InNameOf, NeedId, LateMonth } = line;
  if (NeedId) return idsIn(NeedId).map(need => ['need', need]);
  const settles = LateMonth ? OVERDUE : line.SponsorshipConditionType;
  if (settles) return idsIn(String(ItemId)).map(sponsorship => ['sponsorship', sponsorship, settles]);
  // An account is another thing in each country and campaign; a person, a project or a case is the same everywhere.
  const place = isAccount(PaidThroughId) ? [CountryId, CampaignId] : [];
  return [[ItemId, PaidThroughId, InNameOf, ...place]];
}

const isOwnProject = ({ IsNew, PaidThroughId }: Line) =>
  Number(IsNew) === 1 && Number(PaidThroughId) === contributionProject;

/** Tells what the donor has chosen, whichever page they chose it on. */
export const choiceIn = (line: Line): unknown[] => [
  lineTotal(line),
  Number(line.Months ?? 1),
  Boolean(line.IncludeFurnishingCost),
  line.LateMonth,
  line.NeedId,
  isOwnProject(line) && line.ProjectName,
];

/** A name that tells nobody what it stands for. Pages write the same ids as numbers and as texts. */
export const nameOf = (...parts: unknown[]): string =>
  sha256Hex(JSON.stringify(parts, (_name, part) => (Array.isArray(part) ? part : String(part || ''))));
