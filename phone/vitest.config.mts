import { defineConfig } from 'vitest/config';

process.loadEnvFile('.env');

export default defineConfig({
  test: {
    include: ['phone/**/*.test.ts'],
    globalSetup: 'phone/setup.ts',
    testTimeout: 180_000,
    hookTimeout: 180_000,
    // They wait more than they work.
    maxWorkers: '150%',
    // The phone hears them, and tells where they come from.
    dangerouslyIgnoreUnhandledErrors: true,
  },
});
