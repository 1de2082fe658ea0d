/*
 * Draws simplified flags as SVG text on a field of 120 by 80. An entry of the table usually lays
 * bands over the whole field first and then adds signs on top, so the order within an entry
 * decides what stays visible. The entries are functions, and a flag is put together only when it
 * is asked for by its code. A code without an entry gets the globe.
 */
import { circle, path, rect } from './shapes.ts';

const WIDTH = 120;
const HEIGHT = 80;

/**
 * Shares are relative and count as 1 when left out, so they needn't add up to a fixed sum.
 */
type Band = readonly [color: string, share?: number];

const across = (...bands: Band[]) => stripes(bands, true);
const upright = (...bands: Band[]) => stripes(bands, false);

function stripes(bands: Band[], horizontal: boolean): string {
  // Shares of 3, 1, 3, 1, 3 add up to 11: a wide band is then 80 * 3 / 11 = 21.8 high and a narrow
  // one 7.3.
  const total = bands.reduce((sum, [, share = 1]) => sum + share, 0);
  let at = 0;
  return bands
    .map(([color, share = 1]) => {
      // The start is kept before the running sum moves on, so the bands have to be handled in
      // order. Each is drawn 0.5 too long and the next one covers the excess, which leaves no
      // hairline between them.
      const from = at;
      at += share / total;
      return horizontal
        ? rect(0, from * HEIGHT, WIDTH, (share / total) * HEIGHT + 0.5, color)
        : rect(from * WIDTH, 0, (share / total) * WIDTH + 0.5, HEIGHT, color);
    })
    .join('');
}

function star(x: number, y: number, size: number, color: string, points = 5): string {
  // Tips and notches take turns, so five points need ten corners, 36 degrees apart. The quarter
  // turn taken off puts the first tip straight up: at 60, 40 with a size of 20 it lies at 60, 20.
  const corners = Array.from({ length: points * 2 }, (_, index) => {
    const radius = index % 2 ? size * 0.4 : size;
    const angle = (Math.PI * index) / points - Math.PI / 2;
    return `${(x + radius * Math.cos(angle)).toFixed(1)} ${(y + radius * Math.sin(angle)).toFixed(1)}`;
  });
  return path(`M${corners.join('L')}z`, color);
}

/**
 * Nothing is cut out: a smaller disc in the colour of the ground covers the right part. The ground
 * has to match what lies beneath, and a star inside the opening has to be drawn afterwards.
 */
const crescent = (x: number, y: number, size: number, color: string, ground: string) =>
  circle(x, y, size, color) + circle(x + size * 0.3, y, size * 0.8, ground);
const triangle = (color: string, depth = 52) => path(`M0 0L${depth} ${HEIGHT / 2}L0 ${HEIGHT}z`, color);
/**
 * The ground fills the left side up to x, and each tooth juts out 12 further. With nine teeth on
 * 80, each is 8.9 high.
 */
const saw = (color: string, ground: string, x: number, teeth: number) =>
  rect(0, 0, WIDTH, HEIGHT, color) +
  path(
    `M0 0H${x}${Array.from({ length: teeth }, (_, index) => `L${x + 12} ${((index + 0.5) * HEIGHT) / teeth}L${x} ${((index + 1) * HEIGHT) / teeth}`).join('')}H0z`,
    ground,
  );

/**
 * Several flags share these colours, so a change to one shows in each entry that names it.
 */
const RED = '#CE1126';
const GREEN = '#007A3D';
const BLACK = '#111111';
const WHITE = '#FFFFFF';
const BLUE = '#0055A4';
const YELLOW = '#FCD116';

