import { latinFaceOf } from '../theme/theme';

/** The Latin letters of a font alone, a twentieth of its size. */
const latin: Record<string, number> = {
  'FiraSans-Light': require('../assets/fonts/FiraSans-Light.woff2'),
  'FiraSans-Regular': require('../assets/fonts/FiraSans-Regular.woff2'),
  'FiraSans-Medium': require('../assets/fonts/FiraSans-Medium.woff2'),
  'FiraSans-SemiBold': require('../assets/fonts/FiraSans-SemiBold.woff2'),
};
const LATIN =
  'U+0000-00FF,U+0131,U+0152-0153,U+02BB-02BC,U+02C6,U+02DA,U+02DC,U+0304,U+0308,U+0329,U+2000-206F,U+20AC,U+2122,U+2191,U+2193,U+2212,U+2215,U+FEFF,U+FFFD';
const LETTERS = 'U+0041-005A,U+0061-007A,U+00C0-024F';
/** Names from other parts of Europe. */
const BEYOND = 'U+0100-052F,U+1E00-1FFF,U+2070-218F';

/** A font file's module is its address, in a browser. */
const add = (name: string, file: number, letters?: string) =>
  document.fonts.add(new FontFace(name, `url(${file})`, letters ? { unicodeRange: letters } : {}));

/**
 * Makes fonts known by name and waits for those that the first screens need. The browser fetches any other by itself,
 * when a text asks for it.
 */
export async function loadFonts(files: Record<string, number>, needed: readonly string[]): Promise<void> {
  for (const [name, file] of Object.entries(files)) {
    const part = latin[name];
    add(name, file, part ? BEYOND : undefined);
    if (part) add(name, part, LATIN);
    const latinPart = latin[latinFaceOf(name) ?? ''];
    if (latinPart) add(name, latinPart, LETTERS);
  }
  await Promise.all(needed.map(name => document.fonts.load(`1em ${name}`)));
}
