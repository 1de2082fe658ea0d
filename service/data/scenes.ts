import type { Scene } from './causes.ts';
import type { DrawingName } from './drawings.ts';
import type { HourName } from './places.ts';

export type Pose = 'stand' | 'wave' | 'cheer' | 'hold' | 'reach' | 'carry';

export interface Person {
  as: 'woman' | 'man' | 'girl' | 'boy';
  /** From the middle of the scene. */
  x: number;
  pose?: Pose;
  /** Held, or carried on the head or the back. */
  with?: 'jar' | 'reader' | 'satchel' | 'fruit' | 'parcel';
  sits?: boolean;
  /** Behind what the scene is about, and this much higher. */
  behind?: number;
}

interface SceneView {
  /** The scene's drawing, when that has another name; a house and a mosque are those of the place. */
  drawing?: DrawingName | 'house' | 'mosque';
  /** The square around it: its middle, and its side. */
  square: readonly [x: number, y: number, side: number];
  people: readonly Person[];
  /** How much nearer the view comes, or stays away, where there is room. */
  closer?: number;
  /** How large the people are beside a thing that is drawn larger than life. */
  size?: number;
  /** In a room, with the land outside the window. */
  inside?: boolean;
  snows?: boolean;
  /** When it is seen; at any hour without. */
  hours?: readonly HourName[];
}

const DAY: readonly HourName[] = ['morning', 'gold', 'noon', 'dusk', 'rose'];
const EVENING: readonly HourName[] = ['dusk', 'night', 'gold'];

