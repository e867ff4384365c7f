import { areBridgesKnown, isBridgeKnown } from '@/data/device/hubs';
import {
  closeModal,
  findMany,
  loadDevice,
  read,
  showModal,
  write,
  writeDeviceLastAccessToDbAndMmkv,
  writeMmkv,
} from '@/db/core';
import { fetchFloodSensorData, fetchSprinklerTimerData } from './fetches';
import type { DeviceRecord } from '@/schema/device';
import { Newest } from '@/util/newest';
import { error } from '@/util/log';
import { isBleOnly } from '@/data/device';
import { logSwitchDevice } from '@/lib/analytics';
import { setDeviceSocket } from './socket';
import { sleep } from '@/util/waiting';
import { startOver } from '@/lib/navigation';
import { tellRemoval } from './removed';

/** The dialog that is on show while the app turns to another device. */
export const modalName = 'switch-device-modal';

/** `news` is still on its way: people see the device without it, since its water may run. */
type Prepare = (device: DeviceRecord, signal: AbortSignal) => Promise<{ readonly news: Promise<void> }>;

function activate(device: DeviceRecord): void {
  write('common.active-device-id', device.id);
  logSwitchDevice(read(['records', 'devices', device.id]) ?? device);
}

/** How each type of device becomes the active one, with what its home shows at hand. */
const prepare: { readonly [Type in NonNullable<DeviceRecord['type']>]?: Prepare } = {
  sprinkler_timer: async (device, signal) => {
    const isKnown = () => read(['records', 'devices', device.id]) !== undefined;
    const news = fetchSprinklerTimerData(device, signal);
    if (!isKnown()) await news;
    if (!isKnown()) throw new Error('The device is gone');
    if (!signal.aborted) {
      activate(device);
      writeDeviceLastAccessToDbAndMmkv(device.id);
    }
    return { news };
  },
  flood_sensor: async (device, signal) => {
    activate(device);
    return { news: fetchFloodSensorData(findMany('records.devices', { type: 'flood_sensor' }), signal) };
  },
};

export const switches = new Newest();

const newsWithinMs = 5_000;

/** The home takes the place of the dialog. */
export function openHome({ id, type }: DeviceRecord): void {
  closeModal(modalName);
  if (type === 'flood_sensor') startOver('flood-sensor', { screen: 'home.core' });
  else startOver('sprinkler-timer', { screen: 'home.core', device_id: id });
}

/** Only Bluetooth leads to the device, and it isn't just its hub that is still to be loaded. */
function onlySure(id: string): boolean {
  const device = read(['records', 'devices', id]);
  if (device === undefined || !isBleOnly(device)) return false;
  return isBridgeKnown(device.mesh_id) && areBridgesKnown(device.network_topology_id);
}

interface SwitchOptions {
  /** What happens in place of opening the device's home. */
  readonly success?: (device: DeviceRecord) => unknown;
}

/**
 * Makes the device the one that the person works with, and opens its home. A newer switch ends an older one.
 * Resolves with whether the device is there; it never rejects.
 */
export async function switchDevice(
  device: DeviceRecord,
  { success = openHome }: SwitchOptions = {},
): Promise<boolean> {
  const { id, type } = device;
  const prepareIt = type === undefined ? undefined : prepare[type];
  if (prepareIt === undefined) return false;
  return switches.run(async signal => {
    let news: Promise<void> | undefined;
    try {
      showModal(modalName);
      writeMmkv('common', 'active-device-id', id);
      loadDevice(id);
      const prepared = await prepareIt(device, signal);
      if (signal.aborted) return false;
      news = prepared.news;
      await success(device);
    } catch (failure) {
      error(`Error in switch-device! :${type}`, failure);
      if (!signal.aborted && read(['records', 'devices', id]) === undefined) {
        closeModal(modalName);
        tellRemoval(device);
      }
      return false;
    } finally {
      if (!signal.aborted) closeModal(modalName);
    }
    // Whether the cloud reaches the device shows in its newest record. Else home would say "offline" meanwhile.
    if (!onlySure(id)) await Promise.race([news, sleep(newsWithinMs, signal)]);
    if (type === 'sprinkler_timer' && !signal.aborted) await openSocket(id);
    return !signal.aborted;
  });
}

/** Home shows by itself that the device can't be reached, so a failure here fails no switch. */
async function openSocket(deviceId: string): Promise<void> {
  const device = read(['records', 'devices', deviceId]);
  try {
    if (device !== undefined) await setDeviceSocket(device);
  } catch (failure) {
    error('Error in switch-device! :sprinkler_timer', failure);
  }
}
