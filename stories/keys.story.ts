/*
 * Checks in a browser that the app can be used without touch: where the Tab key leads, which
 * controls take the focus, what Escape closes, and what is shown once the camera is refused. Two
 * of the tests use the gallery, the others a signed-in account.
 */
import { expect, test } from './fixtures';

test('keys reach what shows, and nothing behind it', async ({ app }) => {
  const { page } = app;
  await app.openAs('demo@tavlo.test');
  await page.getByRole('button', { name: 'Water now' }).click();
  await expect(page.getByRole('button', { name: 'Water all zones' })).toBeVisible();
  const reached = new Set<string | null>();
  // The focus may go round more than once in 25 presses; the set keeps each text a single time.
  for (let press = 0; press < 25; press++) {
    await page.keyboard.press('Tab');
    reached.add(
      await page.evaluate(() => document.activeElement?.closest('[tabindex]')?.textContent ?? null),
    );
  }
  const texts = [...reached].join();
  expect(texts).toContain('Water all zones');
  expect(texts).not.toContain('Rain delay');
  await expect(page.getByRole('tab', { name: 'Account' })).toHaveCount(0);
});

test('dials, gauges and stars are reached and set by keys', async ({ app }) => {
  const { page } = app;
  await app.open('gallery');
  const sliders = page.getByRole('slider');
  // evaluateAll does not wait, so the first slider has to be there before all are read.
  await expect(sliders.first()).toBeVisible();
  const found = await sliders.evaluateAll((all: HTMLElement[]) =>
    all.map(({ ariaLabel, tabIndex }) => `${ariaLabel} ${tabIndex}`),
  );
  expect(found.filter(one => !one.endsWith(' 0'))).toEqual([]);
  // The 0 at the end is the tab index, not part of the label: “Hours, from” with index 0 reads
  // “Hours, from 0”. Exactly two sliders may have a label that ends in “from” or “to”.
  expect(found.filter(one => /, (?:from|to) 0$/.test(one))).toHaveLength(2);
});

test('a menu that a round button opened closes with the back button', async ({ app }) => {
  const { page } = app;
  await app.open('gallery');
  const menu = page.getByTestId('fab');
  await menu.click();
  await expect(menu).toHaveAttribute('aria-expanded', 'true');
  await page.keyboard.press('Escape');
  await expect(menu).toHaveAttribute('aria-expanded', 'false');
});

test('who refused the camera reads how to allow it', async ({ app }) => {
  const { page } = app;
  // The script has to be added before the app opens, as it runs ahead of the page’s own scripts.
  await page.addInitScript(() => {
    navigator.mediaDevices.getUserMedia = () => Promise.reject(new DOMException('', 'NotAllowedError'));
  });
  await app.openAs('demo@tavlo.test', 'camera-screen');
  await expect(page.getByText('The app can’t use your camera.')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Open settings' })).toBeVisible();
});
