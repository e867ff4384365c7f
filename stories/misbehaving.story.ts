import { type App, expect, test } from './fixtures';
import type { Page } from '@playwright/test';
import { showState } from '@simulator/devices/states';

const front = 'front_garden';
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last();
const dialog = (page: Page) => page.getByRole('dialog');
const isWatering = ({ simulator }: App) => simulator.device(front).state.run !== undefined;

/** Opens the app in the midst of a run by hand. */
async function openRun(app: App): Promise<Page> {
  showState(app.simulator, 'watering-by-hand');
  await app.openAs('demo@tavlo.test');
  await expect(button(app.page, 'Stop')).toBeVisible();
  return app.page;
}

test('each press on Stop goes out, however often the timer has not answered', async ({ app }) => {
  const { simulator } = app;
  const page = await openRun(app);
  const heal = simulator.faults.add({ device: simulator.device(front).mac, fault: 'silent' });
  const stops = () => simulator.sockets.heard.filter(({ event }) => event === 'stop_watering').length;
  await page.clock.install();
  await button(page, 'Stop').click();
  await expect.poll(stops).toBe(1);
  await page.clock.runFor(31_000);
  await expect(dialog(page)).toContainText('Front garden doesn’t answer');
  await button(page, 'OK').click();
  await page.clock.runFor(1_000);
  await expect(button(page, 'Stop')).toBeVisible();

  await button(page, 'Stop').click();
  await expect.poll(stops).toBeGreaterThan(1);
  await page.clock.runFor(31_000);
  heal();
  await button(page, 'Try again').click();
  await expect.poll(() => isWatering(app)).toBe(false);
  await page.clock.runFor(2_000);
  await expect(button(page, 'Water now')).toBeVisible();
});

test('Stop reaches the timer although the connection has died without a word', async ({ app }) => {
  const page = await openRun(app);
  app.simulator.faults.add({ path: '/socket', fault: 'diesUnclosed' });
  await button(page, 'Stop').click();
  await expect.poll(() => isWatering(app), { timeout: 10_000 }).toBe(false);
  await expect(button(page, 'Water now')).toBeVisible();
  await expect(dialog(page)).toBeHidden();
});

test('who puts the phone away before the answer comes finds on return that the water runs', async ({
  app,
}) => {
  const { simulator } = app;
  const { page } = app;
  await app.openAs('demo@tavlo.test');
  await button(page, 'Water now').click();
  await button(page, 'Zone 3: Roses').click();
  await button(page, 'Add').click();
  await page.clock.install();
  simulator.clock.speed = 0;
  await button(page, 'Water 1 zone, 10 minutes').click();
  const asked = () => simulator.sockets.heard.filter(({ event }) => event === 'change_mode').length;
  await expect.poll(asked).toBe(1);
  simulator.faults.add({ path: '/socket', fault: 'diesUnclosed' });
  simulator.clock.speed = 1;
  await expect.poll(() => isWatering(app)).toBe(true);
  await page.clock.fastForward('05:00');
  await expect(page.getByTestId('zone')).toHaveText('Zone 3: Roses');
  await expect(page.getByText('doesn’t answer')).toBeHidden();
  expect(asked()).toBe(1);
});
