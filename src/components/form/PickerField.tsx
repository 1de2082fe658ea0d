import { Colors } from '../../theme/colors';
import { Box, Text } from '../../theme/kit';
import { Icon } from '../Icon';
import { Touch } from '../Touch';
import type { Fault } from './form';
import { OutlinedBox } from './OutlinedBox';

interface PickerFieldProps {
  label: string;
  /** What is picked, in words. */
  value?: string;
  /** Shows its value, which the donor cannot change here. */
  isFixed?: boolean;
  /** The list to pick from is open. */
  isOpen?: boolean;
  fault?: Fault;
  onPress?(): void;
}

/** The face of a choice: an outlined field that opens a list. */
export const PickerField = ({
  label,
  value = '',
  isFixed = false,
  isOpen = false,
  fault,
  onPress,
}: PickerFieldProps) => (
  <Touch label={`${label}: ${value}`} onPress={onPress} disabled={isFixed}>
    <OutlinedBox
      label={label}
      labelShown={value !== ''}
      look={fault ? 'error' : isOpen ? 'focused' : 'idle'}
      message={fault === true ? undefined : fault}
      style={isFixed && { backgroundColor: Colors.Natural_50 }}
    >
      <Box flex={1} flexDirection="row" alignItems="center" paddingHorizontal="m">
        <Text variant="title_3_Regular" numberOfLines={1} flex={1} opacity={value ? 1 : 0.5}>
          {value || label}
        </Text>
        {!isFixed && <Icon name="chevronDown" size={20} />}
      </Box>
    </OutlinedBox>
  </Touch>
);
