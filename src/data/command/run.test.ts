/*
 * Drives runCommand on a fake clock and reads from the database what people would see. Links,
 * fetches and confirmed sends are mocks that answer or refuse after a given time, while the
 * dialog, the rights and the choice between cloud and Bluetooth run as they are. A typical test
 * sets the mocks, starts a command without awaiting it, moves the clock and looks at dialog(); a
 * command whose failure is shown stays pending until people answer or close the dialog, or the
 * device proves it wrong. beforeEach puts back one device, d, owned by the person signed in.
 */
import { BleFailure, isBootloaderMode } from '@/lib/ble/core';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { clear, closeModal, read, showModal, write } from '@/db/core';
import { commandModal, tryAgain } from './dialog';
import { ensureConnected, isReachable, linkQuietly } from '@/data/active-device/connect';
import { fetch, fetchOnce } from '@/data/fetch';
import { forgetUpdate, noteUpdate } from '@/data/device/update-state';
import { hasBeenDone, sendConfirmed, sendUnlessDone } from '@/data/command/confirmed';
import { isHeardFromHere, openWaysTo } from '@/data/socket/ways';
import type { DeviceStatus } from '@/schema/device';
import type { SocketPayload } from '@/lib/socket';
import { appState } from '@/platform/app-state';
import { publishAppState } from '@/lib/app-state';
import { requestReview } from '@/platform/review';
import { runCommand } from './run';
import { setLocale } from '@/locales/core';
import { waterStations } from '@/data/socket/build-commands';

vi.mock('@/data/active-device/connect');
vi.mock('@/data/fetch');
vi.mock('@/data/command/confirmed', async original => ({
  ...(await original<object>()),
  sendConfirmed: vi.fn(),
  hasBeenDone: vi.fn(),
  sendUnlessDone: vi.fn(),
}));
vi.mock('@/data/socket/ways');
// BleFailure has to stay the real class, because the dialog tells failures apart with instanceof.
vi.mock('@/lib/ble/core', async original => ({ ...(await original<object>()), isBootloaderMode: vi.fn() }));
vi.mock('@/platform/app-state');
vi.mock('@/platform/review');

const confirmAfter = (ms: number) => () =>
  new Promise<SocketPayload>(resolve => {
    setTimeout(() => resolve({}), ms);
  });
/**
 * A plain Error is neither NotAllowed nor a BleFailure, so the advice depends on the state of the
 * device and on isHeardFromHere.
 */
const refuseAfter = (ms: number) => () =>
  new Promise<never>((_resolve, reject) => {
    setTimeout(() => reject(new Error('silent')), ms);
  });

const told = { title: 'Stop', body: 'Stopping' };
const stop = () => runCommand('d', { event: 'stop_watering' }, told);
const skip = () => runCommand('d', { event: 'skip_active_station' }, { title: 'Skip', body: 'Skipping' });
const dialog = () =>
  read('common.showing-modal') === commandModal ? read(`forms.${commandModal}.state`) : undefined;

beforeEach(() => {
  vi.useFakeTimers();
  // Resetting also takes away the return values, so the defaults below have to come after it.
  vi.resetAllMocks();
  vi.mocked(isHeardFromHere).mockReturnValue(true);
  vi.mocked(openWaysTo).mockReturnValue([]);
  vi.mocked(isReachable).mockReturnValue(true);
  setLocale('en_US');
  clear('records.device_authorizations');
  write('common.session', { user_id: 'me' });
  write('records.devices', { d: { id: 'd', name: 'Lawn', user_id: 'me' } });
});
afterEach(() => {
  // Closing the dialog settles a command that waits for an answer to its failure. Then leftover
  // timers run out while the clock is still fake, so that none reaches the next test.
  closeModal();
  vi.runAllTimers();
  vi.useRealTimers();
});

it('tells until the device has confirmed, and may ask for a review a second later', async () => {
  vi.mocked(sendConfirmed).mockImplementation(confirmAfter(700));
  const done = stop();
  await vi.advanceTimersByTimeAsync(699);
  expect(dialog()).toMatchObject({ ...told, step: 'sent' });
  await vi.advanceTimersByTimeAsync(1);
  expect([await done, read('common.modal-stack')]).toEqual([true, []]);
  expect(requestReview).not.toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(1_000);
  expect(requestReview).toHaveBeenCalledOnce();
});

