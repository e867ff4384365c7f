/*
 * Follows what people do with single zones: name, photograph, remove, test and measure them, and
 * hand them over to smart watering. Stories shape the front or back garden in the simulator's
 * tables, go in by the 'Zones' tab or straight to a route, and compare the page with the rows, the
 * requests and the events heard on the sockets. Two clocks matter here, the simulator's and the
 * page's. Where a story steers both, they start at the same time and are moved by the same amount,
 * or page and device would disagree about a run.
 */
import { exactButton as button, walkAway } from './screen';
import { expect, test } from './fixtures';
import type { Page } from '@playwright/test';

const demo = 'demo@tavlo.test';
/**
 * Found by station number, not by place in the list, so it still fits after another zone is
 * removed.
 */
const card = (page: Page, station: number) => page.getByTestId(`ZoneCard-${station}`);

test('a zone goes with all that belongs to it, or not at all', async ({ app }) => {
  const { page, simulator } = app;
  // Turns each program into the string of its stations, so run times for stations 1 and 2 read
  // '12'. It is called again for each check, as the rows change in between.
  const programs = () =>
    simulator.tables.sprinkler_timer_programs.all
      .filter(({ device_id: id }) => id === 'front_garden')
      .map(({ run_times = [] }) => run_times.map(({ station }) => station).join(''));
  const { devices } = simulator.tables;
  const zones = () => devices.find('front_garden')?.zones ?? [];
  const stations = () => zones().map(zone => zone.station);
  // Programs that were made with the timer's buttons water stations that have no zone in the app.
  devices.merge('front_garden', { zones: zones().filter(({ station }) => ![1, 6].includes(station)) });
  await app.openAs(demo);
  await page.getByRole('tab', { name: 'Zones' }).click();
  await expect(card(page, 2)).toContainText('Soil moisture');

  const path = '/api/devices/front_garden';
  // Fails a single time, so 'Try again' gets through without the fault being lifted. Only PUT is
  // hit, which lets the screen load as usual.
  simulator.faults.add({ path, method: 'PUT', fault: 'answers', status: 500, times: 1 });
  await button(page, 'Edit').click();
  await button(page, 'Remove 2. Side lawn').click();
  await button(page, 'Delete').click();
  await button(page, 'Save').click();
  await expect(page.getByRole('dialog')).toContainText('save');
  // After the failed save both must be as before. Programs that had already lost station 2 while
  // the device kept the zone would show up here.
  expect([stations(), programs()]).toEqual([
    [2, 3, 4, 5],
    ['12', '34', '56', '123456'],
  ]);

  await button(page, 'Try again').click();
  await expect(button(page, 'Edit')).toBeVisible();
  await expect(card(page, 2)).toHaveCount(0);
  const widths = await Promise.all(
    [4, 5].map(async station => (await card(page, station).boundingBox())?.width),
  );
  expect(widths[0]).toBe(widths[1]);
  // Only station 2 is gone: '12' has become '1' and '123456' has become '13456'. Stations 1 and 6
  // stay in the programs although they have no zone, so cleaning up must not go by the list of
  // zones.
  expect([stations(), programs()]).toEqual([
    [3, 4, 5],
    ['1', '34', '56', '13456'],
  ]);
});

