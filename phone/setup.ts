import type { TestProject } from 'vitest/node';
import { type NativeSide, type OS, readNativeSide } from './native/side';
import services from './services.json';

/** Each build with the settings that link its packages. */
const builds = { plain: {}, services };

export type Build = keyof typeof builds;
type Sides = Record<Build, Record<OS, NativeSide>>;

declare module 'vitest' {
  interface ProvidedContext {
    sides: Sides;
  }
}

async function readSides(build: Build) {
  const [android, ios] = await Promise.all((['android', 'ios'] as const).map(os => readNativeSide(os, builds[build])));
  return { android, ios };
}

/** Reading the packages takes seconds: once for all tests. */
export default async function setup({ provide }: TestProject) {
  const [plain, services] = await Promise.all([readSides('plain'), readSides('services')]);
  provide('sides', { plain, services });
}
