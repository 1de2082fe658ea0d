import { report } from './preview';

type AnalyticsEvent =
  | 'add_payment_info'
  | 'add_to_cart'
  | 'begin_checkout'
  | 'login'
  | 'purchase'
  | 'remove_from_cart'
  | 'search'
  | 'share'
  | 'sign_up'
  | 'view_cart'
  | 'view_item'
  | 'view_item_list';

interface AnalyticsItem {
  item_id?: string;
  item_name?: string;
  item_category?: string;
}

type AnalyticsParameters = Record<string, string | number | AnalyticsItem[] | undefined>;

/** Firebase Analytics. */
export interface Analytics {
  logScreenView(screenName: string | undefined, screenClass?: string): void;
  logEvent(name: AnalyticsEvent, parameters?: AnalyticsParameters): void;
}

export const analytics: Analytics = {
  logScreenView: (screenName, screenClass = screenName) =>
    report('analytics', 'screen_view', { screen_class: screenClass, screen_name: screenName }),
  logEvent: (name, parameters) => report('analytics', name, parameters),
};
