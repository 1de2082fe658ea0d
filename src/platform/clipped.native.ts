/** Nothing on a phone scrolls by itself. */
export const clipped = { overflow: 'hidden' } as const;
