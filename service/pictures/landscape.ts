/*
 * Makes the surroundings of a scene as SVG text: an outdoor view, a room with a window, falling
 * snow, and the lookup of a country's place. The outdoor view is painted from the sky over two
 * ridges and a village to the ground, with less haze the nearer a layer is. All sizes derive from
 * the Field, whose random source is shared by the functions, so an added or moved draw changes
 * everything drawn after it. The room leaves its window open, so a view has to be painted before
 * it.
 */
import { countryOf, UNRESTRICTED } from '../data/countries.ts';
import { type Hour, type Place, places, type RidgeName } from '../data/places.ts';
import type { Random } from '../data/random.ts';
import { draw, lit, mix, type Setting } from './drawing.ts';
import { circle, move, path, rect, stroke } from './shapes.ts';

/** A picture is drawn 400 high, or higher when it is narrower than 300. */
interface Field {
  width: number;
  height: number;
  /** Where the scene stands. */
  centre: number;
  /**
   * Each call of next or pick moves it on. The order of the calls is therefore part of how a
   * picture looks.
   */
  random: Random;
  hour: Hour;
}

/**
 * A fractional count is rounded down by Array.from, which lets callers pass a width divided by a
 * spacing: 375 / 60 gives 6.
 */
const times = (count: number, drawOne: (at: number) => string) =>
  Array.from({ length: count }, (_, at) => drawOne(at)).join('');

/**
 * Has no fill of its own and so darkens with SVG's default black. As it names no colour, lit
 * leaves it unchanged.
 */
const shade = (d: string) => `<path d="${d}" opacity="0.08"/>`;

// ---- what closes the view, from 0 to `width` and standing on 0 -----------------------------------------------------

type Ridge = (width: number, random: Random, color: string) => string;

/** One hill, mountain or house beside the other. */
const range =
  (step: number, one: (x: number, random: Random, color: string, at: number) => string): Ridge =>
  (width, random, color) =>
    times(Math.ceil(width / step) + 2, at => one((at - 0.5) * step, random, color, at));

/**
 * Peaks stand 1.1 sizes apart, while half a peak is at least 0.85 sizes wide, so neighbours
 * overlap and leave no gap at the foot.
 */
const peaks = (size: number, isWhite: boolean): Ridge =>
  range(size * 1.1, (x, random, color) => {
    const [height, half] = [size * (0.62 + random.next() * 0.5), size * (0.85 + random.next() * 0.3)];
    const side = `L${x + half} 0H${x + half * 0.25}L${x - 6} ${-height * 0.42}L${x + 8} ${-height * 0.6}z`;
    // The steps add up to -0.34 of half and 0.34 of the height from the first corner's mirror
    // image, so both ends of the cap lie on the flanks. Changed steps have to keep these sums, or
    // the snow hangs in the air.
    const snow = `M${x} ${-height}l${half * 0.34} ${height * 0.34}l${-half * 0.17} ${-height * 0.09}l${-half * 0.13} ${height * 0.15}l${-half * 0.19} ${-height * 0.14}l${-half * 0.19} ${height * 0.08}z`;
    return (
      path(`M${x - half} 0L${x} ${-height}L${x + half} 0z`, color) +
      shade(`M${x} ${-height}${side}`) +
      (isWhite ? path(snow, '#FFFFFF') : '')
    );
  });

const hills = range(198, (x, random, color) => {
  // The curve stays well below its control points. The factors of about 1.3 bring the top to
  // roughly the height that was drawn by lot.
  const [half, height] = [135 + random.next() * 54, 31 + random.next() * 27];
  return path(
    `M${x - half} 4C${x - half * 0.45} ${-height * 1.25} ${x + half * 0.4} ${-height * 1.3} ${x + half} 4z`,
    color,
  );
});

