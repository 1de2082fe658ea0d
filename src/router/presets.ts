import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { device } from '../platform/device';
import { isRTL } from '../platform/layoutDirection';

const stay = { gestureEnabled: false };

/** The ways a screen can come and go. Each draws its own header. */
export const presets = {
  /** Can't be swiped away. */
  stay,
  still: { animation: 'none' },
  modal: { presentation: 'modal' },
  /** The screen beneath stays visible, but not on an iPhone. */
  overlay: device.os === 'ios' ? stay : { ...stay, presentation: 'transparentModal' },
  rise: { ...stay, animation: 'slide_from_bottom' },
  /** Falls under a finger that moves down anywhere on it. */
  riseAndFall: { animation: 'slide_from_bottom', gestureDirection: 'vertical', fullScreenGestureEnabled: true },
  fade: { ...stay, animation: 'fade' },
  quickFade: { ...stay, animation: 'fade', animationDuration: 200 },
  /** iPhones change the sides in Arabic themselves. */
  slide: { ...stay, animation: isRTL && device.os === 'android' ? 'slide_from_left' : 'slide_from_right' },
} satisfies Record<string, NativeStackNavigationOptions>;

export type Preset = keyof typeof presets;
