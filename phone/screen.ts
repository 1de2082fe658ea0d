import { createFinger, type Look } from './finger';
import { createKeyboard } from './keyboard';
import { type Frame, INSETS, isDialog, layOut } from './layout';
import type { Motion } from './motion';
import type { OS } from './native/side';
import { shownIn } from './nativeViews';
import { createScrolling, isScroller } from './scrolling';
import type { View } from './view';

/* The screen that React Native draws into: it makes views anew with each change, and hears what happens to them. */

type Listener = (handle: object, event: string, payload: object) => void;

interface Shown {
  view: View;
  frame: Frame;
  outer?: View;
}

/** A dialog takes so long to leave, unless it isn't animated. */
const LEAVES = 400;

const nowhere: Frame = { x: 0, y: 0, width: 0, height: 0 };

interface Options {
  os: OS;
  isRTL: boolean;
  motion: Motion;
  later(run: () => void): void;
  /** The native side tells the app about something. */
  emit(event: string, data: object): void;
  /** Notes a fault of the code that is running. */
  blame(fault: string): void;
  /** The app tells a native view to do something, as "View.command(arguments)". */
  onCommand(call: string): void;
}

export function createScreen({ os, isRTL, motion, later, emit, blame, onCommand }: Options) {
  let listener: Listener = () => {};
  let shown = new Map<number, Shown>();
  let root: View = { tag: 0, name: 'Root', props: {}, children: [], handle: {} };
  /** Dialogs in the order in which they opened. */
  let dialogs: number[] = [];
  /** Until then the last dialog is on its way out. */
  let dialogLeaves = 0;

  const frameOf = ({ tag }: View): Frame => shown.get(tag)?.frame ?? nowhere;
  const outerOf = ({ tag }: View) => shown.get(tag)?.outer;

  function send({ tag }: View, event: string, payload: object = {}) {
    motion.follow(tag, event, payload);
    later(() => {
      const handle = shown.get(tag)?.view.handle;
      if (handle) listener(handle, event, { target: tag, timeStamp: Date.now(), ...payload });
    });
  }

  const keyboard = createKeyboard({ os, emit, send });
  const coveredOf = (view: View) => {
    const { y, height } = finger.placeOf(view);
    return Math.max(0, y + height - keyboard.top());
  };
  const scrolling = createScrolling({ isRTL, frameOf, send, coveredOf });
  const places = { os, frameOf, outerOf, shiftOf: scrolling.shiftOf };
  const finger = createFinger({ ...places, lookOf: ({ tag, props }): Look => ({ ...props, ...motion.lookOf(tag) }) });

  function greet(view: View, frame: Frame) {
    if (view.name === 'RNCSafeAreaProvider') send(view, 'topInsetsChange', { insets: INSETS, frame });
    if (view.name === 'RNMapsMapView') send(view, 'topMapReady');
    if (view.name === 'RNSScreen') for (const event of ['topWillAppear', 'topAppear']) send(view, event);
  }

  function show(children: View[]) {
    const before = shown;
    shown = new Map();
    root = { ...root, children };
    layOut(root, isRTL, (view, frame, outer) => {
      const earlier = before.get(view.tag);
      shown.set(view.tag, { view, frame, outer });
      if (!earlier) greet(view, frame);
      if (isDialog(view) && earlier?.view.props.visible && !view.props.visible) send(view, 'topDismiss');
      if (!view.props.onLayout || JSON.stringify(earlier?.frame) === JSON.stringify(frame)) return;
      const from = outer ? frameOf(outer) : nowhere;
      send(view, 'topLayout', { layout: { ...frame, x: frame.x - from.x, y: frame.y - from.y } });
    });
    showDialogs(before);
    keyboard.forget(view => isIn(front(), view));
  }

  function showDialogs(before: typeof shown) {
    const isOpen = (tag: number) => {
      const view = shown.get(tag)?.view;
      // On Android a dialog goes with its page, and comes back with it (ReactModalHostView.kt).
      return view && view.props.visible !== false && (os === 'ios' || isIn(root, view));
    };
    const left = dialogs.filter(tag => !isOpen(tag));
    if (left.some(tag => before.get(tag)?.view.props.animationType !== 'none')) dialogLeaves = Date.now() + LEAVES;
    dialogs = dialogs.filter(isOpen);
    for (const [tag, { view }] of shown) {
      const isKnown = os === 'ios' ? before.has(tag) : dialogs.includes(tag);
      if (!isDialog(view) || isKnown || !isOpen(tag)) continue;
      // UIKit shows the next one only within the last, and none while that leaves; React Native doesn't try again.
      const isInWay = Date.now() < dialogLeaves || !dialogs.every(other => isWithin(other, view));
      if (os === 'ios' && isInWay) continue;
      dialogs.push(tag);
      send(view, 'topShow');
    }
  }

  const isWithin = (outer: number, view?: View): boolean =>
    view !== undefined && (view.tag === outer || isWithin(outer, outerOf(view)));

  /** What lies over all else, and takes every touch. */
  const front = (): View => shown.get(dialogs.at(-1) ?? 0)?.view ?? root;
  /** Whether a view stands in another one, on a page that isn't covered. */
  function isIn(whole: View, view: View): boolean {
    const outer = outerOf(view);
    if (view.tag === whole.tag) return true;
    if (!outer) return false;
    return (isDialog(view) || shownIn(outer).some(({ tag }) => tag === view.tag)) && isIn(whole, outer);
  }

  const clone = (view: View, children: View[], props?: object): View => ({
    ...view,
    children: [...children],
    props: { ...view.props, ...props },
  });

  return {
    /** What React Native's renderer calls. */
    manager: {
      createNode: (tag: number, name: string, _root: number, props: object, handle: object): View => ({
        tag,
        name: name.replace(/^RCT/, ''),
        props: { ...props },
        children: [],
        handle,
      }),
      cloneNodeWithNewChildren: (view: View) => clone(view, []),
      cloneNodeWithNewProps: (view: View, props: object) => clone(view, view.children, props),
      cloneNodeWithNewChildrenAndProps: (view: View, props: object) => clone(view, [], props),
      appendChild(view: View, child: View) {
        if (child.name === 'RawText' && !view.name.endsWith('Text'))
          blame(`"${child.props.text}" stands outside of any text`);
        view.children.push(child);
      },
      createChildSet: (): View[] => [],
      appendChildToSet: (set: View[], child: View) => set.push(child),
      completeRoot: (_root: number, set: View[]) => show(set),
      registerEventHandler(handler: Listener) {
        listener = handler;
      },
      dispatchCommand(view: View, command: string, values: unknown[]) {
        onCommand(`${view.name}.${command}(${values})`);
        // In Arabic an iPhone counts from the far end of what scrolls, also where that is narrower than its window.
        const [content] = shown.get(view.tag)?.view.children ?? [];
        if (command === 'scrollTo' && view.name === 'ScrollView' && isRTL && content)
          if (frameOf(content).width < frameOf(view).width) blame('A row that has nowhere to scroll to is scrolled');
        if (command.startsWith('scrollTo') && isScroller(view)) scrolling.obey(view, command, values);
        if (/TextInput/.test(view.name)) keyboard.obey(view, command);
      },
      configureNextLayoutAnimation: (_config: object, tellEnd: () => void) => later(tellEnd),
      // Who watches or hears the screen would notice these.
      setIsJSResponder() {},
      sendAccessibilityEvent() {},
      unstable_DefaultEventPriority: 32,
      unstable_DiscreteEventPriority: 2,
      unstable_ContinuousEventPriority: 8,
      unstable_IdleEventPriority: 268435456,
      unstable_getCurrentEventPriority: () => 32,
    },
    outerOf,
    front,
    /** Where a view was laid out, before anything scrolled or moved. */
    frameOf,
    /** Where it can be seen. */
    placeOf: finger.placeOf,
    /** Where the app takes a view to be: the app doesn't know what moves outside of it. */
    measure: createFinger({ ...places, lookOf: ({ props }) => props }).placeOf,
    /** The view that a finger at this place touches; the keyboard lies over all. */
    under: (x: number, y: number) => (y < keyboard.top() ? finger.find(front(), [x, y]) : undefined),
    /** Scrolls whatever can scroll until this stands in its middle; tells whether that changed anything. */
    bringNear(view: View): boolean {
      let hasMoved = false;
      for (let outer = outerOf(view); outer && !isDialog(outer); outer = outerOf(outer)) {
        if (!isScroller(outer) || !scrolling.centre(outer, frameOf(view))) continue;
        keyboard.dragged(outer);
        hasMoved = true;
      }
      if (hasMoved) emit('onUserDrivenAnimationEnded', { tags: [] });
      return hasMoved;
    },
    keyboard,
    /** Something happens to a view. */
    send,
  };
}

export type Screen = ReturnType<typeof createScreen>;
