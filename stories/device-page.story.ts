/*
 * These stories work on the page of a single device and check that what people set there reaches
 * that device, its record in the cloud, and no other device. Often the device on the page isn't
 * the one in use on Home, so a command that went to the wrong one would be noticed. Name and place
 * are saved when people leave by Back, while modes and removal act on a press. The simulator
 * supplies both ends: its devices show what was carried out, its tables what the cloud keeps.
 * Faults and removed records play refusals, lost answers and devices that vanish.
 */
import { App, expect, show, test } from './fixtures';
import { DateTime } from 'luxon';
import type { Page } from '@playwright/test';
import type { Simulator } from '@simulator/simulator';
import { button } from './screen';
import { newNetworkKey } from '@simulator/seed/groups';
import { unbox } from '@simulator/devices/boxes';

/**
 * The exact name keeps other headings that contain the word "Device" from matching.
 */
const title = (page: Page) => page.getByRole('heading', { name: 'Device', exact: true });
const pageOf = (id: string) => `my-tavlo.device-detail?id=${id}`;

/** What the app says of itself to any device that it talks with. */
const isGreeting = (event: string) => /^(get_|set_date_time$|set_epoch_time$|sync_request$)/.test(event);

/** To whom the app has sent commands and changed records. */
const reached = ({ simulator }: App): ReadonlySet<string> =>
  new Set([
    ...simulator.sockets.heard.flatMap(({ event, device_id }) =>
      isGreeting(event) ? [] : String(device_id),
    ),
    ...simulator.requests.flatMap(({ method, path }) =>
      method === 'GET' || !path.startsWith('/api/devices') ? [] : (path.split('/')[3] ?? ''),
    ),
  ]);

/** What is set of the other devices. */
const settingsOfOthers = ({ simulator }: App, own: string) =>
  simulator.devices
    .filter(device => device !== simulator.device(own))
    .map(({ mac, state }) => [mac, state.status.run_mode, state.wifi_name, state.network_key, state.uplinks]);

/** Answers what a press has opened, or goes back from there. */
async function returnToPage(page: Page): Promise<void> {
  // Dialogs that are hidden can still be in the document, so just the visible one counts.
  const dialog = page.getByRole('dialog').filter({ visible: true });
  const isBusy = dialog.getByRole('progressbar');
  // A press can open a dialog, another page, or one after the other. So each round takes one step
  // back and then checks that the page is free, and a round that fails is followed by the next.
  await expect(async () => {
    // Work in progress may take its time; pressing a button in the middle of it would break it
    // off.
    await expect(isBusy).toBeHidden({ timeout: 30_000 });
    // The last button of a dialog is pressed, whatever it says. Back is pressed just when there is
    // no dialog and the device's own heading isn't in sight, or it would leave the page.
    if (await dialog.isVisible()) await dialog.getByRole('button').last().click({ timeout: 1_000 });
    else if (!(await title(page).isVisible())) {
      await button(page, 'Back').click({ timeout: 1_000 });
    }
    await expect(dialog).toBeHidden({ timeout: 500 });
    await expect(title(page)).toBeVisible({ timeout: 500 });
  }).toPass({ timeout: 60_000 });
}

/** These open only once the phone is linked to the device. */
const needsLink = /^(update-wifi|configure-|move-to-|accessory-)/;

/**
 * These test ids are left out of the round of presses, which has to be able to return to the page
 * after each one.
 */
const leadsAway = ['AskDeleteDevice', 'ActiveDevice', 'device-photo'];

