import { appStrings } from '../../localization/strings';
import type { PushNotificationItem } from '../../services/records/startUp';
import { refused } from '../../services/refused';
import { isLastPage } from '../../services/withoutNulls';
import { listReset, pagedList } from '../../store/pagedList';
import { request, submission } from '../../store/request';
import { act } from '../../store/run';

const PAGE_SIZE = 15;

/** The summary groups that have something to tell. */
export const fetchNotifications = request(
  'NOTIFICATIONS_FETCH',
  ({ api }) => api.GetDonorNotifications,
  ({ DonorNotifications = [], Total = 0, TotalUnreadCount = 0 }) => ({
    notifications: DonorNotifications.filter(({ Count = 0 }) => Count > 0),
    total: Total + TotalUnreadCount,
  }),
);

export const fetchLatestNotifications = pagedList(
  'PUSH_NOTIFICATIONS_FETCH',
  ({ api }) =>
    (pageIndex: number) =>
      api.GetLatestNotifications(pageIndex, PAGE_SIZE),
  ({ Data, StatusId }) => ({ pushNotifications: Data, allNotificationsOpened: StatusId }),
  {
    pageAt: 0,
    firstPage: 0,
    end: { type: 'PUSH_NOTIFICATIONS_FINISH', pageSize: PAGE_SIZE, rows: ({ Data }) => Data },
    after({ showNativeToast }, { Data }, [pageIndex]) {
      const isEnd = isLastPage(Data, PAGE_SIZE) && pageIndex !== 0;
      if (isEnd) showNativeToast(appStrings.kit.endOfList, { long: true });
    },
  },
);

export const initNotification = listReset('PUSH_NOTIFICATIONS_FETCH', 'INIT_STATE_NOTIFICATION');

export const markAllNotificationsRead = act(async ({ api, dispatch, getState }) => {
  const answer = await api.markAllNotificationsRead({
    DonorID: getState().auth.donorId,
    LanguageID: api.language,
  });
  if (answer !== undefined && answer !== null && !refused(Object(answer)))
    dispatch({ type: 'MARK_ALL_NOTIFICATIONS_READ' });
});

/** Marks one as opened: at once on the screen, then at the service. */
export const dismissNotifications = submission(
  'NOTIFICATIONS_OPEN_FETCH',
  ({ api, getState }) =>
    ({ NotificationLogID, NotificationID }: PushNotificationItem) =>
      api.OpenNotification({
        DonorID: getState().auth.donorId,
        NotificationLogID,
        NotificationID,
        PlayerID: 0,
        LanguageID: api.language,
      }),
  undefined,
  { started: ([item]) => ({ item }), accepts: reply => reply.Success },
);
