import { firstCellularFirmware, firstStaticIpFirmware } from './assumptions';
import type { DeviceKeyword } from './abilities';
import type { DeviceModel } from './device-hierarchy';
import type { DeviceRecord } from '@/schema/device';

type Rule = (device: Pick<DeviceRecord, 'firmware_version'>) => boolean;

/** Firmware versions are whole numbers written with leading zeros. A version not known yet counts as current. */
const firmwareBefore =
  (version: number): Rule =>
  ({ firmware_version }) =>
    firmware_version !== undefined && Number(firmware_version) < version;

const firmwareFrom =
  (version: number): Rule =>
  device =>
    !firmwareBefore(version)(device);

/**
 * What hangs on more than the model: for a keyword the kinds of devices that have a rule for it, the first that
 * fits being the one that decides.
 */
export const deviceFeatureSpec: {
  readonly [Key in DeviceKeyword]?: readonly (readonly [kind: DeviceModel, rule: Rule])[];
} = {
  'comm-model/cellular': [['device-model/jnv', firmwareFrom(firstCellularFirmware)]],
  // Its later version doesn't.
  'device-feature/notices-stuck-valve': [['device-model/dp41a', () => false]],
  'device-feature/static-ip-firmware-broken': [
    ['device-model/rk41g2', firmwareBefore(firstStaticIpFirmware)],
  ],
};
