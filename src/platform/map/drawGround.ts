import { Colors } from '../../theme/colors';
import { fontOf } from '../../theme/theme';
import { isRTL } from '../layoutDirection';
import { airfields, country, islands, parks, quarters, streets } from './city';
import type { CountryName } from './countryNames';
import { placesOf } from './lines';
import { type Country, type Shape, shapeOf } from './outlines';
import type { Place } from './place';
import { type Camera, CLOSEST, flat, type Point, type Size, scaleOf, toScreen } from './projection';

const inks = {
  sea: '#D3EBF3',
  land: '#FBF8F2',
  shore: '#A9CFDC',
  border: '#CFC8BB',
  park: '#DDF0DF',
  airfield: '#ECEAF0',
  street: '#FFFFFF',
  kerb: '#E4DED2',
  mainStreet: '#FFEBC2',
  mainKerb: '#EBCB8B',
};

/** Drawn from the tables of the city instead. */
const OWN_COUNTRY = '634';

const shapes = (lines: readonly string[]) => lines.map(line => shapeOf(placesOf(line)));
const own = { land: shapes([country, ...islands]), parks: shapes(parks), airfields: shapes(airfields) };
const ways = streets.map(street => ({ ...street, shape: shapeOf(placesOf(street.line)) }));
const spots = quarters.flatMap(({ at, ...quarter }) => placesOf(at).map(place => ({ ...quarter, point: flat(place) })));

const inLanguage = (names: readonly [string, string]) => names[isRTL ? 1 : 0];

/** Room that a marker takes. */
const MARKER = 44;

/** Of other countries there is little more than their outlines: from too near, nobody could tell where a place is. */
const ABROAD = 6;

/** How close it helps to go. */
export function closestAt(place: Place): number {
  const { x, y } = flat(place);
  const isHome = own.land.some(({ left, top, right, bottom }) => x > left && x < right && y > top && y < bottom);
  return isHome ? CLOSEST : ABROAD;
}

export interface World {
  countries: readonly Country[];
  names: readonly CountryName[];
}

/** What of the world is seen, and how it is drawn. */
interface Sheet extends Size {
  pen: CanvasRenderingContext2D;
  camera: Camera;
}

function isInSight({ camera, width, height }: Sheet, { left, top, right, bottom }: Shape): boolean {
  const [halfWidth, halfHeight] = [width / 2 / scaleOf(camera), height / 2 / scaleOf(camera)];
  return (
    right > camera.x - halfWidth &&
    left < camera.x + halfWidth &&
    bottom > camera.y - halfHeight &&
    top < camera.y + halfHeight
  );
}

/** The line of a shape on the screen; a smooth one bends where the table only knows a corner. */
function trace({ pen, camera, width, height }: Sheet, { points }: Shape, isSmooth = false): void {
  const scale = scaleOf(camera);
  const x = (index: number) => ((points[index * 2] ?? 0) - camera.x) * scale + width / 2;
  const y = (index: number) => ((points[index * 2 + 1] ?? 0) - camera.y) * scale + height / 2;
  const last = points.length / 2 - 1;
  pen.moveTo(x(0), y(0));
  for (let index = 1; index <= last; index++) {
    if (isSmooth && index < last)
      pen.quadraticCurveTo(x(index), y(index), (x(index) + x(index + 1)) / 2, (y(index) + y(index + 1)) / 2);
    else pen.lineTo(x(index), y(index));
  }
}

function fillAreas(sheet: Sheet, areas: readonly Shape[], fill: string, edge?: string, isSmooth = false): void {
  const { pen } = sheet;
  pen.beginPath();
  for (const area of areas) {
    if (!isInSight(sheet, area)) continue;
    trace(sheet, area, isSmooth);
    pen.closePath();
  }
  pen.fillStyle = fill;
  pen.fill('evenodd');
  if (!edge) return;
  pen.strokeStyle = edge;
  pen.lineWidth = 1;
  pen.stroke();
}

/** First the kerbs of all, so that crossings stay open. */
function drawStreets(sheet: Sheet): void {
  const { pen, camera } = sheet;
  const seen = ways.filter(({ isMain, shape }) => camera.zoom >= (isMain ? 8.5 : 11.5) && isInSight(sheet, shape));
  const small = Math.max(1.5, 2 ** (camera.zoom - 11) * 1.6);
  const breadth = Math.min(small, 14);
  pen.lineCap = 'round';
  pen.lineJoin = 'round';
  for (const isKerb of [true, false]) {
    for (const isMain of [false, true]) {
      pen.beginPath();
      for (const way of seen) if (Boolean(way.isMain) === isMain) trace(sheet, way.shape, true);
      pen.lineWidth = breadth * (isMain ? 1.5 : 1) + (isKerb ? 1.5 : 0);
      if (isMain) pen.strokeStyle = isKerb ? inks.mainKerb : inks.mainStreet;
      else pen.strokeStyle = isKerb ? inks.kerb : inks.street;
      pen.stroke();
    }
  }
}

