import type { ComponentType } from 'react';
import type { Load } from './routes';

export type Screen = ComponentType<object>;

const loaded = new Map<Load, Screen>();

/** The screen, when its code is here already. */
export const readyScreen = (load: Load): Screen | undefined => loaded.get(load);

/** For a screen that comes with the app's first code. */
export const addScreen = (load: Load, screen: Screen): void => void loaded.set(load, screen);

/** A failed download is tried again at the next call. */
export async function fetchScreen(load: Load): Promise<void> {
  const { default: screen } = await load();
  addScreen(load, screen as Screen);
}
