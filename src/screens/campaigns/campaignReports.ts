/*
 * Reports the visits to a campaign's page and to the list of its causes, and what is done on the
 * page. Both visits take the same steps: the screen is tracked, the campaign is told to marketing
 * by id and name, and a visit_page event follows.
 */
import { device } from '../../platform/device';
import { marketing } from '../../platform/marketing';
import { inLanguage, sameName, trackScreen } from '../../platform/reports';
import { type RecordingProperties, sessionRecording } from '../../platform/sessionRecording';
import type { CampaignInfo } from '../../services/records/catalogue';

const PAGE = 'Campaign Details_{language}';

/** The page's name in the session recording. */
export const pageName = (): string => inLanguage(PAGE);

/** Reports a deed on the page, under the page's name. */
export const log = (event: string, properties?: RecordingProperties): void =>
  sessionRecording.logEvent(event, { pageName: pageName(), ...properties });

const tellCampaign = (event: string, campaign_id: number, campaign_name?: string) =>
  marketing.logEvent(event, {
    campaign_id,
    campaign_name,
    source: 'mobile app',
    device_type: device.os,
    date: new Date(),
  });

export function tellVisit({ CampaignId, Title }: CampaignInfo): void {
  // PAGE goes out with its {language} still in it, whereas log sends the name that inLanguage
  // returns.
  trackScreen({ recording: PAGE, analytics: 'Campaign Details' });
  tellCampaign('campaign_clicked', CampaignId, Title);
  marketing.logEvent('visit_page', { page_name: 'Campaign Details' });
}

/** The list of a campaign's causes. */
export const CAUSES = 'Campaign Products';

export function tellCausesVisit({ CampaignId, ArName, EnName }: CampaignInfo): void {
  const { marketing: page_name, ...names } = sameName(CAUSES);
  trackScreen(names);
  // Two different names are joined, English first; equal ones are told once.
  tellCampaign('campaign_products', CampaignId, EnName === ArName ? EnName : `${EnName} - ${ArName}`);
  marketing.logEvent('visit_page', { page_name });
}
