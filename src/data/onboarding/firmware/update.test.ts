/*
 * Checks when the firmware step lets the set-up go on, with the updater and the navigation mocked
 * and the clock faked. Each test begins a pass for one device, with the real firmware step
 * followed by one that only counts its starts in goneOn. The tests let an update succeed, fail,
 * hang or lose its page, then read that count. The last table asks the step itself which devices
 * and flows it applies to.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { beginInSetup, firmwareUpdater, goOnAfterUpdate, updateInSetup, updateInSetupModal } from './update';
import { beginPass, endPass } from '../pass';
import { checkForFirmwareUpdate, updateFirmware } from '@/data/firmware/run';
import { clear, read, write } from '@/db/core';
import { setSteps, stepAfter } from '../runner';
import { isaFlow } from '@/models/onboarding';

vi.mock('@/lib/navigation');
vi.mock('@/data/firmware/run');

const device = {
  id: 'new',
  type: 'sprinkler_timer',
  hardware_version: 'DP52-0001',
  mac_address: 'm',
  user_id: 'me',
} as const;
const goneOn = vi.fn(() => {});

beforeEach(() => {
  vi.useFakeTimers();
  vi.clearAllMocks();
  vi.spyOn(console, 'log').mockReturnValue();
  // An update noted by an earlier test would make beginInSetup return early or skip the offer.
  clear('common.firmware-update', 'common.modal-stack');
  write('records.devices.new', device);
  write('common.session', { user_id: 'me' });
  beginPass({ flow: 'onboarding/dp5x-flow', 'current-device': device });
  setSteps([firmwareUpdater, { id: 'device-name', start: goneOn }]);
});
afterEach(endPass);

const visit = () => new AbortController();
/**
 * Longer than the 1,500 ms that goOnOnceDone waits after an update, so a late start of the next
 * step would show.
 */
const pass = () => vi.advanceTimersByTimeAsync(10_000);

describe('where every new device gets the newest software', () => {
  beforeEach(() => write('config.can-skip-onboarding-firmware-updates?', false));

  it('the set-up goes on by itself, and once, however often the update was asked for', async () => {
    vi.mocked(updateFirmware).mockResolvedValue('0010');
    const { signal } = visit();
    void beginInSetup(signal);
    // Both calls reach goOnOnceDone and wait side by side, yet the next step may start only once.
    void updateInSetup(signal);
    await pass();
    expect(goneOn).toHaveBeenCalledTimes(1);
  });

  it('people who went on before it was done are not led there again', async () => {
    const update = Promise.withResolvers<string>();
    vi.mocked(updateFirmware).mockReturnValue(update.promise);
    void beginInSetup(visit().signal);
    await goOnAfterUpdate();
    update.resolve('0010');
    await pass();
    expect(goneOn).toHaveBeenCalledTimes(1);
  });

  it.each([
    [
      'an update that failed',
      () => vi.mocked(updateFirmware).mockRejectedValue(new Error('The link is gone')),
    ],
    ['somebody who turned to something else', (page: AbortController) => page.abort()],
    [
      'a device that has to be reset',
      () => write('common.firmware-update.new', { state: 'installing', 'bootloader-recovery': true }),
    ],
  ])('it waits for %s', async (_name, happen) => {
    vi.mocked(updateFirmware).mockResolvedValue('0010');
    const page = visit();
    // Has to come after the resolved mock, which the failing case replaces, and before the update,
    // which must find the page left or the reset noted.
    happen(page);
    await updateInSetup(page.signal);
    await pass();
    expect(goneOn).not.toHaveBeenCalled();
  });
});

describe('where people may do without it', () => {
  beforeEach(() => write('config.can-skip-onboarding-firmware-updates?', true));

  // Each row gives the cloud's answer, the dialog expected and how often the set-up goes on: a
  // release opens the dialog and leaves the count at 0, no release or a failed check makes it 1.
  it.each([
    ['new software is offered', async () => ({ firmware_version: '0010' }), updateInSetupModal, 0],
    ['a device that has it goes on', async () => undefined, undefined, 1],
    ['a cloud that says nothing holds nobody up', () => Promise.reject(new Error('No answer')), undefined, 1],
  ])('%s', async (_name, check, dialog, times) => {
    vi.mocked(checkForFirmwareUpdate).mockImplementation(check);
    await beginInSetup(visit().signal);
    expect([read('common.modal-stack.0'), goneOn.mock.calls.length]).toEqual([dialog, times]);
    expect(updateFirmware).not.toHaveBeenCalled();
  });
});

// Wi-Fi counts only outside the Bluetooth-only flows, so the same RK42 gives true in one flow and
// false in the other. A cellular flow is enough without a network interface, and the flood sensor
// is ruled out before its Wi-Fi is looked at.
it.each([
  ['DP52-0001', 'onboarding/dp5x-flow', {}, true],
  ['RK42-0001', 'onboarding/rk42-flow', { network_interface: 'wifi' }, true],
  ['RK42-0001', 'onboarding/rk42-bt-only-flow', { network_interface: 'wifi' }, false],
  ['JNV-0001', 'onboarding/jnv-ethernet-flow', { network_interface: 'ethernet' }, false],
  ['JNV-0001', 'onboarding/jnv-cellular-flow', {}, true],
  ['WD1-0001', 'onboarding/flood-sensor-flow', { network_interface: 'wifi' }, false],
] as const)('%s in the %s with %o', (hardware_version, flow, more, applies) => {
  const found = { ...device, hardware_version, ...more };
  const situation = {
    device: found,
    // Bound to the flow of the row, since the pass begun before each test is in the dp5x flow.
    flowIsa: (wider: typeof flow | 'onboarding/cellular-flow') => isaFlow(flow, wider),
    onboarding: {},
  };
  expect(stepAfter([firmwareUpdater], undefined, situation as never)).toBe(
    applies ? firmwareUpdater : undefined,
  );
});
