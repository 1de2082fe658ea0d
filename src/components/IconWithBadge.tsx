import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import type { IconName } from '../assets/icons';
import type { ColorName } from '../theme/colors';
import { Box } from '../theme/kit';
import { CountBadge } from './CountBadge';
import { Icon } from './Icon';
import { MovingView } from './motion/MovingView';
import { glide } from './motion/motion';

const SIZE = 26;
const SMALLEST = 5 / SIZE;

const Dot = () => (
  <Box
    position="absolute"
    top={0}
    end={-2}
    width={11}
    height={11}
    backgroundColor="Primary"
    borderWidth={2}
    borderColor="White"
    style={{ borderRadius: 6 }}
  />
);

export interface BadgeProps {
  /** How many, or a dot for `true`. */
  badge?: number | boolean;
}

/** What a screen reader says of a control with a badge. */
export const withCount = (label: string | undefined, badge: BadgeProps['badge']) =>
  Number(badge) > 0 && badge !== true ? `${label}: ${badge}` : label;

/** What waits, at the corner of an icon. The control's name tells it too. */
export const Badge = ({ badge }: BadgeProps) => {
  if (badge === true) return <Dot />;
  if (!badge) return null;
  return (
    <CountBadge aria-hidden count={badge} position="absolute" top={-8} start={14} borderWidth={2} borderColor="White" />
  );
};

interface IconWithBadgeProps extends BadgeProps {
  icon: IconName;
  color?: ColorName;
  /** An icon that turns focused grows into its place and bounces. */
  isFocused?: boolean;
}

/** The icon of a tab. */
export function IconWithBadge({ icon, color, isFocused = false, badge }: IconWithBadgeProps) {
  const [scale] = useState(() => new Animated.Value(1));
  useEffect(() => {
    if (!isFocused) return;
    scale.setValue(SMALLEST);
    const growth = glide(scale, 1, 600, Easing.bounce);
    return () => {
      growth.stop();
      scale.setValue(1);
    };
  }, [isFocused, scale]);

  return (
    <Box>
      <MovingView style={{ transform: [{ scale }] }}>
        <Icon name={icon} size={SIZE} color={color} />
      </MovingView>
      <Badge badge={badge} />
    </Box>
  );
}
