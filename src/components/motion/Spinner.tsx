import type { StyleProp, ViewStyle } from 'react-native';
import type { ColorName } from '../../theme/colors';
import { Box } from '../../theme/kit';
import { LoadingSpinner } from './LoadingSpinner';

interface SpinnerProps {
  size?: 'small' | 'large';
  color?: ColorName;
  style?: StyleProp<ViewStyle>;
  /** Takes all the free space. */
  fullScreen?: boolean;
}

/** The turning ring in the middle of its row. */
export const Spinner = ({ size = 'large', color, style, fullScreen = false }: SpinnerProps) => (
  <Box alignSelf="stretch" alignItems="center" justifyContent="center" style={[style, fullScreen && { flex: 1 }]}>
    <LoadingSpinner size={size === 'small' ? 32 : undefined} color={color} />
  </Box>
);
