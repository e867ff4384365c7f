import type { LandscapeDescription, ZoneReport } from '@/schema/records';
import type { DateTime } from 'luxon';
import { clamp } from '@/util/math';
import { now } from '@/util/time';
import { ranges } from './items';

type Landscape = Partial<LandscapeDescription>;

/** The result, or undefined where a figure that it needs is missing or zero. */
const known = (value: number): number | undefined => (Number.isFinite(value) ? value : undefined);

/** The minutes for so much water at this efficiency, before they are rounded. */
const minutesAt = (
  { readily_available_water = NaN, application_rate = NaN }: Landscape,
  efficiency: number,
) => (60 * readily_available_water) / (application_rate * efficiency);

/** How long the zone waters until its plants have all that they can reach, in whole minutes. */
export const calculateAdjustedStandardRuntime = (
  landscape: Landscape,
  efficiency = landscape.efficiency ?? NaN,
): number | undefined => known(Math.round(minutesAt(landscape, efficiency)));

/** The run times that people can set. Drip lines take hours until the roots of trees have enough. */
const limits = { shortest: 1, longest: 600 };
const [leastEfficiency, mostEfficiency] = ranges.efficiency;

/**
 * The efficiency with which the zone waters so many minutes longer, or shorter; nothing when that is more than people
 * can set. A zone beyond that can still be brought back, step by step. The water that the plants need and what the
 * sprinklers give stay as they are.
 */
export function changeRunTimeBy(minutes: number, landscape: Landscape): number | undefined {
  const minutesNow = calculateAdjustedStandardRuntime(landscape);
  if (minutesNow === undefined) return undefined;
  const wanted = minutesNow + minutes;
  const isPossible = wanted >= limits.shortest && wanted <= limits.longest;
  // Run time and efficiency are inverse: half the efficiency takes twice the minutes.
  const efficiency = minutesAt(landscape, 1) / wanted;
  const isWithin = minutes < 0 ? efficiency <= mostEfficiency : efficiency >= leastEfficiency;
  return isPossible && isWithin ? efficiency : undefined;
}

/** The efficiencies whose run times people can set, from the longest to the shortest; nothing when there are none. */
export function efficiencyRange(landscape: Landscape): readonly [from: number, to: number] | undefined {
  const whole = known(minutesAt(landscape, 1));
  if (whole === undefined) return undefined;
  const hundredths = (share: number) => Math.round(share * 10_000) / 10_000;
  const from = hundredths(Math.max(leastEfficiency, whole / limits.longest));
  const to = hundredths(Math.min(mostEfficiency, whole / limits.shortest));
  return from < to ? [from, to] : undefined;
}

/** Whether the run time is one that people could have set. */
export function isRunTimeAccurate(landscape: Landscape): boolean {
  const minutes = calculateAdjustedStandardRuntime(landscape);
  return (
    minutes !== undefined &&
    minutes === clamp(minutes, limits.shortest, limits.longest) &&
    efficiencyRange(landscape) !== undefined
  );
}

/** The least evaporation in a month, in inches, for which gardens are watered at all. */
const leastEto = 3;

/** The days from one watering to the next in a month of this year (1 is January); nothing when it needs none. */
export function getIntervalForMonth(
  { monthly_eto = [], landscape_coefficient: kc = 0, readily_available_water: water = 0 }: Landscape,
  month: number,
  year = now().year,
): number | undefined {
  const eto = monthly_eto[month - 1] ?? 0;
  if (eto < leastEto || kc <= 0) return undefined;
  const days = new Date(year, month, 0).getDate();
  // A whole number that the figures only just miss by rounding counts as reached.
  return Math.floor((days * water) / (eto * kc) + 1e-9);
}

const mostCycles = 4;

/** In how many parts the run is watered, so that the water soaks in before more comes. */
export function estimatedCycles(landscape: Landscape): number | undefined {
  const minutes = calculateAdjustedStandardRuntime(landscape);
  const { max_runtime: longest } = landscape;
  if (minutes === undefined || longest === undefined) return undefined;
  return minutes === 0 ? 0 : Math.min(mostCycles, Math.ceil(minutes / longest));
}

const numberIn = (report: ZoneReport | undefined, field: string): number | undefined => {
  const value = Number(report?.[field] ?? NaN);
  return known(value);
};

const ofRecord = (landscape: Landscape, field: 'eto' | 'etc') => Number(landscape[field] ?? 0);

/** The share of the month's evaporation that falls on a day of it. */
function monthlyPerDay(landscape: Landscape, field: 'eto' | 'etc', at: DateTime): number {
  const ofMonth = landscape.monthly_eto?.[at.month - 1] ?? ofRecord(landscape, field);
  return ofMonth / new Date(at.year, at.month, 0).getDate();
}

/** How much water evaporates from a lawn today, in inches. */
export const calculateEto = (landscape: Landscape, report?: ZoneReport, at: DateTime = now()): number =>
  numberIn(report, 'eto') ?? monthlyPerDay(landscape, 'eto', at);

/** How much water the zone's plants use today, in inches. */
export const calculateEtc = (landscape: Landscape, report?: ZoneReport, at: DateTime = now()): number =>
  numberIn(report, 'etc') ?? monthlyPerDay(landscape, 'etc', at) * (landscape.landscape_coefficient ?? 0);
