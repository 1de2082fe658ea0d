import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import opentype, { type Font } from 'opentype.js';
import type { Language } from '../language.ts';
import { path } from './shapes.ts';

const files = {
  ar: '@expo-google-fonts/almarai/800ExtraBold/Almarai_800ExtraBold.ttf',
  en: '@expo-google-fonts/fira-sans/700Bold/FiraSans_700Bold.ttf',
};
const fonts = new Map<Language, Font>();

function load(file: string): Font {
  const { buffer, byteOffset, length } = readFileSync(createRequire(import.meta.url).resolve(file));
  return opentype.parse(buffer.slice(byteOffset, byteOffset + length) as ArrayBuffer);
}

function fontOf(language: Language): Font {
  const font = fonts.get(language) ?? load(files[language]);
  fonts.set(language, font);
  return font;
}

interface Words {
  x: number;
  y: number;
  size: number;
  /** Letters become smaller where a line would be wider. */
  width: number;
  fill: string;
  /** Where the line has its `x`. */
  anchor: 'left' | 'middle' | 'right';
}

const shares = { left: 0, middle: 0.5, right: 1 };

/** Lines of text as outlines: a picture can't borrow fonts, and would be heavy with fonts of its own. */
export function write(text: string, language: Language, { x, y, size, width, fill, anchor }: Words): string {
  const font = fontOf(language);
  // Between two letters that join in one sign, a mark would part them: it stands behind both.
  const lines = text.replace(/\u064b\u0627/g, '\u0627\u064b').split('\n');
  const widest = Math.max(...lines.map(line => font.getAdvanceWidth(line, size)));
  const fitting = size * Math.min(1, width / widest);
  const outline = (line: string, at: number) => {
    const left = x - font.getAdvanceWidth(line, fitting) * shares[anchor];
    return path(font.getPath(line, left, y + at * size * 1.28, fitting).toPathData(1), fill);
  };
  return lines.map(outline).join('');
}
