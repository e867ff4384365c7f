import { type App, expect, test } from './fixtures';
import type { Page } from '@playwright/test';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true }).last();
const pageOf = (id: string) => `my-tavlo.device-detail?id=${id}`;

const saves = ({ simulator }: App) =>
  simulator.requests
    .filter(({ method, path }) => method !== 'GET' && path.startsWith('/api/devices'))
    .map(({ method, path }) => `${method} ${path.slice('/api/devices/'.length)}`);

test('whatever people press on a device’s page reaches that device, and none but that', async ({ app }) => {
  const { page, simulator } = app;
  simulator.faults.clear();
  await app.openAs('demo@tavlo.test', pageOf('allotment'), 'front_garden');
  await page.getByRole('radio', { name: 'Off' }).click();
  await expect.poll(() => simulator.device('allotment').state.status.run_mode).toBe('off');
  await expect(page.getByRole('dialog')).toBeHidden();
  for (const name of [/Lock its buttons/, /Lights/, /Wait in bad weather/]) {
    await page.getByRole('switch', { name }).click();
  }
  await expect(page.getByRole('dialog')).toBeHidden();
  await button(page, 'Reset the connection').click();
  await button(page, 'Reset').click();
  await button(page, 'Report more for developers').click();
  await page.getByRole('textbox', { name: 'Name' }).fill('Allotment 12');
  await button(page, 'Back').click();
  await expect
    .poll(() => simulator.tables.devices.find('allotment'))
    .toMatchObject({
      name: 'Allotment 12',
      local_ui_settings: { ui_lockout_enabled: true, ui_lights_enabled: false },
      water_sense_mode: 'auto',
    });
  const told = simulator.sockets.heard.filter(({ event }) =>
    ['change_mode', 'set_settings', 'reset_device_connection', 'enable_debug_output'].includes(`${event}`),
  );
  expect(told.length).toBeGreaterThanOrEqual(3);
  expect(new Set(told.map(({ device_id }) => device_id))).toEqual(new Set(['allotment']));
  expect(new Set(saves(app))).toEqual(new Set(['PUT allotment']));
  expect(simulator.device('front_garden').state.status.run_mode).toBe('auto');
});

test('two people change one device at once: a refused save and a lost answer lose nothing of either', async ({
  app,
}) => {
  const { page, simulator } = app;
  const { devices } = simulator.tables;
  await app.openAs('demo@tavlo.test', pageOf('front_garden'), 'front_garden');
  const name = page.getByRole('textbox', { name: 'Name' });
  await name.fill('By the street');
  devices.merge('front_garden', { notes: 'The key is with Kim', water_sense_mode: 'auto' });

  const heal = simulator.faults.add({
    path: '/api/devices/front_garden',
    fault: 'answers',
    status: 503,
    body: {},
  });
  await button(page, 'Back').click();
  await expect(page.getByRole('dialog')).toContainText('couldn’t');
  heal();
  simulator.faults.add({
    path: '/api/devices/front_garden',
    method: 'PUT',
    fault: 'dropsConnection',
    times: 1,
  });
  await button(page, 'Try again').click();
  await expect
    .poll(() => devices.find('front_garden'))
    .toMatchObject({ name: 'By the street', notes: 'The key is with Kim', water_sense_mode: 'auto' });
});

test('a device that somebody else removes meanwhile says so on its page', async ({ app }) => {
  const { page, simulator } = app;
  await app.openAs('demo@tavlo.test', pageOf('balcony'), 'front_garden');
  await button(page, 'Winter break').click();
  await expect(page.getByText('Switch off by itself')).toBeVisible();
  simulator.tables.devices.remove('balcony');
  await button(page, 'Back').click();
  await expect(page.getByText('This device isn’t there any more')).toBeVisible();
  await button(page, 'Back').click();
  await expect(page.getByRole('heading', { name: 'Front garden' })).toBeVisible();
});

for (const [what, email, id, press, next] of [
  ['the device in use', 'demo', 'front_garden', 'Remove this device', 'Back garden'],
  ['another device', 'demo', 'balcony', 'Remove this device', 'Front garden'],
  ['their last device', 'lou', 'orchard', 'Remove this device', undefined],
  ['a device that was shared with them', 'kim', 'front_garden', 'Give up my access', undefined],
] as const) {
  test(`who gives away ${what} goes on with the right one`, async ({ app }) => {
    const { page, simulator } = app;
    await app.openAs(`${email}@tavlo.test`, pageOf(id), email === 'lou' ? 'orchard' : 'front_garden');
    await button(page, press).click();
    await page.getByRole('dialog').getByRole('button', { name: press }).click();
    await expect(page.getByRole('dialog')).toBeHidden();
    if (next !== undefined) await expect(page.getByRole('heading', { name: next })).toBeVisible();
    else await expect(button(page, 'Add a timer')).toBeVisible();
    expect(simulator.tables.devices.find(id) === undefined).toBe(email !== 'kim');
  });
}
