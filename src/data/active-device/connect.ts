import { connectDevice, disconnect, reconnectBle } from '@/data/link/ble';
import { isBleConnected, isBleConnecting, isCloudConnected, isLinked } from '@/data/device';
import { navigate, stayHere } from '@/lib/navigation';
import { read, readActiveDeviceId, readDevice } from '@/db/core';
import { setBleSocket, setWebsocket } from '@/data/active-device';
import type { DeviceRecord } from '@/schema/device';
import type { RouteName } from '@/schema/routes';
import { deviceIsa } from '@/models/device-models';
import { error } from '@/util/log';
import { followLink } from '@/data/link/dialog';
import { isHeardFromHere } from '@/data/socket/ways';

/** Whether the phone has lost the internet, which it learns from a request that fails. */
const isCutOff = (deviceId: string) =>
  !isHeardFromHere(deviceId) && read('common.network-connected') === false;

/** The device takes commands now. Control and monitoring systems do so only over Bluetooth. */
export const isReachable = (device: DeviceRecord): boolean =>
  isLinked(device) ||
  (isCloudConnected(device) && !deviceIsa(device, 'comm-model/cellular-reports') && !isCutOff(device.id));

/** Leads to the device, the active one if none is named, through the cloud again. Home shows when that fails, too. */
export async function returnToCloud(device?: DeviceRecord): Promise<void> {
  try {
    await setWebsocket(device);
  } catch (failure) {
    error('Could not return to the cloud:', failure);
  }
}

/** How many links were asked for so far: an older request decides nothing any more. */
let requests = 0;

/** Links the phone to the device over Bluetooth. Rejects when no link comes about: a dialog says why. */
export async function linkBle(device: DeviceRecord): Promise<void> {
  requests += 1;
  const activeId = readActiveDeviceId();
  if (isBleConnecting(device)) {
    await connectDevice(device);
  } else if (activeId === device.id) {
    await setBleSocket(device, { isAskedFor: true });
  } else {
    // Also who sets up their first device stays where they are.
    followLink(device, true);
    await reconnectBle(device);
  }
  // People may have gone back to the cloud meanwhile, or to another device.
  if (!isReachable(readDevice(device.id))) throw new Error('The device is out of reach');
}

/**
 * Links the phone to the device over Bluetooth, or returns to the cloud when that fails, unless people have turned to
 * another device meanwhile.
 */
export async function connectBle(device: DeviceRecord): Promise<void> {
  const activeId = readActiveDeviceId();
  const link = linkBle(device);
  const own = requests;
  try {
    await link;
  } catch {
    if (own === requests && readActiveDeviceId() === activeId) await returnToCloud(device);
  }
}

/**
 * Finds the device over Bluetooth although the cloud claims to reach it, for a command that nobody answers. The dialog
 * of that command tells how it goes.
 */
export async function linkQuietly(device: DeviceRecord): Promise<void> {
  if (isBleConnecting(device)) await connectDevice(device);
  else if (readActiveDeviceId() === device.id) await setBleSocket(device, { isQuiet: true });
  else await reconnectBle(device);
}

/** Nobody needs the link any more that `linkQuietly` has looked for: the app returns to the cloud. */
export function stopLinking(device: DeviceRecord): void {
  if (readActiveDeviceId() !== device.id) return void disconnect();
  return void returnToCloud();
}

/**
 * Comes before every command that a person gives: resolves once the device can take it, and links to the device
 * if need be. When it rejects, the command must not be sent.
 */
export async function ensureConnected(device: DeviceRecord): Promise<void> {
  if (!isReachable(device)) await linkBle(device);
}

/** Opens a screen that talks with the device over Bluetooth. */
export async function connectBleAndNavTo(device: DeviceRecord, route: RouteName): Promise<void> {
  const isHere = stayHere();
  try {
    if (!isBleConnected(device)) await linkBle(device);
  } catch (failure) {
    error("Could not connect so don't navigate.", failure);
    return;
  }
  if (isHere() && isBleConnected(readDevice(device.id))) navigate(route, { 'device-id': device.id });
}

export const disconnectBle = disconnect;
