/*
 * Checks how the app starts: signed in, with little work, with a slow or missing cloud, during
 * maintenance and under an alarm, and finally that its screens open without errors. The
 * simulator's faults decide what the cloud answers, and calling what `faults.add` returned ends
 * them, so a test can show the trouble and then the way out. Two scripts kept as strings,
 * `noteFirstScreen` and `walk`, run inside the page, where they can watch single frames and call
 * the app's own `navigate`.
 */
import { expect, test } from './fixtures';
import type { Page } from '@playwright/test';
import { countWork } from '../tools/opening';
import { press } from './screen';
import { signInBeforehand } from '../tools/phone';

const demo = 'demo@tavlo.test';
/**
 * The garden's name may stand in several places at home, and an expectation on more than one match
 * would fail.
 */
const home = (page: Page) => page.getByText('Front garden').first();

test('people are at home at once when they open the app again', async ({ app }) => {
  await app.openAs(demo);
  await expect(home(app.page)).toBeVisible();
  // A reload keeps what the browser has stored, so home must come back without another login.
  await app.page.reload();
  await expect(home(app.page)).toBeVisible();
});

/*
 * A start gets no slower as the app grows: a new area's screens, texts, pictures and dialogs cost nothing before they
 * are seen. When one of these figures is passed, something new runs or is drawn at every start. Home is drawn
 * twice: out of sight while the cloud still answers, and with its data.
 */
for (const { who, text, most } of [
  { who: undefined, text: 'Log in', most: { modules: 500, components: 215, elements: 75 } },
  { who: demo, text: 'Front garden', most: { modules: 650, components: 600, elements: 170 } },
]) {
  test(`${who === undefined ? 'the login' : 'home'} opens with little work, however much the app can do`, async ({
    app,
  }) => {
    const { page, simulator } = app;
    // The login happens ahead of the count, so its work is not charged to the start of home.
    // Without a `who`, the login screen itself is measured.
    if (who !== undefined) await signInBeforehand(page, simulator, who, 'front_garden');
    const work = await countWork(page, simulator.url, text);
    for (const [kind, count] of Object.entries(most)) {
      // Soft, so that one figure passed does not hide the other two; `kind` names the figure in
      // the report.
      expect.soft(work[kind as keyof typeof most], kind).toBeLessThanOrEqual(count);
    }
  });
}

/** Notes the words of the first frame on which people can turn to another tab. */
const noteFirstScreen = `{
  const look = () => {
    const text = document.body?.innerText ?? '';
    if (text.includes('Calendar')) window.firstScreen = text;
    else requestAnimationFrame(look);
  };
  requestAnimationFrame(look);
}`;

test('the first picture of home is the garden as the cloud knows it, however late that is', async ({
  app,
}) => {
  const { page, simulator } = app;
  // Every answer of the cloud comes 300 ms late, which leaves time for a frame without data to be
  // drawn and noticed.
  const answersAtOnce = simulator.faults.add({ path: '/api/*', fault: 'answersLate', ms: 300 });
  // Has to be registered before the app opens, because it runs only in documents loaded
  // afterwards.
  await page.addInitScript(noteFirstScreen);
  await app.openAs(demo, '', 'front_garden');
  const first = await page.waitForFunction<string>('window.firstScreen');
  // The script stops at the first frame with 'Calendar', so a later, fuller picture cannot help.
  // `[^]*` also crosses line breaks: 'Front garden', then '20 minutes · 6 zones' passes, while a
  // name without its figures fails.
  expect(await first.jsonValue()).toMatch(/Front garden[^]*minutes\s·\s\d+\szones/);
  answersAtOnce();
});

test('without a network the app says so, and goes on when it is back', async ({ app }) => {
  const { page, simulator } = app;
  await app.openAs(demo);
  await expect(home(page)).toBeVisible();
  const backOnline = simulator.faults.add({ path: '*', fault: 'dropsConnection' });
  await page.reload();
  await expect(page.getByRole('alert')).toContainText('Check your internet connection');
  await press(page, 'Try again');
  // A try while the connection is still down must leave the message standing, so that people can
  // try once more.
  await expect(page.getByRole('alert')).toBeVisible();
  backOnline();
  await press(page, 'Try again');
  await expect(home(page)).toBeVisible();
});

test('who can’t be shown their garden though the cloud is there tries again or logs out', async ({ app }) => {
  const { page, simulator } = app;
  // The cloud answers here, but with a refusal. That has to read differently from a lost
  // connection, and it also offers the way out by logging out.
  const over = simulator.faults.add({ path: '/api/*', fault: 'answers', status: 422 });
  await app.openAs(demo);
  await expect(page.getByRole('alert')).toContainText('We couldn’t load your garden');
  await expect(page.getByRole('button', { name: 'Log out' })).toBeVisible();
  over();
  await press(page, 'Try again');
  await expect(home(page)).toBeVisible();
});

