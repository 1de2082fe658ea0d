import type { Frame } from './layout';
import type { View } from './view';

export type Point = readonly [x: number, y: number];

interface Options {
  isRTL: boolean;
  frameOf(view: View): Frame;
  send(view: View, event: string, payload: object): void;
  /** Height of the keyboard over the lower end of a view. */
  coveredOf(view: View): number;
}

const between = (value: number, most: number) => Math.min(Math.max(value, 0), most);

export const isScroller = ({ name }: View) => name.endsWith('ScrollView');

/** How far each page and list is scrolled. */
export function createScrolling({ isRTL, frameOf, send, coveredOf }: Options) {
  /** From where reading begins. */
  const offsets = new Map<number, Point>();

  function extentOf(view: View) {
    const { x, y, width, height } = frameOf(view);
    const inside = view.children.map(frameOf);
    const size = {
      width: Math.max(...inside.map(one => (isRTL ? x + width - one.x : one.x + one.width - x))),
      height: Math.max(...inside.map(one => one.y + one.height - y)),
    };
    const inset = view.props.automaticallyAdjustKeyboardInsets ? coveredOf(view) : 0;
    return { size, reach: [Math.max(0, size.width - width), Math.max(0, size.height + inset - height)] as const };
  }

  /** As far as there is something left to scroll. */
  function offsetOf(view: View): Point {
    const offset = offsets.get(view.tag);
    if (!offset) return [0, 0];
    const { reach } = extentOf(view);
    return [between(offset[0], reach[0]), between(offset[1], reach[1])];
  }

  /** Phones count from the left, also in Arabic. */
  const mirrored = (x: number, reach: number) => (isRTL ? reach - x : x);

  /** Tells whether that changed anything. */
  function move(view: View, [x, y]: Point, events: string[]): boolean {
    const { size, reach } = extentOf(view);
    const offset: Point = [between(x, reach[0]), between(y, reach[1])];
    const before = offsetOf(view);
    if (offset.every((value, axis) => value === before[axis])) return false;
    offsets.set(view.tag, offset);
    const { width, height } = frameOf(view);
    const payload = {
      contentOffset: { x: mirrored(offset[0], reach[0]), y: offset[1] },
      contentSize: size,
      layoutMeasurement: { width, height },
      contentInset: { top: 0, bottom: 0, left: 0, right: 0 },
      zoomScale: 1,
    };
    for (const event of events) send(view, event, payload);
    return true;
  }

  return {
    /** How far its content stands from where it would be. */
    shiftOf(view: View): Point {
      const [x, y] = offsetOf(view);
      return [isRTL ? -x : x, y];
    },
    /** The app scrolls. */
    obey(view: View, command: string, [x, y]: unknown[]) {
      const { reach } = extentOf(view);
      const to = command === 'scrollToEnd' ? reach : [mirrored(Number(x), reach[0]), Number(y)];
      move(view, to as unknown as Point, ['topScroll', 'topMomentumScrollEnd']);
    },
    /** The donor scrolls until something stands in the middle, if it can; tells whether that changed anything. */
    centre(view: View, frame: Frame): boolean {
      const { pagingEnabled, scrollEnabled } = view.props;
      if (scrollEnabled === false) return false;
      const { x, y, width, height } = frameOf(view);
      const left = frame.x + frame.width / 2 - x - width / 2;
      const top = frame.y + frame.height / 2 - y - (height - coveredOf(view)) / 2;
      const page = (value: number, size: number) => (pagingEnabled ? Math.round(value / size) * size : value);
      const events = ['topScrollBeginDrag', 'topScroll', 'topScrollEndDrag', 'topMomentumScrollEnd'];
      return move(view, [page(isRTL ? -left : left, width), page(top, height)], events);
    },
  };
}
