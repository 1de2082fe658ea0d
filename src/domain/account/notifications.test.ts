import { expect, test } from 'vitest';
import type { PushNotificationItem } from '../../services/records/startUp';
import { createTestStore } from '../../store/testStore';
import {
  dismissNotifications,
  fetchLatestNotifications,
  fetchNotifications,
  initNotification,
  markAllNotificationsRead,
} from './notifications';

const PAGE = 15;
const row = (id: number, TotalUnreadCount?: number) =>
  ({ NotificationLogID: id, NotificationID: id, IsOpened: false, TotalUnreadCount }) as PushNotificationItem;
const page = (unread: number, length = PAGE) =>
  Array.from({ length }, (_, at) => row(100 * unread + at, at === 0 ? unread : undefined));

/** Pages come in this order; nothing stands for one that is lost. */
function centre(...pages: (PushNotificationItem[] | undefined)[]) {
  const asked: number[] = [];
  const api = {
    GetDonorNotifications: async () => ({
      DonorNotifications: [
        { Id: 1, Title: 'Needs', Count: 2 },
        { Id: 2, Title: 'Overdue', Count: 0 },
      ],
      Total: 2,
      TotalUnreadCount: 3,
    }),
    GetLatestNotifications: async (at: number) => {
      asked.push(at);
      const Data = pages.shift();
      return Data && { Data };
    },
    OpenNotification: async () => ({ Success: true }),
    markAllNotificationsRead: async () => ({}),
  };
  const store = createTestStore({ api });
  const state = () => store.getState().notifications;
  const loadMore = () => store.dispatch(fetchLatestNotifications(state().pageIndex));
  return { ...store, asked, state, loadMore };
}

test('the bell counts what waits, goes down with each notification that is opened, and never below nothing', async () => {
  const { dispatch, state, loadMore } = centre(page(1, 2));
  await dispatch(fetchNotifications());
  await loadMore();
  expect(state()).toMatchObject({ totalNotification: 5, totalUnreadCount: 1, finished: true });
  expect(state().notificationsList).toHaveLength(1);
  for (const item of page(1, 7)) await dispatch(dismissNotifications(item));
  expect(state()).toMatchObject({ totalNotification: 0, totalUnreadCount: 0 });
});

test('marking all as read brings the bell down while a page is on its way, and after an empty one', async () => {
  const { dispatch, state, loadMore } = centre(page(3), page(3), []);
  await dispatch(fetchNotifications());
  await loadMore();
  const further = loadMore();
  await dispatch(markAllNotificationsRead());
  expect(state().totalNotification).toBe(2);
  await further;

  await dispatch(fetchNotifications());
  await loadMore();
  await dispatch(markAllNotificationsRead());
  expect(state().totalNotification).toBe(2);
});

test('a page that is lost is asked for again, and one that comes after the centre was closed stays out', async () => {
  const { dispatch, state, loadMore, asked } = centre(page(3), undefined, page(3), page(3));
  for (let times = 0; times < 3; times++) await loadMore();
  expect(asked).toEqual([0, 1, 1]);
  const late = loadMore();
  dispatch(initNotification());
  await late;
  expect(state()).toMatchObject({ pushNotificationsList: [], pageIndex: 0 });
});
