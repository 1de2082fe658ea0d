import type { ReactNode } from 'react';
import type { DrawingName } from '../../assets/drawings';
import { useAnnounced } from '../../hooks/useAnnounced';
import { Box, Text } from '../../theme/kit';
import { BUTTON_HEIGHT, DonateButton } from '../DonateButton';
import { Drawing } from '../Drawing';
import { Heading } from './Heading';

interface PictureMessageProps {
  drawing?: DrawingName;
  title?: string;
  text?: string;
  button?: { title: string; onPress: () => void; loading?: boolean };
  /** It comes into sight without a press: a fault, or how something has ended. */
  isNews?: boolean;
  children?: ReactNode;
}

/**
 * What a page says in place of its content: a picture, a few words and perhaps a way on. Without a picture it speaks for
 * a part of the page, and stands where that begins: the middle of a long part may be out of sight.
 */
export function PictureMessage({ drawing, title, text, button, isNews = false, children }: PictureMessageProps) {
  useAnnounced(isNews && [title, text].filter(Boolean).join('. '));
  return (
    <Box
      role={isNews ? 'alert' : undefined}
      flexGrow={drawing && 1}
      alignItems="center"
      justifyContent="center"
      paddingHorizontal="l"
      paddingVertical="l"
    >
      {drawing && <Drawing name={drawing} />}
      {title && (
        <Heading textAlign="center" marginTop="l">
          {title}
        </Heading>
      )}
      {text && (
        <Text variant="bodyRegular" color="Muted" textAlign="center" marginTop="s" maxWidth={300}>
          {text}
        </Text>
      )}
      {button && (
        <DonateButton
          dimension={{ height: BUTTON_HEIGHT, width: 200 }}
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
}