const ridges: Record<RidgeName, Ridge> = {
  hills,
  peaks: peaks(120, false),
  snow: peaks(140, true),
  dunes: range(190, (x, random, color) => {
    const [half, height] = [170 + random.next() * 60, 40 + random.next() * 34];
    // The outline and the shade share this slope, so the shade can't stick out beyond the dune.
    const lee = `Q${x + half * 0.5} ${-height * 0.6} ${x + half} 4`;
    return (
      path(`M${x - half} 4Q${x - half * 0.3} ${-height * 0.5} ${x} ${-height}${lee}z`, color) +
      shade(`M${x} ${-height}${lee}H${x + half * 0.1}Q${x + half * 0.36} ${-height * 0.42} ${x} ${-height}z`)
    );
  }),
  mesa: range(210, (x, random, color) => {
    // Even at the smallest half of 70 a mesa spans 236 at its foot, more than the step of 210, so
    // the feet always overlap.
    const [half, height] = [70 + random.next() * 50, 44 + random.next() * 46];
    const cliff = `H${x + half - 10}L${x + half} ${-height * 0.5}L${x + half + 50} 2`;
    return (
      path(`M${x - half - 46} 2L${x - half} ${-height * 0.5}L${x - half + 8} ${-height}${cliff}z`, color) +
      shade(`M${x + half * 0.3} ${-height}${cliff}H${x + half * 0.6}z`)
    );
  }),
  // There is a single cone, placed between 20 and 80 percent of the width. The hills come after it
  // and cover its foot.
  volcano: (width, random, color) => {
    const cone = path('M-210 2C-110-20-66-92-42-138L-28-132L-14-137L0-133C28-88 76-20 180 2z', color);
    return (
      move(width * (0.2 + random.next() * 0.6), 0, cone + shade('M0-133C28-88 76-20 180 2H20C10-50-10-90-14-137z')) +
      hills(width, random, color)
    );
  },
  towers: range(44, (x, random, color, at) => {
    const [half, height] = [12 + random.next() * 9, 40 + random.next() * 110];
    // A flat roof, a dome and a spire take turns. Each has to end 2 * half to the right at its
    // starting height, or the wall drawn down from there would miss the ground.
    const tops = [`h${half * 2}`, `q${half} ${-half * 2.4} ${half * 2} 0`, `l${half}-26l${half} 26`];
    return (
      path(`M${x - half} 0v${-height}${tops[at % tops.length]}v${height}z`, color) +
      shade(`M${x + half * 0.3} 0v${-height}h${half * 0.7}v${height}z`)
    );
  }),
};

// ---- from the sky to the ground --------------------------------------------------------------------------------------

const cloud = (x: number, y: number, size: number, color: string) =>
  `<g opacity="0.75">${move(x, y, path('M-46 16a16 16 0 0 1 4-31a25 25 0 0 1 47-6a19 19 0 0 1 29 14a12 12 0 0 1 4 23z', color), size)}</g>`;

const glow = (id: string, color: string, strength: number) =>
  `<radialGradient id="${id}"><stop stop-color="${color}" stop-opacity="${strength}"/><stop offset="1" stop-color="${color}" stop-opacity="0"/></radialGradient>`;

/**
 * The hour's colours are used as they are, without lit. A dark hour adds 34 stars and a crescent
 * in place of the sun's disc, and its stars take their random numbers before the clouds do.
 */
function heaven({ width, height, random, hour }: Field, sunIsLeft: boolean): string {
  const stops = hour.sky.map(([color, place]) => `<stop offset="${place}" stop-color="${color}"/>`).join('');
  const x = width * ((sunIsLeft ? 0.08 : 0.82) + random.next() * 0.1);
  // In a picture 400 high this gives 90 to 140, well above the horizon at 302.
  const y = height - 260 - random.next() * 50;
  const star = () =>
    circle(random.next() * width, random.next() * (height - 220), 0.7 + random.next() * 1.3, '#FFFFFF', 0.8);
  // Each cloud has its own stretch of the width: 0 to 0.3, 0.36 to 0.66 and 0.72 to 1.02. That
  // keeps their starting points from falling together.
  const oneCloud = (at: number) =>
    cloud(
      width * (at * 0.36 + random.next() * 0.3),
      40 + random.next() * (height - 340),
      0.6 + random.next() * 0.6,
      hour.cloud,
    );
  return (
    `<defs><linearGradient id="sky" x2="0" y2="1">${stops}</linearGradient>${glow('sun', hour.sun, 0.8)}${glow('lamp', '#FFD98A', 0.5)}</defs>` +
    rect(0, 0, width, height - 60, 'url(#sky)') +
    (hour.isDark ? times(34, star) : '') +
    circle(x, y, 120, 'url(#sun)') +
    (hour.isDark
      ? path(`M${x + 8} ${y - 28}a29 29 0 1 0 22 42a24 24 0 1 1-22-42z`, hour.sun)
      : circle(x, y, 32, hour.sun)) +
    times(3, oneCloud)
  );
}

const SNOW = '#F4F8FC';

