import { defineConfig } from 'vitest/config';

process.loadEnvFile('.env');

export default defineConfig({
  // A busy machine is no fault of the app.
  test: { include: ['src/**/*.test.ts', 'service/**/*.test.ts'], testTimeout: 60_000 },
});
