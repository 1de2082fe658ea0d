import type { Place } from './place';
import { flat } from './projection';

/** A line on the flat world, with the box around it. */
export interface Shape {
  /** x and y by turns. */
  points: Float64Array;
  left: number;
  top: number;
  right: number;
  bottom: number;
}

export function shapeOf(places: readonly Place[]): Shape {
  const points = new Float64Array(places.length * 2);
  let [left, top, right, bottom] = [1, 1, 0, 0];
  places.forEach((place, index) => {
    const { x, y } = flat(place);
    points.set([x, y], index * 2);
    [left, top, right, bottom] = [Math.min(left, x), Math.min(top, y), Math.max(right, x), Math.max(bottom, y)];
  });
  return { points, left, top, right, bottom };
}

export interface Country {
  /** Three digits, as the United Nations count countries. */
  id?: string;
  shapes: Shape[];
}

type Arc = readonly (readonly number[])[];

/** The parts of a TopoJSON file that tell the countries of the world. */
export interface Topology {
  transform: { scale: readonly number[]; translate: readonly number[] };
  /** Borders, each once: every point is told by its distance from the last one. */
  arcs: readonly Arc[];
  objects: { countries: { geometries: readonly { type: string; id?: string; arcs: unknown }[] } };
}

/** A ring that crosses the edge of the map goes on beyond it, instead of jumping to the other side. */
function unbroken(ring: readonly Place[]): Place[] {
  let shift = 0;
  return ring.map((place, index) => {
    const step = place.longitude - (ring[index - 1] ?? place).longitude;
    if (Math.abs(step) > 180) shift -= Math.sign(step) * 360;
    return { ...place, longitude: place.longitude + shift };
  });
}

export function countriesOf({ transform, arcs, objects }: Topology): Country[] {
  const [[eastward = 1, northward = 1], [west = 0, south = 0]] = [transform.scale, transform.translate];
  const lines = arcs.map(arc => {
    let [x, y] = [0, 0];
    return arc.map(([right = 0, up = 0]): Place => {
      x += right;
      y += up;
      return { latitude: y * northward + south, longitude: x * eastward + west };
    });
  });
  // A border that runs the other way is told by its number's complement.
  const line = (arc: number) => (arc < 0 ? (lines[~arc] ?? []).toReversed() : (lines[arc] ?? []));
  const shape = (ring: readonly number[]) => shapeOf(unbroken(ring.flatMap(line)));
  return objects.countries.geometries.map(({ type, id, arcs: rings }) => ({
    id,
    shapes: (type === 'Polygon' ? (rings as number[][]) : (rings as number[][][]).flat()).map(shape),
  }));
}
