import { fill, line, oval, type Shape } from '../../assets/drawings';

/** What stands on the cloth between the boxes of a season. */
export const ornaments = {
  mosque: [
    fill('Tertiary04_300', 'M146 70h20v106h-20Z'),
    fill('Additional_4', 'M141 92h30v7h-30Zm2-22c0-14 6-19 13-28 7 9 13 14 13 28Z'),
    line('Additional_4', 3, 'M156 42v-9'),
    fill('White', 'M22 104h116v72H22Z'),
    fill('Additional_3', 'M34 100C26 66 56 62 80 32c24 30 54 34 46 68Z'),
    line('Additional_4', 3, 'M80 32V20'),
    fill('Additional_4', 'M82 4a8 8 0 1 0 8 11 7 7 0 0 1-8-11Z'),
    fill('Additional_4', 'M16 98h128v8H16Z'),
    fill('Secondary', 'M62 176v-36c0-12 10-16 18-24 8 8 18 12 18 24v36Z'),
    fill('Additional_2', 'M32 152v-18c0-6 5-8 9-12 4 4 9 6 9 12v18Zm78 0v-18c0-6 5-8 9-12 4 4 9 6 9 12v18Z'),
  ],
  sheep: [
    fill('Secondary_700', oval(96, 172, 66, 6), 0.3),
    line('Secondary_700', 9, 'M66 138v32m20-30v30m32-32v32m18-34v32'),
    fill(
      'White',
      'M40 122a22 22 0 0 1 10-40 26 26 0 0 1 40-18 26 26 0 0 1 42 8 24 24 0 0 1 14 44 22 22 0 0 1-34 22 26 26 0 0 1-38 2 22 22 0 0 1-34-18Z',
    ),
    fill('Secondary_700', 'M140 64c14-4 34 4 36 18 1 12-14 22-26 18s-18-32-10-36Z'),
    fill('Secondary_700', 'M142 68c-10-6-20-2-22 4 6 6 16 6 22 2Z'),
    fill('White', oval(160, 78, 3)),
    line('Gray_2', 4, 'M62 100c5-6 12-6 16 0m14 16c5-6 12-6 16 0m-4-34c5-6 12-6 16 0'),
  ],
  palm: [
    fill('Secondary_700', oval(100, 172, 44, 6), 0.3),
    line('Tertiary04_700', 11, 'M100 170c6-34 2-62-6-92'),
    line('Tertiary04_300', 2, 'M94 152h13m-12-16h13m-14-16h12m-15-16h12'),
    fill('Success', 'M94 78C80 52 48 44 26 62c24-4 44 2 68 16Zm0 0c14-28 46-38 70-20-24-4-46 4-70 20Z'),
    fill('Additional_3', 'M94 78C66 70 38 84 30 112c18-18 38-28 64-34Zm0 0c28-8 58 4 68 32-20-18-42-26-68-32Z'),
    fill('Success', 'M94 78C90 50 104 26 130 20c-12 16-22 34-36 58Zm0 0C96 52 84 28 58 20c10 16 20 34 36 58Z'),
    fill('Additional_4', `${oval(84, 88, 6)}${oval(98, 92, 6)}${oval(110, 86, 6)}`),
  ],
} satisfies Record<string, Shape[]>;
