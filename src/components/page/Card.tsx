import type { ComponentProps, ReactNode } from 'react';
import { Box, Text } from '../../theme/kit';
import { shadows } from '../../theme/shadows';

/** A part of a page, on a ground of its own. */
export const Card = ({ style, ...box }: ComponentProps<typeof Box>) => (
  <Box backgroundColor="White" borderRadius="card" padding="m" style={[{ boxShadow: shadows.card }, style]} {...box} />
);

interface CardLineProps {
  title: string;
  value?: string | number;
  minHeight?: number;
  /** In place of a value that is a text. */
  children?: ReactNode;
}

/** One fact: its name, and across from it what is known. */
export const CardLine = ({ title, value, minHeight = 40, children }: CardLineProps) => (
  <Box flexDirection="row" alignItems="center" gap="m" minHeight={minHeight} paddingVertical="ss">
    <Text variant="bodyRegular" color="Muted" flex={1}>
      {title}
    </Text>
    {children ?? (
      <Text variant="bodyMeduim" maxWidth="60%">
        {value}
      </Text>
    )}
  </Box>
);
