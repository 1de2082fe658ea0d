/*
 * Sends the files of a built web app, and index.html for addresses that look like routes. sendFile
 * first settles which file answers, then sets the headers, and last sends the body, packed when
 * both the file type and the client allow it. When it returns false the response is untouched, and
 * the caller has to answer.
 */
import { createReadStream } from 'node:fs';
import { readFile, stat } from 'node:fs/promises';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { extname, join, normalize, sep } from 'node:path';
import { promisify } from 'node:util';
import { gzip } from 'node:zlib';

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

/** What gets much smaller when it is packed. */
const PACKED = new Set(['.css', '.html', '.js', '.json', '.map', '.svg', '.ttf', '.wasm']);
/** Files whose names change with their content. */
const LASTING = /^\/+(_expo\/static|assets)\//;

const isFile = async (path: string) => (await stat(path).catch(() => undefined))?.isFile() ?? false;

const packed = new Map<string, Promise<Buffer>>();

/** Each version of a file is packed once. */
async function pack(file: string): Promise<Buffer> {
  // The time of the last change is part of the key, so a rewritten file is packed anew. The map
  // holds promises, which lets requests that come during the packing share it.
  const version = `${file} ${(await stat(file)).mtimeMs}`;
  const known = packed.get(version) ?? readFile(file).then(promisify(gzip));
  packed.set(version, known);
  return known;
}

/** Serves the built browser app. Addresses without a file of their own are routes of the app. */
export async function sendFile(
  folder: string,
  path: string,
  { headers }: IncomingMessage,
  response: ServerResponse,
): Promise<boolean> {
  // Decoding comes first, so that %2F counts as a slash. Joining to the root then drops any
  // leading '..': '..%2Fsecret.js' becomes /secret.js and is looked for inside the folder.
  const wanted = join(folder, normalize(join(sep, decodeURIComponent(path))));
  const found = await isFile(wanted);
  if (!found && extname(path)) return false;
  const file = found ? wanted : join(folder, 'index.html');
  if (!(await isFile(file))) return false;
  const type = extname(file);
  response.setHeader('Content-Type', TYPES[type] ?? 'application/octet-stream');
  // A route such as /assets/list also matches LASTING but is answered with index.html, so found is
  // needed to keep that page from being stored for a year.
  response.setHeader('Cache-Control', found && LASTING.test(path) ? 'max-age=31536000, immutable' : 'no-cache');
  if (PACKED.has(type)) response.setHeader('Vary', 'Accept-Encoding');
  if (PACKED.has(type) && headers['accept-encoding']?.includes('gzip')) {
    response.setHeader('Content-Encoding', 'gzip').end(await pack(file));
  } else createReadStream(file).pipe(response);
  return true;
}
