import { type StateName, showState } from '@simulator/devices/states';
import { expect, test } from './fixtures';
import AxeBuilder from '@axe-core/playwright';
import type { Page } from '@playwright/test';
import { phones } from '../tools/phone';

async function expectForEverybody(page: Page): Promise<void> {
  await expect(page.getByRole('main').last()).toBeVisible();
  await page.waitForLoadState('networkidle');
  const { violations } = await new AxeBuilder({ page }).analyze();
  expect(violations.map(({ id, nodes }) => [id, nodes.map(({ html }) => html)])).toEqual([]);
}

/** The screens of the way from the login to a watering garden, each in a state in which it has much to show. */
const screens: readonly (readonly [route: string, state?: StateName, device?: string])[] = [
  [''],
  ['', 'watering'],
  ['', 'watering', 'back_garden'],
  ['', 'fault', 'back_garden'],
  ['', 'offline'],
  ['', 'flood-alarm'],
  ['home.manual-watering-multiple-stations?device_id=front_garden'],
  ['home.program-details?program_id=front_garden_a'],
  ['home.program-details?program_id=gone'],
  ['home.active-program-details?device_id=back_garden', 'watering', 'back_garden'],
  ['calendar.core'],
  ['my-tavlo.core'],
  ['session.notification-settings'],
  ['session.download-data-screen', 'no-device'],
];

for (const colorScheme of ['light', 'dark'] as const) {
  test.describe(colorScheme, () => {
    test.use({ ...phones.small, colorScheme });

    test('who is not signed in can read and use every screen', async ({ app }) => {
      for (const route of ['', 'session.create-account', 'session.forgot-password.reset-code']) {
        await app.open(route);
        await expectForEverybody(app.page);
      }
    });

    for (const [route, state = 'scheduled', device] of screens) {
      test(`everybody can read and use ${route === '' ? 'home' : route}, ${state} ${device ?? ''}`, async ({
        app,
      }) => {
        const shown = showState(app.simulator, state, { device });
        await app.openAs('demo@tavlo.test', route, shown);
        await expectForEverybody(app.page);
      });
    }
  });
}
