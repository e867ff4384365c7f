import type { Alert, DeviceRecord, DeviceStatus } from '@/schema/device';
import { type DeviceEvent, events } from '@/lib/protocol/events';
import { diffIn, now, toIso } from '@/util/time';
import { read, write } from '@/db/core';
import { compactMap } from '@/util/collection';
import { fetch } from '@/data/fetch';
import { isDeviceInDeroviveConfiguration } from '@/data/derovive';
import { isEqual } from '@/util/equal';
import { isInWater } from '@/data/flood-sensors';
import { withStatus } from './watering';

/** The device has found the cloud. */
export function deviceConnected(
  device: DeviceRecord,
  { num_stations, timestamp }: DeviceEvent<'device_connected'>,
): DeviceRecord {
  if (num_stations !== undefined && read('onboarding.current-device.id') === device.id) {
    write('onboarding.current-device.num_stations', num_stations);
  }
  return {
    ...device,
    num_stations: num_stations ?? device.num_stations,
    last_connected_at: timestamp ?? toIso(),
    is_connected: true,
  };
}

/** The status without what always changes a little: that alone is no news. */
const steady = ({ rssi: _r, status_updated_at: _u, timestamp: _t, temp_f: _f, ...status }: DeviceStatus) =>
  status;

const staleSeconds = 15;
const rssiTolerance = 5;

/** The device tells all of its state; the whole takes the place of what was known. */
export function statusReported(
  device: DeviceRecord,
  { event: _event, device_id: _id, ...status }: DeviceEvent<'device_status' | 'fs_status_update'>,
): DeviceRecord {
  const before = device.status ?? {};
  const isNews =
    !isEqual(steady(before), steady(status)) ||
    (status.rssi ?? 0) >= (before.rssi ?? 0) - rssiTolerance ||
    diffIn(status.status_updated_at, before.status_updated_at, 'seconds') > staleSeconds;
  return isNews ? { ...device, status } : device;
}

/** A linked valve closes when a sensor finds water; some seconds later the service knows that it did. */
export function followShutOff(device: DeviceRecord, status: DeviceStatus): void {
  if (!isInWater({ status }) || !isDeviceInDeroviveConfiguration(device.id)) return;
  setTimeout(() => {
    const userId = read('common.session.user_id');
    if (userId !== undefined) void fetch('derovive_locations', userId);
  }, 12_000);
}

export const batteryReported = (
  device: DeviceRecord,
  { mv, charging }: DeviceEvent<'battery_status'>,
): DeviceRecord => ({ ...device, battery: { ...device.battery, ...compactMap({ mv, charging }) } });

/** The exact hardware stays as the cloud knows it: over Bluetooth some devices tell only their family. */
export const infoReported = (
  device: DeviceRecord,
  { fw_version, num_stations }: DeviceEvent<'device_info'>,
): DeviceRecord => ({ ...device, ...compactMap({ firmware_version: fw_version, num_stations }) });

const { timestamp: _timestamp, stations: _stations, ...faults } = events.fault_status;
const faultNames = Object.keys(faults) as readonly (keyof typeof faults)[];

const isThere = (value: unknown) =>
  typeof value === 'object' ? Object.keys(value ?? {}).length > 0 : value !== undefined && value !== false;

/** The faults that the device has now; a report without any says that all is well. */
export function faultsReported(
  device: DeviceRecord,
  event: Omit<DeviceEvent<'fault_status'>, 'event'>,
): DeviceRecord {
  const { stations, smart_accessory_fault: smart_accessories, timestamp: alert_at = toIso() } = event;
  const alerts: readonly Alert[] = [
    ...(isThere(stations) ? [{ alert: 'station_fault', alert_at, stations }] : []),
    ...faultNames
      .filter(name => isThere(event[name]))
      .map(alert => ({ alert, alert_at, ...(alert === 'smart_accessory_fault' && { smart_accessories }) })),
  ];
  return withStatus(device, { alerts });
}

/** The modules that are plugged in, and the zones that each drives. */
export function modulesReported(
  device: DeviceRecord,
  { entries }: DeviceEvent<'set_smart_accessories'>,
): DeviceRecord {
  if (entries === undefined) return device;
  const known = (serial: string | undefined) =>
    device.smart_accessories?.find(({ serial_number }) => serial_number === serial);
  return {
    ...device,
    smart_accessories: entries.map(module => ({ ...known(module.serial_number), ...module })),
  };
}

const eventTimeoutSeconds = 60;
const totalTimeoutMinutes = 7;

/** How far the device is with its new firmware, and when it counts as stuck. */
export function firmwareProgress(
  { id }: DeviceRecord,
  { offset = 0, size = 0, total_timeout_at }: DeviceEvent<'firmware_update_progress'>,
): void {
  const path = ['common', 'device-update-progress', id] as const;
  write(path, {
    percent: size === 0 ? 0 : Math.trunc((offset / size) * 100),
    event_timeout_at: toIso(now().plus({ seconds: eventTimeoutSeconds })),
    total_timeout_at:
      total_timeout_at ?? read(path)?.total_timeout_at ?? toIso(now().plus({ minutes: totalTimeoutMinutes })),
  });
}