/** Writes names where neither a marker nor another name stands. */
function createWriter({ pen, width, height }: Sheet, markers: readonly Point[]) {
  const taken = markers.map(({ x, y }) => ({ x, y, width: MARKER, height: MARKER }));

  /** How wide the name is; the writer keeps its size for the next `write`. */
  function measure(text: string, size: number, weight: 'Regular' | 'Meduim') {
    pen.font = `${size}px "${fontOf(weight)}", sans-serif`;
    return pen.measureText(text).width;
  }
  function write(text: string, at: Point, size: number, length: number, color: string, angle = 0): boolean {
    const box = {
      x: at.x,
      y: at.y,
      width: Math.abs(Math.cos(angle)) * length + Math.abs(Math.sin(angle)) * size + 10,
      height: Math.abs(Math.sin(angle)) * length + Math.abs(Math.cos(angle)) * size + 8,
    };
    const isFree =
      Math.abs(at.x * 2 - width) <= width &&
      Math.abs(at.y * 2 - height) <= height &&
      taken.every(
        other =>
          Math.abs(other.x - box.x) * 2 >= other.width + box.width ||
          Math.abs(other.y - box.y) * 2 >= other.height + box.height,
      );
    if (!isFree) return false;
    taken.push(box);
    pen.save();
    pen.translate(at.x, at.y);
    pen.rotate(angle);
    pen.textAlign = 'center';
    pen.textBaseline = 'middle';
    pen.lineJoin = 'round';
    pen.lineWidth = 3;
    pen.strokeStyle = '#FFFFFFD9';
    pen.strokeText(text, 0, 0);
    pen.fillStyle = color;
    pen.fillText(text, 0, 0);
    pen.restore();
    return true;
  }
  return { measure, write };
}

type Writer = ReturnType<typeof createWriter>;

/** There, or below the marker that covers it. */
const writeNear = ({ x, y }: Point, write: (at: Point) => boolean) =>
  write({ x, y }) || write({ x, y: y + MARKER * 0.8 });

function writeQuarters(sheet: Sheet, { measure, write }: Writer): void {
  for (const { name, point, from } of spots) {
    if (sheet.camera.zoom < from) continue;
    const isTown = from < 10;
    const size = isTown ? 15 : 12;
    const text = inLanguage(name);
    const length = measure(text, size, isTown ? 'Meduim' : 'Regular');
    const color = isTown ? Colors.Secondary_700 : Colors.Muted;
    writeNear(toScreen(sheet.camera, sheet, point), at => write(text, at, size, length, color));
  }
}

/** Where along a straight piece a name may stand, the middle first. */
const SHARES = [0.5, 0.35, 0.65, 0.2, 0.8];

/** Along a straight piece that is long enough, once for each street. */
function writeStreets(sheet: Sheet, { measure, write }: Writer): void {
  if (sheet.camera.zoom < 12.5) return;
  for (const { name, shape } of ways) {
    if (!isInSight(sheet, shape)) continue;
    const text = inLanguage(name);
    const length = measure(text, 11, 'Regular');
    for (let index = 0; index + 3 < shape.points.length; index += 2) {
      const [x1 = 0, y1 = 0, x2 = 0, y2 = 0] = shape.points.subarray(index, index + 4);
      const from = toScreen(sheet.camera, sheet, { x: x1, y: y1 });
      const to = toScreen(sheet.camera, sheet, { x: x2, y: y2 });
      if (Math.hypot(to.x - from.x, to.y - from.y) < length) continue;
      const angle = Math.atan((to.y - from.y) / (to.x - from.x || 1e-6));
      const isWritten = SHARES.some(share => {
        const at = { x: from.x + (to.x - from.x) * share, y: from.y + (to.y - from.y) * share };
        return write(text, at, 11, length, Colors.Muted, angle);
      });
      if (isWritten) break;
    }
  }
}

/** So far a name may always move from the middle of its country. */
const SHIFT = 26;

function writeCountries(sheet: Sheet, names: readonly CountryName[], { measure, write }: Writer): void {
  const scale = scaleOf(sheet.camera);
  if (sheet.camera.zoom > 8) return;
  for (const { text, land, needsRoom } of names) {
    const length = measure(text, 12, 'Meduim');
    const hasRoom = (land.right - land.left) * scale > length * 0.9;
    if ((needsRoom && !hasRoom) || !isInSight(sheet, land)) continue;
    const middle = { x: (land.left + land.right) / 2, y: (land.top + land.bottom) / 2 };
    const { x, y } = toScreen(sheet.camera, sheet, middle);
    const shift = Math.max(((land.bottom - land.top) * scale) / 4, SHIFT);
    // A marker may cover the middle.
    [0, shift, -shift].some(by => write(text, { x, y: y + by }, 12, length, Colors.Secondary_700));
  }
}

/** Draws what lies under the markers. The world's outlines may still be on their way. */
export function drawGround(sheet: Sheet, { countries, names }: World, markers: readonly Point[]): void {
  const { pen, camera, width, height } = sheet;
  pen.fillStyle = inks.sea;
  pen.fillRect(0, 0, width, height);
  const others = countries.filter(({ id }) => id !== OWN_COUNTRY);
  for (const { shapes: parts } of others) fillAreas(sheet, parts, inks.land, inks.border);
  fillAreas(sheet, own.land, inks.land, inks.shore, true);
  if (camera.zoom >= 10) {
    fillAreas(sheet, own.airfields, inks.airfield);
    fillAreas(sheet, own.parks, inks.park, undefined, true);
  }
  drawStreets(sheet);
  const writer = createWriter(sheet, markers);
  writeCountries(sheet, names, writer);
  writeQuarters(sheet, writer);
  writeStreets(sheet, writer);
}
