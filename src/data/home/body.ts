import { findOne, read } from '@/db/core';
import { isAsleep, isBleConnected, isCellInterface, isConnected, isLowBattery } from '@/data/device';
import type { DeviceRecord } from '@/schema/device';
import { deviceIsa } from '@/models/device-models';
import { diffIn } from '@/util/time';
import { hasForYou } from './for-you';
import { metaWateringStatus } from '@/data/watering-status';

/** All that decides what home shows below its header. */
export interface Situation {
  /** People look at the tips and offers for them. */
  readonly isForYouChosen?: boolean;
  /** The account has a timer. */
  readonly hasTimers?: boolean;
  readonly isLinkedByBle?: boolean;
  readonly isAsleep?: boolean;
  readonly isWatering?: boolean;
  readonly isLowBattery?: boolean;
  readonly isReached?: boolean;
  readonly isOnMobileNetwork?: boolean;
  /** Its first connection is still being set up. */
  readonly isNew?: boolean;
  readonly isOff?: boolean;
}

type Applies = (situation: Situation) => boolean | undefined;

/** Whatever applies first is shown. */
const bodies = [
  ['for-you', ({ isForYouChosen }) => isForYouChosen],
  ['watering', ({ isWatering }) => isWatering],
  ['sleeping', situation => situation.isAsleep && !situation.isLinkedByBle],
  ['no-timers', ({ hasTimers }) => !hasTimers],
  ['low-battery', situation => situation.isLowBattery],
  ['getting-ready', ({ isReached, isNew }) => !isReached && isNew],
  ['no-signal', ({ isReached, isOnMobileNetwork }) => !isReached && isOnMobileNetwork],
  ['offline', ({ isReached }) => !isReached],
  ['switched-off', ({ isOff }) => isOff],
] as const satisfies readonly (readonly [string, Applies])[];

export type HomeBody = (typeof bodies)[number][0] | 'programs';

export const bodyFor = (situation: Situation): HomeBody =>
  bodies.find(([, applies]) => applies(situation))?.[0] ?? 'programs';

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

/** How things stand for the device at this moment. */
export const situationOf = (device: DeviceRecord): Situation => ({
  isForYouChosen: read('navigation.tab') === 'for-you' && hasForYou(device),
  hasTimers: findOne('records.devices', { type: 'sprinkler_timer' }) !== undefined,
  isLinkedByBle: isBleConnected(device),
  isAsleep: isAsleep(device),
  isWatering: metaWateringStatus(device).isWatering,
  isLowBattery: isLowBattery(device),
  isReached: isConnected(device),
  isOnMobileNetwork: isCellInterface(device) || hasOnlyMobileNetwork(device),
  isNew: isGettingReady(device),
  isOff: device.status?.run_mode === 'off',
});

/** Some controllers take commands only over Bluetooth; by their mobile network they just tell how they are. */
export const needsBluetooth = (device: DeviceRecord): boolean =>
  deviceIsa(device, 'device-model/pdg') && isCellInterface(device) && !isBleConnected(device);
