import { type DeviceHelp, getDeviceAttr } from '@/models/device-types';
import { type DeviceModel, identify } from '@/models/device-models';
import type { DeviceRecord } from '@/schema/device';
import type { TextKey } from '@/locales/core';

interface HelpModel {
  /** The device that stands for them in pictures. */
  readonly model: DeviceModel;
  readonly description: TextKey;
}

export interface HelpDeviceModel extends HelpModel {
  /** The name under which the help for these devices is filed. */
  readonly hw_match: string;
}

const models: Readonly<Record<DeviceHelp, HelpModel>> = {
  rk42: { model: 'device-model/rk42', description: 'help.model.rk42' },
  rk41g2: { model: 'device-model/rk41g2', description: 'help.model.rk41' },
  dp41: { model: 'device-model/dp41', description: 'help.model.dp41' },
  dp52: { model: 'device-model/dp52', description: 'help.model.dp5x' },
  jnv: { model: 'device-model/jnv', description: 'help.model.jnv' },
  tl1g2: { model: 'device-model/tl1g2', description: 'help.model.tl1' },
  wd1: { model: 'device-model/wd1', description: 'help.model.wd1' },
};

/** The kinds of devices that have a help of their own. */
export const helpDeviceModels: readonly HelpDeviceModel[] = Object.entries(models).map(
  ([hw_match, model]) => ({ hw_match, ...model }),
);

export const helpModelOf = (hwMatch: string | undefined): HelpDeviceModel | undefined =>
  helpDeviceModels.find(({ hw_match }) => hw_match === hwMatch);

/** The help that fits the device; Wi-Fi timers of whatever age share one. */
export const deviceHelpModel = (device: DeviceRecord | undefined): HelpDeviceModel | undefined =>
  device && helpModelOf(getDeviceAttr(identify(device), 'help') ?? 'rk41g2');
