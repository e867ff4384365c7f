/*
 * Takes new devices through set-up to the choice between smart watering and programs, then answers
 * in different ways and checks what the cloud keeps. `setUp` does the shared way there and returns
 * the simulated device, which `recordOf` and `groundOf` use to find its records. Two of the tests
 * compare zones and ground figures exactly as answered, one question by one or for all zones at
 * once; the third goes back and gives smart watering up.
 */
import { type App, expect, test } from './fixtures';
import { button, press, question, until } from './screen';
import { enterPassword, recordOf } from './new-device';
import type { SimulatedDevice } from '@simulator/devices/device';
import { unbox } from '@simulator/devices/boxes';

/**
 * What differs between the two ways in: `before` holds the answers between the kind of device and
 * 'Yes, it’s on', and `found` is the button that follows 'We found it'.
 */
const models = {
  rk42: { kind: 'Outdoor timer', before: [], found: 'Yes, this is mine' },
  jnv: { kind: 'Controller', before: ['No'], found: 'With Wi-Fi' },
} as const;

/** A new device is online and has its place and six zones; people come to what smart watering asks. */
async function setUp(app: App, model: keyof typeof models): Promise<SimulatedDevice> {
  const { page, simulator } = app;
  const { kind, before, found } = models[model];
  const device = unbox(simulator, model);
  // Installed before the app opens, so that its timers run on the test's clock from the start.
  await page.clock.install();
  await app.openAs('new@tavlo.test', 'onboarding.core');
  for (const name of [kind, ...before, 'Yes, it’s on']) await button(page, name).click();
  await until(app, 'We found it');
  await button(page, found).click();
  await until(app, 'Which Wi-Fi should it use?');
  await enterPassword(app);
  await until(app, 'What do you want to call it?');
  await button(page, 'Next').click();
  await until(app, 'Where’s your garden?');
  await page.getByRole('textbox', { name: 'Postal code' }).fill('93101');
  await button(page, 'Next').click();
  await until(app, 'Which numbers have a wire?');
  // The word boundaries in the pattern keep station 1 from matching a label with 12. If several
  // boxes still match, the first is taken.
  for (const station of [1, 2, 3, 4, 5, 6]) {
    await page
      .getByRole('checkbox', { name: new RegExp(`\\b${station}\\b`) })
      .first()
      .click();
  }
  await button(page, 'Next').click();
  // What is asked of its zones before can wait.
  await until(app, 'How do you want to water?', {
    meanwhile: async () => {
      // These are the answers that pass over a question. A click that does not get through within
      // 100 ms is dropped without failing the test, so the waiting goes on.
      const goOn = button(page, /^(?:No|Next|No flow meters)$/);
      // A dialog may lie above it: that goes only with time.
      if (await goOn.isVisible()) await goOn.click({ timeout: 100 }).catch(() => {});
    },
  });
  return device;
}

/** What the cloud knows of each zone's ground, by station. */
const groundOf = (app: App, device: SimulatedDevice) =>
  app.simulator.tables.landscape_descriptions.all
    .filter(({ device_id }) => device_id === recordOf(app, device)?.id)
    .toSorted((one, other) => (one.station ?? 0) - (other.station ?? 0));

/**
 * The ground figures expected for each soil. They are spread over `lawn`, which holds what follows
 * from plants, sprinkler and sunlight, so only these three differ between zones.
 */
const loam = { infiltration_rate: 0.35, field_capacity: 0.28, permanent_wilting_point: 0.12 };
const clay = { infiltration_rate: 0.1, field_capacity: 0.4, permanent_wilting_point: 0.25 };
const lawn = { root_depth: 6, plant_factor: 0.8, application_rate: 1.5, efficiency: 0.75, micro_climate: 1 };

test('two dozen presses, and smart watering looks after six zones; two of them turn out to lie on clay', async ({
  app,
}) => {
  const { page, simulator } = app;
  const device = await setUp(app, 'rk42');
  // `press` returns a count, which is added up only on the straight way through. The steps named
  // up to the last question come to 21; corrections made afterwards are not counted.
  let presses = await press(page, 'Smart watering', 'Next');
  presses += await press(page, ['radio', /^Loam/], 'Next', ['radio', /^Cool-season/], 'Next');
  presses += await press(page, ['radio', /^Spray/], 'Next', 'Next', ['radio', /^Mostly sunny/], 'Next');
  presses += await press(page, 'Next', ['radio', /^Mostly flat/], 'Next', 'Skip');
  presses += await press(page, 'Use this for the other zones');
  // Zones 2 to 6 take over the answers of zone 1 and need one press each.
  for (const station of [2, 3, 4, 5, 6]) {
    await question(page, `Is this right for Zone ${station}?`);
    presses += await press(page, 'Next');
  }
  await question(page, 'Are there times you can’t water?');
  expect(presses).toBeLessThan(25);

  // Back goes through the zones in reverse: zone 6 first, then zone 5, where the soil is changed.
  for (const station of [6, 5]) {
    await press(page, 'Back');
    await question(page, `Is this right for Zone ${station}?`);
  }
  await press(page, ['button', /^Soil/], ['radio', /^Clay\. /], 'Done', 'Back', 'Back');
  await question(page, 'Is this right for Zone 3?');
  // After the change to zone 3 a single Next leads to the question about times. Zones 4 to 6 are
  // not asked about again.
  await press(page, ['button', /^Soil/], ['radio', /^Clay\. /], 'Done', 'Next');
  await question(page, 'Are there times you can’t water?');
  await press(page, 'Next');
  await until(app, 'Everything is set up');

  // Position 0 is zone 1, so clay at positions 2 and 4 means zones 3 and 5, the two corrected
  // above.
  const soils = ['loam', 'loam', 'clay', 'loam', 'clay', 'loam'];
  expect(recordOf(app, device)?.zones).toEqual(
    soils.map((soil_type, index) => ({
      station: index + 1,
      soil_type,
      landscape_type: 'cool_season_turf',
      sprinkler_type: 'spray',
      sun_shade: 'mostly_sunny',
      slope_grade: 0,
      smart_watering_enabled: true,
      // Who went on from the drawing agreed to it. Other zones have areas of their own.
      ...(index === 0 && { geometry: { type: 'circle', radius: 15 } }),
    })),
  );
  expect(groundOf(app, device)).toMatchObject(
    soils.map(soil => ({ ...lawn, ...(soil === 'clay' ? clay : loam), rainfall_efficiency: 0.8 })),
  );
  // Two weeks pass day by day, not in one leap.
  for (let day = 0; day < 14; day += 1) simulator.clock.advance(24 * 60 * 60_000);
  const runs = simulator.tables.watering_events.all
    .filter(({ device_id }) => device_id === recordOf(app, device)?.id)
    .flatMap(({ irrigation = [] }) => irrigation);
  // Joins program and station, so program e on zone 3 gives 'e3'. The set ignores repeats: each of
  // the six zones must have been watered at least once, and by no other program.
  expect(new Set(runs.map(({ station, program }) => `${program}${station}`))).toEqual(
    new Set(['e1', 'e2', 'e3', 'e4', 'e5', 'e6']),
  );
});

