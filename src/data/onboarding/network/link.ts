import { clear, readActiveDeviceId, write } from '@/db/core';
import { connectDevice, disconnect } from '@/data/link/ble';
import { currentDevice, currentLine } from './line';
import { isDevice, isDeviceReady } from '@/lib/ble/state-machine';
import { setDateTime, setEpochTime } from '@/data/socket/build-commands';
import type { OnboardingDevice } from '@/schema/onboarding';
import { compactMap } from '@/util/collection';
import { connect as connectToTimer } from '@/lib/tcp/rk41-gen1';
import { getDevice } from '@/lib/ble/peripheral';
import { isTimeSure } from '@/data/socket/time-of-day';
import { isUsingBle } from '@/data/active-device';
import { networkState } from './key';
import { noteEmptied } from '@/data/program/places';
import { passSignal } from '../pass';
import { removeHalfMade } from '@/data/onboarding/half-made';
import { untilHearing } from '@/lib/ble/core';
import { within } from '@/util/waiting';

const typePath = 'onboarding.current-device.socket-type';

/** How long two short messages may take. */
const testMs = 7_000;

/** Makes sure that the device takes something in: a link on which it doesn't looks like any other. */
async function test(signal: AbortSignal): Promise<void> {
  const { write: tell } = currentLine();
  // A new device has no better time than the phone's, even where the cloud can't be asked.
  await isTimeSure();
  const say = async () => {
    await tell(setDateTime());
    await tell(setEpochTime());
  };
  await within(say(), { timeoutMs: testMs, signal });
}

/** Ends the link to the device, unless the app uses it for the garden by now, or looks for another device. */
function letGo({ id, mac_address = '' }: OnboardingDevice): void {
  if (isDevice({ mac_address }) && (!isUsingBle() || readActiveDeviceId() !== id)) void disconnect();
}

export async function unlink(): Promise<void> {
  clear(typePath);
  await disconnect();
}

/** Links the phone to the device that is being set up, which gets its key by that. The link ends with the pass. */
export async function linkByBluetooth(key: string | undefined, signal: AbortSignal): Promise<void> {
  const device = currentDevice();
  // A link that was made with another key would be taken as it is.
  if (getDevice(device)?.['network-key'] !== key) await disconnect();
  signal.throwIfAborted();
  const options = compactMap({
    'network-key': key,
    'mesh-device-id': networkState()['mesh-device-id'],
    'gives-key': true,
  });
  passSignal().addEventListener('abort', () => void removeHalfMade().then(() => letGo(device)), {
    once: true,
  });
  // A timer that calls itself new holds nothing any more, whatever this phone has brought it before.
  if (device.id !== undefined && getDevice(device)?.provisioned !== true) noteEmptied(device.id);
  try {
    // Several devices in one box are too many searches for Android.
    if (!isDeviceReady({ mac_address: device.mac_address ?? '' })) await untilHearing(signal);
    await within(connectDevice({ ...device, id: device.id ?? '' }, options), { signal });
  } catch (failure) {
    // Who tries again later still has the device in their account.
    if (signal.aborted && !passSignal().aborted) letGo(device);
    throw failure;
  }
  write(typePath, 'ble');
  await test(signal);
}

/** Tells a device who it is in its mesh, and who its hub is. */
export async function introduce(hub?: number): Promise<void> {
  const { write: tell } = currentLine();
  await tell({ event: 'mesh_assign_device_id', mesh_device_id: networkState()['mesh-device-id'] ?? 0 });
  if (hub !== undefined) await tell({ event: 'mesh_assign_bridge_device_id', bridge_device_id: hub });
}

/** Calls the timer in whose own Wi-Fi the phone is. */
export async function linkByTcp(signal: AbortSignal): Promise<void> {
  await within(connectToTimer(), { signal });
  write(typePath, 'tcp');
}
