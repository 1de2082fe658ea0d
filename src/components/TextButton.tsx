/*
 * Renders a pressable row of words with an optional icon before them and an optional arrow after.
 * One colour is worked out for the whole row. The remaining props go to Touch after the defaults
 * set here, so a caller can replace the layout, such as minHeight or gap.
 */
import type { ComponentProps } from 'react';
import type { IconName } from '../assets/icons';
import type { ColorName } from '../theme/colors';
import { Text } from '../theme/kit';
import type { TextVariant } from '../theme/theme';
import { Icon } from './Icon';
import { Touch } from './Touch';

interface TextButtonProps extends Omit<ComponentProps<typeof Touch>, 'children'> {
  title: string;
  icon?: IconName;
  /** An arrow after the words: there is a page behind them. */
  leadsOn?: boolean;
  color?: ColorName;
  variant?: TextVariant;
}

/** Words that can be pressed. */
export function TextButton({
  title,
  icon,
  leadsOn = false,
  color = 'Primary',
  variant = 'bodyMeduim',
  disabled,
  ...touch
}: TextButtonProps) {
  // Disabled wins over a colour the caller asked for, in icon, words and arrow alike.
  const ink = disabled ? 'Gray_1' : color;
  return (
    <Touch flexDirection="row" alignItems="center" minHeight={44} gap="ss" disabled={disabled} {...touch}>
      {icon && <Icon name={icon} size={18} color={ink} />}
      <Text variant={variant} color={ink} textAlign="center">
        {title}
      </Text>
      {leadsOn && <Icon name="chevronForward" size={16} color={ink} />}
    </Touch>
  );
}
