import { pick } from '../../localization/pick';
import type { ScreenNames } from '../../platform/reports';
import type { DonationClassification, DonationIcon, MenuCategory } from '../../services/records/catalogue';
import type { Projects } from '../../store/slices/projects';

/** Each category is reported as a page of its own. */
export const pageNames = (category: DonationIcon): Required<ScreenNames> => {
  const name = `Product_List_${category.CategoryNameEn}`;
  return {
    recording: `Product_List_{language}_${pick(category, 'CategoryName')}`,
    analytics: name,
    marketing: name,
  };
};

const PROJECTS = 4;

/** Where marketing finds what the donor looks through. */
export function listingPath({ PaidThroughId, CategoryNameEn = '' }: DonationIcon, tab?: MenuCategory): string[] {
  const path = [PaidThroughId === PROJECTS ? 'Projects' : CategoryNameEn];
  return tab ? [...path, tab.Name] : path;
}

/** A tab that isn't selected keeps a breath of its colour. */
export const tabBackground = ({ Color }: MenuCategory, isSelected: boolean): string =>
  (Color || '#FEF7E9') + (isSelected ? '' : '16');

/** Whether text on a colour must be white. */
export function isDark(color: string): boolean {
  const [red = 0, green = 0, blue = 0] = [1, 3, 5].map(at => Number.parseInt(color.slice(at, at + 2), 16));
  return 0.299 * red + 0.587 * green + 0.114 * blue < 128;
}

const NEW_CAMPAIGN_SECTION = 11;

/** The home tile from which a campaign in somebody's honour begins. */
export const newCampaignTile = (sections: readonly DonationClassification[]): DonationIcon | undefined =>
  sections.find(section => section.DonationClassificationThemeId === NEW_CAMPAIGN_SECTION)?.DonationCategories[0];

/** Whether the store still holds the rows that a catalogue showed when the donor left it. */
export function isSameList(left: Projects, now: Projects): boolean {
  const [first] = left.projectsList;
  return first ? now.projectsList[0] === first : left.finished && now.projectsList.length === 0;
}
