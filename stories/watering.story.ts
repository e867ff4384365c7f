/*
 * Waters zones and programs by hand through the app and checks that page and device agree.
 * `openZones` and `pick` bring a story to the point where watering can start. After that
 * `lastAsked` tells which command the simulator heard, `atDevice` what its front garden timer is
 * doing, and `onDial` what the page claims. Stories about slow or silent devices add a fault
 * before the press that starts the water, and some take over the page's clock to get past long
 * waits.
 */
import { type App, expect, test } from './fixtures';
import { exactButton as button, dialog, walkAway } from './screen';
import type { Page } from '@playwright/test';
import { phones } from '../tools/phone';

const front = 'front_garden';

/** Opens the screen where zones are picked. */
async function openZones(app: App): Promise<Page> {
  await app.openAs('demo@tavlo.test');
  await button(app.page, 'Water now').click();
  // Waits for the zones to be listed, so callers can pick one right away.
  await expect(button(app.page, 'Zone 3: Roses')).toBeVisible();
  return app.page;
}

/** Picks a zone, or changes how long a picked one is watered. */
async function pick(page: Page, zone: string, keys: readonly string[] = []): Promise<void> {
  await button(page, zone).click();
  for (const key of keys) await dialog(page).getByRole('slider').press(key);
  // A zone that is already picked carries its minutes in its name, and its dialog closes with
  // 'Done'. So 'Zone 3: Roses, 10 minutes' takes 'Done', while 'Zone 1: Front lawn' takes 'More
  // zones'.
  await button(page, zone.includes('minutes') ? 'Done' : 'More zones').click();
  await expect(dialog(page)).toBeHidden();
}

/** The stations and minutes that the device was last asked to water, or the programs. */
const lastAsked = ({ simulator }: App) => {
  // Searches from the newest event back, so earlier commands of the same story don't count.
  // Undefined when no `change_mode` was heard.
  const command = simulator.sockets.heard.findLast(({ event }) => event === 'change_mode');
  return command?.stations ?? command?.program;
};

/** What the device waters at this moment, and for how many more seconds. */
function atDevice({ simulator }: App) {
  const { run } = simulator.device(front).state;
  const [step] = run?.steps ?? [];
  // Undefined when nothing runs. Otherwise the end of the first step is compared with the
  // simulator's clock, not the computer's: an end 600,000 ms ahead gives 600 seconds left.
  return step && { station: step.station, left: (step.end - simulator.clock.now()) / 1000 };
}

/** The seconds that the dial shows. */
async function onDial(page: Page): Promise<number> {
  // '9:58' becomes 9 and 58, which makes 598 seconds. The zeros step in for a part that is
  // missing.
  const [minutes = 0, seconds = 0] = (await page.getByTestId('runtime').innerText()).split(':').map(Number);
  return minutes * 60 + seconds;
}

/**
 * Dial and device are read one after the other while both count down, so they may differ by less
 * than 1.5 seconds: 598 against 598.9 passes. The pair is read anew until it fits or 10 seconds
 * are over. Without a run the device counts as 0.
 */
async function expectAgreement(app: App, zone: string): Promise<void> {
  await expect(app.page.getByTestId('zone')).toHaveText(zone);
  await expect(async () => {
    const shown = await onDial(app.page);
    expect(Math.abs(shown - (atDevice(app)?.left ?? 0))).toBeLessThan(1.5);
  }).toPass({ timeout: 10_000 });
}

