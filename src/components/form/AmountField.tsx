import { currency } from '../../localization/money';
import { TextField } from './TextField';
import { typedAmount } from './typedDigits';
import type { Field } from './useForm';

interface AmountFieldProps extends Field<number> {
  label: string;
}

/** Whole riyals; 0 stands for an empty field. */
export const AmountField = ({ value, onChange, ...field }: AmountFieldProps) => (
  <TextField
    {...field}
    value={value ? String(value) : ''}
    onChange={text => onChange(typedAmount(text))}
    keyboardType="numeric"
    disablePaste
    endLabel={currency()}
  />
);