/** What a picture is about, and who is there. */
export const scenes: Record<Scene, SceneView> = {
  well: {
    hours: DAY,
    square: [0, -73, 151],
    people: [
      { as: 'woman', x: -92, pose: 'carry', with: 'jar' },
      { as: 'girl', x: 66, pose: 'wave' },
      { as: 'boy', x: 96 },
    ],
  },
  pump: {
    hours: DAY,
    square: [4, -55, 114],
    closer: 0.9,
    people: [
      { as: 'boy', x: -62, pose: 'reach' },
      { as: 'woman', x: 78, pose: 'hold' },
      { as: 'girl', x: 108, pose: 'cheer' },
    ],
  },
  tap: {
    hours: DAY,
    square: [7, -76, 157],
    people: [
      { as: 'woman', x: -98, pose: 'carry', with: 'jar' },
      { as: 'girl', x: 92, pose: 'cheer' },
    ],
  },
  solar: {
    hours: DAY,
    square: [2, -46, 180],
    closer: 1.35,
    people: [
      { as: 'man', x: -104, pose: 'wave' },
      { as: 'girl', x: 106, pose: 'cheer' },
    ],
  },
  school: {
    hours: DAY,
    square: [0, -81, 209],
    closer: 1.3,
    people: [
      { as: 'girl', x: -114, with: 'satchel', pose: 'wave' },
      { as: 'boy', x: -86, with: 'satchel' },
      { as: 'boy', x: 84, with: 'satchel', pose: 'wave' },
      { as: 'girl', x: 112, with: 'reader', pose: 'hold' },
    ],
  },
  reading: {
    hours: DAY,
    square: [12, -46, 121],
    inside: true,
    people: [
      { as: 'girl', x: -98, sits: true, with: 'reader', pose: 'hold' },
      { as: 'boy', x: -60, sits: true, with: 'reader', pose: 'hold' },
      { as: 'girl', x: 66, sits: true, pose: 'wave' },
      { as: 'boy', x: 104, sits: true, with: 'reader', pose: 'hold' },
    ],
  },
  bag: {
    hours: DAY,
    square: [-1, -50, 115],
    size: 1.25,
    people: [
      { as: 'girl', x: -86, with: 'satchel', pose: 'wave' },
      { as: 'boy', x: 88, with: 'reader', pose: 'hold' },
    ],
  },
  mosque: {
    drawing: 'mosque',
    square: [1, -90, 185],
    people: [
      { as: 'man', x: -116 },
      { as: 'boy', x: -92 },
      { as: 'man', x: 114, pose: 'wave' },
    ],
  },
  quran: {
    square: [0, -54, 175],
    closer: 1.4,
    inside: true,
    people: [
      { as: 'boy', x: -96, sits: true, with: 'reader', pose: 'hold' },
      { as: 'girl', x: 98, sits: true, with: 'reader', pose: 'hold' },
    ],
  },
  clinic: {
    square: [0, -65, 176],
    closer: 1.15,
    people: [
      { as: 'woman', x: -106, pose: 'hold', with: 'parcel' },
      { as: 'girl', x: 84 },
      { as: 'man', x: 108, pose: 'wave' },
    ],
  },
  medicine: {
    square: [0, -40, 136],
    inside: true,
    size: 1.2,
    people: [
      { as: 'woman', x: -98, pose: 'wave' },
      { as: 'boy', x: 98, pose: 'cheer' },
    ],
  },
  wheelchair: {
    hours: DAY,
    square: [5, -33, 71],
    closer: 0.65,
    people: [
      { as: 'girl', x: -6, sits: true, pose: 'wave', behind: 20 },
      { as: 'woman', x: -54, pose: 'reach' },
      { as: 'boy', x: 78, pose: 'wave' },
    ],
  },
  home: {
    drawing: 'house',
    square: [0, -35, 96],
    closer: 0.85,
    size: 0.72,
    people: [
      { as: 'woman', x: -74, pose: 'wave' },
      { as: 'girl', x: -48, pose: 'cheer' },
      { as: 'man', x: 70 },
      { as: 'boy', x: 95, pose: 'wave' },
    ],
  },
  camp: {
    drawing: 'tent',
    hours: EVENING,
    square: [2, -59, 204],
    closer: 1.35,
    snows: true,
    people: [
      { as: 'man', x: -112, pose: 'wave' },
      { as: 'woman', x: 94, pose: 'hold', with: 'parcel' },
    ],
  },
  tent: {
    square: [2, -59, 204],
    closer: 1.35,
    people: [
      { as: 'man', x: -112, pose: 'wave' },
      { as: 'woman', x: 94, pose: 'hold', with: 'parcel' },
      { as: 'girl', x: 120, pose: 'cheer' },
    ],
  },
  basket: {
    hours: DAY,
    square: [0, -49, 140],
    size: 1.15,
    people: [
      { as: 'woman', x: -98, pose: 'hold', with: 'fruit' },
      { as: 'girl', x: 92, pose: 'cheer' },
      { as: 'boy', x: 120, pose: 'wave' },
    ],
  },
  iftar: {
    hours: EVENING,
    square: [0, -34, 181],
    closer: 1.45,
    people: [
      { as: 'man', x: -116, sits: true, pose: 'hold' },
      { as: 'boy', x: -78, sits: true, pose: 'cheer' },
      { as: 'girl', x: 78, sits: true, pose: 'wave' },
      { as: 'woman', x: 114, sits: true, pose: 'hold' },
    ],
  },
  sheep: {
    hours: DAY,
    square: [4, -30, 132],
    closer: 1.1,
    people: [
      { as: 'man', x: -102, pose: 'wave' },
      { as: 'boy', x: -76 },
    ],
  },
  cattle: {
    hours: DAY,
    square: [5, -51, 132],
    people: [
      { as: 'girl', x: -84, pose: 'reach' },
      { as: 'man', x: 100, pose: 'wave' },
    ],
  },
  sewing: {
    square: [1, -58, 143],
    inside: true,
    size: 1.25,
    people: [
      { as: 'woman', x: -72, pose: 'reach' },
      { as: 'woman', x: 104, pose: 'hold', with: 'parcel' },
    ],
  },
  farm: {
    hours: DAY,
    square: [0, -28, 177],
    closer: 1.6,
    people: [
      { as: 'woman', x: -112, pose: 'hold', with: 'fruit' },
      { as: 'man', x: 112, pose: 'wave' },
    ],
  },
  truck: {
    square: [-4, -46, 189],
    closer: 1.25,
    people: [
      { as: 'man', x: -122, pose: 'hold', with: 'parcel' },
      { as: 'boy', x: 112, pose: 'cheer' },
    ],
  },
  winter: {
    hours: DAY,
    square: [0, -40, 100],
    closer: 0.85,
    size: 1.25,
    snows: true,
    people: [
      { as: 'girl', x: -84, pose: 'wave' },
      { as: 'boy', x: 84, pose: 'cheer' },
    ],
  },
  hands: { square: [0, -49, 153], people: [] },
  family: {
    square: [-9, -50, 116],
    people: [
      { as: 'woman', x: -26 },
      { as: 'man', x: 28 },
      { as: 'girl', x: 2, pose: 'cheer' },
      { as: 'boy', x: -52, pose: 'wave' },
    ],
  },
  orphans: {
    hours: DAY,
    square: [3, -32, 103],
    people: [
      { as: 'girl', x: -32, pose: 'wave' },
      { as: 'boy', x: 0, pose: 'cheer' },
      { as: 'girl', x: 32, pose: 'wave' },
    ],
  },
  market: {
    hours: DAY,
    square: [0, -56, 158],
    people: [
      { as: 'man', x: 0, behind: 0 },
      { as: 'woman', x: -100, pose: 'hold', with: 'fruit' },
      { as: 'boy', x: 100, pose: 'wave' },
    ],
  },
  palm: {
    drawing: 'grove',
    square: [5, -98, 206],
    closer: 1.3,
    people: [
      { as: 'man', x: -78, pose: 'reach' },
      { as: 'girl', x: 88, pose: 'wave' },
    ],
  },
  lantern: {
    hours: EVENING,
    square: [0, -67, 138],
    people: [
      { as: 'girl', x: -88, pose: 'cheer' },
      { as: 'boy', x: 86, pose: 'wave' },
    ],
  },
  present: {
    square: [0, -50, 105],
    closer: 0.9,
    size: 1.2,
    people: [
      { as: 'girl', x: -88, pose: 'cheer' },
      { as: 'boy', x: 88, pose: 'cheer' },
    ],
  },
  savings: {
    square: [0, -58, 122],
    people: [
      { as: 'man', x: -86, pose: 'reach' },
      { as: 'girl', x: 84, pose: 'cheer' },
    ],
  },
  zakat: {
    square: [8, -50, 126],
    people: [{ as: 'man', x: 112, pose: 'hold' }],
  },
  memory: {
    hours: DAY,
    square: [0, -56, 124],
    people: [
      { as: 'woman', x: -92, pose: 'reach' },
      { as: 'boy', x: 88 },
    ],
  },
  clothes: {
    square: [0, -58, 128],
    people: [{ as: 'woman', x: -98, pose: 'hold', with: 'parcel' }],
  },
};
