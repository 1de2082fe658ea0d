import { readFile } from 'node:fs/promises';
import type { IncomingMessage, ServerResponse } from 'node:http';

const folder = new URL('films/', import.meta.url);

/** Scenes of which there are films: how the thing was built, and the day on which it was opened. */
const SCENES = ['well', 'pump', 'school'];

export const filmsOf = (scene: string): string[] =>
  SCENES.includes(scene) ? ['building', 'opening'].map(part => `@/films/${scene}-${part}.mp4`) : [];

/** The bytes that a player asks for: phones play no film that comes only as a whole. */
function partOf(range: string | undefined, size: number): [first: number, last: number] | undefined {
  const [, from, to] = /^bytes=(\d*)-(\d*)$/.exec(range ?? '') ?? [];
  if (!from && !to) return undefined;
  const first = from ? Number(from) : Math.max(size - Number(to), 0);
  const last = from && to ? Math.min(Number(to), size - 1) : size - 1;
  return first <= last ? [first, last] : undefined;
}

/** Sends the film at an address; false when it is no film's. */
export async function sendFilm(path: string, { headers }: IncomingMessage, response: ServerResponse): Promise<boolean> {
  const [, name] = /^\/films\/([\w-]+\.mp4)$/.exec(path) ?? [];
  const film = name && (await readFile(new URL(name, folder)).catch(() => undefined));
  if (!film) return false;
  const [first, last] = partOf(headers.range, film.length) ?? [];
  response.setHeader('Content-Type', 'video/mp4').setHeader('Accept-Ranges', 'bytes');
  if (first === undefined || last === undefined) response.end(film);
  else
    response
      .writeHead(206, { 'Content-Range': `bytes ${first}-${last}/${film.length}` })
      .end(film.subarray(first, last + 1));
  return true;
}
