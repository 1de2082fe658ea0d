/*
 * Turns lists of shapes into vector pictures: `Drawing` looks a list up by name and `Shapes` draws
 * it in the given order, later shapes over earlier ones. A shape with a `pen` is an outline of
 * that width, otherwise it is filled.
 */
import Svg, { Path } from 'react-native-svg';
import { type DrawingName, drawings, type Shape } from '../assets/drawings';
import { Colors } from '../theme/colors';

/**
 * The 0.9 matches the 200 by 180 view box: a width of 100 gives a height of 90.
 */
export const Shapes = ({ shapes, width }: { shapes: readonly Shape[]; width: number }) => (
  <Svg width={width} height={width * 0.9} viewBox="0 0 200 180" aria-hidden>
    {shapes.map(({ d, color, opacity, pen }) => (
      <Path
        key={`${color}${d}`}
        d={d}
        opacity={opacity}
        fill={pen ? 'none' : Colors[color]}
        stroke={pen ? Colors[color] : undefined}
        strokeWidth={pen}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    ))}
  </Svg>
);

/** A picture for a page that has nothing to show. */
export const Drawing = ({ name, width = 200 }: { name: DrawingName; width?: number }) => (
  <Shapes shapes={drawings[name]} width={width} />
);
