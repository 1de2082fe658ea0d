import { request } from '../../store/request';
import { act } from '../../store/run';
import type { AlbumEntry } from '../../store/slices/projectAlbum';
import type { AppAction } from '../../store/store';
import { filesOf, type PhaseFile } from '../commitments/projects';

const albumEntry = ({ address: uri, isFilm }: PhaseFile): AlbumEntry => (isFilm ? { uri, type: 'stereo' } : { uri });

const albumIsEmpty = { empty: true };

/** The pictures and videos of a project's progress. */
export const fetchProjectAlbum = request(
  'PROJECT_ALBUMS_FETCH',
  ({ api }) => api.GetProjectsProgress2,
  phases => {
    const entries = phases.flatMap(filesOf).map(albumEntry);
    const none = entries.map(() => 0);
    return { entries, loadQueue: none, videoPlay: none };
  },
  { accepts: phases => phases.length > 0, failure: () => albumIsEmpty },
);

export const loadHandle = act(({ dispatch, getState }, index: number) => {
  if (getState().projectAlbum.loadQueue[index] !== 1) dispatch({ type: 'LOAD_HANDEL_PROJECT_ALBUM', load: index });
});
/** 2 plays the video, 1 and 3 stop it, anything else stops them all. */
export const videoHandel = (video: { index: number; video_action: number }): AppAction => ({
  type: 'HANDEL_VIDEO_PROJECT_ALBUM',
  ...video,
});
export const stopAllVideos = (): AppAction => ({ type: 'PROJECT_VIDEOS_STOPS' });
export const projectAlbumClean = (): AppAction => ({ type: 'PROJECT_ALBUMS_CLEAN_UP' });
