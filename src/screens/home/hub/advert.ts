import type { AdsPopUp } from '../../../services/records/startUp';

/** An advert is counted from 1 on; a tap adds two, a close one. */
const USED_UP = 3;

/** Whether an advert may pop up over the home tab, by how far the donor's language has used it up. */
export const mayPopUp = ({ IsSplashScreen, StoryId }: AdsPopUp, views: number): boolean =>
  !IsSplashScreen && StoryId !== 0 && views >= 1 && views < USED_UP;