test('a new owner names six zones and adds a photo, with one request for each change', async ({ app }) => {
  const { page, simulator } = app;
  const before = simulator.tables.devices.find('front_garden')?.zones ?? [];
  // Leaves nothing but the station numbers, so that the names checked at the end can only come
  // from what is typed here.
  const bare = before.map(({ station }) => ({ station }));
  simulator.tables.devices.merge('front_garden', { zones: bare });
  const zones = () => simulator.tables.devices.find('front_garden')?.zones ?? [];
  // Counts each PUT to the simulator, whatever its path, so a needless save elsewhere would show
  // as well.
  const changes = () => simulator.requests.filter(({ method }) => method === 'PUT').length;
  await app.openAs(demo);
  await page.getByRole('tab', { name: 'Zones' }).click();

  const names = ['Front lawn', 'Side lawn', 'Roses', 'Herb bed', 'Hedge', 'Porch pots'];
  for (const [index, name] of names.entries()) {
    await card(page, index + 1).click();
    // `last` takes the final match in the page, since screens opened earlier can still be in it
    // underneath.
    await page.getByTestId('edit-name').last().click();
    // Typed with a space on either side. The table must hold 'Roses' and not ' Roses ', as the
    // names are compared exactly below.
    await page.getByRole('textbox').fill(` ${name} `);
    await button(page, 'Save').click();
    // What was typed outlives a look at another screen.
    if (index === 2) {
      await page.getByText('Soil, plants, sun').last().click();
      await expect(page.getByRole('banner').last()).toContainText(name);
      await button(page, 'Back').last().click();
      await expect(page.getByTestId('edit-name').last()).toBeVisible();
    }
    await expect(page.getByTestId('edit-name').last()).toContainText(name);
    await button(page, 'Back').last().click();
    await expect(card(page, index + 1)).toContainText(name);
  }
  expect(zones()).toMatchObject(bare.map((zone, index) => ({ ...zone, name: names[index] })));
  // One for each name. The detour to the other screen in the third round must not save anything.
  expect(changes()).toBe(6);

  await card(page, 3).click();
  await button(page, 'Change the photo').click();
  // Starts listening before the click and is awaited after it. Awaited here it would block the
  // story, and begun after the click it could miss the event.
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Choose a photo').click();
  await (await chooser).setFiles('assets/splash.png');
  await expect.poll(() => zones()[2]?.image_url).toContain('http');
  await button(page, 'Back').last().click();
  await expect(card(page, 3).locator('img')).toHaveCount(1);
  await expect(card(page, 4).locator('img')).toHaveCount(0);
  // Six names and one photo.
  expect(changes()).toBe(7);
});

test('a test waters one zone, can be stopped, and the next one can begin', async ({ app }) => {
  const { page, simulator } = app;
  // Keeps the commands that start or stop water, in the order heard. A start is represented by its
  // stations, a stop by its name because it has none. The brackets around the entry matter:
  // `flatMap` removes one level, and without them a list of stations would dissolve into the
  // result.
  const heard = () =>
    simulator.sockets.heard.flatMap(({ event, stations }) =>
      event === 'change_mode' || event === 'stop_watering' ? [stations ?? event] : [],
    );
  const route = 'zones.zone-details?device_id=front_garden&station=3';
  await app.openAs(demo, route);
  // The second round shows that a stopped test leaves nothing behind that keeps the next from
  // starting.
  for (let round = 0; round < 2; round++) {
    await page.getByTestId('test').click();
    await button(page, 'Water now').click();
    // Either the full ten minutes or a little less, depending on how long the page took to show
    // them.
    await expect(page.getByTestId('stop-test')).toContainText(/Stop (10:00|9:\d\d)/);
    await page.getByTestId('stop-test').click();
    await expect(page.getByTestId('test')).toBeVisible();
  }
  const test = [{ station: 3, run_time: 10 }];
  expect(heard()).toEqual([test, 'stop_watering', test, 'stop_watering']);
});

test('the test of a zone goes on while people look at the number of its sprinklers', async ({ app }) => {
  const { page, simulator } = app;
  await app.openAs(demo, 'zones.zone-details?device_id=front_garden&station=4');
  await page.getByTestId('test').click();
  await button(page, 'Water now').click();
  await expect(page.getByTestId('stop-test')).toContainText(/Stop (10:00|9:\d\d)/);
  await page.getByText('Soil, plants, sun').last().click();
  await button(page, /^Number of sprinklers/).click();
  await expect(page.getByTestId('start-test').or(page.getByTestId('stop-test')).last()).toBeVisible();
  // Undoes the two steps into the soil screen and the number of sprinklers.
  for (let screen = 0; screen < 2; screen++) await button(page, 'Back').last().click();
  // One digit before the colon, so 'Stop 10:00' doesn't match: the countdown has to have gone on
  // during the detour.
  await expect(page.getByTestId('stop-test').last()).toContainText(/Stop \d:\d\d/);
  expect(simulator.sockets.heard.map(({ event }) => event)).not.toContain('stop_watering');
  // This step leaves the zone itself, and that does end the test. The check that no stop was heard
  // therefore has to come before it.
  await button(page, 'Back').last().click();
  await expect.poll(() => simulator.device('front_garden').state.run).toBeUndefined();
});

