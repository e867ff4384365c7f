import { isAsleep, isCellInterface } from '@/data/device/connectivity';
import { isBleConnected, isConnected, isDisconnected, isOnlyNear } from '@/data/device/bluetooth';
import type { DeviceRecord } from '@/schema/device';
import type { TextKey } from '@/locales/core';
import { deviceIsa } from '@/models/device-models';
import { diffIn } from '@/util/time';
import { isLowBattery } from '@/data/device/battery';
import { isStuck } from '@/data/device/stuck';
import { isUnfinished } from '@/data/device/identity';
import { metaWateringStatus } from '@/data/watering-status';

/** All that decides what a device can do now. */
export interface Situation {
  readonly isWatering?: boolean;
  /** It can't water before it has new software. */
  readonly isStuck?: boolean;
  readonly isLinkedByBle?: boolean;
  readonly isAsleep?: boolean;
  readonly isLowBattery?: boolean;
  readonly isOutOfReach?: boolean;
  readonly isOnMobileNetwork?: boolean;
  /** Its first connection is still being set up. */
  readonly isNew?: boolean;
  readonly isOff?: boolean;
}

type Applies = (situation: Situation) => boolean | undefined;

/** Whatever applies first counts. */
const conditions = [
  ['watering', ({ isWatering }) => isWatering],
  ['stuck', situation => situation.isStuck],
  ['sleeping', situation => situation.isAsleep && !situation.isLinkedByBle],
  ['low-battery', situation => situation.isLowBattery],
  ['getting-ready', ({ isOutOfReach, isNew }) => isOutOfReach && isNew],
  ['no-signal', ({ isOutOfReach, isOnMobileNetwork }) => isOutOfReach && isOnMobileNetwork],
  ['offline', ({ isOutOfReach }) => isOutOfReach],
  ['switched-off', ({ isOff }) => isOff],
] as const satisfies readonly (readonly [string, Applies])[];

export type Condition = (typeof conditions)[number][0] | 'ready';

export const conditionFor = (situation: Situation): Condition =>
  conditions.find(([, applies]) => applies(situation))?.[0] ?? 'ready';

const otherLinks = [
  'comm-model/wifi',
  'comm-model/ethernet',
  'comm-model/ble-mesh',
  'comm-model/ble-protobuf',
] as const;

/** The device has no other way to the cloud than a mobile network. */
const hasOnlyMobileNetwork = (device: DeviceRecord) =>
  deviceIsa(device, 'comm-model/cellular') && !otherLinks.some(link => deviceIsa(device, link));

/** Networks take up to a day to let in a device that was never there. */
const isGettingReady = (device: DeviceRecord) =>
  isCellInterface(device) &&
  device.last_connected_at === undefined &&
  device.created_at !== undefined &&
  diffIn(undefined, device.created_at, 'days') <= 1;

/** What the device can do at this moment. Home, its page and the lists all go by this. */
export const conditionOf = (device: DeviceRecord): Condition =>
  conditionFor({
    isWatering: metaWateringStatus(device).isWatering,
    isStuck: isStuck(device),
    isLinkedByBle: isBleConnected(device),
    isAsleep: isAsleep(device),
    isLowBattery: isLowBattery(device),
    isOutOfReach: isDisconnected(device),
    isOnMobileNetwork: isCellInterface(device) || hasOnlyMobileNetwork(device),
    isNew: isGettingReady(device),
    isOff: device.status?.run_mode === 'off',
  });

/** What people read of the device's condition in a list, as far as it is known. */
export function conditionText(device: DeviceRecord): TextKey | undefined {
  const condition = conditionOf(device);
  if (condition === 'stuck') return 'firmware-update-required.title';
  if (condition === 'sleeping') return 'home.asleep';
  if (isOnlyNear(device)) return 'bluetooth';
  if (isConnected(device)) return 'connected';
  if (isUnfinished(device)) return 'device.not-set-up';
  return isDisconnected(device) ? 'disconnected' : undefined;
}
