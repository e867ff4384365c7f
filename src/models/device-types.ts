import { type DeviceModel, deviceModels, isDeviceModel, isa } from './device-hierarchy';
import { hardwareCodes } from './hardware-codes';

/** The first three bytes of every device's MAC address; labels and advertisements carry only the other three. */
export const macAddressPrefix = '0a1b2c';

const pictures = [
  ['device-model/indoor-timer', 'indoor-timer'],
  ['device-model/dp52', 'hose-timer-2'],
  ['device-model/dp54', 'hose-timer-4'],
  ['device-model/dp5x', 'hose-timer-1'],
  ['device-model/dp41', 'hose-timer-flow'],
  ['device-model/dp41g2', 'hose-timer-flow'],
  ['device-model/jnv', 'controller'],
  ['device-model/pdg', 'monitoring-system'],
  ['device-model/bridge', 'hub'],
  ['device-model/flood-sensor', 'flood-sensor'],
  ['device-model/device', 'outdoor-timer'],
] as const satisfies readonly (readonly [DeviceModel, string])[];

/** The name of a stock picture of the app. */
export type DevicePicture = (typeof pictures)[number][1];

/** The codes of the devices that are sold with a label to scan. */
const labelCodes: { readonly [Model in DeviceModel]?: number } = {
  'device-model/tl1g2': 41,
  'device-model/wd1': 42,
};

export interface DeviceTypeAttributes {
  readonly model: DeviceModel;
  readonly image: DevicePicture;
  /** What a device that has not told its hardware version yet is taken for. */
  readonly 'hardware-version': string | undefined;
  readonly 'label-code': number | undefined;
}

function attributesOf(model: DeviceModel): DeviceTypeAttributes {
  const [code] =
    hardwareCodes.find(([, coded]) => coded === model) ??
    hardwareCodes.find(([, coded]) => isa(coded, model)) ??
    [];
  return {
    model,
    image: pictures.find(([family]) => isa(model, family))?.[1] ?? 'outdoor-timer',
    'hardware-version': code === undefined ? undefined : `${code.toUpperCase()}-0000`,
    'label-code': labelCodes[model],
  };
}

/** What the app knows of every model and family. */
export const devices = new Map(deviceModels.map(model => [model, attributesOf(model)]));

export const getDeviceAttr = <Name extends keyof DeviceTypeAttributes>(
  model: string | undefined,
  name: Name,
): DeviceTypeAttributes[Name] | undefined => (isDeviceModel(model) ? devices.get(model)?.[name] : undefined);
