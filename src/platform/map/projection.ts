import { type Place, type View, WORLD } from './place';

/** On the flat world, which is 1 wide and 1 high, or on the screen. */
export interface Point {
  x: number;
  y: number;
}

export interface Size {
  width: number;
  height: number;
}

/** What is seen of the flat world. */
export interface Camera extends Point {
  zoom: number;
}

const FARTHEST = 2;
export const CLOSEST = 16;

const clamp = (value: number, least: number, most: number) => Math.min(Math.max(value, least), most);

/** North is up, and shapes keep their form at any height; the poles lie beyond the edge. */
export function flat({ latitude, longitude }: Place): Point {
  const sine = Math.sin((clamp(latitude, -85, 85) * Math.PI) / 180);
  return { x: longitude / 360 + 0.5, y: 0.5 - Math.log((1 + sine) / (1 - sine)) / (4 * Math.PI) };
}

export const placeAt = ({ x, y }: Point): Place => ({
  latitude: (Math.atan(Math.sinh((0.5 - y) * 2 * Math.PI)) * 180) / Math.PI,
  longitude: (x - 0.5) * 360,
});

/** Points of the screen to one flat world. */
export const scaleOf = ({ zoom }: Camera): number => WORLD * 2 ** zoom;

const within = ({ x, y, zoom }: Camera): Camera => ({
  x: clamp(x, 0, 1),
  y: clamp(y, 0, 1),
  zoom: clamp(zoom, FARTHEST, CLOSEST),
});

export const cameraAt = ({ zoom, ...place }: View): Camera => within({ ...flat(place), zoom });

export function toScreen(camera: Camera, size: Size, { x, y }: Point): Point {
  const scale = scaleOf(camera);
  return { x: (x - camera.x) * scale + size.width / 2, y: (y - camera.y) * scale + size.height / 2 };
}

export function fromScreen(camera: Camera, size: Size, { x, y }: Point): Point {
  const scale = scaleOf(camera);
  return { x: camera.x + (x - size.width / 2) / scale, y: camera.y + (y - size.height / 2) / scale };
}

/** The map follows the hand: what lay under `from` lies under `to`, so many steps closer. */
export function pulled(camera: Camera, size: Size, from: Point, to: Point, steps = 0): Camera {
  const held = fromScreen(camera, size, from);
  const zoom = clamp(camera.zoom + steps, FARTHEST, CLOSEST);
  const under = fromScreen({ ...camera, zoom }, size, to);
  return within({ x: camera.x + held.x - under.x, y: camera.y + held.y - under.y, zoom });
}

export const between = (from: Camera, to: Camera, share: number): Camera => ({
  x: from.x + (to.x - from.x) * share,
  y: from.y + (to.y - from.y) * share,
  zoom: from.zoom + (to.zoom - from.zoom) * share,
});
