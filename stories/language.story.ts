import { expect, test } from './fixtures';
import { mirroredLanguages } from '@/platform/mirrored-languages';

test.use({ locale: 'he-IL' });

/** Until all of it is there, people get English, read from the left. */
const hasHebrew = mirroredLanguages.includes('he');

test('a phone whose language is read from the right gets all or nothing of it', async ({ app }) => {
  await app.openAs('demo@tavlo.test');
  const [home, zones] = await Promise.all(
    ['Home', hasHebrew ? 'אזורים' : 'Zones'].map(name =>
      app.page.getByRole('tab', { name, exact: true }).boundingBox(),
    ),
  );
  expect((zones?.x ?? 0) < (home?.x ?? 0)).toBe(hasHebrew);
});

test('a slider, which has its least at the left everywhere, says so at its ends', async ({ app }) => {
  await app.openAs('demo@tavlo.test', 'programs.edit?device_id=front_garden&id=front_garden_a');
  const [least, most] = await Promise.all(
    ['10%', '200%'].map(end => app.page.getByText(end, { exact: true }).boundingBox()),
  );
  expect(least?.x).toBeLessThan(most?.x ?? 0);
});
