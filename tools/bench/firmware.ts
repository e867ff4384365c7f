import type { BleMessage, IBLEService } from '@/schema/ble';
import { noteUpdate, updateOf } from '@/data/device/update-state';
import type { FirmwareUpdateState } from '@/schema/firmware';
import { OTAV1Service } from '@/lib/ble/service/ota-v1-service';
import type { Update } from '@/data/firmware/updater';
import { linkedService } from '../linked-service';
import { notifySubscribers } from '@/lib/socket';
import { performance } from 'node:perf_hooks';
import { sendImage } from '@/data/firmware/by-bootloader';
import { serveBlocks } from '@/data/firmware/by-blocks';
import { showInBackground } from '@/data/firmware/background';
import { silence } from '@/util/log';
import { write } from '@/db/core';

/*
 * Brings an image of a megabyte to a device that takes each message in at once. Whatever time that needs is the app's:
 * its own work, and every moment that it would let the device wait. Of the time that the air takes, it may be a
 * twentieth, with the processor of a phone thought four times slower than this one.
 */
const image = Uint8Array.from({ length: 1_000_000 }, (_, i) => i * 31);
const slowdown = 4;
const allowedShare = 0.05;

const mac_address = 'aa01ff000001';
const device = { id: 'd', type: 'sprinkler_timer', mac_address } as const;

function report(news: FirmwareUpdateState): void {
  noteUpdate(device.id, { ...news, at: Date.now() });
  showInBackground(device, updateOf(device.id) ?? {});
}
const update: Update = {
  device,
  release: {},
  version: '0043',
  image,
  report,
  signal: new AbortController().signal,
};

function link(service: IBLEService, mode: object = {}): void {
  write([
    [`sockets.ble.devices`, { [mac_address]: { mac_address, 'ble-id': 'p', mtu: 247, service, ...mode } }],
    ['sockets.ble.state-machine', { state: 'ble-state/device-ready', mac_address }],
  ]);
}

const say = (payload: BleMessage) => notifySubscribers('ble', { mac_address, payload });

const airBytesPerSecond = 20_000;
const askedAtOnce = 512;
const chunkSize = 128;

/** The device asks for a block as soon as it has the one before, and drops the link once it has all. */
async function byBlocks(): Promise<void> {
  let next = 0;
  /** So many messages are still to come before it says something. */
  let awaited = Infinity;
  const ask = () => {
    if (next >= image.length) {
      write('sockets.ble.state-machine', { state: 'ble-state/device-disconnected', mac_address });
      return say({});
    }
    awaited = 1 + Math.ceil(Math.min(askedAtOnce, image.length - next) / chunkSize);
    const wanted = { 'block-offset': next, 'max-block-size': askedAtOnce, 'ota-image-size': image.length };
    next += askedAtOnce;
    return say({ event: 'ota-block-request', 'ota-image-id': 0, 'ota-image-version': 43, ...wanted });
  };
  const hear = () => {
    awaited -= 1;
    if (awaited === 0) setImmediate(ask);
  };
  link(await linkedService(mac_address, hear));
  awaited = 1;
  await serveBlocks(update);
}

const blockSize = 16;
/** The device confirms each block, at the earliest when the two talk next. */
const confirmedWithinMs = 15;

async function inBootloader(): Promise<void> {
  let awaited = Math.ceil(image.length / blockSize);
  const hear = async () => {
    awaited -= 1;
    if (awaited === 0) setImmediate(say, { command: 'ota-reply', status: 'image-validation-passed' });
  };
  const { blm } = await linkedService(mac_address);
  const service = new OTAV1Service({ blm: { ...blm, write: hear }, mac_address, 'ble-id': 'p' });
  link(service, { 'bootloader-mode': true });
  await sendImage(update);
}

const ways = [
  ['block by block', byBlocks, (image.length / airBytesPerSecond) * 1000],
  ['in the bootloader', inBootloader, Math.ceil(image.length / blockSize) * confirmedWithinMs],
] as const;

async function main() {
  const { log } = console;
  silence();
  write('system', { os: 'android' });
  log(
    `The app’s share of the time that a megabyte of firmware takes, of which ${allowedShare * 100}% are allowed:`,
  );
  for (const [name, bring, airMs] of ways) {
    const started = performance.now();
    await bring();
    const ownMs = (performance.now() - started) * slowdown;
    const share = ownMs / airMs;
    log(
      `${name}: ${(share * 100).toFixed(1)}%, ${(ownMs / 1000).toFixed(1)} of ${(airMs / 1000).toFixed(0)} s`,
    );
    if (share > allowedShare) process.exitCode = 1;
  }
}

void main();
