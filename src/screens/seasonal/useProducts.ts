import { useState } from 'react';
import { useProductFilter } from '../../components/search/useProductFilter';
import { ANY_PRICE, filterOffer } from '../../domain/catalogue/catalogueFilters';
import { webServices } from '../../services/client';
import type { Id } from '../../services/records/replies';
import type { SeasonalCampaignDetails } from '../../services/records/search';
import { tabsOf } from './products';
import { useSeasonal } from './useSeasonal';

/** The filter over a season's products. */
export const useSeasonFilter = () => useProductFilter(filterOffer('seasonal'), ANY_PRICE);

/** The products of a campaign, tab by tab. What the donor chooses in the filter counts from the next request on. */
export function useProducts(
  campaignId: Id,
  { ProductCategories: categories = [] }: SeasonalCampaignDetails,
  firstTab: number,
) {
  const filter = useSeasonFilter();
  const { countryId, sortBy: sortOrder } = filter.values;
  const [asked, setAsked] = useState({ categoryId: categories[firstTab]?.CategoryId, countryId, sortOrder });
  const [stocked, setStocked] = useState<{ countryId?: Id; categories: Id[] }>();

  const products = useSeasonal(
    async () => {
      const answer = await webServices.GetSeasonalCampaignProducts({ campaignId, ...asked });
      // Only an answer about several categories tells which of them have nothing.
      if (answer.data && answer.data.length > 1)
        setStocked({
          countryId: asked.countryId,
          categories: answer.data.flatMap(({ Category }) => Category?.CategoryId ?? []),
        });
      return answer;
    },
    { identity: JSON.stringify(asked) },
  );
  const isKnown = asked.countryId && stocked?.countryId === asked.countryId;
  return {
    ...products,
    filter,
    tabs: tabsOf(categories, asked.categoryId, isKnown ? stocked.categories : undefined),
    openTab: asked.categoryId ?? categories[0]?.CategoryId,
    select: (categoryId: number) => setAsked({ categoryId, countryId, sortOrder }),
    showResults: () => setAsked({ ...asked, countryId, sortOrder }),
  };
}
