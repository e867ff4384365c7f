import type { DeviceRecord, FlowSensor, Zone } from '@/schema/device';
import { deviceIsa } from '@/models/device-models';
import { jnvTerminals } from '@/models/assumptions';
import { safeZone } from './zones';

const hasExternalSensors = (device: DeviceRecord) =>
  deviceIsa(device, 'device-feature/has-external-flow-sensor');

const sensorIdsOf = (device: DeviceRecord, zone: Zone | number) =>
  safeZone(device, zone)?.flow_sensor_ids ?? [];

/** Whether the flow of the station's water can be measured: by the device itself or by a sensor of the zone. */
export const stationHasFlowSensor = (device: DeviceRecord, station: number): boolean =>
  deviceIsa(device, 'device-feature/has-internal-flow-sensor') ||
  (hasExternalSensors(device) && sensorIdsOf(device, station).length > 0);

const flowAccessories = (device: DeviceRecord) =>
  (device.smart_accessories ?? []).filter(accessory => accessory.type === 'flow-meter-valve');

/** One of the device's smart accessories measures the flow. */
export const hasSmartAccessoryFlowSensor = (device: DeviceRecord): boolean =>
  flowAccessories(device).length > 0;

/** How many flow meters can be set up on the device. */
export function numberOfSupportedFlowMeters(device: DeviceRecord): number {
  if (deviceIsa(device, 'device-model/pdg')) return flowAccessories(device).length;
  return hasExternalSensors(device) ? jnvTerminals.flowMeters : 0;
}

/** A flow meter is set up, or there is a place for one. */
export const deviceHasFlowSensor = (device: DeviceRecord): boolean =>
  (device.flow_sensors ?? []).length > 0 || numberOfSupportedFlowMeters(device) > 0;

/** The meters that measure the zone; undefined while one of them lacks the figures that its readings need. */
export function getZoneFlowSensors(
  device: DeviceRecord,
  zone: Zone | number,
): readonly FlowSensor[] | undefined {
  if (numberOfSupportedFlowMeters(device) === 0) return undefined;
  const ids = sensorIdsOf(device, zone);
  const sensors = ids.flatMap(id => device.flow_sensors?.find(sensor => sensor.flow_sensor_id === id) ?? []);
  const isComplete = sensors.every(({ k_value, offset }) => k_value !== undefined && offset !== undefined);
  return isComplete && ids.length > 0 && sensors.length === ids.length ? sensors : undefined;
}
