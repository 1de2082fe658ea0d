import type { Donor } from './donor';

/**
 * Taps a button, and once more so many milliseconds after a sign shows. The second tap comes from within: a busy machine
 * would be too late with it, and a later one means what it says.
 */
export async function tapTwice({ page, control }: Donor, name: string, sign: string, after = 50): Promise<void> {
  const button = control('button', name);
  const { x = 0, y = 0, height = 0 } = (await button.boundingBox()) ?? {};
  const secondTap = page.evaluate(
    ({ x, y, sign, after }) =>
      new Promise<void>(done => {
        const tap = () => {
          document.elementFromPoint(x, y)?.dispatchEvent(new MouseEvent('click', { bubbles: true }));
          done();
        };
        const watch = new MutationObserver(() => {
          if (!document.querySelector(sign)) return;
          watch.disconnect();
          setTimeout(tap, after);
        });
        watch.observe(document.body, { childList: true, subtree: true });
      }),
    // The next page's button may lie a little lower, and is still under the finger.
    { x: x + 30, y: y + 0.8 * height, sign, after },
  );
  await button.click();
  await secondTap;
  await page.waitForTimeout(500);
}
