import { connectDevice, disconnect as disconnectBle } from '@/data/link/ble';
import { error, print } from '@/util/log';
import { followLink, unfollowLink } from '@/data/link/dialog';
import { isBleConnected, isBleConnecting, isCloudConnected, isOnlyNear } from '@/data/device';
import { read, readActiveDevice, readActiveDeviceId, readDevice, write } from '@/db/core';
import type { ActiveDeviceSocket } from '@/schema/sockets';
import type { DeviceRecord } from '@/schema/device';
import { Newest } from '@/util/newest';
import { connect } from '@/lib/websocket/core';
import { deviceIsa } from '@/models/device-models';
import { fetch } from '@/data/fetch';
import { fetchFloodSensors } from '@/data/flood-sensors';
import { syncBle } from './sync-ble';
import { syncWebsocket } from './sync';

type Kind = NonNullable<ActiveDeviceSocket['socket-type']>;

const kindInUse = () => read('sockets.active-device.socket-type');
export const isUsingWebsocket = (): boolean => kindInUse() === 'websocket';
export const isUsingBle = (): boolean => kindInUse() === 'ble';

/** Notes how the active device is reached now. */
function setActiveDeviceSocket(kind: Kind): void {
  print('Setting active device socket: ', kind);
  write('sockets.active-device', { 'socket-type': kind });
}

export function clearActiveDeviceSocket(): void {
  print('Clearing active device socket');
  write('sockets.active-device', {});
}

/** The attempts to find a way to the active device. */
export const attempts = new Newest();

/** What fails after a newer attempt has begun is of no interest any more. */
const findWay = (
  failed: string,
  open: (signal: AbortSignal) => Promise<void>,
  { isToldOn = false } = {},
): Promise<void> =>
  attempts.run(async signal => {
    unfollowLink({ isToldOn });
    clearActiveDeviceSocket();
    try {
      await disconnectBle();
      if (!signal.aborted) await open(signal);
    } catch (failure) {
      if (signal.aborted) return;
      error(failed, failure);
      throw failure;
    }
  });

/** Reaches the device, the active one if none is named, through the cloud. Rejects when the cloud is out of reach. */
export const setWebsocket = (device: DeviceRecord | undefined = readActiveDevice()): Promise<void> =>
  findWay('Failed to set websocket!', async signal => {
    await connect();
    if (signal.aborted) return;
    setActiveDeviceSocket('websocket');
    if (device !== undefined) await syncWebsocket(device.id);
  });

/** Finds the cloud as the app starts. A link that people have asked for meanwhile stays. */
export const startWithCloud = (): Promise<void> =>
  attempts.isRunning || isUsingBle() ? connect() : setWebsocket();

/**
 * Reaches the device over Bluetooth. Rejects when no link comes about. People who asked for the link are told how it
 * goes from the start; those who wait for something else hear of that alone.
 */
export const setBleSocket = (
  device: DeviceRecord,
  { isAskedFor = false, isQuiet = false } = {},
): Promise<void> =>
  findWay(
    'Failed to set BLE socket!',
    async signal => {
      if (!isQuiet) followLink(device, isAskedFor);
      await connectDevice(device, {
        // Also when a link that got lost is back.
        sync: async linked => {
          setActiveDeviceSocket('ble');
          if (deviceIsa(device, 'device-model/sprinkler-timer')) await syncBle(readDevice(device.id), linked);
        },
      });
      if (isQuiet && !signal.aborted) followLink(device, false);
    },
    { isToldOn: isAskedFor },
  );

/** Finds the way to the device that suits it: the cloud when it is there, else Bluetooth where it has that. */
export async function setDeviceSocket(device: DeviceRecord): Promise<void> {
  if (isOnlyNear(device)) return setActiveDeviceSocket('ble');
  // Who has asked something of it meanwhile, where the cloud is lost, is about to reach it.
  if (attempts.isRunning && (isBleConnecting(device) || isBleConnected(device))) return;
  if (isCloudConnected(device) || deviceIsa(device, 'comm-model/wifi-json')) await setWebsocket(device);
  else await setBleSocket(device);
}

async function resync(deviceId: string): Promise<void> {
  // Whoever looks for a way to the device syncs it by themselves.
  if (isUsingBle() || attempts.isRunning) return;
  setActiveDeviceSocket('websocket');
  await syncWebsocket(deviceId);
}

async function catchUpWith(id: string): Promise<void> {
  const fetchDevices = async () => {
    await fetch('devices');
    await fetch('device', id);
    await fetch('device-hubs');
  };
  await Promise.all([
    resync(id),
    fetchDevices(),
    fetch('sprinkler_timer_programs', id),
    fetch('device_authorizations', id),
  ]);
}

/** The cloud is back after a time without it: asks for what the app has missed. */
export async function catchUp(): Promise<void> {
  const id = readActiveDeviceId();
  await Promise.all([fetchFloodSensors(), id !== undefined && catchUpWith(id)]);
}
