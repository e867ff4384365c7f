/*
 * Runs axe's accessibility checks over the app's screens, in light and in dark, and fails on any
 * violation. A table of routes yields one test per row, each opened in a simulated state. Other
 * tests walk through steps, such as adding a device, chatting or starting to remove one, and check
 * the screens along the way. A check looks at the page as it stands, so a test must bring it to
 * the right moment first.
 */
import { type StateName, showState } from '@simulator/devices/states';
import { expect, test } from './fixtures';
import AxeBuilder from '@axe-core/playwright';
import type { Page } from '@playwright/test';
import { phones } from '../tools/phone';
import { unbox } from '@simulator/devices/boxes';

async function expectForEverybody(page: Page): Promise<void> {
  await expect(page.getByRole('main').last()).toBeVisible();
  // Axe sees only what is in the page at that moment, so the check waits until requests have
  // ceased.
  await page.waitForLoadState('networkidle');
  const look = async (colorScheme: 'light' | 'dark', axe: AxeBuilder) => {
    await page.emulateMedia({ colorScheme });
    const { violations } = await axe.analyze();
    // Each violation is reduced to the colour scheme, the rule and the HTML concerned, so that a
    // failure tells where to look.
    expect(violations.map(({ id, nodes }) => [colorScheme, id, nodes.map(({ html }) => html)])).toEqual([]);
  };
  // The two looks must run one after the other, since they switch the colour scheme of the same
  // page.
  await look('light', new AxeBuilder({ page }));
  // In the dark only the colours are others.
  await look('dark', new AxeBuilder({ page }).withRules(['color-contrast', 'link-in-text-block']));
}

/** What each area shows, in a state in which it has much to show. */
const screens: readonly (readonly [route: string, state?: StateName, device?: string])[] = [
  [''],
  ['', 'watering'],
  ['', 'watering', 'back_garden'],
  ['', 'fault', 'back_garden'],
  ['', 'offline'],
  ['', 'flood-alarm'],
  ['', 'scheduled', 'cellar'],
  ['home.switch-device'],
  ['home.manual-watering-multiple-stations?device_id=front_garden'],
  ['home.program-details?program_id=front_garden_a'],
  ['home.program-details?program_id=gone'],
  ['home.active-program-details?device_id=back_garden', 'watering', 'back_garden'],
  ['calendar.core'],
  ['programs.core'],
  ['programs.edit?device_id=front_garden&id=front_garden_a'],
  ['programs.smart-watering?device_id=front_garden'],
  ['basic-programs.basic-program-how-long?device_id=balcony&program-letter=a'],
  ['zones.core'],
  ['zones.zone-details?device_id=front_garden&station=1'],
  ['zones.smart-attributes?device_id=front_garden&station=1'],
  ['zones.smart-attributes.soil-type?device_id=front_garden&station=1'],
  ['zones.smart-attributes.sprinkler-shape?device_id=front_garden&station=1'],
  ['zones.smart-attributes.schedule-adjustments.adjust-interval-days?device_id=front_garden&station=1'],
  ['zones.smart-attributes.catch-cup.catch-cup-volume-view?device_id=front_garden&station=1'],
  ['my-tavlo.core'],
  ['my-tavlo.tavlo-account.core'],
  ['my-tavlo.notifications'],
  ['my-tavlo.feedback'],
  ['my-tavlo.devices'],
  ['my-tavlo.map-devices'],
  ['my-tavlo.device-groups'],
  ['my-tavlo.device-groups.details?id=garden_mesh'],
  ['my-tavlo.device-detail.device-sharing?id=front_garden'],
  ['my-tavlo.device-detail.device-sharing.grant-access?device-id=front_garden&level=guest'],
  ['my-tavlo.device-detail.move-to-device-group?device-id=greenhouse'],
  ['my-tavlo.help.select-device'],
  ['my-tavlo.watering-history'],
  ['my-tavlo.alerts', 'fault'],
  ['my-tavlo.tavlo-account.derovive-connect-devices?derovive-device-id=main_valve'],
  ['session.notification-settings'],
  ['session.download-data-screen', 'no-device'],
  ['onboarding.device-id.reset', 'no-device'],
  ['onboarding.flood-sensor-setup.settings', 'no-device'],
];

