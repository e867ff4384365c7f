/*
 * Runs whole firmware updates of three simulated devices, one for each way that an image can take,
 * and checks how they end. Before each test the app starts anew against the simulator, with real
 * timers until the setup is done and faked ones from then on. A test starts an update and hands
 * its promise to a loop that moves the simulator's clock and the faked timers by the same step
 * until the promise settles. Faults added to the simulator, or a replaced method of a device,
 * disturb the update on its way. Then the image, the device, the phone's record and the cloud's
 * table are compared.
 */
import * as db from '@/db/core';
import { afterAll, afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { askToUpdate, lowBatteryModal } from './begin';
import { checkForFirmwareUpdate, updateFirmware } from './run';
import { setWebsocket, startDeviceSession, stopDeviceSession } from '@/data/active-device';
import type { blockFaults } from '@simulator/faults';
import { connectDevice } from '@/data/link/ble';
import { fetch } from '@/data/fetch';
import { isStuck } from '@/data/device/stuck';
import { keepFirmware } from '@simulator/cloud/firmware';
import { startApp } from '@/data/testing/app';
import { takeLinkFor } from '@/lib/ble/core';
import { updateOf } from '@/data/device/update-state';
import { waterStations } from '@/data/socket/build-commands';
import { wordingOf } from './wording';

/**
 * Vitest runs hoisted code before the static imports, so the simulator has started by the time the
 * app's modules are loaded.
 */
const simulator = await vi.hoisted(async () => (await import('@simulator/testing')).startForApp());
afterAll(() => simulator.close());

vi.mock('@/lib/navigation');

/** One device for each way, with the release that is new for it. */
const families = {
  'in its bootloader': ['greenhouse', 'DP41-0001', 29, 256],
  'block by block': ['balcony', 'DP52-0001', 10, 8],
  'through the cloud': ['front_garden', 'RK42-0001', 43, 16],
} as const;
type Family = keyof typeof families;
const names = Object.keys(families) as Family[];

/**
 * Reads the record anew at each call, so a test sees what an update has changed since. The `!`
 * relies on the `fetch('devices')` of the setup.
 */
const device = (id: string) => db.read(['records', 'devices', id])!;

beforeEach(async () => {
  vi.spyOn(console, 'log').mockReturnValue();
  simulator.reset();
  await startApp(simulator);
  db.write('system.os', 'android');
  startDeviceSession();
  await fetch('devices');
  for (const [, hardware, version] of Object.values(families))
    keepFirmware(simulator.world, hardware, version);
  db.write('common.active-device-id', 'front_garden');
  await setWebsocket();
  // Faked last, so the setup above runs on real time. `setImmediate` is left real, as `pass` needs
  // it to let pending work through, and `Date` is faked so that elapsed time can be measured.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'Date'] });
});
afterEach(async () => {
  vi.useRealTimers();
  await stopDeviceSession();
  // `serveBlocks` listens under an id such as "firmware-update balcony", which this pattern
  // matches. No such entry may remain after a test, whether its update succeeded or failed.
  const waits = Object.keys(db.read('pipeline.ble', {})).filter(id => /wait|firmware/.test(id));
  expect(waits).toEqual([]);
});

/** Lets time run for the app and the garden alike. */
async function pass(ms = 250): Promise<void> {
  // Both clocks move by the same amount: if one stood still, the app would run into its timeouts
  // while the device did nothing, or the other way round.
  simulator.clock.advance(ms);
  await vi.advanceTimersByTimeAsync(ms);
  // Advancing the timers doesn't wait for real I/O. These four turns of the event loop give
  // messages between app and simulator a chance to arrive before the next step.
  for (let turns = 0; turns < 4; turns += 1) await new Promise(resolve => setImmediate(resolve));
}

/** Lets time run until the work has ended, and gives how. */
async function outcomeOf(
  work: Promise<unknown>,
  meanwhile = () => {},
  step = (): number | undefined => undefined,
): Promise<unknown> {
  // The result is wrapped in an object because `undefined` is a valid outcome: an update with
  // nothing to do gives just that, and must not look like one that still runs.
  let outcome: { readonly is: unknown } | undefined;
  // Both handlers are attached at once, so a rejection counts as handled even while the loop below
  // is still moving the time.
  work.then(
    result => (outcome = { is: result }),
    () => (outcome = { is: 'failed' }),
  );
  // The bound turns a hanging update into the outcome "without end". At the usual 250 ms a step,
  // that is 25,000,000 ms of faked time, nearly seven hours.
  for (let times = 0; times < 100_000 && outcome === undefined; times += 1) {
    // A `step` that gives `undefined` makes the default of `pass` apply, 250 ms.
    await pass(step());
    meanwhile();
  }
  return outcome === undefined ? 'without end' : outcome.is;
}

const update = (id: string) => updateFirmware({ device: device(id) });

/** The device has all of the image, and everybody knows that it runs it. */
function expectUpdated(id: string, version: number) {
  // Versions are kept as four digits: 29 becomes "0029", and with the hardware version DP41-0001
  // the file is "dp41_0001_0029.bin".
  const firmware_version = String(version).padStart(4, '0');
  const { state } = simulator.device(id);
  const file = `${state.hardware_version.toLowerCase().replace('-', '_')}_${firmware_version}.bin`;
  const sent = simulator.world.files.find(file);
  // The two fallbacks differ on purpose: with neither an image nor a file, an empty buffer is
  // compared with one byte, and the check fails instead of passing on nothing.
  expect(Buffer.from(state.image ?? []).equals(sent ?? Buffer.of(1))).toBe(true);
  expect([state.firmware_version, state.is_in_bootloader ?? false]).toEqual([firmware_version, false]);
  expect(device(id).firmware_version).toBe(firmware_version);
  expect(simulator.tables.devices.find(id)?.firmware_version).toBe(firmware_version);
  expect(updateOf(id)).toMatchObject({ state: 'finished', percent: 100 });
}

describe('new software reaches a device', () => {
  it.each(names)('%s', async name => {
    const [id, , version] = families[name];
    expect(await outcomeOf(update(id))).toBe(String(version).padStart(4, '0'));
    expectUpdated(id, version);
    // A second update right after the first resolves without a version, as there is nothing left
    // to bring.
    expect(await outcomeOf(update(id))).toBeUndefined();
    expect(updateOf(id)?.state).toBe('up-to-date');
  });

  const faults: readonly (typeof blockFaults)[number][] = [
    'losesBlock',
    'spoilsBlock',
    'hangsAtBlock',
    'dropsLinkAtBlock',
    'dropsLinkAfterBlock',
  ];
  const cases = (['in its bootloader', 'block by block'] as const).flatMap(name => {
    const blocks = families[name][3];
    // The fourth entry of a family serves as its number of blocks, and the first, a middle and the
    // last one are hit: 0, 128 and 255 of 256, or 0, 4 and 7 of 8. Two ways, five faults and three
    // places make 30 cases.
    return faults.flatMap(fault => [0, blocks / 2, blocks - 1].map(step => [name, fault, step] as const));
  });
  it.each(cases)('%s, though it %s %i', async (name, fault, step) => {
    const [id, , version] = families[name];
    simulator.faults.add({ device: simulator.device(id).mac, fault, step });
    expect(await outcomeOf(update(id))).toBe(String(version).padStart(4, '0'));
    expectUpdated(id, version);
    // A fault that is still listed would mean that the update went well without having met it.
    expect(simulator.faults.all.filter(one => one.fault === fault)).toEqual([]);
  });

  const deaths = names.flatMap(name => {
    const blocks = families[name][3];
    return [0, blocks / 2, blocks - 1].map(step => [name, step] as const);
  });
  it.each(deaths)('%s in a second try, after its battery died at block %i', async (name, step) => {
    const [id, , version] = families[name];
    simulator.faults.add({ device: simulator.device(id).mac, fault: 'batteryDiesAtBlock', step });
    expect(await outcomeOf(update(id))).toBe('failed');
    expect(updateOf(id)?.state).toBe('error');
    // The first update has to fail for good while the fault lasts. Only after it is cleared can
    // the second one get through.
    simulator.faults.clear();
    expect(await outcomeOf(update(id))).toBe(String(version).padStart(4, '0'));
    expectUpdated(id, version);
  });

  it.each(names)('%s or not at all: one that says nothing ends the update', async name => {
    const [id] = families[name];
    simulator.faults.add({ device: simulator.device(id).mac, fault: 'silent' });
    expect(await outcomeOf(update(id))).toBe('failed');
    expect(updateOf(id)?.state).toBe('error');
  });

  it('in a second try, after the phone had to stop the water of another one', async () => {
    const [id, , version] = families['block by block'];
    const isSending = () => updateOf(id)?.state === 'sending-blocks';
    const interrupted = update(id);
    // The link is taken for another device as soon as blocks are on their way. `troubleOf` then
    // names the `Interrupted` failure, which the state below has to show.
    expect(await outcomeOf(interrupted, () => isSending() && takeLinkFor(device('greenhouse')))).toBe(
      'failed',
    );
    expect(updateOf(id)).toMatchObject({ state: 'error', trouble: 'interrupted' });
    expect(await outcomeOf(update(id))).toBe(String(version).padStart(4, '0'));
    expectUpdated(id, version);
  });

  it('through the cloud, though the connection to that dies without a word', async () => {
    const [id, , version] = families['through the cloud'];
    const isSending = () => updateOf(id)?.state === 'sending-blocks';
    let over: (() => void) | undefined;
    const dies = () =>
      isSending() && (over ??= simulator.faults.add({ path: '/socket', fault: 'diesUnclosed' }));
    expect(await outcomeOf(update(id), dies)).toBe(String(version).padStart(4, '0'));
    expectUpdated(id, version);
  });

  it('after another one, which the phone is still busy with', async () => {
    const [id, , version] = families['block by block'];
    const [other] = families['in its bootloader'];
    const first = update(other);
    const isSending = () => updateOf(other)?.state === 'sending-blocks';
    let second: Promise<unknown> | undefined;
    // The second update starts while the first is sending, and has a loop of its own that moves
    // the time too. It is expected to be turned away, and to succeed when asked again after the
    // first has ended.
    await outcomeOf(first, () => isSending() && (second ??= outcomeOf(update(id))));
    expect(await second).toBe('failed');
    expect(wordingOf(updateOf(id), device(id))).toMatchObject({ title: 'updates.not-begun' });
    expect(await outcomeOf(update(id))).toBe(String(version).padStart(4, '0'));
  });

  it('also when it gets into its bootloader only at the very last call', async () => {
    const [id, , version] = families['in its bootloader'];
    const timer = simulator.device(id);
    // Bound before the spy takes its place: calling `timer.obey` from within the replacement would
    // call the replacement again.
    const obey = timer.obey.bind(timer);
    let calls = 0;
    vi.spyOn(timer, 'obey').mockImplementation(command => {
      if (command.event === 'set_bootloader_mode') calls += 1;
      // `enterBootloader` knocks four times before it gives up an attempt. With one command for
      // each knock, the twentieth is the last knock of a fifth attempt.
      if (command.event !== 'set_bootloader_mode' || calls === 20) obey(command);
    });
    expect(await outcomeOf(update(id))).toBe(String(version).padStart(4, '0'));
    expectUpdated(id, version);
  });

  it('later, and is not called stuck, when people walk away as it begins', async () => {
    const [id] = families['in its bootloader'];
    const timer = simulator.device(id);
    const obey = timer.obey.bind(timer);
    vi.spyOn(timer, 'obey').mockImplementation(command => {
      if (command.event !== 'set_bootloader_mode') return obey(command);
      simulator.faults.add({ device: timer.mac, fault: 'outOfReach' });
    });
    expect(await outcomeOf(update(id))).toBe('failed');
    expect(isStuck(device(id))).toBe(false);
  });

  it('and is neither stuck nor reset when people walk away before it says so: they come back, and all is well', async () => {
    const [id, , version] = families['in its bootloader'];
    const { mac } = simulator.device(id);
    const isInstalling = () => updateOf(id)?.state === 'installing';
    let back: (() => void) | undefined;
    const walkAway = () =>
      isInstalling() && (back ??= simulator.faults.add({ device: mac, fault: 'outOfReach' }));
    expect(await outcomeOf(update(id), walkAway)).toBe('failed');
    expect([isStuck(device(id)), wordingOf(updateOf(id), device(id))]).toEqual([
      false,
      { look: 'failed', title: 'updates.installing', text: 'updates.error-message.not-heard' },
    ]);
    // Takes the fault away again, so the device is back in reach.
    back?.();
    const obeyed = vi.spyOn(simulator.device(id), 'obey');
    expect(await outcomeOf(update(id))).toBe(String(version).padStart(4, '0'));
    expectUpdated(id, version);
    // The device already runs the image, so `runsAlready` ends the attempt before `bring`: it must
    // not be sent into its bootloader a second time.
    expect(obeyed.mock.calls.map(([{ event }]) => event)).not.toContain('set_bootloader_mode');
  });

  it('and isn’t offered it again, though the cloud has missed that the device has it', async () => {
    const [id, , version] = families['in its bootloader'];
    await outcomeOf(update(id));
    // No hub tells the cloud, and the phone's request got lost.
    simulator.faults.add({ device: simulator.device(id).mac, fault: 'offline' });
    simulator.tables.devices.merge(id, { firmware_version: '0001' });
    await outcomeOf(fetch('device', id));
    expect(device(id).firmware_version).toBe('0001');
    await outcomeOf(connectDevice(device(id)));
    expect(await outcomeOf(checkForFirmwareUpdate(device(id)))).toBeUndefined();
    // This reads the cloud's table as well, so the version has to get back there although the
    // device itself is offline.
    expectUpdated(id, version);
  });

  it('which the cloud then has no more plans for, and what others have set meanwhile stays', async () => {
    const [id, , version] = families['through the cloud'];
    const { devices } = simulator.tables;
    // The phone fetches the record before others change it in the cloud. If the update wrote back
    // the whole stale record, the notes would be lost.
    await fetch('device', id);
    devices.merge(id, { update_firmware_version_to: '0099', notes: 'The key is with Kim' });
    await outcomeOf(update(id));
    expectUpdated(id, version);
    expect(devices.find(id)).toMatchObject({
      update_firmware_version_to: null,
      notes: 'The key is with Kim',
    });
  });

  it.each([
    ['as the cloud knows', true],
    ['as only the device knows', false],
  ])('that waters, %s, only once its valve is closed: its bootloader closes none', async (_how, isKnown) => {
    const [id, , version] = families['in its bootloader'];
    const timer = simulator.device(id);
    // Offline, the device can't tell the cloud that it waters. The phone learns of it only because
    // `stopWater` asks the device itself.
    if (!isKnown) simulator.faults.add({ device: timer.mac, fault: 'offline' });
    timer.obey(waterStations([{ station: 1, run_time: 20 }]));
    await outcomeOf(fetch('device', id));
    expect(device(id).status?.watering_status !== undefined).toBe(isKnown);
    const obeyed = vi.spyOn(timer, 'obey');
    await outcomeOf(update(id));
    expectUpdated(id, version);
    const heard = new Set(obeyed.mock.calls.map(([{ event }]) => event));
    // A `Set` keeps the order of first occurrence, so this also proves that the water was stopped
    // before the first call into the bootloader.
    expect([...heard].filter(event => /stop|bootloader/.test(event))).toEqual([
      'stop_watering',
      'set_bootloader_mode',
    ]);
  });

  it('of any size: what goes on is not ended, however slowly the device writes', async () => {
    const [id, hardware] = families['in its bootloader'];
    keepFirmware(simulator.world, hardware, 30, 2 ** 20);
    const slowMs = 15;
    let known = 0;
    const writtenMeanwhile = () => {
      const { received } = simulator.device(id).state;
      if (received === undefined) return undefined;
      // Time moves by 15 ms for each unit that the device has newly heard, and by at least 1 ms so
      // that it doesn't stand still.
      const ms = Math.max(1, (received.heard - known) * slowMs);
      known = received.heard;
      return ms;
    };
    const begunAt = Date.now();
    expect(await outcomeOf(update(id), undefined, writtenMeanwhile)).toBe('0030');
    // An image of 2 ** 20 bytes makes 65,536 blocks of 16 bytes; at 15 ms each, that is 983,040
    // ms. The time is faked, whereas the 120,000 ms given to the test are real.
    expect(Date.now() - begunAt).toBeGreaterThan(900_000);
    expectUpdated(id, 30);
  }, 120_000);

  it.each(names)(
    '%s only where the cloud names some: an answer that says nothing offers none',
    async name => {
      const [id] = families[name];
      simulator.faults.add({ path: '/api/device_updates/*', fault: 'answers', status: 200, body: {} });
      // An empty answer has to count as a failure. `undefined` would mean that the device is up to
      // date.
      expect(await outcomeOf(checkForFirmwareUpdate(device(id)))).toBe('failed');
    },
  );

  it('with a low battery only after a warning, also when the cloud’s first answer gets lost', async () => {
    const [id] = families['in its bootloader'];
    db.write(['records', 'devices', id, 'battery'], { mv: 2_060 });
    simulator.faults.add({ path: '/api/device_updates/*', fault: 'dropsConnection', times: 1 });
    expect(await outcomeOf(askToUpdate(id, new AbortController().signal))).toBe(false);
    // The warning is open and the device has no update state: nothing has begun before people
    // decide.
    expect([db.isModalOpen(lowBatteryModal), updateOf(id)]).toEqual([true, undefined]);
  });

  it('once, however many ask for it', async () => {
    const [id, , version] = families['block by block'];
    const first = update(id);
    const second = update(id);
    // The very same promise is expected, not just an equal outcome, so the second call can't have
    // started an update of its own.
    expect(second).toBe(first);
    await outcomeOf(first);
    expectUpdated(id, version);
  });
});
