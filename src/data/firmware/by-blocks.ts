import { type Update, type Updater, tryToUpdate } from './updater';
import { disconnect, getService, requestHighPriorityConnection } from '@/lib/ble/core';
import { link, runsAlready, untilItRuns } from './bluetooth';
import { subscribe, unsubscribe } from '@/lib/socket';
import type { BleMessage } from '@/schema/ble';
import type { SocketPayload } from '@/lib/socket';
import { generateCrc } from '@/lib/serialize/common';
import { isDeviceReady } from '@/lib/ble/state-machine';
import { print } from '@/util/log';

const chunkSize = 128;
/** A device that wants nothing for so long has forgotten about the update. */
const silentMs = 30_000;

interface BlockRequest extends SocketPayload {
  readonly 'ota-image-id': number;
  readonly 'ota-image-version': number;
  readonly 'ota-image-size': number;
  readonly 'block-offset': number;
  readonly 'max-block-size': number;
}

/** The block that the device asks for: its head, its bytes, and how far the device is with it. */
function describeNextBlock(image: Uint8Array, request: BlockRequest) {
  const { 'block-offset': offset, 'max-block-size': longest, 'ota-image-size': size } = request;
  const block = image.subarray(offset, offset + longest);
  return {
    header: {
      event: 'ota-block-header',
      'ota-image-version': request['ota-image-version'],
      'ota-image-id': request['ota-image-id'],
      'block-offset': offset,
      'block-size': block.length,
      'block-crc': generateCrc(block),
    },
    block,
    percent: Math.round((offset / size) * 100),
    isLast: offset + longest >= size,
  };
}

/**
 * Gives the device each block that it asks for, until it drops the link with all of them in its hands. Rejects when it
 * drops the link before that, falls silent or starts over.
 */
export function serveBlocks({ device, image, version, report, signal }: Update): Promise<void> {
  const id = `firmware-update ${device.id}`;
  const write = async (message: BleMessage) => {
    if (!isDeviceReady(device)) throw new Error('The link is gone');
    await getService(device)?.write(message);
  };
  return new Promise<void>((resolve, reject) => {
    let isAllSent = false;
    let isBegun = false;
    let told: number | undefined;
    let newest: SocketPayload | undefined;
    let silence: ReturnType<typeof setTimeout> | undefined;

    const end = (settle: () => void) => {
      clearTimeout(silence);
      newest = undefined;
      unsubscribe(id);
      signal.removeEventListener('abort', stop);
      settle();
    };
    const stop = () => end(() => reject(signal.reason));
    // After the last block the device drops the link to install the image, which is no failure.
    const lose = (why: string) => end(isAllSent ? resolve : () => reject(new Error(why)));
    const waitForDevice = () => {
      clearTimeout(silence);
      silence = setTimeout(() => lose('The device asks for nothing'), silentMs);
    };

    const answer = async (request: BlockRequest) => {
      newest = request;
      isAllSent = false;
      waitForDevice();
      const { header, block, percent, isLast } = describeNextBlock(image, request);
      if (isBegun && header['block-offset'] === 0) {
        return end(() => reject(new Error('zero-block-offset-repeat')));
      }
      isBegun = true;
      await write(header);
      if (percent !== told && header['block-offset'] > 0) {
        told = percent;
        const place = { block: header['block-offset'], 'total-blocks': request['ota-image-size'] };
        report({ state: 'sending-blocks', percent, ...place, 'ble-update?': true });
      }
      for (let at = 0; at < block.length; at += chunkSize) {
        // It may ask for another one before it has all of this.
        if (newest !== request) return undefined;
        await write({ event: 'ota-block-chunk', 'block-chunk': block.subarray(at, at + chunkSize) });
      }
      if (!isLast || newest !== request) return undefined;
      isAllSent = true;
      return report({ state: 'installing', percent: 100 });
    };

    signal.addEventListener('abort', stop);
    subscribe('ble', id, ({ mac_address, payload }) => {
      if (!isDeviceReady(device)) return lose('device-disonnected');
      if (mac_address !== device.mac_address || payload?.event !== 'ota-block-request') return undefined;
      // What doesn't arrive it asks for again.
      return answer(payload as BlockRequest).catch(failure => print('Error sending OTA block', failure));
    });
    waitForDevice();
    write({
      event: 'start-update',
      'ota-image-id': 0,
      'ota-image-version': Number(version),
      'ota-image-size': image.length,
      'ota-image-crc': generateCrc(image),
    }).catch(failure => end(() => reject(failure)));
  });
}

async function attempt(update: Update): Promise<void> {
  const { device } = update;
  await link(update);
  try {
    if (await runsAlready(update)) return;
    await requestHighPriorityConnection(device).catch(print);
    await serveBlocks(update);
  } catch (failure) {
    await disconnect(device);
    throw failure;
  }
  await untilItRuns(update);
}

/** Brings the image to a device that goes on working meanwhile and asks for it block by block. */
export const updateByBlocks: Updater = update =>
  tryToUpdate(update, { delayMs: 3_000, logId: 'retry-ota-v2-do-update' }, attempt);
