import { BleFailure, disconnect, isBootloaderMode, write } from '@/lib/ble/core';
import type { DeviceCommand } from '@/lib/protocol/commands';
import type { DeviceRecord } from '@/schema/device';
import type { Update } from './updater';
import { ask } from '@/data/socket/ask';
import { connectDevice } from '@/data/link/ble';
import { isDeviceNotFound } from '@/lib/ble/state-machine';
import { isSameVersion } from './image';
import { print } from '@/util/log';
import { sleep } from '@/util/waiting';

/** The device has its new software, or should have, but doesn't say so. */
export class NotHeard extends Error {
  override readonly name = 'NotHeard';
}

/** The device is too far away, or has no power. */
export class NotFound extends Error {
  override readonly name = 'NotFound';
}

/** The phone's Bluetooth was needed for something more important. */
export class Interrupted extends Error {
  override readonly name = 'Interrupted';
}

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

/** The same, and says so. */
export async function link(update: Update): Promise<void> {
  update.report({ state: 'ble-connecting' });
  await connect(update);
}

/** What the device itself says that it runs. */
export async function askVersion({ device, signal }: Update): Promise<string | undefined> {
  const line = { device, write: (command: DeviceCommand) => write(device.mac_address ?? '', command) };
  const { fw_version } = await ask(line, { event: 'get_device_info' }, signal);
  return fw_version;
}

const restartMs = 2_000;
const mostQuestions = 4;

/**
 * Waits until the device is back from its restart and runs the image: that alone shows that all went well. Rejects when
 * it runs something else, and with `NotHeard` when it can't be asked.
 */
export async function untilItRuns(update: Update): Promise<void> {
  const { device, version, signal } = update;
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
      print('The device does not say yet what it runs:', failure);
      continue;
    }
    if (isSameVersion(told, version)) return;
    throw new Error(`The device runs ${told} in place of ${version}`);
  }
  throw new NotHeard('The device does not say what it runs');
}
