import { isBleConnected, isConnected, isDisconnected, isWarningBattery } from '@/data/device';
import type { DeviceRecord } from '@/schema/device';
import { isStuck } from '@/data/device/stuck';

const isOk = (alarm: string | undefined) => alarm === undefined || alarm === 'ok';

/** The sign that says at a glance how a device is, if that is known. What asks for something to be done comes first. */
export function statusSign(device: DeviceRecord) {
  const { temp_alarm_status, flood_alarm_status } = device.status ?? {};
  if (isStuck(device) || isDisconnected(device) || !isOk(temp_alarm_status) || !isOk(flood_alarm_status))
    return 'red-alert';
  // A sensor that has told nothing may lie in the water.
  const isSilent = device.type === 'flood_sensor' && flood_alarm_status === undefined;
  if (isSilent || isWarningBattery(device)) return 'yellow-warning';
  if (!isConnected(device)) return undefined;
  return isBleConnected(device) ? 'bluetooth' : 'green-check';
}
