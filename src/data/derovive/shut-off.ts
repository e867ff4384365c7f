import { type DeroviveDevice, getDeroviveConfig, getDeroviveDevices } from './valves';
import { isDeviceLinked, openRules, saveConfiguration, toggleDevice } from './config';
import type { DeviceRecord } from '@/schema/device';
import { read } from '@/db/core';

/** The valves that shut the water off where the sensor is. */
export const valvesOfOwner = ({
  user_id = read('common.session.user_id'),
}: Pick<DeviceRecord, 'user_id'>): readonly DeroviveDevice[] =>
  getDeroviveDevices().filter(valve => valve.user_id === user_id);

/** Water at the sensor shuts a valve. */
export const isShutBy = (sensor: DeviceRecord): boolean =>
  valvesOfOwner(sensor).some(({ uid, user_id }) =>
    getDeroviveConfig(uid, user_id).devices?.some(
      ({ device_id, flood_alert }) => device_id === sensor.id && flood_alert === true,
    ),
  );

/** Has every valve there shut when the sensor finds water, or none any more. True once the cloud has all of it. */
export async function letShut(sensor: DeviceRecord, isOn: boolean): Promise<boolean> {
  for (const { uid } of valvesOfOwner(sensor)) {
    openRules(uid);
    if (isOn || isDeviceLinked(sensor.id)) toggleDevice(sensor, isOn);
    if (!(await saveConfiguration())) return false;
  }
  return true;
}
