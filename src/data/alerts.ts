import type { Alert } from '@/schema/device';
import type { EventLog } from '@/schema/records';
import type { TextKey } from '@/locales/core';
import { newestFirst } from '@/util/time';
import { read } from '@/db/core';

/** One entry of a device's event log, with its place in the list that it came from. */
export interface EventLogEntry extends EventLog {
  readonly index?: Alert['index'];
  readonly type?: Alert['type'];
}

const accessoriesOf = (bits: number) =>
  Array.from({ length: 32 }, (_, i) => i).filter(i => ((bits >>> i) & 1) === 1);

/** A past event of the device as the alert that people see. */
export function eventToAlertType({ message_type, timestamp, data, index, type }: EventLogEntry): Alert {
  const name = message_type.slice(3);
  return {
    alert: typeof data?.fault === 'string' ? data.fault : name,
    ...(timestamp !== undefined && { alert_at: timestamp }),
    ...(index !== undefined && { index }),
    ...(type !== undefined && { type }),
    ...(name === 'station_fault' && data?.stations !== undefined && { stations: data.stations }),
    ...(name === 'smart_accessory_fault' && {
      smart_accessories: accessoriesOf(data?.smart_accessories?.[0] ?? 0),
    }),
  };
}

const describedFaults = [
  'station_fault',
  'pump_fault',
  'battery_fault',
  'smart_accessory_fault',
  'voltage_boost_circuit_fail',
  'valve_on_high_flow_detected',
  'valve_on_low_flow_detected',
  'valve_on_no_flow_detected',
  'valve_off_flow_detected',
] as const;

/** The fault that the texts speak of. The event log names faults of an open valve in its own way. */
function describedFault(alert: string): (typeof describedFaults)[number] | 'general_fault' {
  const name = alert.replace(/^valve_(?=high|low|no)/, 'valve_on_');
  return describedFaults.find(fault => fault === name) ?? 'general_fault';
}

export const alertToTitleKey = (alert: string): TextKey => `faults.${describedFault(alert)}`;

export const alertToDescriptionKey = (alert: string): TextKey =>
  `faults.${describedFault(alert)}.description`;

/** The events of the log that tell of a fault; the others are of no concern here. */
const alertTypes: readonly string[] = [
  'st_battery_fault',
  'st_flow_sensor_fault',
  'st_general_fault',
  'st_pump_fault',
  'st_smart_accessory_fault',
  'st_station_fault',
  'st_valve_high_flow_detected',
  'st_valve_low_flow_detected',
  'st_valve_no_flow_detected',
  'st_valve_off_flow_detected',
  'st_voltage_boost_circuit_fail',
];

/**
 * The alerts that people see, the newest first. Faults of wires without a zone are left out: nobody could act on them.
 */
function forPeople(deviceId: string, alerts: readonly Alert[]): readonly Alert[] {
  const { zones = [] } = read(['records', 'devices', deviceId]) ?? {};
  const isZone = (station: number) => zones.some(zone => zone.station === station);
  return alerts
    .map(alert =>
      alert.stations === undefined ? alert : { ...alert, stations: alert.stations.filter(isZone) },
    )
    .toSorted((one, other) => newestFirst(one.alert_at, other.alert_at));
}

/** What the device reports now. */
export const activeAlerts = (deviceId: string): readonly Alert[] =>
  forPeople(
    deviceId,
    (read(['records', 'devices', deviceId])?.status?.alerts ?? []).map((alert, index) => ({
      ...alert,
      index,
      type: 'active' as const,
    })),
  );

/** What it has reported before. Each knows its place in the log, also among what is not shown. */
export const pastAlerts = (deviceId: string): readonly Alert[] =>
  forPeople(
    deviceId,
    read(['records', 'event_logs', 'devices', deviceId], []).flatMap((event, index) =>
      alertTypes.includes(event.message_type)
        ? eventToAlertType({ ...event, index, type: 'history' as const })
        : [],
    ),
  );

/** The serial numbers of the accessories that the fault is about. */
export const accessoryNumbers = (deviceId: string, { smart_accessories = [] }: Alert): readonly string[] => {
  const known = read(['records', 'devices', deviceId])?.smart_accessories ?? [];
  return smart_accessories.flatMap(position => known[position]?.serial_number ?? []);
};