it('takes a second tap for the first, but a try after it was put aside for another', async () => {
  vi.mocked(sendConfirmed).mockImplementation(confirmAfter(5_000));
  void stop();
  // The dialog on top tells of the same device with the same words and is still at 'sent', so the
  // second tap ends at once with false. Closed, it no longer matches, and the third tap is sent.
  expect(await stop()).toBe(false);
  closeModal();
  void stop();
  await vi.advanceTimersByTimeAsync(0);
  expect(sendConfirmed).toHaveBeenCalledTimes(2);
  // The same button of another timer is another one.
  write('records.devices.e', { id: 'e', name: 'Roses', user_id: 'me' });
  void runCommand('e', { event: 'stop_watering' }, told);
  await vi.advanceTimersByTimeAsync(0);
  // The wording is the same as for d; the device id alone makes it another command.
  expect(vi.mocked(sendConfirmed).mock.lastCall?.[0]).toBe('e');
});

it('says that the device is silent also when people are elsewhere by then, and takes away nothing from them', async () => {
  vi.mocked(sendConfirmed).mockImplementation(refuseAfter(30_000));
  const done = stop();
  closeModal();
  showModal('their-own');
  await vi.advanceTimersByTimeAsync(30_600);
  expect(dialog()).toMatchObject({ step: 'failed', body: expect.stringContaining('Lawn isn’t answering') });
  // The first entry is the one on top: the failure covers their own modal and does not replace it.
  expect(read('common.modal-stack')).toEqual([commandModal, 'their-own']);
  closeModal(commandModal);
  expect(await done).toBe(false);
});

it('tells of each silent timer in turn, as when the hub of three is off', async () => {
  vi.mocked(sendConfirmed).mockImplementation(refuseAfter(30_000));
  const names = { d: 'Lawn', e: 'Roses', f: 'Herbs' };
  for (const [id, name] of Object.entries(names)) {
    write(['records', 'devices', id], { id, name, user_id: 'me' });
    void runCommand(id, { event: 'stop_watering' }, told);
    await vi.advanceTimersByTimeAsync(1_000);
  }
  // The three started a second apart, so they fail after 30, 31 and 32 seconds. By now all have
  // failed, but the later ones wait until the dialog of the one before is closed.
  await vi.advanceTimersByTimeAsync(60_000);
  for (const name of Object.values(names)) {
    expect(dialog()).toMatchObject({ step: 'failed', body: expect.stringContaining(name) });
    closeModal();
    await vi.advanceTimersByTimeAsync(1_000);
  }
  expect(dialog()).toBeUndefined();
});

it('tells who looks after many gardens in which street the silent timer is', async () => {
  write('system.variant', 'pro');
  write('records.devices.d.address', { street: '12 Hill Road' });
  vi.mocked(sendConfirmed).mockImplementation(refuseAfter(100));
  void stop();
  await vi.advanceTimersByTimeAsync(1_000);
  // The text was made when the command failed, so the variant can go before the check, and a
  // failed check does not leave it to later tests.
  clear('system.variant');
  expect(dialog()?.body).toContain('Lawn · 12 Hill Road isn’t answering');
});

it('says nothing of a device that is gone, as after a sign-out', async () => {
  vi.mocked(sendConfirmed).mockImplementation(refuseAfter(100));
  const done = stop();
  await vi.advanceTimersByTimeAsync(50);
  // The record goes at 50 ms, the failure comes at 100: tellFailure then finds no device and
  // closes the dialog.
  write('records.devices', {});
  await vi.advanceTimersByTimeAsync(1_000);
  expect([await done, dialog()]).toEqual([false, undefined]);
});

it.each([
  ['gets new software', 'Leave it on', () => noteUpdate('d', { state: 'sending-blocks' })],
  ['waits for it', 'can’t water until', () => vi.mocked(isBootloaderMode).mockReturnValue(true)],
])('sends nobody to the power of a device that %s', async (_case, advice, begin) => {
  vi.mocked(sendConfirmed).mockImplementation(refuseAfter(10));
  // Both states are looked at before isHeardFromHere, which is true here and would otherwise lead
  // to the advice on a silent device.
  begin();
  void stop();
  await vi.advanceTimersByTimeAsync(10);
  expect(dialog()).toMatchObject({ step: 'failed', body: expect.stringContaining(advice) });
  // beforeEach does not set the update state back, so it is taken away here.
  forgetUpdate('d');
});

