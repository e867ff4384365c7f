import { expect, test } from './fixtures';

test.use({ locale: 'he-IL' });

test('a Hebrew phone gets Hebrew, read from the right', async ({ app }) => {
  await app.openAs('demo@tavlo.test');
  const [home, zones] = await Promise.all(
    ['Home', 'אזורים'].map(name => app.page.getByRole('tab', { name, exact: true }).boundingBox()),
  );
  expect(zones?.x).toBeLessThan(home?.x ?? 0);
});

test('a slider, which has its least at the left everywhere, says so at its ends', async ({ app }) => {
  await app.openAs('demo@tavlo.test', 'programs.edit?device_id=front_garden&id=front_garden_a');
  const [least, most] = await Promise.all(
    ['10%', '200%'].map(end => app.page.getByText(end, { exact: true }).boundingBox()),
  );
  expect(least?.x).toBeLessThan(most?.x ?? 0);
});
