import { type Update, type Updater, tryToUpdate } from './updater';
import { connect, link, linkTo, runsAlready, untilItRuns } from './bluetooth';
import {
  disconnect,
  forgetDiscovered,
  getService,
  isBootloaderMode,
  requestHighPriorityConnection,
  write,
} from '@/lib/ble/core';
import { print, warn } from '@/util/log';
import { sleep, within } from '@/util/waiting';
import type { BleMessage } from '@/schema/ble';
import type { DeviceRecord } from '@/schema/device';
import { Silent } from './failures';
import { TranscodingError } from '@/lib/serialize/common';
import { ask as askDevice } from '@/data/socket/ask';
import { askedNow } from '@/data/command/asked';
import { isDeviceReady } from '@/lib/ble/state-machine';
import { metaWateringStatus } from '@/data/watering-status';
import { noteBootloader } from '@/data/device/stuck';
import { read } from '@/db/core';
import { readUntil } from '@/lib/pipeline';
import { sendEveryWay } from '@/data/command/every-way';
import { waitFor } from '@/lib/socket';

const blockSize = 16;
/** Progress is told so often only: each time the screen is drawn. */
const reportedBlocks = 17;
const replyMs = 30_000;
const installMs = 5_000;

/** Writes to the bootloader alone: a device that has left it would take a block of firmware for another message. */
async function tell(device: DeviceRecord, message: BleMessage): Promise<void> {
  if (!isDeviceReady(device) || !isBootloaderMode(device))
    throw new Error('The device takes no firmware now');
  await getService(device)?.write(message);
}

const leaveMs = 5_000;
const mostKnocks = 4;

/**
 * In its bootloader a device closes no valve: none may be open when it gets there. The device itself is asked, as somebody
 * may have opened one with its button.
 */
async function stopWater({ device, signal }: Update): Promise<void> {
  await askDevice(linkTo(device), { event: 'get_device_status_info' }, signal).catch(print);
  const newest = read(['records', 'devices', device.id]);
  if (newest === undefined || !metaWateringStatus(newest).isWatering) return;
  await sendEveryWay(askedNow(device.id, { event: 'stop_watering' }), signal);
}

/** The device restarts into its bootloader, where it can be found anew. It may take several knocks until it does. */
async function enterBootloader(update: Update): Promise<void> {
  const { device, signal } = update;
  const { mac_address = '' } = device;
  for (let knocks = 0; ; knocks += 1) {
    await link(update);
    if (isBootloaderMode(device)) return;
    if (knocks === mostKnocks) throw new Error('The device does not get into its bootloader');
    await stopWater(update);
    await readUntil('ble', () => !isDeviceReady(device), {
      timeoutMs: leaveMs,
      signal,
      // It may be gone before it confirms that it has heard.
      send: () => write(mac_address, { event: 'set_bootloader_mode' }).catch(print),
    }).catch(failure => warn('The device has not left yet:', failure));
    signal.throwIfAborted();
    await disconnect(device);
  }
}

/** Sends something to the bootloader and waits for its reply. Rejects when it refuses. */
async function ask({ device, signal }: Update, send: () => Promise<void>): Promise<void> {
  const { status } = await waitFor(device, ({ command }) => command === 'ota-reply', {
    timeoutMs: replyMs,
    signal,
    send,
  });
  if (status === 'image-validation-failed') throw new Error('The image did not arrive as it was sent');
}

const settleMs = 1_000;
const mostTries = 6;

/**
 * Writes a block. Whatever keeps it from arriving, the link is given the time to come back, or replaced where it only
 * seems to be there. An image that suffers from this the device refuses in the end.
 */
async function writeBlock(update: Update, payload: Uint8Array): Promise<void> {
  const { device, signal } = update;
  for (let tries = 1; ; tries += 1) {
    try {
      return await tell(device, { event: 'ota-update-block', payload });
    } catch (failure) {
      signal.throwIfAborted();
      if (failure instanceof TranscodingError || tries === mostTries) throw failure;
      print('A block did not get there:', failure);
    }
    // The phone tells of the failed write before it tells that the link is gone.
    await sleep(settleMs, signal);
    if (isDeviceReady(device) && tries > 1) await disconnect(device);
    signal.throwIfAborted();
    await connect(update).catch(print);
    signal.throwIfAborted();
    if (isDeviceReady(device) && !isBootloaderMode(device))
      throw new Error('The device has left its bootloader');
  }
}

export async function sendImage(update: Update): Promise<void> {
  const { image, report } = update;
  // Blocks are counted from 0, and so is the progress: the last one is 100 percent.
  const last = Math.ceil(image.length / blockSize) - 1;
  const blockAt = (index: number) => image.subarray(index * blockSize, (index + 1) * blockSize);
  const tellProgress = (block: number) =>
    report({
      state: 'sending-blocks',
      percent: last === 0 ? 100 : Math.floor((block / last) * 100),
      block,
      'total-blocks': last,
      'ble-update?': true,
    });
  for (let index = 0; index < last; index += 1) {
    if (index % reportedBlocks === 0) tellProgress(index);
    await writeBlock(update, blockAt(index));
  }
  tellProgress(last);
  // Once it has all, the device says whether the image is whole.
  await ask(update, async () => {
    await writeBlock(update, blockAt(last));
    report({ state: 'installing', percent: 100 });
  });
}

async function install({ device }: Update): Promise<void> {
  if (!isDeviceReady(device)) throw new Error('The link was lost before the device could install the image');
  // It restarts at once, perhaps before it confirms that it has heard.
  await within(tell(device, { event: 'ota-command', command: 'install-update' }), {
    timeoutMs: installMs,
  }).catch(failure => warn('DP-41 may have already rebooted.', failure));
  // The phone still believes that the device waits for new software. If it does, the next link shows that.
  await disconnect(device);
  forgetDiscovered(device);
  noteBootloader(device, false);
}

/** A device that has lost its settings runs, but takes part in nothing: that it left its bootloader has to do. */
async function untilItWorks(update: Update): Promise<void> {
  try {
    await untilItRuns(update);
  } catch (failure) {
    if (!(failure instanceof Silent)) throw failure;
    update.report({ 'bootloader-recovery': true });
  }
}

async function bring(update: Update): Promise<void> {
  const { device, version, image } = update;
  await enterBootloader(update);
  const announced = { 'ota-version': Number(version), 'ota-size': image.length };
  await ask(update, () => tell(device, { event: 'ota-command', command: 'start-update', ...announced }));
  await requestHighPriorityConnection(device).catch(print);
  await sendImage(update);
  await install(update);
  await untilItWorks(update);
}

async function attempt(update: Update): Promise<void> {
  try {
    await link(update);
    if (!(await runsAlready(update))) await bring(update);
  } catch (failure) {
    // A device that hangs may listen again to a new link.
    await disconnect(update.device);
    throw failure;
  }
}

/** Brings the image to a timer that takes it only in its bootloader, where it can't water. */
export const updateByBootloader: Updater = update =>
  tryToUpdate(update, { delayMs: 5_000, logId: 'retry-ota-v1-do-update' }, attempt);
