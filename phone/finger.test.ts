/*
 * Draws small trees of views on a screen without any app, and asks which view lies under the point
 * 187, 406. `draw` turns nested tuples into nodes, `touch` shows them as the whole root and
 * returns the `nativeID` found there. One table lays covers over a button, the other puts a page
 * over a page with an open dialog.
 */
import { expect, test } from 'vitest';
import { createMotion } from './motion';
import type { OS } from './native/side';
import { createScreen } from './screen';
import type { View } from './view';

const nothing = () => {};
/**
 * Expected lists of systems must keep this order, because the result is filtered out of this array
 * and compared item by item.
 */
const both: OS[] = ['android', 'ios'];

/** A button over the whole screen. */
const button = { flex: 1, collapsable: false, nativeID: 'button' };
/**
 * It leaves `collapsable` unset, so that each case decides whether the cover is kept as a view of
 * its own.
 */
const over = { position: 'absolute', inset: 0 };

type Tree = [props: { name?: string; [prop: string]: unknown }, ...inside: Tree[]];

/** An empty screen, and a finger in its middle. */
function openScreen(os: OS) {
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
  const draw = ([{ name = 'View', ...props }, ...inside]: Tree): View => {
    const view = screen.manager.createNode(++tag, name, 0, props, {});
    for (const inner of inside) screen.manager.appendChild(view, draw(inner));
    return view;
  };
  return {
    draw,
    /** Shows these views, and tells which of them the finger touches. */
    touch(views: View[]): string {
      screen.manager.completeRoot(0, views);
      // Covers have no `nativeID`, so a cover that takes the touch gives undefined. The first
      // table therefore counts everything but 'button' as taken.
      return screen.under(187, 406)?.props.nativeID;
    },
  };
}

/** Draws a cover over the button, and tells what the finger touches. */
function touched(os: OS, cover: Tree): string {
  const { draw, touch } = openScreen(os);
  // The cover is drawn last and so lies in front, unless its `zIndex` says otherwise.
  return touch([draw([button]), draw(cover)]);
}

// Colours carry their opacity in the top byte: 0x00ffffff is fully transparent. A cover moved down
// by 812 is asked about 406 - 812 = -406, which is above its top edge. A parent 9 high misses the
// finger at 406, but its inner view of 812 is still searched, unless `overflow` is hidden.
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

test.each<[os: OS, over: string]>([
  ['android', 'next'],
  ['ios', 'dialog'],
])(
  'on %s a dialog whose page another one covers leaves a finger the %s, and is there when its page is back',
  (os, over) => {
    const { draw, touch } = openScreen(os);
    const page = draw([{ name: 'RNSScreen' }, [{ name: 'ModalHostView' }, [{ ...button, nativeID: 'dialog' }]]]);
    const next = draw([{ name: 'RNSScreen' }, [{ ...button, nativeID: 'next' }]]);
    const stack = draw([{ name: 'RNSScreenStack', flex: 1 }]);
    // The same `page` is shown three times, with its dialog drawn just once, so the last step
    // proves that being covered didn't lose it. The stack is copied with other children each time.
    const shown = [[page], [page, next], [page]].map(children => touch([{ ...stack, children }]));
    expect(shown).toEqual(['dialog', over, 'dialog']);
  },
);
