import type { ColorName } from '../theme/colors';

/** A picture is made of shapes from the back to the front, on a field of 200 by 180. */
export interface Shape {
  d: string;
  color: ColorName;
  opacity?: number;
  /** Width of the pen; without it the shape is filled. */
  pen?: number;
}

export const fill = (color: ColorName, d: string, opacity?: number): Shape => ({ d, color, opacity });
export const line = (color: ColorName, pen: number, d: string): Shape => ({ d, color, pen });

export const oval = (x: number, y: number, width: number, height = width) =>
  `M${x - width} ${y}a${width} ${height} 0 1 0 ${2 * width} 0a${width} ${height} 0 1 0 ${-2 * width} 0Z`;

function heart(x: number, y: number, size: number): string {
  const at = (...places: number[]) => places.map(place => place * size).join(' ');
  return `M${x} ${y + size}c${at(-1.6, -1.1, -1.3, -2.1, -0.55, -2.1)}c${at(0.3, 0, 0.5, 0.2, 0.55, 0.5)}c${at(
    0.05,
    -0.3,
    0.25,
    -0.5,
    0.55,
    -0.5,
  )}c${at(0.75, 0, 1.05, 1, -0.55, 2.1)}Z`;
}

/** White, with its edge. */
const paper = (edge: ColorName, pen: number, d: string) => [fill('White', d), line(edge, pen, d)];

/** A soft ground that every picture stands on. */
const scene = (...shapes: Shape[]): Shape[] => [
  fill('PrimaryLight', 'M30 94C24 52 54 18 98 16s82 26 80 72-34 66-80 66-62-20-68-60Z'),
  fill('Secondary_200', oval(100, 160, 72, 8)),
  ...shapes,
];

/** All went well. */
const tick = (x: number, y: number) => [
  fill('White', oval(x, y, 27)),
  fill('Success', oval(x, y, 21)),
  line('White', 5, `m${x - 10} ${y + 1} 7 7 13-14`),
];

const card = 'h76a8 8 0 0 1 8 8v42a8 8 0 0 1-8 8h-76a8 8 0 0 1-8-8v-42a8 8 0 0 1 8-8Z';

/** Clothes on their way to somebody who needs them. */
const goods = [
  fill('Additional_2', 'm78 40-30 14 10 24 12-5v40h60V73l12 5 10-24-30-14a24 16 0 0 1-44 0Z'),
  fill('Additional_2_Meduim', 'M78 40a24 16 0 0 0 44 0l-6-2a17 11 0 0 1-32 0Z'),
  fill('White', heart(100, 78, 10)),
  fill('Tertiary04_300', 'M44 100h112v52a8 8 0 0 1-8 8H52a8 8 0 0 1-8-8Z'),
  fill('Additional_4', 'M44 100h112v14H44Z'),
  fill('Additional_4', 'm44 100-16 18h24l12-18Zm112 0 16 18h-24l-12-18Z', 0.8),
  line('Tertiary04_700', 4, 'M86 134h28'),
];

const badge = (color: ColorName, sign: string) => [
  fill('White', oval(152, 50, 27)),
  fill(color, oval(152, 50, 21)),
  line('White', 5, sign),
];

