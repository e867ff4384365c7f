/*
 * Checks how the faults of a device become the alerts that people read: the conversion of log
 * events, the choice of text keys, and the lists of present and past alerts. The first two parts
 * pass tables of cases to plain functions, while the last fills the store first, because the lists
 * are read from there.
 */
import {
  type EventLogEntry,
  activeAlerts,
  alertToDescriptionKey,
  alertToTitleKey,
  eventToAlertType,
  pastAlerts,
} from './alerts';
import { expect, it } from 'vitest';
import { write } from '@/db/core';

const timestamp = '2024-05-01T12:00:00Z';

// A fault given as text replaces the name taken from the message type, whereas false leaves
// "pump_fault" in place. 0x80000005 has bits 0, 2 and 31 set, hence those three positions.
it.each<[Omit<EventLogEntry, 'timestamp'>, object]>([
  [
    { message_type: 'st_station_fault', data: { stations: [3, 1] } },
    { alert: 'station_fault', stations: [3, 1] },
  ],
  [
    {
      message_type: 'st_station_fault',
      data: { fault: 'valve_off_flow_detected', stations: [2] },
      index: 0,
      type: 'history',
    },
    { alert: 'valve_off_flow_detected', stations: [2], index: 0, type: 'history' },
  ],
  [
    { message_type: 'st_smart_accessory_fault', data: { smart_accessories: [0x80000005] } },
    { alert: 'smart_accessory_fault', smart_accessories: [0, 2, 31] },
  ],
  [{ message_type: 'st_smart_accessory_fault' }, { alert: 'smart_accessory_fault', smart_accessories: [] }],
  [{ message_type: 'st_pump_fault', data: { fault: false, stations: [1] } }, { alert: 'pump_fault' }],
])('%j becomes %j', (entry, alert) => {
  // The strict comparison also fails on keys that are there but undefined, so a missing index or
  // type has to be left out altogether.
  expect(eventToAlertType({ ...entry, timestamp })).toStrictEqual({ ...alert, alert_at: timestamp });
});

// The flow sensor fault has no texts of its own and falls back to the general ones.
it.each([
  ['station_fault', 'faults.station_fault', 'faults.station_fault.description'],
  ['pump_fault', 'faults.pump_fault', 'faults.pump_fault.description'],
  [
    'valve_no_flow_detected',
    'faults.valve_on_no_flow_detected',
    'faults.valve_on_no_flow_detected.description',
  ],
  ['valve_off_flow_detected', 'faults.valve_off_flow_detected', 'faults.valve_off_flow_detected.description'],
  ['flow_sensor_fault', 'faults.general_fault', 'faults.general_fault.description'],
])('%s has its texts', (alert, title, description) => {
  expect([alertToTitleKey(alert), alertToDescriptionKey(alert)]).toEqual([title, description]);
});

it('lists every kind of fault, now and earlier, with the wires that belong to zones', () => {
  // Stations 7 here and 8 in the log belong to no zone, so they drop out of the lists.
  const alerts = [{ alert: 'station_fault', stations: [1, 7] }];
  write(['records', 'devices', 'd'], {
    id: 'd',
    zones: [{ station: 1 }, { station: 2 }],
    status: { alerts },
  });
  write(
    ['records', 'event_logs', 'devices', 'd'],
    ['st_general_fault', 'st_voltage_boost_circuit_fail', 'st_station_fault', 'st_ping'].map(
      message_type => ({
        message_type,
        data: { stations: [2, 8] },
      }),
    ),
  );
  expect(activeAlerts('d').map(({ stations }) => stations)).toEqual([[1]]);
  expect(pastAlerts('d').map(({ alert, stations }) => [alert, stations])).toEqual([
    ['general_fault', undefined],
    ['voltage_boost_circuit_fail', undefined],
    ['station_fault', [2]],
  ]);
});
