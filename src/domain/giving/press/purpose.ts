import { projectTypesPaidThroughID } from '../../../services/paidThrough';
import type { Id } from '../../../services/records/replies';
import { sha256Hex } from '../../../services/signing';
import { idsIn, type Line } from '../giving';

/**
 * What a donation is for, and for whom: it takes the place of whatever waits for the same, and of nothing else. Its sum,
 * number and months make no difference.
 */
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
  if (NeedId) return idsIn(NeedId).map(need => ['need', ItemId, need]);
  const settles = LateMonth ? OVERDUE : line.SponsorshipConditionType;
  if (settles) return idsIn(String(ItemId)).map(sponsorship => ['sponsorship', sponsorship, settles]);
  // An account is another thing in each country and campaign; a person, a project or a case is the same everywhere.
  const place = isAccount(PaidThroughId) ? [CountryId, CampaignId] : [];
  return [[ItemId, PaidThroughId, InNameOf, ...place]];
}

const isOwnProject = ({ IsNew, PaidThroughId }: Line) =>
  Number(IsNew) === 1 && Number(PaidThroughId) === contributionProject;

/** Pages write what isn't there as 0, as an empty text, or not at all. */
const isSaid = ([, value]: [field: string, value: unknown]) => Number(value ?? 0) !== 0;

/**
 * Tells a line from others for the same, by all that goes out with it. Only the words that each page has for the same
 * thing make no difference, nor what is left to give.
 */
export function choiceIn(line: Line): unknown[] {
  const { ItemTitle, ItemDiscription, ProjectName, CountryName, Remarks, AmountRemaining, ...choice } = line;
  return [isOwnProject(line) && ProjectName, ...Object.entries(choice).filter(isSaid).sort()];
}

/** A name that tells nobody what it stands for. Pages write the same ids as numbers and as texts. */
export const nameOf = (...parts: unknown[]): string =>
  sha256Hex(JSON.stringify(parts, (_name, part) => (Array.isArray(part) ? part : String(part || ''))));