for (const [kind, id] of [
  ['a timer', 'allotment'],
  ['a controller', 'back_garden'],
  ['a hose timer', 'greenhouse'],
  ['a hub', 'garden_hub'],
  ['a flood sensor', 'laundry'],
] as const) {
  test(`whatever people press on the page of ${kind} that is not in use reaches only that`, async ({
    app,
  }) => {
    // Each button may need several rounds of opening and going back, which adds up to far more
    // than an ordinary story.
    test.setTimeout(240_000);
    const { page, simulator } = app;
    simulator.faults.clear();
    await app.openAs('demo@tavlo.test', pageOf(id), 'front_garden');
    await expect(page.getByText('Details')).toBeVisible();
    // Mode, Wi-Fi name, network key and uplinks of all other devices are noted before the first
    // press, for the comparison at the end.
    const before = settingsOfOthers(app, id);
    const main = page.getByRole('main').filter({ visible: true }).last();
    // The new name is typed first and saved last, on leaving, so it also has to outlive all the
    // presses in between.
    await main.getByRole('textbox', { name: 'Name' }).fill('Renamed');
    const all = main.getByRole('button').or(main.getByRole('switch'));
    // The test ids are collected once. Going by position instead would slip if a press changed
    // which buttons are there.
    const names = await all.evaluateAll(found => found.map(one => one.dataset.testid ?? ''));
    for (const name of names.filter(one => !leadsAway.includes(one))) {
      // What the press before has opened may only come up now.
      await expect(async () => {
        await returnToPage(page);
        await main.getByTestId(name).last().click({ timeout: 5_000 });
      }).toPass();
      // These pages need a link to the device, so the heading going away shows that the link was
      // made and the page did open.
      if (needsLink.test(name)) await expect(title(page)).toBeHidden();
      await returnToPage(page);
    }
    const off = main.getByRole('radio', { name: 'Off' });
    // This tells whether the device offers the choice "Off" at all, not whether it is running. It
    // is read once, and devices without modes skip the steps that depend on it.
    const isOn = await off.isVisible();
    await expect(async () => {
      await returnToPage(page);
      if (isOn) await off.click({ timeout: 5_000 });
    }).toPass();
    if (isOn) await expect.poll(() => simulator.device(id).state.status.run_mode).toBe('off');
    // Leaving by Back is what saves the name, so the page has to be clear of dialogs before.
    await expect(async () => {
      await returnToPage(page);
      await button(page, 'Back').click({ timeout: 5_000 });
    }).toPass();
    await expect.poll(() => simulator.tables.devices.find(id)?.name).toBe('Renamed');
    // Counted are commands over the sockets, greetings aside, and requests to /api/devices other
    // than GET. The fourth piece of a path is the id: "/api/devices/allotment" splits into "",
    // "api", "devices" and "allotment".
    expect(reached(app)).toEqual(new Set([id]));
    expect(settingsOfOthers(app, id)).toEqual(before);
  });
}

test('two phones on one page: a refused save and a lost answer undo nothing of either', async ({
  app,
  browser,
}) => {
  const { page, simulator } = app;
  const { devices } = simulator.tables;
  // A context of its own has separate storage and sign-in, as a second phone would, while both
  // talk to the same simulator.
  const context = await browser.newContext();
  const other = new App(await context.newPage(), simulator);
  for (const phone of [app, other]) {
    await phone.openAs('demo@tavlo.test', pageOf('front_garden'), 'front_garden');
    await expect(phone.page.getByText('Details')).toBeVisible();
  }
  // The name stays unsaved on the first phone while the second one changes the same record.
  await page.getByRole('textbox', { name: 'Name' }).fill('By the street');
  await other.page.getByRole('switch', { name: 'Lock its buttons' }).click();
  await other.page.getByRole('radio', { name: 'Off' }).click();
  // The first phone has to learn of the mode that the second one set without being touched.
  await expect(page.getByRole('radio', { name: 'Off' })).toBeChecked();
  // The lock must have reached the cloud before the fault begins, because the fault hits every
  // request to this path, whichever phone sends it.
  await expect.poll(() => devices.find('front_garden')?.local_ui_settings).toBeDefined();

  const path = '/api/devices/front_garden';
  const heal = simulator.faults.add({ path, fault: 'answers', status: 503, body: {} });
  await button(page, 'Back').click();
  await expect(page.getByRole('dialog')).toContainText('couldn’t');
  heal();
  // One PUT loses its connection. The story presses nothing after "Try again", so getting over
  // that is left to the app.
  simulator.faults.add({ path, method: 'PUT', fault: 'dropsConnection', times: 1 });
  await button(page, 'Try again').click();
  // The record has to hold the name from one phone and the lock and mode from the other. A save
  // that sent the whole old record would undo the last two.
  await expect
    .poll(() => devices.find('front_garden'))
    .toMatchObject({
      name: 'By the street',
      local_ui_settings: { ui_lockout_enabled: true },
      status: { run_mode: 'off' },
    });
  // Contexts made by hand aren't closed by the page fixture, so the story closes this one.
  await context.close();
});

