import { isBleConnected, isBleConnecting, isCloudConnected } from '@/data/device';
import { read, readActiveDeviceId } from '@/db/core';
import { setBleSocket, setWebsocket, switchDevice } from '@/data/active-device';
import type { DeviceRecord } from '@/schema/device';
import { connectToDevice } from '@/lib/ble/core';
import { deviceIsa } from '@/models/device-models';
import { warn } from '@/util/log';

/** Links the phone to the device over Bluetooth; a device becomes the active one when there is none. */
async function link(device: DeviceRecord): Promise<void> {
  if (readActiveDeviceId() !== undefined) return setBleSocket(device);
  warn("Device isn't active! Attempting to switch to device.");
  await switchDevice(device);
  if (!isReachable(read(['records', 'devices', device.id]) ?? device)) {
    throw new Error('The device is out of reach');
  }
}

/** For a button that connects: without a Bluetooth link the device stays reachable through the cloud. */
export async function connectBle(device: DeviceRecord): Promise<void> {
  try {
    await link(device);
  } catch {
    await setWebsocket(device);
  }
}

/** The device takes commands now. Control and monitoring systems do so only over Bluetooth. */
export const isReachable = (device: DeviceRecord) =>
  isBleConnected(device) || (isCloudConnected(device) && !deviceIsa(device, 'device-model/pdg'));

/**
 * Comes before every command that a person gives: resolves once the device can take it, and links to the device
 * if need be. When it rejects, the command must not be sent.
 */
export async function ensureConnected(device: DeviceRecord): Promise<void> {
  if (isReachable(device)) return;
  // Until the link is ready a command would go to the cloud, and be lost.
  await (isBleConnecting(device) ? connectToDevice(device) : link(device));
}
