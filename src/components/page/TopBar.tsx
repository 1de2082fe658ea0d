import type { ComponentProps, ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Box, Text } from '../../theme/kit';

/** Below the status bar. */
const BAR_HEIGHT = 50;

export const BarTitle = (text: ComponentProps<typeof Text>) => (
  <Text variant="title_2_Meduim" textAlign="center" numberOfLines={1} accessibilityRole="header" {...text} />
);

interface TopBarProps extends Omit<ComponentProps<typeof Box>, 'start' | 'end'> {
  start?: ReactNode;
  title?: string;
  end?: ReactNode;
  /** Room at either side, which keeps the title in the middle. */
  side?: number;
}

/** The row at the top of a screen. Its icons stand in line with the page's margin. */
export function TopBar({ start, title, end, side = 40, children, style, ...box }: TopBarProps) {
  const { top } = useSafeAreaInsets();
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      paddingHorizontal="m"
      style={[{ height: BAR_HEIGHT + top, paddingTop: top }, style]}
      {...box}
    >
      <Box flexDirection="row" minWidth={side} gap="ss" pointerEvents="box-none">
        {start}
      </Box>
      <Box flex={1} paddingHorizontal="ss" pointerEvents="box-none">
        {title ? <BarTitle>{title}</BarTitle> : children}
      </Box>
      <Box flexDirection="row" justifyContent="flex-end" minWidth={side} gap="ss" pointerEvents="box-none">
        {end}
      </Box>
    </Box>
  );
}