it('looks for the fault where it is when nothing leaves the phone', async () => {
  vi.mocked(sendConfirmed).mockImplementation(refuseAfter(10));
  vi.mocked(isHeardFromHere).mockReturnValue(false);
  void stop();
  await vi.advanceTimersByTimeAsync(10);
  expect(dialog()).toMatchObject({ step: 'failed', body: expect.stringContaining('Your phone') });
});

it('leaves the dialog to the newest command', async () => {
  vi.mocked(sendConfirmed).mockImplementationOnce(confirmAfter(100)).mockImplementation(confirmAfter(5_000));
  void stop();
  await vi.advanceTimersByTimeAsync(50);
  void skip();
  // The stop is confirmed at 100 ms, but the skip announced itself at 50 and is the newest, so the
  // dialog stays. The skip itself is not confirmed until 5,050.
  await vi.advanceTimersByTimeAsync(4_000);
  expect(dialog()).toMatchObject({ title: 'Skip', step: 'sent' });
});

it('tries again at the press of a button, and whoever waits for the outcome gets the last one', async () => {
  vi.mocked(sendConfirmed).mockImplementationOnce(refuseAfter(100)).mockImplementation(confirmAfter(100));
  const done = stop();
  await vi.advanceTimersByTimeAsync(600);
  expect(dialog()?.step).toBe('failed');
  tryAgain();
  await vi.advanceTimersByTimeAsync(0);
  expect(dialog()).toMatchObject({ ...told, step: 'sent' });
  await vi.advanceTimersByTimeAsync(100);
  expect(await done).toBe(true);
  expect(sendConfirmed).toHaveBeenCalledTimes(2);
});

it('sends nothing again that has been done after all', async () => {
  vi.mocked(sendConfirmed).mockImplementation(refuseAfter(100));
  // The app asks this before it sends again. A skip said twice would pass over two stations, so
  // one send has to be enough.
  vi.mocked(hasBeenDone).mockResolvedValue(true);
  const done = skip();
  await vi.advanceTimersByTimeAsync(600);
  tryAgain();
  expect(await done).toBe(true);
  expect(sendConfirmed).toHaveBeenCalledOnce();
});

it('lets people stop the water also while it finds out whether a start has been heard after all', async () => {
  vi.mocked(sendConfirmed).mockImplementation(refuseAfter(100));
  // This question never gets its answer, which holds the second try at the point before anything
  // is sent.
  vi.mocked(hasBeenDone).mockReturnValue(new Promise(() => {}));
  void runCommand('d', waterStations([{ station: 3, run_time: 10 }]), { title: 'Water', body: 'Starting' });
  await vi.advanceTimersByTimeAsync(600);
  tryAgain();
  await vi.advanceTimersByTimeAsync(100);
  expect(dialog()).toMatchObject({ step: 'sent', mayWater: true });
});

it('sends nothing to a device that is out of reach, and says so unless another dialog does', async () => {
  vi.mocked(isReachable).mockReturnValue(false);
  vi.mocked(ensureConnected).mockRejectedValue(new Error('not found'));
  const first = skip();
  await vi.advanceTimersByTimeAsync(600);
  expect([dialog()?.step, vi.mocked(fetch).mock.calls]).toEqual(['failed', [['device', 'd']]]);
  closeModal();
  expect(await first).toBe(false);
  // Here the attempt to link opens a modal of its own. A second dialog about the same failure
  // would cover it, so the command just ends with false.
  vi.mocked(ensureConnected).mockImplementation(async () => {
    showModal('bluetooth');
    throw new Error('not found');
  });
  expect(await skip()).toBe(false);
  expect(read('common.modal-stack')).toEqual(['bluetooth']);
  expect(sendConfirmed).not.toHaveBeenCalled();
});

const beside = {
  id: 'd',
  name: 'Lawn',
  user_id: 'me',
  mac_address: 'aa',
  hardware_version: 'RK42-0001',
} as const;

