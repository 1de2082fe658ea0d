/*
 * Keeps two notification lists and the two counts that go with them. NOTIFICATIONS_FETCH replaces
 * notificationsList and sets totalNotification, while PUSH_NOTIFICATIONS_FETCH adds pages to
 * pushNotificationsList and takes totalUnreadCount from the first row. Opening an item lowers the
 * first count when the request starts and the second when it succeeds. Marking everything as read
 * settles both counts in one step.
 */
import type { DonorNotificationSummary, PushNotificationItem } from '../../services/records/startUp';
import { slice } from '../slice';

const initial = {
  notificationsList: [] as DonorNotificationSummary[],
  pushNotificationsList: [] as PushNotificationItem[],
  pageLoading: true,
  pageLoadingError: false,
  refreshing: false,
  finished: false,
  notificationLatestLoading: false,
  notificationLatestError: false,
  totalNotification: null as number | null,
  pageIndex: 0,
  readNotification: [] as PushNotificationItem[],
  allNotificationsOpened: false as boolean | number | undefined,
  totalUnreadCount: 0,
};

/** A count that is not known yet stays unknown; none falls below 0. */
const lowered = <Count extends number | null>(count: Count, by: number) =>
  (count === null ? null : Math.max(count - by, 0)) as Count;

export const notifications = slice(initial, ({ grows }) => ({
  NOTIFICATIONS_FETCH_STARTED: { notificationsList: [], pageLoading: true, pageLoadingError: false },
  NOTIFICATIONS_FETCH_SUCESS: (_state, action: { notifications: DonorNotificationSummary[]; total: number }) => ({
    notificationsList: action.notifications,
    totalNotification: action.total,
    pageLoading: false,
  }),
  NOTIFICATIONS_FETCH_FAILED: { pageLoadingError: true, pageLoading: false },

  ...grows('PUSH_NOTIFICATIONS_FETCH', 'pushNotificationsList', {
    page: 'pushNotifications',
    next: 'pageIndex',
    loading: 'notificationLatestLoading',
    error: 'notificationLatestError',
    // The first row of a page tells how many are unread; a page without rows tells nothing.
    also: ([first], { allNotificationsOpened }: { allNotificationsOpened?: boolean | number }) => ({
      allNotificationsOpened,
      ...(first && { totalUnreadCount: first.TotalUnreadCount ?? 0 }),
    }),
  }),
  PUSH_NOTIFICATIONS_FINISH: { finished: true },
  INIT_STATE_NOTIFICATION: { pageIndex: 0, finished: false, pushNotificationsList: [], readNotification: [] },

  // The item is appended without a check for duplicates, so opening the same one twice lists it
  // twice. A total of 5 becomes 4, and an unknown total stays null.
  NOTIFICATIONS_OPEN_FETCH_STARTED: (state, { item }: { item: PushNotificationItem }) => ({
    readNotification: [...state.readNotification, item],
    totalNotification: lowered(state.totalNotification, 1),
  }),
  // The unread count waits for the answer, unlike the total, which has already gone down.
  NOTIFICATIONS_OPEN_FETCH_SUCESS: ({ totalUnreadCount }) => ({
    totalUnreadCount: lowered(totalUnreadCount, 1),
    refreshing: false,
  }),
  // Both counts are read from the old state, so resetting totalUnreadCount does not disturb the
  // subtraction: a total of 7 with 3 unread becomes 4.
  MARK_ALL_NOTIFICATIONS_READ: state => ({
    pushNotificationsList: state.pushNotificationsList.map(item => ({ ...item, IsOpened: true })),
    allNotificationsOpened: true,
    totalNotification: lowered(state.totalNotification, state.totalUnreadCount),
    totalUnreadCount: 0,
  }),
  RESET_PERSIST_DATA: { totalNotification: null },
}));
