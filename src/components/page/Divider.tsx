import type { ComponentProps } from 'react';
import { Box, Text } from '../../theme/kit';

/** A line between two parts of a page. */
export const Divider = (box: ComponentProps<typeof Box>) => <Box height={1} backgroundColor="LightStrock" {...box} />;

/** A line with a word in its middle, such as "or". */
export const WordDivider = ({ word, ...box }: ComponentProps<typeof Box> & { word: string }) => (
  <Box alignSelf="stretch" flexDirection="row" alignItems="center" gap="xs" {...box}>
    <Divider flex={1} />
    <Text variant="bodyRegular">{word}</Text>
    <Divider flex={1} />
  </Box>
);