test('while the cloud is looked after people read why and for how long, and go on afterwards', async ({
  app,
}) => {
  const { page, simulator } = app;
  // The end is given as two hours from the simulator's clock, 7,200,000 ms. The overlay has to
  // turn it into a time of day.
  const notice = {
    status: 'maintenance',
    message: 'We move to a bigger shed.',
    completion_eta: simulator.clock.iso(7_200_000),
  };
  // Both are needed: the 503 stops the app from loading, and the status answers normally with the
  // reason and the expected end.
  const over = [
    simulator.faults.add({ path: '/status/*', fault: 'answers', status: 200, body: notice }),
    simulator.faults.add({ path: '/api/*', fault: 'answers', status: 503 }),
  ];
  await app.openAs(demo);
  const overlay = page.getByRole('dialog', { name: 'We’re doing some maintenance' });
  // The `s` flag lets the dots run across line breaks between the message and the time.
  await expect(overlay).toContainText(/bigger shed.*We expect to be done by .*\d:\d\d/s);
  for (const end of over) end();
  // A status that can't be had holds nobody up.
  simulator.faults.add({ path: '/status/*', fault: 'answers', status: 500 });
  await page.clock.install({ time: Date.now() + 11_000 });
  await press(page, 'Try again');
  await expect(overlay).toBeHidden();
  await expect(home(page)).toBeVisible();
});

test('a flood sensor in alarm comes up over everything and says where, once for each alarm', async ({
  app,
}) => {
  const { page, simulator } = app;
  await app.openAs(demo, 'my-tavlo.core');
  const alarm = page.getByRole('dialog', { name: 'Flood sensor alarm' });
  // Each call stamps the alarm with the current time, so the second call is a new alarm and must
  // come up again although the first was closed.
  const flood = () =>
    simulator.device('cellar').say({
      event: 'fs_status_update',
      flood_alarm_status: 'alarm',
      last_flood_alarm_at: new Date().toISOString(),
      status_updated_at: new Date().toISOString(),
    });
  // Something heard on a socket shows that the app is connected. An alarm sent earlier could reach
  // nobody.
  await expect.poll(() => app.simulator.sockets.heard.length).toBeGreaterThan(0);
  flood();
  await expect(alarm).toContainText(/Water on the floor.*Cellar · Next to the boiler/s);
  await press(page, 'Close');
  await expect(alarm).toBeHidden();
  flood();
  await press(page, 'See alerts');
  await expect(alarm).toBeHidden();
  // The button in the alarm closes it and also leads to the tab with the alerts.
  await expect(page.getByRole('tab', { name: 'Alerts' })).toHaveAttribute('aria-selected', 'true');
  // Home is where the garden is, and there is nothing between people and it.
  await page.getByRole('tab', { name: 'Home' }).click();
  await expect(home(page)).toBeVisible();
  await expect(page.getByRole('button', { name: 'Water now' })).toBeVisible();
});

/** Opens one screen after the other, each from home, and says in the console which one comes. */
const walk = `(async () => {
  const isDrawn = () => new Promise(resolve => requestAnimationFrame(() => setTimeout(resolve)));
  const types = {
    soil: 'loam', plant: 'trees', sprinkler: 'spray',
    sunlight: 'mostly_sunny', rainfall: 'most-rain', slope: 'flat',
  };
  const typed = Object.entries(types).map(([trait, type]) =>
    ['onboarding.smart-setup.jnv.' + trait + '-type.select-zones', { type }]);
  const front = { id: 'front_garden' };
  const params = {
    ...Object.fromEntries(typed),
    'my-tavlo.device-detail': front,
    'my-tavlo.device-detail.device-sharing': front,
  };
  for (const name of routeNames) {
    console.info(name);
    navigate(name, params[name]);
    await isDrawn();
    navigate('home.core');
    await isDrawn();
  }
  return routeNames.length;
})()`;

test('every screen opens', async ({ app }) => {
  // Triples the time allowed, since the walk draws every route and home in between.
  test.slow();
  const { page } = app;
  await app.openAs(demo);
  await expect(home(page)).toBeVisible();
  // Holds the route that `walk` announced last through `console.info`, so an error can be listed
  // with the screen it came from.
  let screen = '';
  const errors: string[] = [];
  // Listens before the walk begins; errors on the first screens would otherwise be missed.
  // Messages that contain ' ERROR ' count too, even when they are not logged as errors.
  page.on('console', message => {
    if (message.type() === 'info') screen = message.text();
    else if (message.type() === 'error' || message.text().includes(' ERROR ')) {
      errors.push(`${screen}: ${message.text()}`);
    }
  });
  // `walk` returns how many routes it went through. The lower bound keeps an empty or shortened
  // list from passing as a walk without errors.
  expect(await page.evaluate<number>(walk)).toBeGreaterThan(100);
  expect(errors).toEqual([]);
});