test('a weather station that the cloud doesn’t take is told, and put back', async ({ app }) => {
  const { page, simulator } = app;
  simulator.faults.clear();
  await app.openAs('demo@tavlo.test', pageOf('allotment'), 'front_garden');
  await button(page, 'Weather settings').click();
  const station = button(page, /^Weather station K/);
  // The text is kept to tell which marker is the present station, and to compare with once the
  // change was refused.
  const before = (await station.textContent()) ?? '';
  await station.click();
  const others = page.getByRole('button', { name: /^K[A-Z]{3}/ }).filter({ visible: true });
  await expect(others.first()).toBeVisible();
  // Every station but the present one is pressed in turn, so another one is chosen at the end.
  // Forcing the click leaves out the check for something lying on top, as markers on a map can
  // overlap.
  for (const marker of await others.all()) {
    if (!before.includes((await marker.getAttribute('aria-label')) ?? ''))
      await marker.click({ force: true });
  }
  // The fault covers PUT alone, so the page can still read the device while its save is refused.
  simulator.faults.add({ path: '/api/devices/allotment', method: 'PUT', fault: 'answers', status: 422 });
  await button(page, 'Back').click();
  await page.getByRole('dialog').getByRole('button', { name: 'OK' }).click();
  await expect(station).toHaveText(before);
});

test('the limits of a flood sensor count once they are saved', async ({ app }) => {
  const { page, simulator } = app;
  await app.openAs('demo@tavlo.test', pageOf('laundry'), 'front_garden');
  const limits = button(page, /^Temperature alarms/);
  const highest = page.getByRole('textbox', { name: /^Warmer than/ });
  // What the dialog suggests nobody has set.
  await expect(limits).toContainText('Not set');
  await limits.click();
  await highest.fill('120');
  await button(page, 'Cancel').click();
  await limits.click();
  // The 120 is gone after Cancel, and the dialog suggests 95 as before.
  await expect(highest).toHaveValue('95');
  // 30 lies below the lower limit of 41, so the pair makes no sense and can't be saved. Leaving
  // the field is part of the input, hence the blur.
  await highest.fill('30');
  await highest.blur();
  await expect(button(page, 'Save')).toBeDisabled();
  await highest.fill('90');
  await highest.blur();
  await button(page, 'Save').click();
  await expect(limits).toContainText('90');
  // The lower limit is saved along with the upper one, although nobody typed it.
  await expect
    .poll(() => simulator.tables.devices.find('laundry')?.temp_alarm_thresholds)
    .toEqual({ low_temp_f: 41, high_temp_f: 90 });
});

test('who sets a timer that is offline reads when it hears of that', async ({ app }) => {
  const { page, simulator } = app;
  simulator.faults.add({ device: simulator.device('allotment').mac, fault: 'offline', ms: 0 });
  await app.openAs('demo@tavlo.test', pageOf('allotment'), 'front_garden');
  // The page has to know that the timer is offline before the press, or there would be no reason
  // for the dialog that is expected next.
  await expect(page.getByText('It isn’t connected right now.')).toBeVisible();
  await button(page, 'Winter break').click();
  await expect(page.getByRole('dialog')).toContainText('once it’s back online');
  // Being offline is no obstacle: after the notice people get to the setting all the same.
  await button(page, 'Continue').click();
  await expect(page.getByText('Turn off automatically')).toBeVisible();
  await button(page, 'Back').click();
  await button(page, 'Reset the connection').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Reset' }).click();
  await expect(page.getByRole('dialog')).toContainText('Telling your timer');
  // Nobody presses anything here; the dialog has to close by itself.
  await expect(page.getByRole('dialog')).toBeHidden();
});

/**
 * The returned switch is looked up anew at each use, so it can be pressed and checked repeatedly.
 */
const openBreak = async ({ page }: App) => {
  await button(page, /^Winter break/).click();
  return page.getByRole('switch', { name: 'Turn off automatically' });
};
const inDialog = (page: Page, name: string) =>
  page.getByRole('dialog').filter({ visible: true }).getByRole('button', { name });

test('a winter break from today turns the timer off at once, and says so', async ({ app }) => {
  const { page, simulator } = app;
  // As a function it reads the mode at each call, which polling needs.
  const mode = () => simulator.device('back_garden').state.status.run_mode;
  await app.openAs('demo@tavlo.test', pageOf('back_garden'), 'front_garden');
  const turnOff = await openBreak(app);
  // Without a day it stays off, and says so.
  for (const answers of [['Cancel'], ['Done', 'Cancel']]) {
    // There are two ways to give up: cancel the choice of the day, or accept the day and cancel
    // the warning after it. Either has to leave the switch off.
    await turnOff.click();
    for (const answer of answers) await inDialog(page, answer).click();
    await expect(turnOff).not.toBeChecked();
  }
  await turnOff.click();
  await inDialog(page, 'Done').click();
  await expect(page.getByRole('dialog')).toContainText('turns off right now');
  // While the warning is open nothing has been sent; the timer goes off with "Continue" and not
  // before.
  expect(mode()).toBe('auto');
  await inDialog(page, 'Continue').click();
  await expect.poll(mode).toBe('off');
  await expect(button(page, /^Turns off/)).toContainText('Today');
});