/** What lies behind a scene. */
export function landscape(field: Field, place: Place, setting: Setting, snows = false): string {
  const { width, height, random, hour } = field;
  const horizon = height - 98;
  // Snow moves a colour 80 percent towards white. Ridges, ground and tufts pass through here;
  // trees, houses and water keep their colours.
  const color = (plain: string) => (snows ? mix(plain, SNOW, 0.8) : plain);
  const ridge = ([name, plain]: Place['far']) => ridges[name](width, random, color(plain));
  const tree = (size: number) => move(0, 0, draw(random.pick(place.trees), setting), size);
  const home = () => move(42, 2, draw('house', setting), 0.62);
  // Three groups stand 78 apart: a tree with a house, a smaller tree alone, and again a tree with
  // a house. The text is made once here, before the side is drawn by lot.
  const village = times(3, at => move(at * 78, -random.next() * 5, at % 2 ? tree(0.7) : tree(0.85) + home()));
  // The sun or moon is put on the opposite side, so that the village doesn't stand in front of it.
  const villageIsLeft = random.next() < 0.5;
  const ripple = () =>
    stroke(`M${random.next() * width} ${horizon + 3 + random.next() * 14}h${14 + random.next() * 40}`, '#FFFFFF', 1.2);
  // Water lowers the ground's edge by 20. That edge sags to about 28 below the horizon, and the
  // water reaches 30 below it, so no gap opens between them.
  const shore = horizon + (place.water ? 20 : 0);
  const tuft = () =>
    stroke(
      `M${random.next() * width} ${shore + 22 + random.next() * 60}l-4-7m4 7v-9m0 9l4-7`,
      color(mix(place.ground, '#4E7A4A', 0.4)),
      2,
    );
  // Painted from far to near, with shares of haze of 0.5, 0.22, 0.14 and 0. The numbers for the
  // far ridge are also drawn before those for the near one.
  return (
    heaven(field, !villageIsLeft) +
    move(0, horizon, lit(ridge(place.far), hour, 0.5)) +
    move(0, horizon + 2, lit(ridge(place.near), hour, 0.22)) +
    move(villageIsLeft ? width * 0.05 : width * 0.95 - 190, horizon + 3, lit(village, hour, 0.14)) +
    lit(
      (place.water ? rect(0, horizon - 4, width, 34, mix(place.water, hour.sky[0][0], 0.3)) + times(9, ripple) : '') +
        path(
          `M0 ${height}V${shore}Q${width * 0.3} ${shore - 8} ${width * 0.55} ${shore + 3}T${width} ${shore}V${height}z`,
          color(place.ground),
        ) +
        shade(`M0 ${height}V${height - 26}Q${width * 0.4} ${height - 50} ${width} ${height - 20}V${height}z`) +
        times(width / 60, tuft),
      hour,
    )
  );
}

/**
 * The number of flakes follows the width: 375 gives 34. They don't pass through lit and stay white
 * at night too.
 */
export const snowfall = ({ width, height, random }: Field) =>
  times(width / 11, () =>
    circle(random.next() * width, random.next() * height, 1.5 + random.next() * 2.5, '#FFFFFF', 0.9),
  );

const WALLS = ['#F9D9C2', '#FCE7BF', '#CFE9E4', '#F6CFD6', '#D5E4F2'];

/** A room, with the land outside its window. */
export function room({ width, height, centre, random, hour }: Field, setting: Setting): string {
  // The window takes 60 percent of the width up to a limit of 340, reached at a width of about
  // 567.
  const [half, floor] = [Math.min(width * 0.3, 170), height - 92];
  const [top, sill] = [height - 374, floor - 44];
  // Serves both as the hole in the wall and as the line of the frame. T mirrors the control point
  // of the left curve, which makes the arch symmetrical.
  const hole = `M${centre - half} ${sill}V${top + 70}Q${centre - half} ${top} ${centre} ${top}T${centre + half} ${top + 70}V${sill}z`;
  const wall = random.pick(WALLS);
  // Shelves stand 96 outside the window. With a width of 600 and a centre of 300 they are placed
  // at 34 and 566; in narrow pictures they move past the edges.
  const shelf = (side: 1 | -1) => move(centre + side * (half + 96), height - 224, draw('shelf', setting), 1.3);
  // The even-odd rule leaves the inner outline unfilled, so what was painted earlier shows
  // through. Only the room itself takes the hour's light here.
  return lit(
    `<path d="M0 0H${width}V${height}H0z${hole}" fill="${wall}" fill-rule="evenodd"/>` +
      stroke(hole, '#FFFFFF', 9) +
      stroke(`M${centre} ${top}V${sill}M${centre - half} ${top + 96}H${centre + half}`, '#FFFFFF', 4) +
      rect(centre - half - 14, sill - 4, half * 2 + 28, 10, '#FFFFFF', 3) +
      rect(0, floor, width, 92, mix(wall, '#A86B45', 0.55)) +
      rect(0, floor - 7, width, 8, '#FFFFFF') +
      shelf(-1) +
      shelf(1),
    hour,
  );
}

/** How a country looks; nothing for a donation that is bound to none. */
export function placeIn(countryId = UNRESTRICTED): Place | undefined {
  const { iso3 } = countryOf(countryId);
  // The list is split so that whole codes are compared. The first place that names the country
  // wins, and without one the result is undefined.
  return Object.values<Place>(places).find(({ countries }) => countries.split(' ').includes(iso3));
}
