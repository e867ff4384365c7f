import * as central from './central';
import * as watcher from './dropped-connection-watcher';
import type { BleDeviceRecord, BleError } from '@/schema/ble';
import {
  type ConnectOptions,
  close,
  disconnectedState,
  isLinked,
  onDisconnectPeripheral,
  onNotified,
  open,
  waitAnew,
} from './connection';
import { type WantedDevice, listenFor, listenForAll, stopRadio } from './scan';
import {
  can,
  deviceStateIsa,
  isDevice,
  isDeviceReady,
  isDeviceSyncing,
  setError,
  stateIsa,
  transition,
  tryTransition,
} from './state-machine';
import { checkPermissions, onAdapterState } from './permissions';
import { clear, read, write as writeToDb } from '@/db/core';
import { getDevice, onDiscoverPeripheral, shownOf } from './peripheral';
import { BleFailure } from './failure';
import type { DeviceCommand } from '@/lib/protocol/commands';
import { Newest } from '@/util/newest';
import { bytesToBase64 } from '@/util/bytes';
import { error } from '@/util/log';
import { isBackground } from '../app-state';
import { isa } from '@/models/device-hierarchy';
import { randomBytes } from '@/platform/random';
import { sleep } from '@/util/waiting';

export { type ConnectOptions, prove } from './connection';
export { BleFailure } from './failure';
export { untilHearing } from './scan';

/** Whatever has an address: a record of the cloud, or a device that was just found. */
type Addressed = { readonly mac_address?: string | undefined };

/** The attempts to link to a device. */
const links = new Newest();
let underWay: { readonly mac_address: string; readonly done: Promise<void> } | undefined;

/** Whoever brings new software to a device keeps the link until that is done. */
let held: { readonly mac_address: string; readonly lost: AbortController } | undefined;

/** The phone's Bluetooth is kept for another device. */
export const isHeldFrom = ({ mac_address }: Addressed = {}): boolean =>
  held !== undefined && held.mac_address !== mac_address;

const busy = () => new BleFailure('The phone is busy with another device', 'phone-busy');

/** From now on only who names the device can end the link to it. The signal fires when the link is needed elsewhere. */
export function holdLink({ mac_address = '' }: Addressed): {
  readonly signal: AbortSignal;
  readonly letGo: () => void;
} {
  if (isHeldFrom({ mac_address })) throw busy();
  const own = { mac_address, lost: new AbortController() };
  held = own;
  return {
    signal: own.lost.signal,
    letGo: () => {
      if (held === own) held = undefined;
    },
  };
}

/** What can't wait gets the phone's Bluetooth, whoever has it now. */
export function takeLinkFor(device?: Addressed): void {
  if (!isHeldFrom(device)) return;
  held?.lost.abort(new Error('The phone’s Bluetooth was needed elsewhere'));
  held = undefined;
}

const listeners: central.BluetoothListeners = {
  discovered: onDiscoverPeripheral,
  disconnected: peripheral => {
    // An attempt that is under way sees by itself what to do.
    if (onDisconnectPeripheral(peripheral) && !links.isRunning) watcher.lookAgain();
  },
  notified: onNotified,
  stateChanged: state => {
    onAdapterState(state);
    if (state !== 'on') return;
    waitAnew();
    if (stateIsa('ble-state/permissions-not-authorized')) watcher.lookAgain();
  },
};

let stopListening: (() => void) | undefined;

/** Gets the phone's Bluetooth ready; more than once does no harm. */
async function start(): Promise<void> {
  const isNew = tryTransition('ble-state/blm-starting');
  await central.start();
  stopListening ??= central.listen(listeners);
  if (isNew) transition('ble-state/blm-started');
}

/** Makes sure that the phone's Bluetooth can be used. The record says for which device. */
async function prepare(mac_address: string | undefined, signal: AbortSignal): Promise<void> {
  const own = mac_address === undefined ? {} : { mac_address };
  try {
    await start();
    signal.throwIfAborted();
    transition('ble-state/checking-permissions', own);
    await checkPermissions(signal);
    signal.throwIfAborted();
  } catch (failure) {
    signal.throwIfAborted();
    const known =
      failure instanceof BleFailure
        ? failure
        : new BleFailure('No Bluetooth', 'ble-not-available', 0, failure);
    error('Failed to enable BLE!', failure);
    tryTransition('ble-state/permissions-not-authorized', { ...own, error: known.reason });
    throw known;
  }
}

