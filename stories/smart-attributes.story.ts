/*
 * Drives the zone screens of one timer in a browser against a simulated cloud, and checks both
 * what people see and what the cloud's tables hold afterwards. A test opens a route with
 * `app.openAs`, answers by role and name, and then reads `inCloud`. `changes` lists the PUT
 * requests made so far, so a save too many fails a test just as a missing one does. Trouble is
 * added through `simulator.faults.add`, and calling the function it returns ends that trouble.
 */
import { type App, expect, show, test } from './fixtures';
import { exactButton as button, walkAway } from './screen';
import type { Page } from '@playwright/test';

const demo = 'demo@tavlo.test';
const timer = 'front_garden';
/**
 * Station 4 here is also the default station of `inCloud`. Change both together, or the tests look
 * at another zone than the one on the screen.
 */
const overview = `zones.smart-attributes?device_id=${timer}&station=4`;

/**
 * A name given as a string matches any part of the label, and a click fails when two radios match.
 * That is why callers write 'Clay. ' with its full stop and not just the word.
 */
const choose = (page: Page, name: string) => page.getByRole('radio', { name }).click();
const next = (page: Page) => button(page, 'Next').click();
/**
 * More than one Back button can be in the page at once, and a click on several matches would fail.
 * The last one in the document is taken.
 */
const goBack = (page: Page) => button(page, 'Back').last().click();
const heading = (page: Page, name: string) => page.getByRole('heading', { name });

/** What changed something in the cloud. */
const changes = (app: App) =>
  app
    .asked()
    .filter(request => request.startsWith('PUT'))
    .map(request => request.replace(/(descriptions)\/.*/, '$1'));
/**
 * Reads the tables anew at each call, which lets `expect.poll` repeat it until a save has arrived.
 * Both parts are undefined when nothing matches, so callers use `?.`.
 */
const inCloud = ({ simulator: { tables } }: App, station = 4) => ({
  zone: tables.devices.find(timer)?.zones?.find(zone => zone.station === station),
  landscape: tables.landscape_descriptions.all.find(
    one => one.device_id === timer && one.station === station,
  ),
});

const zone = `PUT /api/devices/${timer}`;
/**
 * Has no id at its end because `changes` cuts off what follows `descriptions`: a PUT to
 * `/api/landscape_descriptions/7` is listed as this text. The device path in `zone` keeps its id.
 */
const ground = 'PUT /api/landscape_descriptions';

test('people tell what a zone is like, and each answer is saved once', async ({ app }) => {
  const { page } = app;
  await app.openAs(demo, overview);
  await page.getByRole('switch').click();
  await expect(page.getByRole('switch')).toBeChecked();
  // The switch on the screen can turn before the request has been handled, so the cloud is polled
  // and not read once.
  await expect.poll(() => inCloud(app).zone?.smart_watering_enabled).toBe(true);

  await button(page, /^Soil/).click();
  await choose(page, 'Clay. ');
  await next(page);
  await heading(page, 'What grows in Herb bed?').waitFor();
  await choose(page, 'Trees');
  await next(page);
  await choose(page, 'Rotor');
  await next(page);
  // A turning stream has an area that can be drawn; who goes on agrees to it as it is.
  await heading(page, 'How far does the water reach?').waitFor();
  await next(page);
  await choose(page, 'Mostly shady');
  // The last answer is left with Back instead of Next, and has to be saved all the same.
  await goBack(page);

  // Waits until the overview shows the last answer. The comparison with the cloud below reads only
  // once and depends on this wait.
  await expect(button(page, /^Sunlight/)).toContainText('Mostly shady');
  expect(inCloud(app)).toMatchObject({
    zone: {
      smart_watering_enabled: true,
      soil_type: 'clay',
      landscape_type: 'trees',
      sprinkler_type: 'rotor',
      sun_shade: 'mostly_shady',
      geometry: { type: 'circle', radius: 15 },
    },
    landscape: {
      infiltration_rate: 0.1,
      field_capacity: 0.4,
      permanent_wilting_point: 0.25,
      root_depth: 24,
      plant_factor: 0.5,
      application_rate: 0.5,
      efficiency: 0.75,
      micro_climate: 0.7,
    },
  });
  // Ten requests in all. The switch and the drawn area change only the device, one PUT each; soil,
  // plants, sprinkler and sunlight each change the device and the ground, which makes four pairs.
  // Both lists are sorted because the order within a pair does not matter.
  const answers = [zone, ground];
  expect(changes(app).toSorted()).toEqual(
    [zone, zone, ...answers, ...answers, ...answers, ...answers].toSorted(),
  );
});

