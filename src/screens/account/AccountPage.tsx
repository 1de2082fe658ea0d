/*
 * Lays out a white, full-height page with a header on top, a form in the middle and an optional
 * footer below. The drawing, heading, text and children share one padded box inside the form,
 * while the footer stands outside it. The component keeps no state: the caller supplies the words
 * and handlers and switches the busy cover. That cover comes after the keyboard-avoiding view, so
 * it is drawn over header, form and footer alike.
 */
import type { ReactNode } from 'react';
import { KeyboardAvoidingView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { DrawingName } from '../../assets/drawings';
import { Drawing } from '../../components/Drawing';
import { FormScroll } from '../../components/form/FormScroll';
import { BusyCover } from '../../components/page/BusyCover';
import { FocusAwareStatusBar } from '../../components/page/FocusAwareStatusBar';
import { Header } from '../../components/page/Header';
import { Box, Text } from '../../theme/kit';

interface AccountPageProps {
  title?: string;
  onBack(): void;
  drawing?: DrawingName;
  heading?: string;
  /** A few words under the heading. */
  text?: ReactNode;
  /** The main button: it stays in reach above the keyboard. */
  footer?: ReactNode;
  isBusy?: boolean;
  /**
   * Follows the text with no gap of the box's own, so children that need space above them bring
   * it.
   */
  children: ReactNode;
}

/** A step on the way into an account: what it is about, a few fields, one button. */
export function AccountPage({ title, onBack, drawing, heading, text, footer, isBusy, children }: AccountPageProps) {
  // The footer takes the larger of 16 and this inset, not their sum: an inset of 34 gives 34, an
  // inset of 0 still gives 16.
  const { bottom } = useSafeAreaInsets();
  return (
    <Box flex={1} backgroundColor="White">
      <FocusAwareStatusBar barStyle="dark-content" />
      <KeyboardAvoidingView behavior="padding" style={styles.whole}>
        <Header left={{ icon: 'arrowBack', onPress: onBack }} title={title} />
        <FormScroll>
          <Box paddingHorizontal="l" paddingTop="m">
            {drawing && (
              <Box alignItems="center" marginBottom="l">
                <Drawing name={drawing} width={184} />
              </Box>
            )}
            {heading && (
              <Text variant="title_1_SemiBold" textAlign="center" accessibilityRole="header">
                {heading}
              </Text>
            )}
            {text && (
              <Text variant="bodyRegular" color="Muted" textAlign="center" marginTop="s">
                {text}
              </Text>
            )}
            {children}
          </Box>
        </FormScroll>
        {footer && (
          <Box paddingHorizontal="l" paddingTop="s" style={{ paddingBottom: Math.max(16, bottom) }}>
            {footer}
          </Box>
        )}
      </KeyboardAvoidingView>
      {isBusy && <BusyCover />}
    </Box>
  );
}

const styles = StyleSheet.create({
  whole: { flex: 1 },
});