test('a test that the timer never confirmed can be stopped all the same', async ({ app }) => {
  const { page, simulator } = app;
  await app.openAs(demo, 'zones.zone-details?device_id=front_garden&station=3');
  await page.getByTestId('test').click();
  // Installed only once the question is open, so the screen loads in ordinary time and just the
  // wait for the timer is under control.
  await page.clock.install();
  walkAway(app);
  const speaks = simulator.faults.add({ device: simulator.device('Front garden').mac, fault: 'silent' });
  await button(page, 'Water now').click();
  await expect(page.getByRole('dialog')).toContainText('Turning the water on');
  await app.passPhoneTime(31_000);
  await expect(page.getByRole('dialog')).toContainText('isn’t answering');
  await button(page, 'OK').click();
  await app.passPhoneTime(1_000);
  // Lifts the silence only after the page has given up, so the start stays unconfirmed.
  speaks();
  await expect(page.getByTestId('test')).toBeVisible();
  // The page offers a new test and a stop side by side here. Without a confirmation the water may
  // still be running, so the stop must be sent even though the app saw no start.
  await page.getByTestId('stop-test').click();
  await expect.poll(() => simulator.sockets.heard.map(({ event }) => event)).toContain('stop_watering');
});

test('cups tell how evenly a zone is watered, also when a call comes in between', async ({ app }) => {
  const { page, simulator } = app;
  const zone = () => simulator.tables.devices.find('front_garden')?.zones?.[2];
  // Setting the property raises no event, so one is dispatched by hand. It must be configurable,
  // or the second call would throw on defining it with another value.
  const show = (value: string) =>
    page.evaluate(state => {
      Object.defineProperty(document, 'visibilityState', { configurable: true, value: state });
      document.dispatchEvent(new Event('visibilitychange'));
    }, value);
  const cup = async (presses: number) => {
    const drawing = page.getByLabel('Fill it to match your cup').last();
    // Each press adds 5 mL, so 2, 4, 6 and 8 presses fill the cups with 10, 20, 30 and 40 mL.
    for (let press = 0; press < presses; press++) await drawing.press('ArrowUp');
    await button(page, 'Done').last().click();
  };
  const route = 'zones.smart-attributes.catch-cup.catch-cup-explanation';
  await app.openAs(demo, `${route}?device_id=front_garden&station=3`);
  await page.clock.install({ time: simulator.clock.now() });
  await button(page, 'Next').click();
  await button(page, 'Water now').last().click();
  await app.passPhoneTime(2_000);
  await expect(page.getByText('is being watered')).toBeVisible();

  await show('hidden');
  // The phone hears nothing meanwhile.
  const speaks = simulator.faults.add({ device: simulator.device('Front garden').mac, fault: 'silent' });
  // 310 seconds is ten more than the five minutes of watering, so the run ends while the page is
  // hidden and the timer silent. The timer speaks again before the page is shown, and the page
  // then has to find out by itself that the water has stopped.
  simulator.clock.advance(310_000);
  await page.clock.fastForward(310_000);
  speaks();
  await show('visible');
  await app.passPhoneTime(2_000);
  await expect(page.getByText('The water ran for 5 minutes')).toBeVisible();
  await button(page, 'Next').last().click();

  for (const presses of [2, 4, 6, 8]) {
    await button(page, 'Add a cup').click();
    await cup(presses);
  }
  // A look at one cup changes nothing.
  await button(page, 'Cup 3, 30 mL').click();
  // One press would make it 35 mL, but 'Back' leaves without 'Done'. The volumes saved below still
  // have 30 in third place.
  await page.getByLabel('Fill it to match your cup').last().press('ArrowUp');
  await button(page, 'Back').last().click();
  await expect(button(page, 'Cup 4, 40 mL')).toBeVisible();
  // Nothing is saved cup by cup. The one PUT comes with the 'Next' that follows and carries
  // volumes and run time together.
  expect(simulator.requests.filter(({ method }) => method === 'PUT')).toEqual([]);

  await button(page, 'Next').last().click();
  await expect(page.getByText('1.13 in/hr')).toBeVisible();
  // The cups hold 25 mL on average and the emptiest 10 mL, and 10 / 25 is 40%.
  await expect(page.getByText('40%')).toBeVisible();
  expect(zone()).toMatchObject({ catch_cup_volumes: [10, 20, 30, 40], catch_cup_run_time: 5 });
  expect(simulator.requests.filter(({ method }) => method === 'PUT')).toHaveLength(1);
});

