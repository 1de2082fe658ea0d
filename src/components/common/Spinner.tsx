import { ActivityIndicator, type StyleProp, type ViewStyle } from 'react-native';
import { appStrings } from '../../localization/strings';
import { Box } from '../../theme/kit';

interface SpinnerProps {
  size?: 'small' | 'large';
  color?: string;
  style?: StyleProp<ViewStyle>;
  /** Takes all the free space. */
  fullScreen?: boolean;
}

export const Spinner = ({ size = 'large', color = '#F6B74A', style, fullScreen = false }: SpinnerProps) => (
  <Box alignSelf="stretch" alignItems="center" justifyContent="center" style={[style, fullScreen && { flex: 1 }]}>
    <ActivityIndicator size={size} color={color} accessibilityLabel={appStrings.kit.loading} />
  </Box>
);
