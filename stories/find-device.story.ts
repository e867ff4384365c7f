import { type App, expect, test } from './fixtures';
import { type ConditionName, type ModelName, resetByHand, unbox } from '@simulator/devices/boxes';
import type { Page } from '@playwright/test';
import type { SimulatedDevice } from '@simulator/devices/device';
import { fmtMac } from '@/util/strings';
import { phones } from '../tools/phone';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last();
const dialog = (page: Page) => page.getByRole('dialog');
const question = (page: Page, name: string) =>
  expect(page.getByRole('heading', { name }).filter({ visible: true })).toBeVisible();

/** Somebody who has just bought a device has chosen its kind. */
async function begin(app: App, kind: string): Promise<void> {
  await app.openAs('new@tavlo.test', 'onboarding.core');
  await button(app.page, kind).click();
}

/** The account to which the cloud counts the device. */
const ownerOf = ({ simulator }: App, { mac }: SimulatedDevice) =>
  simulator.tables.devices.all.find(({ mac_address }) => mac_address === mac)?.user_id;

async function lookFor({ page }: App, device: SimulatedDevice): Promise<void> {
  await question(page, 'Is it switched on?');
  await button(page, 'Yes, it’s on').click();
  await question(page, 'We found it');
  await expect(page.getByText(fmtMac(device.mac))).toBeVisible();
}

/** By its name or the code on its label; with the model that is looked for. */
const kinds: readonly (readonly [kind: RegExp, model: ModelName])[] = [
  [/^Outdoor timer/, 'rk42'],
  [/^Indoor timer/, 'rk40'],
  [/^Wi-Fi timer/, 'rk41'],
  [/DP41 \+ TL1$/, 'tl1'],
  [/DP41$/, 'dp41'],
  [/DP41 G2$/, 'dp41g2'],
  [/^Hub/, 'tl1'],
  [/DP51/, 'dp54'],
];

test('each kind of device is found among all others', async ({ app }) => {
  const { page, simulator } = app;
  const devices = new Map(
    [...new Set(kinds.map(([, model]) => model))].map(model => [model, unbox(simulator, model)]),
  );
  for (const [kind, model] of kinds) {
    await app.openAs('new@tavlo.test', 'onboarding.core');
    await page.getByRole('button', { name: kind }).click();
    await lookFor(app, devices.get(model)!);
  }
});

test('a controller is found, and people say how it goes online', async ({ app }) => {
  const { page } = app;
  const controller = unbox(app.simulator, 'jnv');
  await begin(app, 'Controller');
  await button(page, 'No').click();
  await lookFor(app, controller);
  await button(page, 'Not at all').click();
  await button(page, 'Only Bluetooth').click();
  await expect.poll(() => ownerOf(app, controller)).toBe('new');
});

test.describe('on a small phone', () => {
  test.use(phones.small);

  test('of two new timers people choose theirs by its label, also after a look back', async ({ app }) => {
    const { page, simulator } = app;
    const [first, second] = [unbox(simulator, 'rk42'), unbox(simulator, 'rk42')];
    await begin(app, 'Outdoor timer');
    await lookFor(app, first);
    await button(page, 'Back').click();
    await lookFor(app, first);
    await button(page, 'No, show me others').click();
    await question(page, 'Which one is yours?');
    await button(page, fmtMac(second.mac)).click();
    await expect.poll(() => ownerOf(app, second)).toBe('new');
    expect(ownerOf(app, first)).toBeUndefined();
  });
});

const inUse: readonly (readonly [words: string, condition: ConditionName])[] = [
  ['from an earlier garden', 'in-use'],
  ['of a neighbour', 'of-others'],
];
for (const [words, condition] of inUse) {
  test(`a timer ${words} is reset first, and then belongs to who holds it`, async ({ app }) => {
    const { page, simulator } = app;
    const timer = unbox(simulator, 'rk42', condition);
    await page.clock.install();
    await begin(app, 'Outdoor timer');
    await button(page, 'Yes, it’s on').click();
    await expect(dialog(page)).toContainText('Looking for it');
    await page.clock.runFor(9_000);
    await question(page, 'It was in use before');
    await page.getByRole('radio', { name: `${fmtMac(timer.mac)} Needs a reset` }).click();
    await expect(page.getByText('Let go when its light blinks.')).toBeVisible();

    // Whoever is too quick reads so, and can try again.
    await button(page, 'I have reset it').click();
    await expect(dialog(page)).toContainText('Looking for it');
    await page.clock.runFor(21_000);
    await expect(dialog(page)).toContainText('It isn’t reset yet');
    resetByHand(timer);
    await button(page, 'Try again').click();
    await expect.poll(() => ownerOf(app, timer)).toBe('new');
  });
}

test('who finds nothing reads what to do, and finds it the second time', async ({ app }) => {
  const { page, simulator } = app;
  const timer = unbox(simulator, 'rk40', 'out-of-reach');
  await page.clock.install();
  await begin(app, 'Indoor timer');
  await button(page, 'Yes, it’s on').click();
  await expect(dialog(page)).toContainText('Looking for it');
  await button(page, 'Cancel').click();
  await expect(dialog(page)).toBeHidden();
  await button(page, 'Yes, it’s on').click();
  await expect(async () => {
    await page.clock.runFor(5_000);
    await expect(dialog(page)).toContainText('check that its light is on', { timeout: 300 });
  }).toPass();
  simulator.faults.clear();
  await button(page, 'Try again').click();
  await question(page, 'We found it');
  await button(page, 'Yes, this is mine').click();
  await expect.poll(() => ownerOf(app, timer)).toBe('new');
});

for (const [fault, words] of [
  ['bluetoothOff', 'Turn on Bluetooth'],
  ['refusesBluetooth', 'Allow that in the settings'],
] as const) {
  test(`with ${fault} people read what is missing, and go on once it is there`, async ({ app }) => {
    const { page, simulator } = app;
    const timer = unbox(simulator, 'rk42');
    const heal = simulator.faults.add({ phone: true, fault });
    await begin(app, 'Outdoor timer');
    await button(page, 'Yes, it’s on').click();
    await expect(dialog(page)).toContainText(words);
    await expect(button(page, 'Open settings')).toBeVisible();
    heal();
    await button(page, 'Try again').click();
    await question(page, 'We found it');
    await button(page, 'Yes, this is mine').click();
    await expect.poll(() => ownerOf(app, timer)).toBe('new');
  });
}

test('who gives up leaves nothing behind, and begins anew at once', async ({ app }) => {
  const { page, simulator } = app;
  const timer = unbox(simulator, 'rk42');
  await begin(app, 'Outdoor timer');
  await lookFor(app, timer);
  await button(page, 'Yes, this is mine').click();
  await question(page, 'Which Wi-Fi may it use?');
  expect([ownerOf(app, timer), timer.state.network_key]).toEqual(['new', expect.any(String)]);
  for (const before of ['We found it', 'Is it switched on?', 'Which one do you have?']) {
    await button(page, 'Back').click();
    await question(page, before);
  }
  await button(page, 'Outdoor timer').click();
  await expect.poll(() => [ownerOf(app, timer), timer.state.network_key]).toEqual([undefined, undefined]);
  await lookFor(app, timer);
});
