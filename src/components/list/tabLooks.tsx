import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { alpha, type ColorName, Colors } from '../../theme/colors';
import { Box, Text } from '../../theme/kit';
import { CountBadge } from '../CountBadge';
import { SvgSupportedImage } from '../SvgSupportedImage';
import type { Tab, TabFace, TabLook } from './Tabs';
import { inkOn, pillGround } from './tabColors';

interface TitleProps extends ComponentProps<typeof Text> {
  tab: Tab;
  color: ColorName;
}

const Title = ({ tab: { title, count = 0 }, ...text }: TitleProps) => (
  <Box flexDirection="row" alignItems="center" justifyContent="center" gap="s">
    <Text {...text}>{title}</Text>
    {count > 0 && <CountBadge count={count} />}
  </Box>
);

const Underlined = ({ tab, isSelected, hasIcons }: TabFace) => {
  const color = isSelected ? 'Primary' : 'Black';
  return (
    <Box flexGrow={1} alignItems="center" justifyContent="flex-end">
      {hasIcons && <SvgSupportedImage source={tab.icon} tint={Colors[color]} style={styles.smallIcon} />}
      <Title tab={tab} variant={hasIcons ? 'Caption_1_Regular' : 'bodyMeduim'} color={color} />
      <Box style={styles.underline} backgroundColor={isSelected ? 'Primary' : undefined} />
    </Box>
  );
};

/** Titles, with drawings or without, over a line. */
export const underlined: TabLook = {
  Face: Underlined,
  isShared: true,
  row: { borderBottomWidth: StyleSheet.hairlineWidth, borderColor: Colors.Gray_1 },
  tabs: { paddingHorizontal: 24, gap: 20 },
};

interface RoundedProps extends TabFace {
  ground: string;
  ink?: ColorName;
  rim: ColorName;
}

const Rounded = ({ tab, isSelected, ground, ink = 'Black', rim }: RoundedProps) => (
  <Box style={[styles.rounded, { backgroundColor: ground }]} borderColor={isSelected ? 'Primary' : rim}>
    <Title tab={tab} variant={isSelected ? 'bodyMeduim' : 'bodyRegular'} color={ink} />
  </Box>
);

const Pill = (face: TabFace) => {
  const ground = pillGround(face.tab.color, face.isSelected);
  return <Rounded {...face} ground={ground} ink={face.isSelected ? inkOn(ground) : 'Black'} rim="White" />;
};

/** Rounded, each on a colour of its own. */
export const pills: TabLook = {
  Face: Pill,
  row: { backgroundColor: Colors.White },
  tabs: { paddingHorizontal: 24, paddingVertical: 13, gap: 12 },
};

const Tile = ({ tab, isSelected, hasIcons }: TabFace) => {
  const ground = isSelected ? tab.color || Colors.Primary : Colors.Gray_3;
  const ink = inkOn(ground);
  return (
    <Box style={[styles.tile, { backgroundColor: ground }]}>
      {hasIcons && <SvgSupportedImage source={tab.icon} tint={Colors[ink]} style={styles.icon} />}
      <Title tab={tab} variant="Caption_1_Meduim" color={ink} textAlign="center" numberOfLines={2} maxWidth={136} />
    </Box>
  );
};

/** A drawing over a title; the selected one is filled with its colour. */
export const tiles: TabLook = {
  Face: Tile,
  isShared: true,
  row: { backgroundColor: Colors.White },
};

const Chip = (face: TabFace) => (
  <Rounded {...face} ground={face.isSelected ? alpha(face.tab.color ?? '', 0.1) : Colors.White} rim="Gray_2" />
);

/** Below other tabs: the parts of the selected one. */
export const chips: TabLook = {
  Face: Chip,
  isShared: true,
  row: { backgroundColor: Colors.White },
  tabs: { paddingHorizontal: 24, paddingVertical: 12, gap: 12 },
};

const styles = StyleSheet.create({
  smallIcon: { width: 24, height: 20, marginBottom: 8 },
  underline: { alignSelf: 'stretch', height: 3, marginTop: 17, borderTopStartRadius: 3, borderTopEndRadius: 3 },
  rounded: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: 16, borderWidth: 1, borderRadius: 12 },
  icon: { width: 24, height: 24, marginBottom: 4 },
  tile: { flexGrow: 1, minWidth: 88, alignItems: 'center', justifyContent: 'center', padding: 12 },
});
