/** The app's colours, and a few of their neighbours for skin, earth and wood. */
export const colors = {
  berry: '#B10C5F',
  blue: '#074C83',
  mint: '#43C0B9',
  sun: '#FDB933',
  coral: '#F16474',
  sky: '#38A4C3',
  cream: '#FFF6E5',
  white: '#FFFFFF',
  sand: '#F3D9A8',
  clay: '#D9976A',
  brick: '#B86B4B',
  wood: '#8A5A3C',
  leaf: '#5FA777',
  night: '#20365C',
  stone: '#C9CFD8',
};

const SKIN = ['#8D5A3B', '#B97A50', '#D9A074', '#6F442B'] as const;

export const svg = (width: number, height: number, drawing: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${drawing}</svg>`;

export const rect = (x: number, y: number, width: number, height: number, fill: string, radius = 0) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" fill="${fill}"${radius ? ` rx="${radius}"` : ''}/>`;

export const circle = (x: number, y: number, radius: number, fill: string, opacity = 1) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}"${opacity < 1 ? ` opacity="${opacity}"` : ''}/>`;

export const path = (d: string, fill: string) => `<path d="${d}" fill="${fill}"/>`;

export const stroke = (d: string, color: string, width: number) =>
  `<path d="${d}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

export const move = (x: number, y: number, drawing: string, scale = 1) =>
  `<g transform="translate(${x} ${y})${scale === 1 ? '' : ` scale(${scale})`}">${drawing}</g>`;

export const mirror = (drawing: string) => `<g transform="scale(-1 1)">${drawing}</g>`;

export interface Look {
  dress: string;
  /** Colour of the scarf or cap; bare hair when left out. */
  cover?: string;
  skin?: number;
}

/** Somebody who stands on the ground at 0, 0; a grown-up is about 90 tall. */
export function person({ dress, cover, skin = 0 }: Look): string {
  const face = SKIN[skin % SKIN.length] as string;
  const head = cover
    ? path('M-15 -74a15 16 0 0 1 30 0c0 12 4 18 4 22h-38c0-4 4-10 4-22z', cover) + circle(0, -73, 10, face)
    : circle(0, -73, 13, face) + path('M-13.5 -74a13.5 14 0 0 1 27 0c-8-6-19-6-27 0z', '#2C1F1A');
  return (
    path('M-14 -56q14 -9 28 0l7 50q-21 9 -42 0z', dress) +
    stroke('M-13 -50q-9 14 -6 26M13 -50q9 14 6 26', dress, 8) +
    circle(-19, -22, 4, face) +
    circle(19, -22, 4, face) +
    head
  );
}

export const child = (look: Look) => move(0, 0, person(look), 0.66);

export const palm = () =>
  stroke('M0 0C4 -40 -4 -80 6 -120', colors.wood, 9) +
  [-150, -115, -70, -30, 10]
    .map(
      angle =>
        `<path transform="translate(6 -120) rotate(${angle})" d="M0 0Q30 -20 62 4Q30 -4 0 0z" fill="${colors.leaf}"/>`,
    )
    .join('');

export const bush = (size = 1) =>
  move(0, 0, circle(-14, -10, 14, colors.leaf) + circle(6, -16, 18, '#6FB886') + circle(24, -9, 12, colors.leaf), size);
