import { type App, expect, test } from './fixtures';
import type { Page } from '@playwright/test';
import { showState } from '@simulator/devices/states';

const front = 'front_garden';
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: typeof name === 'string' }).last();
const dialog = (page: Page) => page.getByRole('dialog');
const isWatering = ({ simulator }: App) => simulator.device(front).state.run !== undefined;

type DeviceFault = Extract<Parameters<App['simulator']['faults']['add']>[0], { device: string }>['fault'];
const suffer = ({ simulator }: App, fault: DeviceFault, ms?: number) =>
  simulator.faults.add({ device: simulator.device(front).mac, fault, ms });

/** Opens home in the midst of a run by hand. */
async function openRun(app: App): Promise<Page> {
  showState(app.simulator, 'watering-by-hand');
  await app.openAs('demo@tavlo.test');
  await expect(button(app.page, 'Stop')).toBeVisible();
  await expect(button(app.page, 'Online, Connected by Wi-Fi')).toBeVisible();
  return app.page;
}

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

test('the phone beside a timer stops it while the cloud has not noticed yet that it is gone', async ({
  app,
}) => {
  const page = await openRun(app);
  suffer(app, 'offline', 900_000);
  await button(page, 'Stop').click();
  await expect.poll(() => isWatering(app), { timeout: 15_000 }).toBe(false);
  await expect(dialog(page)).toBeHidden();
  await expect(button(page, 'Water now')).toBeVisible();
});

test('"Water now" reaches such a timer as well, and waters once', async ({ app }) => {
  const { page, simulator } = app;
  await app.openAs('demo@tavlo.test');
  await button(page, 'Water now').click();
  await button(page, 'Zone 3: Roses').click();
  await button(page, 'Add').click();
  suffer(app, 'offline', 900_000);
  await button(page, 'Water 1 zone, 10 minutes').click();
  await expect.poll(() => isWatering(app), { timeout: 15_000 }).toBe(true);
  const { run } = simulator.device(front).state;
  await expect(page.getByTestId('zone')).toHaveText('Zone 3: Roses');
  await expect(dialog(page)).toBeHidden();
  expect(simulator.device(front).state.run?.steps).toEqual(run?.steps);
});

test('no water begins after Stop, though the connection had died before the start', async ({ app }) => {
  const { page, simulator } = app;
  await app.openAs('demo@tavlo.test', `zones.zone-details?device_id=${front}&station=3`);
  await expect.poll(() => simulator.sockets.heard.at(-1)?.event).toBe('get_smart_accessories');
  simulator.faults.add({ path: '/socket', fault: 'diesUnclosed' });
  await page.getByTestId('test').click();
  await button(page, 'Water now').click();
  await expect(dialog(page)).toContainText('Turning the water on');
  await page.mouse.click(20, 20);
  await page.getByTestId('stop-test').click();
  const events = () => simulator.sockets.heard.map(({ event }) => event);
  await expect.poll(events, { timeout: 15_000 }).toContain('stop_watering');
  // The start would come right after it.
  await expect(dialog(page)).toBeHidden();
  expect([events().includes('change_mode'), isWatering(app)]).toEqual([false, false]);
});