for (const [name, phone] of Object.entries({
  'a large phone': phones.large,
  'a 320-point phone in the dark': { ...phones.small, colorScheme: 'dark' as const },
})) {
  test.describe(`on ${name}`, () => {
    // Applies to this `describe` only, which is why each phone gets a group of its own around the
    // same story.
    test.use(phone);

    test('someone signs in, waters the roses for 10 minutes, skips, stops, and is home again', async ({
      app,
    }) => {
      const { page, simulator } = app;
      await app.open();
      await page.getByLabel('Email', { exact: true }).fill('demo@tavlo.test');
      await page.getByLabel('Password', { exact: true }).fill('green-garden');
      await button(page, 'Log in').click();
      await button(page, 'Water now').click();

      await button(page, 'Zone 3: Roses').click();
      await expect(dialog(page).getByRole('slider')).toHaveAttribute('aria-valuetext', '10 minutes');
      await button(page, 'More zones').click();
      await pick(page, 'Zone 5: Hedge');
      await expect(button(page, 'Zone 5: Hedge, 10 minutes')).toBeVisible();

      // Measured on the computer's own clock, from just before the press until the dial is
      // visible.
      const pressed = Date.now();
      await button(page, 'Water 2 zones, 20 minutes').click();
      await expect(page.getByTestId('runtime')).toBeVisible();
      expect(Date.now() - pressed).toBeLessThan(5_000);
      expect(lastAsked(app)).toEqual([
        { station: 3, run_time: 10 },
        { station: 5, run_time: 10 },
      ]);
      await expectAgreement(app, 'Zone 3: Roses');
      const before = await onDial(page);
      // A dial that stood still could agree with the device for a moment, so it must also be seen
      // to go down.
      await expect.poll(() => onDial(page)).toBeLessThan(before);

      await expect(dialog(page)).toBeHidden();
      await button(page, 'Skip zone').click();
      await expectAgreement(app, 'Zone 5: Hedge');
      await expect(dialog(page)).toBeHidden();
      await button(page, 'Stop').click();
      await expect(button(page, 'Water now')).toBeVisible();
      expect(simulator.device(front).state.run).toBeUndefined();
    });
  });
}

// Zone 1 goes from 10 to 8 minutes, zone 6 is picked and left out again, and zone 3 is opened
// twice. 'Cancel' leaves its 10 minutes alone, two presses up then make 12. That is 8 + 12 = 20
// minutes, with zone 3 last because it was changed last.
test('zones are watered in the order in which they were picked last', async ({ app }) => {
  const page = await openZones(app);
  await pick(page, 'Zone 3: Roses');
  await pick(page, 'Zone 1: Front lawn', ['ArrowDown', 'ArrowDown']);
  await pick(page, 'Zone 6: Porch pots');
  await button(page, 'Leave out Porch pots').click();
  await button(page, 'Zone 3: Roses, 10 minutes').click();
  await expect(button(page, 'Water 2 zones')).toBeVisible();
  await button(page, 'Cancel').click();
  await pick(page, 'Zone 3: Roses, 10 minutes', ['ArrowUp', 'ArrowUp']);
  await button(page, 'Water 2 zones, 20 minutes').click();
  await expect(page.getByTestId('zone')).toHaveText('Zone 1: Front lawn');
  expect(lastAsked(app)).toEqual([
    { station: 1, run_time: 8 },
    { station: 3, run_time: 12 },
  ]);
});

test('what was picked is still there for someone who comes back from saving it as a program', async ({
  app,
}) => {
  const page = await openZones(app);
  await pick(page, 'Zone 3: Roses');
  await button(page, 'Save as program').click();
  await button(page, 'Back').click();
  await button(page, 'Discard').click();
  await expect(button(page, /Roses 10 minutes/)).toBeVisible();
  // Going back from the zones themselves does drop the picks: on return the button offers all
  // zones, as it does when none is picked.
  await button(page, 'Back').click();
  await button(page, 'Water now').click();
  await expect(button(page, 'Water all zones')).toBeVisible();
});

test('a mouse turns the wheel as soon as it opens, and the keys go on from there', async ({ app }) => {
  const page = await openZones(app);
  await button(page, 'Zone 3: Roses').click();
  const wheel = dialog(page).getByRole('slider');
  const { x, y, width } = (await wheel.boundingBox()) ?? { x: 0, y: 0, width: 0 };
  // Half the width serves as the middle in both directions, which takes the wheel to be square. At
  // a width of 300 the middle is at 150 and the pointer travels 126 away from it.
  const [middle, radius] = [width / 2, 0.42 * width];
  await page.mouse.move(x + middle + radius, y + middle);
  await page.mouse.down();
  // Drags from the right edge to the bottom, since y grows downwards. The bottom is half a turn
  // from the top, which matches the 30 minutes expected below.
  await page.mouse.move(x + middle, y + middle + radius, { steps: 5 });
  await page.mouse.up();
  await expect(wheel).toHaveAttribute('aria-valuetext', '30 minutes');
  // Goes to whatever has the focus, so it only counts up to 31 if the drag has left the focus on
  // the wheel.
  await page.keyboard.press('ArrowUp');
  await expect(wheel).toHaveAttribute('aria-valuetext', '31 minutes');
});

