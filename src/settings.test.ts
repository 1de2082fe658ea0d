import { spawnSync } from 'node:child_process';
import { expect, test } from 'vitest';

test('a release is refused while attribution lacks tokens, and told which', () => {
  const tokens = { EXPO_PUBLIC_ADJUST_TOKEN: 'adjust', EXPO_PUBLIC_ADJUST_EVENTS: 'a=b,purchase=h2vozn,search=' };
  const env = { ...process.env, ...tokens };
  const { status, stderr } = spawnSync('tsx', ['scripts/release.mjs'], { env, encoding: 'utf8' });
  expect(status).toBe(1);
  expect(stderr).toContain('no token for addToBasket, appSupport, cardPayment, checkout');
  expect(stderr).toContain('registration, registrationType, search\n');
  expect(stderr).not.toContain('purchase');
});
