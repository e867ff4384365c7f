import * as central from './central';
import { type Permission, knowsRoughLocation } from '@/platform/permissions';
import { type SocketEvent, notifySubscribers } from '../socket';
import { error, print } from '@/util/log';
import { BleFailure } from './failure';
import { getPermissions } from '../permissions';
import { isLocationOn } from '@/platform/position';
import { read } from '@/db/core';
import { readUntil } from '../pipeline';
import { stateIsa } from './state-machine';

const isAndroid = () => read('system.os') === 'android';

async function ask(refused: BleFailure, ...permissions: readonly Permission[]): Promise<void> {
  try {
    await getPermissions(...permissions);
  } catch (failure) {
    print(failure);
    throw refused;
  }
}

async function askForFineLocationPermission(): Promise<void> {
  const message = 'Access fine location not allowed!';
  try {
    await ask(new BleFailure(message, 'location-not-authorized'), 'access-fine-location');
  } catch (failure) {
    // Who has allowed the rough location finds it allowed in the settings.
    throw (await knowsRoughLocation()) ? new BleFailure(message, 'location-only-rough') : failure;
  }
}

/** Older phones know no such permission, and give it unasked. */
const askForBlePermissions = () =>
  ask(
    new BleFailure('BLE scan/connect not allowed!', 'nearby-devices-not-allowed'),
    'bluetooth-scan',
    'bluetooth-connect',
  );

async function verifyLocationServicesAvailable(): Promise<void> {
  if (await isLocationOn()) return;
  throw new BleFailure('No Android location providers!', 'location-services-disabled');
}

const settled: readonly unknown[] = ['on', 'off', 'unauthorized', 'unsupported'];

export const onAdapterState = (state: central.AdapterState): void =>
  notifySubscribers('ble', { event: 'ble-manager-did-state-update', state });

/** Whether Bluetooth is on. Right after the start, and while people are asked, the phone doesn't know yet. */
async function adapterState(signal: AbortSignal): Promise<unknown> {
  const { state } = await readUntil<SocketEvent>(
    'ble',
    told => told.event === 'ble-manager-did-state-update' && settled.includes(told.state),
    { timeoutMs: 60_000, signal, send: async () => onAdapterState(await central.checkState()) },
  );
  return state;
}

async function verifyBleAvailable(signal: AbortSignal): Promise<void> {
  let state = await adapterState(signal);
  // Who switches it off in the middle of something is not asked to switch it on again.
  if (state === 'off' && !stateIsa('ble-state/dropped-device-checking-permissions')) {
    await central.enableBluetooth().catch(print);
    state = await adapterState(signal);
  }
  if (state === 'on') return;
  throw new BleFailure(state === 'unauthorized' ? 'BLE not authorized' : 'BLE off', 'ble-not-available');
}

/** Makes sure that the app may use Bluetooth and that it is on; asks people where the phone allows that. */
export async function checkPermissions(signal: AbortSignal): Promise<void> {
  try {
    if (isAndroid()) {
      await askForFineLocationPermission();
      await verifyLocationServicesAvailable();
      await askForBlePermissions();
    }
    signal.throwIfAborted();
    await verifyBleAvailable(signal);
  } catch (failure) {
    signal.throwIfAborted();
    error('BLE permissions check failed!', failure);
    throw failure instanceof BleFailure ? failure : new BleFailure('BLE off', 'ble-not-available');
  }
}
