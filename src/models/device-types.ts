import { type DeviceModel, deviceModels, isDeviceModel, isa } from './device-hierarchy';
import { cards } from './cards';

/** The first three bytes of every device's MAC address; labels and advertisements carry only the other three. */
export const macAddressPrefix = '0a1b2c';

type Cards = (typeof cards)[keyof typeof cards];

/** The name of a stock picture of the app. */
export type DevicePicture = Cards['picture'];

/** Under what the help for devices is filed. */
export type DeviceHelp = Cards['help'];

export interface DeviceTypeAttributes {
  readonly image: DevicePicture;
  readonly help: DeviceHelp;
  readonly reset: Cards['reset'];
  /** What a device that has not told its hardware version yet is taken for. */
  readonly 'hardware-version': string;
}

function attributesOf(model: keyof typeof cards): DeviceTypeAttributes {
  const { picture, help, reset, codes } = cards[model];
  return { image: picture, help, reset, 'hardware-version': `${codes[0].toUpperCase()}-0000` };
}

/** What the app knows of a model; of a family it says what is true of its first model. */
export function getDeviceAttr<Name extends keyof DeviceTypeAttributes>(
  keyword: string | undefined,
  name: Name,
): DeviceTypeAttributes[Name] | undefined {
  if (!isDeviceModel(keyword)) return undefined;
  const model = Object.hasOwn(cards, keyword) ? keyword : deviceModels.find(one => isa(one, keyword));
  return model === undefined ? undefined : attributesOf(model as keyof typeof cards)[name];
}

/** The model that makes itself known by that number over Bluetooth, or on the label it is sold with. */
export const modelByCode = (sign: 'advertises' | 'label', code: number): DeviceModel | undefined =>
  deviceModels.find(model => cards[model][sign] === code);
