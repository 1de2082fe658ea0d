import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';
import { appStrings } from '../../localization/strings';
import type { Id } from '../../services/records/replies';
import { Colors } from '../../theme/colors';
import { amountWithCama } from '../../theme/format';
import { Box, Text } from '../../theme/kit';
import { Country } from '../cause/Country';

interface ProductCardProps {
  imageUrl?: string;
  title: string;
  /** The country's name. */
  subtitle?: string;
  countryId?: Id;
  /** Of one unit. */
  price?: number;
}

/** A seasonal product in one row. */
export const ProductCard = ({ imageUrl, title, subtitle, countryId, price }: ProductCardProps) => (
  <Box
    flexDirection="row"
    alignItems="center"
    gap="xs"
    padding="s"
    borderWidth={1}
    borderColor="Gray_2"
    borderRadius="card"
  >
    <Image source={imageUrl} contentFit="cover" transition={150} style={styles.picture} aria-hidden />
    <Box flex={1} gap="s">
      <Text variant="title_3_Meduim" numberOfLines={1}>
        {title}
      </Text>
      <Country id={countryId} name={subtitle} />
    </Box>
    <Text variant="title_3_SemiBold" color="Primary">
      {amountWithCama(price)} {appStrings.campain.QR}
    </Text>
  </Box>
);

const styles = StyleSheet.create({
  picture: { width: 72, height: 72, borderRadius: 12, backgroundColor: Colors.Gray_3 },
});
