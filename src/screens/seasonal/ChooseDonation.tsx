import { useState } from 'react';
import { ProductCard } from '../../components/giving/ProductCard';
import { Stepper } from '../../components/giving/Stepper';
import { GiveButtons, TotalCard, TotalRow } from '../../components/giving/TotalCard';
import { useDonation } from '../../components/giving/useDonation';
import { IconButton } from '../../components/IconButton';
import { BusyCover } from '../../components/page/BusyCover';
import { Heading } from '../../components/page/Heading';
import { Sheet, useSheet } from '../../components/sheet/Sheet';
import { useGoneToPay } from '../../hooks/useGoneToPay';
import { money } from '../../localization/money';
import { appStrings } from '../../localization/strings';
import type { SeasonalProduct } from '../../services/records/search';
import { Box, Text } from '../../theme/kit';
import { faceOf, keyOf, productDonation, unitPrice } from './products';

interface ChooseDonationProps {
  product: SeasonalProduct;
  isOpen: boolean;
  onClose: () => void;
}

/** How many of a product the donor gives, and the two ways to give them. */
function ChooseDonation({ product, isOpen, onClose }: ChooseDonationProps) {
  /** A number that was given and not paid is remembered: the next one takes its place. */
  function close() {
    choose({ count: 1 });
    onClose();
  }
  const donation = useDonation(productDonation(product, close));
  const { choices, choose, total, isBusy, give } = donation;
  const [chosen, setChosen] = useState(keyOf(product));
  if (chosen !== keyOf(product)) {
    setChosen(keyOf(product));
    donation.beginAnew();
  }
  // A donor who comes back from paying finds the list, and from anywhere else what they have chosen.
  useGoneToPay(close);
  return (
    <Sheet label={appStrings.campain.DonationDetails} isPartOfPage isOpen={isOpen} onClose={onClose}>
      <Box padding="l" gap="m">
        <Box flexDirection="row" alignItems="center" justifyContent="space-between">
          <Heading>{appStrings.campain.DonationDetails}</Heading>
          <IconButton icon="close" label={appStrings.kit.close} onPress={close} />
        </Box>
        <ProductCard {...faceOf(product)} />
        <Stepper count={choices.count} setCount={count => choose({ count })} least={1}>
          <Text variant="large_2_SemiBold" textAlign="center" minWidth={64} aria-live="polite">
            {choices.count}
          </Text>
        </Stepper>
        <TotalCard>
          <TotalRow
            title={appStrings.campain.TotalDonation}
            amount={total}
            remarks={[`${choices.count} X`, money(unitPrice(product))]}
          />
        </TotalCard>
        {total > 0 && <GiveButtons onPress={give} />}
      </Box>
      {isBusy && <BusyCover />}
    </Sheet>
  );
}

/** The sheet over a list of products, which the page draws last, and what opens it. */
export function useChoice() {
  const { open, props } = useSheet();
  const [product, setProduct] = useState<SeasonalProduct>();
  return {
    choose(chosen: SeasonalProduct) {
      setProduct(chosen);
      open();
    },
    sheet: product && <ChooseDonation product={product} {...props} />,
  };
}
