/*
 * Checks what guests may do with somebody else's timer, and what happens when that right changes
 * while they use it. The stories change the grants in the simulator's tables, or through the
 * owner's own app, and then look at the guest's screens. Where a refusal must not depend on the
 * app, they ask the cloud directly, or read the state of the simulated timer to see whether water
 * runs. Rights usually change after the guest's screen has opened, since what the app still
 * believes is the point.
 */
import { App, expect, show, test } from './fixtures';
import { exactButton as button, dialog } from './screen';
import { person } from '@simulator/testing';

const front = 'front_garden';

test.use({ garden: 'home' });

test('a guest waters a shared garden until its owner ends that, in the midst of a run', async ({
  app,
  browser,
}) => {
  const { page, simulator } = app;
  const device = simulator.device(front);
  await app.openAs('demo@tavlo.test', `my-tavlo.device-detail.device-sharing?id=${front}`);
  await button(page, 'Add a guest').click();
  await button(page, 'Make a code').click();
  // The button's name begins with the code, six hexadecimal digits, and may go on after it. Only
  // those six are kept.
  const code = (await button(page, /^[0-9A-F]{6}/).innerText()).slice(0, 6);
  await button(page, 'Back').click();
  await expect(button(page, new RegExp(`^${code}`))).toContainText('Not used yet');

  // A context has its own storage, so owner and guest are logged in side by side. Both apps talk
  // to the same simulator, which is how one sees what the other does.
  const context = await browser.newContext();
  const guest = new App(await context.newPage(), simulator);
  const theirs = guest.page;
  await guest.openAs('new@tavlo.test', 'onboarding.getting-started');
  await button(theirs, 'Someone gave me a code').click();
  const field = theirs.getByLabel('Code', { exact: true });
  // Z is no hexadecimal digit, so this can't happen to be the code just made.
  await field.fill('ZZZZZZ');
  await button(theirs, 'Add the device').click();
  await expect(theirs.getByRole('alert')).toContainText('doesn’t work');
  // Codes are shown in capitals; typed in small letters they have to work as well.
  await field.fill(code.toLowerCase());
  await button(theirs, 'Add the device').click();
  await expect(theirs.getByRole('heading', { name: 'Front garden' })).toBeVisible();

  await button(theirs, 'Water now').click();
  await button(theirs, 'Zone 3: Roses').click();
  await button(theirs, 'More zones').click();
  await button(theirs, /^Water 1 zone/).click();
  await expect(button(theirs, 'Stop')).toBeVisible();
  // Asks the timer itself: the Stop button alone would only show what the guest's app believes.
  // The run must be under way before the access ends.
  await expect.poll(() => device.state.run).toBeDefined();

  // Who waits for a guest sees them come.
  await button(page, 'Remove Sam Young').click();
  await button(page, 'End access').click();
  await expect(page.getByText('Sam Young', { exact: true })).toBeHidden();
  // Beside the timer they could still stop the water, as by its button.
  simulator.faults.add({ device: device.mac, fault: 'outOfReach' });
  await button(theirs, 'Stop').click();
  // The guest's app has to find out by itself that the timer is gone, which may take far longer
  // than an ordinary check waits.
  await expect(dialog(theirs)).toContainText('Front garden is gone', { timeout: 45_000 });
  expect(device.state.run, 'the water is its owner’s').toBeDefined();
  // The story opened this context itself, so it closes it too.
  await context.close();
});

