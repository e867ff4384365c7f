import { expect, test } from './fixtures';
import type { Page } from '@playwright/test';

const demo = 'demo@tavlo.test';
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const card = (page: Page, station: number) => page.getByTestId(`ZoneCard-${station}`);

test('a zone goes with all that belongs to it, or not at all', async ({ app }) => {
  const { page, simulator } = app;
  const programs = () =>
    simulator.tables.sprinkler_timer_programs.all
      .filter(({ device_id: id }) => id === 'front_garden')
      .map(({ run_times = [] }) => run_times.map(({ station }) => station).join(''));
  const stations = () => simulator.tables.devices.find('front_garden')?.zones?.map(zone => zone.station);
  await app.openAs(demo);
  await page.getByRole('tab', { name: 'Zones' }).click();
  await expect(card(page, 2)).toContainText('Soil moisture');

  const path = '/api/devices/front_garden';
  simulator.faults.add({ path, method: 'PUT', fault: 'answers', status: 422, body: {}, times: 1 });
  await button(page, 'Edit').click();
  await button(page, 'Remove 2. Side lawn').click();
  await button(page, 'Delete').click();
  await button(page, 'Save').click();
  await expect(page.getByRole('dialog')).toContainText('save');
  expect([stations(), programs()]).toEqual([
    [1, 2, 3, 4, 5, 6],
    ['12', '34', '56', '123456'],
  ]);

  await button(page, 'Try again').click();
  await expect(button(page, 'Edit')).toBeVisible();
  await expect(card(page, 2)).toHaveCount(0);
  expect([stations(), programs()]).toEqual([
    [1, 3, 4, 5, 6],
    ['1', '34', '56', '13456'],
  ]);
});
