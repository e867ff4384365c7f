import { type DeviceModel, deviceModels, isDeviceModel, isa } from './device-hierarchy';
import type { DeviceRecord, DeviceType } from '@/schema/device';
import { firstCellularFirmware, firstStaticIpFirmware } from './assumptions';
import type { DeviceKeyword } from './abilities';
import { cards } from './cards';

export { type DeviceModel, isa } from './device-hierarchy';
export type { DeviceKeyword } from './abilities';

/** As much of a device as tells what it is. */
type Identifiable = Pick<DeviceRecord, 'device_model' | 'firmware_version' | 'hardware_version' | 'type'>;

const patterns = deviceModels.flatMap(model =>
  cards[model].codes.map(code => [new RegExp(`${code}[_-]`, 'i'), model] as const),
);

const typeDefaults = {
  sprinkler_timer: 'device-model/sprinkler-timer',
  bridge: 'device-model/bridge',
  flood_sensor: 'device-model/flood-sensor',
} as const satisfies Readonly<Record<NonNullable<DeviceRecord['type']>, DeviceModel>>;

const byHardware = new Map<string, DeviceModel | undefined>();

/** Screens ask this thousands of times, of the same few hardware versions. */
function modelOfHardware(version: string): DeviceModel | undefined {
  if (!byHardware.has(version)) {
    byHardware.set(version, patterns.find(([pattern]) => pattern.test(version))?.[1]);
  }
  return byHardware.get(version);
}

const isDeviceType = (type: string): type is DeviceType => Object.hasOwn(typeDefaults, type);

/** The device's model: by its hardware, else as the app noted it during set-up, else its family by its type. */
export function identify(device: Identifiable | undefined): DeviceModel | undefined {
  const { hardware_version, device_model, type } = device ?? {};
  const model = hardware_version === undefined ? undefined : modelOfHardware(hardware_version);
  if (model !== undefined) return model;
  if (isDeviceModel(device_model)) return device_model;
  return type !== undefined && isDeviceType(type) ? typeDefaults[type] : undefined;
}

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
const deviceFeatureSpec: {
  readonly [Key in DeviceKeyword]?: readonly (readonly [kind: DeviceModel, rule: Rule])[];
} = {
  'comm-model/cellular': [['device-model/jnv', firmwareFrom(firstCellularFirmware)]],
  // Its later version doesn't.
  'device-feature/notices-stuck-valve': [['device-model/dp41a', () => false]],
  'device-feature/static-ip-firmware-broken': [
    ['device-model/rk41g2', firmwareBefore(firstStaticIpFirmware)],
  ],
};

/** Whether the device is of that family, talks that way or has that feature. */
export function deviceIsa(device: Identifiable | undefined, keyword: DeviceKeyword): boolean {
  const model = identify(device);
  if (device === undefined || model === undefined) return false;
  const rule = deviceFeatureSpec[keyword]?.find(([kind]) => isa(model, kind))?.[1];
  return rule === undefined ? isa(model, keyword) : rule(device);
}

/** The type under which the cloud keeps devices of the model. */
export function deviceModelToType(model: string | undefined): DeviceRecord['type'] {
  if (isa(model, 'device-model/sprinkler-timer')) return 'sprinkler_timer';
  if (isa(model, 'device-model/bridge')) return 'bridge';
  return isa(model, 'device-model/flood-sensor') ? 'flood_sensor' : undefined;
}
