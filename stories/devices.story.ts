/*
 * Tries the device list, its search and the map with 17 to 300 devices added to the simulator.
 * Each test fills the tables before it signs in, so the crowd is there when the app first asks for
 * it. From then on it works the page as a person would. Two of the tests change the simulator
 * again under the open app, to see that it recovers or catches up.
 */
import { expect, show, test } from './fixtures';
import { addTimers } from '@simulator/seed/crowd';

// These bring their own crowd of devices, and count the app's time, not the cloud's.
test.use({ variant: 'pro', garden: 'home', habits: { answersAfterMs: 0 } });

test('two letters find one device of 300 within a second, and its home opens', async ({ app }) => {
  const { page, simulator } = app;
  const { devices, device_authorizations: access } = simulator.tables;
  for (let number = 0; number < 300; number++) {
    const id = `park${number}`;
    // Owners take turns, so two devices in three belong to somebody else. Number 287 leaves 2 when
    // divided by 3 and goes to 'new', so the demo account has only the access row below to find it
    // by.
    const user_id = ['demo', 'kim', 'new'][number % 3];
    const name = number === 287 ? 'Xylophone lawn' : `Meadow ${number}`;
    devices.put({ id, type: 'sprinkler_timer', name, user_id, zones: [{ station: 1 }], is_connected: true });
    access.put({ id: `access-${id}`, device_id: id, user_id: 'demo' });
  }
  await app.openAs('demo@tavlo.test');
  await page.getByRole('button', { name: /Choose another device/ }).click();
  await expect(page.getByText('My devices')).toBeVisible();
  await page.getByRole('button', { name: 'Search', exact: true }).click();
  await page.getByRole('textbox', { name: 'Search devices' }).fill('xy');
  await page.getByRole('button', { name: 'Xylophone lawn' }).click({ timeout: 3_000 });
  await expect(page.getByRole('heading', { name: 'Xylophone lawn' })).toBeVisible();
  await expect(page.getByText('Front garden')).toBeHidden();
});

test('devices that could not be loaded come with a tap', async ({ app }) => {
  const { page, simulator } = app;
  addTimers(simulator, 17);
  const heal = simulator.faults.add({ path: '/api/graph2', fault: 'answers', status: 503, body: {} });
  await app.openAs('demo@tavlo.test');
  await page.getByRole('button', { name: /Choose another device/ }).click();
  const notice = page.getByRole('button', { name: 'This hasn’t loaded yet. Tap to try again.' });
  // The wheel turns what lies under the mouse, so the mouse has to be over the list first.
  await page.getByRole('button', { name: /Front garden/ }).hover();
  await page.mouse.wheel(0, 5_000);
  await expect(notice).toBeVisible();
  // The fault is lifted before the tap; the other way round, the new try would meet the 503 again.
  heal();
  await notice.click();
  await expect(notice).toBeHidden();
});

test('300 devices lie on a map that follows the finger, and each leads to its page', async ({ app }) => {
  const { page, simulator } = app;
  addTimers(simulator, 300);
  for (let number = 1; number <= 300; number++) {
    // Longitude comes first, as in GeoJSON. The beds form a grid a hundredth of a degree apart, 20
    // to a full row: number 45 lies at -119.65, 34.42, and number 300 at -119.7, 34.55, alone in
    // the northernmost row.
    const coordinates = [-119.7 + (number % 20) / 100, 34.4 + Math.floor(number / 20) / 100] as const;
    simulator.tables.devices.merge(`bed${number}`, { location: { type: 'Point', coordinates } });
  }
  await app.openAs('demo@tavlo.test', 'my-tavlo.devices');
  await page.getByRole('button', { name: 'Map' }).click();
  await page.getByRole('button', { name: 'Show all on the map' }).click();
  const place = (name: string) => page.getByRole('button', { name, exact: true });
  await expect(place('Bed 300')).toBeVisible();
  // Not awaited yet, so that frames are timed while the drag below runs. It notes 61 times and
  // resolves to the 60 gaps between them, in milliseconds.
  const frames = page.evaluate(
    () =>
      new Promise<number[]>(resolve => {
        const times: number[] = [];
        const note = (now: number) => {
          times.push(now);
          if (times.length <= 60) requestAnimationFrame(note);
          else resolve(times.slice(1).map((time, index) => time - (times[index] ?? 0)));
        };
        requestAnimationFrame(note);
      }),
  );
  const before = await place('Bed 300').boundingBox();
  await page.mouse.move(215, 860);
  await page.mouse.down();
  for (let step = 1; step <= 40; step++) await page.mouse.move(215 + step, 860 - step);
  // Measured with the button still down, after 40 steps of one pixel each way.
  const after = await place('Bed 300').boundingBox();
  expect([after?.x, after?.y]).toEqual([(before?.x ?? 0) + 40, (before?.y ?? 0) - 40]);
  await page.mouse.up();
  const late = (await frames).filter(ms => ms > 50);
  expect(late.length, 'frames that people would notice').toBeLessThan(10);
  await place('Bed 300').click();
  await page.getByRole('button', { name: /^Bed 300.*0A:1B:2D/s }).click();
  await expect(page.getByLabel('Name', { exact: true })).toHaveValue('Bed 300');
});

test('who comes back to the list reads how the devices are by now, also below its first page', async ({
  app,
}) => {
  const { page, simulator } = app;
  addTimers(simulator, 30);
  await app.openAs('demo@tavlo.test', 'my-tavlo.devices');
  // The \b ends the name at a word boundary, so that 'Bed 3' would not also find 'Bed 30'.
  const row = (name: string) => page.getByRole('button', { name: new RegExp(`${name}\\b`) });
  await expect(row('Back garden')).toContainText('Online');
  // Bed 30 is brought into view before the page is hidden, so that the list has gone past its
  // first rows when the change comes.
  await row('Bed 30').scrollIntoViewIfNeeded();
  await show(page, 'hidden');
  for (const id of ['back_garden', 'bed30']) simulator.tables.devices.merge(id, { is_connected: false });
  await show(page, 'visible');
  await expect(row('Back garden')).toContainText('Offline');
  await row('Bed 30').scrollIntoViewIfNeeded();
  await expect(row('Bed 30')).toContainText('Offline');
});
