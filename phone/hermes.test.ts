/*
 * Has the Hermes compiler translate the app's bundle for each system, so that syntax it refuses is
 * found without a phone. There is no `expect`: the awaited promise rejects when the compiler exits
 * with an error, and that fails the test.
 */
import { execFile } from 'node:child_process';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';
import { promisify } from 'node:util';
import { test } from 'vitest';
import { bundleOf } from './app';

const folders: Partial<Record<NodeJS.Platform, string>> = { darwin: 'osx-bin', win32: 'win64-bin' };
const compiler = join(
  dirname(createRequire(import.meta.url).resolve('hermes-compiler/package.json')),
  'hermesc',
  folders[process.platform] ?? 'linux64-bin',
  'hermesc',
);

test.each(['android', 'ios'] as const)('the engine of real phones takes the code for %s', async os => {
  // A real file: run by root, the compiler replaces a device by one.
  const compiled = join('dist', `${os}.hbc`);
  await promisify(execFile)(compiler, ['-O0', '-w', '-emit-binary', '-out', compiled, bundleOf(os)]);
});
