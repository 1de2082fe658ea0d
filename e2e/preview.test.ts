import { spawn } from 'node:child_process';
import { expect, test } from 'vitest';

test('whoever ends the preview ends its service, too', async () => {
  const PORT = String(20_000 + (process.pid % 20_000));
  const preview = spawn('npm', ['run', 'preview'], { env: { ...process.env, PORT } });
  const isServed = () =>
    fetch(`http://localhost:${PORT}`).then(
      () => true,
      () => false,
    );
  await expect.poll(isServed, { timeout: 30_000 }).toBe(true);
  preview.kill();
  await expect.poll(isServed).toBe(false);
});
