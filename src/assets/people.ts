import { Colors } from '../theme/colors';

/** Flat drawings of the people that donors sponsor, on a field of 120 by 120: shapes from the back to the front. */
export interface PersonShape {
  d: string;
  fill?: string;
  /** Drawn with a round pen of 2.4. */
  pen?: string;
  /** Moves and scales a figure that is drawn once. */
  transform?: string;
}

const fill = (color: string, d: string): PersonShape => ({ d, fill: color });
const line = (color: string, d: string): PersonShape => ({ d, pen: color });

const skin = '#E9B78F';
const tan = '#C98F65';
const brown = '#94603F';
const hair = '#3B2A26';
const ink = Colors.Secondary_700;

const disc = (x: number, y: number, radius: number) =>
  `M${x - radius} ${y}a${radius} ${radius} 0 1 0 ${2 * radius} 0a${radius} ${radius} 0 1 0 ${-2 * radius} 0Z`;

const shoulders = 'M18 120c1-23 15-33 32-35h20c17 2 31 12 32 35Z';

/** Neck and face, looking at the donor. */
const face = (tone: string): PersonShape[] => [
  fill(tone, 'M51 70h18v16c0 7-18 7-18 0Z'),
  fill(tone, 'M36 50c0-20 10-29 24-29s24 9 24 29-11 30-24 30-24-10-24-30Z'),
  fill(ink, `${disc(51, 52, 2.3)}${disc(69, 52, 2.3)}`),
  line(ink, 'M53 64c4 4 10 4 14 0'),
  fill('#F0876B55', `${disc(45, 60, 4)}${disc(75, 60, 4)}`),
];

const ears = (tone: string) => fill(tone, `${disc(36, 53, 5)}${disc(84, 53, 5)}`);
const shortHair = fill(hair, 'M35 49c-4-22 10-34 27-34 16 0 27 12 23 34-4-6-6-11-8-15-9 4-25 5-33 1-4 3-7 8-9 14Z');
const collar = (color: string) => fill(color, 'M48 84c3 8 21 8 24 0l6 2c-5 15-31 15-36 0Z');
const glasses = line(ink, `${disc(50, 52, 8)}${disc(70, 52, 8)}M58 52h4`);

const scarf = (color: string, fold: string) => [
  fill(color, 'M28 52c0-26 14-38 32-38s32 12 32 38c0 18 4 30 8 42-26 12-54 12-80 0 4-12 8-24 8-42Z'),
  ...face(skin).slice(1),
  fill(color, 'M36 52c0-14 8-27 24-27s24 13 24 27c8-24-6-38-24-38S28 28 36 52Z'),
  line(fold, 'M38 84c10 8 32 8 44 0'),
];

const placed = (shapes: PersonShape[], transform: string) => shapes.map(shape => ({ ...shape, transform }));

