import { expect, test } from 'vitest';
import { createMotion } from './motion';
import type { OS } from './native/side';
import { createScreen } from './screen';
import type { View } from './view';

const nothing = () => {};
const both: OS[] = ['android', 'ios'];

/** A button over the whole screen. */
const button = { flex: 1, collapsable: false, nativeID: 'button' };
const over = { position: 'absolute', inset: 0 };

type Tree = [props: object, ...inside: Tree[]];

/** Draws a cover over the button, and tells what a finger in the middle touches. */
function touched(os: OS, cover: Tree): string {
  const motion = createMotion({ later: () => 0, emit: nothing });
  const screen = createScreen({
    os,
    motion,
    isRTL: false,
    later: nothing,
    emit: nothing,
    blame: nothing,
    onCommand: nothing,
  });
  let tag = 0;
  const draw = ([props, ...inside]: Tree): View => {
    const view = screen.manager.createNode(++tag, 'View', 0, props, {});
    for (const inner of inside) screen.manager.appendChild(view, draw(inner));
    return view;
  };
  screen.manager.completeRoot(0, [draw([button]), draw(cover)]);
  return screen.under(187, 406)?.props.nativeID;
}

test.each<[cover: string, tree: Tree, taking: OS[]]>([
  ['draws and hears nothing', [over], []],
  ['is kept', [{ ...over, collapsable: false }], both],
  ['has a colour', [{ ...over, backgroundColor: 0xffffffff }], both],
  ['has a colour that nobody sees', [{ ...over, backgroundColor: 0x00ffffff }], []],
  ['hears touches', [{ ...over, onTouchStart: true }], both],
  ['wants none', [{ ...over, collapsable: false, pointerEvents: 'none' }], []],
  ['leaves them to what is inside', [{ ...over, collapsable: false, pointerEvents: 'box-none' }], []],
  ['has an opacity of 0.01', [{ ...over, opacity: 0.01 }], ['android']],
  ['has an opacity of 0.02', [{ ...over, opacity: 0.02 }], both],
  ['lies behind', [{ ...over, collapsable: false, zIndex: -1 }], []],
  ['has been moved away', [{ ...over, transform: [{ translateY: 812 }] }], []],
  ['reaches out of its parent', [{ ...over, height: 9 }, [{ height: 812, collapsable: false }]], both],
  ['is clipped by its parent', [{ ...over, height: 9, overflow: 'hidden' }, [{ height: 812, collapsable: false }]], []],
])('a cover that %s takes a touch on the right phones', (_cover, tree, taking) => {
  expect(both.filter(os => touched(os, tree) !== 'button')).toEqual(taking);
});
