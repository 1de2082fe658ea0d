import { type Ref, useEffect, useRef, useState } from 'react';
import { Keyboard, type TextInputInstance } from 'react-native';
import { useBusy } from '../../hooks/useBusy';
import { type Draft, type Entries, type Fault, noEntries, type Rules, readForm } from './form';

/** What every field of a form takes; those without a keyboard leave the last three alone. */
export interface Field<Value> {
  value: Value;
  onChange(value: Value): void;
  onLeave?(): void;
  fault?: Fault;
  ref?: Ref<TextInputInstance>;
  returnKeyType?: 'next' | 'go' | 'done';
  /** The return key was pressed. */
  onSubmit?(): void;
}

interface FormOptions<Values> {
  /** Every field with its first value, in the order of the page. */
  initial: Values;
  rules?: NoInfer<Rules<Values>>;
  /** Gets what was entered once nothing is wrong. A form within a page that sends for itself has none. */
  send?(values: NoInfer<Values>): Promise<unknown>;
  /** Where the entries are kept when they shall outlive the page. */
  draft?: Draft<NoInfer<Values>>;
}

/** What a donor fills in: it is kept until the page closes, whatever becomes of a sending. */
export function useForm<Values extends object>({ initial, rules = {}, send, draft }: FormOptions<Values>) {
  type Name = keyof Values;
  const [entries, setEntries] = useState<Entries<Values>>(draft?.entries ?? noEntries);
  const [isBusy, run] = useBusy();
  const inputs = useRef(new Map<Name, TextInputInstance>());
  const [lastInput, setLastInput] = useState<Name>();
  const { values, names, wrong, faultOf } = readForm(initial, rules, entries);

  // Only what is on the page can tell: some fields have no keyboard, and some come and go.
  useEffect(() => setLastInput(names.filter(name => inputs.current.has(name)).at(-1)));

  useEffect(() => {
    if (draft) draft.entries = entries;
  }, [draft, entries]);

  const change = (changes: Partial<Values>) => setEntries(now => ({ ...now, entered: { ...now.entered, ...changes } }));
  const visit = (...visited: Name[]) => setEntries(now => ({ ...now, visited: new Set([...now.visited, ...visited]) }));

  /** Whether all is right; otherwise the fields tell, and the donor is taken to the first of them. */
  function check(): boolean {
    visit(...names);
    const [first] = wrong;
    if (first === undefined) return true;
    inputs.current.get(first)?.focus();
    return false;
  }
  function submit() {
    if (!check()) return;
    Keyboard.dismiss();
    if (send) void run(() => send(values));
  }
  function goOn(from: Name) {
    const next = names.slice(names.indexOf(from) + 1).find(name => inputs.current.has(name));
    if (next !== undefined) inputs.current.get(next)?.focus();
    else if (send) submit();
  }

  const field = <Of extends Name>(name: Of): Field<Values[Of]> => ({
    value: values[name],
    onChange: value => change({ [name]: value } as unknown as Partial<Values>),
    onLeave: () => visit(name),
    fault: faultOf(name),
    ref: input => {
      if (input) inputs.current.set(name, input);
      else inputs.current.delete(name);
    },
    returnKeyType: name !== lastInput ? 'next' : send ? 'go' : 'done',
    onSubmit: () => goOn(name),
  });

  return { values, change, field, check, send: submit, isBusy };
}