/** For pages that have nothing to show. */
export const drawings = {
  /** A lens that looks for something to give to. */
  noResults: scene(
    fill('White', oval(92, 80, 46)),
    line('Secondary', 9, oval(92, 80, 46)),
    line('SecondaryDisabled', 4, 'M62 76a32 32 0 0 1 18-24'),
    fill('Additional_1_Meduim', heart(92, 84, 20)),
    line('Secondary', 9, 'm126 114 7 7'),
    line('Primary', 16, 'm139 127 22 22'),
    fill('Additional_4', oval(160, 44, 5)),
    fill('Additional_3', oval(34, 128, 4)),
  ),
  emptyBasket: scene(
    fill('PrimaryDark', 'M46 84h108l-6 14H52Z'),
    line('Primary', 7, 'M66 84c4-36 18-54 34-54s30 18 34 54'),
    fill('Primary', 'M40 84a6 6 0 0 1 6-6h108a6 6 0 0 1 6 6v6a6 6 0 0 1-6 6H46a6 6 0 0 1-6-6Z'),
    fill('Primary', 'M50 96h100l-9 56a10 10 0 0 1-10 8H69a10 10 0 0 1-10-8Z', 0.9),
    line('Additional_1_Meduim', 4, 'M76 110l4 36m20-36v36m24-36-4 36'),
    line('Additional_1_Meduim', 4, 'M57 128h86'),
    fill('Additional_4', heart(100, 58, 11)),
    fill('Additional_3', oval(38, 54, 4)),
    fill('Additional_2', oval(166, 62, 5)),
  ),
  /** A page that is being mended. */
  ourFault: scene(
    ...paper(
      'Secondary',
      5,
      'M50 32h100a10 10 0 0 1 10 10v100a10 10 0 0 1-10 10H50a10 10 0 0 1-10-10V42a10 10 0 0 1 10-10Z',
    ),
    fill('Secondary', 'M40 58V42a10 10 0 0 1 10-10h100a10 10 0 0 1 10 10v16Z'),
    fill('SecondaryDisabled', `${oval(54, 46, 4)}${oval(68, 46, 4)}`),
    line('Gray_2', 6, 'M58 76h28m40 58h18'),
    fill('Tertiary04_300', 'm64 112 46-46a14 14 0 0 1 20 20l-46 46a14 14 0 0 1-20-20Z'),
    fill('White', 'm80 96 14-14a4 4 0 0 1 6 0l14 14a4 4 0 0 1 0 6l-14 14a4 4 0 0 1-6 0l-14-14a4 4 0 0 1 0-6Z', 0.7),
    fill('Primary', heart(97, 100, 9)),
    fill('Additional_4', oval(174, 70, 5)),
    fill('Additional_3', oval(28, 112, 4)),
  ),
  /** A receipt that isn't written yet. */
  receiptPending: scene(
    ...paper('Secondary', 5, 'M56 26h88v126l-11-8-11 8-11-8-11 8-11-8-11 8-11-8-11 8Z'),
    fill('Primary', heart(88, 58, 15)),
    line('Gray_2', 6, 'M72 86h56M72 102h56M72 118h32'),
    ...badge('Additional_2', 'M152 39v12l8 5'),
    fill('Additional_4', oval(36, 66, 5)),
    fill('Additional_3', oval(166, 104, 4)),
  ),
  /** A plug that has come out, under a cloud. */
  offline: scene(
    ...paper('Secondary', 5, 'M62 98a24 24 0 0 1 2-48 36 36 0 0 1 68-4 27 27 0 0 1 6 52Z'),
    line('Secondary', 5, 'M82 68v6m36-6v6M90 86c5-5 15-5 20 0'),
    line('Primary', 6, 'M20 152c16 0 14-20 30-20h14'),
    fill('Primary', 'M62 120h12a12 12 0 0 1 0 24H62Z'),
    line('Primary', 5, 'M84 127h9m-9 10h9'),
    fill('Secondary', 'M138 120h-20a4 4 0 0 0-4 4v16a4 4 0 0 0 4 4h20a12 12 0 0 0 0-24Z'),
    line('Secondary', 6, 'M148 132h6c16 0 12 20 28 20'),
    line('Additional_4', 4, 'm103 112 2-7m4 9 6-5m-12 43 2 7m4-9 6 5'),
  ),
  failedPayment: scene(
    fill('SecondaryDisabled', `M54 44${card}`),
    fill('Secondary', 'M50 62h92a10 10 0 0 1 10 10v58a10 10 0 0 1-10 10H50a10 10 0 0 1-10-10V72a10 10 0 0 1 10-10Z'),
    fill('SecondaryDark', 'M40 78h112v14H40Z'),
    fill('Additional_4', 'M54 106h18a3 3 0 0 1 3 3v10a3 3 0 0 1-3 3H54a3 3 0 0 1-3-3v-10a3 3 0 0 1 3-3Z'),
    line('SecondaryDisabled', 4, 'M88 122h24'),
    fill('White', oval(148, 130, 27)),
    fill('Error', oval(148, 130, 21)),
    line('White', 5, 'm140 122 16 16m0-16-16 16'),
  ),
  /** A gift that has arrived. */
  given: scene(
    fill('Primary', heart(100, 84, 56)),
    fill('Additional_1', heart(100, 84, 40), 0.55),
    line('White', 5, 'M72 70c-1-9 5-16 14-17'),
    ...tick(146, 122),
    fill('Additional_4', heart(34, 46, 10)),
    fill('Additional_2', heart(170, 44, 8)),
    fill('Additional_3', oval(40, 128, 5)),
  ),
  /** A grown-up and a child, hand in hand. */
  noSponsorships: scene(
    fill('Secondary', 'M58 160c-2-34-2-62 22-62s24 28 22 62Z'),
    line('Secondary', 10, 'M92 112c10 10 14 18 21 24'),
    fill('Tertiary04_300', oval(80, 76, 16)),
    fill('Secondary_700', 'M63 76c-2-14 7-23 18-23s18 8 16 20c-10 2-17-1-21-7-2 5-6 9-13 10Z'),
    fill('Additional_3', 'M112 160c-2-22-1-40 17-40s19 18 17 40Z'),
    line('Additional_3', 8, 'M120 132l-8 6'),
    fill('Tertiary04_300', oval(129, 106, 13)),
    fill('Primary_700', 'M115 106c-1-12 6-18 14-18s15 6 14 17c-9 0-14-2-17-6-2 4-5 6-11 7Z'),
    fill('Primary', heart(112, 48, 12)),
    fill('Additional_4', oval(154, 60, 4)),
    fill('Additional_2', oval(44, 62, 4)),
  ),
  emptyList: scene(
    fill('SecondaryDisabled', 'M70 34h62a8 8 0 0 1 8 8v92H62V42a8 8 0 0 1 8-8Z'),
    ...paper('Secondary', 4, 'M58 46h52l24 24v74a8 8 0 0 1-8 8H58a8 8 0 0 1-8-8V54a8 8 0 0 1 8-8Z'),
    fill('Secondary_200', 'M110 46v18a6 6 0 0 0 6 6h18Z'),
    line('Gray_2', 5, 'M66 72h26M66 88h50M66 104h50M66 120h30'),
    fill('Primary', 'm150 84 12 7-28 48-13 8 1-15Z'),
    fill('Additional_4', 'm150 84 5-9a5 5 0 0 1 7-2l3 2a5 5 0 0 1 2 7l-5 9Z'),
  ),
  noNotifications: scene(
    fill('Additional_4', oval(98, 146, 13)),
    fill(
      'Primary',
      'M50 136c9-10 10-24 11-44 1-24 16-40 37-40s36 16 37 40c1 20 2 34 11 44a5 5 0 0 1-4 8H54a5 5 0 0 1-4-8Z',
    ),
    fill('PrimaryDark', oval(98, 48, 7)),
    line('White', 4, 'M80 98c3 4 9 4 12 0m14 0c3 4 9 4 12 0'),
    line('Additional_1_Meduim', 4, 'M92 114c4 3 9 3 13 0'),
    line('Secondary', 4, 'M136 54h12l-12 14h12'),
    line('Additional_2', 4, 'M154 32h9l-9 11h9'),
  ),
  noPhotos: scene(
    fill('SecondaryDisabled', 'm70 40 78 10a8 8 0 0 1 7 9l-9 70-94-12 10-70a8 8 0 0 1 8-7Z'),
    fill('White', 'M46 58h96a8 8 0 0 1 8 8v78a8 8 0 0 1-8 8H46a8 8 0 0 1-8-8V66a8 8 0 0 1 8-8Z'),
    fill('Additional_2_Light', 'M48 68h92v66H48Z'),
    fill('Additional_4', oval(68, 86, 8)),
    fill('Additional_3', 'm48 134 28-30 20 22 20-26 24 30v4Z'),
    line('Secondary', 4, 'M46 58h96a8 8 0 0 1 8 8v78a8 8 0 0 1-8 8H46a8 8 0 0 1-8-8V66a8 8 0 0 1 8-8Z'),
  ),
  noGifts: scene(
    fill('Primary', 'M52 96h96v56a8 8 0 0 1-8 8H60a8 8 0 0 1-8-8Z'),
    fill('PrimaryDark', 'M52 96h96v10H52Z'),
    fill('Additional_4', 'M92 96h16v64H92Z'),
    fill('Additional_1', 'm42 74 108-16a4 4 0 0 1 5 3l2 13a4 4 0 0 1-3 5L46 95a4 4 0 0 1-5-3l-2-13a4 4 0 0 1 3-5Z'),
    fill('Additional_4', 'm89 67 16-2 3 21-16 2Z'),
    line('Additional_4', 6, 'M96 64c-16-2-28-10-24-20s20-2 24 20Zm0 0c12-10 16-24 6-28s-14 12-6 28Z'),
    fill('Additional_3', oval(158, 40, 5)),
    fill('Additional_2', oval(40, 52, 4)),
  ),
  /** A gift that goes on growing once it is given. */
  growingGift: scene(
    line('Additional_3', 6, 'M100 108V64'),
    fill('Additional_3', 'M100 94c-4-22-20-31-42-29 2 22 18 32 42 29Z'),
    fill('Tertiary03_300', 'M100 82c4-22 20-31 42-29-2 22-18 32-42 29Z'),
    fill('Primary', heart(100, 44, 27)),
    line('Additional_1_Meduim', 4, 'M87 36c0-5 3-8 7-9'),
    fill('Primary', 'M54 116h92v36a8 8 0 0 1-8 8H62a8 8 0 0 1-8-8Z'),
    fill('PrimaryDark', 'M54 116h92v8H54Z'),
    fill('Additional_1', 'M50 102h100a5 5 0 0 1 5 5v6a5 5 0 0 1-5 5H50a5 5 0 0 1-5-5v-6a5 5 0 0 1 5-5Z'),
    fill('Additional_4', 'M92 102h16v58H92Z'),
    line('Additional_4', 6, 'M98 101c-14 0-28-4-26-13s20-3 26 13Zm4 0c14 0 28-4 26-13s-20-3-26 13Z'),
    fill('Additional_4', oval(162, 60, 5)),
    fill('Additional_2', oval(38, 54, 5)),
    fill('Additional_1', heart(168, 104, 7)),
    fill('Additional_4', heart(30, 100, 6)),
  ),
  /** An open box, which waits for what somebody puts in. */
  emptyBox: scene(
    line('Additional_4', 5, 'M100 28v18M70 36l8 15M130 36l-8 15'),
    fill('Tertiary04_700', 'M58 78h84l12 18H46Z'),
    fill('Tertiary04_300', 'M46 96h108v52a8 8 0 0 1-8 8H54a8 8 0 0 1-8-8Z'),
    fill('Additional_4', 'M46 96 22 84l18-18 18 12Zm108 0 24-12-18-18-18 12Z'),
    fill('Additional_4', 'M46 96h108l8 14H38Z', 0.75),
    fill('White', heart(100, 128, 11)),
    fill('Additional_3', oval(36, 46, 5)),
    fill('Additional_2', oval(164, 42, 4)),
  ),
  /** What is planted for somebody goes on growing. */
  sapling: scene(
    fill('Tertiary04_700', 'M50 156c4-20 26-30 50-30s46 10 50 30Z'),
    line('Additional_3', 7, 'M100 132V66'),
    fill('Additional_3', 'M100 112c-4-24-22-34-46-32 2 24 20 36 46 32Z'),
    fill('Tertiary03_300', 'M100 98c4-24 22-34 46-32-2 24-20 36-46 32Z'),
    fill('Primary', heart(100, 46, 28)),
    line('Additional_1_Meduim', 4, 'M86 38c0-5 3-8 7-9'),
    fill('Additional_4', oval(158, 40, 5)),
    fill('Additional_2', oval(42, 48, 5)),
  ),
  usedGoods: scene(...goods),
  /** Somebody will come for them. */
  collectionReceived: scene(...goods, ...badge('Success', 'm142 51 7 7 13-14')),
  collectionPending: scene(...goods, ...badge('Additional_2', 'M152 39v12l8 5')),
  /** A collector finds the way to the donor's door. */
  collectorOrdered: scene(
    fill('Tertiary04_300', 'M60 100h80v58H60Z'),
    fill('Secondary', 'M44 110 96 70a7 7 0 0 1 8 0l52 40a4 4 0 0 1-2 7H46a4 4 0 0 1-2-7Z'),
    fill('Secondary', 'M88 128h24v30H88Z'),
    fill('White', oval(107, 144, 2)),
    fill('Primary', 'M100 82C86 66 78 56 78 44a22 22 0 0 1 44 0c0 12-8 22-22 38Z'),
    fill('White', oval(100, 44, 8)),
    fill('White', oval(150, 132, 27)),
    fill('Success', oval(150, 132, 21)),
    line('White', 5, 'm140 133 7 7 13-14'),
    fill('Additional_4', oval(40, 60, 5)),
    fill('Additional_2', oval(164, 56, 5)),
  ),
  /** A year of good deeds, each on its day. */
  calendar: scene(
    fill(
      'SecondaryDisabled',
      'M58 44h92a10 10 0 0 1 10 10v84a10 10 0 0 1-10 10H58a10 10 0 0 1-10-10V54a10 10 0 0 1 10-10Z',
    ),
    ...paper(
      'SecondaryDisabled',
      3,
      'M50 50h92a10 10 0 0 1 10 10v86a10 10 0 0 1-10 10H50a10 10 0 0 1-10-10V60a10 10 0 0 1 10-10Z',
    ),
    fill('Primary', 'M50 50h92a10 10 0 0 1 10 10v18H40V60a10 10 0 0 1 10-10Z'),
    line('Secondary', 6, 'M66 40v18M126 40v18'),
    line('Gray_2', 9, 'M62 98h.1m22 0h.1m22 0h.1m22 0h.1M62 118h.1m66 0h.1M62 138h.1m22 0h.1m22 0h.1'),
    fill('Additional_1', heart(95, 119, 13)),
    fill('Additional_4', oval(128, 138, 6)),
    fill(
      'Additional_4',
      'M140 118c4-4 4-9 4-16 1-9 7-15 14-15s13 6 14 15c0 7 0 12 4 16a2 2 0 0 1-1 4h-34a2 2 0 0 1-1-4Z',
    ),
    fill('Tertiary04_700', oval(158, 126, 5)),
    fill('Additional_3', oval(34, 44, 5)),
    fill('Additional_2', oval(170, 62, 4)),
  ),
  /** The year of good deeds, once it stands in the donor's own calendar. */
  calendarFilled: scene(
    ...paper(
      'SecondaryDisabled',
      3,
      'M50 46h92a10 10 0 0 1 10 10v86a10 10 0 0 1-10 10H50a10 10 0 0 1-10-10V56a10 10 0 0 1 10-10Z',
    ),
    fill('Primary', 'M50 46h92a10 10 0 0 1 10 10v18H40V56a10 10 0 0 1 10-10Z'),
    line('Secondary', 6, 'M66 36v18M126 36v18'),
    fill('Additional_1', heart(62, 95, 8)),
    fill('Additional_1', heart(84, 95, 8)),
    fill('Additional_1', heart(106, 95, 8)),
    fill('Additional_1', heart(128, 95, 8)),
    fill('Additional_1', heart(62, 117, 8)),
    fill('Additional_1', heart(84, 117, 8)),
    fill('Additional_1', heart(62, 139, 8)),
    fill('Additional_1', heart(84, 139, 8)),
    fill('White', oval(142, 132, 31)),
    fill('Success', oval(142, 132, 25)),
    line('White', 6, 'm130 133 9 9 16-17'),
    fill('Additional_4', oval(34, 48, 5)),
    fill('Additional_2', oval(168, 54, 4)),
  ),
  /** The donor's own page on a phone, behind a lock. */
  signIn: scene(
    fill('Secondary', 'M68 18h60a12 12 0 0 1 12 12v118a12 12 0 0 1-12 12H68a12 12 0 0 1-12-12V30a12 12 0 0 1 12-12Z'),
    fill('White', 'M70 30h56a3 3 0 0 1 3 3v106a3 3 0 0 1-3 3H70a3 3 0 0 1-3-3V33a3 3 0 0 1 3-3Z'),
    line('SecondaryDisabled', 4, 'M92 151h12'),
    fill('Additional_1_Meduim', oval(98, 62, 21)),
    fill('Primary', oval(98, 56, 8)),
    fill('Primary', 'M83 75c1-7 7-10 15-10s14 3 15 10a21 21 0 0 1-30 0Z'),
    line('Gray_2', 7, 'M80 98h36M80 114h22'),
    fill('White', oval(146, 126, 27)),
    line('Additional_4', 6, 'M137 120v-7a9 9 0 0 1 18 0v7'),
    fill('Additional_4', 'M134 118h24a4 4 0 0 1 4 4v18a4 4 0 0 1-4 4h-24a4 4 0 0 1-4-4v-18a4 4 0 0 1 4-4Z'),
    fill('White', heart(146, 132, 7)),
    fill('Additional_3', oval(38, 62, 4)),
    fill('Additional_2', oval(162, 54, 5)),
  ),
  /** A membership card, and room for one more. */
  register: scene(
    fill('SecondaryDisabled', 'M62 40h92a10 10 0 0 1 10 10v66H52V50a10 10 0 0 1 10-10Z'),
    ...paper(
      'Secondary',
      4,
      'M46 54h96a10 10 0 0 1 10 10v70a10 10 0 0 1-10 10H46a10 10 0 0 1-10-10V64a10 10 0 0 1 10-10Z',
    ),
    fill('Additional_1_Meduim', oval(70, 94, 20)),
    fill('Primary', oval(70, 88, 8)),
    fill('Primary', 'M55 107c1-7 7-10 15-10s14 3 15 10a20 20 0 0 1-30 0Z'),
    line('Gray_2', 7, 'M104 82h32M104 98h32M104 114h18'),
    fill('White', oval(150, 136, 26)),
    fill('Primary', oval(150, 136, 21)),
    line('White', 6, 'M150 126v20m-10-10h20'),
    fill('Additional_4', heart(100, 34, 8)),
    fill('Additional_3', oval(34, 44, 4)),
    fill('Additional_2', oval(170, 84, 4)),
  ),
  /** A message with a code reaches a phone. */
  phoneCode: scene(
    fill('Secondary', 'M58 30h56a12 12 0 0 1 12 12v106a12 12 0 0 1-12 12H58a12 12 0 0 1-12-12V42a12 12 0 0 1 12-12Z'),
    fill('White', 'M60 42h52a3 3 0 0 1 3 3v94a3 3 0 0 1-3 3H60a3 3 0 0 1-3-3V45a3 3 0 0 1 3-3Z'),
    line('SecondaryDisabled', 4, 'M80 151h12'),
    line('Gray_2', 7, 'M70 112h32M70 126h18'),
    fill(
      'Primary',
      'M84 46h76a12 12 0 0 1 12 12v26a12 12 0 0 1-12 12h-50l-16 14V96H84a12 12 0 0 1-12-12V58a12 12 0 0 1 12-12Z',
    ),
    fill('White', `${oval(98, 71, 5.5)}${oval(122, 71, 5.5)}${oval(146, 71, 5.5)}`),
    fill('Additional_4', oval(150, 124, 5)),
    fill('Additional_3', oval(32, 76, 4)),
  ),
  /** Somebody asks, and somebody answers. */
  talk: scene(
    fill(
      'Secondary',
      'M40 34h76a14 14 0 0 1 14 14v30a14 14 0 0 1-14 14H74l-20 18V92H40a14 14 0 0 1-14-14V48a14 14 0 0 1 14-14Z',
    ),
    line('White', 6, 'M46 56h62M46 71h40'),
    fill(
      'Primary',
      'M92 84h72a14 14 0 0 1 14 14v26a14 14 0 0 1-14 14h-14v18l-20-18H92a14 14 0 0 1-14-14V98a14 14 0 0 1 14-14Z',
    ),
    fill('White', heart(128, 116, 15)),
    fill('Additional_4', oval(150, 52, 6)),
    fill('Additional_3', oval(48, 130, 4)),
  ),
  newPassword: scene(
    line('SecondaryDisabled', 12, 'M72 88V66a28 28 0 0 1 56 0v22'),
    fill('Secondary', 'M60 82h80a12 12 0 0 1 12 12v52a12 12 0 0 1-12 12H60a12 12 0 0 1-12-12V94a12 12 0 0 1 12-12Z'),
    fill('SecondaryDark', 'M48 140h104v6a12 12 0 0 1-12 12H60a12 12 0 0 1-12-12Z'),
    fill('White', heart(96, 114, 17)),
    ...tick(152, 84),
    fill('Additional_4', oval(40, 60, 5)),
    fill('Additional_1', oval(164, 40, 4)),
  ),
  newPhone: scene(
    fill('Secondary', 'M70 22h56a12 12 0 0 1 12 12v114a12 12 0 0 1-12 12H70a12 12 0 0 1-12-12V34a12 12 0 0 1 12-12Z'),
    fill('White', 'M72 34h52a3 3 0 0 1 3 3v102a3 3 0 0 1-3 3H72a3 3 0 0 1-3-3V37a3 3 0 0 1 3-3Z'),
    line('SecondaryDisabled', 4, 'M92 151h12'),
    fill('Additional_1_Meduim', oval(98, 72, 20)),
    fill('Primary', heart(98, 74, 11)),
    line('Gray_2', 7, 'M82 108h32M88 122h20'),
    ...tick(146, 116),
    fill('Additional_4', oval(40, 74, 5)),
    fill('Additional_3', oval(164, 52, 4)),
  ),
  /** A letter that the charity writes to the donor. */
  letter: scene(
    fill('SecondaryDark', 'M42 82h116v66a10 10 0 0 1-10 10H52a10 10 0 0 1-10-10Z'),
    fill('White', 'M60 34h80a6 6 0 0 1 6 6v92H54V40a6 6 0 0 1 6-6Z'),
    fill('Primary', heart(100, 62, 15)),
    line('Gray_2', 6, 'M74 86h52M82 100h36'),
    fill('Secondary', 'm42 82 58 42 58-42v66a10 10 0 0 1-10 10H52a10 10 0 0 1-10-10Z'),
    line('SecondaryDisabled', 4, 'm50 150 34-28m66 28-34-28'),
    fill('Additional_4', oval(168, 60, 5)),
    fill('Additional_3', oval(32, 64, 4)),
  ),
  letterSent: scene(
    line('SecondaryDisabled', 5, 'M14 84h22M22 104h20M10 124h28'),
    fill('Secondary', 'M60 56h92a10 10 0 0 1 10 10v66a10 10 0 0 1-10 10H60a10 10 0 0 1-10-10V66a10 10 0 0 1 10-10Z'),
    fill('SecondaryDark', 'm54 138 36-34h32l36 34a10 10 0 0 1-6 4H60a10 10 0 0 1-6-4Z'),
    fill('SecondaryDisabled', 'M54 60a10 10 0 0 1 6-4h92a10 10 0 0 1 6 4l-46 44a9 9 0 0 1-12 0Z'),
    fill('Primary', heart(106, 84, 10)),
    ...tick(152, 132),
    fill('Additional_4', oval(96, 34, 5)),
    fill('Additional_1', oval(168, 40, 4)),
  ),
} satisfies Record<string, Shape[]>;

export type DrawingName = keyof typeof drawings;