// Only the looks count here, so nobody waits for the cloud.
test.use({ ...phones.small, habits: { answersAfterMs: 0 } });

test('who is not signed in can read and use every screen', async ({ app }) => {
  // These are opened without an account, unlike the empty route in the table above.
  for (const route of ['', 'session.create-account', 'session.forgot-password.reset-code']) {
    await app.open(route);
    await expectForEverybody(app.page);
  }
});

// Rows may leave out state and device: [''] is shown as 'scheduled' with no device named. All
// three go into the title, as Playwright refuses two tests of the same title in a file.
for (const [route, state = 'scheduled', device] of screens) {
  test(`everybody can read and use ${route === '' ? 'home' : route}, ${state} ${device ?? ''}`, async ({
    app,
  }) => {
    // The state is set up before the app opens, and what showState returns is handed on to openAs.
    const shown = showState(app.simulator, state, { device });
    await app.openAs('demo@tavlo.test', route, shown);
    await expectForEverybody(app.page);
  });
}

test('everybody can find a new device or scan its code', async ({ app }) => {
  const { page, simulator } = app;
  const press = (name: string | RegExp) => page.getByRole('button', { name }).last().click();
  // Two of a kind are unboxed, so that there is a second one when the first is turned down with
  // 'No, show me others'.
  unbox(simulator, 'rk42');
  unbox(simulator, 'rk42');
  await app.openAs('new@tavlo.test', 'onboarding.core');
  await expectForEverybody(page);
  // Each button is on the screen that the one before it led to, so the order counts.
  for (const name of ['Outdoor timer', 'Yes, it’s on', 'No, show me others']) {
    await press(name);
    await expectForEverybody(page);
  }
  // Each kind starts over from the first onboarding screen.
  for (const kind of ['Wi-Fi timer', 'Flood sensors']) {
    await app.openAs('new@tavlo.test', 'onboarding.core');
    await press(kind);
    await expectForEverybody(page);
  }
  // Goes on from where 'Flood sensors', the last kind above, has led.
  for (const name of ['Next', 'Choose from a list']) {
    await press(name);
    await expectForEverybody(page);
  }
});

test('everybody can chat with the support', async ({ app }) => {
  const { page, simulator } = app;
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click();
  simulator.support.isManned = false;
  await app.openAs('demo@tavlo.test');
  await press('Chat with support');
  await expectForEverybody(page);
  await press('Chat now');
  await page.getByRole('textbox', { name: 'Message' }).fill('Hello');
  await press('Send');
  // The message may reach the simulator some time after the tap, so this asks again until it is
  // there. Only then does the support answer.
  await expect.poll(() => simulator.support.contact.heard).toEqual(['Hello']);
  simulator.support.contact.say('Hello Robin');
  simulator.support.contact.type();
  // Waiting for the typing sign makes sure that the check below covers it.
  await expect(page.getByLabel('Support is typing')).toBeVisible();
  await expectForEverybody(page);
});

for (const [id, lost] of [
  ['front_garden', 'history go with it'],
  ['laundry', 'its flood alarms'],
] as const) {
  test(`everybody can read what goes with ${id} before they remove it`, async ({ app }) => {
    await app.openAs('demo@tavlo.test', `my-tavlo.device-detail?id=${id}`);
    await app.page.getByRole('button', { name: 'Remove this device' }).click();
    // The dialog must be open before axe looks. The removal is never confirmed here; only the
    // warning counts.
    await expect(app.page.getByRole('dialog')).toContainText(lost);
    await expectForEverybody(app.page);
  });
}
