/*
 * Turns a device record into pairs of a label key and a finished, translated text. The kind of
 * device decides which pairs there are, and the order in the array is the order of the result.
 * Values that are missing become a word such as "unknown" on the way, so that a line which applies
 * stays in place even without a value. Nothing is stored or fetched here: all of it comes from the
 * record passed in.
 */
import type { CellularNetworkStatus, DeviceRecord } from '@/schema/device';
import { type TextKey, t } from '@/locales/core';
import { batteryPercent, isCellInterface } from '@/data/device';
import { deviceIsa } from '@/models/device-models';
import { fmtMac } from '@/util/strings';
import { formatWhen } from '@/util/time';

type Fact = readonly [label: TextKey, value: string];

/**
 * Only undefined, null and empty text count as unknown: 0 and false are real values and come out
 * as "0" and "false".
 */
const orUnknown = (value: string | number | boolean | undefined | null): string =>
  value === undefined || value === null || value === '' ? t('unknown') : String(value);
/**
 * The caller picks the word for a missing time: an alert without one has "never" happened, while a
 * sync without one is "unknown".
 */
const when = (at: string | undefined | null, missing: TextKey): string =>
  typeof at === 'string' ? formatWhen(at) : t(missing);

/**
 * Another plain value needs only a pair here; `satisfies` lets the compiler reject a name that the
 * network status lacks.
 */
const mobileFacts = [
  ['device-details.network-type', 'network_type'],
  ['device-details.network-operator', 'network_operator'],
  ['device-details.ip-address', 'ip_address'],
  ['device-details.imei', 'imei'],
  ['device-details.imsi', 'imsi'],
  ['device-details.rssi', 'rssi'],
  ['device-details.socket-disconnects', 'num_socket_disconnects'],
  ['device-details.rsrq', 'rsrq'],
  ['device-details.time-to-connect', 'time_to_connect'],
  ['device-details.network-disconnects', 'num_network_disconnects'],
] as const satisfies readonly (readonly [TextKey, keyof CellularNetworkStatus])[];

function factsOfMobileNetwork({ status }: DeviceRecord): readonly Fact[] {
  const network = status?.cellular_network_status;
  // Without a network status the whole block is left out, instead of a row of unknowns.
  if (network === undefined) return [];
  const { is_asleep } = network;
  return [
    ...mobileFacts.map(([label, name]): Fact => [label, orUnknown(network[name])]),
    ['device-details.asleep', is_asleep === undefined ? t('unknown') : t(is_asleep ? 'yes' : 'no')],
  ];
}

/** What the device's page tells of it, line by line. */
export function factsOf(device: DeviceRecord): readonly Fact[] {
  // With num_stations 8 and three zones the zones line gets 8 and 3; without num_stations it gets
  // 3 and 3.
  const { status = {}, zones = [], num_stations } = device;
  const isSensor = deviceIsa(device, 'device-model/flood-sensor');
  const isBehindHub = deviceIsa(device, 'device-feature/network-topology-client');
  const percent = batteryPercent(device);
  // A line that doesn't apply to the device is false here and is filtered out at the end.
  const facts: readonly (Fact | false)[] = [
    deviceIsa(device, 'device-feature/battery-operated') && [
      'device-details.battery-level',
      percent === undefined ? t('unknown') : t('percent-format', percent),
    ],
    isSensor && [
      'device-details.current-temp',
      status.temp_f === undefined ? t('unknown') : t('units/f:c', status.temp_f),
    ],
    isSensor && ['device-details.last-water-alert', when(status.last_flood_alarm_at, 'never')],
    isSensor && ['device-details.last-temp-alert', when(status.last_temp_alarm_at, 'never')],
    isBehindHub && ['device-details.last-sync', when(status.status_updated_at, 'unknown')],
    isBehindHub && ['device-details.last-rssi', orUnknown(status.rssi)],
    ['device-details.last-server-connected', when(device.last_connected_at, 'unknown')],
    deviceIsa(device, 'device-model/sprinkler-timer') && [
      'device-details.zones',
      t('device-details.zones-of', num_stations ?? zones.length, zones.length),
    ],
    ['device-details.mac-address', orUnknown(fmtMac(device.mac_address))],
    ['device-details.firmware-version', orUnknown(device.firmware_version)],
    ['device-details.hardware-version', orUnknown(device.hardware_version)],
    ...(isCellInterface(device) ? factsOfMobileNetwork(device) : []),
  ];
  return facts.filter(fact => fact !== false);
}
