import type { IconOptions } from '../../domain/session/opening';
import { pick } from '../../localization/pick';
import { isRTL } from '../../platform/layoutDirection';
import type { DonationIcon } from '../../services/records/catalogue';
import { withGaps } from '../../services/withoutNulls';
import { type Opening, to } from './opening';

type Tile = (icon: DonationIcon, options: IconOptions) => Opening;

const titleOf = (icon: DonationIcon, { titleAr, titleEn }: IconOptions) =>
  (isRTL ? titleAr : titleEn) || pick(icon, 'CategoryName') || '';

const catalogue = (icon: DonationIcon, options: IconOptions) => ({
  title: titleOf(icon, options),
  category: icon,
  countryId: options.countryId,
  almostDone: options.almostDone,
  fewDirham: options.fewDirham,
});

const noAmounts = {
  ReccurentAmount: 0,
  OneTimePayement: 0,
  DailyPayement: 0,
  WeeklyPayement: 0,
  MonthlyPayement: 0,
  EvryFridayPayement: 0,
};

const collector: Tile = () => ({
  ...to('OrderHomeCollector', { amount: 1000, ...noAmounts, ids: 0, withDetails: false }),
  isLoginRequired: true,
});

const contributions: Tile = (icon, options) => {
  const [category, privateCategoryData] = withGaps(icon.SubDonationCategoryItem ?? []);
  return category && to('ProjectCardsPage', { ...catalogue(icon, options), category, privateCategoryData });
};

/** The tile's page on the charity's site, in the donor's language. */
export const pageOf = ({ NavigateURL, NavigateURLEn }: DonationIcon): string | undefined =>
  isRTL ? NavigateURL?.replace('/en/', '/ar/') : NavigateURLEn || NavigateURL?.replace('/ar/', '/en/');

const page: Tile = icon => {
  const link = pageOf(icon);
  return link ? { link } : undefined;
};

/** What a tile opens, by its `TabIndex`. Any other number opens nothing. */
const kinds: Partial<Record<number, Tile>> = {
  3: item => to('EftarPage', { item }),
  5: collector,
  6: icon => to('Tavrin', { title: pick(icon, 'CategoryName') }),
  10: item => to(item.PopupType === -1 ? 'SadakaAddToBasket' : 'PeriodicSadakaAddToBasket', { item }),
  13: item => to('EftarPage', { item }),
  20: (icon, options) => ({
    ...to('ProjectCardsPage', { ...catalogue(icon, options), isMirel: true }),
    isLoginRequired: icon.IsMustLogin,
  }),
  22: item => to('TenXten', { item }),
  24: page,
  25: () => to('MyPersonalCompaigns'),
  26: () => ({ ...to('SendGiftLandingPage'), isLoginRequired: true }),
  27: item => to('ZakatPage', { item }),
  28: () => to('dailySadakaLandingPage'),
  29: () => to('AssistanceCasesMapViewScreen'),
  30: ({ IsMustLogin }) => ({ ...to('EKeshLandingPage'), isLoginRequired: IsMustLogin }),
  31: contributions,
  32: item => to('Taraweeh', { item }),
  33: item => to('TenXTenRamadan', { item }),
  34: item => to('BannerCampaignTheme', { item }),
  35: item => to('Convoys', { item }),
  36: item => to('GeneralSpecificDonation', { item }),
  37: item => to('Recommandation', { item }),
  38: () => to('CalendarSubscribe'),
  39: item => to('SeasonalCampaigns', { item }),
  40: item => to('DonationDetails', { item }),
  41: icon =>
    to('CountrySearchResults', { countryId: icon.SearchCountryId, countryName: pick(icon, 'SearchCountryName') }),
  42: ({ IsNew }) => to('SeasonCompaign', { activeIndex: 0, campaignId: IsNew }),
};

/** The catalogue of a category, or its subcategories. Coupons and single products have no page. */
const plainCategory: Tile = (icon, options) => {
  if (icon.IsCoupon || icon.IsProduct) return undefined;
  if (icon.IsTerminal) {
    const { isSubMirel, isCreateMirelCampaign } = options;
    return isSubMirel
      ? to('ProjectCardsPage2', { ...catalogue(icon, options), isSubMirel, isCreateMirelCampaign })
      : to('ProjectCardsPage', catalogue(icon, options));
  }
  return icon.CategoryId === 363
    ? to('CustomSubCategory', { title: titleOf(icon, options), category: icon })
    : to('SubCategory', { item: icon });
};

export const openTile: Tile = (icon, options) => {
  const kind = icon.TabIndex ?? -1;
  return kind > -1 ? kinds[kind]?.(icon, options) : plainCategory(icon, options);
};