test('a guest sees and gets nothing but what the owner chose', async ({ app }) => {
  const { page, simulator } = app;
  const { device_authorizations: access, devices } = simulator.tables;
  const abilities = { control_device: true, manage_users: true };
  // A code that nobody has used yet. The guest must not find it on the screen or in the cloud's
  // answers, since whoever holds it could claim these rights.
  access.put({ id: 'waits', device_id: front, authorization_code: 'ABC123', abilities });
  await app.openAs('kim@tavlo.test', `my-tavlo.device-detail?id=${front}`);
  await expect(button(page, 'Give up my access')).toBeVisible();
  await button(page, 'Sharing').click();
  await expect(page.getByText('Front garden belongs to Robin Green.')).toBeVisible();
  await expect(page.getByText(/Managers|Guests|ABC123|Toni Wells/)).toHaveCount(0);
  // Opened by its path, as no button leads there for a guest: hiding the button isn't enough, the
  // screen itself has to refuse.
  await app.open(`my-tavlo.device-detail.device-sharing.grant-access?device-id=${front}&level=manager`);
  await expect(page.getByText('You can’t share this device')).toBeVisible();

  // Speaks to the cloud as the guest but without the app, so that the refusals below are the
  // cloud's own.
  const { ask, connect } = person(simulator, 'kim@tavlo.test');
  const { answer } = await ask(`GET device_authorizations?device_id=${front}`);
  expect(JSON.stringify(answer)).not.toContain('ABC123');
  const device_authorization = { device_id: front, abilities };
  // Each entry is a request with an optional body. They try to grant rights, widen the guest's
  // own, remove those of others, delete the shared timer, and read or change things of a timer
  // that isn't shared.
  const wishes = [
    ['POST device_authorizations', { device_authorization }],
    [`PUT device_authorizations/${front}_neighbour`, { device_authorization }],
    [`DELETE device_authorizations/${front}_keeper`],
    [`DELETE device_authorizations/${front}_demo`],
    ['GET device_authorizations/waits'],
    [`DELETE devices/${front}`],
    ['GET devices/back_garden'],
    ['PUT devices/back_garden', { device: { name: 'Mine' } }],
    ['GET sprinkler_timer_programs/back_garden_a'],
    ['GET meshes/garden_mesh'],
    ['GET network_topologies/garden_network'],
  ] as const;
  // Taken before the requests and compared as text afterwards, so both places have to list the
  // same fields in the same order. A refusal that still changed something would show up there.
  const before = JSON.stringify([
    access.all,
    devices.all.map(({ id, name, user_id }) => [id, name, user_id]),
  ]);
  for (const [request, body] of wishes) {
    const { status } = await ask(request, body);
    // The request stands on both sides so that a failure names it: an answer of 200 would give the
    // request with false instead of true. Either status counts as a refusal.
    expect([request, [403, 404].includes(status)]).toEqual([request, true]);
  }
  const { send, frames } = await connect();
  send({
    event: 'change_mode',
    mode: 'manual',
    device_id: 'back_garden',
    stations: [{ station: 1, run_time: 9 }],
  });
  // Messages on one socket arrive in order. An answer about the timer that the guest may see
  // therefore shows that the forbidden one before it has been received, and the check for no run
  // isn't made too early.
  send({ event: 'get_device_status_info', device_id: front });
  await expect.poll(() => frames.join()).toContain(front);
  expect(simulator.device('back_garden').state.run).toBeUndefined();
  expect(JSON.stringify([access.all, devices.all.map(({ id, name, user_id }) => [id, name, user_id])])).toBe(
    before,
  );
});

test('who edits a program as they lose its timer is not asked to save it', async ({ app }) => {
  const { page, simulator } = app;
  await app.openAs('kim@tavlo.test', 'programs.core', front);
  await button(page, /^A\b/).click();
  await button(page, 'Edit').click();
  // Leaves an unsaved change, which would normally be a reason to ask before the screen closes.
  await page.getByRole('textbox', { name: 'Name' }).fill('My lawns');
  simulator.tables.device_authorizations.remove(`${front}_neighbour`);
  // Hiding and showing the page makes the app look at the cloud again, where the grant is now
  // missing.
  await show(page, 'hidden');
  await show(page, 'visible');
  await expect(dialog(page)).toContainText('Front garden is gone');
  await dialog(page).getByRole('button', { name: 'OK' }).click();
  await expect(button(page, 'Add a timer')).toBeVisible();
  // No second dialog may follow the first: a program of a lost timer can't be saved, so asking
  // about it would be pointless.
  await expect(dialog(page)).toBeHidden();

  // Nor are they warned as they log out.
  await page.getByRole('tab', { name: 'Account' }).click();
  await button(page, 'Profile').click();
  await button(page, 'Log out').click();
  // The ordinary question on logging out. A leftover edit would bring up a warning about unsaved
  // changes in its place.
  await expect(dialog(page)).toContainText('Your timers keep watering as planned');
});

test('who is let go as they test a zone reads why they see another home', async ({ app }) => {
  const { page, simulator } = app;
  await app.openAs('kim@tavlo.test', `zones.zone-details?device_id=${front}&station=1`, front);
  await button(page, 'Test').click();
  // With the timer out of reach there is no way around the cloud, which no longer grants the
  // right. Both changes come after the dialog has opened, so the app still offers the water when
  // it is pressed.
  simulator.faults.add({ device: simulator.device(front).mac, fault: 'outOfReach' });
  simulator.tables.device_authorizations.remove(`${front}_neighbour`);
  await dialog(page).getByRole('button', { name: 'Water now' }).click();
  await expect(dialog(page)).toContainText('Front garden is gone');
  // The message alone isn't enough: the timer must not have started.
  expect(simulator.device(front).state.run).toBeUndefined();
});

