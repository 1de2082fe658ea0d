/*
 * Draws a row of tabs that scrolls sideways and brings a tapped tab into view. The caller owns the
 * selection; this component keeps only a handle on the row and its measured width, both in refs.
 */
import { useRef } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet } from 'react-native';
import { rowOffset } from '../../components/list/rowOffset';
import { SvgSupportedImage } from '../../components/SvgSupportedImage';
import { Touch } from '../../components/Touch';
import { pick } from '../../localization/pick';
import { windowSize } from '../../platform/windowSize';
import type { DonationIcon } from '../../services/records/catalogue';
import { Colors } from '../../theme/colors';
import { Box, Text } from '../../theme/kit';

interface HorizontalListProps {
  data: readonly DonationIcon[];
  currentIndex: number;
  selectItem: (index: number) => void;
}

/**
 * The distance reckoned from one tab to the next. The tabs aren't measured and differ with their
 * names, so the scroll target is approximate.
 */
const STEP = 100;

/** The row of tabs: an icon over a name. */
export function HorizontalList({ data, currentIndex, selectItem }: HorizontalListProps) {
  const row = useRef<ScrollViewInstance>(null);
  // A ref and not state, because the width matters only at the next tap and needn't cause a
  // drawing.
  const width = useRef(0);
  function choose(index: number) {
    selectItem(index);
    // The second value is how far the row can scroll at all. For the fourth tab in a row 900 wide
    // on a screen of 390, rowOffset gets 300 and 510.
    row.current?.scrollTo({ x: rowOffset(index * STEP, width.current - windowSize.width), animated: true });
  }
  return (
    <ScrollView
      ref={row}
      horizontal
      showsHorizontalScrollIndicator={false}
      accessibilityRole="tablist"
      onContentSizeChange={contentWidth => {
        width.current = contentWidth;
      }}
      style={styles.row}
      contentContainerStyle={styles.tabs}
    >
      {data.map((tab, index) => {
        const color = index === currentIndex ? 'Primary' : 'Black';
        // The underline is there under each tab and merely has no colour when the tab isn't
        // selected, so a change of tab doesn't move anything.
        return (
          <Touch
            key={tab.CategoryId}
            accessibilityRole="tab"
            aria-selected={index === currentIndex}
            alignItems="center"
            onPress={() => choose(index)}
          >
            <SvgSupportedImage source={tab.ImagePath} tint={Colors[color]} style={styles.icon} />
            <Text variant="Caption_1_Regular" color={color} marginTop="s" style={{ marginBottom: 17 }}>
              {pick(tab, 'CategoryName')}
            </Text>
            <Box style={styles.underline} backgroundColor={index === currentIndex ? 'Primary' : undefined} />
          </Touch>
        );
      })}
    </ScrollView>
  );
}

/**
 * Without the two zeros the row could stretch or shrink with the page around it instead of keeping
 * the height of its tabs.
 */
const styles = StyleSheet.create({
  row: {
    flexGrow: 0,
    flexShrink: 0,
    marginTop: 22,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.Gray_1,
  },
  tabs: { paddingHorizontal: 24, gap: 20 },
  icon: { width: 24, height: 20 },
  underline: { alignSelf: 'stretch', height: 3, borderTopStartRadius: 3, borderTopEndRadius: 3 },
});
