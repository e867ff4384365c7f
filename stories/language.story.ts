import { expect, test } from './fixtures';

test.use({ locale: 'he-IL' });

test('a Hebrew phone gets Hebrew, read from the right', async ({ app }) => {
  await app.openAs('demo@tavlo.test');
  const [home, zones] = await Promise.all(
    ['Home', 'אזורים'].map(name => app.page.getByRole('tab', { name, exact: true }).boundingBox()),
  );
  expect(zones?.x).toBeLessThan(home?.x ?? 0);
});
