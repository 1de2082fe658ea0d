/*
 * Searches one campaign's products for a text and lists them without category headings, with a
 * filter by country and order. The filter's values act as a draft: they reach the request only
 * when the sheet asks for results and they are copied into asked. That state feeds the request and
 * also identifies the list, so changing it means another list. Donating goes through useChoice, as
 * on the campaign's own page.
 */
import { useState } from 'react';
import { ListPage } from '../../components/list/ListPage';
import { LightPage } from '../../components/page/LightPage';
import { useBasketButton } from '../../components/page/useBasketButton';
import { ListHeader } from '../../components/search/ListHeader';
import { filterButton } from '../../components/search/listButtons';
import { ProductFilterSheet } from '../../components/search/ProductFilterSheet';
import { useSheet } from '../../components/sheet/Sheet';
import { useNavigation } from '../../hooks/useNavigation';
import { usePages } from '../../hooks/usePages';
import { useScreenFocus } from '../../hooks/useScreenFocus';
import { analytics } from '../../platform/analytics';
import { marketing } from '../../platform/marketing';
import { trackScreen } from '../../platform/reports';
import { webServices } from '../../services/client';
import type { Id } from '../../services/records/replies';
import type { SeasonalCampaignDetails } from '../../services/records/search';
import { Box } from '../../theme/kit';
import { useChoice } from './ChooseDonation';
import { ProductRow, ProductSkeletons } from './ProductRow';
import { countriesOf, rowsOf } from './products';
import { useSeasonFilter } from './useProducts';

const NAME = 'Season_Compaign_Search';

interface SeasonSearchProps {
  searchText: string;
  comapignDetails?: Partial<SeasonalCampaignDetails> & { campaignId?: Id };
}

/** What a season's campaign has that fits a text. */
export default function SeasonSearch({ searchText, comapignDetails = {} }: SeasonSearchProps) {
  const { campaignId = '', CampaignDetails } = comapignDetails;
  const { goBack } = useNavigation();
  const filter = useSeasonFilter();
  // sortBy is renamed to what the request calls it, so that asked can be spread into the request
  // as it stands.
  const { countryId, sortBy: sortOrder } = filter.values;
  // Starts from the filter's initial values, so the first request does not need the sheet to be
  // opened.
  const [asked, setAsked] = useState({ countryId, sortOrder });
  // The identity is a text because objects made anew are never equal. Showing results with an
  // unchanged filter gives the same text, as both places write countryId before sortOrder.
  const list = usePages(
    async () => {
      // A reply without data is passed on as it is, and rowsOf runs only when there is some.
      const { data } = await webServices.GetSeasonalCampaignProducts({ campaignId, searchText, ...asked });
      return data && rowsOf(data, 'flat');
    },
    { identity: JSON.stringify(asked) },
  );
  const filterSheet = useSheet();
  const { choose, sheet } = useChoice();
  useScreenFocus(() => {
    trackScreen(NAME);
    analytics.logEvent('view_item_list', { item_list_name: NAME });
    marketing.visitList([CampaignDetails?.CampaignName ?? '']);
  });
  // The text cannot be edited here: opening and clearing the search both lead back, just like the
  // back button.
  return (
    <LightPage>
      <ListHeader
        title=""
        onBack={goBack}
        txtSearch={searchText}
        onOpenSearch={goBack}
        onClearSearch={goBack}
        buttons={[useBasketButton(), filterButton({ isMarked: filter.isMarked, onOpen: filterSheet.open })]}
      />
      <Box flex={1}>
        <ListPage
          list={list}
          renderRow={row => <ProductRow row={row} onDonate={choose} />}
          skeleton={<ProductSkeletons />}
        />
      </Box>
      {sheet}
      <ProductFilterSheet
        {...filterSheet.props}
        filter={filter}
        countries={countriesOf(comapignDetails)}
        onShowResults={() => setAsked({ countryId, sortOrder })}
      />
    </LightPage>
  );
}
