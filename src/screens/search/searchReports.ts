import { analytics } from '../../platform/analytics';
import { device } from '../../platform/device';
import { marketing } from '../../platform/marketing';
import { trackScreen } from '../../platform/reports';
import { sessionRecording } from '../../platform/sessionRecording';

export const reportSearch = (text: string): void =>
  marketing.logEvent('search_queries', { search_query: text, device_type: device.os, date: new Date() });

/** One of the recent searches is about to be repeated. */
export const reportRepeat = (text: string): void => sessionRecording.logEvent('Search_recent', { Recent_name: text });

/** The visit of a page with results, and what was searched for. */
export function reportResults(page: string, searchText?: string, location?: string): void {
  trackScreen(page);
  if (!searchText) return;
  sessionRecording.logEvent('Search Visit', { searchText, location });
  analytics.logEvent('search', { search_term: searchText });
}
