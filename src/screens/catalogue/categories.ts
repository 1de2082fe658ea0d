import { pick } from '../../localization/pick';
import type { ScreenNames } from '../../platform/reports';
import type { DonationClassification, DonationIcon, MenuCategory } from '../../services/records/catalogue';

/** Each category is reported as a page of its own. */
export const pageNames = (category: DonationIcon): Required<ScreenNames> => {
  const name = `Product_List_${category.CategoryNameEn}`;
  return {
    recording: `Product_List_{language}_${pick(category, 'CategoryName')}`,
    analytics: name,
    marketing: name,
  };
};

/** A part of a category as the row of tabs wants it. */
export const menuTab = (tab: MenuCategory) => ({
  ...tab,
  id: tab.DonationTypeId ?? 0,
  title: tab.Name,
  color: tab.Color,
});

const NEW_CAMPAIGN_SECTION = 11;

/** The home tile from which a campaign in somebody's honour begins. */
export const newCampaignTile = (sections: readonly DonationClassification[]): DonationIcon | undefined =>
  sections.find(section => section.DonationClassificationThemeId === NEW_CAMPAIGN_SECTION)?.DonationCategories?.[0];
