import type { ViewStyle } from 'react-native';

/**
 * What reaches beyond the box can't be seen, nor scrolled into sight. Of what is only hidden, browsers show a part again
 * to a keyboard or to a search in the page, and leave it there.
 */
export const clipped = { overflow: 'clip' } as unknown as ViewStyle;
