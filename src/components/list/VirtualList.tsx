import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import type { ReactNode, Ref } from 'react';
import { View } from 'react-native';
import { isRTL } from '../../platform/layoutDirection';
import { InFront } from './InFront';
import { sparingScroll } from './sparingScroll';

// In a browser the rows stand outside the direction of the page.
const direction = { dir: isRTL ? 'rtl' : 'ltr' };

interface VirtualListProps<Item> extends Omit<FlashListProps<Item>, 'renderItem'> {
  ref?: Ref<FlashListRef<Item>>;
  renderItem: (row: { item: Item; index: number }) => ReactNode;
}

/** A long list: only the rows near the window exist, and they read in the donor's direction. */
export const VirtualList = <Item,>({ renderItem, ...list }: VirtualListProps<Item>) => (
  <InFront>
    <FlashList
      // What sticks to the top follows each movement.
      {...(!list.stickyHeaderIndices && sparingScroll)}
      // Under a search, the keyboard takes no tap from the rows, and leaves the last of them to a finger that scrolls.
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      {...list}
      renderItem={row => <View {...direction}>{renderItem(row)}</View>}
    />
  </InFront>
);
