import type { IconName } from '../../assets/icons';
import type { ParamsOf, RouteName } from '../../store/ports';
import type { ColorName } from '../../theme/colors';

/** Routes that need no parameters. */
export type PlainRoute = { [Name in RouteName]: [] extends ParamsOf<Name> ? Name : never }[RouteName];

/** How much a donor has of something. */
export interface Count {
  figure: string;
  unit: string;
}

export interface MenuRow {
  title: string;
  subtitle?: string;
  icon?: IconName;
  /** Behind the icon. */
  ground?: ColorName;
  /** Of the icon. */
  ink?: ColorName;
  count?: Count;
  /** A row that leads nowhere and does nothing only tells. */
  opens?: PlainRoute;
  onPress?(): void;
  /** No page opens, and no arrow says so. */
  staysHere?: boolean;
  /** A guest signs in first. */
  isDonors?: boolean;
  /** The row is a switch. */
  isOn?: boolean;
  isHidden?: boolean;
}

export interface MenuSection {
  title?: string;
  /** `tiles` have room for figures; what stands `aside` steps back. */
  look?: 'tiles' | 'aside';
  rows: readonly MenuRow[];
}

/** What there is to see: a section leaves with the last of its rows. */
export const inSight = (sections: readonly MenuSection[]): MenuSection[] =>
  sections
    .map(section => ({ ...section, rows: section.rows.filter(({ isHidden }) => !isHidden) }))
    .filter(({ rows }) => rows.length > 0);
