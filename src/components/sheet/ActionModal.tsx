import type { IconName } from '../../assets/icons';
import { Box } from '../../theme/kit';
import { Divider } from '../page/Divider';
import { SheetRow } from './SheetRow';
import { SlideUpSheet } from './SlideUpSheet';

interface ActionRow {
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
    <Box paddingVertical="l">
      {firstRow && (
        <>
          <SheetRow {...firstRow} isUrgent />
          <Divider />
        </>
      )}
      {rows.map(row => (
        <SheetRow key={row.text} {...row} />
      ))}
    </Box>
  </SlideUpSheet>
);
