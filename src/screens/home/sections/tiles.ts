import { arabicCount } from '../../../localization/arabicCount';
import { isRTL } from '../../../platform/layoutDirection';
import { projectTypesPaidThroughID } from '../../../services/paidThrough';
import type { DonationIcon, PaidThroughId } from '../../../services/records/catalogue';
import type { Theme } from './themes';

const shapes = { map: 1, button: 2 };

/** The last chip of a row may only say that there is more. */
export const saysMore = (tile: DonationIcon, tiles: readonly DonationIcon[]): boolean =>
  tile === tiles.at(-1) && Boolean(tile.ShapeTypeId);

/** How a tile stands in a card: as a line or a wide button. A map has no place of its own. */
export function lineKind({ ShapeTypeId }: DonationIcon): 'line' | 'button' | undefined {
  if (ShapeTypeId === shapes.map) return undefined;
  return ShapeTypeId === shapes.button ? 'button' : 'line';
}

/** The map that stands beside each wide button of a card. */
export function mapOf(tiles: readonly DonationIcon[]): DonationIcon | undefined {
  const last = tiles.at(-1);
  return last?.ShapeTypeId === shapes.map ? last : undefined;
}

/** A case without a number is closed. */
export const isOpenCase = ({ AssistanceCaseId }: DonationIcon): boolean => Number(AssistanceCaseId ?? 0) !== 0;

/** A closed case has no place in its section, and neither has a map among lines. */
export const isShown = (tile: DonationIcon, layout: Theme['tile']): boolean =>
  layout === 'case' ? isOpenCase(tile) : layout !== 'line' || lineKind(tile) !== undefined;

/** What the page of a case needs to know of its tile. */
export const caseItem = (tile: DonationIcon) => ({
  ...tile,
  ItemId: tile.AssistanceItemId,
  CountryId: tile.AssistanceCaseCountryId,
  PaidThroughId: String(projectTypesPaidThroughID.urgentCases) as unknown as PaidThroughId,
  IsPrivateProject: true,
  MotivatorID: undefined,
});

const DAY = 24 * 60 * 60 * 1000;

/** Counts the day that has begun. Nothing when the end can't be read. */
export function remainingDays(end: string | undefined, now: number): number | undefined {
  const days = Math.trunc((Date.parse(end ?? '') - now) / DAY) + 1;
  return Number.isNaN(days) ? undefined : days;
}

export const daysText = (days: number): string =>
  isRTL ? arabicCount(days, ['يوم', 'يومان', 'ايام', 'يوم']) : `${days} ${days === 1 ? 'Day' : 'Days'}`;

/** The flag of the country stands in for a picture; the service writes a missing one as "null", too. */
export const hasPicture = ({ ImagePath }: DonationIcon): boolean => Boolean(ImagePath) && ImagePath !== 'null';
