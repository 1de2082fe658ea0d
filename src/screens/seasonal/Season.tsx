/*
 * Loads a seasonal campaign and shows its progress, its tabs and the products under them. Season
 * fetches the details and chooses between a refusal, a skeleton and Catalogue. Catalogue gives the
 * details to useProducts, which supplies the groups, the tabs and the filter. A press on a
 * product's donate button goes to useChoice, whose sheet is drawn beside the filter sheet. The
 * strip of tabs is built once and placed twice, in the page and pinned, so both show the same
 * selection.
 */
import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CauseGone } from '../../components/cause/CauseGone';
import { EmptyResults } from '../../components/list/EmptyResults';
import { Tabs } from '../../components/list/Tabs';
import { createRowCopies } from '../../components/list/useCentred';
import { RollingNumber } from '../../components/motion/RollingNumber';
import { DetailPage } from '../../components/page/DetailPage';
import { Divider } from '../../components/page/Divider';
import { BAR_HEIGHT } from '../../components/page/Header';
import { heads } from '../../components/page/heads';
import { Skeleton } from '../../components/page/Skeleton';
import { useBasketButton } from '../../components/page/useBasketButton';
import { WhenLoaded } from '../../components/page/WhenLoaded';
import { SvgSupportedImage } from '../../components/SvgSupportedImage';
import { filterButton } from '../../components/search/listButtons';
import { ProductFilterSheet } from '../../components/search/ProductFilterSheet';
import { linkButton } from '../../components/share/useShare';
import { useSheet } from '../../components/sheet/Sheet';
import { useNavigation } from '../../hooks/useNavigation';
import { useScreenFocus } from '../../hooks/useScreenFocus';
import { appStrings } from '../../localization/strings';
import { analytics } from '../../platform/analytics';
import { marketing } from '../../platform/marketing';
import { trackScreen } from '../../platform/reports';
import { webServices } from '../../services/client';
import type { Id } from '../../services/records/replies';
import type { SeasonalCampaignDetails, SeasonalProduct, SeasonalProductGroup } from '../../services/records/search';
import { amountWithCama } from '../../theme/format';
import { Box, Text } from '../../theme/kit';
import { useChoice } from './ChooseDonation';
import { ProductRow, ProductSkeletons } from './ProductRow';
import { countriesOf, keyOf, rowsOf } from './products';
import { useProducts } from './useProducts';
import { useSeasonal } from './useSeasonal';

/**
 * The details may come without a campaign. This is its shape once present, and Catalogue puts an
 * empty object in its place otherwise, which works because its fields are optional.
 */
type Campaign = NonNullable<SeasonalCampaignDetails['CampaignDetails']>;

/** How much of what was planned is done, in units of the campaign. */
const Progress = ({ IconPath, UnitTitle, UnitName, TotalCompletedCount = 0, TotalApprovedCount }: Campaign) => (
  <Box flexDirection="row" alignItems="center" gap="s">
    <SvgSupportedImage source={IconPath} style={{ width: 24, height: 24 }} />
    <Box flex={1}>
      <Text variant="Caption_1_Meduim">{UnitTitle}</Text>
      <Text variant="bodyRegular">
        <RollingNumber value={TotalCompletedCount} variant="title_2_SemiBold" />
        <Text variant="bodyRegular" color="Muted">{` ${UnitName ?? ''} `}</Text>
        {`${appStrings.campain.of.trim()} ${amountWithCama(TotalApprovedCount)}`}
      </Text>
    </Box>
  </Box>
);

/**
 * A missing description is left out altogether: even an empty text would be a child of the column
 * and add another gap of m above the divider.
 */
const Introduction = (campaign: Campaign) => (
  <Box paddingHorizontal="l" gap="m">
    <Text variant="large_3_SemiBold" accessibilityRole="header">
      {campaign.CampaignName}
    </Text>
    {campaign.Description ? <Text variant="bodyRegular">{campaign.Description}</Text> : null}
    <Divider />
    <Progress {...campaign} />
  </Box>
);

interface ProductsProps {
  groups: readonly SeasonalProductGroup[];
  onDonate: (product: SeasonalProduct) => void;
}

/**
 * Groups are flattened into headings and products in one run. Headings are keyed by their text and
 * products by keyOf, so category names have to differ within a list for the keys to stay unique.
 */
const Products = ({ groups, onDonate }: ProductsProps) =>
  groups.length > 0 ? (
    rowsOf(groups, 'grouped').map(row => (
      <ProductRow key={typeof row === 'string' ? row : keyOf(row)} row={row} onDonate={onDonate} />
    ))
  ) : (
    <EmptyResults isPart />
  );

/** Every page ends with so much free room. */
const PAGE_END = 24;

interface CatalogueProps {
  campaignId: Id;
  details: SeasonalCampaignDetails;
  firstTab: number;
}

