/** The app's colours, and a few of their neighbours for earth, wood and metal. */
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
  metal: '#7C8794',
  steel: '#5C6B7C',
  earth: '#A8713F',
};

/**
 * The viewBox equals the size, so one unit of the drawing is one pixel at natural size.
 */
export const svg = (width: number, height: number, drawing: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${drawing}</svg>`;

export const rect = (x: number, y: number, width: number, height: number, fill: string, radius = 0) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" fill="${fill}"${radius ? ` rx="${radius}"` : ''}/>`;

export const circle = (x: number, y: number, radius: number, fill: string, opacity = 1) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}"${opacity < 1 ? ` opacity="${opacity}"` : ''}/>`;

export const path = (d: string, fill: string) => `<path d="${d}" fill="${fill}"/>`;

export const stroke = (d: string, color: string, width: number) =>
  `<path d="${d}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

/**
 * SVG applies the scale first and the shift second, so x and y are not scaled themselves: with x
 * 50 and scale 2, a point at 10 lands on 70.
 */
export const move = (x: number, y: number, drawing: string, scale = 1) =>
  `<g transform="translate(${x} ${y})${scale === 1 ? '' : ` scale(${scale})`}">${drawing}</g>`;

/**
 * Flips around x = 0, so -40 becomes 40. A drawing keeps its place only if it is centred on 0.
 */
export const mirror = (drawing: string) => `<g transform="scale(-1 1)">${drawing}</g>`;
