import type { StyleProp, TextStyle } from 'react-native';
import type { DrawingName } from '../../assets/drawings';
import { Box, Text } from '../../theme/kit';
import { Drawing } from '../Drawing';
import { FailedToLoad } from '../FailedToLoad';
import { Spinner } from './Spinner';

interface EmptyPageProps {
  loading?: boolean;
  /** Anything but nothing: the list could not be loaded. */
  error?: unknown;
  onReload(): void;
  image?: DrawingName;
  headText?: string;
  text?: string;
  textStyle?: StyleProp<TextStyle>;
}

/** Stands in place of a list that is on its way, failed, or has no rows. */
export function EmptyPage({ loading = false, image, headText, text, textStyle, error, onReload }: EmptyPageProps) {
  if (loading) return <Spinner fullScreen />;
  if (error) return <FailedToLoad onRetry={onReload} />;
  return (
    <Box flexGrow={1} alignItems="center" justifyContent="center" padding="l" gap="xs">
      {image && <Drawing name={image} width={140} />}
      {headText ? (
        <Text variant="title_3_SemiBold" textAlign="center">
          {headText}
        </Text>
      ) : null}
      {text ? (
        <Text variant="bodyRegular" textAlign="center" maxWidth={280} style={[{ color: '#6E6B6E' }, textStyle]}>
          {text}
        </Text>
      ) : null}
    </Box>
  );
}
