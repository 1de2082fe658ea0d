import { createReadStream } from 'node:fs';
import { stat } from 'node:fs/promises';
import type { ServerResponse } from 'node:http';
import { extname, join, normalize, sep } from 'node:path';

const TYPES: Record<string, string> = {
  '.css': 'text/css',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript',
  '.json': 'application/json',
  '.map': 'application/json',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.wasm': 'application/wasm',
  '.webp': 'image/webp',
  '.woff2': 'font/woff2',
};

const isFile = async (path: string) => (await stat(path).catch(() => undefined))?.isFile() ?? false;

/** Serves the built browser app. Addresses without a file of their own are routes of the app. */
export async function sendFile(folder: string, path: string, response: ServerResponse): Promise<boolean> {
  const wanted = join(folder, normalize(join(sep, decodeURIComponent(path))));
  const found = await isFile(wanted);
  if (!found && extname(path)) return false;
  const file = found ? wanted : join(folder, 'index.html');
  if (!(await isFile(file))) return false;
  response.writeHead(200, {
    'Content-Type': TYPES[extname(file)] ?? 'application/octet-stream',
    'Cache-Control': found && path.includes('/_expo/') ? 'max-age=31536000, immutable' : 'no-cache',
  });
  createReadStream(file).pipe(response);
  return true;
}
