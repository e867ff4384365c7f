import { type App, expect, test } from './fixtures';
import { button, dialog, question, until } from './screen';
import { conditions, resetByHand, unbox } from '@simulator/devices/boxes';
import type { ModelName } from '@simulator/devices/models';
import type { SimulatedDevice } from '@simulator/devices/device';
import { fmtMac } from '@/util/strings';
import { phones } from '../tools/phone';

/** Somebody who has just bought a device has chosen its kind. */
async function begin(app: App, kind: string): Promise<void> {
  await app.openAs('new@tavlo.test', 'onboarding.core');
  await button(app.page, kind).click();
}

/** The account to which the cloud counts the device. */
const ownerOf = ({ simulator }: App, { mac }: SimulatedDevice) =>
  simulator.tables.devices.all.find(({ mac_address }) => mac_address === mac)?.user_id;

/**
 * Expects to stand at the question whether the device is on, and stops at the found device without
 * claiming it. The address on the screen must be that of the given device, so finding another one
 * of the same model fails.
 */
async function lookFor({ page }: App, device: SimulatedDevice): Promise<void> {
  await question(page, 'Is it turned on?');
  await button(page, 'Yes, it’s on').click();
  await question(page, 'We found it');
  await expect(page.getByText(fmtMac(device.mac))).toBeVisible();
}

/** By its name or the code on its label; with the model that is looked for. */
const kinds: readonly (readonly [
  kind: RegExp,
  model: ModelName,
  before?: readonly string[],
  after?: readonly string[],
])[] = [
  [/^Outdoor timer/, 'rk42'],
  [/^Indoor timer/, 'rk40'],
  [/^Wi-Fi timer/, 'rk41'],
  [/DP41 \+ TL1$/, 'tl1'],
  [/DP41$/, 'dp41'],
  [/DP41 G2$/, 'dp41g2'],
  [/^Hub/, 'tl1'],
  [/DP51/, 'dp54'],
  [/JNV$/, 'jnv', ['No'], ['Not at all', 'Use Bluetooth only']],
  [/PDG$/, 'pdg', ['Next', 'Next', 'Next', 'Next']],
];

test('each kind of device is found among all others', async ({ app }) => {
  const { page, simulator } = app;
  // The Set keeps one device for each model. 'tl1' is listed twice, so ten kinds share nine
  // devices; with a second 'tl1' in reach, the one found might not be the one in the map.
  const devices = new Map(
    [...new Set(kinds.map(([, model]) => model))].map(model => [model, unbox(simulator, model)]),
  );
  // Nothing is claimed in a round, so all devices are still new in the next one. That way each
  // kind has to pick its own model out of the same nine.
  for (const [kind, model, before = []] of kinds) {
    await app.openAs('new@tavlo.test', 'onboarding.core');
    for (const name of [kind, ...before]) await button(page, name).click();
    await lookFor(app, devices.get(model)!);
  }
});

// Here every kind gets a test of its own that goes on to ownership. before holds the answers given
// ahead of the search, after those given once the device is found: for 'jnv' that is 'No' first,
// then 'Not at all' and 'Use Bluetooth only'.
for (const [kind, model, before = [], after = []] of kinds) {
  test(`whatever comes between, people get what is called ${kind.source}`, async ({ app }) => {
    const { page, simulator } = app;
    // Nobody else waters nearby.
    for (const { mac } of simulator.devices) simulator.faults.add({ device: mac, fault: 'outOfReach' });
    // Unboxed after the loop, so that the loop's faults, which stay, don't cover it. Its own fault
    // is the one that comeCloser lifts. The condition 'in-use' makes a reset necessary later on.
    const device = unbox(simulator, model, 'in-use');
    const comeCloser = simulator.faults.add({ device: device.mac, fault: 'outOfReach' });
    // Both hurdles stand from the start, but the app meets them one by one: Bluetooth first, then
    // the reach, and last the missing reset.
    const turnBluetoothOn = simulator.faults.add({ phone: true, fault: 'bluetoothOff' });
    await page.clock.install();
    await app.openAs('new@tavlo.test', 'onboarding.core');
    for (const name of [kind, ...before, 'Yes, it’s on']) await button(page, name).click();
    await until(app, 'Turn on Bluetooth');
    turnBluetoothOn();
    await button(page, 'Try again').click();
    await until(app, 'Looking for it');
    // Calling off a search must leave the way open for the next one, which then runs until it
    // gives up.
    await button(page, 'Cancel').click();
    await button(page, 'Yes, it’s on').click();
    await until(app, 'check that its light is on');
    comeCloser();
    await button(page, 'Try again').click();
    await until(app, 'Has it been used before?');
    await expect(page.getByText('How to reset it')).toBeVisible();
    // Claims a reset that hasn't happened. The app must notice that and offer another try, which
    // succeeds after resetByHand.
    await button(page, 'I’ve reset it').click();
    await until(app, 'It isn’t reset yet');
    resetByHand(device);
    await button(page, 'Try again').click();
    for (const name of after) await button(page, name).click();
    await expect.poll(() => ownerOf(app, device)).toBe('new');
  });
}

