import type { ReactNode, Ref } from 'react';
import { KeyboardAvoidingView, type ScrollViewInstance, StyleSheet } from 'react-native';
import { useAppSelector } from '../../hooks/store';
import { Box } from '../../theme/kit';
import { FocusAwareStatusBar } from '../FocusAwareStatusBar';
import { FormScroll } from '../FormScroll';
import { LoadingSpinner } from '../LoadingSpinner';

/** From the press of a button to its end, nothing on the page can be touched. */
export function BusyCover() {
  const isBusy = useAppSelector(({ cart, gift }) => cart.cartPageLoading || gift.createNewGiftLoading);
  return isBusy ? (
    <Box alignItems="center" justifyContent="center" style={styles.cover}>
      <LoadingSpinner color="Primary" />
    </Box>
  ) : null;
}

interface DonationPageProps {
  header: ReactNode;
  /** Draws itself over the foot of the page. */
  sheet: ReactNode;
  isSheetOpen: boolean;
  scrollRef?: Ref<ScrollViewInstance>;
  children: ReactNode;
}

/** A page on which a donor chooses what to give: a bar, blocks that scroll, and the sheet with the total. */
export const DonationPage = ({ header, sheet, isSheetOpen, scrollRef, children }: DonationPageProps) => (
  <Box flex={1} backgroundColor="White">
    <FocusAwareStatusBar barStyle="dark-content" />
    <KeyboardAvoidingView behavior="padding" style={styles.whole}>
      {header}
      <FormScroll ref={scrollRef} covered={isSheetOpen ? 200 : 0} footer={isSheetOpen ? 250 : 60}>
        {children}
      </FormScroll>
      {sheet}
    </KeyboardAvoidingView>
    <BusyCover />
  </Box>
);

const styles = StyleSheet.create({
  whole: { flex: 1 },
  cover: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(255,255,255,0.5)' },
});
