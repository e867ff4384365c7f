import { type App, expect, test } from './fixtures';
import type { Page } from '@playwright/test';
import { showState } from '@simulator/devices/states';

const front = 'front_garden';
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: typeof name === 'string' }).last();
const dialog = (page: Page) => page.getByRole('dialog');
const isWatering = ({ simulator }: App) => simulator.device(front).state.run !== undefined;

const hangs = ({ simulator }: App, path: string, method = 'PUT') =>
  simulator.faults.add({ path, method, fault: 'answersLate', ms: 80_000 });

test('a save that hangs neither hides the water nor holds people back for long', async ({ app }) => {
  const { page } = app;
  await page.clock.install();
  await app.openAs('demo@tavlo.test', `zones.smart-attributes?device_id=${front}&station=4`);
  await button(page, /^Soil/).click();
  hangs(app, '/api/devices/*');
  await page.getByRole('radio', { name: 'Clay. ' }).click();
  showState(app.simulator, 'watering-by-hand');
  await button(page, 'Back').click();
  await page.clock.runFor(1_000);
  await expect(dialog(page)).toContainText('Saving');
  await button(page, 'Stop watering').click();
  await expect.poll(() => isWatering(app)).toBe(false);

  await page.clock.runFor(6_000);
  await button(page, 'Go on').click();
  await expect(button(page, /^Soil/)).toContainText('Clay');
  // The same save holds up nobody twice.
  await page.clock.resume();
  await button(page, 'Back').click();
  await expect(page.getByText('Next watering')).toBeVisible();
});

test('a save that hangs does not keep people logged in', async ({ app }) => {
  const { page } = app;
  await page.clock.install();
  await app.openAs('demo@tavlo.test', 'my-tavlo.tavlo-account.core');
  hangs(app, '/api/users/*');
  await page.getByLabel('First name').last().fill('Kim');
  await button(page, 'Log out').click();
  await dialog(page).getByRole('button', { name: 'Log out' }).click();
  await page.clock.runFor(6_500);
  await button(page, 'Log out without saving').click();
  await expect(page.getByLabel('Password').last()).toBeVisible();
});