test('an answer that could not be saved is told, kept, and saved later', async ({ app }) => {
  const { page, simulator } = app;
  await app.openAs(demo, overview);
  await button(page, /^Soil/).click();
  // Only the ground's half of the answer fails. The PUT to the device still goes through, so the
  // two halves of one answer end differently.
  const works = simulator.faults.add({
    path: '/api/landscape_descriptions/*',
    method: 'PUT',
    fault: 'answers',
    status: 500,
  });
  await choose(page, 'Sand. ');
  await goBack(page);
  await expect(page.getByRole('dialog')).toContainText('Not saved yet');
  await button(page, 'Not now').click();

  // The overview shows the answer people gave although the cloud has refused part of it.
  await expect(button(page, /^Soil/)).toContainText('Sand');
  works();
  // Nobody presses anything to save again. Once the fault has ended, going to another screen is
  // the only step before the poll expects sand's 0.6.
  await page.evaluate("navigate('home.core')");
  await expect.poll(() => inCloud(app).landscape?.infiltration_rate).toBe(0.6);
  // The refused PUT counts too, hence the ground twice. The device appears once: the half that was
  // saved is not sent again.
  expect(changes(app).toSorted()).toEqual([zone, ground, ground].toSorted());
});

test('a drawn area goes with its sprinkler, after a question', async ({ app }) => {
  const { page } = app;
  await app.openAs(demo, overview);
  await button(page, /^Sprinkler/).click();
  await choose(page, 'Spray');
  await next(page);
  const reach = page.getByRole('slider', { name: 'Reach' });
  await reach.waitFor();
  // The dialog of the save before takes all keys until it has gone.
  await expect(page.getByRole('dialog')).toBeHidden();
  // Runs for 15, 14 and 13, so three presses of one foot each bring the reach from 15 to 12.
  for (let feet = 15; feet > 12; feet--) await reach.press('ArrowLeft');
  await goBack(page);
  await expect(button(page, /^Area it waters/)).toContainText('12 ft all around');
  expect(inCloud(app).zone?.geometry).toEqual({ type: 'circle', radius: 12 });

  await button(page, /^Sprinkler/).click();
  await choose(page, 'Rotor');
  // With an area drawn, another sprinkler is taken over only after the question is answered.
  // Cancel has to put the choice back to Spray, and Change below drops the area together with the
  // old sprinkler.
  await button(page, 'Cancel').click();
  await expect(page.getByRole('radio', { name: 'Spray' })).toBeChecked();
  await choose(page, 'Rotor');
  await button(page, 'Change').click();
  await goBack(page);
  await expect(button(page, /^Area it waters/)).toContainText('Not drawn yet');
  // The zone must have no geometry left at all; a circle of the usual size would fail here. The
  // text awaited just before makes a single read enough.
  expect(inCloud(app).zone?.geometry).toBeUndefined();
});

test('a test of the sprinklers ends with the visit', async ({ app }) => {
  const { page, simulator } = app;
  // A function, so that the poll below sees the timer's state at each try. It is undefined when
  // nothing runs.
  const run = () => simulator.device(timer).state.run;
  await app.openAs(demo, overview);
  await button(page, /^Number of sprinklers/).click();
  await page.getByTestId('start-test').click();
  await expect(page.getByTestId('stop-test')).toBeVisible();
  await page.getByRole('button', { name: 'More' }).click();
  // The visit ends without a press on `stop-test`. Leaving alone has to stop the water and also
  // save the number that More has raised to 1.
  await button(page, 'Done').click();
  await expect.poll(run).toBeUndefined();
  await expect.poll(() => inCloud(app).zone?.num_sprinklers).toBe(1);
});

test('half a time without water is not saved', async ({ app }) => {
  const { page, simulator } = app;
  const restrictions = () => simulator.tables.devices.find(timer)?.restricted_frequency;
  await app.openAs(demo, `my-tavlo.device-detail.smart-water-restrictions?device-id=${timer}`);
  await page.getByRole('switch').click();
  await button(page, /^Start time/).click();
  // Accepts the time the dialog offers. The button is looked for inside the dialog so that no
  // other Done can match.
  await page.getByRole('dialog').getByRole('button', { name: 'Done' }).click();
  await goBack(page);
  // Going back with a start but no end is answered with this dialog, and people stay where they
  // are: the next steps still find the start time to remove.
  await expect(page.getByRole('dialog')).toContainText('Set both a start time and an end time');
  await button(page, 'OK').click();
  await button(page, 'Remove Start time').click();
  await page.getByRole('radio', { name: 'Even dates' }).click();
  await goBack(page);
  await expect.poll(restrictions).toMatchObject({ type: 'even', restricted_times: [] });
  // One PUT for the whole visit: neither the switch nor the lone start time was sent by itself.
  expect(changes(app)).toEqual([zone]);
});

