import { useEffect, useState } from 'react';
import { Animated, Easing, type StyleProp, type ViewStyle } from 'react-native';
import type { IconName } from '../assets/icons';
import type { ColorName } from '../theme/colors';
import { Box, Text } from '../theme/kit';
import { Icon } from './Icon';
import { MovingView } from './MovingView';
import { glide } from './motion';

const SIZE = 26;
const SMALLEST = 5 / SIZE;

interface IconWithBadgeProps {
  icon: IconName;
  color?: ColorName;
  filled?: boolean;
  /** An icon that turns focused grows into its place and bounces. */
  isFocused?: boolean;
  /** The smaller icon of headers. */
  isNotificationHeader?: boolean;
  number?: number;
  styleBadge?: StyleProp<ViewStyle>;
  /** A dot while there is no number. */
  showActivityIndicator?: boolean;
  indicatorStyle?: StyleProp<ViewStyle>;
}

const Badge = ({ number, style }: { number: number; style?: StyleProp<ViewStyle> }) => (
  <Box
    position="absolute"
    top={-8}
    start={14}
    minWidth={22}
    height={20}
    paddingHorizontal="ss"
    alignItems="center"
    justifyContent="center"
    backgroundColor="Primary"
    borderWidth={2}
    borderColor="White"
    style={[{ borderRadius: 10 }, style]}
  >
    <Text variant="Caption_2_Meduim" color="White" lineHeight={14}>
      {number}
    </Text>
  </Box>
);

const Dot = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <Box
    position="absolute"
    top={0}
    end={-2}
    width={11}
    height={11}
    backgroundColor="Primary"
    borderWidth={2}
    borderColor="White"
    style={[{ borderRadius: 6 }, style]}
  />
);

export function IconWithBadge({
  icon,
  color = 'Black',
  filled,
  isFocused = false,
  isNotificationHeader = false,
  number = 0,
  styleBadge,
  showActivityIndicator = false,
  indicatorStyle,
}: IconWithBadgeProps) {
  const [scale] = useState(() => new Animated.Value(1));
  useEffect(() => {
    if (!isFocused) return;
    scale.setValue(SMALLEST);
    const growth = glide(scale, 1, 600, Easing.bounce);
    return () => growth.stop();
  }, [isFocused, scale]);

  return (
    <Box>
      <MovingView style={{ transform: [{ scale }] }}>
        <Icon name={icon} size={isNotificationHeader ? 24 : SIZE} color={color} filled={filled} />
      </MovingView>
      {number > 0 ? (
        <Badge number={number} style={styleBadge} />
      ) : (
        showActivityIndicator && <Dot style={indicatorStyle} />
      )}
    </Box>
  );
}
