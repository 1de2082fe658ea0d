import type { DonationClassification, DonationIcon } from '../../services/records/catalogue';

const ALL_SECTIONS = 8;

/** The section whose tiles are the tabs of All sections; the home tab leaves it out. */
export const isTabList = ({ DonationClassificationThemeId }: DonationClassification): boolean =>
  DonationClassificationThemeId === ALL_SECTIONS;

const none: readonly DonationIcon[] = [];

export const sectionTabs = (sections: readonly DonationClassification[]): readonly DonationIcon[] =>
  sections.find(isTabList)?.DonationCategories ?? none;

/** After a reload there may be fewer tabs than before. */
export const shownTab = (chosen: number, count: number): number => (chosen < count ? chosen : 0);

/** This tab recommends donations in place of a category's sections. */
export const isRecommendation = ({ IsNew }: DonationIcon): boolean => IsNew === 600;