/** Fires when the newest search ends before its time. */
let searching: AbortSignal | undefined;

/** Lets the phone look around in place of all that it did before. Gives nothing when that was stopped. */
const search = async <Result>(
  look: (signal: AbortSignal) => Promise<Result>,
): Promise<Result | undefined> => {
  if (isHeldFrom()) throw busy();
  return links.run(async signal => {
    searching = signal;
    try {
      watcher.stop();
      await close();
      // The way back to a device that got lost leads to no other.
      tryTransition(disconnectedState());
      await prepare(undefined, signal);
      return await look(signal);
    } catch (failure) {
      if (signal.aborted) return undefined;
      throw failure;
    } finally {
      if (searching === signal) searching = undefined;
    }
  });
};

/** Ends the search that is under way. A link that somebody has asked for meanwhile goes on. */
export async function stopScan(): Promise<void> {
  if (searching?.aborted !== false) return;
  links.end();
  if (!tryTransition('ble-state/scan-stopped')) tryTransition(disconnectedState());
  await stopRadio();
}

/** Notes all devices that are near, for so many seconds or until `stopScan`. Resolves when that is over. */
export const scan = (seconds = 30): Promise<void> => search(signal => listenForAll(seconds, signal));

/** How a search for one device came out. People can stop it, and so does whatever the phone is to do next. */
export type SearchOutcome =
  | { readonly outcome: 'found'; readonly device: BleDeviceRecord }
  | { readonly outcome: 'not-found' | 'stopped' }
  | { readonly outcome: 'refused'; readonly reason: BleError };

/** Looks for the first device that is as wanted, for so many seconds, until `stopScan` or until the signal fires. */
export async function scanForDevice(
  wanted: WantedDevice,
  { seconds = 20, signal }: { readonly seconds?: number; readonly signal?: AbortSignal } = {},
): Promise<SearchOutcome> {
  if (signal?.aborted === true) return { outcome: 'stopped' };
  const found = search(running => listenFor(wanted, running, seconds));
  const own = searching;
  const stop = () => void (own === searching && stopScan());
  signal?.addEventListener('abort', stop);
  try {
    const device = await found;
    return device === undefined ? { outcome: 'stopped' } : { outcome: 'found', device };
  } catch (failure) {
    return failure instanceof BleFailure
      ? { outcome: 'refused', reason: failure.reason }
      : { outcome: 'not-found' };
  } finally {
    signal?.removeEventListener('abort', stop);
  }
}

export function clearDiscoveredDevices(): void {
  const own = held && getDevice(held);
  writeToDb('sockets.ble.devices', own === undefined ? {} : { [own.mac_address]: own });
}

/** What was heard of the device is out of date: it restarts as something else. */
export const forgetDiscovered = ({ mac_address = '' }: Addressed): void =>
  clear(['sockets', 'ble', 'devices', mac_address]);

/** Out of sight no app may scan for long, but the phone finds a device again that it knows. */
const isFoundByPhone = (known: BleDeviceRecord | undefined) =>
  known !== undefined && isBackground() && !isa(known['device-model'], 'device-feature/ota-v1');

async function find(mac_address: string, signal: AbortSignal): Promise<BleDeviceRecord> {
  const known = getDevice({ mac_address });
  const isJustFound = deviceStateIsa(
    { mac_address },
    'ble-state/device-found',
    'ble-state/dropped-device-found',
  );
  if (known !== undefined && isJustFound) return known;
  if (known !== undefined && isFoundByPhone(known)) {
    if (tryTransition('ble-state/connect-in-background', shownOf(known))) return known;
  }
  await prepare(mac_address, signal);
  return listenFor({ mac_address }, signal);
}

/** Most of what goes wrong at first goes well a moment later. */
const usualRetries = 2;
const pauseMs = 500;

/** What the device wants to know, or how to find that out. */
type Options = ConnectOptions | (() => Promise<ConnectOptions>);

const known = async (options: Options): Promise<ConnectOptions> =>
  typeof options === 'function' ? options() : options;

/** Whoever brings a lost link back gives nobody a key. */
const withoutGiving =
  (options: Options): Options =>
  async () => ({ ...(await known(options)), 'gives-key': false });

