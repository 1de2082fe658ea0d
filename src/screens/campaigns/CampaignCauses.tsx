/*
 * Shows a campaign's causes through the shared CampaignCausesPage, or CauseGone if no campaign is
 * given. The outer component only decides between the two; whatever else the route brings is
 * gathered in opensAt and passed on unchanged as the place to start. The inner one adds the
 * reports, the way back and the header with the photo.
 */
import { CauseGone } from '../../components/cause/CauseGone';
import { CampaignCausesPage } from '../../components/list/CampaignCausesPage';
import { HeaderWithPhoto } from '../../components/page/HeaderWithPhoto';
import type { CausesStart } from '../../domain/catalogue/campaignCauses';
import { useBack } from '../../hooks/useBack';
import { useScreenFocus } from '../../hooks/useScreenFocus';
import { isRTL } from '../../platform/layoutDirection';
import { marketing } from '../../platform/marketing';
import { inLanguage } from '../../platform/reports';
import type { CampaignInfo } from '../../services/records/catalogue';
import { CAUSES, tellCausesVisit } from './campaignReports';

interface CampaignCausesParams extends CausesStart {
  /** Nothing for a campaign that the charity doesn't know any more. */
  item?: CampaignInfo;
}

/** The causes of a campaign, from where a link may open them at one kind or country. */
export default function CampaignCauses({ item, ...opensAt }: CampaignCausesParams) {
  if (!item) return <CauseGone />;
  return <CampaignPage item={item} opensAt={opensAt} />;
}

/**
 * A component of its own, so that its hooks run only with a campaign at hand. In one component,
 * the early return would stand before them and break React's rule on their order.
 */
function CampaignPage({ item, opensAt }: { item: CampaignInfo; opensAt: CausesStart }) {
  const back = useBack(CAUSES);
  useScreenFocus(() => tellCausesVisit(item));
  return (
    <CampaignCausesPage
      kind="campaignCauses"
      campaign={{ id: item.CampaignId }}
      opensAt={opensAt}
      pageName={inLanguage(`${CAUSES}_{language}`)}
      onTabs={([first]) => first && marketing.visitList([first.CategoryName])}
      bar={(...buttons) => (
        <HeaderWithPhoto
          image={item.ImageBackgroundUrlAr}
          title={isRTL ? item.ArName : item.EnName}
          onBack={back}
          buttons={buttons.filter(button => button !== undefined)}
        />
      )}
    />
  );
}
