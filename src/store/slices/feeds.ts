/*
 * Keeps the number for the goodness feed, and the state of collector requests and their messages.
 * The number is null while it is fetched and after a failure, so readers have to tell null from a
 * count of 0.
 */
import { slice } from '../slice';

export const goodnessFeed = slice({ goodnessFeedNumber: 0 as number | null }, ({ takes }) => ({
  GOODNESS_FEED_NUMBER_FETCH_STARTED: { goodnessFeedNumber: null },
  GOODNESS_FEED_NUMBER_FETCH_SUCESS: takes('goodnessFeedNumber', 'count'),
  GOODNESS_FEED_NUMBER_FETCH_FAILED: { goodnessFeedNumber: null },
}));

interface Collectors {
  loading: boolean;
  /** No answer came to the last order: a collector may be on the way. */
  isUnsure?: boolean;
  messagesList?: unknown;
  pageLoading?: boolean;
  pageLoadingError?: boolean;
}

export const collectors = slice<Collectors>({ loading: false }, ({ loads }) => ({
  DONOR_REQUEST_AGENT_STARTED: { loading: true, isUnsure: false },
  DONOR_REQUEST_AGENT_SUCCESS: { loading: false },
  // An action without isLost counts as a plain failure and gives false. Only a lost answer leaves
  // isUnsure true, until the next request starts.
  DONOR_REQUEST_AGENT_FAILED: (_state, { isLost }) => ({ loading: false, isUnsure: Boolean(isLost) }),
  ...loads('Collectors_Fetch_Messages', { messagesList: 'messages' }),
}));
