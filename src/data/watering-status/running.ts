import { mayWater, noTests } from './test-states';
import { read, readActiveDeviceId } from '@/db/core';
import { metaWateringStatus } from './meta';

/** The device waters, or was asked to and has not said that it doesn't. */
export function mayBeWatering(deviceId: string): boolean {
  const device = read(['records', 'devices', deviceId]);
  if (device === undefined) return false;
  return (
    metaWateringStatus(device).isWatering || mayWater(read(['forms', 'zone-tests', deviceId]) ?? noTests)
  );
}

/**
 * A device that waters now, first the one that people work with. One whose water can be stopped where they are already
 * is left out.
 */
export function wateringDeviceId(besides?: string): string | undefined {
  const ids = [readActiveDeviceId() ?? '', ...Object.keys(read('records.devices', {}))];
  return ids.find(id => id !== besides && mayBeWatering(id));
}
