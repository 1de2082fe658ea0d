/*
 * Draws scenes as SVG text made of paths, rectangles and circles. The drawings share one system of
 * coordinates: x = 0 is the middle, y = 0 is the ground, and up is negative. Later terms of a sum
 * cover earlier ones, so their order is the order of the layers. centred scales and places a
 * drawing by its entry in squares, so a change to a drawing's outline may need a change there too.
 */
import type { Scene } from '../data/causes.ts';
import { bush, child, circle, colors, mirror, move, palm, path, person, rect, stroke } from './shapes.ts';

const c = colors;

/**
 * x and y are the top left corner. The glass is inset by 3 on each side, so a size of 22 leaves 16
 * of it.
 */
const window = (x: number, y: number, size = 22) =>
  rect(x, y, size, size, c.white, 3) + rect(x + 3, y + 3, size - 6, size - 6, c.sky, 2);
/**
 * x is the left edge and the width is 28, so -14 centres a door. The arch rises half as high as
 * its control point, 10 and not 20, so a height of 54 draws a door 50 tall.
 */
const door = (x: number, height: number, fill = c.berry) =>
  path(`M${x} 0v-${height - 14}q14 -20 28 0v${height - 14}z`, fill) + circle(x + 22, -height / 2.4, 2.4, c.sun);
/**
 * x is the middle and y the base. The tip lies 0.82 of the width above the base and the ball's
 * centre 0.9, so a width of 96 at y = -76 has its tip near -155 and the ball near -162.
 */
const dome = (x: number, y: number, width: number, fill: string) =>
  path(
    `M${x - width / 2} ${y}c-6 -${width * 0.55} ${width * 0.3} -${width * 0.62} ${width / 2} -${width * 0.82}c${width * 0.2} ${width * 0.2} ${width * 0.56} ${width * 0.27} ${width / 2} ${width * 0.82}z`,
    fill,
  ) + circle(x, y - width * 0.9, 4, c.sun);
/**
 * The point given lies inside the drop: at size 1 it reaches 14 above and 16 below.
 */
const drop = (x: number, y: number, size: number) =>
  move(x, y, path('M0 -14C8 -3 10 2 10 6a10 10 0 0 1-20 0C-10 2 -8 -3 0 -14z', c.sky), size);
/**
 * The foot of the spine is at 0, 0 and the pages reach 40 to each side, so a factor of 1.7 makes
 * the book 136 wide.
 */
const book = (fill: string) =>
  path('M0 0C-12 -9 -28 -9 -40 -3v-30c12 -6 28 -6 40 3z', c.white) +
  path('M0 0C12 -9 28 -9 40 -3v-30c-12 -6 -28 -6 -40 3z', c.cream) +
  stroke('M-40 -3C-28 -9 -12 -9 0 0C12 -9 28 -9 40 -3', fill, 5);

