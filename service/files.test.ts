/*
 * Tries the serving of static files through a running service, with a small web folder made for
 * the purpose. Both tests share the folder and the client, and the second one rewrites index.html,
 * so the order of its steps matters.
 */
import { mkdir, mkdtemp, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, expect, test } from 'vitest';
import { startService } from './testClient.ts';

const outside = await mkdtemp(join(tmpdir(), 'halvera-'));
const folder = join(outside, 'web');
const code = 'show("Halvera");\n'.repeat(500);
await mkdir(join(folder, 'assets'), { recursive: true });
// Lies beside the served folder, not in it. It has to exist, or the 404 for '..%2Fsecret.js' would
// prove nothing.
await writeFile(join(outside, 'secret.js'), 'secret');
await writeFile(join(folder, 'index.html'), '<html></html>');
await writeFile(join(folder, 'assets', 'app.1a2b.js'), code);

const client = await startService({ staticFolder: folder });
const get = (path: string) => fetch(client.address + path);

afterAll(async () => {
  client.close();
  await rm(outside, { recursive: true });
});

test('files that never change are kept, and all come packed', async () => {
  const app = await get('assets/app.1a2b.js');
  expect(app.headers.get('Cache-Control')).toContain('immutable');
  expect(app.headers.get('Content-Encoding')).toBe('gzip');
  expect(await app.text()).toBe(code);
});

test('routes of the app get its page, always the newest; files that are not there, or not its own, get nothing', async () => {
  const page = await get('campaigns/12');
  expect(page.headers.get('Cache-Control')).toBe('no-cache');
  expect(await page.text()).toBe('<html></html>');
  // The first page has been served by now, so this shows that a packed copy is not used again once
  // the file has changed.
  await writeFile(join(folder, 'index.html'), '<html>2</html>');
  expect(await (await get('')).text()).toBe('<html>2</html>');
  expect((await get('missing.js')).status).toBe(404);
  expect((await get('..%2Fsecret.js')).status).toBe(404);
});
