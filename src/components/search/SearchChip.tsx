import type { ComponentProps } from 'react';
import { Text } from '../../theme/kit';
import { Touch } from '../Touch';

/** A text that can be searched for with one tap. */
export const SearchChip = ({ text, ...touch }: { text: string } & ComponentProps<typeof Touch>) => (
  <Touch minHeight={44} maxWidth="100%" justifyContent="center" paddingHorizontal="m" borderRadius="l" {...touch}>
    <Text variant="bodyRegular" numberOfLines={1}>
      {text}
    </Text>
  </Touch>
);
