import { type ComponentProps, useLayoutEffect, useRef } from 'react';
import { type Animated, StyleSheet, View, type ViewProps } from 'react-native';

/** What an animated value is to those who follow it. */
interface Moving {
  __getValue(): string | number;
  __addChild(follower: Follower): void;
  __removeChild(follower: Follower): void;
}

interface Follower {
  update(): void;
}

type Transform = Record<string, unknown>;

const isMoving = (value: unknown): value is Moving =>
  typeof value === 'object' && value !== null && '__addChild' in value;

const now = (value: unknown) => (isMoving(value) ? value.__getValue() : value);

const plainNumbers = new Set(['opacity', 'scale', 'scaleX', 'scaleY', 'flex', 'zIndex']);

const cssOf = (name: string, value: unknown) =>
  typeof value === 'number' && !plainNumbers.has(name) ? `${value}px` : String(value);

const transformOf = (steps: Transform[]) =>
  steps
    .flatMap(Object.entries)
    .map(([name, value]) => `${name}(${cssOf(name, now(value))})`)
    .join(' ');

/** The animated values in a style, and how each property reads at this moment. */
function movementOf(style: unknown) {
  const values: Moving[] = [];
  const properties: [name: string, read: () => string][] = [];
  for (const [name, value] of Object.entries(StyleSheet.flatten(style as ViewProps['style']) ?? {})) {
    const inside = name === 'transform' && Array.isArray(value) ? value.flatMap(Object.values) : [value];
    const found = inside.filter(isMoving);
    if (found.length === 0) continue;
    values.push(...found);
    properties.push([name, () => (name === 'transform' ? transformOf(value as Transform[]) : cssOf(name, now(value)))]);
  }
  return { values, read: () => Object.fromEntries(properties.map(([name, read]) => [name, read()])) };
}

/** A view whose style holds animated values: they move the element itself, and nothing is drawn again. */
export function MovingView({ style, ...view }: Omit<ComponentProps<typeof Animated.View>, 'ref'>) {
  const element = useRef<HTMLElement>(null);
  const unfollow = useRef<() => void>(undefined);
  const { values, read } = movementOf(style);

  useLayoutEffect(() => {
    const follower = { update: () => void Object.assign(element.current?.style ?? {}, read()) };
    follower.update();
    for (const value of values) value.__addChild(follower);
    // Only now: a value that nobody follows any more comes to a stop.
    unfollow.current?.();
    unfollow.current = () => {
      for (const value of values) value.__removeChild(follower);
      unfollow.current = undefined;
    };
  });
  useLayoutEffect(() => () => unfollow.current?.(), []);

  return <View {...(view as ViewProps)} ref={element as never} style={[style as ViewProps['style'], read()]} />;
}
