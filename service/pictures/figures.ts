/*
 * Draws a person as SVG text from a role, a pose, clothes and body measures. The ground is at 0
 * and heights are negative, so a shoulder at -74 is 74 above it. The figure function chooses a
 * build, derives hem and bottom from role and posture, and joins the parts from back to front.
 * Clothes come from outside and can be drawn by lot with dressed, which takes three picks from the
 * given random source in a fixed order.
 */
import type { Random } from '../data/random.ts';
import type { Person, Pose } from '../data/scenes.ts';
import { draw, mix, type Setting } from './drawing.ts';
import { circle, colors, move, path, stroke } from './shapes.ts';

const HAIR = '#33241F';

/**
 * The cover is a headscarf, a cap or a girl's two hair ornaments, depending on the head that is
 * drawn. A boy's head leaves it out.
 */
interface Clothes {
  dress: string;
  cover: string;
  skin: string;
}

/** From a shoulder over the elbow to the hand; the other arm is its mirror image. */
type Arm = readonly [elbowX: number, elbowY: number, handX: number, handY: number];

/**
 * Offsets count from the shoulder, and a negative x points away from the body. The elbow only
 * bends the curve, which doesn't pass through it.
 */
const hanging: Arm = [-6, 14, -5, 28];
const raised: Arm = [-13, -1, -15, -24];
const folded: Arm = [-6, 16, 6, 19];

/**
 * Right arms are written as if they were left ones and mirrored later. In reach, the left hand's
 * 30 and the right hand's -20 therefore both end up to the right.
 */
const poses: Record<Pose, readonly [left: Arm, right: Arm]> = {
  stand: [hanging, hanging],
  wave: [hanging, raised],
  cheer: [raised, raised],
  hold: [folded, folded],
  /** To the right, where the scene is. */
  reach: [
    [8, 14, 30, 10],
    [-11, 9, -20, 4],
  ],
  carry: [hanging, [-15, -6, 2, -25]],
};

/**
 * Shoulder and hip are heights, half is half the width of the shoulders, and reach scales the arm
 * offsets of a pose, so that one table of poses serves both builds.
 */
interface Build {
  shoulder: number;
  half: number;
  hip: number;
  head: number;
  reach: number;
  sleeve: number;
}
const grown: Build = { shoulder: -74, half: 11, hip: -40, head: 8.5, reach: 1, sleeve: 6.5 };
const small: Build = { shoulder: -41, half: 7.5, hip: -20, head: 9, reach: 0.68, sleeve: 5 };

/** Around a face at 0, 0 of the size 10. */
const heads: Record<Person['as'], (clothes: Clothes) => string> = {
  woman: ({ cover, skin }) =>
    path('M-13.6-1a13.6 14.5 0 0 1 27.2 0c0 9 5 12 6.5 20q-20 10-40.2 0c1.5-8 6.5-11 6.5-20z', cover) +
    circle(0, 0, 10, skin),
  man: ({ cover, skin }) =>
    circle(0, 0, 11, skin) +
    path('M-11 1q2.3 13 11 12.5t11-12.5q-3.5 6-6 6h-10q-2.5 0-6-6z', HAIR) +
    path('M-11.2-2.4q0-12.4 11.2-12.4t11.2 12.4q-11.2-3.5-22.4 0z', cover),
  girl: ({ cover, skin }) =>
    circle(-11.5, 3, 4.5, HAIR) +
    circle(11.5, 3, 4.5, HAIR) +
    circle(0, -2, 11.3, HAIR) +
    circle(0, 1, 9.4, skin) +
    path('M-10-2q4-10 10-9t10 9q-10-5-20 0z', HAIR) +
    circle(-9.5, 0, 2, cover) +
    circle(9.5, 0, 2, cover),
  boy: ({ skin }) =>
    circle(-10, 1, 2.4, skin) +
    circle(10, 1, 2.4, skin) +
    circle(0, 0, 10, skin) +
    path('M-10.4-1a10.4 10.4 0 0 1 20.8 0q-3.3-4.5-6.6-4.5q-8 2.2-11 0q-3 1-3.2 4.5z', HAIR),
};

const smile = circle(-3.8, 0.6, 1.3, HAIR) + circle(3.8, 0.6, 1.3, HAIR) + stroke('M-2.8 4.6q2.8 2.6 5.6 0', HAIR, 1);

interface Cut {
  build: Build;
  /** Half of its width, and where it ends. */
  hem: number;
  bottom: number;
}

