import { useLayoutEffect } from 'react';
import {
  dismissNotifications,
  fetchLatestNotifications,
  fetchNotifications,
  initNotification,
  markAllNotificationsRead,
} from '../../../domain/account/notifications';
import type { Pages } from '../../../hooks/pages';
import { useAppDispatch, useAppSelector } from '../../../hooks/store';
import { useNavigation } from '../../../hooks/useNavigation';
import { storage } from '../../../platform/storage';
import type { PushNotificationItem } from '../../../services/records/startUp';

/** The store's notifications: loaded while the page is open, and counted there for the bell. */
export function useNotifications() {
  const dispatch = useAppDispatch();
  const { openLink } = useNavigation();
  const state = useAppSelector(({ notifications }) => notifications);
  const { pageLoading, pageLoadingError, pushNotificationsList, notificationLatestError, readNotification } = state;

  const loadSummary = () => dispatch(fetchNotifications());
  function reload() {
    dispatch(initNotification());
    return Promise.all([loadSummary(), dispatch(fetchLatestNotifications(0))]);
  }
  // Before the first frame: nothing of the last visit shows.
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the page opens
  useLayoutEffect(() => {
    reload();
    storage.set('SHOW_NOTIFICATION_INDICATOR', 'true').catch(() => undefined);
    return () => void dispatch(initNotification());
  }, []);

  const rows = pageLoading ? [] : pushNotificationsList;
  const list: Pages<PushNotificationItem> = {
    rows,
    isLoading: state.notificationLatestLoading,
    // Without the summary, an empty list doesn't say that there is nothing new.
    hasFailed: !pageLoading && (notificationLatestError || (pageLoadingError && rows.length === 0)),
    isFinished: !pageLoading && state.finished,
    loadMore: () => void dispatch(fetchLatestNotifications(state.pageIndex)),
    reload,
  };
  const isRead = (item: PushNotificationItem) => item.IsOpened || readNotification.includes(item);
  return {
    list,
    summary: state.notificationsList,
    retrySummary: pageLoadingError && rows.length > 0 ? loadSummary : undefined,
    unread: state.totalUnreadCount,
    isRead,
    markAll: () => void dispatch(markAllNotificationsRead()),
    open(item: PushNotificationItem) {
      if (!isRead(item)) dispatch(dismissNotifications(item));
      if (item.Url) openLink(item.Url);
    },
  };
}
