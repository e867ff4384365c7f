import { BleFailure, disconnect, isBootloaderMode, write } from '@/lib/ble/core';
import { type Line, ask } from '@/data/socket/ask';
import { NotFound, NotHeard, Silent } from './failures';
import { isDeviceNotFound, isDeviceReady } from '@/lib/ble/state-machine';
import type { DeviceRecord } from '@/schema/device';
import type { Update } from './updater';
import { connectDevice } from '@/data/link/ble';
import { isSameVersion } from './image';
import { print } from '@/util/log';
import { read } from '@/db/core';
import { sleep } from '@/util/waiting';

async function connectOnce(device: DeviceRecord): Promise<void> {
  try {
    await connectDevice(device);
  } catch (cause) {
    const isMissing = !(cause instanceof BleFailure) && isDeviceNotFound(device);
    throw isMissing ? new NotFound('The device can’t be found', { cause }) : cause;
  }
}

const scanPauseMs = 30_000;

/** Links to the device. A phone that has looked around too often takes its break first. */
export async function connect({ device, signal }: Update): Promise<void> {
  try {
    await connectOnce(device);
  } catch (failure) {
    if (!(failure instanceof BleFailure) || failure.reason !== 'scanned-too-often') throw failure;
    await sleep(scanPauseMs, signal);
    signal.throwIfAborted();
    await connectOnce(device);
  }
  signal.throwIfAborted();
}

/** Links to the device, and shows meanwhile that the phone does so. */
export async function link(update: Update): Promise<void> {
  update.report({ state: 'ble-connecting' });
  await connect(update);
}

/** The link to the device, whatever else the phone uses to reach it. */
export const linkTo = (device: DeviceRecord): Line => ({
  device,
  write: command => write(device.mac_address ?? '', command),
});

type Question = Pick<Update, 'device' | 'version'> & { readonly signal?: AbortSignal | undefined };

/** What the device itself says that it runs. */
async function askVersion({ device, signal }: Omit<Question, 'version'>): Promise<string | undefined> {
  const { fw_version } = await ask(linkTo(device), { event: 'get_device_info' }, signal);
  return fw_version;
}

/**
 * The linked device says that it has this version: an earlier update may have got there unnoticed. Developers who have
 * the cloud believe in an older one want to update it all the same.
 */
export async function runsAlready({ version, ...question }: Question): Promise<boolean> {
  if (isBootloaderMode(question.device) || read('config.can-fake-firmware-downgrades?') === true)
    return false;
  return isSameVersion(await askVersion(question).catch(() => undefined), version);
}

const restartMs = 2_000;
const mostQuestions = 4;

/** The device has lost its key: no phone gets in before people have reset it. */
const wantsReset = (failure: unknown) =>
  failure instanceof BleFailure && ['was-reset', 'factory-reset-needed'].includes(failure.reason);

/**
 * Waits until the device is back from its restart and runs the image: that alone shows that all went well. Rejects when
 * it runs something else, with `Silent` when it is there and doesn't say, and with `NotHeard` when it can't be reached.
 */
export async function untilItRuns(update: Update): Promise<void> {
  const { device, version, signal } = update;
  let isThere = false;
  for (let questions = 1; questions <= mostQuestions; questions += 1) {
    await disconnect(device);
    await sleep(restartMs, signal);
    signal.throwIfAborted();
    let told: string | undefined;
    try {
      await connect(update);
      if (isBootloaderMode(device)) throw new Error('The device is back in its bootloader');
      told = await askVersion(update);
    } catch (failure) {
      signal.throwIfAborted();
      if (isBootloaderMode(device)) throw failure;
      isThere = isDeviceReady(device) || wantsReset(failure);
      print('The device does not say yet what it runs:', failure);
      continue;
    }
    if (isSameVersion(told, version)) return;
    throw new Error(`The device runs ${told} in place of ${version}`);
  }
  throw isThere
    ? new Silent('The device does not say what it runs')
    : new NotHeard('The device can’t be asked what it runs');
}
