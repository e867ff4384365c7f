import type { Zone } from '@/schema/device';
import { average } from '@/util/math';

type Volumes = readonly number[];

/** The mean of the lowest quarter of the cups, and of at least one: where the garden gets too little. */
export function getAverageLowQuarter(volumes: Volumes): number {
  const lowest = Math.max(1, Math.floor(volumes.length / 4));
  return average(volumes.toSorted((one, other) => one - other).slice(0, lowest)) ?? 0;
}

/** How evenly the sprinklers water, in percent. */
export function getDistributionUniformity(volumes: Volumes): number {
  const mean = average(volumes) ?? 0;
  return mean === 0 ? 100 : Math.round((getAverageLowQuarter(volumes) / mean) * 100);
}

/** How fast water gathers under the sprinklers, in inches an hour; none without a test. */
export function getApplicationRate({ catch_cup_volumes = [], catch_cup_run_time = 0 }: Zone): number {
  if (catch_cup_run_time <= 0) return 0;
  return (3.66 * (average(catch_cup_volumes) ?? 0)) / (16.25 * catch_cup_run_time);
}