test('people correct how wet the soil is', async ({ app }) => {
  const { page, simulator } = app;
  const landscape = () =>
    simulator.tables.landscape_descriptions.all.find(
      one => one.device_id === 'front_garden' && one.station === 2,
    );
  await app.openAs(demo, 'zones.zone-details?device_id=front_garden&station=2');
  await page.getByTestId('soil-moisture').click();
  const gauge = page.getByRole('slider', { name: 'Soil moisture' });
  // Presses down until the gauge stands at its lowest end.
  for (let press = 0; press < 20; press++) await gauge.press('ArrowDown');
  await expect(gauge).toContainText('0%');
  await button(page, 'Back').last().click();
  await expect(page.getByTestId('soil-moisture')).toContainText('0%');
  // The bottom of the gauge is the replenishment point, not a water level of zero. Polled because
  // the page shows the new value without waiting for the row.
  await expect.poll(() => landscape()?.current_water_level).toBe(landscape()?.replenishment_point);
});

test('a zone shows what is known of it, also to who comes straight there', async ({ app }) => {
  const { page } = app;
  // The route names only the station. The garden comes from the third argument.
  await app.openAs(demo, 'zones.soil-moisture-override?station=2', 'front_garden');
  await expect(page.getByText('Side lawn', { exact: true })).toBeVisible();
  await expect(page.getByRole('slider', { name: 'Soil moisture' })).toContainText('11%');
  await app.open('zones.smart-attributes?station=2');
  await expect(button(page, /^Soil/)).toBeVisible();
});

test('a zone that smart watering looks after gets water when the soil needs it', async ({ app }) => {
  const { page, simulator } = app;
  const { devices, sprinkler_timer_programs: programs } = simulator.tables;
  // With a program left, zone 3 could have a next watering to show, and 'Not planned' would not
  // appear.
  programs.removeWhere(({ device_id }) => device_id === 'front_garden');
  const zones = devices.find('front_garden')?.zones ?? [];
  devices.merge('front_garden', {
    zones: zones.map(one => ({ ...one, smart_watering_enabled: one.station === 2 })),
  });
  await app.openAs(demo, 'zones.zone-details?device_id=front_garden&station=2');
  await expect(page.getByText('When the soil needs it')).toBeVisible();
  await app.open('zones.zone-details?device_id=front_garden&station=3');
  await expect(page.getByText('Not planned')).toBeVisible();
});

test('smart watering waters a zone by itself', async ({ app }) => {
  const { page, simulator } = app;
  await app.openAs(demo, 'zones.zone-details?device_id=front_garden&station=3');
  await page.getByRole('switch', { name: 'Smart watering' }).click();
  // Beside the switch there is the program that it has brought.
  await expect(page.getByText('Smart watering', { exact: true }).nth(1)).toBeAttached();
  // Read once, so it relies on the wait above: the program must exist before its plan can be
  // looked up.
  const smart = simulator.tables.sprinkler_timer_programs.all.find(program => program.is_smart_program);
  const { date, start_times = [] } = smart?.watering_plan?.[0] ?? {};
  // Twenty seconds into the first planned watering, so a start at 06:00 becomes 06:00:20. Without
  // a zone in the string, it is read as local time.
  await app.setTime(new Date(`${date}T${start_times[0]}:20`));
  await app.open();
  await expect(page.getByTestId('runtime')).toBeVisible();
  await expect(page.getByText('Smart watering')).toBeVisible();
  await expect(page.getByTestId('zone')).toContainText('Roses');
});