test('a winter break from today waits for a timer that is offline', async ({ app }) => {
  const { page, simulator } = app;
  const timer = simulator.device('back_garden');
  const goOnline = simulator.faults.add({ device: timer.mac, fault: 'offline', ms: 0 });
  await app.openAs('demo@tavlo.test', pageOf('back_garden'), 'front_garden');
  await expect(page.getByText('It isn’t connected right now.')).toBeVisible();
  await button(page, /^Winter break/).click();
  await inDialog(page, 'Continue').click();
  await page.getByRole('switch', { name: 'Turn off automatically' }).click();
  await inDialog(page, 'Done').click();
  await expect(button(page, /^Turns off/)).toContainText('Today');
  await button(page, 'Back').click();
  await expect(title(page)).toBeVisible();
  // The planned day has to be in the cloud before the next check, which would otherwise pass
  // simply because nothing was saved yet.
  await expect
    .poll(() => simulator.tables.devices.find('back_garden')?.scheduled_modes?.off?.at)
    .not.toBeUndefined();
  // The plan is stored, but an offline timer can't carry it out, so it keeps its mode until the
  // fault is lifted.
  expect(timer.state.status.run_mode).toBe('auto');
  goOnline();
  await expect.poll(() => timer.state.status.run_mode).toBe('off');
});

test('a look at the day of a yearly winter break changes nothing', async ({ app }) => {
  const { page, simulator } = app;
  // The next break begins 40 days from now, while the stored date is two years older. From June
  // 16, for example, the page has to show July 26 of this year.
  const next = DateTime.now().startOf('day').plus({ days: 40 });
  const off = { at: next.minus({ years: 2 }).toISO(), repeat_every_year: true };
  simulator.tables.devices.merge('back_garden', { scheduled_modes: { off } });
  await app.openAs('demo@tavlo.test', pageOf('back_garden'), 'front_garden');
  await openBreak(app);
  const day = button(page, /^Turns off/);
  await expect(day).toContainText(next.toLocaleString(DateTime.DATE_SHORT, { locale: 'en-US' }));
  await day.click();
  // Done is pressed without choosing another day, which must not count as a change.
  await inDialog(page, 'Done').click();
  await expect(page.getByRole('dialog')).toBeHidden();
  await button(page, 'Back').click();
  await expect(title(page)).toBeVisible();
  expect(simulator.device('back_garden').state.status.run_mode).toBe('auto');
  // The record still has the date of two years ago. Replacing it with the next date would be a
  // change that nobody asked for.
  expect(simulator.tables.devices.find('back_garden')?.scheduled_modes?.off).toEqual(off);
});

test('each zone of a monitoring system has one of its modules', async ({ app }) => {
  const { page, simulator } = app;
  const module = {
    is_connected: true,
    firmware_version: '3',
    flow_sensor_bitmap: 0,
    stations_present: [0, 1],
  };
  // Stations count from 0 in the data and zones from 1 on the page, so [0, 1] are zones 1 and 2,
  // and [2, 3] are zones 3 and 4.
  const smart_accessories = [
    { ...module, serial_number: '0a01', stations_map: [0, 1] },
    { ...module, serial_number: '0a02', stations_map: [2, 3] },
  ];
  const system = unbox(simulator, 'pdg');
  const network_key = newNetworkKey();
  system.change({ smart_accessories, network_key });
  const { mac_address, hardware_version } = system.state;
  const record = { id: 'meadow', name: 'Meadow', type: 'sprinkler_timer', user_id: 'demo' } as const;
  // The cloud's record repeats what the system holds, so both begin with the same modules and key.
  const told = { mac_address, hardware_version, smart_accessories, ble_network_key: network_key };
  simulator.tables.devices.put({ ...record, ...told });
  await app.openAs('demo@tavlo.test', pageOf('meadow'), 'front_garden');
  await button(page, 'Modules').click();
  // Each module lists the same zone names, so the position among equal names picks the module,
  // counted from 0.
  const zone = (module: number, number: number) =>
    page.getByRole('checkbox', { name: `Zone ${number}`, exact: true }).nth(module);
  // The first module now has zones 1, 2 and 3 for its two valves, so saving is blocked until one
  // of them goes elsewhere.
  await zone(0, 3).click();
  await expect(page.getByText('It has 2 valves, but 3 zones.')).toBeVisible();
  await expect(button(page, 'Save')).toBeDisabled();
  // Giving zone 1 to the second module takes it from the first. That leaves zones 2 and 3 there
  // and zones 1 and 4 here, which the data holds as [1, 2] and [0, 3].
  await zone(1, 1).click();
  await button(page, 'Save').click();
  await expect(page.getByText('Saved to your system.')).toBeVisible();
  const zones = () =>
    simulator.device('meadow').state.smart_accessories.map(({ stations_map }) => stations_map);
  expect(zones()).toEqual([
    [1, 2],
    [0, 3],
  ]);
});

