import type { DrawingName } from './drawings.ts';

/** An hour of the day: what it does to the sky, and to all that stands under it. */
export interface Hour {
  /** From the top down, and where each colour stands. */
  sky: readonly (readonly [color: string, place: number])[];
  sun: string;
  cloud: string;
  /** What far things fade into. */
  haze: string;
  /** Falls on everything. */
  light: string;
  isDark?: boolean;
}

const hour = (sky: [string, string, string], sun: string, cloud: string, haze: string, light: string): Hour => ({
  sky: [
    [sky[0], 0],
    [sky[1], 0.42],
    [sky[2], 0.75],
  ],
  sun,
  cloud,
  haze,
  light,
});

export const hours = {
  morning: hour(['#7CCBE6', '#CFEDF0', '#FFF4DA'], '#FFE9A6', '#FFFFFF', '#DDF0EA', '#FFFFFF'),
  gold: hour(['#F9A45C', '#FDCB83', '#FFF0C4'], '#FFF8DC', '#FFE7BF', '#FBD397', '#FFF3DD'),
  noon: hour(['#3FA9CD', '#9BD9E6', '#E9F7F0'], '#FFF6CF', '#FFFFFF', '#BFE5E8', '#FFFFFF'),
  dusk: {
    ...hour(['#5B4590', '#D06E8D', '#FFD08A'], '#FFE3A3', '#F9B3A6', '#D9808F', '#F8E3E2'),
    sky: [
      ['#5B4590', 0],
      ['#C2628F', 0.34],
      ['#F78F7C', 0.55],
      ['#FFD08A', 0.76],
    ],
  },
  rose: hour(['#F29CAE', '#FBCDBB', '#FFF0D2'], '#FFF3CF', '#FFE9E2', '#F9CFC6', '#FFF1EC'),
  night: {
    ...hour(['#10224A', '#2A4583', '#6C72B4'], '#F6F0D8', '#5F73AF', '#4A5E9C', '#B4C2EE'),
    isDark: true,
  },
} satisfies Record<string, Hour>;

export type HourName = keyof typeof hours;

export type RidgeName = 'hills' | 'peaks' | 'snow' | 'dunes' | 'mesa' | 'volcano' | 'towers';

export interface Place {
  far: readonly [ridge: RidgeName, color: string];
  near: readonly [ridge: RidgeName, color: string];
  ground: string;
  /** Runs between the hills and the ground. */
  water?: string;
  trees: readonly DrawingName[];
  house: DrawingName;
  mosque: DrawingName;
  skins: readonly string[];
  /** By the codes of the countries that look like it. */
  countries: string;
}

const skins = {
  dark: ['#85543A', '#99643F', '#784A33'],
  brown: ['#A86B45', '#B97A50', '#94603F'],
  tan: ['#D9A074', '#C98F65', '#E3B288'],
  light: ['#F0C8A6', '#E8B990', '#F4D3B5'],
};

export const places = {
  sahel: {
    far: ['mesa', '#C98A5B'],
    near: ['dunes', '#E9B877'],
    ground: '#F2CB8C',
    trees: ['acacia', 'baobab'],
    house: 'hut',
    mosque: 'earthen',
    skins: skins.dark,
    countries: 'NER MLI TCD BFA MRT SDN',
  },
  savanna: {
    far: ['snow', '#7E93B5'],
    near: ['hills', '#B5B45C'],
    ground: '#E3C56A',
    trees: ['acacia', 'acacia', 'baobab'],
    house: 'hut',
    mosque: 'domes',
    skins: skins.dark,
    countries: 'KEN ETH SOM DJI NGA GHA SEN GMB',
  },
  highland: {
    far: ['peaks', '#A9745F'],
    near: ['hills', '#8FA765'],
    ground: '#E2C28C',
    trees: ['acacia', 'olive'],
    house: 'tower',
    mosque: 'domes',
    skins: skins.brown,
    countries: 'YEM',
  },
  levant: {
    far: ['hills', '#9DAE8A'],
    near: ['hills', '#A9B874'],
    ground: '#EFD6A4',
    trees: ['cypress', 'olive', 'cypress'],
    house: 'dome',
    mosque: 'domes',
    skins: skins.tan,
    countries: 'PSE JOR LBN SYR TUN',
  },
  valley: {
    far: ['dunes', '#D9AE7D'],
    near: ['hills', '#7FB27A'],
    ground: '#D9C481',
    water: '#6FC0D8',
    trees: ['palm', 'palm'],
    house: 'cube',
    mosque: 'domes',
    skins: skins.tan,
    countries: 'EGY IRQ',
  },
  delta: {
    far: ['hills', '#6DAF97'],
    near: ['hills', '#5DB07A'],
    ground: '#A9CF7B',
    water: '#79CBD6',
    trees: ['coconut', 'palm'],
    house: 'stilts',
    mosque: 'domes',
    skins: skins.brown,
    countries: 'BGD IND LKA',
  },
  island: {
    far: ['volcano', '#5E8FA6'],
    near: ['hills', '#4FA587'],
    ground: '#B9D588',
    water: '#55B7D0',
    trees: ['coconut', 'coconut'],
    house: 'stilts',
    mosque: 'tiers',
    skins: skins.tan,
    countries: 'IDN PHL',
  },
  alpine: {
    far: ['snow', '#7A8FC0'],
    near: ['hills', '#6FB07F'],
    ground: '#B4D184',
    trees: ['fir', 'fir', 'poplar'],
    house: 'gable',
    mosque: 'cascade',
    skins: skins.light,
    countries: 'BIH XKX ALB TUR',
  },
  steppe: {
    far: ['snow', '#9C8FB5'],
    near: ['peaks', '#B79B72'],
    ground: '#DDCB8A',
    trees: ['poplar', 'poplar'],
    house: 'cube',
    mosque: 'cascade',
    skins: skins.tan,
    countries: 'PAK NPL KGZ',
  },
  gulf: {
    far: ['towers', '#6FA3C4'],
    near: ['dunes', '#EACB96'],
    ground: '#F1DAAC',
    water: '#5FBAD2',
    trees: ['palm', 'palm'],
    house: 'block',
    mosque: 'domes',
    skins: skins.tan,
    countries: 'QAT SAU KWT ARE OMN BHR',
  },
} satisfies Record<string, Place>;
