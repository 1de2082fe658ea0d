import type { IconName } from '../../assets/icons';
import { Box, Text } from '../../theme/kit';
import { Icon } from '../Icon';
import { SlideUpSheet } from '../SlideUpSheet';
import { Touch } from '../Touch';

export interface ActionRow {
  text: string;
  icon: IconName;
  onPress(): void;
}

interface ActionModalProps {
  isVisible: boolean;
  toggleModal(): void;
  /** Stands out above the others, with a mark that it wants attention. */
  firstRow?: ActionRow;
  rows: readonly ActionRow[];
}

/** What can be done with one entry of a list. Its host closes it. */
export const ActionModal = ({ isVisible, toggleModal, firstRow, rows }: ActionModalProps) => (
  <SlideUpSheet isVisible={isVisible} onClose={toggleModal}>
    <Box paddingTop="m" paddingBottom="xxl">
      {firstRow && (
        <Box borderBottomWidth={1} borderColor="Natural_300">
          <Row {...firstRow} isUrgent />
        </Box>
      )}
      {rows.map(row => (
        <Row key={row.text} {...row} />
      ))}
    </Box>
  </SlideUpSheet>
);

const Row = ({ text, icon, onPress, isUrgent = false }: ActionRow & { isUrgent?: boolean }) => (
  <Touch label={text} onPress={onPress} flexDirection="row" alignItems="center" minHeight={52} paddingHorizontal="m">
    <Icon name={icon} size={isUrgent ? 24 : 20} color={isUrgent ? 'Primary' : 'Black'} />
    <Text variant="title_3_Regular" flex={1} marginHorizontal="xm">
      {text}
    </Text>
    {isUrgent && <Icon name="errorCircle" size={18} color="Error" />}
  </Touch>
);
