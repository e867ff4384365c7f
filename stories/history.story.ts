import { expect, test } from './fixtures';
import { showState } from '@simulator/devices/states';

test('a valve that fails is told at home and in the alerts, with what to check, until it is mended', async ({
  app,
}) => {
  const { page, simulator } = app;
  await app.openAs('demo@tavlo.test');
  await expect.poll(() => simulator.sockets.heard.length).toBeGreaterThan(0);
  showState(simulator, 'fault');
  await page.getByRole('button', { name: /Zone 4 has a wiring fault/ }).click();
  await page.getByRole('button', { name: /Wiring fault/ }).click();
  await expect(page.getByRole('heading', { name: 'Wiring fault' })).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).last().click();

  simulator.device('front_garden').say({ event: 'no_fault_status' });
  await expect(page.getByText('All is well')).toBeVisible();
  await page.getByRole('tab', { name: 'Earlier' }).click();
  await expect(page.getByRole('button', { name: /Wiring fault/ }).first()).toBeVisible();
});

test('people compare their water with the year before, in minutes and in gallons', async ({ app }) => {
  const { page } = app;
  await app.openAs('demo@tavlo.test', 'my-tavlo.watering-history');
  const chart = page.getByRole('slider', { name: 'Watering history' });
  await expect(chart).toHaveAttribute('aria-valuetext', /^Zone 1 Front lawn: \d+ min/);
  await page.getByRole('radio', { name: 'Month' }).click();
  await expect(page.getByText('days watered').first()).toBeVisible();
  await expect(page.getByText(/^[+-]?\d+%$/).first()).toBeVisible();
  await page.getByRole('button', { name: 'Earlier' }).click();
  await page.getByRole('button', { name: 'Show gallons' }).click();
  await expect(chart).toHaveAttribute('aria-valuetext', /^Week 1: \d+ gal/);
  await page.getByRole('button', { name: /Zone 3: Roses/ }).click();
  await expect(page.getByText('8 minutes').first()).toBeVisible();
});
