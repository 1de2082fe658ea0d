import { type ReactNode, useEffect, useRef } from 'react';
import { KeyboardAvoidingView, type ScrollViewInstance, StyleSheet } from 'react-native';
import { Box } from '../../theme/kit';
import { FormScroll } from '../form/FormScroll';
import { BusyCover } from '../page/BusyCover';
import { FocusAwareStatusBar } from '../page/FocusAwareStatusBar';
import { DonationTotal, type TotalOptions } from './DonationTotal';
import type { Donation } from './useDonation';

interface DonationPageProps {
  donation: Pick<Donation, 'identity' | 'total' | 'parts' | 'gift' | 'isBusy' | 'give'>;
  header: ReactNode;
  /** Above the blocks, from edge to edge. */
  top?: ReactNode;
  /** What the sheet with the total tells besides. */
  total?: TotalOptions;
  /** A choice that brings the end of the page into view. */
  showsEndAfter?: unknown;
  /** The blocks, from top to bottom. */
  children: ReactNode;
}

/** Scrolls to the end as soon as the sheet that rises at the same time lets it be seen. */
function useShownEnd(choice: unknown) {
  const scroll = useRef<ScrollViewInstance>(null);
  useEffect(() => {
    if (!choice) return;
    const soon = setTimeout(() => scroll.current?.scrollToEnd(), 50);
    return () => clearTimeout(soon);
  }, [choice]);
  return scroll;
}

/** A page on which a donor chooses what to give: a bar, blocks that scroll, and the sheet with the total. */
export function DonationPage({ donation, header, top, total, showsEndAfter, children }: DonationPageProps) {
  const scroll = useShownEnd(showsEndAfter);
  const isSheetOpen = donation.total > 0;
  return (
    <Box flex={1} backgroundColor="White">
      <FocusAwareStatusBar barStyle="dark-content" />
      {header}
      <KeyboardAvoidingView behavior="padding" style={styles.whole}>
        <FormScroll ref={scroll} covered={isSheetOpen ? 200 : 0} footer={isSheetOpen ? 220 : 40}>
          <Box key={donation.identity} gap="xl" paddingTop={top ? undefined : 'm'}>
            {top}
            <Box gap="xl" paddingHorizontal="l">
              {children}
            </Box>
          </Box>
        </FormScroll>
        <DonationTotal {...donation} {...total} />
        {donation.isBusy && <BusyCover />}
      </KeyboardAvoidingView>
    </Box>
  );
}

const styles = StyleSheet.create({
  whole: { flex: 1 },
});