test('run times and the days between waterings follow what people adjust', async ({ app }) => {
  const { page } = app;
  await app.openAs(demo, overview);
  await button(page, /^Adjustments/).click();
  await button(page, 'Water longer or shorter').click();
  const minutes = page.getByLabel(/^\d+ Minutes$/);
  // Takes the number from a label such as '20 Minutes', so the test does not depend on the
  // simulator's figures: from 20, three presses must give '23 Minutes'. A missing label becomes
  // NaN and fails at the next expectation.
  const before = Number.parseInt((await minutes.getAttribute('aria-label')) ?? '', 10);
  for (let times = 0; times < 3; times++) await button(page, 'More').click();
  await expect(minutes).toHaveAccessibleName(`${before + 3} Minutes`);
  await goBack(page);
  await expect(page.getByText(`${before + 3} min`)).toBeVisible();
  // Three presses on More make one save, not three.
  expect(changes(app)).toEqual([ground]);

  const { readily_available_water: water = 0 } = inCloud(app).landscape ?? {};
  await button(page, 'Water more or less often').click();
  await page.getByRole('slider', { name: 'Plants can use up' }).press('ArrowRight');
  // One arrow press moves the slider by a hundredth. The water that plants can readily use is
  // worked out from this share, so it must grow along with it.
  await expect.poll(() => inCloud(app).landscape?.max_allowable_depletion).toBe(0.51);
  expect(inCloud(app).landscape?.readily_available_water).toBeGreaterThan(water);
  await goBack(page);
  expect(changes(app)).toEqual([ground, ground]);
});

test('who wants to know better changes the figures, and gets the usual ones back', async ({ app }) => {
  const { page } = app;
  await app.openAs(demo, overview);
  // Taken before anything is edited; the expectations further down compare with these figures.
  const usual = inCloud(app).landscape;
  await button(page, /^All the numbers/).click();
  await button(page, 'Edit').click();
  await page.getByRole('textbox', { name: 'Root depth' }).fill('9.5');
  const arrives = page.getByRole('textbox', { name: 'Reaches the roots' });
  // 7 lies below the allowed 40 to 100. The field keeps it and names the range, but it must not
  // reach the cloud.
  await arrives.fill('7');
  await arrives.blur();
  await expect(arrives).toHaveValue('7');
  await expect(page.getByText('Enter a number from 40 to 100.')).toBeVisible();
  // Who looks at another app in between has not finished yet.
  await arrives.fill('8');
  await show(page, 'hidden');
  await show(page, 'visible');
  // A number that ends in its point is still being typed, so the field must not tidy it to '85'.
  // The cloud holds the share as a fraction, 0.85.
  await arrives.fill('85.');
  await expect(arrives).toHaveValue('85.');
  await expect.poll(() => inCloud(app).landscape?.root_depth).toBe(9.5);
  // By now the valid root depth is saved while the 8 typed beside it is not: one bad field does
  // not hold back the others.
  expect(inCloud(app).landscape?.efficiency).toBe(usual?.efficiency);
  // An emptied field keeps what the zone has.
  await page.getByRole('textbox', { name: 'Water that soaks in' }).fill('');
  await goBack(page);
  await button(page, /^All the numbers/).waitFor();
  await expect
    .poll(() => inCloud(app).landscape)
    .toMatchObject({
      root_depth: 9.5,
      efficiency: 0.85,
      infiltration_rate: usual?.infiltration_rate,
    });

  // Who taps the plants that are chosen already keeps the figures.
  await button(page, /^Plants/).click();
  await page.getByRole('radio', { checked: true }).click();
  await expect(page.getByText('9.5 in').first()).toBeVisible();
  await goBack(page);

  await button(page, /^All the numbers/).click();
  await button(page, 'Reset all numbers').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Reset' }).click();
  await expect.poll(() => inCloud(app).landscape?.efficiency).toBe(0.75);
  await goBack(page);
  // Three different states need three saves: 9.5 with the old efficiency, then 0.85, then the
  // reset to 0.75. The tap on the plants already chosen therefore sent nothing.
  expect(changes(app)).toEqual([ground, ground, ground]);
});

