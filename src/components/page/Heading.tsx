import type { ComponentProps } from 'react';
import { Text } from '../../theme/kit';

/** The title of a part of a page. */
export const Heading = (text: ComponentProps<typeof Text>) => (
  <Text variant="title_2_SemiBold" accessibilityRole="header" {...text} />
);
