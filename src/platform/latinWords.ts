import type { ReactNode } from 'react';

/** A browser takes the letters of Latin words from their own typeface by itself: `loadFonts` sees to that. */
export const withLatinWords = (children: ReactNode, _style: unknown): ReactNode => children;
