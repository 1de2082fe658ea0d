import type { ComponentProps } from 'react';
import { Box } from '../../theme/kit';

/** A line between two parts of a page. */
export const Divider = (box: ComponentProps<typeof Box>) => <Box height={1} backgroundColor="LightStrock" {...box} />;
