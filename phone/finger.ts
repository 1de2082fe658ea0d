import { type Frame, isDialog } from './layout';
import type { OS } from './native/side';
import { viewsInside } from './nativeViews';
import type { Point } from './scrolling';
import type { View } from './view';

/* What is under a finger, as phones find it (RCTViewComponentView.mm, TouchTargetHelper.kt). */

export interface Look {
  opacity?: number;
  transform?: Record<string, number | string>[];
}

interface Options {
  os: OS;
  /** Where a view stands before anything is scrolled or moved. */
  frameOf(view: View): Frame;
  outerOf(view: View): View | undefined;
  shiftOf(view: View): Point;
  /** What can move a view after it was laid out. */
  lookOf(view: View): Look;
}

const turn = ([x, y]: Point, angle: number): Point => [
  x * Math.cos(angle) - y * Math.sin(angle),
  x * Math.sin(angle) + y * Math.cos(angle),
];

/** What each transform does to a point, and undoes. */
const transforms: Record<string, (point: Point, by: number, isBack: boolean) => Point> = {
  translateX: ([x, y], by, isBack) => [isBack ? x - by : x + by, y],
  translateY: ([x, y], by, isBack) => [x, isBack ? y - by : y + by],
  scale: ([x, y], by, isBack) => (isBack ? [x / by, y / by] : [x * by, y * by]),
  scaleX: ([x, y], by, isBack) => [isBack ? x / by : x * by, y],
  scaleY: ([x, y], by, isBack) => [x, isBack ? y / by : y * by],
  rotate: (point, by, isBack) => turn(point, isBack ? -by : by),
};

const amount = (value: number | string) =>
  typeof value === 'string' && value.endsWith('deg') ? (Number.parseFloat(value) * Math.PI) / 180 : Number(value);

const isWithin = ([x, y]: Point, frame: Frame, slop: Partial<Record<string, number>> | number = 0) => {
  const {
    left = 0,
    top = 0,
    right = 0,
    bottom = 0,
  } = typeof slop === 'number' ? { left: slop, top: slop, right: slop, bottom: slop } : slop;
  return (
    x >= frame.x - left &&
    x < frame.x + frame.width + right &&
    y >= frame.y - top &&
    y < frame.y + frame.height + bottom
  );
};

export function createFinger({ os, frameOf, outerOf, shiftOf, lookOf }: Options) {
  /** Takes a point through what moves a view around its middle, or back. */
  function transform(view: View, [x, y]: Point, isBack: boolean): Point {
    const steps = (lookOf(view).transform ?? []).flatMap(Object.entries);
    if (steps.length === 0) return [x, y];
    const frame = frameOf(view);
    const middle = [frame.x + frame.width / 2, frame.y + frame.height / 2];
    const start: Point = [x - middle[0], y - middle[1]];
    const moved = (isBack ? steps : steps.reverse()).reduce(
      (point, [name, by]) => transforms[name]?.(point, amount(by), isBack) ?? point,
      start,
    );
    return [moved[0] + middle[0], moved[1] + middle[1]];
  }

  /** A field that can't be changed lets an Android finger through. */
  const touchOf = ({ name, props }: View) =>
    os === 'android' && /TextInput/.test(name) && props.editable === false ? 'box-none' : props.pointerEvents;

  function find(view: View, outer: Point, isEmpty = false): View | undefined {
    const point = transform(view, outer, true);
    const touch = touchOf(view);
    const isInside = isWithin(point, frameOf(view), view.props.hitSlop ?? undefined);
    if (touch === 'none') return undefined;
    if (touch === 'box-only') return isInside ? view : undefined;
    // An iPhone keeps it with few digits: 0.01 is less than 0.01.
    if (os === 'ios' && Math.fround(lookOf(view).opacity ?? 1) < 0.01) return undefined;
    const { overflow = 'visible' } = view.props;
    if (!isInside && overflow !== 'visible') return undefined;
    const [right, down] = shiftOf(view);
    for (const inner of isEmpty ? [] : viewsInside(view, os).reverse()) {
      const found = find(inner.view, [point[0] + right, point[1] + down], inner.isEmpty);
      if (found) return found;
    }
    return isInside && touch !== 'box-none' ? view : undefined;
  }

  return {
    /** The view that a finger at this place touches. */
    find,
    /** Where a view can be seen. */
    placeOf(view: View): Frame {
      const { x, y, width, height } = frameOf(view);
      const corners = [
        [x, y],
        [x + width, y + height],
      ].map(corner => {
        let point = corner as unknown as Point;
        for (let at: View | undefined = view; at; ) {
          point = transform(at, point, false);
          at = isDialog(at) ? undefined : outerOf(at);
          const [right, down] = at ? shiftOf(at) : [0, 0];
          point = [point[0] - right, point[1] - down];
        }
        return point;
      });
      const [left, right] = corners.map(([at]) => at).sort((one, other) => one - other);
      const [top, bottom] = corners.map(([, at]) => at).sort((one, other) => one - other);
      return { x: left, y: top, width: right - left, height: bottom - top };
    },
  };
}