/** Hair behind and over the face, and what is worn on it. */
const hairs = {
  tuft: [
    [],
    [
      fill(hair, 'M37 42c0-16 10-24 23-24s23 8 23 24c-5-8-10-11-15-12-5 2-11 2-16 0-5 1-10 4-15 12Z'),
      line(hair, 'M60 19c-5-7 5-11 7-5'),
    ],
  ],
  curls: [
    [],
    [
      fill(
        hair,
        `${disc(39, 37, 9)}${disc(47, 27, 10)}${disc(60, 23, 11)}${disc(73, 27, 10)}${disc(81, 37, 9)}M35 45c3-9 13-13 25-13s22 4 25 13l-2-18H37Z`,
      ),
    ],
  ],
  short: [[], [shortHair]],
  parted: [
    [],
    [fill(hair, 'M35 50c-5-24 10-37 29-36 15 1 25 14 21 36-3-5-5-10-6-15-14 0-26-3-33-10 0 8-6 15-11 25Z'), glasses],
  ],
  cap: [
    [],
    [
      fill(hair, 'M36 50l1-14h46l1 14-6-9H42Z'),
      fill(Colors.White, 'M35 39c0-17 10-25 25-25s25 8 25 25c-16-5-34-5-50 0Z'),
      line(Colors.Additional_4, 'M36 36c15-5 33-5 48 0'),
    ],
  ],
  quiff: [
    [],
    [fill(hair, 'M36 49c-4-14-1-22 4-26 4-11 30-15 41-5 6 7 7 18 3 31-2-6-3-11-6-15-12 2-24 0-33-4-5 4-7 10-9 19Z')],
  ],
  sprouts: [
    [fill(hair, `${disc(38, 21, 8)}${disc(82, 21, 8)}`)],
    [
      fill(hair, 'M36 47c-2-19 9-28 24-28s26 9 24 28c-6-9-13-14-24-15-11 1-18 6-24 15Z'),
      fill(Colors.Additional_1, `${disc(43, 26, 3)}${disc(77, 26, 3)}`),
    ],
  ],
  puffs: [
    [fill(hair, `${disc(30, 33, 14)}${disc(90, 33, 14)}`)],
    [
      fill(hair, 'M35 48c-3-20 9-30 25-30s28 10 25 30c-6-10-14-15-25-16-11 1-19 6-25 16Z'),
      line(Colors.Additional_4, 'M39 28l6 8M81 28l-6 8'),
    ],
  ],
  bunches: [
    [fill(hair, `${disc(25, 72, 10)}${disc(95, 72, 10)}`)],
    [
      fill(hair, 'M34 54c-5-25 8-40 26-40s31 15 26 40c-4-8-8-15-10-20-12 1-22-2-27-7-2 10-8 18-15 27Z'),
      fill(Colors.Additional_4, 'm31 62-9-5v11l9-6 7 6V56Zm58 0-7-6v12l7-6 9 6V57Z'),
    ],
  ],
  long: [
    [fill(hair, 'M32 50c0-24 12-36 28-36s28 12 28 36l5 44H27Z')],
    [
      fill(hair, 'M34 54c-4-24 8-39 26-39s30 15 26 39c-6-8-10-14-13-22-12 4-24 4-31 0-2 9-4 15-8 22Z'),
      line(Colors.Additional_1, 'M37 34c10-11 36-11 46 0'),
    ],
  ],
} satisfies Record<string, [behind: PersonShape[], over: PersonShape[]]>;

const around = (x: number, y: number, scale: number, rise = 0) =>
  `translate(${x * (1 - scale)} ${y * (1 - scale) - rise}) scale(${scale})`;

interface ChildLook {
  /** Size of the head beside the shoulders, which grow with the years. */
  head: number;
  width: number;
  tone: string;
  top: string;
  neck: string;
  worn: keyof typeof hairs | 'scarf';
}

function child({ head, width, tone, top, neck, worn }: ChildLook): PersonShape[] {
  const dress = placed([fill(top, shoulders), collar(neck)], around(60, 120, width));
  if (worn === 'scarf') return [fill(top, shoulders), ...placed(scarf(neck, top), around(60, 96, head))];
  const [behind, over] = hairs[worn];
  const rise = (width - 1) * 38;
  return [
    ...placed(behind, around(60, 84, head, rise)),
    ...dress,
    ...placed([ears(tone), ...face(tone), ...over], around(60, 84, head, rise)),
  ];
}

const boy = child({ head: 1, width: 0.94, tone: skin, top: Colors.Additional_2, neck: Colors.White, worn: 'short' });
const girl = child({
  head: 1,
  width: 0.94,
  tone: skin,
  top: Colors.Primary,
  neck: Colors.Primary_200,
  worn: 'bunches',
});

/** Boys and girls of up to so many years; without an age they are eight. */
const children = {
  boy4: child({ head: 1.04, width: 0.74, tone: tan, top: Colors.Additional_4, neck: Colors.White, worn: 'tuft' }),
  girl4: child({ head: 1.04, width: 0.74, tone: skin, top: Colors.Additional_3, neck: Colors.White, worn: 'sprouts' }),
  boy6: child({ head: 1.02, width: 0.84, tone: brown, top: Colors.Additional_1, neck: Colors.White, worn: 'curls' }),
  girl6: child({ head: 1.02, width: 0.84, tone: brown, top: Colors.Additional_4, neck: Colors.White, worn: 'puffs' }),
  boy,
  girl,
  boy10: child({ head: 0.96, width: 1, tone: tan, top: Colors.Additional_3, neck: Colors.White, worn: 'parted' }),
  girl10: child({ head: 0.96, width: 1, tone: tan, top: Colors.Additional_2, neck: Colors.White, worn: 'long' }),
  boy12: child({ head: 0.92, width: 1.04, tone: brown, top: Colors.Secondary, neck: Colors.Additional_4, worn: 'cap' }),
  girl12: child({
    head: 0.92,
    width: 1.04,
    tone: brown,
    top: Colors.Additional_1,
    neck: Colors.Additional_1_Meduim,
    worn: 'scarf',
  }),
  boy16: child({ head: 0.88, width: 1.1, tone: skin, top: Colors.Primary, neck: Colors.White, worn: 'quiff' }),
  girl16: child({ head: 0.88, width: 1.1, tone: tan, top: Colors.Secondary, neck: Colors.Additional_3, worn: 'scarf' }),
};

