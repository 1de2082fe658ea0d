import type { ComponentProps } from 'react';
import { ScrollView } from 'react-native';

/** A row that scrolls to the side. The keyboard takes no tap from what stands in it. */
export const SideScroll = (row: ComponentProps<typeof ScrollView>) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} keyboardShouldPersistTaps="handled" {...row} />
);
