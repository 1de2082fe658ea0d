import { isDialog } from './layout';
import type { OS } from './native/side';
import type { View } from './view';

/* Which views a phone makes of what React draws (ViewShadowNode.cpp, sliceChildShadowNodeViewPairs.cpp). */

/** With another value a view is made, which keeps together what stands inside. */
const usual: Record<string, unknown> = {
  collapsable: true,
  nativeID: '',
  accessible: false,
  opacity: 1,
  transform: undefined,
  zIndex: undefined,
  overflow: 'visible',
  accessibilityElementsHidden: false,
  accessibilityViewIsModal: false,
  importantForAccessibility: 'auto',
  accessibilityOrder: undefined,
  removeClippedSubviews: false,
  cursor: 'auto',
  filter: undefined,
  mixBlendMode: 'normal',
  isolation: 'auto',
};
const hears = /^on(Touch|Click|Pointer|GotPointer|LostPointer|Start|Move|Responder|ShouldBlock)/;

const isColour = (value: unknown) => (typeof value === 'number' ? value >>> 24 > 0 : Boolean(value));

const keepsTogether = ({ name, props }: View, os: OS) =>
  name !== 'View' ||
  /^(none|box-only)$/.test(props.pointerEvents) ||
  isColour(props.shadowColor) ||
  (os === 'android' && props.elevation) ||
  Object.keys(usual).some(prop => (props[prop] ?? usual[prop]) !== usual[prop]) ||
  Object.keys(props).some(prop => props[prop] && hears.test(prop));

const marks = ['testID', 'boxShadow', 'experimental_backgroundImage', 'outlineWidth'];
const androidMarks = ['nativeBackgroundAndroid', 'nativeForegroundAndroid', 'focusable', 'screenReaderFocusable'];

/** A view is made, but what stands inside comes right after it. */
const isDrawn = ({ props }: View, os: OS) =>
  isColour(props.backgroundColor) ||
  Object.keys(props).some(prop => /^border\w*Width$/.test(prop)) ||
  [...marks, ...(os === 'android' ? androidMarks : [])].some(prop => props[prop]);

interface NativeView {
  view: View;
  isEmpty: boolean;
}

/** Pages behind the one in front are taken off the screen; a dialog isn't on it. */
export const shownIn = ({ name, children }: View) =>
  (name === 'RNSScreenStack' ? children.slice(-1) : children).filter(
    view => view.props.activityState !== 0 && !isDialog(view),
  );

function flatten(outer: View, os: OS): NativeView[] {
  return shownIn(outer).flatMap(view => {
    if (view.name === 'RawText' || view.props.display === 'none') return [];
    if (outer.props.collapsableChildren === false || keepsTogether(view, os)) return [{ view, isEmpty: false }];
    return [...(isDrawn(view, os) ? [{ view, isEmpty: true }] : []), ...flatten(view, os)];
  });
}

const depth = ({ view }: NativeView) => view.props.zIndex ?? 0;

/** What a phone puts into this view, from back to front. Texts and drawings count as one. */
export const viewsInside = (view: View, os: OS): NativeView[] =>
  /^(Text|RNSVG)/.test(view.name) ? [] : flatten(view, os).sort((one, other) => depth(one) - depth(other));
