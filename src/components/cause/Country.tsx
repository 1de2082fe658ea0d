import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';
import type { Id } from '../../services/records/replies';
import { Colors } from '../../theme/colors';
import { getCountryFlag } from '../../theme/format';
import { Box, Text } from '../../theme/kit';

/** Where the help goes. */
export const Country = ({ id, name }: { id?: Id; name?: string }) => (
  <Box flexDirection="row" alignItems="center">
    <Image source={id ? getCountryFlag(id) : undefined} contentFit="cover" style={styles.flag} />
    <Text variant="bodyRegular" marginStart="s" flexShrink={1}>
      {name}
    </Text>
  </Box>
);

const styles = StyleSheet.create({
  flag: { width: 32, height: 23, borderRadius: 5, borderWidth: 1, borderColor: Colors.Gray_3 },
});
