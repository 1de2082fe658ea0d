import type { ComponentProps, ReactNode } from 'react';
import { Box } from '../../theme/kit';
import { Icon } from '../Icon';
import { target, targetAround } from '../IconButton';
import { Touch } from '../Touch';

interface CheckboxProps extends Omit<ComponentProps<typeof Touch>, 'children'> {
  /** What a screen reader calls it. */
  label: string;
  /** `mixed`: a part of what it stands for. */
  value: boolean | 'mixed';
  onChange(value: boolean): void;
  size?: number;
  /** Stands beside the box and toggles it too. */
  children?: ReactNode;
}

export const Checkbox = ({ label, value, onChange, size = 20, children, ...touch }: CheckboxProps) => (
  <Touch
    accessibilityRole="checkbox"
    label={label}
    aria-checked={value}
    onPress={() => onChange(!value)}
    {...(children
      ? { flexDirection: 'row', alignItems: 'center', gap: 's', minHeight: target.height }
      : targetAround(size))}
    {...touch}
  >
    <Box
      width={size}
      height={size}
      borderRadius="s"
      borderWidth={1.5}
      borderColor={value ? 'Primary' : 'Black'}
      backgroundColor={value ? 'Primary' : 'White'}
      alignItems="center"
      justifyContent="center"
    >
      {value && <Icon name={value === 'mixed' ? 'minus' : 'check'} size={size - 5} color="White" />}
    </Box>
    {children}
  </Touch>
);