test.describe('on a small phone', () => {
  test.use(phones.small);

  test('of two new timers people choose theirs by its label, also after a look back', async ({ app }) => {
    const { page, simulator } = app;
    // Two of the same model, told apart only by their addresses. The app has to offer the first
    // one both times, so a look back doesn't change the order.
    const [first, second] = [unbox(simulator, 'rk42'), unbox(simulator, 'rk42')];
    await begin(app, 'Outdoor timer');
    await lookFor(app, first);
    await button(page, 'Back').click();
    await lookFor(app, first);
    await button(page, 'No, show me others').click();
    await question(page, 'Which one is yours?');
    await button(page, fmtMac(second.mac)).click();
    await expect.poll(() => ownerOf(app, second)).toBe('new');
    // Checked after the second one has its owner: turning down the first must not claim it along
    // the way.
    expect(ownerOf(app, first)).toBeUndefined();
  });
});

test('a double press answers one question, and calls nothing off', async ({ app }) => {
  const { page, simulator } = app;
  const controller = unbox(simulator, 'jnv');
  await app.openAs('new@tavlo.test', 'onboarding.getting-started');
  // The second press of a pair could land on the screen that comes next and answer or cancel
  // something there. The question checked after each pair shows that the app went just one step
  // on.
  await button(page, 'Set up a new device').dblclick();
  await question(page, 'Which one do you have?');
  await button(page, 'Controller').dblclick();
  await question(page, 'Does it have a SIM card?');
  await button(page, 'No').dblclick();
  await question(page, 'Is it turned on?');
  await button(page, 'Yes, it’s on').dblclick();
  await question(page, 'We found it');
  await button(page, 'With Wi-Fi').dblclick();
  await expect.poll(() => ownerOf(app, controller)).toBe('new');
  await question(page, 'Which Wi-Fi should it use?');
});

test('a timer at work in another garden is reset first, and then belongs to who holds it', async ({
  app,
}) => {
  const { page, simulator } = app;
  const timer = unbox(simulator, 'rk42', 'of-others');
  await page.clock.install();
  await begin(app, 'Outdoor timer');
  await button(page, 'Yes, it’s on').click();
  await until(app, 'Has it been used before?');
  // Others at home may have planned its watering, and would lose all of that.
  await expect(page.getByText('If someone still uses it, ask them for a code instead')).toBeVisible();
  // The entry is found by address and state together. It has to be chosen before the reset is
  // confirmed, since the button stays disabled without a choice.
  await page.getByRole('radio', { name: `${fmtMac(timer.mac)} Needs a reset` }).click();
  resetByHand(timer);
  await button(page, 'I’ve reset it').click();
  await expect.poll(() => ownerOf(app, timer)).toBe('new');
});

test('of two at home who set up the same timer, the slower one is told to ask for a code', async ({
  app,
}) => {
  const { page, simulator } = app;
  const timer = unbox(simulator, 'rk42');
  await begin(app, 'Outdoor timer');
  await lookFor(app, timer);
  // The other person gets ahead right here, after the timer was found as new and before it is
  // claimed. Any earlier, the search itself would have asked for a reset, as in the test above.
  conditions['of-others']({ simulator, device: timer, type: 'sprinkler_timer' });
  await button(page, 'Yes, this is mine').click();
  // A reset would take it from the other one.
  await expect(dialog(page)).toContainText('Ask them for a code', { timeout: 20_000 });
});

