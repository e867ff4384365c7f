/*
 * Plays what people do with a water valve in a browser page, against a simulator that answers for
 * the cloud and the devices. A story prepares the simulator's tables, opens a route, presses its
 * way through the screens, and then compares the page with the rows behind it. `rules` and `valve`
 * read those rows afresh at each call, so they tell what was stored, not what the page believes.
 * Faults come and go between the presses, and their place there decides which request meets them.
 */
import { type App, expect, show, test } from './fixtures';
import { button, press } from './screen';
import { addTimers } from '@simulator/seed/crowd';
import { showState } from '@simulator/devices/states';

/**
 * Looks at the first config row only. No row and a row without rules both give an empty list, so
 * `toEqual([])` holds for either.
 */
const rules = (app: App) => app.simulator.tables.derovive_configs.all[0]?.derovive_device_config ?? [];
/**
 * Undefined when there is no location or no device in it, so a check for 'closed' or 'opened'
 * fails on missing data.
 */
const valve = (app: App) => app.simulator.tables.derovive_locations.all[0]?.devices?.[0]?.motor_state;

test('a valve is linked, set up against a cloud that fails, and shuts the water when the cellar floods', async ({
  app,
}) => {
  const { page, simulator } = app;
  await app.openAs('demo@tavlo.test', 'my-tavlo.core');
  await page.getByText('Profile').click();
  await press(app.page, 'Connect Derovive valves');
  // The question for permission sits in an iframe, which locators of the page itself don't reach
  // into.
  await page.frameLocator('iframe').getByRole('link', { name: 'Allow' }).click();
  await press(app.page, 'Set up');

  await page.getByRole('checkbox', { name: 'Cellar' }).click();
  await page.getByRole('checkbox', { name: 'Balcony' }).click();
  // Only PUT fails, so the screens can still read. It has to be in place before 'Next', which is
  // the press that saves.
  simulator.faults.add({ method: 'PUT', path: '/api/derovive/*', fault: 'answers', status: 500 });
  await press(app.page, 'Next');
  await expect(page.getByRole('dialog')).toContainText('safe on this phone');
  // Read once, without polling: the dialog above shows that the failed answer has already arrived.
  expect(rules(app)).toEqual([]);
  simulator.faults.clear();
  await press(app.page, 'Try again');

  await expect(page.getByRole('switch', { name: /finds water/ })).toBeChecked();
  // The switch about water is on by itself, this one takes a click. They end up as `flood_alert`
  // for the cellar and `off_mode_on_shutoff` for the balcony.
  await page.getByRole('switch', { name: /Turn this timer off/ }).click();
  // Somebody else sets up another valve meanwhile: its rules stay.
  const [config] = simulator.tables.derovive_configs.all;
  const other = { derovive_device_id: 'other', devices: [{ device_id: 'laundry' }] };
  // Written straight into the table, behind the page's back. If the next save sent only the rules
  // the page knows, `other` would be lost, and the comparison below would fail because
  // `toMatchObject` wants arrays of equal length.
  simulator.tables.derovive_configs.merge(config?.id, { derovive_device_config: [...rules(app), other] });
  await press(app.page, 'Next');
  await expect(page.getByText('Your valve is all set')).toBeVisible();
  expect(rules(app)).toMatchObject([
    {
      derovive_device_id: 'main_valve',
      devices: [
        { device_id: 'cellar', flood_alert: true },
        { device_id: 'balcony', off_mode_on_shutoff: true },
      ],
    },
    other,
  ]);

  await press(app.page, 'Done');
  await press(app.page, 'Edit');
  // Without `exact`, 'Water' would also match the switch whose name has 'finds water' in it, since
  // names are matched by part and regardless of case.
  const water = page.getByRole('switch', { name: 'Water', exact: true });
  await expect(water).toBeChecked();
  showState(simulator, 'flood-alarm');
  expect(valve(app)).toBe('closed');
  await press(app.page, 'Close');
  await press(app.page, 'Back');
  await press(app.page, 'Edit');
  await expect(water).not.toBeChecked();
  await water.click();
  await expect(water).toBeChecked();
  expect(valve(app)).toBe('opened');
  expect(rules(app), 'a visit without a change changes nothing').toHaveLength(2);

  // Shuts the valve while the page is hidden, so that the return to visible is what has to bring
  // the news. Changing the row before hiding would leave open which of the two the page reacted
  // to.
  const turnsMeanwhile = async () => {
    await show(page, 'hidden');
    const [home] = simulator.tables.derovive_locations.all;
    const devices = home?.devices?.map(one => ({ ...one, motor_state: 'closed' }));
    simulator.tables.derovive_locations.merge(home?.id, { devices });
    await show(page, 'visible');
  };
  await turnsMeanwhile();
  await expect(water, 'somebody else has shut it').not.toBeChecked();

  await water.click();
  await expect(water).toBeChecked();
  await water.click();
  // The second click has only raised the question whether to shut the water off. The valve closes
  // elsewhere while it stands open, so an answer that merely flipped the state would open it
  // again.
  await turnsMeanwhile();
  await expect(page.getByText('Water: Off')).toBeAttached();
  await press(app.page, 'Shut the water off');
  await expect(page.getByRole('dialog')).toBeHidden();
  expect(valve(app), 'who shuts the water off never opens it').toBe('closed');
});

