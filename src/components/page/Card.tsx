import type { ComponentProps, ReactNode } from 'react';
import { Box, Text } from '../../theme/kit';
import { shadows } from '../../theme/shadows';

/** A part of a page, on a ground of its own. */
export const Card = ({ style, ...box }: ComponentProps<typeof Box>) => (
  <Box backgroundColor="White" borderRadius="card" padding="m" style={[{ boxShadow: shadows.card }, style]} {...box} />
);

interface CardLineProps {
  title: string;
  value?: string;
  /** In place of a value that is a text. */
  children?: ReactNode;
}

/** One fact: its name, and across from it what is known. */
export const CardLine = ({ title, value, children }: CardLineProps) => (
  <Box flexDirection="row" alignItems="center" justifyContent="space-between" gap="m" minHeight={40}>
    <Text variant="bodyRegular" color="Muted" flexShrink={1}>
      {title}
    </Text>
    {children ?? (
      <Text variant="bodyMeduim" flexShrink={1}>
        {value}
      </Text>
    )}
  </Box>
);
