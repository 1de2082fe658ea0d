import type { Banner } from '../data/banners.ts';
import { type Hour, hours } from '../data/places.ts';
import { type Language, say } from '../language.ts';
import { placeIn } from './landscape.ts';
import { write } from './lettering.ts';
import { centred, view } from './scenery.ts';
import { circle, colors, mirror, move, path, rect, svg } from './shapes.ts';

/** The coloured side of a banner, drawn for words at the left. */
const panel = (color: string) =>
  `<g opacity="0.35">${path('M0 0H740C650 150 785 330 670 560H0z', color)}</g>` +
  path('M0 0H690C600 150 740 330 620 560H0z', color) +
  circle(80, 600, 210, colors.white, 0.07) +
  circle(560, -40, 150, colors.white, 0.07);

/** Words begin where the reader does, and the scene stands on the other side. */
function wide(banner: Banner, language: Language): string {
  const { scene, seed, color, title, action } = banner;
  const [width, height, margin, button] = [1200, 560, 70, 260];
  const arabic = language === 'ar';
  const left = arabic ? width - margin - button : margin;
  const heading = {
    x: arabic ? width - margin : margin,
    y: 196,
    size: 70,
    width: 540,
    fill: colors.white,
    anchor: arabic ? 'right' : 'left',
  } as const;
  const label = { x: left + button / 2, y: 415, size: 36, width: button - 40, fill: color, anchor: 'middle' } as const;
  return svg(
    width,
    height,
    view(scene, seed, width, height, {
      at: arabic ? 0.21 : 0.79,
      place: placeIn(banner.countryId),
      hour: banner.isAtNight ? hours.night : undefined,
    }) +
      (arabic ? move(width, 0, mirror(panel(color))) : panel(color)) +
      write(say(title, language), language, heading) +
      rect(left, 360, button, 84, colors.white, 42) +
      write(say(action, language), language, label),
  );
}

/** The hours before night, under a sky that begins in this colour: white words can be read against it. */
function evening({ color, isAtNight }: Banner): Hour {
  const { sky, ...rest } = isAtNight ? hours.night : hours.dusk;
  return { ...rest, sky: [[color, 0.06], ...sky.slice(1)] };
}

/** A full-screen advert: the words above the scene, and what to do below it, both where short phones show them too. */
function tall(banner: Banner, language: Language): string {
  const { scene, seed, color, title, action } = banner;
  const [width, height, button] = [780, 1690, 420];
  const left = (width - button) / 2;
  const centred = { x: width / 2, anchor: 'middle' } as const;
  return svg(
    width,
    height,
    view(scene, seed, width, height, { hour: evening(banner), place: placeIn(banner.countryId) }) +
      write(say(title, language), language, { ...centred, y: 400, size: 66, width: 660, fill: colors.white }) +
      rect(left, 1400, button, 108, colors.white, 54) +
      write(say(action, language), language, { ...centred, y: 1469, size: 42, width: button - 60, fill: color }),
  );
}

const [WIDTH, HEIGHT] = [780, 900];

/** The scene alone, for slides that write their own words over it; it looks the way the text runs. */
function plain(banner: Banner, language: Language): string {
  const drawing = view(banner.scene, banner.seed, WIDTH, HEIGHT, {
    hour: evening(banner),
    place: placeIn(banner.countryId),
    share: 0.6,
  });
  return svg(
    WIDTH,
    HEIGHT,
    language === 'ar' ? drawing : `<g transform="translate(${WIDTH} 0) scale(-1 1)">${drawing}</g>`,
  );
}

/** A sign over a page: the scene in a circle, and its name on a band below. */
function emblem({ scene, title }: Banner, language: Language): string {
  const [width, height, middle] = [399, 384, 399 / 2];
  const name = { x: middle, y: 352, size: 50, width: width - 60, fill: colors.night, anchor: 'middle' } as const;
  return svg(
    width,
    height,
    circle(middle, 150, 150, colors.sun) +
      circle(middle, 150, 138, '#BFE3F2') +
      move(middle - 95, 55, centred(scene, 190)) +
      rect(4, 296, width - 8, 80, colors.sun, 40) +
      write(say(title, language), language, name),
  );
}

export const bannerShapes: Record<string, (banner: Banner, language: Language) => string> = {
  wide,
  tall,
  plain,
  emblem,
};
