import { Asset } from 'expo-asset';

/**
 * Makes fonts known by name and waits for those that the first screens need. The browser fetches any other by itself,
 * when a text asks for it.
 */
export async function loadFonts(files: Record<string, number>, needed: readonly string[]): Promise<void> {
  for (const [name, file] of Object.entries(files)) {
    document.fonts.add(new FontFace(name, `url(${Asset.fromModule(file).uri})`));
  }
  await Promise.all(needed.map(name => document.fonts.load(`1em ${name}`)));
}
