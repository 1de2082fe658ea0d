import type { ReactNode } from 'react';
import { Modal, StyleSheet } from 'react-native';
import { Pause } from '../../components/motion/Pause';
import { Box } from '../../theme/kit';

interface DialogProps {
  label: string;
  backdrop: string;
  /** The system's back button; a dialog without it stays. */
  onBack?: () => void;
  children: ReactNode;
}

/** A panel in the middle, over everything else. */
export const Dialog = ({ label, backdrop, onBack = () => {}, children }: DialogProps) => (
  <Modal aria-label={label} transparent animationType="fade" statusBarTranslucent onRequestClose={onBack}>
    <Box alignItems="center" justifyContent="center" style={[StyleSheet.absoluteFill, { backgroundColor: backdrop }]}>
      <Box
        role="alertdialog"
        aria-label={label}
        width="87.5%"
        maxWidth={420}
        backgroundColor="White"
        padding="l"
        borderRadius="card"
      >
        {children}
      </Box>
      <Pause />
    </Box>
  </Modal>
);