test('with 25 devices each can be chosen for a voice assistant and for a valve, and its rules be switched off', async ({
  app,
}) => {
  const { page, simulator } = app;
  addTimers(simulator, 17);
  simulator.tables.users.merge('demo', { has_derovive: true });
  const devices = [{ device_id: 'bed16', off_mode_on_shutoff: true }];
  const derovive_device_config = [{ derovive_device_id: 'main_valve', devices }];
  // Puts the link and one rule in place by hand, before the app opens, which spares this story the
  // whole set-up. The rule starts as true, so one click on its switch must store false.
  simulator.tables.derovive_configs.put({ id: 'demo', user_id: 'demo', derovive_device_config });
  await app.openAs(
    'demo@tavlo.test',
    'my-tavlo.tavlo-account.derovive-event-devices?derovive-device-id=main_valve',
  );
  await expect(page.getByText('Bed 16')).toBeVisible();
  await page.getByRole('switch', { name: /Turn this timer off/ }).click();
  await press(app.page, 'Choose devices');
  await page.getByRole('checkbox', { name: 'Bed 17' }).click();
  await expect(page.getByText('Loading…')).toBeHidden();
  await press(app.page, 'Next');
  // Saving goes on after the press, hence the poll. Bed 16 keeps its place with the changed rule,
  // and the newly chosen Bed 17 comes second.
  await expect
    .poll(() => rules(app)[0]?.devices)
    .toMatchObject([{ off_mode_on_shutoff: false }, { device_id: 'bed17' }]);

  const missing = { path: '/api/devices', fault: 'answers', status: 500 } as const;
  await app.open('my-tavlo.tavlo-account.core');
  const choice = page.getByRole('button', { name: /Alexa/ });
  await expect(choice).toBeVisible();
  // Added once the button is visible, so the screen itself loads and the failure meets what the
  // click asks for. `add` returns a function that lifts just this fault.
  const heal = simulator.faults.add(missing);
  await choice.click();
  const more = page.getByRole('button', { name: 'This hasn’t loaded yet. Tap to try again.' });
  await expect(more).toBeVisible();
  heal();
  await more.click();
  await page.getByRole('radio', { name: /Bed 17/ }).click();
  await expect(choice).toContainText('Bed 17');
});

test('who wants a flood sensor to turn the water off has that, and reads what is missing for it', async ({
  app,
}) => {
  const { page, simulator } = app;
  const openSensor = () => app.openAs('demo@tavlo.test', 'my-tavlo.device-detail?id=cellar', 'front_garden');
  await openSensor();
  await expect(page.getByText('Needs a connected water valve')).toBeVisible();
  simulator.tables.users.merge('demo', { has_derovive: true });
  // Opened a second time so that the page reads the user again, now with `has_derovive` set.
  await openSensor();
  const shutOff = page.getByRole('switch', { name: /^Turn the water off/ });
  await expect(shutOff).not.toBeChecked();
  await shutOff.click();
  await expect(shutOff).toBeChecked();
  // The rule must be stored before the flood alarm below is raised, as the valve is then read at
  // once.
  await expect
    .poll(() => rules(app))
    .toMatchObject([{ devices: [{ device_id: 'cellar', flood_alert: true }] }]);
  showState(simulator, 'flood-alarm');
  expect(valve(app)).toBe('closed');
});

test('a guest turns the valve that is shared with them, and is not offered to change what it goes by', async ({
  app,
}) => {
  const { page, simulator } = app;
  const { device_authorizations, derovive_configs, users } = simulator.tables;
  users.merge('demo', { has_derovive: true });
  const devices = [{ device_id: 'front_garden', off_mode_on_shutoff: true }];
  const derovive_device_config = [{ derovive_device_id: 'main_valve', devices }];
  derovive_configs.put({ id: 'demo', user_id: 'demo', derovive_device_config });
  const abilities = { control_device: true, control_derovive: true };
  device_authorizations.merge('front_garden_neighbour', { abilities });
  await app.openAs('kim@tavlo.test', 'my-tavlo.devices', 'front_garden');
  await press(page, /Main valve/);
  await expect(page.getByRole('switch', { name: /Turn this timer off/ })).toBeDisabled();
  await expect(page.getByRole('button', { name: 'Choose devices' })).toHaveCount(0);
  await page.getByRole('switch', { name: 'Water', exact: true }).click();
  await press(page, 'Shut the water off');
  await expect.poll(() => valve(app)).toBe('closed');
  users.merge('neighbour', { has_derovive: true });
  await app.open('my-tavlo.tavlo-account.derovive-location-setup');
  await expect(button(page, 'Disconnect Derovive')).toBeVisible();
  // `or` joins both locators, so a count of 0 means that neither is there. The wait for
  // 'Disconnect Derovive' comes first, because a page that isn't drawn yet has none of them
  // either.
  await expect(page.getByText('Main valve').or(button(page, 'Edit'))).toHaveCount(0);
});

test('who opens their valves while the cloud is out of reach doesn’t read that they have none', async ({
  app,
}) => {
  const { page, simulator } = app;
  simulator.tables.users.merge('demo', { has_derovive: true });
  const valves = 'my-tavlo.tavlo-account.derovive-location-setup';
  await app.openAs('demo@tavlo.test', valves);
  await expect(button(page, 'Set up')).toBeVisible();
  // The first visit has to succeed, to show that 'Set up' is there when the cloud answers. Only
  // the second visit meets the dropped connection.
  const heal = simulator.faults.add({ path: '/api/derovive/*', fault: 'dropsConnection' });
  await app.open(valves);
  const again = button(page, 'This hasn’t loaded yet. Tap to try again.');
  await expect(again).toBeVisible();
  await expect(page.getByText('No valves yet')).toHaveCount(0);
  heal();
  await again.click();
  await expect(button(page, 'Set up')).toBeVisible();
});
