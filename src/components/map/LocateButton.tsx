import { StyleSheet } from 'react-native';
import { appStrings } from '../../localization/strings';
import { shadows } from '../../theme/shadows';
import { IconButton } from '../IconButton';

/** Brings a map to the donor. */
export const LocateButton = ({ onPress }: { onPress: () => void }) => (
  <IconButton
    icon="locate"
    label={appStrings.places.findMe}
    onPress={onPress}
    width={48}
    height={48}
    backgroundColor="White"
    style={styles.round}
  />
);

const styles = StyleSheet.create({ round: { borderRadius: 24, boxShadow: shadows.card } });
