import { currency } from '../../localization/money';
import { TextField } from './TextField';
import type { Field } from './useForm';
import { useTypedAmount } from './useTypedAmount';

export interface AmountFieldProps extends Field<number> {
  label: string;
  /** What becomes of a part of a riyal; it is left out where nothing is said. */
  round?: (amount: number) => number;
}

/** Whole riyals; 0 stands for an empty field. */
export function AmountField({ value, onChange, round, ...field }: AmountFieldProps) {
  const { typed, type, leave } = useTypedAmount(value, onChange, round);
  return (
    <TextField
      {...field}
      value={typed || String(value || '')}
      onChange={type}
      onBlur={leave}
      keyboardType="numeric"
      disablePaste
      endLabel={currency()}
    />
  );
}
