/*
 * Tracks a project's media beside two number lists addressed by position, in which 1 marks a
 * loaded entry or a playing video. The fetch fills the three lists together, and later actions
 * change single marks by index.
 */
import { slice } from '../slice';

export interface AlbumEntry {
  uri: string;
  /** Videos only. */
  type?: 'stereo';
}

/**
 * An index outside the list changes nothing: replaced([0, 0], 5, 1) gives a new [0, 0].
 */
const replaced = (list: number[], index: number, value: number) =>
  list.map((old, each) => (each === index ? value : old));
const none = (list: number[]) => list.map(() => 0);

/** The media of one project: which are loaded, and which video plays. */
export const projectAlbum = slice(
  {
    entries: [] as AlbumEntry[],
    loadQueue: [] as number[],
    videoPlay: [] as number[],
    scroll: true,
    pageLoading: true,
    pageLoadingError: false,
    empty: false as boolean | undefined,
  },
  ({ loads }) => ({
    ...loads(
      'PROJECT_ALBUMS_FETCH',
      { entries: 'entries', loadQueue: 'loadQueue', videoPlay: 'videoPlay' },
      { keepsOld: true },
    ),
    // An empty album is no error, so the error flag keeps its value; a missing or false empty
    // raises it. This entry has to follow the loads spread to take the place of the general
    // failure.
    PROJECT_ALBUMS_FETCH_FAILED: (state, { empty }: { empty?: boolean }) => ({
      pageLoading: false,
      empty,
      pageLoadingError: empty === true ? state.pageLoadingError : true,
    }),
    LOAD_HANDEL_PROJECT_ALBUM: ({ loadQueue }, { load }: { load: number }) => ({
      loadQueue: replaced(loadQueue, load, 1),
    }),
    /** 2 plays the video, 1 and 3 stop it, anything else stops them all. */
    HANDEL_VIDEO_PROJECT_ALBUM: ({ videoPlay }, action: { index: number; video_action: number }) => {
      if (action.video_action === 2) return { videoPlay: replaced(videoPlay, action.index, 1), scroll: false };
      if (action.video_action === 1 || action.video_action === 3)
        return { videoPlay: replaced(videoPlay, action.index, 0), scroll: true };
      // scroll keeps its value here, unlike when a single video is stopped.
      return { videoPlay: none(videoPlay) };
    },
    PROJECT_VIDEOS_STOPS: ({ videoPlay }) => ({ videoPlay: none(videoPlay) }),
    PROJECT_ALBUMS_CLEAN_UP: (_state, _action, start) => ({ ...start }),
  }),
);
