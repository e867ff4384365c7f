import type { DeviceRecord, Zone } from '@/schema/device';
import type { LandscapeDescription, ZoneReport } from '@/schema/records';
import { now, toMillis } from '@/util/time';
import { clamp } from '@/util/math';
import { getRawDeviceAsset } from '@/data/device-assets/read';
import { landscapeOf } from './save-zone';
import { read } from '@/db/core';

/** The level, in percent, that calculations use while nothing is known of the soil. People are never shown it. */
const defaultWaterLevel = 50;

/** Plants drink from this hour of the day on, for so many hours. */
const drinking = { from: 9, hours: 12 };

const number = (value: unknown) => (typeof value === 'number' ? value : 0);

/** Whether people have told of the zone's soil and plants. Without both, its moisture is unknown. */
export const isSoilTold = ({ soil_type, landscape_type }: Partial<Zone> = {}): boolean =>
  (soil_type ?? '') !== '' && (landscape_type ?? '') !== '';

/** The share as a whole percentage. Soil of no depth has no share, and counts as full. */
const wholePercent = (share: number) => Math.round(clamp(Number.isNaN(share) ? 100 : share * 100, 0, 100));

/**
 * How wet the zone's soil should be at this hour, in percent: what it held in the morning and got since, without
 * what the plants have drunk so far.
 */
export function calculateWaterLevel(
  device: Pick<DeviceRecord, 'timezone'> | undefined,
  report: ZoneReport | undefined,
  landscape: LandscapeDescription | undefined,
): number {
  if (device === undefined || report === undefined || landscape === undefined) return defaultWaterLevel;
  const hours = clamp(now(device).hour - drinking.from, 0, drinking.hours);
  const gained =
    number(report.starting_moisture) +
    number(report.effective_irrigation) +
    number(report.effective_rainfall);
  const drunk = (number(report.etc) * hours) / drinking.hours;
  return wholePercent((gained - drunk) / number(landscape.readily_available_water));
}

type Range = Pick<LandscapeDescription, 'replenishment_point' | 'field_capacity_depth'>;

/** The depth of water in the soil, in inches, that the percentage stands for; undefined where no range is known. */
export function levelAt(percent: number, landscape: Range): number | undefined {
  const { replenishment_point: low, field_capacity_depth: high } = landscape;
  if (low === undefined || high === undefined) return undefined;
  return Number((low + (percent / 100) * (high - low)).toFixed(4));
}

/** The percentage that a set level stands for, the reverse of `levelAt`; undefined where no level was set. */
function getMoisturePercent(landscape: Partial<LandscapeDescription> = {}): number | undefined {
  const { replenishment_point: low, field_capacity_depth: high, current_water_level: level = 0 } = landscape;
  if (low === undefined || high === undefined || level === 0 || high <= low) return undefined;
  return wholePercent((level - low) / (high - low));
}

/** What people have set on the screen and the cloud does not have yet, in percent. */
function unsavedWaterLevel(landscape: LandscapeDescription | undefined): number | undefined {
  const edited = read('forms.smart-attributes.data.landscape-description');
  if (landscape === undefined || edited?.id !== landscape.id) return undefined;
  return edited.current_water_level === landscape.current_water_level
    ? undefined
    : getMoisturePercent(edited);
}

/**
 * How wet the zone's soil is, in percent; undefined while nobody knows. A level that people or a sensor have set counts
 * until the cloud has reckoned with it in the next day's report.
 */
export function currentWaterLevel(
  device: DeviceRecord,
  { station }: Pick<Zone, 'station'>,
): number | undefined {
  const today = now(device).startOf('day');
  const asset = getRawDeviceAsset(device.id, today.toISODate() ?? '');
  const report = asset?.zone_reports?.find(one => one.station === station);
  const landscape = landscapeOf(device.id, station);
  const unsaved = unsavedWaterLevel(landscape);
  if (unsaved !== undefined) return unsaved;
  const changedAt = landscape?.updated_at;
  const isNewer = typeof changedAt === 'string' && toMillis(changedAt) > today.toMillis();
  const set = report === undefined || isNewer ? getMoisturePercent(landscape) : undefined;
  if (set !== undefined) return set;
  return report === undefined || landscape === undefined
    ? undefined
    : calculateWaterLevel(device, report, landscape);
}
