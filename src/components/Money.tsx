import type { ComponentProps } from 'react';
import { currency } from '../localization/money';
import { amountWithCama } from '../theme/format';
import { Text } from '../theme/kit';
import type { TextVariant } from '../theme/theme';

interface MoneyProps extends Omit<ComponentProps<typeof Text>, 'children'> {
  amount?: number;
  /** Of the currency, which steps back behind the amount in size alone. */
  small?: TextVariant;
}

/** Nothing while the amount isn't known: it may be any but 0. */
export const Money = ({ amount, small = 'bodyRegular', ...text }: MoneyProps) =>
  amount === undefined ? null : (
    <Text {...text}>
      {amountWithCama(amount)}{' '}
      <Text variant={small} color={text.color}>
        {currency()}
      </Text>
    </Text>
  );
