/*
 * Draws a cloth of horizontal bands as an SVG pattern repeated over an area. Textile stacks the
 * bands into one tile, lays each figure over its ground and fills a rectangle with the tile. The
 * figures are functions of the band's height, so they stretch with it.
 */
import Svg, { Defs, Path, Pattern, Rect } from 'react-native-svg';
import { type ColorName, Colors } from '../../theme/colors';

/** Two figures stand side by side in every 50 points of a band. */
const figures = {
  teeth: (height: number) => `M0 ${height}L12.5 0 25 ${height}Z`,
  diamonds: (height: number) => `M0 ${height / 2}L12.5 0 25 ${height / 2} 12.5 ${height}Z`,
  // The second outline is a smaller diamond that the evenodd rule cuts out of the first. In a band
  // of 20 it spans 7 to 18 across and 5 to 15 down.
  eyes: (height: number) =>
    `M0 ${height / 2}L12.5 0 25 ${height / 2} 12.5 ${height}ZM7 ${height / 2}l5.5 ${height / 4} 5.5-${height / 4}-5.5-${height / 4}Z`,
  stitches: (height: number) => `M5 0h15v${height}H5Z`,
};
const WIDTH = 25;

export interface Band {
  height: number;
  ground: ColorName;
  /**
   * Drawn only together with ink; with either one missing the band stays plain.
   */
  figure?: keyof typeof figures;
  ink?: ColorName;
}

interface TextileProps {
  /** Woven from the top down, again and again. */
  bands: readonly Band[];
  height: number;
}

/** A woven cloth from one edge of the screen to the other. */
export function Textile({ bands, height }: TextileProps) {
  // Each top is the sum of the heights before it: bands of 10, 20 and 5 start at 0, 10 and 30, and
  // the period is 35.
  const tops = bands.map((_, at) => bands.slice(0, at).reduce((sum, band) => sum + band.height, 0));
  const period = bands.reduce((sum, band) => sum + band.height, 0);
  const id = `textile-${bands[0]?.ground}`;
  // Inside the map, height means the band's and not the cloth's. Each ground reaches half a point
  // too far and the next one covers it, so no hairline shows at the seam.
  return (
    <Svg width="100%" height={height}>
      <Defs>
        <Pattern id={id} width={WIDTH} height={period} patternUnits="userSpaceOnUse">
          {bands.map(({ height, ground, figure, ink }, at) => [
            <Rect key={`${tops[at]} ground`} y={tops[at]} width={WIDTH} height={height + 0.5} fill={Colors[ground]} />,
            figure && ink && (
              <Path
                key={`${tops[at]} figure`}
                d={figures[figure](height)}
                transform={`translate(0 ${tops[at]})`}
                fill={Colors[ink]}
                fillRule="evenodd"
              />
            ),
          ])}
        </Pattern>
      </Defs>
      <Rect width="100%" height={height} fill={`url(#${id})`} />
    </Svg>
  );
}
