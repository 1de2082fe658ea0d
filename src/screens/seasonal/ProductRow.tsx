/*
 * Draws one line of a seasonal list, either a category heading or a product card, and the
 * placeholders for products still loading. The type of the row picks the shape: a text becomes a
 * heading, an object a product. Pressing the card opens the basket page through navigation, while
 * the donate button only hands the product to onDonate, so the caller decides how the amount is
 * asked for.
 */
import { DonateButton } from '../../components/DonateButton';
import { ProductCard } from '../../components/giving/ProductCard';
import { Heading } from '../../components/page/Heading';
import { Skeleton } from '../../components/page/Skeleton';
import { Surface } from '../../components/Touch';
import { donationTypes } from '../../domain/common/kinds';
import { useNavigation } from '../../hooks/useNavigation';
import { controlName } from '../../localization/controlName';
import { appStrings } from '../../localization/strings';
import type { SeasonalProduct } from '../../services/records/search';
import { Box } from '../../theme/kit';
import { faceOf, titleOf, unitPrice } from './products';

interface ProductRowProps {
  /** A text is the name of a category, over its products. */
  row: string | SeasonalProduct;
  /** Asks how many of it the donor gives. */
  onDonate: (product: SeasonalProduct) => void;
}

/** One line of a season's list. */
export const ProductRow = ({ row, onDonate }: ProductRowProps) =>
  typeof row === 'string' ? (
    <Heading marginHorizontal="l" marginTop="l" marginBottom="s">
      {row}
    </Heading>
  ) : (
    <Product product={row} onDonate={onDonate} />
  );

function Product({ product, onDonate }: { product: SeasonalProduct; onDonate: ProductRowProps['onDonate'] }) {
  const { navigate } = useNavigation();
  const { Donate } = appStrings.campain;
  // Given to both the surface and the card, so that a press on either one leads to the same page
  // with the same params.
  const open = () =>
    navigate('AddToBasket', {
      DonationType: donationTypes.seasonal,
      item: product,
      productCardType: 1,
      hideGift: true,
    });
  // The button shows the same word on every row; its accessibility label is built from the
  // product's title as well, so that a screen reader can tell the rows apart.
  return (
    <Surface onPress={open} paddingHorizontal="l" paddingVertical="s">
      <ProductCard {...faceOf(product)} price={unitPrice(product)} onOpen={open}>
        <DonateButton
          dimension={{ height: 44 }}
          style={{ minWidth: 80 }}
          text={{ title: Donate, textVariant: 'Caption_1_Meduim' }}
          accessibilityLabel={controlName(Donate, titleOf(product))}
          onPress={() => onDonate(product)}
        />
      </ProductCard>
    </Surface>
  );
}

/**
 * The numbers serve as keys alone; add one for another placeholder.
 */
const PLACES = [1, 2, 3, 4];

/** Stand where products will be. */
export const ProductSkeletons = () => (
  <Box gap="m" padding="l" accessible accessibilityRole="progressbar" accessibilityLabel={appStrings.kit.loading}>
    {PLACES.map(place => (
      <Skeleton key={place} height={98} radius={16} />
    ))}
  </Box>
);
