/*
 * Points Vitest at tests under src and service.
 */
import { defineConfig } from 'vitest/config';

// Throws if .env is missing, before any test runs.
process.loadEnvFile('.env');

export default defineConfig({
  test: { include: ['src/**/*.test.ts', 'service/**/*.test.ts'] },
});
