/*
 * Passes once buildPhones resolves; a rejected build fails it.
 */
import { buildPhones } from '../tools/phone-build';
import { test } from '@playwright/test';

test('the app builds for both phones', async () => {
  // Ten minutes, far beyond Playwright's default of thirty seconds.
  test.setTimeout(600_000);
  await buildPhones();
});
