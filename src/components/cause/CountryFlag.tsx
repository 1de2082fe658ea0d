import { StyleSheet } from 'react-native';
import { Colors } from '../../theme/colors';
import { Picture } from '../Picture';

interface CountryFlagProps {
  /** Address of the picture; without one the place stays empty. */
  source?: string;
  width?: number;
}

/** A country's flag, beside its name. */
export const CountryFlag = ({ source, width = 24 }: CountryFlagProps) => (
  <Picture
    source={source}
    recyclingKey={source}
    contentFit="cover"
    style={[styles.flag, { width, height: (2 * width) / 3, borderRadius: width / 8 }, !source && styles.none]}
  />
);

const styles = StyleSheet.create({
  // White flags need an edge on a white page.
  flag: { borderWidth: StyleSheet.hairlineWidth, borderColor: Colors.Gray_1, backgroundColor: Colors.Gray_3 },
  none: { opacity: 0 },
});
