import type { DeviceModel } from '@/models/device-hierarchy';
import type { DeviceRecord } from '@/schema/device';
import type { TextKey } from '@/locales/core';
import { deviceIsa } from '@/models/device-models';

export interface HelpDeviceModel {
  /** The name under which the help for these devices is filed. */
  readonly hw_match: string;
  /** The device that stands for them in pictures. */
  readonly model: DeviceModel;
  readonly description: TextKey;
}

/** The kinds of devices that have a help of their own. A device belongs to the first one that fits. */
export const helpDeviceModels: readonly HelpDeviceModel[] = [
  { hw_match: 'rk42', model: 'device-model/rk42', description: 'help.model.rk42' },
  { hw_match: 'rk41g2', model: 'device-model/rk41g2', description: 'help.model.rk41' },
  { hw_match: 'dp41', model: 'device-model/dp41', description: 'help.model.dp41' },
  { hw_match: 'dp52', model: 'device-model/dp52', description: 'help.model.dp5x' },
  { hw_match: 'jnv', model: 'device-model/jnv', description: 'help.model.jnv' },
  { hw_match: 'tl1g2', model: 'device-model/tl1g2', description: 'help.model.tl1' },
  { hw_match: 'wd1', model: 'device-model/wd1', description: 'help.model.wd1' },
];

/** The family whose members read the same help. */
const families: readonly (readonly [DeviceModel, string])[] = [
  ['device-model/rk42', 'rk42'],
  ['device-model/dp41', 'dp41'],
  ['device-model/dp41g2', 'dp41'],
  ['device-model/dp5x', 'dp52'],
  ['device-model/jnv', 'jnv'],
  ['device-model/bridge', 'tl1g2'],
  ['device-model/flood-sensor', 'wd1'],
];

export const helpModelOf = (hwMatch: string | undefined): HelpDeviceModel | undefined =>
  helpDeviceModels.find(({ hw_match }) => hw_match === hwMatch);

/** The help that fits the device; Wi-Fi timers of whatever age share one. */
export function deviceHelpModel(device: DeviceRecord | undefined): HelpDeviceModel | undefined {
  if (device === undefined) return undefined;
  return helpModelOf(families.find(([family]) => deviceIsa(device, family))?.[1] ?? 'rk41g2');
}
