import { fourVoltBatteryMvToPercent, threeVoltBatteryMvToPercent } from '@/util/math';
import type { DeviceRecord } from '@/schema/device';
import { deviceIsa } from '@/models/device-models';

const lowPercent = 10;
const warningPercent = 25;
/** A battery that dies during a firmware update can leave the device without a firmware. */
const updatePercent = 25;

/** The charge, worked out from the voltage where the kind of battery is known, else as the device tells it. */
export function batteryPercent(device: DeviceRecord): number | undefined {
  const { mv, percent } = device.battery ?? {};
  if (mv === undefined) return percent;
  if (deviceIsa(device, 'device-feature/four-volt-battery'))
    return Math.max(0, fourVoltBatteryMvToPercent(mv));
  if (deviceIsa(device, 'device-feature/three-volt-battery')) {
    return Math.max(0, threeVoltBatteryMvToPercent(mv));
  }
  return percent;
}

/** The battery of a device that runs on one is at the threshold or below it. */
export function isLowBattery(device: DeviceRecord, threshold = lowPercent): boolean {
  const percent = batteryPercent(device);
  const isKnown = percent !== undefined && percent >= 0;
  return isKnown && percent <= threshold && deviceIsa(device, 'device-feature/battery-operated');
}

export const isWarningBattery = (device: DeviceRecord): boolean => isLowBattery(device, warningPercent);
export const isFirmwareUpgradeBatteryWarning = (device: DeviceRecord): boolean =>
  isLowBattery(device, updatePercent);
