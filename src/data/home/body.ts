import { type Condition, conditionOf } from '@/data/watering-status/condition';
import { isBleConnected, isCellInterface } from '@/data/device';
import type { DeviceRecord } from '@/schema/device';
import { deviceIsa } from '@/models/device-models';
import { getDevice } from '@/data/active-device/alternative';
import { hasForYou } from '@/data/fetch/for-you';
import { read } from '@/db/core';

/** The tips and offers for people, what stands there for who has no timer, or how their timer is. */
export type HomeBody = 'for-you' | 'no-timers' | Condition;

export function bodyFor(device: DeviceRecord): HomeBody {
  if (read('navigation.tab') === 'for-you' && hasForYou(device)) return 'for-you';
  const condition = conditionOf(device);
  return getDevice('sprinkler_timer') === undefined && condition !== 'watering' ? 'no-timers' : condition;
}

/** Some controllers take commands only over Bluetooth; by their mobile network they just tell how they are. */
export const needsBluetooth = (device: DeviceRecord): boolean =>
  deviceIsa(device, 'comm-model/cellular-reports') && isCellInterface(device) && !isBleConnected(device);
