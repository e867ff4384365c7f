import * as central from './central';
import { error, print, warn } from '@/util/log';
import { getDevice, shownOf } from './peripheral';
import { read, write } from '@/db/core';
import { stateIsa, transition, tryTransition } from './state-machine';
import type { BleDeviceRecord } from '@/schema/ble';
import { BleFailure } from './failure';
import type { SocketEvent } from '../socket';
import { isEqual } from '@/util/equal';
import { readUntil } from '../pipeline';
import { sleep } from '@/util/waiting';

/** The fields that the device is to have, or a test that it is to pass. */
export type WantedDevice = Partial<BleDeviceRecord> | ((device: BleDeviceRecord) => boolean);

const isWanted = (wanted: WantedDevice, device: BleDeviceRecord) =>
  typeof wanted === 'function'
    ? wanted(device)
    : Object.entries(wanted).every(([name, value]) => isEqual(device[name as keyof BleDeviceRecord], value));

export const stopRadio = (): Promise<void> =>
  central.stopScan().catch(failure => warn('The phone may still scan:', failure));

/** Android lets an app begin to scan so often within that time. After that it hears nothing, and nobody is told. */
const mostScans = 5;
const withinMs = 30_000;

const lastScans = () => read('sockets.ble.scans', []).filter(at => at > Date.now() - withinMs);

/** For how long the phone would hear nothing. */
function deafForMs(): number {
  const earliest = lastScans().at(-mostScans);
  return read('system.os') !== 'android' || earliest === undefined ? 0 : earliest + withinMs - Date.now();
}

/** Waits until the phone would hear something again. Rejects when nobody wants that any more. */
export async function untilHearing(signal: AbortSignal): Promise<void> {
  for (let ms = deafForMs(); ms > 0 && !signal.aborted; ms = deafForMs()) await sleep(ms, signal);
  signal.throwIfAborted();
}

/** Who has lost a device is in no hurry: people may have walked away with the phone. */
async function startRadio(seconds: number): Promise<void> {
  if (deafForMs() > 0) throw new BleFailure('Android hears nothing for a while', 'scanned-too-often');
  write('sockets.ble.scans', [...lastScans(), Date.now()]);
  await central.scan(seconds, !stateIsa('ble-state/scanning-for-dropped-device'));
}

export async function listenForAll(seconds: number, signal: AbortSignal): Promise<void> {
  transition('ble-state/scanning', {});
  try {
    await startRadio(seconds);
    await sleep(seconds * 1000, signal);
  } finally {
    // Whoever ended this has moved the link on already.
    if (!signal.aborted) tryTransition('ble-state/scan-stopped');
    await stopRadio();
  }
}

/** Looks for one device. Rejects when it isn't found in time. */
export async function listenFor(
  wanted: WantedDevice,
  signal: AbortSignal,
  seconds = 20,
): Promise<BleDeviceRecord> {
  const known = typeof wanted === 'function' ? {} : wanted;
  transition('ble-state/scanning-for-device', known);
  const heardOf = ({ event, device }: SocketEvent) =>
    event === 'device_discovered' && isWanted(wanted, device as BleDeviceRecord);
  try {
    const { mac_address } = await readUntil<SocketEvent>('ble', heardOf, {
      timeoutMs: seconds * 1000,
      signal,
      send: () => startRadio(seconds),
    });
    const device = getDevice({ mac_address });
    if (device === undefined) throw new Error('The device was forgotten');
    transition('ble-state/device-found', { ...known, ...shownOf(device) });
    return device;
  } catch (failure) {
    signal.throwIfAborted();
    error('Error in scan-for-device!');
    print(failure);
    if (failure instanceof BleFailure) {
      tryTransition('ble-state/device-not-found', { ...known, error: failure.reason });
      throw failure;
    }
    tryTransition('ble-state/device-not-found', known);
    throw new Error('BLE scan :: device not found', { cause: failure });
  } finally {
    await stopRadio();
  }
}
