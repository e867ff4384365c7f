import { expect, test } from './fixtures';

test.use({ variant: 'pro' });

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
  await page.getByRole('button', { name: 'Xylophone lawn' }).click({ timeout: 1_500 });
  await expect(page.getByRole('heading', { name: 'Xylophone lawn' })).toBeVisible();
  await expect(page.getByText('Front garden')).toBeHidden();
});
