import type { ReactNode } from 'react';
import { Box, Text } from '../../theme/kit';
import { Icon } from '../Icon';
import { Touch } from '../Touch';

interface RadioRowProps {
  label: string;
  isChosen: boolean;
  onPress(): void;
  /** Stands before the label. */
  children?: ReactNode;
}

/** One of a few choices, one below the other. */
export const RadioRow = ({ label, isChosen, onPress, children }: RadioRowProps) => (
  <Touch
    accessibilityRole="radio"
    label={label}
    aria-checked={isChosen}
    onPress={onPress}
    flexDirection="row"
    alignItems="center"
    gap="m"
    minHeight={60}
    borderBottomWidth={1}
    borderColor="LightStrock"
  >
    {children}
    <Text variant="bodyMeduim" flex={1}>
      {label}
    </Text>
    <Box
      width={24}
      height={24}
      alignItems="center"
      justifyContent="center"
      borderWidth={isChosen ? 0 : 1.5}
      borderColor="Gray_1"
      backgroundColor={isChosen ? 'Primary' : 'White'}
      style={{ borderRadius: 12 }}
    >
      {isChosen && <Icon name="check" size={16} color="White" />}
    </Box>
  </Touch>
);
