/*
 * Shows a campaign's causes under tabs that have to be loaded first. The outer component fetches
 * the tabs and covers waiting, failure and an empty result; once there is at least one tab, it
 * hands over to Causes. That inner component runs the list and its filters, loads the countries
 * and passes everything to CausesPage. The split lets the list's hook start with real tabs from
 * its first render.
 */
import { useDesign, useListDesign } from '../../contexts/DesignContext';
import { type CausesKind, type CausesStart, countOf, dividedTab } from '../../domain/catalogue/campaignCauses';
import { loadCampaignCountries, loadCampaignTabs } from '../../domain/catalogue/campaigns';
import { useAppDispatch } from '../../hooks/store';
import { useLoaded } from '../../hooks/useLoaded';
import type { CategoryTab } from '../../services/records/catalogue';
import type { Id } from '../../services/records/replies';
import { Box } from '../../theme/kit';
import type { BarButton } from '../page/Header';
import { LightPage } from '../page/LightPage';
import { WhenLoaded } from '../page/WhenLoaded';
import { CardPlaceholders } from './CardSkeletons';
import { CausesPage, type CausesPageProps } from './CausesPage';
import { EmptyResults } from './EmptyResults';
import { TwoLevelTabs } from './TwoLevelTabs';
import { useCampaignCauses } from './useCampaignCauses';

interface CampaignCausesPageProps extends Pick<CausesPageProps, 'pageName' | 'header' | 'floating' | 'endSpace'> {
  kind: CausesKind;
  campaign: { id: Id; motivatorId?: number };
  opensAt?: CausesStart;
  /** The list has no rows, whatever the donor prefers elsewhere. */
  onlyCards?: boolean;
  /** The buttons come with the list. */
  bar: (design?: BarButton, filter?: BarButton) => React.ReactNode;
  /** Hears of the kinds of causes that the campaign has. */
  onTabs?: (tabs: readonly CategoryTab[]) => void;
}

/** The causes of a campaign, by kind. */
export function CampaignCausesPage({ onTabs, onlyCards, ...page }: CampaignCausesPageProps) {
  const dispatch = useAppDispatch();
  const { design } = useDesign();
  // Called on every render, also when onlyCards is undefined, because a hook may not stand behind
  // a condition.
  useListDesign(onlyCards);
  const tabs = useLoaded(async () => {
    const found = await dispatch(loadCampaignTabs(page.campaign.id));
    // An empty array is truthy, so the parent also hears of a campaign without tabs; it hears
    // nothing if the load yields no value.
    if (found) onTabs?.(found);
    return found;
  });
  // An empty set of tabs falls through to the page below, where WhenLoaded draws EmptyResults. The
  // bar is called there without arguments, since no list exists yet for its buttons to act on.
  if (tabs.state === 'there' && tabs.data.length > 0) return <Causes {...page} tabs={tabs.data} />;
  return (
    <LightPage backgroundColor="Background">
      {page.bar()}
      {page.header}
      <Box flex={1}>
        <WhenLoaded
          page={tabs}
          waiting={<CardPlaceholders design={design} />}
          failure={{ isPart: Boolean(page.header) }}
        >
          {() => <EmptyResults isPart={Boolean(page.header)} />}
        </WhenLoaded>
        {page.floating}
      </Box>
    </LightPage>
  );
}

interface CausesProps extends Omit<CampaignCausesPageProps, 'onTabs' | 'onlyCards'> {
  tabs: readonly CategoryTab[];
}

function Causes({ kind, campaign, opensAt = {}, tabs, ...page }: CausesProps) {
  const dispatch = useAppDispatch();
  // The selection and the filter handler are taken out by name; what remains in listed, the list
  // among it, is spread onto CausesPage.
  const { tab, part, select, showResults, ...listed } = useCampaignCauses(kind, campaign.id, tabs, opensAt);
  // Loaded apart from the causes, so the list need not wait: until the countries arrive, the page
  // gets an empty array.
  const countries = useLoaded(() => dispatch(loadCampaignCountries(campaign.id)));
  const menu = (
    <TwoLevelTabs
      tabs={tabs.map(dividedTab)}
      tab={tab}
      part={part}
      onSelect={select}
      showTitle
      isLoading={listed.list.isLoading}
    />
  );
  // The same menu goes to one of two places: with a header it is passed as pinned, without one as
  // tabs.
  return (
    <CausesPage
      {...page}
      {...listed}
      tabs={!page.header && menu}
      pinned={page.header && menu}
      countries={countries.data ?? []}
      onShowResults={showResults}
      total={countOf(campaign.id, listed.list.rows)}
      campaign={campaign}
    />
  );
}
