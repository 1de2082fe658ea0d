/*
 * Loads the add-ons of a package and shows them as rows that a donor can choose and change.
 * `useAddOns` holds the choices and returns them with a function that replaces one. `AddOns` draws
 * a row for each choice and passes `onChange` down to it. A row never alters its choice: it hands
 * up a new one, which has to come back through `choices` to be seen.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { loadAddOns } from '../../domain/giving/addOnLines';
import { type AddOnChoice, lowered, raised, toggled } from '../../domain/giving/addOns';
import { useAppDispatch } from '../../hooks/store';
import { appStrings } from '../../localization/strings';
import type { Id } from '../../services/records/replies';
import { Colors } from '../../theme/colors';
import { Box, Text, TextInput } from '../../theme/kit';
import { fontOf } from '../../theme/theme';
import { Chip } from '../cause/Chip';
import { Checkbox } from '../form/Checkbox';
import { useTypedAmount } from '../form/useTypedAmount';
import { Heading } from '../page/Heading';
import { Appearing } from './Appearing';
import { RoundButton } from './RoundButton';

/** The add-ons of a package, with what the donor makes of them. Without a package there are none. */
export function useAddOns(packageId: Id | null | undefined) {
  const dispatch = useAppDispatch();
  const [choices, setChoices] = useState<readonly AddOnChoice[]>([]);
  // The old choices go at once, so that those of the last package don't stand under the next one
  // while it loads. Without a package it ends there, with an empty list.
  useEffect(() => {
    setChoices([]);
    if (!packageId) return;
    // Belongs to this one run of the effect. If the package changes from 5 to 6 while 5 is still
    // loading, the cleanup clears the flag of the first run, and its late answer is dropped
    // instead of replacing the add-ons of 6.
    let isWanted = true;
    dispatch(loadAddOns(packageId)).then(offers => isWanted && setChoices(offers));
    return () => {
      isWanted = false;
    };
  }, [packageId, dispatch]);
  // The row is found by the identity of its `addOn` object, so a changed choice must carry the
  // same object on; with a copy of it nothing would match and the list would stay as it was.
  // Working from `now` keeps two changes in quick succession from undoing each other.
  const change = (changed: AddOnChoice) =>
    setChoices(now => now.map(choice => (choice.addOn === changed.addOn ? changed : choice)));
  // Without `as const` the type would be an array of either thing, and callers could not take the
  // two apart.
  return [choices, change] as const;
}

interface AddOnItemProps {
  choice: AddOnChoice;
  /**
   * Gets the whole choice with its `addOn` untouched, since `useAddOns` finds the row by it.
   */
  onChange: (choice: AddOnChoice) => void;
  /** An amount can be typed before its row is chosen. */
  isOpen?: boolean;
}

/** One small donation among others: chosen or not, and how much of it. */
export function AddOnItem({ choice, onChange, isOpen = false }: AddOnItemProps) {
  const { addOn, isChosen, amount } = choice;
  // The spread carries `isChosen` and the same `addOn` object along; only the amount is new.
  const { typed, type, leave } = useTypedAmount(amount, entered => onChange({ ...choice, amount: entered }));
  // The minus button rests while the row isn't chosen, and at the add-on's `TotalAmount`. The
  // field shows the typed text while there is one, otherwise the plain amount.
  return (
    <Appearing>
      <Box flexDirection="row" alignItems="center" gap="s" minHeight={56}>
        <Box flex={1}>
          <Checkbox label={addOn.Name} value={isChosen} onChange={() => onChange(toggled(choice))}>
            <Box flexShrink={1}>
              <Text variant="bodyMeduim">{addOn.Name}</Text>
              {addOn.CountryName && (
                <Text variant="Caption_1_Regular" color="Muted">
                  {addOn.CountryName}
                </Text>
              )}
            </Box>
          </Checkbox>
        </Box>
        <RoundButton
          icon="minus"
          label={`${appStrings.kit.less}: ${addOn.Name}`}
          size={32}
          disabled={!isChosen || amount === addOn.TotalAmount}
          onPress={() => onChange(lowered(choice))}
        />
        <TextInput
          value={typed || String(amount)}
          onChangeText={type}
          onBlur={leave}
          editable={isOpen || isChosen}
          keyboardType="phone-pad"
          maxLength={7}
          accessibilityLabel={`${appStrings.addToBasket.Amount}: ${addOn.Name}`}
          selectTextOnFocus
          style={[styles.amount, isChosen && styles.chosen]}
        />
        <RoundButton
          icon="plus"
          label={`${appStrings.kit.more}: ${addOn.Name}`}
          size={32}
          disabled={!isChosen}
          onPress={() => onChange(raised(choice))}
        />
      </Box>
    </Appearing>
  );
}

/**
 * An empty `title` counts as none, and the usual heading stands instead.
 */
interface AddOnsProps {
  choices: readonly AddOnChoice[];
  onChange: (choice: AddOnChoice) => void;
  title?: string;
}

/**
 * The heading stands even when `choices` is empty. Rows are keyed by the item's id, so a
 * half-typed amount stays with its add-on when the list changes.
 */
export function AddOns({ choices, onChange, title }: AddOnsProps) {
  const { Donationaddons, AddYourDonation, optional } = appStrings.addToBasket;
  return (
    <Box gap="xs">
      <Box flexDirection="row" alignItems="center" justifyContent="space-between" gap="s">
        <Heading flexShrink={1}>{title || Donationaddons}</Heading>
        <Chip text={optional} backgroundColor="Tertiary03_100" color="Tertiary03_700" />
      </Box>
      <Text variant="bodyRegular">{AddYourDonation}</Text>
      {choices.map(choice => (
        <AddOnItem key={choice.addOn.DonationPackageItemId} choice={choice} onChange={onChange} isOpen />
      ))}
    </Box>
  );
}

/**
 * `chosen` comes after `amount` in the field's style list, and so its black wins over the muted
 * colour.
 */
const styles = StyleSheet.create({
  amount: {
    width: 68,
    height: 44,
    padding: 0,
    textAlign: 'center',
    fontFamily: fontOf('Meduim'),
    color: Colors.Muted,
  },
  chosen: { color: Colors.Black },
});