test('who refused Bluetooth reads what is missing, and goes on once it is there', async ({ app }) => {
  const { page, simulator } = app;
  const timer = unbox(simulator, 'rk42');
  const heal = simulator.faults.add({ phone: true, fault: 'refusesBluetooth' });
  await begin(app, 'Outdoor timer');
  await button(page, 'Yes, it’s on').click();
  await expect(dialog(page)).toContainText('Allow it in your phone’s settings');
  await expect(button(page, 'Open settings')).toBeVisible();
  heal();
  await button(page, 'Try again').click();
  await question(page, 'We found it');
  await button(page, 'Yes, this is mine').click();
  await expect.poll(() => ownerOf(app, timer)).toBe('new');
});

for (const [who, email, state] of [
  ['who waters already', 'demo@tavlo.test', 'In use as “Front garden”'],
  ['a neighbor who helps out', 'kim@tavlo.test', 'Front garden belongs to Robin Green.'],
] as const) {
  test(`${who} is not asked to reset what works, unless they want to, and reads whose it is`, async ({
    app,
  }) => {
    const { page, simulator } = app;
    const own = simulator.tables.devices.all.find(({ name }) => name === 'Front garden');
    for (const { mac } of simulator.devices) {
      // Leaves only the timer called 'Front garden' in reach, so the search can't end with any
      // other device.
      if (mac !== own?.mac_address) simulator.faults.add({ device: mac, fault: 'outOfReach' });
    }
    await page.clock.install();
    await app.openAs(email, 'onboarding.core');
    await button(page, 'Outdoor timer').click();
    await button(page, 'Yes, it’s on').click();
    await until(app, 'We can only find “Front garden”, which you already have.');
    await button(page, 'Set that one up again').click();
    await question(page, 'Has it been used before?');
    // With nothing chosen in the list there is no device to check, so the button has to wait for
    // the choice.
    await expect(button(page, 'I’ve reset it')).toBeDisabled();
    await page.getByRole('radio', { name: state }).click();
    await expect(button(page, 'I’ve reset it')).toBeEnabled();
  });
}

test('who gives up leaves nothing behind, and begins anew at once', async ({ app }) => {
  const { page, simulator } = app;
  const timer = unbox(simulator, 'rk42');
  await begin(app, 'Outdoor timer');
  await lookFor(app, timer);
  await button(page, 'Yes, this is mine').click();
  await question(page, 'Which Wi-Fi should it use?');
  // Read at once, without polling: when the Wi-Fi question shows, the timer must already have its
  // owner in the cloud and a network key of its own.
  expect([ownerOf(app, timer), timer.state.network_key]).toEqual(['new', expect.any(String)]);
  for (const before of ['We found it', 'Is it turned on?', 'Which one do you have?']) {
    await button(page, 'Back').click();
    await question(page, before);
  }
  await button(page, 'Outdoor timer').click();
  // Both traces have to go, the cloud's record and the key in the timer. Only then can the search
  // below find it as new, without asking for a reset.
  await expect.poll(() => [ownerOf(app, timer), timer.state.network_key]).toEqual([undefined, undefined]);
  await lookFor(app, timer);
});

test('a cloud that fails is tried again; what it saves for somebody who has left goes again', async ({
  app,
}) => {
  const { page, simulator } = app;
  const timer = unbox(simulator, 'rk42');
  const post = { path: '/api/devices', method: 'POST' } as const;
  // Only the first attempt to save the device fails; the second goes through to the slow answer
  // added below.
  simulator.faults.add({ ...post, fault: 'answers', status: 500, times: 1 });
  await begin(app, 'Outdoor timer');
  await lookFor(app, timer);
  await button(page, 'Yes, this is mine').click();
  await expect(dialog(page)).toContainText('Check your internet');
  simulator.faults.add({ ...post, fault: 'answersLate', ms: 2_500 });
  await button(page, 'Try again').click();
  // Waits until the cloud has saved the device, and cancels while its answer, held back for 2,500
  // ms, may still be on the way. The app then has to undo something it was perhaps never told
  // about.
  await expect.poll(() => ownerOf(app, timer)).toBe('new');
  await button(page, 'Cancel').click();
  for (const before of ['Is it turned on?', 'Which one do you have?']) {
    await button(page, 'Back').click();
    await question(page, before);
  }
  // This third step back leaves the choice of kinds too, and by then the cloud must have dropped
  // the record.
  await button(page, 'Back').click();
  await expect.poll(() => ownerOf(app, timer)).toBeUndefined();
});