async function link(mac_address: string, options: Options, signal: AbortSignal): Promise<void> {
  await close();
  // A search, or the way to another device, may have been under way.
  if (!can('ble-state/checking-permissions')) tryTransition(disconnectedState());
  for (let failures = 1; ; failures += 1) {
    signal.throwIfAborted();
    const device = await find(mac_address, signal);
    try {
      const keys = await known(options);
      signal.throwIfAborted();
      return await open(device, keys, signal);
    } catch (cause) {
      signal.throwIfAborted();
      error('Could not link to the device:', cause);
      const failure =
        cause instanceof BleFailure
          ? cause
          : new BleFailure('No link came about', 'connection-failed', usualRetries, cause);
      await close();
      if (failures > failure.retries) {
        watcher.stop();
        tryTransition(disconnectedState());
        setError(failure.reason);
        throw failure;
      }
    }
    await sleep(pauseMs, signal);
  }
}

/**
 * Links the phone to the device, whatever it was linked to before, and brings the link back whenever it gets lost,
 * until `disconnect`. Whoever asks for a link that is being made waits for the same one.
 */
export function connectToDevice(device: Addressed, options: Options = {}): Promise<void> {
  const { mac_address } = device;
  if (mac_address === undefined) return Promise.reject(new Error('The device has no address'));
  if (isHeldFrom(device)) return Promise.reject(busy());
  if (isDeviceReady({ mac_address })) return Promise.resolve();
  if (underWay?.mac_address === mac_address) return underWay.done;
  watcher.start(() => connectToDevice(device, withoutGiving(options)));
  const done = links
    .run(signal => link(mac_address, options, signal))
    .finally(() => {
      if (underWay?.done === done) underWay = undefined;
    });
  underWay = { mac_address, done };
  return done;
}

/**
 * Ends the link, or the attempt to make one; with a device, only one to that device. Resolves with whether there is
 * none any more.
 */
export async function disconnect(device?: Addressed): Promise<boolean> {
  if (isHeldFrom(device)) return false;
  if (device !== undefined && !isDevice({ mac_address: device.mac_address ?? '' })) return false;
  watcher.stop();
  links.end();
  underWay = undefined;
  await close();
  // Who has begun to look for another device meanwhile goes on with that.
  if (!links.isRunning) tryTransition(disconnectedState());
  return !isLinked();
}

/** Gives the phone's Bluetooth back. */
export async function stop(): Promise<void> {
  takeLinkFor();
  await disconnect();
  transition('ble-state/blm-stopping');
  stopListening?.();
  stopListening = undefined;
  writeToDb('sockets.ble', {});
  transition('ble-state/blm-stopped');
}

/** Sends a command over the link; resolves once it is written. */
export type BleSocket = (command: DeviceCommand & { readonly device_id: string }) => Promise<void>;

export const getService = (device: Addressed) => getDevice(device)?.service;

/** How to write to the device of that id; undefined without a link. */
export function getSocketForDevice(deviceId: string): BleSocket | undefined {
  const { mac_address } = read(['records', 'devices', deviceId]) ?? {};
  const service = mac_address === undefined ? undefined : getService({ mac_address });
  return service === undefined ? undefined : command => service.write(command);
}

/** Sends a command to the device at that address, also to one that is in no account yet; resolves once it is written. */
export async function write(mac_address: string, command: DeviceCommand): Promise<void> {
  const service = getService({ mac_address });
  if (service === undefined) throw new Error(`No BLE service for ${mac_address}`);
  if (!isDeviceReady({ mac_address }) && !(isDeviceSyncing() && isDevice({ mac_address }))) {
    throw new Error(`BLE device is not ready to write: ${mac_address}`);
  }
  await service.write(command);
}

/** The device waits for new firmware and does nothing else. */
export const isBootloaderMode = (device: Addressed): boolean =>
  getDevice(device)?.['bootloader-mode'] === true;

/** For the length of a firmware update. */
export async function requestHighPriorityConnection(device: Addressed): Promise<void> {
  const bleId = getDevice(device)?.['ble-id'];
  if (bleId !== undefined) await central.requestHighPriority(bleId);
}

/** A key for a new mesh or network, as devices keep it. */
export const randomNetworkKey = (): string => bytesToBase64(randomBytes(16));
