import { CauseGone } from '../../components/cause/CauseGone';
import { CardPlaceholders } from '../../components/list/CardSkeletons';
import { CausesPage } from '../../components/list/CausesPage';
import { EmptyResults } from '../../components/list/EmptyResults';
import { TwoLevelTabs } from '../../components/list/TwoLevelTabs';
import type { BarButton } from '../../components/page/Header';
import { HeaderWithPhoto } from '../../components/page/HeaderWithPhoto';
import { WhenLoaded } from '../../components/page/WhenLoaded';
import { useDesign } from '../../contexts/DesignContext';
import { loadCampaignCountries, loadCampaignTabs } from '../../domain/catalogue/campaigns';
import { useAppDispatch } from '../../hooks/store';
import { useLoaded } from '../../hooks/useLoaded';
import { useNavigation } from '../../hooks/useNavigation';
import { useScreenFocus } from '../../hooks/useScreenFocus';
import { isRTL } from '../../platform/layoutDirection';
import { marketing } from '../../platform/marketing';
import { inLanguage, reportBack } from '../../platform/reports';
import type { CampaignInfo, CategoryTab } from '../../services/records/catalogue';
import { Box } from '../../theme/kit';
import { type CampaignCausesParams, countOf, dividedTab } from './campaignCauses';
import { CAUSES, tellCausesVisit } from './campaignReports';
import { useCampaignCauses } from './useCampaignCauses';

/** The causes of a campaign, by kind. */
export default function CampaignCauses(params: CampaignCausesParams) {
  const { item, countryId, mainListIndex, subListIndex } = params;
  if (!item) return <CauseGone />;
  const identity = [item.CampaignId, countryId, mainListIndex, subListIndex].join();
  return <CampaignPage key={identity} {...params} item={item} />;
}

interface CampaignPageProps extends CampaignCausesParams {
  item: CampaignInfo;
}

function CampaignPage(params: CampaignPageProps) {
  const { item } = params;
  const dispatch = useAppDispatch();
  const { design } = useDesign();
  const tabs = useLoaded('tabs', async () => {
    const found = await dispatch(loadCampaignTabs(item.CampaignId));
    if (found?.[0]) marketing.visitList([found[0].CategoryName]);
    return found;
  });
  useScreenFocus(() => tellCausesVisit(item));

  if (tabs.state === 'there' && tabs.data.length > 0) return <Causes {...params} tabs={tabs.data} />;
  return (
    <Box flex={1} backgroundColor="Background">
      <Bar item={item} />
      <WhenLoaded page={tabs} waiting={<CardPlaceholders design={design} />}>
        {() => <EmptyResults />}
      </WhenLoaded>
    </Box>
  );
}

function Bar({ item, buttons }: { item: CampaignInfo; buttons?: readonly BarButton[] }) {
  const { goBack } = useNavigation();
  function leave() {
    reportBack(CAUSES);
    goBack();
  }
  return (
    <HeaderWithPhoto
      image={item.ImageBackgroundUrlAr}
      title={isRTL ? item.ArName : item.EnName}
      onBack={leave}
      buttons={buttons}
    />
  );
}

function Causes({ tabs, ...params }: CampaignPageProps & { tabs: readonly CategoryTab[] }) {
  const { item } = params;
  const id = item.CampaignId;
  const dispatch = useAppDispatch();
  const { tab, part, select, list, showResults, ...filter } = useCampaignCauses(id, tabs, params);
  const countries = useLoaded('countries', () => dispatch(loadCampaignCountries(id)));
  return (
    <CausesPage
      {...filter}
      pageName={inLanguage(`${CAUSES}_{language}`)}
      bar={(design, filter) => <Bar item={item} buttons={filter ? [design, filter] : [design]} />}
      tabs={
        <TwoLevelTabs
          tabs={tabs.map(dividedTab)}
          tab={tab}
          part={part}
          onSelect={select}
          showTitle
          isLoading={list.isLoading}
        />
      }
      countries={countries.data ?? []}
      onShowResults={showResults}
      list={list}
      total={countOf(id, list.rows)}
      campaign={{ id }}
    />
  );
}
