import { type Tables, newId } from './tables';
import type { DeviceEvent } from '@/lib/protocol/events';
import type { DeviceRecord } from '@/schema/device';
import type { DeviceState } from '../devices/state';
import type { IrrigationEvent } from '@/schema/records';

/** Adds to the device's log, which people can look through. */
export function keepLog(
  { event_logs }: Tables,
  { id: device_id, name: device_name, type: device_type }: DeviceRecord,
  message_type: string,
  timestamp: string,
  data: object,
): void {
  event_logs.put({ id: newId(), device_id, device_name, device_type, message_type, timestamp, data });
}

/** Adds runs to the records of their days. */
export function keepRuns(
  { watering_events }: Tables,
  device_id: string,
  runs: readonly IrrigationEvent[],
): void {
  for (const run of runs) {
    const id = `${device_id}_${run.start_time.slice(0, 10).replaceAll('-', '')}`;
    const irrigation = [...(watering_events.find(id)?.irrigation ?? []), run];
    watering_events.put({ id, device_id, irrigation });
  }
}

/** Faults go into the log one by one, under names of their own. */
function keepFaults(tables: Tables, device: DeviceRecord, report: DeviceEvent<'fault_status'>) {
  const { event: _, device_id: _id, timestamp = '', stations = [], ...others } = report;
  if (stations.length > 0) keepLog(tables, device, 'st_station_fault', timestamp, { stations });
  for (const [name, fault] of Object.entries(others)) {
    keepLog(tables, device, `st_${name.replace('valve_on', 'valve')}`, timestamp, { fault });
  }
}

function keepAlarm(tables: Tables, device: DeviceRecord, { status }: DeviceState) {
  const { flood_alarm_status: flood, temp_alarm_status: temp } = device.status ?? {};
  if (flood === status.flood_alarm_status && temp === status.temp_alarm_status) return;
  keepLog(tables, device, 'fs_alarm_change', status.timestamp ?? '', status);
}

/** The cloud keeps the last that it heard of a device's state, and what has happened there. */
export function keepReport(
  tables: Tables,
  device: DeviceRecord,
  state: DeviceState,
  event: DeviceEvent,
): void {
  if (event.event === 'fault_status') keepFaults(tables, device, event);
  if (event.event === 'fs_status_update') keepAlarm(tables, device, state);
  keepRuns(tables, device.id, state.watered);
  const { status, firmware_version, num_stations, battery } = state;
  tables.devices.put({ ...device, firmware_version, num_stations, status, ...(battery && { battery }) });
}