test('a controller is asked about all zones at once, and one can be left out', async ({ app }) => {
  const { page } = app;
  const device = await setUp(app, 'jnv');
  // The space after the number keeps zone 1 from matching a label that begins with 10.
  const five = [1, 2, 3, 4, 5].map(station => ['checkbox', new RegExp(`^${station} `)] as const);
  await press(page, 'Smart watering', ['checkbox', /^Loam/], ['checkbox', /^Clay\. /], 'Next');
  await question(page, 'Which zones have loam?');
  await press(page, ...five.slice(0, 2), 'Next');
  await question(page, 'Which zones have clay?');
  // Zones 3 to 5 get clay and 1 and 2 had loam, so zone 6 is left without a soil and is asked
  // about next.
  await press(page, ...five.slice(2), 'Next');
  await question(page, 'What soil is in these zones?');
  await expect(page.getByText('Zone 6', { exact: true }).filter({ visible: true })).toBeVisible();
  // Zone 2 lies on clay after all, and no zone on loam but the first.
  await press(page, 'Choose now', 'Next', 'Next', five[1] ?? '', 'Next', 'Skip this');
  // Each round gives one type to the same five zones and skips zone 6 again.
  for (const type of [/^Cool-season/, /^Spray/, /^Mostly sunny/, /^Most rain/, /^Sloped/]) {
    await press(page, ['checkbox', type], 'Next', ...five, 'Next', 'Skip this');
  }
  await question(page, 'Are there times you can’t water?');
  const refused = { path: '/api/devices/*', method: 'PUT', fault: 'answers', status: 503 } as const;
  // The last step is refused, so people must be offered another try with their answers kept. The
  // retry below succeeds without any question being answered again.
  app.simulator.faults.add(refused);
  await press(page, 'Next');
  await expect(button(page, 'Try again')).toBeVisible();
  app.simulator.faults.clear();
  await press(page, 'Try again');
  await until(app, 'Everything is set up');
  await expect(page.getByText('No program waters zone 6').filter({ visible: true })).toBeVisible();

  const told = {
    landscape_type: 'cool_season_turf',
    sprinkler_type: 'spray',
    sun_shade: 'mostly_sunny',
    rainfall_type: 'most-rain',
    slope_type: 'sloped',
    slope_grade: 8,
    smart_watering_enabled: true,
  };
  const soils = ['loam', 'clay', 'clay', 'clay', 'clay'];
  // The comparison is exact: zone 6 carries nothing but the switched-off flag, not even an empty
  // soil.
  expect(recordOf(app, device)?.zones).toEqual([
    ...soils.map((soil_type, index) => ({ station: index + 1, soil_type, ...told })),
    { station: 6, smart_watering_enabled: false },
  ]);
  expect(groundOf(app, device).slice(0, 5)).toMatchObject(
    soils.map(soil => ({ ...lawn, ...(soil === 'clay' ? clay : loam), rainfall_efficiency: 0.8 })),
  );
});

test('who prefers programs after all gets no smart watering', async ({ app }) => {
  const { page } = app;
  const device = await setUp(app, 'rk42');
  await press(page, 'Smart watering', 'Choose none');
  await expect(button(page, 'Choose at least one zone')).toBeDisabled();
  await press(page, ['checkbox', /^1 /], 'Next', ['radio', /^Loam/]);
  // Inside this loop `question` is the counter and hides the imported helper of that name, which
  // the line after the loop uses again.
  for (let question = 0; question < 8; question += 1) await press(page, /^(?:Next|Skip)$/);
  await question(page, 'Are there times you can’t water?');
  // Smart watering must really have been on in the cloud first; otherwise the false values at the
  // end would prove nothing.
  await expect.poll(() => recordOf(app, device)?.zones?.[0]?.smart_watering_enabled).toBe(true);
  // Ten steps lead back to the first choice: one for 'Smart watering', one for the list of zones,
  // and eight from the loop above.
  for (let screen = 0; screen < 10; screen += 1) await press(page, 'Back');
  await press(page, 'Your own programs');
  await until(app, 'Everything is set up');
  expect(recordOf(app, device)?.zones?.map(zone => zone.smart_watering_enabled)).toEqual(
    Array.from({ length: 6 }, () => false),
  );
});