// One row removes the device itself, the other just the keeper's permission. People have to read
// the same in both cases. The functions run in the middle of a story, after the page has opened.
for (const [what, lose] of [
  ['removes it', ({ tables }) => tables.devices.remove('balcony')],
  ['ends their access', ({ tables }) => tables.device_authorizations.remove('balcony_keeper')],
] satisfies readonly (readonly [string, (simulator: Simulator) => void])[]) {
  test(`who sets a device while somebody else ${what} reads that it is gone`, async ({ app }) => {
    const { page, simulator } = app;
    simulator.faults.clear();
    const gone = page.getByText('This device isn’t here anymore').filter({ visible: true });
    await app.openAs('keeper@tavlo.test', pageOf('balcony'), 'front_garden');
    await button(page, 'Winter break').click();
    await page.getByRole('switch', { name: 'Turn off automatically' }).click();
    lose(simulator);
    // Hiding and showing the page makes the app look again, which is how it finds out.
    await show(page, 'hidden');
    await show(page, 'visible');
    await expect(gone).toBeVisible();
    // The first Back leads from the setting to the device's page, where the notice stands as well;
    // the second one leads Home.
    await button(page, 'Back').click();
    await expect(title(page)).toBeVisible();
    await expect(gone).toBeVisible();
    await button(page, 'Back').click();
    await expect(page.getByRole('heading', { name: 'Front garden' })).toBeVisible();
  });

  test(`who saves a device after somebody else ${what} is told once, and asked nothing`, async ({ app }) => {
    const { page, simulator } = app;
    simulator.faults.clear();
    await app.openAs('keeper@tavlo.test', pageOf('balcony'), 'front_garden');
    await page.getByRole('textbox', { name: 'Name' }).fill('Balcony pots');
    // The device goes while a new name is waiting to be saved, so the attempt on leaving finds
    // nothing to save to.
    lose(simulator);
    await button(page, 'Back').click();
    const dialog = page.getByRole('dialog').filter({ visible: true });
    await expect(dialog).toContainText('No longer there');
    // The lookup needs a single match, so the dialog can offer no choice, just a button to close
    // it.
    await dialog.getByRole('button').click();
    await expect(page.getByRole('heading', { name: 'Front garden' })).toBeVisible();
    await expect(dialog).toBeHidden();
  });
}

test('a linked device is reset once the cloud has let it go, and no other with it', async ({ app }) => {
  const { page, simulator } = app;
  simulator.faults.clear();
  await app.openAs('demo@tavlo.test', pageOf('front_garden'), 'front_garden');
  // The link has to exist before the removal, as the device is to be reset along with it.
  // "Disconnect" shows that it stands.
  await button(page, 'Use Bluetooth').click();
  await expect(button(page, 'Disconnect')).toBeVisible();
  const timer = simulator.device('front_garden');
  const { network_key } = timer.state;
  const others = settingsOfOthers(app, 'front_garden');
  const path = '/api/devices/front_garden';
  // The first attempt fails in the cloud, and the device must keep its key then. Resetting it
  // first would leave a device that is still on the account but can't be reached with the known
  // key.
  const heal = simulator.faults.add({ path, method: 'DELETE', fault: 'answers', status: 503, body: {} });
  await button(page, 'Remove this device').click();
  // The locator is resolved at each press, so it serves for the failed attempt and for the one
  // after it.
  const confirm = page.getByRole('dialog').getByRole('button', { name: 'Remove this device' });
  await confirm.click();
  await expect(page.getByRole('dialog')).toContainText('it’s still yours');
  expect(timer.state.network_key).toBe(network_key);
  heal();
  await confirm.click();
  await expect(page.getByRole('heading', { name: 'Back garden' })).toBeVisible();
  // A new network key is the sign that the device was reset.
  expect(timer.state.network_key).not.toBe(network_key);
  // The timer is looked up by its MAC address here, since the record with its id is gone by now.
  expect(settingsOfOthers(app, timer.mac)).toEqual(others);
});

