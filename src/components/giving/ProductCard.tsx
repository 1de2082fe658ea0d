/*
 * Draws a product as a row: picture, then title and country, then price and whatever the caller
 * adds. Without `onOpen` the title is plain text that can't be pressed. A price of 0 is still
 * shown, as only undefined hides it, and the children appear either way.
 */
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { appStrings } from '../../localization/strings';
import type { Id } from '../../services/records/replies';
import { Colors } from '../../theme/colors';
import { amountWithCama } from '../../theme/format';
import { Box, Text } from '../../theme/kit';
import { Country } from '../cause/Country';
import { Picture } from '../Picture';
import { Touch } from '../Touch';

/**
 * Further `Box` props are spread after the card's own, so a caller can override its padding or
 * border.
 */
interface ProductCardProps extends ComponentProps<typeof Box> {
  imageUrl?: string;
  /**
   * Cut off after two lines on screen, while the label carries it in full for screen readers.
   */
  title: string;
  /** The country's name. */
  subtitle?: string;
  countryId?: Id;
  /** Of one unit. */
  price?: number;
  /** Opens its page. */
  onOpen?: () => void;
  /** Stands at the end, under the price. */
  children?: ReactNode;
}

/** A seasonal product in one row. */
export const ProductCard = ({
  imageUrl,
  title,
  subtitle,
  countryId,
  price,
  onOpen,
  children,
  ...box
}: ProductCardProps) => (
  <Box
    flexDirection="row"
    alignItems="center"
    gap="xs"
    padding="s"
    borderWidth={1}
    borderColor="Gray_2"
    borderRadius="card"
    {...box}
  >
    <Picture source={imageUrl} contentFit="cover" transition={150} style={styles.picture} />
    <Box flex={1} gap="s">
      <Touch label={title} onPress={onOpen} disabled={!onOpen} accessibilityRole={onOpen ? 'button' : undefined}>
        <Text variant="bodyMeduim" numberOfLines={2}>
          {title}
        </Text>
      </Touch>
      <Country id={countryId} name={subtitle} />
    </Box>
    <Box alignItems="flex-end" gap="s">
      {price !== undefined && (
        <Text variant="title_3_SemiBold" color="Primary">
          {amountWithCama(price)} {appStrings.campain.QR}
        </Text>
      )}
      {children}
    </Box>
  </Box>
);

/**
 * The fixed size keeps the row's layout steady, and the grey shows wherever no picture covers it.
 */
const styles = StyleSheet.create({
  picture: { width: 72, height: 72, borderRadius: 12, backgroundColor: Colors.Gray_3 },
});
