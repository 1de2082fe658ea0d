/** Phones scroll without waiting for new rows. */
export const sparingScroll = {};
