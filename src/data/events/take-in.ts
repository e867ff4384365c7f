import type { DeviceEvent, EventName } from '@/lib/protocol/events';
import type { SocketEvent, SocketPayload, SocketType } from '@/lib/socket';
import { activeProgramsReported, programChanged, programReported } from './programs';
import {
  batteryReported,
  deviceConnected,
  faultsReported,
  firmwareProgress,
  followShutOff,
  infoReported,
  modulesReported,
  statusReported,
} from './device';
import { findOne, read, readActiveDeviceId, writeDeviceToDb } from '@/db/core';
import { flowMeasured, modeChanged, rainDelayChanged, runEnded, wateringInProgress } from './watering';
import { isLate, note, reportIn } from '@/data/water';
import { saveBattery, saveDeviceAndKeepStatus } from './save';
import type { DeviceRecord } from '@/schema/device';
import { expireFetch } from '@/data/fetch-times';
import { fetchUnknownDevice } from './unknown-device';
import { getDeviceStatus } from '@/data/socket/writer';
import { isBleConnected } from '@/data/device';
import { isEqual } from '@/util/equal';
import { isInTouch } from '@/data/device/network-status';
import { noteHeard } from '@/data/device/heard';
import { noteSupplied } from '@/data/program/places';
import { print } from '@/util/log';
import { readEvent } from '@/data/socket/read-event';
import { runOf } from '@/data/watering-status/run';

type Handler<Name extends EventName> = (
  device: DeviceRecord,
  event: DeviceEvent<Name>,
  via: SocketType,
) => unknown;

type Change<Name extends EventName> = (device: DeviceRecord, event: DeviceEvent<Name>) => DeviceRecord;

/** A run that is over has become a part of what the device watered. */
function noteEnd(before: DeviceRecord, after: DeviceRecord): void {
  if (runOf(before) !== undefined && runOf(after) === undefined) expireFetch('watering_events', before.id);
}

/** Keeps the changed device in the app. */
const keeps =
  <Name extends EventName>(change: Change<Name>): Handler<Name> =>
  (device, event) =>
    writeDeviceToDb(change(device, event));

/** Keeps the new status, and saves it to the cloud when only this phone has heard of it. */
const saves =
  <Name extends EventName>(change: Change<Name>, always = false): Handler<Name> =>
  (device, event, via) => {
    const changed = change(device, event);
    noteEnd(device, changed);
    if (!always && isEqual(changed, device)) writeDeviceToDb(device);
    else void saveDeviceAndKeepStatus(changed, { event: event.event, via });
  };

const status: Handler<'device_status' | 'fs_status_update'> = (device, event) => {
  followShutOff(device, event);
  const changed = statusReported(device, event);
  noteEnd(device, changed);
  writeDeviceToDb(changed);
};

const watering = saves<'watering_in_progress' | 'watering_in_progress_notification'>(
  wateringInProgress,
  true,
);

/** What each event does. Any other serves only those who wait for it. */
const handlers: { readonly [Name in EventName]?: Handler<Name> } = {
  device_connected: (device, event, via) => {
    if (via !== 'websocket') return;
    writeDeviceToDb(deviceConnected(device, event));
    // Nobody has heard what it did without a connection.
    if (device.id === readActiveDeviceId()) getDeviceStatus(device.id).catch(print);
  },
  device_status: status,
  fs_status_update: status,
  device_info: keeps(infoReported),
  battery_status: (device, event, via) =>
    void saveBattery(batteryReported(device, event), { event: event.event, via }),
  fault_status: keeps(faultsReported),
  no_fault_status: keeps(faultsReported),
  set_smart_accessories: keeps(modulesReported),
  firmware_update_progress: firmwareProgress,
  watering_in_progress: watering,
  watering_in_progress_notification: watering,
  watering_complete: saves(runEnded),
  device_idle: saves(runEnded),
  flow_sensor_state_changed: keeps(flowMeasured),
  change_mode: saves(modeChanged),
  rain_delay: saves(rainDelayChanged),
  program_changed: programChanged,
  set_program: (device, event, via) => {
    if (via === 'ble') programReported(device, event);
  },
  active_programs: activeProgramsReported,
};

function handle<Name extends EventName>(
  device: DeviceRecord,
  event: DeviceEvent<Name> & { readonly event: Name },
  via: SocketType,
): void {
  const handler: Handler<Name> | undefined = handlers[event.event];
  handler?.(device, event, via);
}

/** Brings the record of the device that sent the event up to date. */
export function handleSocketEvent(
  device: DeviceRecord | undefined,
  payload: SocketPayload,
  via: SocketType,
): void {
  const event = readEvent(payload);
  if (device === undefined || event === undefined) return;
  // Of programs the cloud tells by itself; all else it has from the device, which is online therefore.
  const isOwnWord = event.event !== 'program_changed';
  if (isOwnWord) noteHeard(device.id);
  const report = reportIn(event, device.status);
  const isTaken = !isLate(device.id, report);
  note(device.id, report);
  if (isTaken)
    handle(isOwnWord && via === 'websocket' ? { ...device, is_connected: true } : device, event, via);
  const isSupplied = via === 'websocket' ? isOwnWord : event.event === 'network_status' && isInTouch(event);
  // Once the link is ready, the phone brings the timer its programs itself.
  if (isSupplied && !isBleConnected(device)) noteSupplied(device.id);
}

/** Events that come straight from a device, which is known by its address. */
export const handleEventsVia =
  (link: 'ble' | 'tcp') =>
  ({ mac_address, payload }: SocketEvent): void => {
    if (mac_address === undefined || payload === undefined) return;
    handleSocketEvent(findOne('records.devices', { mac_address }), payload, link);
  };

/** An event from the cloud, for the device that it names. */
export function handleWebsocketEvent({ payload }: SocketEvent): void {
  const { device_id, event } = payload ?? {};
  if (payload === undefined || device_id === undefined) return;
  const device = read(['records', 'devices', device_id]);
  if (device === undefined) return void fetchUnknownDevice(device_id);
  // The device itself tells more, and sooner. Of its programs, though, the cloud alone knows all.
  if (isBleConnected(device) && event !== 'program_changed') {
    print('BLE connected.  Dropping websocket event', event);
    return;
  }
  handleSocketEvent(device, payload, 'websocket');
}
