/*
 * Sets up a hub and then the hose timer that works through it, in one go, up to the first watering
 * by hand. It checks that the second device takes over what the first one knows, and that the test
 * run measures the flow. The last word has the simulated timer itself, not the screen.
 */
import { button, heading, press, until } from './screen';
import { enterPassword, recordOf } from './new-device';
import { expect, test } from './fixtures';
import { flowing } from '@simulator/devices/watering';
import { unbox } from '@simulator/devices/boxes';

test('a hub and a hose timer come out of one box, and soon the first water flows', async ({ app }) => {
  const { page, simulator } = app;
  // Both are unboxed before the app opens, so the hub has to be found first although the hose
  // timer is in reach too.
  const hose = unbox(simulator, 'dp41');
  const hub = unbox(simulator, 'tl1');
  await page.clock.install();
  await app.openAs('new@tavlo.test');
  await press(page, 'Add a timer', 'Set up a new device', 'Hose timer and hub', 'Yes, it’s on');
  await until(app, 'We found it');
  await press(page, 'Yes, this is mine');
  await until(app, 'Which Wi-Fi should it use?');
  await enterPassword(app);
  await until(app, 'What do you want to call it?');
  await press(page, 'Next');
  await page.getByRole('textbox', { name: 'Postal code' }).fill('93101');
  await press(page, 'Next');

  await until(app, 'Now for your hose timer');
  await press(page, 'Yes, this is mine');
  await until(app, 'Do you want to use it from anywhere?');
  await press(page, 'Yes, through my hub');
  await until(app, 'It’s connected to your hub');
  await press(page, 'Next', 'Next');
  await expect(heading(page, 'Where’s your garden?')).toBeVisible();
  // It hangs where its hub is.
  await expect(page.getByRole('textbox', { name: 'Postal code' })).toHaveValue('93101');
  await press(page, 'Next');
  await until(app, 'Does it work?');
  await press(page, 'Test');
  await until(app, 'Is it watering?');
  await press(page, 'Next');
  const notMeasured = page.getByRole('dialog');
  // The number of seconds depends on how far the clock has moved, so any will do.
  await expect(notMeasured).toContainText(/still measuring\. \d+ seconds to go/);
  await expect(notMeasured.getByRole('button', { name: 'Stop' })).toBeVisible();
  // Stopping here would cut the measurement short; the flow rate checked below needs the run to
  // finish.
  await press(page, 'Let it run');
  await until(app, 'Did it water?');
  await expect(page.getByText(/This zone uses/)).toBeVisible();
  await press(page, 'Next', 'Your own programs');
  await until(app, 'Everything is set up');
  // The same mesh_id shows that the timer joined this hub. By default closeTo accepts a difference
  // below 0.005, so 2.4 is compared to about two decimals.
  expect(recordOf(app, hose)).toMatchObject({
    mesh_id: recordOf(app, hub)?.mesh_id,
    address: { postal_code: '93101' },
    zones: [{ station: 1, flow_data: { flow_rate_gpm: expect.closeTo(2.4) } }],
  });

  await press(page, 'See my garden', 'Water now');
  // The button that opened the dialog has the same name, so the search is limited to the dialog.
  await page.getByRole('dialog').getByRole('button', { name: 'Water now' }).click();
  await expect(button(page, 'Stop')).toBeVisible();
  await expect.poll(() => flowing(hose.state)?.station).toBe(1);
});