function Catalogue({ campaignId, details, firstTab }: CatalogueProps) {
  const { CampaignDetails: campaign = {} } = details;
  const { goBack, navigate } = useNavigation();
  const { top } = useSafeAreaInsets();
  const window = useWindowDimensions();
  // This refusal concerns the products alone. It takes their place below the strip, while the
  // head, the tabs and the filter stay usable.
  const { page, refusal, filter, tabs, openTab, select, showResults } = useProducts(campaignId, details, firstTab);
  const filterSheet = useSheet();
  const { choose, sheet } = useChoice();
  // The function is passed, not called, so React uses it for the first render only and both strips
  // keep one and the same object afterwards.
  const [copies] = useState(createRowCopies);
  // Where the box with the strip begins within the page's content. It is 0 until the first layout
  // and is measured again when the introduction above it changes height.
  const [stripTop, setStripTop] = useState(0);
  const { height, overlap } = heads.season;
  // Without tabs this is false, which React draws as nothing.
  const strip = tabs.length > 0 && (
    <Tabs tabs={tabs} selected={openTab ?? ''} onSelect={({ id }) => select(id)} copies={copies} />
  );
  // One entry calls the hook useBasketButton, so this array has to be built on every render, never
  // behind a condition or after an early return.
  const buttons = [
    {
      icon: 'search',
      label: appStrings.projects.search,
      // The params have the shape that SeasonSearch reads, the details with campaignId beside
      // them. The key comapignDetails has to be spelt alike on both sides.
      onPress: () => navigate('GeneralSearch', { comapignDetails: { ...details, campaignId } }),
    },
    linkButton(campaign.ShareLink ?? ''),
    useBasketButton(),
    filterButton({ isMarked: filter.isMarked, onOpen: filterSheet.open }),
  ] as const;
  // The strip is pinned once it has scrolled up to the lower edge of the bar. Its start on the
  // screen is height - overlap + stripTop, and the bar ends at BAR_HEIGHT + top. With, say, a head
  // of 300, an overlap of 20, a stripTop of 150, a bar of 56 and an inset of 44, that is 430 -
  // 100, so pinning starts after 330 points. Leaving out the inset would pin it too late, below
  // the status bar's share.
  return (
    <DetailPage
      head="season"
      picture={campaign.ImageUrl}
      title={campaign.CampaignName}
      onBack={goBack}
      buttons={buttons}
      pinned={{ after: height - overlap + stripTop - BAR_HEIGHT - top, content: strip }}
      sheets={
        <>
          {sheet}
          <ProductFilterSheet
            {...filterSheet.props}
            filter={filter}
            countries={countriesOf(details)}
            onShowResults={showResults}
          />
        </>
      }
    >
      <Introduction {...campaign} />
      <Box height={8} backgroundColor="Gray_3" />
      {/* Fills the window: the tabs stay in sight when another one has less to show. */}
      <Box
        minHeight={window.height - BAR_HEIGHT - top - PAGE_END}
        onLayout={({ nativeEvent }) => setStripTop(nativeEvent.layout.y)}
      >
        {strip}
        {refusal ? (
          <EmptyResults title={refusal} desc="" isPart />
        ) : (
          <WhenLoaded page={page} failure={{ isPart: true }} waiting={<ProductSkeletons />}>
            {groups => <Products groups={groups} onDonate={choose} />}
          </WhenLoaded>
        )}
      </Box>
    </DetailPage>
  );
}

/**
 * Ends with the same product placeholders that Catalogue shows while its products load, so the
 * lower part hardly changes when the details arrive first.
 */
const SeasonSkeleton = () => (
  <Box flex={1} backgroundColor="White">
    <Skeleton height={300} radius={0} />
    <Box padding="l" gap="xs">
      <Skeleton height={28} width="60%" />
      <Skeleton height={20} width="90%" />
    </Box>
    <ProductSkeletons />
  </Box>
);

/**
 * The braces round language have no dollar sign, so that marker goes out literally in the
 * recording name. A campaign called Winter is recorded as Season_Compaign_{language}_Winter, while
 * analytics and marketing get Season_Compaign_Winter. The default covers details that are not
 * there yet or bear no name.
 */
function reportVisit(campaignName = ''): void {
  const name = `Season_Compaign_${campaignName}`;
  trackScreen({ recording: `Season_Compaign_{language}_${campaignName}`, analytics: name, marketing: name });
  analytics.logEvent('view_item_list', { item_list_name: name });
  marketing.visitList([campaignName]);
}

interface SeasonProps {
  campaignId?: Id;
  /** The place of the tab that opens first. */
  activeIndex?: number;
}

/** What a season's campaign offers by the piece, in categories, and how far the campaign is. */
export default function Season({ campaignId = '', activeIndex = 0 }: SeasonProps) {
  const { goBack } = useNavigation();
  const { page, refusal } = useSeasonal(() => webServices.GetSeasonalCampaignDetails({ campaignId }));
  useScreenFocus(() => reportVisit(page.data?.CampaignDetails?.CampaignName));
  // Stands after the hooks, since returning above one of them would change their order between
  // renders. Unlike a refusal within Catalogue, this one replaces the whole page.
  if (refusal) return <CauseGone title={refusal} />;
  return (
    <WhenLoaded page={page} waiting={<SeasonSkeleton />} onBack={goBack}>
      {details => <Catalogue campaignId={campaignId} details={details} firstTab={activeIndex} />}
    </WhenLoaded>
  );
}
