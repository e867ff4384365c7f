import { type PlannedProgram, plannedPrograms } from './planned-runs';
import { dateOfDay, describeCalendarMonth } from './months';
import type { DeviceAsset } from '@/schema/records';
import type { DeviceRecord } from '@/schema/device';
import { getDeviceAssets } from '@/data/device-assets';
import { isSmartSlot } from '@/models/sprinkler-timer-program';
import { isoDateOf } from '@/util/wall-clock';

/** What the calendar shows of one day. Programs are the letters of their slots, in their order. */
export interface CalendarDay {
  /** As the device's clock counts it. */
  readonly day: number;
  /** The programs that have watered, with "manual" for watering by hand. */
  readonly historicalPrograms: readonly string[];
  readonly futurePrograms: readonly string[];
  /** The programs that have watered and those that are planned, together. */
  readonly programs: readonly string[];
  /** Whether smart watering has watered, or has planned the day; or only expects to water about then. */
  readonly smart?: 'planned' | 'expected';
  readonly weather?: string;
}

const lettersOf = (runs: readonly { readonly program?: string }[]): readonly string[] =>
  [...new Set(runs.map(({ program }) => program ?? 'manual'))].toSorted();

function describeDay(
  day: number,
  asset: DeviceAsset | undefined,
  planned: readonly PlannedProgram[] = [],
): CalendarDay {
  const from = (source: PlannedProgram['source']) => planned.filter(program => program.source === source);
  const historicalPrograms = lettersOf(asset?.watering_events?.irrigation ?? []);
  const isPlanned = from('smart').length > 0 || historicalPrograms.some(isSmartSlot);
  const futurePrograms = lettersOf(from('custom'));
  const smart = from('long-term-smart').length > 0 ? 'expected' : isPlanned ? 'planned' : undefined;
  const weather = asset?.weather?.weather;
  return {
    day,
    historicalPrograms,
    futurePrograms,
    programs: [...new Set([...historicalPrograms, ...futurePrograms])].toSorted(),
    ...(smart !== undefined && { smart }),
    ...(weather !== undefined && { weather }),
  };
}

/** The days of the month that holds the day: what was watered, what is still to come, and the weather. */
export function monthWatering(device: DeviceRecord, day: number, now?: number): readonly CalendarDay[] {
  const { firstDay, lastDay } = describeCalendarMonth(day);
  const assets = getDeviceAssets(device, dateOfDay(day), 'month');
  const planned = plannedPrograms(device, firstDay, lastDay, now);
  return Array.from({ length: lastDay - firstDay + 1 }, (_, index) => {
    const one = firstDay + index;
    return describeDay(one, assets[isoDateOf(one)], planned.get(one));
  });
}
