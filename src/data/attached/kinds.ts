import type { DeviceRecord, FlowSensor, Pump, Zone } from '@/schema/device';
import { jnvPumpDefaultSeconds, jnvTerminals } from '@/models/assumptions';
import { byStation } from '@/models/sprinkler-timer';
import { deviceIsa } from '@/models/device-models';
import { numberOfSupportedFlowMeters } from '@/data/device';

/** What is attached to a controller and concerns some of its zones. Devices count each kind from 0, people from 1. */
export type AttachedKind = 'pump' | 'rain-sensor' | 'flow-meter';

/** What attached things need of a device, be it one that is being set up or the copy that people edit. */
export type Attached = Pick<DeviceRecord, 'zones' | 'pumps' | 'flow_sensors'>;

const fields = {
  pump: 'pump_ids',
  'rain-sensor': 'rain_sensor_ids',
  'flow-meter': 'flow_sensor_ids',
} as const satisfies Readonly<Record<AttachedKind, keyof Zone>>;

/** How many of the kind can be attached to the device. */
export function placesFor(device: Partial<DeviceRecord>, kind: AttachedKind): number {
  if (kind === 'flow-meter') return numberOfSupportedFlowMeters({ ...device, id: device.id ?? '' });
  if (kind === 'pump') return deviceIsa(device, 'device-feature/master-valve') ? jnvTerminals.pumps : 0;
  return deviceIsa(device, 'device-feature/zone-assignable-rain-sensors') ? jnvTerminals.rainSensors : 0;
}

export const idsOf = (zone: Zone, kind: AttachedKind): readonly number[] => zone[fields[kind]] ?? [];

/** The stations of the zones that use the thing. */
export const stationsOf = ({ zones = [] }: Attached, kind: AttachedKind, id: number): readonly number[] =>
  zones.filter(zone => idsOf(zone, kind).includes(id)).map(({ station }) => station);

/** The zones that have none of the kind. */
export const zonesWithout = ({ zones = [] }: Attached, kind: AttachedKind): readonly Zone[] =>
  zones.filter(zone => idsOf(zone, kind).length === 0);

/** The numbers of all things of the kind that some zone uses, in their order. */
export const idsInUse = ({ zones = [] }: Attached, kind: AttachedKind): readonly number[] =>
  [...new Set(zones.flatMap(zone => idsOf(zone, kind)))].toSorted((one, other) => one - other);

/**
 * A zone can have one rain sensor, so its present ones stand in the way of another. Zones that have several keep them.
 */
export const sensorsInTheWay = (zone: Zone, kind: AttachedKind, id: number): readonly number[] =>
  kind === 'rain-sensor' && !idsOf(zone, kind).includes(id) ? idsOf(zone, kind) : [];

const withIds = (zone: Zone, kind: AttachedKind, ids: readonly number[]): Zone =>
  ids.length === idsOf(zone, kind).length ? zone : { ...zone, [fields[kind]]: ids };

/** Pumps keep what people have set; new ones get the usual delays. */
function withPumpsOf(device: Attached): Attached {
  const { pumps = [] } = device;
  const added = idsInUse(device, 'pump')
    .filter(id => pumps.every(({ pump_id }) => pump_id !== id))
    .map((pump_id): Pump => ({ pump_id, pump_start_delay_sec: jnvPumpDefaultSeconds }));
  return added.length === 0 ? device : { ...device, pumps: [...pumps, ...added] };
}

/** The device with the thing attached to these stations and no others. */
export function withStations(
  device: Attached,
  kind: AttachedKind,
  id: number,
  stations: readonly number[],
): Attached {
  const zones = (device.zones ?? []).map(zone => {
    const ids = idsOf(zone, kind);
    if (stations.includes(zone.station) === ids.includes(id)) return zone;
    return withIds(zone, kind, ids.includes(id) ? ids.filter(one => one !== id) : [...ids, id]);
  });
  const changed = { ...device, zones: zones.toSorted(byStation) };
  return kind === 'pump' ? withPumpsOf(changed) : changed;
}

/** The device without any thing of the kind. */
export function without(device: Attached, kind: AttachedKind): Attached {
  const zones = (device.zones ?? []).map(zone => withIds(zone, kind, []));
  return {
    ...device,
    zones,
    ...(kind === 'pump' && { pumps: [] }),
    ...(kind === 'flow-meter' && { flow_sensors: [] }),
  };
}

const idlePumps = (device: Attached): readonly number[] =>
  (device.pumps ?? []).map(({ pump_id }) => pump_id).filter(id => !idsInUse(device, 'pump').includes(id));

/**
 * A pump without zones is removed, but only as people finish, since they may give it zones again. One that had
 * no zones before they began stays as it was.
 */
export function withoutIdlePumps(device: Attached, before: Attached = {}): Attached {
  const lost = idlePumps(device).filter(id => !idlePumps(before).includes(id));
  const pumps = device.pumps?.filter(({ pump_id }) => !lost.includes(pump_id));
  return lost.length === 0 || pumps === undefined ? device : { ...device, pumps };
}

type Delay = 'pump_start_delay_sec' | 'pump_interzone_delay_sec';

/** The device with a new delay: the water waits so many seconds for the pump, or the pump between two zones. */
export function withDelay({ pumps = [], ...device }: Attached, id: number, delay: Delay, seconds: number) {
  const isKnown = pumps.some(({ pump_id }) => pump_id === id);
  const all: readonly Pump[] = isKnown ? pumps : [...pumps, { pump_id: id }];
  return { ...device, pumps: all.map(pump => (pump.pump_id === id ? { ...pump, [delay]: seconds } : pump)) };
}

export function withMeter({ flow_sensors = [], ...device }: Attached, meter: FlowSensor): Attached {
  const isThis = ({ flow_sensor_id: id }: FlowSensor) => id === meter.flow_sensor_id;
  const changed = flow_sensors.map(one => (isThis(one) ? meter : one));
  return { ...device, flow_sensors: flow_sensors.some(isThis) ? changed : [...flow_sensors, meter] };
}

export function withoutMeter(device: Attached, id: number): Attached {
  const { flow_sensors = [], ...others } = withStations(device, 'flow-meter', id, []);
  return { ...others, flow_sensors: flow_sensors.filter(({ flow_sensor_id }) => flow_sensor_id !== id) };
}

/** The device without a flow meter that was begun and never got a zone. */
export const withoutIdleMeter = (device: Attached, id: number): Attached =>
  stationsOf(device, 'flow-meter', id).length === 0 ? withoutMeter(device, id) : device;