// The last column names the garden that Home shows afterwards. Where it is undefined, no device is
// left and the app offers to add one.
for (const [what, email, id, press, next] of [
  ['the device in use', 'demo', 'front_garden', 'Remove this device', 'Back garden'],
  ['another device', 'demo', 'balcony', 'Remove this device', 'Front garden'],
  ['their last device', 'lou', 'orchard', 'Remove this device', undefined],
  ['a device that was shared with them', 'kim', 'front_garden', 'Give up my access', undefined],
] as const) {
  test(`who gives away ${what} goes on with the right one`, async ({ app }) => {
    const { page, simulator } = app;
    await app.openAs(`${email}@tavlo.test`, pageOf(id), email === 'lou' ? 'orchard' : 'front_garden');
    await button(page, press).click();
    await page.getByRole('dialog').getByRole('button', { name: press }).click();
    await expect(page.getByRole('dialog')).toBeHidden();
    if (next !== undefined) await expect(page.getByRole('heading', { name: next })).toBeVisible();
    else await expect(button(page, 'Add a timer')).toBeVisible();
    // Owners delete the record, while Kim gives up a share, so the device has to be still there
    // for its owner.
    expect(simulator.tables.devices.find(id) === undefined).toBe(email !== 'kim');
  });
}

test('an address that was typed for one device is offered for the next', async ({ app }) => {
  const { page, simulator } = app;
  await app.openAs('demo@tavlo.test', 'my-tavlo.devices', 'front_garden');
  // Pages below the present one can stay in the document, so the visible match that comes last is
  // taken.
  const openAddress = async (name: string) => {
    await page.getByText(name, { exact: true }).filter({ visible: true }).last().click();
    await page.getByTestId('device-location').filter({ visible: true }).click();
  };
  await openAddress('Front garden');
  await expect(page.getByText('We need the postal code')).toBeVisible();
  await page.getByRole('textbox', { name: 'Street' }).fill('7 Lily Road');
  await button(page, 'Back').click();
  // The street is saved although the postal code is missing, but without that there is no location
  // yet.
  await expect.poll(() => simulator.tables.devices.find('front_garden')?.address?.street).toBe('7 Lily Road');
  expect(simulator.tables.devices.find('front_garden')?.location).toBeNull();
  await button(page, 'Back').click();
  await openAddress('Back garden');
  // The address comes from the device that was edited just before, and people are asked instead of
  // having it filled in silently.
  await expect(page.getByRole('dialog')).toContainText('7 Lily Road');
});

test('the place of a system is the one that people have set, not where their phone is', async ({ app }) => {
  const { page, simulator } = app;
  const { devices } = simulator.tables;
  devices.merge('back_garden', { hardware_version: 'PDG-0001', location: null });
  // Permission and position have to be set before the app opens, so that it finds them when it
  // asks.
  await page.context().grantPermissions(['geolocation']);
  await page.context().setGeolocation({ latitude: 34.4, longitude: -119.7 });
  await app.openAs('demo@tavlo.test', pageOf('back_garden'), 'front_garden');
  const openMap = () => page.getByTestId('device-location').filter({ visible: true }).click();
  const place = () => devices.find('back_garden')?.location?.coordinates;
  const longitude = page.getByRole('textbox', { name: 'Longitude' });
  await openMap();
  // The phone's position is a suggestion, shown with six decimals. Going back without a change
  // must not save it, which the check for an undefined place below confirms.
  await expect(longitude).toHaveValue('-119.700000');
  await button(page, 'Back').click();
  await openMap();
  // 200 is outside the range of a longitude, so it is refused with a hint and doesn't reach the
  // record.
  await longitude.fill('200');
  await longitude.press('Enter');
  await expect(page.getByText('From -180 to 180')).toBeVisible();
  expect(place()).toBeUndefined();
  await longitude.fill('-100');
  await longitude.press('Enter');
  // Coming back to the app could ask for the phone's position again; the value that was typed has
  // to win.
  await show(page, 'hidden');
  await show(page, 'visible');
  await expect(longitude).toHaveValue('-100.000000');
  await button(page, 'Back').click();
  // Coordinates are stored with the longitude first. The latitude of 34.4 was never typed and
  // stems from the suggestion.
  await expect.poll(place).toEqual([-100, 34.4]);
});