/** What a picture is about, standing on the ground at 0, 0 and some 240 wide. */
const things: Record<Scene, () => string> = {
  // The posts rise to -116 and the roof begins at -112, so the roof has to come after them to hide
  // their ends.
  well: () =>
    rect(-46, -44, 92, 44, c.stone, 8) +
    rect(-52, -52, 104, 14, '#E3E7EC', 7) +
    rect(-44, -116, 8, 68, c.wood) +
    rect(36, -116, 8, 68, c.wood) +
    path('M-66 -112L0 -150L66 -112z', c.berry) +
    stroke('M-36 -100H36M0 -100v34', c.wood, 5) +
    path('M-12 -68h24l-4 20h-16z', c.sun),
  // Both drops hang at x = 62, where the pipe ends; if the pipe moves, they must move with it.
  tap: () =>
    rect(-70, -150, 86, 60, c.mint, 10) +
    rect(-62, -90, 8, 90, c.blue) +
    rect(0, -90, 8, 90, c.blue) +
    stroke('M16 -112H62v36', c.blue, 10) +
    drop(62, -50, 1) +
    drop(62, -24, 0.7) +
    path('M44 0l4 -18h28l4 18z', c.sun),
  // Windows are placed by their left edge, so 74 on the right is the mirror of -96 on the left: 74
  // + 22 = 96.
  school: () =>
    rect(-112, -72, 224, 72, c.cream, 4) +
    path('M-122 -70L-104 -98H104L122 -70z', c.blue) +
    rect(-32, -112, 64, 112, c.white, 4) +
    path('M-42 -110L0 -142L42 -110z', c.berry) +
    door(-14, 50, c.blue) +
    circle(0, -88, 11, c.sun) +
    window(-96, -52) +
    window(-64, -52) +
    window(42, -52) +
    window(74, -52) +
    stroke('M0 -142v-30', c.wood, 4) +
    path('M2 -172h30l-8 9l8 9h-30z', c.coral),
  // Each book shares its x with a child and comes after all three children, so that it lies in
  // front of them.
  reading: () =>
    rect(-104, -18, 208, 18, c.wood, 5) +
    move(-58, -16, child({ dress: c.berry, cover: c.sun, skin: 1 }), 1.5) +
    move(4, -16, child({ dress: c.blue, skin: 0 }), 1.5) +
    move(66, -16, child({ dress: c.mint, cover: c.coral, skin: 2 }), 1.5) +
    move(-58, -22, book(c.blue), 0.62) +
    move(4, -22, book(c.berry), 0.62) +
    move(66, -22, book(c.sun), 0.62),
  // The tower stands from 96 to 120, which puts its small dome at 108. The drawing thus reaches
  // from -88 to 125, and its square is centred on 19 instead of 0.
  mosque: () =>
    rect(-82, -78, 164, 78, c.white, 4) +
    dome(0, -76, 96, c.mint) +
    rect(96, -150, 24, 150, c.cream, 3) +
    rect(91, -116, 34, 8, c.mint, 3) +
    dome(108, -148, 26, c.mint) +
    path('M-18 0v-38q18 -30 36 0v38z', c.blue) +
    path('M-64 -14v-28q10 -17 20 0v28zM44 -14v-28q10 -17 20 0v28z', c.sky) +
    rect(-88, -82, 176, 8, c.sun, 3),
  quran: () =>
    stroke('M-40 0L34 -62M40 0L-34 -62', c.wood, 11) +
    move(0, -52, book(c.mint), 1.7) +
    circle(0, -122, 5, c.sun) +
    stroke('M0 -142v-12M-26 -134l-7 -10M26 -134l7 -10', c.sun, 5),
  // The white disc interrupts the coral band so that the coral cross shows up. Both bars centre on
  // the disc's middle at -112: -130 + 18 and -117 + 5.
  clinic: () =>
    rect(-96, -92, 192, 92, c.white, 6) +
    rect(-104, -104, 208, 16, c.coral, 6) +
    door(-14, 54, c.sky) +
    window(-78, -66, 26) +
    window(52, -66, 26) +
    circle(0, -112, 28, c.white) +
    rect(-5, -130, 10, 36, c.coral, 2) +
    rect(-18, -117, 36, 10, c.coral, 2),
  home: () =>
    rect(-76, -74, 152, 74, c.sand, 4) +
    path('M-94 -70L0 -134L94 -70z', c.brick) +
    door(-14, 54, c.blue) +
    window(-60, -56) +
    window(38, -56) +
    rect(44, -126, 16, 32, c.brick) +
    circle(52, -142, 9, c.white, 0.7) +
    circle(64, -158, 12, c.white, 0.5),
  tent: () =>
    path('M-104 0L-30 -104L44 0z', c.cream) +
    path('M-30 -104L44 0H104L30 -92z', c.sand) +
    path('M-54 0L-30 -62L-6 0z', c.blue) +
    stroke('M-30 -104v-16', c.wood, 5) +
    path('M-28 -120h24l-7 7l7 7h-24z', c.berry),
  // The contents come first and end between -50 and -56, so the body, which starts at -64, and the
  // rim hide their lower edges.
  basket: () =>
    circle(-40, -72, 20, c.coral) +
    path('M-16 -56v-54h14l5 12v42z', c.sun) +
    rect(8, -106, 34, 52, c.white, 4) +
    rect(8, -92, 34, 16, c.mint) +
    circle(58, -68, 18, c.leaf) +
    path('M-84 -64H84L66 0H-66z', c.clay) +
    stroke('M-78 -42H78M-72 -22H72M-40 -62l8 60M0 -62V-2M40 -62l-8 60', c.wood, 4) +
    rect(-90, -70, 180, 12, c.wood, 6),
  // The two upright shapes on the right end exactly on the table's upper edge: -58 + 32 and -50 +
  // 24 are both -26.
  iftar: () =>
    rect(-118, -26, 236, 12, c.berry, 6) +
    rect(-96, -16, 10, 16, c.wood) +
    rect(86, -16, 10, 16, c.wood) +
    path('M-40 -28a40 30 0 0 1 80 0z', c.sun) +
    rect(-50, -32, 100, 7, c.white, 3) +
    path('M-100 -28h36l-6 -16h-24z', c.white) +
    circle(-90, -47, 6, c.wood) +
    circle(-79, -49, 6, c.brick) +
    circle(-72, -46, 5, c.wood) +
    rect(64, -58, 18, 32, c.sky, 4) +
    rect(90, -50, 14, 24, c.white, 4) +
    stroke('M-12 -72q-8 -10 0 -20M12 -72q-8 -10 0 -20', c.white, 4),
  // Seven overlapping circles make the fleece. They follow the legs to hide their tops, and the
  // head follows them to lie in front.
  sheep: () =>
    rect(-38, -30, 9, 30, c.night) +
    rect(18, -30, 9, 30, c.night) +
    [
      [-40, -48],
      [-18, -62],
      [8, -64],
      [30, -50],
      [-8, -40],
      [16, -38],
      [-28, -36],
    ]
      .map(([x, y]) => circle(x as number, y as number, 22, c.white))
      .join('') +
    path('M38 -78q26 -8 32 14q2 18 -14 20q-16 0 -20 -18z', c.night) +
    circle(58, -64, 3, c.white) +
    path('M38 -76l-14 6l12 8z', c.night),
  // The underside of the berry arm lies at -100 + 18 + 8 = -74; the thin stone bar starts at -76
  // so that no gap shows between them.
  sewing: () =>
    rect(-100, -40, 200, 10, c.wood, 4) +
    rect(-86, -32, 9, 32, c.wood) +
    rect(78, -32, 9, 32, c.wood) +
    rect(-56, -54, 112, 14, c.blue, 5) +
    path('M-48 -54v-46h84q16 0 16 18v8h-76v20z', c.berry) +
    rect(36, -76, 5, 24, c.stone) +
    circle(-36, -80, 11, c.sun) +
    rect(0, -112, 12, 12, c.mint, 3) +
    path('M20 -54q40 -4 70 14h-70z', c.coral),
  // The strip of soil comes last because the stalks' round ends reach 3 below the ground, and it
  // covers them.
  farm: () =>
    [-96, -48, 0, 48, 96]
      .map(x =>
        move(
          x,
          0,
          stroke('M0 0v-46', c.leaf, 6) +
            path('M0 -22q-24 0 -26 -20q22 -2 26 20zM0 -32q24 0 26 -20q-22 -2 -26 20z', c.leaf) +
            circle(0, -52, 8, c.sun),
        ),
      )
      .join('') + rect(-124, -6, 248, 10, c.wood, 5),
  solar: () =>
    rect(-4, -60, 10, 60, c.stone) +
    path('M-70 -52L-44 -112H76L58 -52z', c.blue) +
    stroke('M-57 -82H67M-28 -52L-6 -112M14 -52L34 -112', c.sky, 4) +
    rect(84, -70, 34, 70, c.mint, 8) +
    drop(101, -32, 0.9),
  // The white shape starts at x = -42, the middle of the cargo box: -112 + 140 / 2.
  truck: () =>
    rect(-112, -98, 140, 76, c.mint, 8) +
    rect(-112, -46, 140, 12, c.white) +
    path('M34 -72h38l28 28v22H34z', c.berry) +
    path('M44 -62h24l17 19H44z', '#DDF1F7') +
    rect(-116, -24, 220, 8, c.night, 4) +
    circle(-72, -14, 18, c.night) +
    circle(-72, -14, 8, c.stone) +
    circle(62, -14, 18, c.night) +
    circle(62, -14, 8, c.stone) +
    path(
      'M-42 -54C-59 -67 -61 -81 -52 -85C-46 -87 -42 -82 -42 -79C-42 -82 -38 -87 -32 -85C-23 -81 -25 -67 -42 -54z',
      c.white,
    ),
  winter: () =>
    path('M-44 0v-72q0 -28 44 -28t44 28v72z', c.blue) +
    path('M-44 -70l-26 50l18 8l20 -34zM44 -70l26 50l-18 8l-20 -34z', c.blue) +
    stroke('M0 -98V0', c.white, 4) +
    path('M-30 -104q30 24 60 0v18q-30 20 -60 0z', c.coral) +
    rect(10, -92, 16, 54, c.coral, 4) +
    circle(9, -54, 4, c.sun) +
    circle(9, -32, 4, c.sun),
  // The second hand is the same path mirrored in another colour. The path is written twice, so
  // both copies must change together to stay a pair.
  hands: () =>
    path(
      'M0 -58C-34 -84 -38 -112 -20 -120C-8 -125 0 -114 0 -108C0 -114 8 -125 20 -120C38 -112 34 -84 0 -58z',
      c.berry,
    ) +
    path('M-8 0C-50 2 -92 -14 -100 -50c8 -8 18 -2 24 8l26 18c-10 -12 -12 -24 -2 -28c18 10 40 26 44 52z', c.clay) +
    mirror(
      path('M-8 0C-50 2 -92 -14 -100 -50c8 -8 18 -2 24 8l26 18c-10 -12 -12 -24 -2 -28c18 10 40 26 44 52z', c.sand),
    ),
  // The grown people come first, so the children stand in front where they overlap.
  family: () =>
    move(-46, 0, person({ dress: c.berry, cover: c.coral, skin: 1 }), 1.35) +
    move(46, 0, person({ dress: c.blue, skin: 0 }), 1.4) +
    move(-4, 0, child({ dress: c.sun, skin: 1 }), 1.25) +
    move(92, 0, child({ dress: c.mint, cover: c.white, skin: 0 }), 1.1),
  // Six strips of 36 run from -108 to 108, the exact width of the blue bar over them.
  market: () =>
    rect(-94, -96, 8, 96, c.wood) +
    rect(86, -96, 8, 96, c.wood) +
    rect(-100, -44, 200, 44, c.clay, 4) +
    [c.coral, c.sun, c.leaf, c.berry, c.sun].map((fill, index) => circle(-72 + index * 36, -48, 15, fill)).join('') +
    [0, 1, 2, 3, 4, 5]
      .map(index => path(`M${-108 + index * 36} -118h36v26a18 14 0 0 1-36 0z`, index % 2 ? c.white : c.berry))
      .join('') +
    rect(-108, -124, 216, 10, c.blue, 4),
  palm: () => move(-30, 0, palm(), 1.25) + move(50, 0, palm(), 0.95) + bush(1),
  lantern: () =>
    stroke('M0 -150v16', c.sun, 5) +
    path('M-26 -104L0 -134L26 -104z', c.sun) +
    path('M-30 -102h60l-8 72h-44z', c.berry) +
    path('M-16 -92h32l-5 52h-22z', c.sun) +
    rect(-34, -32, 68, 12, c.sun, 4) +
    rect(-24, -20, 48, 12, c.berry, 4) +
    circle(0, -64, 9, c.white, 0.9),
  // The two loops of the bow are separate paths that differ in the sign of x, so a change to one
  // has to be repeated in the other.
  present: () =>
    rect(-56, -80, 112, 80, c.berry, 6) +
    rect(-64, -98, 128, 26, c.coral, 6) +
    rect(-11, -98, 22, 98, c.sun) +
    path('M0 -98C-18 -136 -52 -134 -48 -114C-46 -102 -20 -98 0 -98z', c.sun) +
    path('M0 -98C18 -136 52 -134 48 -114C46 -102 20 -98 0 -98z', c.sun) +
    circle(0, -100, 9, c.cream),
};

