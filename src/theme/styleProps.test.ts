import { expect, test, vi } from 'vitest';

vi.mock('react-native', () => ({ Dimensions: { get: () => ({ width: 375, height: 812 }) } }));
const { boxScales, createStyler, textScales } = await import('./styleProps');

const style = (scales: typeof boxScales, props: Record<string, unknown>) => createStyler(scales, made => made)(props);

test('keys of the theme and plain layout become a style, the rest goes to the component', () => {
  const props = { backgroundColor: 'Primary', marginTop: 'm', flex: 1, borderRadius: undefined, role: 'alert' };
  expect(style(boxScales, props)).toEqual([{ backgroundColor: '#B10C5F', marginTop: 16, flex: 1 }, { role: 'alert' }]);
});

test('a text looks like its variant, but for what is said beside it', () => {
  const [variant] = style(textScales, { variant: 'title_2_SemiBold', color: undefined });
  expect(variant).toMatchObject({ fontSize: 18, color: '#121212' });
  const [changed] = style(textScales, { color: 'White', fontSize: 11, variant: 'title_2_SemiBold' });
  expect(changed).toMatchObject({ fontSize: 11, color: '#FFFFFF', lineHeight: 22 });
});

test('components that ask for the same share one style', () => {
  const styler = createStyler(boxScales, made => made);
  expect(styler({ gap: 's', id: 'a' })[0]).toBe(styler({ gap: 's', id: 'b' })[0]);
  expect(styler({ gap: 's' })[0]).not.toBe(styler({ gap: 'm' })[0]);
});
