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

/** How many flow meters can be set up on the device. */
export function numberOfSupportedFlowMeters(device: DeviceRecord): number {
  if (deviceIsa(device, 'device-feature/smart-accessories')) return flowAccessories(device).length;
  return hasExternalSensors(device) ? jnvTerminals.flowMeters : 0;
}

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
