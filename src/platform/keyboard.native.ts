/*
 * Gives a component the height that the phone's keyboard covers, and renders it again when that
 * changes. The first value comes from the keyboard as it is at that moment, later ones from its
 * events.
 */
import { useEffect, useState } from 'react';
import { Dimensions, Keyboard } from 'react-native';
import type * as browser from './keyboard';

/** Phones press what has the focus by themselves. */
export const pressByKeys: typeof browser.pressByKeys = () => {};

/** An iPhone tells of the keyboard before it moves, Android afterwards. */
const shows = ['keyboardWillShow', 'keyboardDidShow'] as const;
const hides = ['keyboardWillHide', 'keyboardDidHide'] as const;

/**
 * The keyboard's top edge is measured from above: in a window 800 high, a top at 500 gives 300.
 */
const hiddenBelow = (top: number) => Dimensions.get('window').height - top;

export const useKeyboardHeight: typeof browser.useKeyboardHeight = () => {
  const [height, setHeight] = useState(() => {
    // A component that mounts while the keyboard is open has missed the event that showed it.
    const keyboard = Keyboard.metrics();
    return keyboard ? hiddenBelow(keyboard.screenY) : 0;
  });
  useEffect(() => {
    const subscriptions = [
      ...shows.map(name =>
        Keyboard.addListener(name, ({ endCoordinates }) => setHeight(hiddenBelow(endCoordinates.screenY))),
      ),
      ...hides.map(name => Keyboard.addListener(name, () => setHeight(0))),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);
  return height;
};
