import type { BleError, BleState, BleStateMachineRecord } from '@/schema/ble';
import { type BlePhase, isIn, nextState } from './states';
import { findOne, read, write } from '@/db/core';
import type { DeviceRecord } from '@/schema/device';
import { error as logError } from '@/util/log';
import { notifySubscribers } from '../socket';
import { toIso } from '@/util/time';

const path = 'sockets.ble.state-machine';

type HasAddress = Pick<DeviceRecord, 'mac_address'>;

/** No record means that there is no link. */
export const getFullState = (): BleStateMachineRecord => read(path, {});
export const getState = (): BleState | undefined => getFullState().state;

export const isDevice = (device: HasAddress): boolean => device.mac_address === getFullState().mac_address;

/** Whether the link can go there now. */
export const can = (wanted: BleState): boolean => nextState(getState(), wanted) !== undefined;

type Update = BleStateMachineRecord | ((record: BleStateMachineRecord) => BleStateMachineRecord);

/** Moves the link on, where that is possible. What `update` gives takes the place of all that was noted. */
export function tryTransition(wanted: BleState, update: Update = record => record): boolean {
  const record = getFullState();
  const state = nextState(record.state, wanted);
  if (state === undefined) return false;
  const noted = typeof update === 'function' ? update(record) : update;
  const moved = { ...noted, state, at: toIso() };
  write(path, moved);
  notifySubscribers('ble', { ...moved, event: 'state-transition' });
  return true;
}

/** Moves the link on, and throws where that isn't possible. */
export function transition(wanted: BleState, update?: Update): void {
  const from = getState();
  if (tryTransition(wanted, update)) return;
  const refused = `Invalid BLE state transition! ${from === undefined ? '' : `:${from}`} => :${wanted}`;
  logError(refused);
  throw new Error(refused);
}

/** Notes why there is no link, or with nothing that all is well. */
export function setError(reason: BleError | undefined): void {
  const { error: _before, ...record } = getFullState();
  write(path, reason === undefined ? record : { ...record, error: reason });
}

export const stateIsa = (...wanted: readonly (BleState | BlePhase)[]): boolean => isIn(getState(), wanted);

/** The link leads to this device, or is meant to, and is in one of the states or phases. */
export const deviceStateIsa = (device: HasAddress, ...wanted: readonly (BleState | BlePhase)[]): boolean =>
  isDevice(device) && stateIsa(...wanted);

const isInState =
  (state: BleState) =>
  (device?: HasAddress): boolean =>
    getState() === state && (device === undefined || isDevice(device));

/** The link, to this device if one is named, takes commands. */
export const isDeviceReady = isInState('ble-state/device-ready');

/** The link is up, and the app and the device tell each other what changed meanwhile. */
export const isDeviceSyncing = isInState('ble-state/syncing');

/** The link to this device is being made. To look for one that got lost doesn't count: it may be far away. */
export const isDeviceConnecting = (device: HasAddress): boolean =>
  deviceStateIsa(
    device,
    'ble-state/checking-permissions',
    'ble-state/scanning-for-device',
    'ble-phase/connect',
    'ble-phase/syncing',
  );

export const isDeviceNotFound = (device: HasAddress): boolean =>
  deviceStateIsa(device, 'ble-phase/not-found');

/** The stored device that the link leads to. */
export function connectedDeviceId(): string | undefined {
  const { mac_address } = getFullState();
  return mac_address === undefined ? undefined : findOne('records.devices', { mac_address })?.id;
}
