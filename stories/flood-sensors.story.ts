/*
 * Checks that water on the floor reaches people, both while the app is open and after it was away.
 * An alarm or its end is written to the simulator, and the dialog and the list of alerts have to
 * follow. One story sends live messages, the other changes only what is stored, so that the app
 * has to fetch it.
 */
import { expect, show, test } from './fixtures';
import { addTimers } from '@simulator/seed/crowd';
import { showState } from '@simulator/devices/states';

test('water in the cellar is two presses away from its sensor, and gone from the list once it is dry', async ({
  app,
}) => {
  const { page, simulator } = app;
  await app.openAs('demo@tavlo.test');
  // Waits until the app has spoken over its socket; an alarm sent earlier might find nobody
  // listening.
  await expect.poll(() => simulator.sockets.heard.length).toBeGreaterThan(0);
  showState(simulator, 'flood-alarm');
  await page.getByRole('button', { name: 'See alerts' }).click();
  const alert = page.getByRole('button', { name: /Water detected.*Cellar/ });
  await expect(alert).toContainText('Turn the water off at the main valve');
  await alert.click();
  await expect(page.getByRole('heading', { name: 'Device', exact: true })).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).last().click();

  const cellar = simulator.device('Cellar');
  // Comes before the message, which copies the sensor's status and so has to find it dry already.
  cellar.note({ flood_alarm_status: 'ok' });
  cellar.say({ event: 'fs_status_update', ...cellar.state.status, temp_alarm_status: 'ok' });
  await expect(alert).toBeHidden();
  await page.getByRole('tab', { name: 'Earlier' }).click();
  await expect(page.getByText('Dry, Temperature is fine').first()).toBeVisible();
});

test('with 25 devices people hear of all the water in the house, also of what began while they were away', async ({
  app,
}) => {
  const { page, simulator } = app;
  const { devices } = simulator.tables;
  // Writes the alarm to the device and to the table but sends no event. Times are offsets in
  // milliseconds, so -3,600,000 means an hour ago.
  const flood = (id: string, sinceMs: number) => {
    const last_flood_alarm_at = simulator.clock.iso(sinceMs);
    const status_updated_at = simulator.clock.iso(20_000);
    const wet = { flood_alarm_status: 'alarm', last_flood_alarm_at, status_updated_at } as const;
    simulator.device(id).note(wet);
    devices.merge(id, { status: wet });
  };
  addTimers(simulator, 17);
  flood('laundry', -3_600_000);
  await app.openAs('demo@tavlo.test');
  await expect(page.getByRole('dialog')).toContainText('Laundry room');
  await page.getByRole('button', { name: 'Close' }).click();
  // The page is hidden before the cellar floods, so the alarm has to be found on return.
  await show(page, 'hidden');
  // The cellar was flooded first, but its news comes late.
  flood('cellar', -7_200_000);
  await show(page, 'visible');
  await expect(page.getByRole('dialog')).toContainText('Cellar');
  await page.getByRole('button', { name: 'See alerts' }).click();
  await expect(page.getByRole('button', { name: /Water detected.*Cellar/ })).toBeVisible();
  await expect(page.getByRole('button', { name: /Water detected.*Laundry/ })).toBeVisible();
});
