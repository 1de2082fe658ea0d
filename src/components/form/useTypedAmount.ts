import { useState } from 'react';
import { latinDigits, numberValidation } from '../../theme/format';
import { typedAmount } from './typedDigits';

/**
 * For a field with a whole number. A typed decimal point stays there until the field is left: if it vanished under the
 * finger, what follows it would be joined to the number.
 */
export function useTypedAmount(amount: number, change: (amount: number) => void, round?: (amount: number) => number) {
  const [typed, setTyped] = useState('');
  if (typed && typedAmount(typed, round) !== amount) setTyped('');
  return {
    /** Nothing where the plain number says it all. */
    typed,
    type(text: string) {
      const written = latinDigits(text);
      setTyped(numberValidation(written) ? '' : written.replace(/[^\d.٫,٬،]/g, ''));
      change(typedAmount(text, round));
    },
    leave: () => setTyped(''),
  };
}
