import { type UnitKey, invertLocalizeUnit, localizeUnit } from '@/locales/units';
import type { WeatherDelayThresholds } from '@/schema/device';
import { clamp } from '@/util/math';
import { isImperial } from '@/locales/common';

interface Limit {
  /** In the unit that it is stored in. */
  readonly range: readonly [from: number, to: number];
  readonly usual: number;
  readonly unit?: UnitKey;
  /** What one press adds, in the person's own unit. */
  readonly step: { readonly imperial: number; readonly metric: number };
  readonly precision: number;
}

/** From when on the weather holds back the programs. */
export const weatherLimits = {
  precip_prob: { range: [10, 100], usual: 50, step: { imperial: 5, metric: 5 }, precision: 0 },
  precip_in: {
    range: [0.05, 1],
    usual: 0.13,
    unit: 'units/in:cm',
    step: { imperial: 0.05, metric: 0.1 },
    precision: 2,
  },
  wind_speed_mph: {
    range: [5, 60],
    usual: 20,
    unit: 'units/mph:kph',
    step: { imperial: 1, metric: 1 },
    precision: 0,
  },
  freeze_temp_f: {
    range: [20, 50],
    usual: 37,
    unit: 'units/f:c',
    step: { imperial: 1, metric: 1 },
    precision: 0,
  },
} as const satisfies Readonly<Record<keyof WeatherDelayThresholds, Limit>>;

export type WeatherLimit = keyof typeof weatherLimits;

export const defaultWeatherDelay: WeatherDelayThresholds = Object.fromEntries(
  Object.entries(weatherLimits).map(([name, { usual }]) => [name, usual]),
);

/** The next round figure up or down, as the person counts, within what is possible. */
export function stepWeatherLimit(name: WeatherLimit, value: number, direction: 1 | -1): number {
  const { unit, step, range }: Limit = weatherLimits[name];
  const size = isImperial() ? step.imperial : step.metric;
  const shown = unit === undefined ? value : localizeUnit(unit, value)[1];
  // What lies between two steps, such as the usual 0.13 in, goes to the nearest one that way.
  const steps = Number((shown / size).toFixed(3));
  const next = (direction > 0 ? Math.floor(steps) + 1 : Math.ceil(steps) - 1) * size;
  return clamp(unit === undefined ? next : invertLocalizeUnit(unit, next)[1], ...range);
}