const father = [
  fill(Colors.Secondary, shoulders),
  collar(Colors.Secondary_200),
  ears(tan),
  ...face(tan),
  shortHair,
  fill(hair, 'M38 60c4 5 8 3 12 1 6-3 14-3 20 0 4 2 8 4 12-1 0 14-9 22-22 22s-22-8-22-22Zm15 4c4 4 10 4 14 0Z'),
];
const mother = [fill(Colors.Primary, shoulders), ...scarf(Colors.Additional_3, Colors.Tertiary03_700)];

const cap = [
  fill(Colors.Secondary, 'M32 34h56v16c-16-8-40-8-56 0Z'),
  fill(Colors.Secondary_600, 'M60 8 108 28 60 46 12 28Z'),
  line(Colors.Additional_4, 'M60 27l34 8v20'),
  fill(Colors.Additional_4, 'M91 54h6l3 14H88Z'),
];

const board = [
  fill(Colors.Tertiary03_700, 'M10 12h100v66H10Z'),
  line(Colors.White, 'M20 24h16M20 34h10m56-8 6 6 8-12M88 44h14'),
  line(Colors.Additional_4, 'M10 12h100v66H10Z'),
];

const heart = (color: string) => fill(color, 'M60 62C36 46 36 22 49 21c6 0 10 4 11 9 1-5 5-9 11-9 13 1 13 25-11 41Z');

export const people = {
  ...children,
  father,
  mother,
  student: [
    fill(Colors.Secondary, shoulders),
    collar(Colors.Additional_4),
    ears(skin),
    ...face(skin),
    ...placed(cap, 'translate(0 -4)'),
  ],
  family: [
    ...placed(father, 'translate(-14 26) scale(.78)'),
    ...placed(mother, 'translate(40 26) scale(.78)'),
    ...placed(girl, 'translate(30 60) scale(.5)'),
  ],
  studentWoman: [
    fill(Colors.Primary, shoulders),
    ...scarf(Colors.Additional_2, Colors.Secondary_600),
    ...placed(cap, 'translate(0 -6)'),
  ],
  teacher: [
    ...board,
    ...placed(
      [fill(Colors.Additional_4, shoulders), collar(Colors.White), ears(tan), ...face(tan), shortHair, glasses],
      'translate(11 20) scale(.82)',
    ),
  ],
  teacherWoman: [
    ...board,
    ...placed(
      [fill(Colors.Secondary, shoulders), ...scarf(Colors.Additional_4, Colors.Tertiary04_700), glasses],
      'translate(11 22) scale(.82)',
    ),
  ],
  specialCase: [
    fill(Colors.Primary_200, disc(60, 44, 40)),
    heart(Colors.Primary),
    fill(skin, 'M14 82c12-10 26-8 34 0h22c9 0 9 12 0 12H54l36-12c10-3 15 7 7 13-15 12-31 17-47 17H14Z'),
    line(tan, 'M54 94h16'),
    fill(Colors.Secondary, 'M4 78h14v38H4Z'),
  ],
  orphanage: [
    fill(Colors.Additional_3, disc(14, 88, 12)),
    fill(Colors.Additional_3, disc(106, 88, 12)),
    line(Colors.Secondary, 'M60 36V8'),
    fill(Colors.Primary, 'M61 8h20l-5 7 5 7H61Z'),
    fill(Colors.Additional_4_Meduim, 'M18 58h84v50H18Z'),
    fill(Colors.Additional_4_Light, 'M40 50h40v58H40Z'),
    fill(Colors.Primary, 'M34 54 60 32l26 22Z'),
    fill(Colors.Secondary, 'M12 54h26v8H12Zm70 0h26v8H82Z'),
    fill(Colors.Additional_2, 'M24 72h10v14H24Zm62 0h10v14H86ZM46 62h8v10h-8Zm20 0h8v10h-8Z'),
    fill(Colors.Secondary, 'M52 108V90a8 8 0 0 1 16 0v18Z'),
    line(Colors.Secondary, 'M6 109h108'),
  ],
} satisfies Record<string, PersonShape[]>;

export type PersonName = keyof typeof people;
