import { type ReactElement, useState } from 'react';
import { ChoiceSheet } from '../sheet/ChoiceSheet';
import { PickerField } from './PickerField';
import type { Field } from './useForm';

interface SelectFieldProps<Choice> extends Pick<Field<Choice | undefined>, 'value' | 'fault'> {
  label: string;
  choices: readonly Choice[];
  nameOf(choice: NoInfer<Choice>): string;
  /** Stands before a choice in the list. */
  pictureOf?(choice: Choice): ReactElement;
  /** The choices that fit what the donor looks for; without it there is no search. */
  find?(text: string): readonly Choice[];
  onChange(choice: Choice): void;
}

/** A drop-down: the choices rise from the lower edge of the screen. */
export function SelectField<Choice>(props: SelectFieldProps<Choice>) {
  const { label, value, fault, choices, nameOf, pictureOf, find, onChange } = props;
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <PickerField
        label={label}
        value={value === undefined ? '' : nameOf(value)}
        isOpen={isOpen}
        fault={fault}
        onPress={() => setOpen(true)}
      />
      <ChoiceSheet
        isOpen={isOpen}
        title={label}
        rows={choices}
        label={nameOf}
        isPicked={choice => choice === value}
        picture={pictureOf}
        find={find}
        onPick={onChange}
        onClose={() => setOpen(false)}
      />
    </>
  );
}
