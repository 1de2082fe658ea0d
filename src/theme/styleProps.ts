import type { TextStyle, ViewStyle } from 'react-native';
import { type TextVariant, type Theme, theme } from './theme';

const colours = [
  'backgroundColor',
  'borderColor',
  'borderTopColor',
  'borderBottomColor',
  'borderStartColor',
  'borderEndColor',
] as const;

const spaces = [
  'margin',
  'marginTop',
  'marginBottom',
  'marginLeft',
  'marginRight',
  'marginStart',
  'marginEnd',
  'marginHorizontal',
  'marginVertical',
  'padding',
  'paddingTop',
  'paddingBottom',
  'paddingLeft',
  'paddingRight',
  'paddingStart',
  'paddingEnd',
  'paddingHorizontal',
  'paddingVertical',
  'gap',
  'rowGap',
  'columnGap',
] as const;

const corners = [
  'borderRadius',
  'borderTopStartRadius',
  'borderTopEndRadius',
  'borderBottomStartRadius',
  'borderBottomEndRadius',
] as const;

const layout = [
  'width',
  'height',
  'minWidth',
  'minHeight',
  'maxWidth',
  'maxHeight',
  'aspectRatio',
  'overflow',
  'opacity',
  'alignContent',
  'alignItems',
  'alignSelf',
  'justifyContent',
  'flex',
  'flexBasis',
  'flexDirection',
  'flexGrow',
  'flexShrink',
  'flexWrap',
] as const;

const frame = [
  'position',
  'top',
  'bottom',
  'left',
  'right',
  'start',
  'end',
  'zIndex',
  'borderStyle',
  'borderWidth',
  'borderTopWidth',
  'borderBottomWidth',
  'borderStartWidth',
  'borderEndWidth',
] as const;

const typography = [
  'fontFamily',
  'fontSize',
  'fontStyle',
  'fontWeight',
  'fontVariant',
  'letterSpacing',
  'lineHeight',
  'textAlign',
  'textDecorationLine',
  'textTransform',
  'writingDirection',
] as const;

type Keys<Names extends readonly string[], Scale extends keyof Theme> = {
  [Name in Names[number]]?: keyof Theme[Scale];
};

type Layout = Keys<typeof spaces, 'spacing'> & Pick<ViewStyle, (typeof layout)[number]>;

/** What a box takes beside the properties of its own: keys of the theme, and plain layout. */
export type BoxStyleProps = Layout &
  Keys<typeof colours, 'colors'> &
  Keys<typeof corners, 'borderRadii'> &
  Pick<ViewStyle, (typeof frame)[number]>;

export type TextStyleProps = Layout &
  Keys<readonly ['color', 'textDecorationColor'], 'colors'> &
  Pick<TextStyle, (typeof typography)[number]> & { variant?: TextVariant };

type Values = Readonly<Record<string, unknown>>;

/** For each property the scale that its value is a key of; none for plain ones. */
type Scales = ReadonlyMap<string, Values | undefined>;

const all = (names: readonly string[], scale?: Values) => names.map(name => [name, scale] as const);

const layoutScales = [...all(spaces, theme.spacing), ...all(layout)];

export const boxScales: Scales = new Map([
  ...layoutScales,
  ...all(colours, theme.colors),
  ...all(corners, theme.borderRadii),
  ...all(frame),
]);

export const textScales: Scales = new Map([
  ...layoutScales,
  ...all(['color', 'textDecorationColor'], theme.colors),
  ...all(typography),
]);

function styleOf(props: Values, scales: Scales): Values {
  const style: Record<string, unknown> = {};
  for (const [name, value] of Object.entries(props)) {
    if (value === undefined || !scales.has(name)) continue;
    const scale = scales.get(name);
    style[name] = scale ? scale[value as string] : value;
  }
  return style;
}

/** Boxes have none. */
const variantOf = (name: unknown): Values => theme.textVariants[name as TextVariant] ?? {};

/**
 * Parts properties into a style and the rest. Boxes that ask for the same share one style: what a screen is made of
 * repeats a lot, and making a style costs more than drawing with it.
 */
export function createStyler<Style>(scales: Scales, register: (style: Values) => Style) {
  const known = new Map<string, Style>();
  return (props: Values): [style: Style, rest: Values] => {
    const rest: Record<string, unknown> = {};
    let key = '';
    for (const name in props) {
      if (name === 'variant' || scales.has(name)) key += `${name}:${props[name]};`;
      else rest[name] = props[name];
    }
    let style = known.get(key);
    if (!style) {
      style = register({ ...styleOf(variantOf(props.variant), scales), ...styleOf(props, scales) });
      known.set(key, style);
    }
    return [style, rest];
  };
}
