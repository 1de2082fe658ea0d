import { useState } from 'react';
import { ChoiceSheet } from '../sheet/ChoiceSheet';
import { PickerField } from './PickerField';

interface SelectFieldProps<Choice> {
  label: string;
  choices: readonly Choice[];
  /** The picked one; nothing before the first choice. */
  picked?: Choice;
  nameOf(choice: Choice): string;
  onPick(choice: Choice): void;
}

/** A drop-down: the choices rise from the lower edge of the screen. */
export function SelectField<Choice>({ label, choices, picked, nameOf, onPick }: SelectFieldProps<Choice>) {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <PickerField
        label={label}
        value={picked === undefined ? '' : nameOf(picked)}
        look={isOpen ? 'focused' : 'idle'}
        onPress={() => setOpen(true)}
      />
      <ChoiceSheet
        isVisible={isOpen}
        title={label}
        rows={choices}
        label={nameOf}
        isPicked={choice => choice === picked}
        onPick={onPick}
        onClose={() => setOpen(false)}
      />
    </>
  );
}
