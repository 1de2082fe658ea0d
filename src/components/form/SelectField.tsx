import { type ReactElement, useState } from 'react';
import { ChoiceSheet } from '../sheet/ChoiceSheet';
import { PickerField } from './PickerField';
import type { Field } from './useForm';

interface SelectFieldProps<Choice> extends Pick<Field<Choice | undefined>, 'value' | 'fault'> {
  label: string;
  /** Of the list, where it says more than the label. */
  title?: string;
  choices: readonly Choice[];
  nameOf(choice: NoInfer<Choice>): string;
  /** Stands before a choice in the list. */
  pictureOf?(choice: Choice): ReactElement;
  /** The choices that fit what the donor looks for; without it there is no search. */
  find?(text: string): readonly Choice[];
  /** Stands in the list's place while there are no choices yet. */
  missing?: ReactElement | false;
  onChange(choice: Choice): void;
}

/** A drop-down: the choices rise from the lower edge of the screen. */
export function SelectField<Choice>(props: SelectFieldProps<Choice>) {
  const { label, title = label, value, fault, choices, nameOf, pictureOf, find, missing, onChange } = props;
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
        title={title}
        rows={choices}
        label={nameOf}
        isPicked={choice => choice === value}
        picture={pictureOf}
        find={find}
        missing={missing}
        onPick={onChange}
        onClose={() => setOpen(false)}
      />
    </>
  );
}