test('a guest of whose rights the cloud says nothing is not told that they may only look', async ({
  app,
}) => {
  const { page, simulator } = app;
  // The cloud fails on the rights alone, while the rest still loads. Not knowing them is different
  // from knowing that they are missing, and the app must not claim the latter.
  const heal = simulator.faults.add({
    path: '/api/device_authorizations*',
    fault: 'answers',
    status: 503,
    body: {},
  });
  await app.openAs('kim@tavlo.test', 'home.core', front);
  const again = button(page, 'This hasn’t loaded yet. Tap to try again.');
  await expect(again).toBeEnabled();
  // Checked only after the button to try again is there, as the text would be missing from a
  // screen that is still loading too.
  await expect(page.getByText(/but not control it/)).toHaveCount(0);
  heal();
  await again.click();
  await expect(button(page, 'Water now')).toBeVisible();
});

test('who may only look sees how a device is set, is offered nothing else, and can stop its water', async ({
  app,
}) => {
  const { page, simulator } = app;
  const timer = simulator.device(front);
  // Installed before the app opens, so that its timers run on the clock that the story moves
  // forward.
  await page.clock.install();
  await app.openAs('kim@tavlo.test', 'home.core', front);
  await expect(button(page, 'Water now')).toBeVisible();
  // Their right ends while they look at home.
  simulator.tables.device_authorizations.merge(`${front}_neighbour`, {
    abilities: { control_device: false },
  });
  // What the cloud has told before counts for half a minute.
  await app.passPhoneTime(31_000);
  // The button is still there, since the app hasn't asked again. Confirming the delay is what
  // brings out that the right has ended, and after that both buttons go away.
  await button(page, 'Rain delay').click();
  await dialog(page).getByRole('button', { name: 'OK' }).click();
  await expect(dialog(page)).toContainText('You can see Front garden, but not control it');
  await dialog(page).getByRole('button', { name: 'OK' }).click();
  await expect(page.getByRole('button', { name: /Water now|Rain delay/ })).toHaveCount(0);
  // A timer that has never had a delay may lack the field, which counts as none.
  expect(timer.state.status.rain_delay ?? 0).toBe(0);

  await app.open('programs.core');
  await expect(page.getByRole('switch', { name: 'Lawns' })).toBeDisabled();
  await button(page, /^A\b/).click();
  await expect(page.getByRole('textbox', { name: 'Name' })).not.toBeEditable();
  // The start time stays readable although the fields are locked: people may look, but not change.
  await expect(page.getByRole('main').getByText('5:30 AM')).toBeVisible();
  await expect(page.getByRole('button', { name: /Save|Delete|Add/ })).toHaveCount(0);
  await app.open(`zones.zone-details?device_id=${front}&station=1`);
  await expect(page.getByText('Soil moisture')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Test' })).toHaveCount(0);
  await app.open(`my-tavlo.device-detail?id=${front}`);
  await expect(page.getByText('Winter break')).toBeVisible();
  await expect(page.getByRole('switch', { name: 'Lights' })).toBeDisabled();
  await expect(page.getByText('Wi-Fi', { exact: true })).toHaveCount(0);

  // Set before the run starts, so that it is still going when Stop is pressed and doesn't end by
  // itself first.
  simulator.clock.speed = 1;
  // Given to the timer directly, as this guest can't start water from the app. Stopping it has to
  // work all the same.
  timer.obey({ event: 'change_mode', mode: 'manual', stations: [{ station: 2, run_time: 20 }] });
  await app.open('home.core');
  await button(page, 'Stop').click();
  await expect.poll(() => timer.state.run, { timeout: 20_000 }).toBeUndefined();
});

test('who may only look at a zone is not asked to measure or correct it', async ({ app }) => {
  const { page, simulator } = app;
  const { device_authorizations: access } = simulator.tables;
  // A copy of this grant gets its own id, another timer and no right to control. The original
  // stays as it is, so the same person has full rights on one timer and may only look at the
  // other.
  const theirs = access.find(`${front}_neighbour`)!;
  access.put({ ...theirs, id: 'looks', device_id: 'back_garden', abilities: { control_device: false } });
  await app.openAs('kim@tavlo.test', 'zones.zone-details?device_id=back_garden&station=2', 'back_garden');
  // What the zone shows has to be there first; otherwise the counts of zero below would also pass
  // on an empty screen.
  await expect(page.getByText('Water flow')).toBeVisible();
  await expect(page.getByLabel(/^Soil moisture/)).toBeVisible();
  await expect(page.getByText(/^Measure/)).toHaveCount(0);
  await expect(page.getByLabel(/Tap to correct it/)).toHaveCount(0);
});
