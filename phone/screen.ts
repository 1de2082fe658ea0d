import { type Frame, INSETS, layOut } from './layout';

/* The screen that React Native draws into: it makes views anew with each change, and hears what happens to them. */

export interface View {
  tag: number;
  name: string;
  // biome-ignore lint/suspicious/noExplicitAny: each native view has props of its own
  props: Record<string, any>;
  children: View[];
  /** React's own name for it. */
  handle: object;
}

type Listener = (handle: object, event: string, payload: object) => void;

interface Shown {
  view: View;
  frame: Frame;
}

const nowhere: Frame = { x: 0, y: 0, width: 0, height: 0 };

interface Options {
  isRTL: boolean;
  later(run: () => void): void;
  /** Notes a fault of the code that is running. */
  blame(fault: string): void;
  /** The app tells a native view to do something, as "View.command(arguments)". */
  onCommand(call: string): void;
}

export function createScreen({ isRTL, later, blame, onCommand }: Options) {
  let listener: Listener = () => {};
  let shown = new Map<number, Shown>();
  let top: View[] = [];

  const frameOf = ({ tag }: View): Frame => shown.get(tag)?.frame ?? nowhere;

  const send = ({ tag }: View, event: string, payload: object = {}) =>
    later(() => {
      const handle = shown.get(tag)?.view.handle;
      if (handle) listener(handle, event, { target: tag, timeStamp: Date.now(), ...payload });
    });

  function greet(view: View, frame: Frame) {
    if (view.name === 'RNCSafeAreaProvider') send(view, 'topInsetsChange', { insets: INSETS, frame });
    if (view.name === 'RNMapsMapView') send(view, 'topMapReady');
    if (view.name === 'ModalHostView') send(view, 'topShow');
    if (view.name === 'RNSScreen') for (const event of ['topWillAppear', 'topAppear']) send(view, event);
  }

  function show(children: View[]) {
    const before = shown;
    shown = new Map();
    top = children;
    const root = { tag: 0, name: 'Root', props: {}, children, handle: {} };
    layOut(root, isRTL, (view, frame, parent) => {
      const earlier = before.get(view.tag);
      shown.set(view.tag, { view, frame });
      if (!earlier) greet(view, frame);
      if (view.name === 'ModalHostView' && earlier?.view.props.visible && !view.props.visible) send(view, 'topDismiss');
      if (!view.props.onLayout || JSON.stringify(earlier?.frame) === JSON.stringify(frame)) return;
      const outer = parent ? (shown.get(parent.tag)?.frame ?? nowhere) : nowhere;
      send(view, 'topLayout', { layout: { ...frame, x: frame.x - outer.x, y: frame.y - outer.y } });
    });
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
      dispatchCommand({ tag, name }: View, command: string, values: unknown[]) {
        onCommand(`${name}.${command}(${values})`);
        // In Arabic an iPhone counts from the far end of what scrolls, also where that is narrower than its window.
        const { view, frame = nowhere } = shown.get(tag) ?? {};
        const [content] = view?.children ?? [];
        if (command === 'scrollTo' && name === 'ScrollView' && isRTL && content && frameOf(content).width < frame.width)
          blame('A row that has nowhere to scroll to is scrolled');
      },
      // Who watches or hears the screen would notice these.
      setIsJSResponder() {},
      sendAccessibilityEvent() {},
      unstable_DefaultEventPriority: 32,
      unstable_DiscreteEventPriority: 2,
      unstable_ContinuousEventPriority: 8,
      unstable_IdleEventPriority: 268435456,
      unstable_getCurrentEventPriority: () => 32,
    },
    /** All that is drawn, outer views first. */
    views: () => top,
    frameOf,
    /** Something happens to a view. */
    send,
  };
}

export type Screen = ReturnType<typeof createScreen>;