export const subject = (scene: Scene) => things[scene]();

/** The square around each thing: its middle, and its side. */
const squares: Record<Scene, readonly [x: number, y: number, side: number]> = {
  well: [0, -75, 158],
  tap: [5, -75, 158],
  school: [0, -86, 252],
  reading: [0, -52, 216],
  mosque: [19, -87, 221],
  quran: [0, -77, 162],
  clinic: [0, -70, 216],
  home: [0, -85, 196],
  tent: [0, -60, 216],
  basket: [0, -55, 188],
  iftar: [0, -46, 244],
  sheep: [4, -43, 140],
  sewing: [0, -56, 208],
  farm: [0, -28, 256],
  solar: [24, -56, 196],
  truck: [-6, -48, 224],
  winter: [0, -52, 148],
  hands: [0, -60, 208],
  family: [16, -62, 194],
  market: [0, -62, 224],
  palm: [11, -111, 239],
  lantern: [0, -79, 150],
  present: [0, -64, 142],
};

/** The thing alone, in the middle of a square of this size and as large as it fits. */
export function centred(scene: Scene, size: number, share = 1): string {
  const [x, y, side] = squares[scene];
  // The square's side becomes share times size: sheep has a side of 140, so at size 300 and share
  // 0.7 the scale is 210 / 140 = 1.5.
  const scale = (share * size) / side;
  // move scales before it shifts, so the middle of the square is subtracted in scaled units. For
  // the same sheep, with its middle at 4, -43, the shift is 150 - 6 = 144 and 150 + 64.5 = 214.5.
  return move(size / 2 - x * scale, size / 2 - y * scale, subject(scene), scale);
}