test('who taps what is chosen before its figures have come keeps what was measured', async ({ app }) => {
  const { page, simulator } = app;
  const measured = { application_rate: 0.91 };
  // 0.91 stands for a rate measured in this garden. If the tap below were handled as a new choice,
  // the sprinkler's usual rate would replace it.
  simulator.tables.landscape_descriptions.merge(inCloud(app).landscape?.id, measured);
  const path = '/api/landscape_descriptions/*';
  // Keeps the ground's figures from loading, so the tap happens while the screen does not have
  // them.
  const comes = simulator.faults.add({ path, method: 'GET', fault: 'answers', status: 500 });
  await app.openAs(demo, overview);
  await button(page, /^Sprinkler/).click();
  await page.getByRole('radio', { checked: true }).click();
  comes();
  await goBack(page);
  await button(page, /^Sunlight/).click();
  await choose(page, 'Mostly shady');
  await goBack(page);
  // The later answer changes only its own figure, 0.7 for mostly shady, and leaves the measured
  // rate alone.
  await expect.poll(() => inCloud(app).landscape).toMatchObject({ ...measured, micro_climate: 0.7 });
});

test('a drought level cuts the water, and leads to the news of the state', async ({ app }) => {
  const { page, simulator } = app;
  // The state is stored as 'idaho', while the page in the frame is expected to say 'ID'.
  simulator.tables.devices.merge(timer, { address: { state: 'idaho' } });
  await app.openAs(demo, overview);
  await button(page, /^Drought/).click();
  await choose(page, 'Severe drought');
  await button(page, 'See how dry it is near you').click();
  await expect(page.frameLocator('iframe').getByText('in ID')).toBeVisible();
  // The first Back leaves the news and must find the level still chosen; the second returns to the
  // overview.
  await goBack(page);
  await expect(page.getByRole('radio', { name: 'Severe drought' })).toBeChecked();
  await goBack(page);
  await expect(button(page, /^Drought/)).toContainText('Severe drought · 70%');
  // The level and its effect are kept apart: `d2` on the zone, and 0.7 on the ground, shown as
  // 70%.
  expect(inCloud(app)).toMatchObject({ zone: { drought_level: 'd2' }, landscape: { drought_factor: 0.7 } });
});

test('a slow save holds people back, and lets them go one step however often they press', async ({ app }) => {
  const { page, simulator } = app;
  await app.openAs(demo, overview);
  await button(page, /^Soil/).click();
  // Added after the screen has opened and only for PUT, so nothing but the save takes three
  // seconds.
  simulator.faults.add({ path: '/api/devices/*', method: 'PUT', fault: 'answersLate', ms: 3_000 });
  await choose(page, 'Clay. ');
  await goBack(page);
  // A second Back while the save is under way. It must not count as another step, or people would
  // end up beyond the overview checked below.
  await goBack(page);
  await expect(page.getByRole('dialog')).toContainText('Saving');
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(button(page, /^Soil/)).toContainText('Clay');
  expect(changes(app).toSorted()).toEqual([zone, ground].toSorted());
});

test('smart watering says what a timer lacks, and leads there', async ({ app }) => {
  const { page, simulator } = app;
  // Takes away both the address and the position, so the timer has no place from which to tell its
  // weather.
  simulator.tables.devices.merge(timer, { address: {}, location: null });
  await app.openAs(demo, overview);
  const smart = page.getByRole('switch');
  await smart.click();
  await expect(page.getByRole('dialog')).toContainText('Where’s your garden?');
  await button(page, 'Cancel').click();
  await expect(smart).not.toBeChecked();
  // Cancelling leaves no trace: the switch is off again and no PUT was made.
  expect(changes(app)).toEqual([]);
});

test('a timer that did not confirm the test of its sprinklers can be stopped', async ({ app }) => {
  const { page, simulator } = app;
  await app.openAs(demo, overview);
  await button(page, /^Number of sprinklers/).click();
  // From here the page's time moves as the test says, so the half minute of waiting below takes no
  // real time.
  await page.clock.install();
  walkAway(app);
  const speaks = simulator.faults.add({ device: simulator.device(timer).mac, fault: 'silent' });
  await page.getByTestId('start-test').click();
  await expect(page.getByRole('dialog')).toContainText('Turning the water on');
  // 31 seconds outlast the wait for the timer's answer, and the dialog changes from turning on to
  // not answering.
  await app.passPhoneTime(31_000);
  await expect(page.getByRole('dialog')).toContainText('isn’t answering');
  await button(page, 'OK').click();
  await app.passPhoneTime(1_000);
  speaks();
  // The timer may have started without saying so. The stop button must be there although no
  // confirmation came, and the message must reach the simulator once the timer speaks again.
  await page.getByTestId('stop-test').click();
  await expect.poll(() => simulator.sockets.heard.map(({ event }) => event)).toContain('stop_watering');
});
