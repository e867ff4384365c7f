/*
 * Runs the app in Hebrew and compares where things lie on the screen: tabs are mirrored, a
 * slider’s ends are not.
 */
import { expect, test } from './fixtures';

test.use({ locale: 'he-IL' });

test('a phone whose language is read from the right has its first tab at the right', async ({ app }) => {
  await app.openAs('demo@tavlo.test');
  const [first, last] = await Promise.all(
    ['יומן', 'חשבון'].map(name => app.page.getByRole('tab', { name, exact: true }).boundingBox()),
  );
  // The fallback makes a missing last tab fail, as nothing is greater than Infinity.
  expect(first?.x).toBeGreaterThan(last?.x ?? Infinity);
});

test('a slider, which has its least at the left everywhere, says so at its ends', async ({ app }) => {
  await app.openAs('demo@tavlo.test', 'programs.edit?device_id=front_garden&id=front_garden_a');
  const [least, most] = await Promise.all(
    ['10%', '200%'].map(end => app.page.getByText(end, { exact: true }).boundingBox()),
  );
  expect(least?.x).toBeLessThan(most?.x ?? 0);
});