test('with no zone picked, one press waters them all; no time at all waters nothing', async ({ app }) => {
  const page = await openZones(app);
  await button(page, 'Water all zones').click();
  const dial = dialog(page).getByRole('slider');
  // Takes the time down to nothing, where the button has to be disabled. Seven presses up from
  // there give each of the six zones 7 minutes.
  await dial.press('PageDown');
  await expect(button(page, 'Water 6 zones')).toBeDisabled();
  for (let minute = 0; minute < 7; minute++) await dial.press('ArrowUp');
  await button(page, 'Water 6 zones').click();
  await expect(page.getByTestId('zone')).toHaveText('Zone 1: Front lawn');
  expect(lastAsked(app)).toEqual([1, 2, 3, 4, 5, 6].map(station => ({ station, run_time: 7 })));
});

test('a program runs at once: one, all of them in turn, or one that only the app keeps', async ({ app }) => {
  const { page } = app;
  const soak = [1, 2, 3, 4, 5, 6].map(station => ({ station, run_time: 5 }));
  // A program on the timer is asked for by its letter, and all of them by their letters in a row.
  // The one that only the app keeps is sent as stations with minutes, and so runs under the name
  // 'Manual watering'.
  for (const [choice, asked, name] of [
    [/Flowers and herbs/, 'b', 'Flowers and herbs'],
    [/All/, 'abc', 'Lawns'],
    [/Quick soak/, soak, 'Manual watering'],
  ] as const) {
    await app.openAs('demo@tavlo.test', `home.manual-watering-multiple-stations?device_id=${front}`);
    await button(page, 'Programs').click();
    await dialog(page).getByRole('button', { name: choice }).click();
    await expect(page.getByTestId('program-name')).toHaveText(name);
    expect(lastAsked(app)).toEqual(asked);
  }
});

test('a program without zones can not be run', async ({ app }) => {
  const { page, simulator } = app;
  simulator.tables.sprinkler_timer_programs.merge('front_garden_b', { run_times: [] });
  await app.openAs('demo@tavlo.test', `home.manual-watering-multiple-stations?device_id=${front}`);
  await button(page, 'Programs').click();
  await expect(dialog(page).getByRole('button', { name: /Flowers and herbs/ })).toBeDisabled();
  await dialog(page).getByRole('button', { name: /All/ }).click();
  await expect(page.getByTestId('program-name')).toHaveText('Lawns');
  // Program b has no run times left, so 'All' skips it and asks for 'ac' instead of 'abc'.
  expect(lastAsked(app)).toBe('ac');
});

test('a silent device is told in plain words, and what was picked can be tried again', async ({ app }) => {
  const { simulator } = app;
  const page = await openZones(app);
  const { mac } = simulator.device(front);
  walkAway(app);
  simulator.faults.add({ device: mac, fault: 'silent' });
  await pick(page, 'Zone 3: Roses');
  // From here the page's timers move only when the story says so. The command is still unanswered
  // after 24 seconds, and after 31 in total the page has given up.
  await page.clock.install();
  await button(page, 'Water 1 zone, 10 minutes').click();
  await expect(dialog(page)).toContainText('Turning the water on');

  // Another timer that begins to water at that moment confirms nothing.
  simulator
    .device('back_garden')
    .say({ event: 'change_mode', mode: 'manual', stations: [{ station: 1, run_time: 5 }] });
  await app.passPhoneTime(24_000);
  await expect(dialog(page)).toContainText('Turning the water on');
  await app.passPhoneTime(7_000);
  await expect(dialog(page)).toContainText('Front garden isn’t answering');
  // Lets the page's time flow by itself again, which the second attempt needs to get to its
  // answer.
  await page.clock.resume();

  simulator.faults.clear();
  await button(page, 'Try again').click();
  await expect(page.getByTestId('zone')).toHaveText('Zone 3: Roses');
});

test('whoever leaves while the device is slow to answer stays where they went, and the water runs', async ({
  app,
}) => {
  const { simulator } = app;
  const page = await openZones(app);
  simulator.faults.add({ device: simulator.device(front).mac, fault: 'answersLate', ms: 1_500 });
  await pick(page, 'Zone 3: Roses');
  await button(page, 'Water 1 zone, 10 minutes').click();
  await page.keyboard.press('Escape');
  await page.keyboard.press('Escape');
  await page.getByRole('tab', { name: 'Account' }).click();
  await expect.poll(() => atDevice(app)?.station).toBe(3);
  // That the page does not jump to the running zone can't be awaited, so the story gives the late
  // answer another 1.5 seconds to arrive and then looks where the page is.
  await page.waitForTimeout(1_500);
  await expect(page.getByText('Watering history')).toBeVisible();
  await page.getByRole('tab', { name: 'Home' }).click();
  await expect(page.getByTestId('zone')).toHaveText('Zone 3: Roses');
});
