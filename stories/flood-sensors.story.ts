import { expect, test } from './fixtures';
import { showState } from '@simulator/devices/states';

test('water in the cellar is two presses away from its sensor, and gone from the list once it is dry', async ({
  app,
}) => {
  const { page, simulator } = app;
  await app.openAs('demo@tavlo.test');
  await expect.poll(() => simulator.sockets.heard.length).toBeGreaterThan(0);
  showState(simulator, 'flood-alarm');
  await page.getByRole('button', { name: 'See alerts' }).click();
  const alert = page.getByRole('button', { name: /Water detected.*Cellar/ });
  await alert.click();
  await expect(page.getByRole('heading', { name: 'Devices' })).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).last().click();

  const cellar = simulator.device('Cellar');
  cellar.note({ flood_alarm_status: 'ok' });
  cellar.say({ event: 'fs_status_update', ...cellar.state.status, temp_alarm_status: 'ok' });
  await expect(alert).toBeHidden();
  await page.getByRole('tab', { name: 'Earlier' }).click();
  await expect(page.getByText('Dry, Temperature is fine').first()).toBeVisible();
});
