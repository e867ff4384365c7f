/*
 * Follows push messages from the simulated cloud to the notifications of the phone, which are
 * drawn as a region of the page. The first two stories wait until the cloud holds one subscription
 * before they trigger a message through the simulator's control addresses, since without one there
 * is nowhere to send it. The last looks at the requests of an app that starts hidden.
 */
import { type App, expect, test } from './fixtures';

const email = 'demo@tavlo.test';
const notification = ({ page }: App, text: string) =>
  page.getByRole('region', { name: 'Notifications of the phone' }).getByRole('button', { name: text });
/** Where the cloud sends its messages. */
const subscriptions = ({ simulator }: App) =>
  simulator.tables.mobile_push_subscriptions.all.map(({ id }) => id);

test.describe('on a German phone', () => {
  test.use({ locale: 'de-DE' });

  test('an alarm comes in German, waits for somebody to press it, and opens its sensor', async ({ app }) => {
    const { page, simulator } = app;
    simulator.tables.users.merge('demo', { preferences: { push_notifications: true } });
    await app.openAs(email);
    await expect.poll(() => subscriptions(app)).toHaveLength(1);
    await fetch(`${simulator.url}/control/state`, { method: 'POST', body: '{"state":"flood-alarm"}' });
    const alarm = notification(app, 'Wasser auf dem Boden Cellar hat Wasser entdeckt.');
    await expect(alarm).toBeVisible();

    // A locator searches afresh at each use, so the same constant finds the message in the
    // reloaded page.
    await page.reload();
    await alarm.click();
    await expect(alarm).toBeHidden();
    await expect(page.getByRole('tab', { name: /Alerts|Meldungen/ })).toBeVisible();
  });
});

test('a message shows once, however often the app was started; after a log-out none is left', async ({
  app,
}) => {
  const { page, simulator } = app;
  await app.openAs(email);
  await expect.poll(() => subscriptions(app)).toHaveLength(1);
  const [first = ''] = subscriptions(app);
  // The reload has to wait for this: the next start can only replace a subscription whose id the
  // phone has kept.
  await expect.poll(() => page.evaluate(() => Object.keys(localStorage).join())).toContain(first);
  await page.reload();
  // Exactly one entry with another id: the new subscription has replaced the old one. Two entries
  // would mean two places to send the same message.
  await expect.poll(() => subscriptions(app)).toEqual([expect.not.stringMatching(first)]);
  const about = { device: 'Greenhouse', text: 'watering-complete' };
  await fetch(`${simulator.url}/control/push`, { method: 'POST', body: JSON.stringify(about) });
  const message = notification(app, 'Greenhouse has finished watering.');
  await expect(message).toHaveCount(1);

  simulator.faults.add({ path: '/api/devices', fault: 'answersLate', ms: 500 });
  await app.open('session.download-data-screen');
  await page.getByRole('button', { name: 'Log out' }).click();
  await expect(message).toBeHidden();
  await expect.poll(() => subscriptions(app)).toEqual([]);
});

test('an app that a message has started out of sight loads nothing until somebody looks', async ({ app }) => {
  const { page } = app;
  // It has to be registered before the app opens, as it runs ahead of the page's own scripts. A
  // property defined this way is read-only unless it is made writable, and the story changes it
  // later.
  await page.addInitScript(() => {
    Object.defineProperty(document, 'visibilityState', { value: 'hidden', writable: true });
  });
  await app.openAs(email);
  // A fixed wait, because a check that nothing more is asked would pass at once.
  await page.waitForTimeout(300);
  expect(app.asked()).toEqual(['GET /status/system-status.json']);

  await page.evaluate(() => {
    Object.assign(document, { visibilityState: 'visible' });
    // Changing the property tells nobody, so the event has to be sent by hand.
    document.dispatchEvent(new Event('visibilitychange'));
  });
  await expect(page.getByText('Front garden').first()).toBeVisible();
});