const drawings: Record<string, () => string> = {
  QAT: () => saw('#8A1538', WHITE, 36, 9),
  BHR: () => saw(RED, WHITE, 34, 5),
  BGD: () => across(['#006A4E']) + circle(54, 40, 22, '#F42A41'),
  // Shares of 1 and 3 put the border of the bands at 30. The star lies within the crescent's
  // covering disc and would be hidden if it came first.
  PAK: () => upright([WHITE], ['#01411C', 3]) + crescent(74, 40, 19, WHITE, '#01411C') + star(86, 30, 7, WHITE),
  // Three discs make a ring 3 wide with a dot in it. They reach from 30 to 50 and stay within the
  // white band, which runs from 26.7 to 53.3.
  IND: () =>
    across(['#FF9933'], [WHITE], ['#138808']) +
    circle(60, 40, 10, '#000080') +
    circle(60, 40, 7, WHITE) +
    circle(60, 40, 2, '#000080'),
  // The yellow field stays visible as a frame of 6 and as the gaps between the panels.
  LKA: () =>
    across([YELLOW]) +
    rect(6, 6, 16, 68, '#00534E') +
    rect(24, 6, 16, 68, '#EB7400') +
    rect(46, 6, 68, 68, '#8D153A') +
    star(80, 40, 18, YELLOW, 8),
  NPL: () =>
    across([WHITE]) +
    path('M22 4L78 40H44L78 76H22z', '#003893') +
    path('M26 11L66 36H38L69 72H26z', '#DC143C') +
    circle(38, 28, 5, WHITE) +
    circle(40, 60, 7, WHITE),
  IDN: () => across([RED], [WHITE]),
  PHL: () => across([BLUE], [RED]) + triangle(WHITE, 64) + star(22, 40, 11, YELLOW, 8),
  YEM: () => across([RED], [WHITE], [BLACK]),
  SYR: () => across([GREEN], [WHITE], [BLACK]) + [36, 60, 84].map(x => star(x, 40, 8, RED)).join(''),
  JOR: () => across([BLACK], [WHITE], [GREEN]) + triangle(RED, 60) + star(20, 40, 7, WHITE, 7),
  // The white band has 2 of 4 shares and runs from 20 to 60, which holds the tree with its trunk.
  LBN: () => across([RED], [WHITE, 2], [RED]) + path('M60 22L80 56H40z', '#00A651') + rect(57, 54, 6, 6, '#8A5A3C'),
  PSE: () => across([BLACK], [WHITE], [GREEN]) + triangle(RED, 42),
  IRQ: () => across([RED], [WHITE], [BLACK]) + [42, 60, 78].map(x => rect(x - 6, 37, 12, 6, GREEN, 2)).join(''),
  TUR: () => across(['#E30A17']) + crescent(46, 40, 20, WHITE, '#E30A17') + star(72, 40, 9, WHITE),
  EGY: () => across([RED], [WHITE], [BLACK]) + path('M52 32h16l-3 16h-10z', '#C09300'),
  SDN: () => across([RED], [WHITE], [BLACK]) + triangle(GREEN, 40),
  SOM: () => across(['#4189DD']) + star(60, 40, 20, WHITE),
  KEN: () =>
    across([BLACK, 3], [WHITE], ['#BB0000', 3], [WHITE], ['#006600', 3]) +
    '<ellipse cx="60" cy="40" rx="10" ry="24" fill="#BB0000"/>' +
    rect(57, 20, 6, 40, WHITE, 3),
  ETH: () => across(['#078930'], [YELLOW], ['#DA121A']) + circle(60, 40, 20, '#0F47AF') + star(60, 40, 13, YELLOW),
  DJI: () => across(['#6AB2E7'], ['#12AD2B']) + triangle(WHITE, 66) + star(22, 40, 10, '#D7141A'),
  NER: () => across(['#E05206'], [WHITE], ['#0DB02B']) + circle(60, 40, 10, '#E05206'),
  MLI: () => upright(['#14B53A'], [YELLOW], [RED]),
  BFA: () => across(['#EF2B2D'], ['#009E49']) + star(60, 40, 14, YELLOW),
  TCD: () => upright(['#002664'], ['#FECB00'], ['#C60C30']),
  NGA: () => upright(['#008751'], [WHITE], ['#008751']),
  GHA: () => across([RED], [YELLOW], ['#006B3F']) + star(60, 40, 13, BLACK),
  SEN: () => upright(['#00853F'], ['#FDEF42'], ['#E31B23']) + star(60, 40, 12, '#00853F'),
  GMB: () => across([RED, 6], [WHITE], ['#0C1C8C', 4], [WHITE], ['#3A7728', 6]),
  MRT: () =>
    across(['#D01C1F'], ['#00A95C', 4], ['#D01C1F']) +
    path('M36 34a24 24 0 0 0 48 0a27 22 0 0 1-48 0z', '#FFD700') +
    star(60, 30, 8, '#FFD700'),
  TUN: () =>
    across(['#E70013']) +
    circle(60, 40, 22, WHITE) +
    crescent(58, 40, 15, '#E70013', WHITE) +
    star(66, 40, 7, '#E70013'),
  // The slanting edge runs along x = 34 + 0.8 * y. The stars use 28 instead of 34 and so keep 6 to
  // its left at each height.
  BIH: () =>
    across(['#002395']) +
    path('M34 0H98V80z', '#FECB00') +
    [10, 28, 46, 64].map(y => star(28 + y * 0.8, y, 6, WHITE)).join(''),
  // The four inner stars are raised by 4, from 20 to 16, which bends the row into an arc. Taking 1
  // off each x centres the row on 60.
  XKX: () =>
    across(['#244AA5']) +
    path('M46 34l16 -8l14 12l-4 18l-14 4l-10 -12z', '#D0A650') +
    [36, 46, 56, 66, 76, 86].map((x, index) => star(x - 1, 20 - (index > 0 && index < 5 ? 4 : 0), 4, WHITE)).join(''),
  ALB: () =>
    across(['#E41E20']) + path('M60 16l8 10l18 -4l-8 20l6 12l-16 0l-8 14l-8 -14l-16 0l6 -12l-8 -20l18 4z', BLACK),
  KGZ: () =>
    across(['#E8112D']) +
    star(60, 40, 24, '#FFEF00', 16) +
    circle(60, 40, 11, '#E8112D') +
    circle(60, 40, 8, '#FFEF00'),
  SAU: () => across(['#006C35']) + rect(28, 26, 64, 10, WHITE, 4) + rect(34, 50, 52, 4, WHITE, 2),
  KWT: () => across([GREEN], [WHITE], [RED]) + path('M0 0L30 27V53L0 80z', BLACK),
  ARE: () => across([GREEN], [WHITE], [BLACK]) + rect(0, 0, 30, 80, RED),
  OMN: () => across([WHITE], [RED], [GREEN]) + rect(0, 0, 30, 80, RED) + circle(15, 14, 7, WHITE),
  // The upright cross comes after both diagonals and covers their crossing. Within each pair the
  // wider white line comes first and remains as a border of the red one.
  GBR: () =>
    across(['#012169']) +
    '<path d="M0 0L120 80M120 0L0 80" stroke="#fff" stroke-width="16"/><path d="M0 0L120 80M120 0L0 80" stroke="#C8102E" stroke-width="6"/><path d="M60 0V80M0 40H120" stroke="#fff" stroke-width="26"/><path d="M60 0V80M0 40H120" stroke="#C8102E" stroke-width="15"/>',
};

/** For donations that belong to no country. */
const globe = () =>
  across(['#DDEFF7']) +
  circle(60, 40, 28, '#38A4C3') +
  path('M40 28q14 -14 26 -6q-2 12 -14 12q-4 10 -12 4zM66 42q14 -4 18 6q-8 14 -16 12z', '#43C0B9');

export const flag = (iso3: string) => (drawings[iso3] ?? globe)();
