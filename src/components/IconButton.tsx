import type { ComponentProps } from 'react';
import type { IconName } from '../assets/icons';
import { Box } from '../theme/kit';
import { Icon } from './Icon';
import { Badge, type BadgeProps, withCount } from './IconWithBadge';
import { Touch } from './Touch';

interface IconButtonProps extends Omit<ComponentProps<typeof Touch>, 'children'>, BadgeProps {
  icon: IconName;
  size?: number;
  color?: ComponentProps<typeof Icon>['color'];
}

/** Big enough for every finger. */
export const target = { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' } as const;

/** Room for a finger around something small, which keeps its place on the page. */
export function targetAround(size: number) {
  const side = Math.max(size, target.width);
  return { ...target, width: side, height: side, style: { margin: (size - side) / 2 } };
}

/** An icon that can be pressed. */
export const IconButton = ({ icon, size, color, badge, label, ...touch }: IconButtonProps) => (
  <Touch {...target} label={withCount(label, badge)} {...touch}>
    <Box>
      <Icon name={icon} size={size} color={color} />
      <Badge badge={badge} />
    </Box>
  </Touch>
);
