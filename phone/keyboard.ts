import { SIZE } from './layout';
import type { OS } from './native/side';
import type { View } from './view';

const HEIGHT = 335;
const frame = { screenX: 0, screenY: SIZE.height - HEIGHT, width: SIZE.width, height: HEIGHT };
const gone = { ...frame, screenY: SIZE.height };

interface Options {
  os: OS;
  emit(event: string, data: object): void;
  send(view: View, event: string, payload?: object): void;
}

/** The keyboard, and the field that it writes in. */
export function createKeyboard({ os, emit, send }: Options) {
  let field: View | undefined;
  let text = '';
  let isUp = false;

  function show(up: boolean) {
    if (up === isUp) return;
    isUp = up;
    const [startCoordinates, endCoordinates] = up ? [gone, frame] : [frame, gone];
    const data = { startCoordinates, endCoordinates, duration: os === 'ios' ? 250 : 0, easing: 'keyboard' };
    const event = up ? 'Show' : 'Hide';
    if (os === 'ios') emit(`keyboardWill${event}`, data);
    emit(`keyboardDid${event}`, data);
  }

  function leave() {
    if (!field) return;
    const left = field;
    field = undefined;
    send(left, 'topEndEditing', { text });
    send(left, 'topBlur');
  }

  function finish() {
    leave();
    show(false);
  }

  return {
    /** The keyboard's upper edge. */
    top: () => (isUp ? frame.screenY : SIZE.height),
    isIn: ({ tag }: View) => field?.tag === tag,
    /** The app or the donor goes to a field, or leaves it. */
    obey(view: View, command: string) {
      if (command === 'focus') {
        if (field?.tag !== view.tag) {
          leave();
          field = view;
          text = view.props.text ?? '';
          send(view, 'topFocus');
        }
        show(true);
      } else if (command === 'blur' && field?.tag === view.tag) finish();
    },
    /** Somebody writes where the app has no field: in a web page. */
    open: () => show(true),
    type(typed: string) {
      text = typed;
      if (field) send(field, 'topChange', { text, eventCount: 1 });
    },
    /** The keyboard goes with its field, and when something else comes in front. */
    forget(isInFront: (view: View) => boolean) {
      if (field && !isInFront(field)) finish();
    },
    /** A finger scrolls: iPhones close it by themselves where the page asks for that, Android leaves it to React Native. */
    dragged({ props }: View) {
      if (os === 'ios' && /on-drag|interactive/.test(props.keyboardDismissMode)) finish();
    },
    /** The donor presses the key that ends a line. */
    enter() {
      const { keyboardType = '', submitBehavior } = field?.props ?? {};
      if (!field || (os === 'ios' && /pad|numeric/.test(keyboardType))) throw new Error('No key ends a line');
      send(field, 'topSubmitEditing', { text });
      if (submitBehavior === 'blurAndSubmit') finish();
    },
    /** Android's own key closes it, and does nothing else. */
    close(): boolean {
      const wasUp = isUp;
      show(false);
      return wasUp;
    },
  };
}

export type Keyboard = ReturnType<typeof createKeyboard>;
