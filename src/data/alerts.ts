import type { Alert } from '@/schema/device';
import type { TextKey } from '@/locales/core';

/** One entry of a device's event log as the cloud keeps it. */
export interface EventLogEntry {
  /** The event's name behind two letters for the kind of device, as in "st_station_fault". */
  readonly message_type: string;
  readonly timestamp: string;
  readonly data?: {
    /** Names the exact fault where the event's own name is too general. */
    readonly fault?: string | false;
    readonly stations?: readonly number[];
    /** One number whose bits mark the smart accessories. */
    readonly smart_accessories?: readonly number[];
  };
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
    alert_at: timestamp,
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
