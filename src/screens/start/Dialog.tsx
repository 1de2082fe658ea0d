import { type ReactNode, useEffect, useState } from 'react';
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

/** Longer than it takes to come. */
const PATIENCE = 1000;

/** A panel in the middle, over everything else. An iPhone loses one that comes while a sheet is open: it comes again. */
export function Dialog({ label, backdrop, onBack = () => {}, children }: DialogProps) {
  const [tries, setTries] = useState(0);
  const [isThere, setThere] = useState(false);
  useEffect(() => {
    if (isThere) return;
    const again = setInterval(() => setTries(count => count + 1), PATIENCE);
    return () => clearInterval(again);
  }, [isThere]);
  return (
    <Modal
      key={tries}
      aria-label={label}
      transparent
      animationType="fade"
      statusBarTranslucent
      onShow={() => setThere(true)}
      onRequestClose={onBack}
    >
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
}
