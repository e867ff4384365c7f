import type { DeviceRecord } from '@/schema/device';
import type { StationRunTime } from '@/schema/watering';
import { areProgramsKnown } from '@/data/fetch';
import { findMany } from '@/db/core';
import { slotLetters } from '@/data/schedule/slots';

/** What people have picked to water, in the order in which it is to be watered. */
export type Picked = readonly StationRunTime[];

/** Puts the stations at the end, each for so many minutes; one that was picked before moves there. */
export const pick = (picked: Picked, stations: readonly number[], run_time: number): Picked => [
  ...picked.filter(({ station }) => !stations.includes(station)),
  ...stations.map(station => ({ station, run_time })),
];

export const unpick = (picked: Picked, station: number): Picked =>
  picked.filter(entry => entry.station !== station);

/** The first slot of the device that no program holds; undefined when all are taken, or may be. */
export function freeSlot(device: DeviceRecord): string | undefined {
  if (!areProgramsKnown(device.id)) return undefined;
  const taken = findMany('records.sprinkler_timer_programs', { device_id: device.id });
  return slotLetters(device).find(slot => taken.every(({ program }) => program !== slot));
}
