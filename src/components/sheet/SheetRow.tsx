import type { ComponentProps } from 'react';
import type { IconName } from '../../assets/icons';
import { Text } from '../../theme/kit';
import { Icon } from '../Icon';
import { Touch } from '../Touch';

interface SheetRowProps extends Omit<ComponentProps<typeof Touch>, 'children'> {
  icon: IconName;
  text: string;
  /** Stands out, with a mark that it wants attention. */
  isUrgent?: boolean;
}

/** One thing to do, in a sheet that offers several. */
export const SheetRow = ({ icon, text, isUrgent = false, ...touch }: SheetRowProps) => (
  <Touch flexDirection="row" alignItems="center" minHeight={52} paddingHorizontal="l" gap="m" {...touch}>
    <Icon name={icon} color={isUrgent ? 'Primary' : 'Black'} />
    <Text variant="bodyMeduim" flex={1}>
      {text}
    </Text>
    {isUrgent && <Icon name="errorCircle" size={18} color="Error" />}
  </Touch>
);
