/*
 * Checks the arithmetic of run times, cycles, watering intervals and daily evaporation with small
 * hand-made landscapes. Expected numbers sit in tables beside the inputs, mostly at the edges
 * where a result is rounded, capped or undefined. Year and day are passed in where month length
 * matters, so the results don't depend on the clock.
 */
import {
  calculateAdjustedStandardRuntime,
  calculateEtc,
  calculateEto,
  changeRunTimeBy,
  efficiencyRange,
  estimatedCycles,
  getIntervalForMonth,
  isRunTimeAccurate,
} from './figures';
import { describe, expect, it } from 'vitest';
import { DateTime } from 'luxon';

/**
 * At full efficiency this takes 60 × 0.5 / 1.5 = 20 minutes, the base of most numbers below; at
 * 0.6 it takes 33.3, rounded to 33.
 */
const lawn = { readily_available_water: 0.5, application_rate: 1.5, efficiency: 0.6 };
const { efficiency: _, ...unknownSprinkler } = lawn;

describe('the run time', () => {
  it.each<[string, object, number | undefined]>([
    ['is a whole number of minutes', lawn, 33],
    ['is not a minute short where the figures only just miss it', { ...lawn, efficiency: 0.8 }, 25],
    ['needs an efficiency', unknownSprinkler, undefined],
    ['needs a sprinkler that gives something', { ...lawn, application_rate: 0 }, undefined],
    ['needs all the rest', {}, undefined],
  ])('%s', (_what, landscape, minutes) => {
    expect(calculateAdjustedStandardRuntime(landscape)).toBe(minutes);
  });

  it('changes by exactly as many minutes as asked, and depth and rate stay', () => {
    const after = (by: number) => {
      const efficiency = changeRunTimeBy(by, lawn);
      return efficiency === undefined ? undefined : calculateAdjustedStandardRuntime({ ...lawn, efficiency });
    };
    // From 33 minutes, 13 fewer gives 20 and efficiency 1, while 17 more gives 50 and efficiency
    // 0.4, the two ends of the range. At 51 minutes the efficiency would be 0.392, which is too
    // low.
    expect([-13, -1, 1, 17, 18].map(after)).toEqual([20, 32, 34, 50, undefined]);
    // Shorter than this, more water would have to arrive than leaves the sprinkler.
    expect(after(-14)).toBeUndefined();
    expect(changeRunTimeBy(1, {})).toBeUndefined();
    // What was set before there was a limit comes back step by step, and goes no further.
    const flooded = { ...lawn, efficiency: 0.075 };
    // Now 267 minutes; one fewer needs 20 / 266 = 0.0752. Shortening checks only the upper limit
    // of efficiency, so this passes although it is still below 0.4.
    expect(changeRunTimeBy(-1, flooded)).toBeCloseTo(0.0752, 4);
    expect(changeRunTimeBy(1, flooded)).toBeUndefined();
  });

  // With 9 inches of water the run takes 360 minutes at full efficiency, so the 600-minute limit
  // raises the lower end to 0.6. With 0.002 even efficiency 0.4 gives a fifth of a minute, so no
  // range is left.
  it.each<[object, ReturnType<typeof efficiencyRange>, boolean]>([
    [lawn, [0.4, 1], true],
    [{ ...lawn, readily_available_water: 9 }, [0.6, 1], true],
    [{ ...lawn, readily_available_water: 0.002 }, undefined, false],
    [{}, undefined, false],
  ])('of %j can be set for efficiencies of %j', (landscape, range, isAccurate) => {
    expect(efficiencyRange(landscape)).toEqual(range);
    expect(isRunTimeAccurate(landscape)).toBe(isAccurate);
  });

  // A limit of zero divides to infinity, which the cap turns into 4 parts; no limit at all gives
  // undefined.
  it.each([
    [25, 10, 3],
    [20, 10, 2],
    [21, 10, 3],
    [90, 10, 4],
    [0, 10, 0],
    [5, 0, 4],
    [5, undefined, undefined],
  ])('of %s minutes, %s at most at a time, takes %s parts', (minutes, max_runtime, cycles) => {
    // Rate and efficiency of 1 make the run time equal the minutes in the table.
    const landscape = { readily_available_water: minutes / 60, application_rate: 1, efficiency: 1 };
    expect(estimatedCycles({ ...landscape, max_runtime })).toBe(cycles);
  });
});

describe('the days between waterings', () => {
  const eto = (inches: number) => Array.from({ length: 12 }, () => inches);
  // July: 31 × 0.5 / (6.2 × 0.5) = 5 days.
  const summer = { monthly_eto: eto(6.2), landscape_coefficient: 0.5, readily_available_water: 0.5 };
  it.each<[string, object, month: number, days: number | undefined]>([
    ['in July', summer, 7, 5],
    ['never round up', { ...summer, readily_available_water: 0.599 }, 7, 5],
    ['in a February of 29 days', { ...summer, monthly_eto: eto(5.8) }, 2, 5],
    ['in a month that needs just enough', { ...summer, monthly_eto: eto(3) }, 7, 10],
    ['in a month that needs too little', { ...summer, monthly_eto: eto(2.99) }, 7, undefined],
    ['of plants that use none', { ...summer, landscape_coefficient: 0 }, 7, undefined],
    ['where nothing is known', {}, 7, undefined],
  ])('%s', (_what, landscape, month, days) => {
    expect(getIntervalForMonth(landscape, month, 2028)).toBe(days);
  });
});

describe('what evaporates today', () => {
  const leapDay = DateTime.fromISO('2028-02-29');
  // The second entry is February's: 2.9 / 29 days = 0.1, and half of that for the plants.
  const february = { monthly_eto: [1, 2.9], landscape_coefficient: 0.5 };
  it.each<[string, object, object | undefined, eto: number, etc: number]>([
    ['is what the day’s report says, also nothing', february, { eto: 0, etc: 0 }, 0, 0],
    ['is a day’s part of the month', february, undefined, 0.1, 0.05],
    ['is what the record says', { eto: 5.8, etc: 2.9, landscape_coefficient: 1 }, {}, 0.2, 0.1],
    ['is nothing where nothing is known', {}, undefined, 0, 0],
  ])('%s', (_what, landscape, report, eto, etc) => {
    // An undefined report stays undefined, whereas an empty one gets a station but still lacks
    // figures, so both fall back on the landscape.
    const ofZone = report && { station: 1, ...report };
    expect(calculateEto(landscape, ofZone, leapDay)).toBeCloseTo(eto);
    expect(calculateEtc(landscape, ofZone, leapDay)).toBeCloseTo(etc);
  });
});
