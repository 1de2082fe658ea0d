import type { CountryRow } from '../../domain/catalogue/catalogueFilters';
import { type DonationTable, oneLine } from '../../domain/giving/donation';
import { basketLine } from '../../domain/giving/giving';
import { pick } from '../../localization/pick';
import type { Id } from '../../services/records/replies';
import type { SeasonalCampaignDetails, SeasonalProduct, SeasonalProductGroup } from '../../services/records/search';

/** What one costs; a price of 0 counts. */
export const unitPrice = ({ DefaultPrice, Price }: SeasonalProduct): number => DefaultPrice ?? Price ?? 0;

export const titleOf = (product: SeasonalProduct): string => pick(product, 'Title') ?? product.TitleEn ?? '';

/** Products as lists and the choice sheet draw them. */
export const faceOf = (product: SeasonalProduct) => ({
  imageUrl: product.Image,
  title: titleOf(product),
  subtitle: pick(product, 'ContryName') ?? product.ContryNameEn,
  countryId: product.ContryId,
});

/** The products of a list, each category under its name where the list is `grouped`. */
export const rowsOf = (
  groups: readonly SeasonalProductGroup[],
  form: 'grouped' | 'flat',
): readonly (string | SeasonalProduct)[] =>
  groups
    .filter(({ Products }) => Products?.length)
    .flatMap(({ Category: { CategoryName } = {}, Products = [] }) =>
      form === 'grouped' && CategoryName ? [CategoryName, ...Products] : Products,
    );

/**
 * A tab for each category of a campaign. Where it is known which of them have something for the chosen country, the
 * others give way; the first and the open one stay.
 */
export const tabsOf = (
  categories: NonNullable<SeasonalCampaignDetails['ProductCategories']>,
  open: Id | undefined,
  stocked?: readonly Id[],
) =>
  categories
    .filter(({ CategoryId }, place) => !stocked || place === 0 || CategoryId === open || stocked.includes(CategoryId))
    .map(({ CategoryId, CategoryName }) => ({ id: CategoryId, title: CategoryName }));

/** Stands for no country in particular; a campaign may have an entry of its own for that. */
const anywhere: CountryRow = { CountryID: undefined, CountryName: 'الكل', CountryNameEn: 'All countries' };

/** The countries by which a campaign's products can be narrowed, each named in the donor's language only. */
export function countriesOf({ SeasonalCountries = [] }: Partial<SeasonalCampaignDetails>): readonly CountryRow[] {
  const rows = SeasonalCountries.map(({ CountryId, CountryName }) => ({
    CountryID: CountryId,
    CountryName,
    CountryNameEn: CountryName,
  }));
  return SeasonalCountries[0]?.Id ? [anywhere, ...rows] : rows;
}

/** Tells a product from others of its list: one account may serve many countries. */
export const keyOf = ({ ItemId, ContryId }: SeasonalProduct): string => `${ItemId}-${ContryId}`;

/** Gives so many of one product, from a sheet over its list. */
export const productDonation = (
  product: SeasonalProduct,
  closeSheet: () => void,
): DonationTable<{ count: number }> => ({
  choices: { count: 1 },
  parts: ({ count }) => count,
  ...oneLine(
    ({ count }) => ({
      ...basketLine({
        ItemId: product.ItemId,
        PaidThroughId: product.PaidThroughId ?? 0,
        CountryId: product.CountryId,
        AccountTypeId: product.AccountTypeId,
        CampaignId: product.CampaignId,
        Amount: unitPrice(product),
        Count: count,
        IsNew: '1',
        ItemTitle: product.TitleEn,
        ProjectName: '',
      }),
      categoryName: product.CategoryNameEn ?? product.CategoryName,
    }),
    { closeSheet, product },
  ),
});
