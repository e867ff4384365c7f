import { expect, test, type App } from './fixtures';

const profile = 'my-tavlo.tavlo-account.core';
const saves = (app: App) => app.simulator.requests.filter(({ method }) => method === 'PUT');

test('who changes their name while the cloud is slow finds it saved once, as they left it', async ({
  app,
}) => {
  const { page, simulator } = app;
  await app.openAs('demo@tavlo.test', 'my-tavlo.core');
  simulator.faults.add({ path: '/api/users/*', fault: 'answersLate', ms: 400 });
  await page.getByText('Profile').click();
  await page.getByLabel('First name').fill('Sam');
  await page.getByRole('radio', { name: 'Metric' }).click();
  await page.getByRole('button', { name: 'Back' }).last().click();
  await expect.poll(() => simulator.tables.users.find('demo')?.first_name).toBe('Sam');
  await page.getByText('Profile').click();
  await expect(page.getByLabel('First name')).toHaveValue('Sam');
  await page.getByRole('button', { name: 'Back' }).last().click();
  await expect
    .poll(() => saves(app).map(({ body }) => body))
    .toEqual([{ user: { id: 'demo', first_name: 'Sam', preferences: { units: 'metric' } } }]);
});

test('an account is deleted after three questions, and not when the cloud refuses', async ({ app }) => {
  const { page, simulator } = app;
  await app.openAs('demo@tavlo.test', profile);
  const press = (name: string) => page.getByRole('dialog').getByRole('button', { name, exact: true }).click();
  await page.getByText('Delete my account').click();
  await press('Continue');
  await expect(page.getByText('keep their last programs')).toBeVisible();
  await press('Continue');
  simulator.faults.add({ method: 'DELETE', path: '/api/users/*', fault: 'answers', status: 500, times: 1 });
  await press('Delete it');
  await expect(page.getByText('Your account is still there')).toBeVisible();
  expect(simulator.tables.users.find('demo')).toBeDefined();
  await press('Delete it');
  await expect(page.getByRole('button', { name: 'Log in' })).toBeVisible();
  expect(simulator.tables.users.find('demo')).toBeUndefined();
});