it('sends Stop whatever the app believes, and again over a link that it finds meanwhile', async () => {
  write('records.devices', { d: { ...beside, ble_network_key: 'key' } });
  vi.mocked(isReachable).mockReturnValue(false);
  vi.mocked(linkQuietly).mockImplementation(
    () =>
      new Promise(resolve => {
        setTimeout(resolve, 3_000);
      }),
  );
  vi.mocked(sendConfirmed).mockImplementation(refuseAfter(30_000));
  vi.mocked(sendUnlessDone).mockResolvedValue();
  const done = stop();
  // No await comes before this check: Stop goes out within the call itself, without waiting for
  // the right or a link.
  expect(sendConfirmed).toHaveBeenCalledOnce();
  // The link takes 3 seconds, and Stop is then sent over it. That success counts at once, although
  // the first send stays open until 30 seconds.
  await vi.advanceTimersByTimeAsync(3_100);
  expect(await done).toBe(true);
});

it('looks for a silent device by Bluetooth after 5 seconds, whatever the cloud claims', async () => {
  write('records.devices', { d: { ...beside, ble_network_key: 'key' } });
  vi.mocked(sendConfirmed).mockImplementation(refuseAfter(30_000));
  vi.mocked(sendUnlessDone).mockResolvedValue();
  const stopped = stop();
  await vi.advanceTimersByTimeAsync(4_900);
  expect(linkQuietly).not.toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(200);
  expect(await stopped).toBe(true);
  // What still waits for its answer is carried on by the new way: said twice, two zones would be skipped.
  const skipped = skip();
  // 29 seconds in, the skip has had its link since second 5 but has not been sent again: the
  // single sendUnlessDone is that of Stop. At 30 its first send fails, and then it is repeated.
  await vi.advanceTimersByTimeAsync(29_000);
  expect([vi.mocked(linkQuietly).mock.calls.length, vi.mocked(sendUnlessDone).mock.calls.length]).toEqual([
    2, 1,
  ]);
  await vi.advanceTimersByTimeAsync(1_000);
  expect(await skipped).toBe(true);
});

it.each([
  ['whose access has ended', () => write('records.devices', {})],
  [
    'who may only look',
    () => {
      const abilities = { control_device: false };
      const access = { id: 'a', device_id: 'd', user_id: 'guest', abilities };
      write([
        ['common.session', { user_id: 'guest' }],
        ['records.device_authorizations', { a: access }],
      ]);
    },
  ],
])('links nobody %s, unless they stop the water', async (_who, tell) => {
  vi.mocked(sendConfirmed).mockImplementation(refuseAfter(30_000));
  vi.mocked(linkQuietly).mockReturnValue(new Promise(() => {}));
  write('records.devices', { d: { ...beside, ble_network_key: 'key', user_id: 'owner' } });
  // The right is lost at the moment the app asks the cloud, after the command has been given.
  vi.mocked(fetchOnce).mockImplementation(async () => {
    tell();
    return undefined;
  });
  void skip();
  await vi.advanceTimersByTimeAsync(31_000);
  expect(linkQuietly).not.toHaveBeenCalled();
  // Without a device record the dialog is closed, and without the ability it tells the failure, so
  // both cases have left 'sent'.
  expect(dialog()?.step).not.toBe('sent');

  // The first case has removed the record, and Stop needs it to look for a link. Five seconds of
  // silence come first, hence the six below.
  write('records.devices', { d: { ...beside, ble_network_key: 'key', user_id: 'owner' } });
  void stop();
  await vi.advanceTimersByTimeAsync(6_000);
  expect(linkQuietly).toHaveBeenCalledOnce();
});

it('asks the cloud once for each command whether a guest may still give it', async () => {
  const abilities = { control_device: true };
  const access = { id: 'a', device_id: 'd', user_id: 'me', abilities, heard_at: Date.now() };
  write('records.devices', { d: { ...beside, user_id: 'owner' } });
  write('records.device_authorizations', { a: access });
  vi.mocked(sendConfirmed).mockImplementation(confirmAfter(100));
  const skipped = skip();
  await vi.advanceTimersByTimeAsync(1_000);
  expect(await skipped).toBe(true);
  expect(vi.mocked(fetchOnce).mock.calls.filter(([type]) => type === 'device_authorizations')).toHaveLength(
    1,
  );
});

