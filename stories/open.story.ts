/*
 * Checks that the opened app draws something into its root.
 */
import { expect, test } from './fixtures';

test('the app opens', async ({ app }) => {
  await app.open();
  await expect(app.page.locator('#root')).not.toBeEmpty();
});
