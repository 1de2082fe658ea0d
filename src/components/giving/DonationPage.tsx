import type { ReactNode, Ref } from 'react';
import { KeyboardAvoidingView, type ScrollViewInstance, StyleSheet } from 'react-native';
import { useAppSelector } from '../../hooks/store';
import { Box } from '../../theme/kit';
import { FormScroll } from '../form/FormScroll';
import { BusyCover } from '../page/BusyCover';
import { FocusAwareStatusBar } from '../page/FocusAwareStatusBar';

interface DonationPageProps {
  header: ReactNode;
  /** Draws itself over the foot of the page. */
  sheet: ReactNode;
  isSheetOpen: boolean;
  scrollRef?: Ref<ScrollViewInstance>;
  children: ReactNode;
}

/** A page on which a donor chooses what to give: a bar, blocks that scroll, and the sheet with the total. */
export function DonationPage({ header, sheet, isSheetOpen, scrollRef, children }: DonationPageProps) {
  // From the press of a button to its end, nothing can be touched.
  const isBusy = useAppSelector(({ cart, gift }) => cart.cartPageLoading || gift.createNewGiftLoading);
  return (
    <Box flex={1} backgroundColor="White">
      <FocusAwareStatusBar barStyle="dark-content" />
      <KeyboardAvoidingView behavior="padding" style={styles.whole}>
        {header}
        <FormScroll ref={scrollRef} covered={isSheetOpen ? 200 : 0} footer={isSheetOpen ? 220 : 40}>
          {children}
        </FormScroll>
        {sheet}
      </KeyboardAvoidingView>
      {isBusy && <BusyCover />}
    </Box>
  );
}

const styles = StyleSheet.create({
  whole: { flex: 1 },
});
