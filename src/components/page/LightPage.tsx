import type { ComponentProps } from 'react';
import { Box } from '../../theme/kit';
import { FocusAwareStatusBar } from './FocusAwareStatusBar';

/** The ground of a light page, under a status bar that can be read on it. */
export const LightPage = ({ children, ...box }: ComponentProps<typeof Box>) => (
  <Box flex={1} backgroundColor="White" {...box}>
    <FocusAwareStatusBar barStyle="dark-content" />
    {children}
  </Box>
);
