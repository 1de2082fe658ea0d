/** A picture behind the top of a page, and the bar over it: what they do while the page scrolls. */
export interface Head {
  /** Of the picture at rest. */
  height: number;
  /** The page's blocks lie over so much of its lower edge. */
  overlap: number;
  /** The picture fades out between these offsets. */
  fade: readonly [from: number, to: number];
  /** Beyond this offset the bar turns white, and its icons black. */
  barAfter: number;
  /** Beyond this one it shows the title. */
  titleAfter?: number;
  /** Darkness over the picture, top to bottom, that keeps the status bar readable. */
  shade: Shade;
  /** The first blocks stand on the picture itself, white on this darkness, which stays when the picture fades. */
  ground?: Shade;
}

export type Shade = readonly (readonly [place: number, darkness: number])[];

const upperThird = [
  [0, 0.5],
  [0.33, 0],
] as const;

export const heads = {
  cause: {
    height: 300,
    overlap: 24,
    fade: [50, 200],
    barAfter: 200,
    shade: [
      [0, 0.7],
      [0.62, 0],
    ],
  },
  campaign: {
    height: 400,
    overlap: 50,
    fade: [50, 200],
    barAfter: 200,
    titleAfter: 330,
    shade: [
      [0, 0.5],
      [0.38, 0],
      [0.77, 0],
      [1, 0.4],
    ],
  },
  convoys: {
    height: 400,
    overlap: 158,
    fade: [50, 200],
    barAfter: 200,
    titleAfter: 330,
    shade: [
      [0, 0.9],
      [0.36, 0.1],
      [0.69, 0],
      [1, 0.9],
    ],
    ground: [
      [0, 0],
      [0.2, 0.55],
      [1, 0.7],
    ],
  },
  donation: { height: 260, overlap: 24, fade: [50, 100], barAfter: 100, titleAfter: 200, shade: upperThird },
  /** The title of the profile stands in its bar from the start. */
  profile: { height: 174, overlap: 0, fade: [50, 100], barAfter: 100, titleAfter: 0, shade: [] },
  season: { height: 300, overlap: 24, fade: [50, 100], barAfter: 100, titleAfter: 200, shade: upperThird },
} as const satisfies Record<string, Head>;

export type HeadName = keyof typeof heads;

/** Without a picture the page begins below a bar that is white from the start. */
export function headOf(name: HeadName, hasPicture: boolean, barHeight: number): Head {
  const head: Head = heads[name];
  if (hasPicture) return head;
  const height = barHeight + head.overlap;
  const titleAfter = head.titleAfter && Math.max(0, head.titleAfter - head.height + height);
  return { ...head, height, ground: undefined, barAfter: Number.NEGATIVE_INFINITY, titleAfter };
}

type Picture = Pick<Head, 'height' | 'fade'>;

/** The picture stretches when the page is pulled down; otherwise it leaves with the page, and fades. */
export function pictureAt(offset: number, { height, fade: [from, to] }: Picture) {
  return {
    top: Math.min(0, -offset),
    height: height + Math.max(0, -offset),
    opacity: Math.min(1, Math.max(0, (to - offset) / (to - from))),
  };
}

const turns = [-100, 0, 100];

/**
 * `pictureAt` as ranges for an animated offset. Phones animate no heights outside JavaScript: the picture grows around
 * its middle and moves by half of what it grew.
 */
export function pictureRanges(shape: Picture) {
  const frames = turns.map(offset => pictureAt(offset, shape));
  return {
    scale: { inputRange: turns, outputRange: frames.map(({ height }) => height / shape.height) },
    translateY: {
      inputRange: turns,
      outputRange: frames.map(({ top, height }) => top + (height - shape.height) / 2),
    },
    opacity: { inputRange: [...shape.fade], outputRange: [1, 0], extrapolate: 'clamp' as const },
  };
}
