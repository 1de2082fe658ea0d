import type { ComponentProps } from 'react';
import type { IconName } from '../../assets/icons';
import { Text } from '../../theme/kit';
import { CountBadge } from '../CountBadge';
import { Icon } from '../Icon';
import { Touch } from '../Touch';

interface SheetRowProps extends Omit<ComponentProps<typeof Touch>, 'children'> {
  icon: IconName;
  text: string;
  /** Stands out, with a mark that it wants attention. */
  isUrgent?: boolean;
  /** How much waits behind it; 0 is not told. */
  count?: number;
}

/** One thing to do, in a sheet that offers several. */
export const SheetRow = ({ icon, text, isUrgent = false, count = 0, ...touch }: SheetRowProps) => (
  <Touch flexDirection="row" alignItems="center" minHeight={52} paddingHorizontal="l" gap="m" {...touch}>
    <Icon name={icon} color={isUrgent ? 'Primary' : 'Black'} />
    <Text variant="bodyMeduim" flex={1}>
      {text}
    </Text>
    {count > 0 && <CountBadge count={count} />}
    {isUrgent && <Icon name="errorCircle" size={18} color="Error" />}
  </Touch>
);