/** From the shoulders down, its right side in the shade. */
function dress({ build: { shoulder, half }, hem, bottom }: Cut, color: string): string {
  // Shared by the outline and the shade, so that the shade ends exactly on the right edge of the
  // cloth.
  const side = `L${half} ${shoulder + 2}L${hem} ${bottom}`;
  return (
    path(
      `M${-half} ${shoulder + 2}Q0 ${shoulder - 5} ${half} ${shoulder + 2}${side}Q0 ${bottom + 5} ${-hem} ${bottom}z`,
      color,
    ) +
    `<path d="M${half * 0.3} ${shoulder - 1}${side}Q${hem * 0.7} ${bottom + 2} ${hem * 0.4} ${bottom + 2}z" opacity="0.1"/>`
  );
}

/** The left arm, or its mirror image. */
function arm({ shoulder, half, reach, sleeve }: Build, pose: Arm, side: 1 | -1, cloth: string, skin: string): string {
  const [elbowX, elbowY, handX, handY] = pose.map(measure => measure * reach) as unknown as Arm;
  // The left arm has side 1 and starts at a negative x. For a grown-up it starts at -9.9, -70, and
  // a hanging hand comes to -14.9, -42; with side -1 both x values change sign.
  const [x, y] = [-side * half * 0.9, shoulder + 4];
  return (
    stroke(`M${x} ${y}q${side * elbowX} ${elbowY} ${side * handX} ${handY}`, cloth, sleeve) +
    circle(x + side * handX, y + handY, sleeve * 0.54, skin)
  );
}

const lap = ({ half, hip }: Build, color: string) =>
  path(
    `M${-half * 2} ${hip + 9}q0-12 ${half}-13h${half * 2}q${half} 1 ${half} 13q${-half * 2} 5 ${-half * 4} 0z`,
    color,
  );

/**
 * The legs begin 2 above the hem and are painted before the dress, which hides their upper ends.
 */
const legs = (bottom: number, color: string, width: number) =>
  stroke(`M-4 ${bottom - 2}V-2M4 ${bottom - 2}V-2`, color, width) + stroke('M-4-1.5h-2M4-1.5h2', '#4A3128', 3.5);

/** Somebody who stands on the ground at 0, 0; a grown-up is 100 tall, a child 66. */
export function figure(person: Person, clothes: Clothes, setting: Setting): string {
  const { as, pose = 'stand', sits, with: thing } = person;
  const isChild = as === 'girl' || as === 'boy';
  const wearsDress = as === 'woman' || as === 'girl';
  const build = isChild ? small : grown;
  const { shoulder, half, hip, head } = build;
  const { skin } = clothes;
  // Sleeves are a tenth darker than the dress, or arms would vanish in front of it.
  const cloth = mix(clothes.dress, '#000000', 0.1);
  const bottom = sits ? hip : isChild ? -13 : -5;
  // A standing woman's hem is 11 * 1.75 = 19.25 to each side, a man's 13.2.
  const hem = half * (sits ? 1.25 : wearsDress ? 1.75 : 1.2);
  // A jar stands 22 above the shoulders, at -96 for a grown-up, which is about the top of the
  // head. Other things are placed 22 below the shoulders.
  const held = thing ? move(0, shoulder + (thing === 'jar' ? -22 : 22), draw(thing, setting)) : '';
  const isOnBack = thing === 'satchel';
  const [left, right] = poses[pose];
  // A satchel comes first and lies behind the body. Anything else comes after the head and before
  // the arms, so that the hands lie over it.
  const drawing = [
    isOnBack ? held : '',
    sits ? '' : legs(bottom, isChild && !setting.isCold ? skin : '#5A3A2E', isChild ? 4 : 5),
    dress({ build, hem, bottom }, clothes.dress),
    sits ? lap(build, wearsDress ? cloth : colors.night) : '',
    move(0, shoulder - 10.5, heads[as](clothes) + smile, head / 10),
    isOnBack ? '' : held,
    arm(build, left, 1, cloth, skin),
    arm(build, right, -1, cloth, skin),
  ];
  // Somebody who sits has no legs and is lowered until the hip is 10 above the ground: 30 for a
  // grown-up, 10 for a child.
  return move(0, sits ? -hip - 10 : 0, drawing.join(''));
}

const { berry, blue, coral, mint, sky, sun } = colors;
/**
 * New dresses need six-digit colours, because mix reads two digits for each channel and a short
 * form would give NaN.
 */
const DRESSES = [berry, mint, blue, coral, sun, sky, '#7A5AA6', '#2E8C86', '#E98A4B'];
const COVERS = ['#FFF6E5', '#F9C6D3', '#FDD98B', '#BFE6E3', berry, blue, '#F5A6AE'];

export const dressed = (random: Random, skins: readonly string[]): Clothes => ({
  dress: random.pick(DRESSES),
  cover: random.pick(COVERS),
  skin: random.pick(skins),
});