it('tells nothing of a start that has been overtaken by Stop', async () => {
  let wanted: AbortSignal | undefined;
  vi.mocked(sendConfirmed).mockImplementationOnce((_id, _command, signal) => {
    wanted = signal;
    return new Promise((_resolve, reject) => {
      signal?.addEventListener('abort', () => reject(signal.reason));
    });
  });
  vi.mocked(sendConfirmed).mockImplementation(confirmAfter(1_000));
  const started = runCommand('d', waterStations([{ station: 3, run_time: 10 }]), {
    title: 'Water',
    body: 'Starting',
  });
  await vi.advanceTimersByTimeAsync(100);
  closeModal();
  const stopped = stop();
  // Checked before any await: Stop cancels the start within its own call.
  expect(wanted?.aborted).toBe(true);
  expect(await started).toBe(false);
  await vi.advanceTimersByTimeAsync(700);
  // Stop confirms after 1,000 ms, so at 700 its dialog still stands, and the end of the start has
  // neither closed nor replaced it.
  expect(dialog()).toMatchObject({ ...told, step: 'sent' });
  await vi.advanceTimersByTimeAsync(1_000);
  expect([await stopped, read('common.modal-stack')]).toEqual([true, []]);
});

it('takes a failure back that the device proves wrong', async () => {
  const run = {
    run_mode: 'manual',
    watering_status: { program: 'manual', stations: [{ station: 1, run_time: 5 }] },
  };
  const now = () => new Date().toISOString();
  write('records.devices.d.status', { ...run, status_updated_at: now() } as DeviceStatus);
  vi.mocked(sendConfirmed).mockImplementation(refuseAfter(30_000));
  const done = stop();
  await vi.advanceTimersByTimeAsync(30_700);
  expect(dialog()?.step).toBe('failed');
  // afterFailure watches the device records, so this write makes it look again. The water has
  // ended, the failure is settled as done, and the dialog closes without a press.
  write('records.devices.d.status', {
    run_mode: 'auto',
    watering_status: null,
    status_updated_at: now(),
  } as DeviceStatus);
  expect([await done, read('common.modal-stack')]).toEqual([true, []]);
});

it('asks the device before it tells anything to who comes back', async () => {
  vi.mocked(sendConfirmed).mockImplementation(refuseAfter(30_000));
  vi.mocked(hasBeenDone).mockResolvedValue(true);
  const done = stop();
  vi.mocked(appState).mockReturnValue('background');
  publishAppState('background');
  await vi.advanceTimersByTimeAsync(60_000);
  // The send was refused at 30 seconds, yet nothing is said while the app is in the background.
  expect(dialog()?.step).toBe('sent');
  vi.mocked(appState).mockReturnValue('active');
  publishAppState('active');
  expect([await done, read('common.modal-stack')]).toEqual([true, []]);
});

it('lets nobody wait for the cloud where only Bluetooth leads to the device', async () => {
  write('records.devices', { d: { ...beside, hardware_version: 'DP51-0001', ble_network_key: 'key' } });
  vi.mocked(isReachable).mockReturnValue(false);
  // A device that only Bluetooth reaches fails with its link, at once and not after the 30 seconds
  // of the other send. The reason leads to advice about the phone.
  vi.mocked(linkQuietly).mockRejectedValue(new BleFailure('off', 'ble-not-available'));
  vi.mocked(sendConfirmed).mockImplementation(refuseAfter(30_000));
  void stop();
  await vi.advanceTimersByTimeAsync(1_000);
  expect(dialog()).toMatchObject({ step: 'failed', body: expect.stringContaining('Turn on Bluetooth') });
});

it('links nobody who has turned to another device meanwhile, nor tells them of it there', async () => {
  write('common.active-device-id', 'd');
  vi.mocked(isReachable).mockReturnValue(false);
  vi.mocked(fetch).mockImplementation(
    () => new Promise(resolve => void setTimeout(() => resolve(undefined), 2_000)),
  );
  const watered = skip();
  await vi.advanceTimersByTimeAsync(1_000);
  write('common.active-device-id', 'other');
  // The fetch ends at 2 seconds, one after the turn to the other device, so the app finds that out
  // before it tries to link.
  await vi.advanceTimersByTimeAsync(2_000);
  expect([await watered, read('common.modal-stack')]).toEqual([false, []]);
  expect(ensureConnected).not.toHaveBeenCalled();
  // beforeEach leaves the active device alone, so this test clears it.
  clear('common.active-device-id');
});
