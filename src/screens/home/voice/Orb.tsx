import { LinearGradient } from 'expo-linear-gradient';
import { Icon } from '../../../components/Icon';
import { Colors } from '../../../theme/colors';

/** The phone's voice assistant, as a donor sees it. */
export const Orb = ({ size }: { size: number }) => (
  <LinearGradient
    colors={[Colors.Additional_2, Colors.Secondary, Colors.Primary]}
    style={{ width: size, height: size, borderRadius: size / 2, alignItems: 'center', justifyContent: 'center' }}
  >
    <Icon name="mic" size={size / 2} color="White" />
  </LinearGradient>
);
