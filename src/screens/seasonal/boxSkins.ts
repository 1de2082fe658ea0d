import type { ColorName } from '../../theme/colors';
import { scale, verticalScale } from '../../theme/theme';
import type { ornaments } from './ornaments';
import type { Band } from './Textile';

const BOXES = 10;

/** The ten places of a season, from the top of its cloth down in a zigzag: `start` is that of the first and the second. */
function places(top: number, step: number, [near, far]: readonly [near: number, far: number]) {
  return Array.from({ length: BOXES }, (_, day) => ({ top: top + day * step, start: day % 2 ? far : near }));
}

const asDrawn = (size: number) => size;

interface Ornament {
  name: keyof typeof ornaments;
  top: number;
  width: number;
}

/** How a campaign of ten days looks, and under which names it is known. */
export interface BoxSkin {
  /** In reports. */
  name: string;
  /** On the host of short links. */
  path: string;
  /** The page opens at the end of its days. */
  opensAtEnd: (isProduct: boolean) => boolean;
  sky: readonly [ColorName, ColorName, ColorName];
  cloth: readonly Band[];
  /** Along one side. */
  ornaments: readonly Ornament[];
  /** Of a box, as all other sizes on a screen of 375 by 812. */
  size: number;
  places: readonly { top: number; start: number }[];
  /** How sizes and places grow with the screen. */
  across: (size: number) => number;
  down: (size: number) => number;
}

const line = (ground: ColorName, height = 4): Band => ({ height, ground });

export const boxSkins = {
  adha: {
    name: 'TenXTenAdhahy',
    path: '10x10',
    opensAtEnd: isProduct => !isProduct,
    sky: ['Secondary_700', 'Secondary', 'Additional_2'],
    cloth: [
      line('Additional_4'),
      { height: 14, ground: 'Tertiary03_700', figure: 'teeth', ink: 'Additional_3' },
      line('Additional_4', 3),
      { height: 18, ground: 'Primary_700', figure: 'eyes', ink: 'Additional_4' },
      line('Additional_4', 3),
      line('Tertiary03_700', 150),
    ],
    ornaments: [
      { name: 'mosque', top: 0, width: 160 },
      { name: 'sheep', top: 420, width: 112 },
      { name: 'palm', top: 800, width: 112 },
    ],
    size: 112,
    places: places(60, 96, [16, 142]),
    across: scale,
    down: verticalScale,
  },
  ramadan: {
    name: 'TenXTenRamadan',
    path: '10by10',
    opensAtEnd: isProduct => isProduct,
    sky: ['Secondary_700', 'Secondary_700', 'Primary_700'],
    cloth: [
      line('Tertiary04_300', 3),
      { height: 16, ground: 'Primary_700', figure: 'teeth', ink: 'Tertiary04_300' },
      line('PrimaryDark', 6),
      { height: 5, ground: 'PrimaryDark', figure: 'stitches', ink: 'Tertiary04_300' },
      line('PrimaryDark', 6),
      { height: 20, ground: 'Primary_700', figure: 'eyes', ink: 'Tertiary04_300' },
      line('PrimaryDark', 148),
    ],
    ornaments: [{ name: 'mosque', top: 0, width: 160 }],
    size: 96,
    places: places(70, 102, [36, 236]),
    across: asDrawn,
    down: asDrawn,
  },
} as const satisfies Record<string, BoxSkin>;
