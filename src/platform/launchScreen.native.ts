/*
 * Leaves the launch screen to expo-splash-screen, which would otherwise hide it by itself.
 */
import { hide, preventAutoHideAsync } from 'expo-splash-screen';

export function keepLaunchScreen(): void {
  void preventAutoHideAsync();
}

export const hideLaunchScreen: () => void = hide;
