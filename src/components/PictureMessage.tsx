/*
 * Builds a centred column out of a drawing, a title and whatever optional parts the caller passes.
 * It keeps no state: a press on the button goes straight to the caller's handler, and its loading
 * flag comes from the caller too. Growing to fill the parent is what lets the content sit in the
 * middle of the page.
 */
import type { ReactNode } from 'react';
import type { DrawingName } from '../assets/drawings';
import { Box, Text } from '../theme/kit';
import { DonateButton } from './DonateButton';
import { Drawing } from './Drawing';

interface PictureMessageProps {
  drawing: DrawingName;
  title: string;
  text?: string;
  /**
   * One object, so that a title can't be passed without its handler.
   */
  button?: { title: string; onPress: () => void; loading?: boolean };
  children?: ReactNode;
}

/** What a page says in place of its content: a picture, a few words and perhaps a way on. */
export const PictureMessage = ({ drawing, title, text, button, children }: PictureMessageProps) => (
  <Box flexGrow={1} alignItems="center" justifyContent="center" paddingHorizontal="xxl" paddingVertical="l">
    <Drawing name={drawing} />
    <Text variant="title_2_SemiBold" textAlign="center" marginTop="l">
      {title}
    </Text>
    {text && (
      <Text variant="bodyRegular" textAlign="center" marginTop="xs">
        {text}
      </Text>
    )}
    {button && (
      <DonateButton
        dimension={{ height: 48, width: 200 }}
        withBorder
        text={{ title: button.title }}
        onPress={button.onPress}
        loading={button.loading}
        style={{ marginTop: 24 }}
      />
    )}
    {children}
  </Box>
);
