import { RefreshControl as SystemControl } from 'react-native';
import { Colors } from '../../theme/colors';
import type { RefreshControlProps } from './RefreshControl';

/** The phone's own, in the app's colour. */
export const RefreshControl = (props: RefreshControlProps) => (
  <SystemControl {...props} colors={[Colors.Primary]} tintColor={Colors.Primary} />
);
