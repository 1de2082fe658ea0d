/*
 * A one-line notice within a page that otherwise works: the caller's words at the start, a button
 * at the end.
 */
import { useAnnounced } from '../../hooks/useAnnounced';
import { useFailure } from '../../hooks/useFailure';
import { Box, Text } from '../../theme/kit';
import { TextButton } from '../TextButton';

interface PartMissingProps {
  text: string;
  onRetry: () => void;
}

/** The page serves without some of its parts; they can be asked for again. */
export function PartMissing({ text, onRetry }: PartMissingProps) {
  // The button's words and action come from useFailure; when the donor is signed out, the icon
  // changes too, but the text stays the caller's.
  const { button, isSignedOut } = useFailure(onRetry);
  useAnnounced(text);
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      justifyContent="space-between"
      marginHorizontal="l"
      marginTop="m"
      paddingHorizontal="m"
      borderRadius="m"
      backgroundColor="Tertiary04_100"
      accessibilityRole="alert"
    >
      <Text variant="bodyRegular" flex={1}>
        {text}
      </Text>
      <TextButton {...button} icon={isSignedOut ? 'profile' : 'refresh'} />
    </Box>
  );
}
