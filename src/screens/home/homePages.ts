const PAGES = 4;

/** Which screenful of the home tab is in view, from 1 to 4. */
export const pageAt = (offset: number, pageHeight: number): number =>
  Math.min(PAGES, Math.max(1, Math.ceil(offset / pageHeight)));