export const isScene = (name: string): name is Scene => name in things;

/** Who stands beside it; scenes that show people already stay as they are. */
const WITH_PEOPLE: Scene[] = ['reading', 'family', 'hands', 'quran', 'lantern', 'winter', 'iftar'];

/** Their distance is 1 in a wide picture. */
export function bystanders(scene: Scene, seed: number, distance: number): string {
  if (WITH_PEOPLE.includes(scene)) return '';
  const dresses = [c.berry, c.mint, c.blue, c.coral, c.sun];
  // Five colours and the steps 0 to 4 mean that no two garments in one picture share a colour.
  const dress = (step: number) => dresses[(seed + step) % dresses.length] as string;
  // An odd seed gives the grown one a cover, and a multiple of 3 gives one to the small one: seed
  // 3 has both, seed 2 has neither.
  const grown = person({ dress: dress(0), cover: seed % 2 ? dress(2) : undefined, skin: seed });
  const small = child({ dress: dress(1), cover: seed % 3 ? undefined : dress(3), skin: seed + 1 });
  // The distance stretches the offsets from the middle but not the gap of 30 within the pair: at
  // 0.8 they stand at -121.6 and -91.6. Seeds that are multiples of 4 leave the right side empty.
  return (
    move(-152 * distance, 6, grown, 0.95) +
    move(-152 * distance + 30, 10, small) +
    (seed % 4 ? move(150 * distance, 10, child({ dress: dress(4), skin: seed }), 1.05) : '')
  );
}
