import { slice } from '../slice';

export const goodnessFeed = slice({ goodnessFeedNumber: 0 as number | null }, ({ takes }) => ({
  GOODNESS_FEED_NUMBER_FETCH_STARTED: { goodnessFeedNumber: null },
  GOODNESS_FEED_NUMBER_FETCH_SUCESS: takes('goodnessFeedNumber', 'count'),
  GOODNESS_FEED_NUMBER_FETCH_FAILED: { goodnessFeedNumber: null },
}));

interface Collectors {
  loading: boolean;
  messagesList?: unknown;
  pageLoading?: boolean;
  pageLoadingError?: boolean;
}

export const collectors = slice<Collectors>({ loading: false }, ({ busyDuring, loads }) => ({
  ...busyDuring('DONOR_REQUEST_AGENT', 'loading'),
  ...loads('Collectors_Fetch_Messages', { messagesList: 'messages' }),
}));
