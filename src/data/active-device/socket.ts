import { connectToDevice, disconnect as disconnectBle } from '@/lib/ble/core';
import { error, print } from '@/util/log';
import { handleWebsocketEvent, websocketSubKey } from '@/data/socket/event-handlers/common';
import { isBleConnected, isCloudConnected } from '@/data/device';
import { read, readActiveDevice, readActiveDeviceId, write } from '@/db/core';
import type { ActiveDeviceSocket } from '@/schema/sockets';
import type { DeviceRecord } from '@/schema/device';
import { connect } from '@/lib/websocket/core';
import { deviceIsa } from '@/models/device-models';
import { fetch } from '@/data/fetch';
import { subscribe } from '@/lib/socket';
import { syncWebsocket } from './sync';

type Kind = NonNullable<ActiveDeviceSocket['socket-type']>;

const kindInUse = () => read('sockets.active-device.socket-type');
export const isUsingWebsocket = (): boolean => kindInUse() === 'websocket';
export const isUsingBle = (): boolean => kindInUse() === 'ble';

/** Notes how the active device is reached now. */
export function setActiveDeviceSocket(kind: Kind): void {
  print('Setting active device socket: ', kind);
  write('sockets.active-device', { 'socket-type': kind });
}

export function clearActiveDeviceSocket(): void {
  print('Clearing active device socket');
  write('sockets.active-device', {});
}

/** The attempt to find a way to the active device; a newer one ends it. */
let attempt: AbortController | undefined;

async function findWay(failed: string, open: (signal: AbortSignal) => Promise<void>): Promise<void> {
  const own = new AbortController();
  attempt?.abort();
  attempt = own;
  clearActiveDeviceSocket();
  try {
    await disconnectBle();
    if (!own.signal.aborted) await open(own.signal);
  } catch (failure) {
    if (own.signal.aborted) return;
    error(failed, failure);
    throw failure;
  } finally {
    if (attempt === own) attempt = undefined;
  }
}

export const followCloud = (): void => subscribe('websocket', websocketSubKey, handleWebsocketEvent);

/** Reaches the device, the active one if none is named, through the cloud. Rejects when the cloud is out of reach. */
export const setWebsocket = (device: DeviceRecord | undefined = readActiveDevice()): Promise<void> =>
  findWay('Failed to set websocket!', async signal => {
    await connect();
    if (signal.aborted) return;
    setActiveDeviceSocket('websocket');
    followCloud();
    if (device !== undefined) await syncWebsocket(device.id);
  });

/** Reaches the device over Bluetooth. Rejects when no link comes about. */
export const setBleSocket = (device: DeviceRecord): Promise<void> =>
  findWay('Failed to set BLE socket!', () => connectToDevice(device));

/** Finds the way to the device that suits it: the cloud when it is there, else Bluetooth where it has that. */
export async function setDeviceSocket(device: DeviceRecord): Promise<void> {
  if (isCloudConnected(device) || deviceIsa(device, 'comm-model/wifi-json')) await setWebsocket(device);
  else if (!isBleConnected(device)) await setBleSocket(device);
}

/** The cloud is back after a time without it: asks for what the app has missed. */
export async function catchUp(): Promise<void> {
  const id = readActiveDeviceId();
  if (isUsingBle() || attempt !== undefined) return;
  setActiveDeviceSocket('websocket');
  if (id === undefined) return;
  await syncWebsocket(id);
  await fetch('device', id);
  await fetch('sprinkler_timer_programs', id);
}

export const abandonWay = (): void => attempt?.abort();
