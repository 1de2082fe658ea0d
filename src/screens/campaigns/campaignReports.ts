import { device } from '../../platform/device';
import { marketing } from '../../platform/marketing';
import { inLanguage, trackScreen } from '../../platform/reports';
import { type RecordingProperties, sessionRecording } from '../../platform/sessionRecording';
import type { CampaignInfo } from '../../services/records/catalogue';

const PAGE = 'Campaign Details_{language}';

/** The page's name in the session recording. */
export const pageName = (): string => inLanguage(PAGE);

/** Reports a deed on the page, under the page's name. */
export const log = (event: string, properties?: RecordingProperties): void =>
  sessionRecording.logEvent(event, { pageName: pageName(), ...properties });

export function tellVisit({ CampaignId, Title }: CampaignInfo): void {
  trackScreen({ recording: PAGE, analytics: 'Campaign Details' });
  marketing.logEvent('campaign_clicked', {
    campaign_id: CampaignId,
    campaign_name: Title,
    source: 'mobile app',
    device_type: device.os,
    date: new Date(),
  });
  marketing.logEvent('visit_page', { page_name: 'Campaign Details' });
}
