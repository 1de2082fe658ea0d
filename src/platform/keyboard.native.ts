import type * as browser from './keyboard';

/** Phones press what has the focus by themselves. */
export const pressByKeys: typeof browser.pressByKeys = () => {};
