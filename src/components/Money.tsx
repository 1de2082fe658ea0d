import type { ComponentProps } from 'react';
import { currency } from '../localization/money';
import type { ColorName } from '../theme/colors';
import { amountWithCama } from '../theme/format';
import { Text } from '../theme/kit';
import type { TextVariant } from '../theme/theme';

interface MoneyProps extends Omit<ComponentProps<typeof Text>, 'children'> {
  amount?: number;
  /** Of the currency, which steps back behind the amount. */
  small?: TextVariant;
  /** On a ground of its own. */
  smallColor?: ColorName;
}

export const Money = ({ amount, small = 'bodyRegular', smallColor, ...text }: MoneyProps) => (
  <Text {...text}>
    {amountWithCama(amount)}{' '}
    <Text variant={small} color={smallColor}>
      {currency()}
    </Text>
  </Text>
);
