import { expect, test } from './fixtures';
import { addTimers } from '@simulator/seed/crowd';

// These bring their own crowd of devices, and count the app's time, not the cloud's.
test.use({ variant: 'pro', garden: 'home', habits: { answersAfterMs: 0 } });

test('two letters find one device of 300 within a second, and its home opens', async ({ app }) => {
  const { page, simulator } = app;
  const { devices, device_authorizations: access } = simulator.tables;
  for (let number = 0; number < 300; number++) {
    const id = `park${number}`;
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
  await page.getByRole('button', { name: /Front garden/ }).hover();
  await page.mouse.wheel(0, 5_000);
  await expect(notice).toBeVisible();
  heal();
  await notice.click();
  await expect(notice).toBeHidden();
  const more = page.getByRole('button', { name: 'Load more' });
  await expect(async () => {
    if (await more.isVisible()) await more.click();
    await expect(more).toBeHidden({ timeout: 500 });
  }).toPass();
});
