import Yoga, { Direction, type Node, PositionType } from 'yoga-layout';
import type { View } from './view';

/* Where everything stands, worked out by the layout engine of real phones. Only the width of letters is guessed. */

export const SIZE = { width: 375, height: 812 };
export const INSETS = { top: 47, bottom: 34, left: 0, right: 0 };

export interface Frame {
  x: number;
  y: number;
  width: number;
  height: number;
}

const capital = (name: string) => name.charAt(0).toUpperCase() + name.slice(1);

/** Words that styles use, in the engine's order. */
const edges = ['left', 'top', 'right', 'bottom', 'start', 'end', 'horizontal', 'vertical', ''];
const gaps = ['columnGap', 'rowGap', 'gap'];
const space = ['space-between', 'space-around', 'space-evenly'];
const align = ['auto', 'flex-start', 'center', 'flex-end', 'stretch', 'baseline', ...space];
const words: Record<string, string[]> = {
  alignItems: align,
  alignSelf: align,
  alignContent: align,
  justifyContent: ['flex-start', 'center', 'flex-end', ...space],
  flexDirection: ['column', 'column-reverse', 'row', 'row-reverse'],
  flexWrap: ['nowrap', 'wrap', 'wrap-reverse'],
  position: ['static', 'relative', 'absolute'],
  display: ['flex', 'none', 'contents'],
  overflow: ['visible', 'hidden', 'scroll'],
};
const lengths = ['width', 'height', 'minWidth', 'minHeight', 'maxWidth', 'maxHeight', 'aspectRatio'];
const shares = ['flex', 'flexGrow', 'flexShrink', 'flexBasis'];

/** For each style the engine's method, and what goes before its value. */
const setters = new Map<string, [method: string, ...before: number[]]>([
  ...edges.flatMap((edge, index): [string, [string, number]][] => [
    [edge, ['setPosition', index]],
    [`margin${capital(edge)}`, ['setMargin', index]],
    [`padding${capital(edge)}`, ['setPadding', index]],
    [`border${capital(edge)}Width`, ['setBorder', index]],
  ]),
  ...gaps.map((gap, index): [string, [string, number]] => [gap, ['setGap', index]]),
  ...[...Object.keys(words), ...lengths, ...shares].map((name): [string, [string]] => [name, [`set${capital(name)}`]]),
  ['position', ['setPositionType']],
  ['inset', ['setPosition', edges.indexOf('')]],
]);

/** In Arabic, phones take the left for the start (`swapLeftAndRightInYogaStyleProps`). */
const swapped = new Map(
  [...setters].map(([name, setter]) => {
    const start = name.replace('left', 'start').replace('Left', 'Start');
    return [name, setters.get(start.replace('right', 'end').replace('Right', 'End')) ?? setter];
  }),
);

const isText = ({ name }: View) => name === 'Text';

export const textOf = ({ props, children }: View): string => props.text ?? children.map(textOf).join('');

function measureText(view: View, room = SIZE.width) {
  const { fontSize = 14, lineHeight = fontSize * 1.2, numberOfLines = Number.POSITIVE_INFINITY } = view.props;
  const width = textOf(view).length * fontSize * 0.5;
  const lines = Math.max(1, Math.ceil(width / Math.max(1, room)));
  return { width: Math.min(width, room), height: lineHeight * Math.min(lines, numberOfLines || lines) };
}

/** Native views that take the whole screen, whatever their style; the pages of tabs stand above their bar. */
const WHOLE = /^(Root|RNSScreen|RNSModalScreen|ModalHostView|RNSFullWindowOverlay)$/;
/** It has a window of its own, wherever the app draws it. */
export const isDialog = ({ name }: View) => name === 'ModalHostView';
const isWhole = ({ name }: View, outer?: View) => WHOLE.test(name) && !outer?.name.endsWith('Container');

function boxOf(view: View, styles: typeof setters, outer?: View): Node {
  const box = Yoga.Node.create();
  for (const [name, value] of Object.entries(view.props)) {
    const [method, ...before] = styles.get(name) ?? [];
    if (!method || !/number|string/.test(typeof value)) continue;
    const given = words[name]?.indexOf(value) ?? value;
    (box as unknown as Record<string, (...values: unknown[]) => void>)[method](...before, given);
  }
  if (isWhole(view, outer)) {
    box.setPositionType(PositionType.Absolute);
    box.setWidth(SIZE.width);
    box.setHeight(SIZE.height);
  }
  if (isText(view)) box.setMeasureFunc(room => measureText(view, room || undefined));
  else for (const [index, child] of view.children.entries()) box.insertChild(boxOf(child, styles, view), index);
  return box;
}

/** Tells the place of every view, outer ones first. */
export function layOut(root: View, isRTL: boolean, place: (view: View, frame: Frame, parent?: View) => void): void {
  const box = boxOf(root, isRTL ? swapped : setters);
  box.calculateLayout(SIZE.width, SIZE.height, isRTL ? Direction.RTL : Direction.LTR);
  const settle = (view: View, at: Node, x: number, y: number, parent?: View) => {
    const { left, top, width, height } = at.getComputedLayout();
    const frame = isDialog(view) ? { x: 0, y: 0, width, height } : { x: x + left, y: y + top, width, height };
    place(view, frame, parent);
    if (!isText(view))
      for (const [index, child] of view.children.entries()) settle(child, at.getChild(index), frame.x, frame.y, view);
  };
  settle(root, box, 0, 0);
  box.freeRecursive();
}
