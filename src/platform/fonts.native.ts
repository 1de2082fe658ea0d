import { loadAsync } from 'expo-font';

/** All of them are on the phone already. */
export const loadFonts = (files: Record<string, number>): Promise<void> => loadAsync(files);
