/*
 * Checks what people can still do when a part of the app can't be drawn. The tests set the
 * simulator to 'watering-by-hand', call breakPart with the text or pattern to break, and only then
 * open the app. Results are read from the simulated device as well as from the page, so a button
 * that merely looks pressed isn't enough.
 */
import { type App, expect, test } from './fixtures';
import { breakPart, exactButton as button, dialog, heading } from './screen';
import { showState } from '@simulator/devices/states';

/** The water that runs is stopped on its own page, where the drop in any bar leads. */
async function stopByDrop({ page, simulator }: App): Promise<void> {
  await button(page, 'Front garden is watering. Show it.').click();
  await button(page, 'Stop').click();
  // Asks the device, not the screen: the water has stopped once run is gone from its state. The
  // command takes a while to get there, hence the poll.
  await expect.poll(() => simulator.device('front_garden').state.run).toBeUndefined();
}

test('when home can’t be drawn, the tabs lead on, the water is stopped and people can log out', async ({
  app,
}) => {
  const { page, simulator } = app;
  showState(simulator, 'watering-by-hand');
  await breakPart(app, 'route:"home.switch-device"');
  await app.openAs('demo@tavlo.test');
  await expect(page.getByText('Something went wrong')).toBeVisible();
  await stopByDrop(app);
  await page.getByRole('tab', { name: 'Programs' }).click();
  await expect(heading(page, 'Programs')).toBeVisible();
  await page.getByRole('tab', { name: 'Account' }).click();
  await page.getByText('Profile').click();
  await page.getByRole('button', { name: 'Log out' }).click();
  await dialog(page).getByRole('button', { name: 'Log out' }).click();
  await expect(button(page, 'Log in')).toBeVisible();
});

test('a bar that can’t be drawn leads back, and to water that runs', async ({ app }) => {
  const { page, simulator } = app;
  showState(simulator, 'watering-by-hand');
  await breakPart(app, 'title:"smart-attributes"');
  await app.openAs('demo@tavlo.test');
  await expect(button(page, 'Stop')).toBeVisible();
  await page.evaluate(`navigate('zones.smart-attributes', { device_id: 'front_garden', station: 1 })`);
  await button(page, 'Back').click();
  await expect(button(page, 'Stop')).toBeVisible();
  // Back has left the broken screen, so it is opened once more to try the other way out, by the
  // drop.
  await page.evaluate(`navigate('zones.smart-attributes', { device_id: 'front_garden', station: 1 })`);
  await stopByDrop(app);
});

test('when nothing of the app can be drawn, the water is stopped and people can log out', async ({ app }) => {
  const { page, simulator } = app;
  showState(simulator, 'watering-by-hand');
  // \w+ stands for whatever the function around the text is called in the built code.
  await breakPart(app, /title:\w+\('flood-sensor\.modal\.title'\)/g);
  await app.openAs('demo@tavlo.test');
  await button(page, 'Stop watering').click();
  await expect.poll(() => simulator.device('front_garden').state.run).toBeUndefined();
  await button(page, 'Log out').click();
  // Joins all stored values into one string, so it doesn't matter which entry holds the text.
  const kept = () => page.evaluate(() => Object.values(localStorage).join());
  await expect.poll(kept).not.toContain('nebix_api_key');
});