test('the flow of a zone is measured and kept with it', async ({ app }) => {
  const { page, simulator } = app;
  const zones = () => simulator.tables.devices.find('back_garden')?.zones ?? [];
  // Empties the flow of each zone, so the button can't say 'again' yet and a dash stands where the
  // flow would be.
  simulator.tables.devices.merge('back_garden', {
    zones: zones().map(zone => ({ ...zone, flow_data: {} })),
  });
  await page.clock.install({ time: simulator.clock.now() });
  await app.openAs(demo, 'zones.zone-details?device_id=back_garden&station=2', 'back_garden');
  await expect(page.getByTestId('recalibrate-flow')).not.toContainText('again');
  await expect(page.getByText('–', { exact: true }).first()).toBeVisible();
  await page.getByTestId('recalibrate-flow').click();
  // Moves both clocks second by second, so that neither gets more than one second ahead and the
  // page can follow the readings as they come.
  const pass = async (seconds: number) => {
    for (let second = 0; second < seconds; second++) {
      simulator.clock.advance(1_000);
      await app.passPhoneTime(1_000);
    }
  };
  await button(page, 'Measure').click();
  await expect(button(page, 'Stop')).toBeVisible();
  // Stopped by hand after 18 seconds, which is too little for a result. The second attempt gets 50
  // and ends without a press on 'Stop'.
  await pass(18);
  await button(page, 'Stop').click();
  await pass(3);
  await expect(page.getByText('That was too short to measure')).toBeVisible();
  await button(page, 'Measure again').last().click();
  await expect(button(page, 'Stop')).toBeVisible();
  await pass(50);
  await expect(page.getByText('This zone uses 7.4 gal/min')).toBeVisible();
  await button(page, 'Save').click();
  await expect(page.getByText('7.4 gal/min', { exact: true })).toBeVisible();
  // Zone 2 is at index 1. One decimal allows a difference below 0.05, so 7.36 would pass and 7.46
  // would not.
  await expect.poll(() => zones()[1]?.flow_data?.flow_rate_gpm).toBeCloseTo(7.4, 1);
});

test('a zone is measured though its pump starts late, home lies below and people press twice', async ({
  app,
}) => {
  const { page, simulator } = app;
  await page.clock.install({ time: simulator.clock.now() });
  await app.openAs(demo, '', 'back_garden');
  await page.getByRole('tab', { name: 'Zones' }).click();
  await card(page, 7).click();
  await page.getByTestId('recalibrate-flow').click();
  await button(page, /^Measure/)
    .last()
    .dblclick();
  await expect(button(page, 'Stop')).toBeVisible();
  // Twice the time of the measurement in the story before, to leave room for a pump that starts
  // late.
  for (let second = 0; second < 100; second++) {
    simulator.clock.advance(1_000);
    await app.passPhoneTime(1_000);
  }
  await expect(page.getByText(/This zone uses 2\.\d\sgal/)).toBeVisible();
  const starts = simulator.sockets.heard.filter(({ event }) => event === 'change_mode');
  // The double click must lead to one start only, or the zone would be set running twice.
  expect(starts).toHaveLength(1);
});

test('a program that begins closes the question about a test, and is the zone’s last watering once it ends', async ({
  app,
}) => {
  const { page, simulator } = app;
  const timer = simulator.device('front_garden');
  await app.openAs(demo, 'zones.zone-details?device_id=front_garden&station=3');
  await expect(page.getByText('Today, 6:15 AM')).toBeVisible();
  await page.getByTestId('test').click();
  await expect(page.getByRole('dialog')).toBeVisible();
  // Given to the timer directly, so the water starts without the app having asked for it while its
  // question is still open.
  timer.obey({ event: 'change_mode', mode: 'manual', stations: [{ station: 3, run_time: 10 }] });
  await expect(page.getByTestId('stop-test')).toBeVisible();
  await expect(page.getByRole('dialog')).toBeHidden();
  // Exactly the ten minutes of the run, which brings it to its end. The question closed earlier
  // must not come back with the test button.
  simulator.clock.advance(600_000);
  await expect(page.getByTestId('test')).toBeVisible();
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(page.getByText(/^Today, 10:0\d\sAM/)).toBeVisible();
});

test('a zone that doesn’t exist has nothing to answer', async ({ app }) => {
  const { page } = app;
  const soil = 'zones.smart-attributes.soil-type?device_id=front_garden';
  await app.openAs(demo, `${soil}&station=4`);
  await expect(page.getByRole('radio').first()).toBeVisible();
  // Station 4 has shown that the screen does list choices. For station 40 the heading is awaited
  // first, since a page that is still empty would have no choices either.
  await app.open(`${soil}&station=40`);
  await expect(page.getByRole('heading').first()).toBeVisible();
  await expect(page.getByRole('radio')).toHaveCount(0);
});
