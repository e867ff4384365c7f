/*
 * A gardener with 60 clients switches between gardens that share the name "Front garden", and the
 * stories check that watering, stopping and giving up access hit the right one. addClients fills
 * the simulated world before the app opens, and turnTo then moves from one garden to another by
 * search. What counts in the end is the state of the simulated timers, not just what the page
 * shows.
 */
import { button, dialog, exactButton, heading, press, question } from './screen';
import { expect, test } from './fixtures';
import type { Page } from '@playwright/test';
import { addClients } from '@simulator/seed/clients';

test.use({ variant: 'pro', garden: 'home' });

/** Searches for one of 60 front gardens, and turns to it. */
async function turnTo(page: Page, words: string, street: string): Promise<void> {
  await press(page, /Choose another device/);
  await exactButton(page, 'Search').click();
  await page.getByRole('textbox', { name: 'Search devices' }).fill(words);
  // The s flag lets the dot cross line breaks between the name and the street. The name alone
  // would match many gardens.
  await press(page, new RegExp(`Front garden.*${street}`, 's'));
  await question(page, 'Front garden');
  // The street is what tells the gardens apart, so seeing it means that the switch is done.
  await expect(page.getByText(street, { exact: true })).toBeVisible();
}

test('who looks after 60 front gardens stops only their own water, and gives back only the garden they mean', async ({
  app,
}) => {
  const { page, simulator } = app;
  addClients(simulator.world);
  const [first, second, other] = ['client12_0', 'client20_0', 'client7_0'].map(id => simulator.device(id));
  const byHand = { event: 'change_mode', mode: 'manual', stations: [{ station: 1, run_time: 20 }] } as const;
  await app.openAs('keeper@tavlo.test', '', 'client3_0');
  await turnTo(page, 'front 12 hill', '12 Hill Road');
  // This third garden waters without the keeper having begun it here. Its run has to survive the
  // Stop further down.
  other?.obey(byHand);
  await press(page, 'Water now', /Grass/);
  await dialog(page).getByRole('button', { name: 'Water now' }).click();
  await expect(exactButton(page, 'Stop')).toBeVisible();

  await turnTo(page, 'front 20 rose', '20 Rose Street');
  await press(page, /Choose another device/);
  // The run at 12 Hill Road can still be stopped from the list, although 20 Rose Street is now on
  // the screen.
  await expect(button(page, 'Stop Front garden · 12 Hill Road')).toBeVisible();
  await press(page, 'Close', 'Front garden · 12 Hill Road is watering. Show it.');
  await expect(heading(page, 'Front garden · 12 Hill Road')).toBeVisible();
  await exactButton(page, 'Stop').click();
  await expect.poll(() => first?.state.run).toBeUndefined();
  await expect(button(page, /is watering. Show it/)).toHaveCount(0);
  // The second timer never ran and the third still does, so Stop has reached the first one alone.
  expect([second?.state.run, other?.state.run !== undefined]).toEqual([undefined, true]);

  // The page that is opened belongs to another garden than the one on Home, and the dialog has to
  // name the one that is given up.
  await app.open('my-tavlo.device-detail?id=client20_0');
  await press(page, 'Give up my access');
  await expect(dialog(page)).toContainText('Front garden · 20 Rose Street');
  await dialog(page).getByRole('button', { name: 'Give up my access' }).click();
  await expect(dialog(page)).toContainText('Now on Home: Front garden · 12 Hill Road');

  // "No alerts" is said of one garden.
  await app.open('my-tavlo.alerts');
  await expect(page.getByText('Front garden · 12 Hill Road')).toBeVisible();
});

test('who stands in a garden without a signal as the app starts turns to it, and waters with Bluetooth', async ({
  app,
}) => {
  const { page, simulator } = app;
  addClients(simulator.world);
  await app.openAs('keeper@tavlo.test', '', 'client3_0');
  await turnTo(page, '12 hill', '12 Hill Road');
  // The phone keeps a garden once it knows that its person may use it.
  const isAnswered = () =>
    simulator.requests.some(({ path }) => path.endsWith('device_authorizations?device_id=client12_0'));
  await expect.poll(isAnswered).toBe(true);
  await turnTo(page, '20 rose', '20 Rose Street');
  // From here on every request to the cloud fails, and the app starts again in that state. The
  // gardens must come from what the phone has kept.
  simulator.faults.add({ path: '*', fault: 'dropsConnection' });
  await app.open();
  await press(page, 'Connect with Bluetooth');
  await turnTo(page, '12 hill', '12 Hill Road');
  await press(page, 'Water now', /Grass/);
  await dialog(page).getByRole('button', { name: 'Water now' }).click();
  // With the cloud cut off, a run on the timer shows that the command came by Bluetooth.
  await expect.poll(() => simulator.device('client12_0').state.run).toBeDefined();
});

test('who is let go while a garden waters that isn’t at hand reads that Stop can’t reach it any more', async ({
  app,
}) => {
  const { page, simulator } = app;
  addClients(simulator.world);
  const timer = simulator.device('client12_0');
  simulator.faults.add({ device: timer.mac, fault: 'outOfReach' });
  // The page's clock has to be replaced before the app starts, so that the timers it sets obey
  // passPhoneTime later.
  await page.clock.install();
  await app.openAs('keeper@tavlo.test', '', 'client12_0');
  await press(page, 'Water now', /Grass/);
  await dialog(page).getByRole('button', { name: 'Water now' }).click();
  await expect(exactButton(page, 'Stop')).toBeVisible();
  await turnTo(page, 'front 20 rose', '20 Rose Street');
  // Access ends after the run has begun, so the app still offers a Stop that can no longer get
  // through.
  simulator.tables.device_authorizations.remove('client12_0_keeper');
  await press(page, 'Front garden · 12 Hill Road is watering. Show it.');
  await exactButton(page, 'Stop').click();
  await expect(dialog(page)).toBeVisible();
  // Each round moves the phone's clock on by 5 seconds and grants the dialog 50 real milliseconds
  // to close. The app's long waiting thus passes quickly.
  await expect(async () => {
    await app.passPhoneTime(5_000);
    await expect(dialog(page)).toBeHidden({ timeout: 50 });
  }).toPass({ timeout: 90_000 });
  await expect(heading(page, 'This device isn’t here anymore')).toBeVisible();
  await press(page, 'Back');
  await expect(page.getByText('20 Rose Street', { exact: true })).toBeVisible();
});
