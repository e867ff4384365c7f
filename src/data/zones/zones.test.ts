/*
 * Checks what the app tells about a single zone: how full its soil is, when it is watered next,
 * whether a program waters it too much, and what a new zone starts with. The clock is set to a
 * time in Denver, because both the water level and the next start depend on the device's own time
 * of day. Some functions get their data as arguments; others read it from the store, which is
 * filled within the test and cleared before each one.
 */
import type { DeviceRecord, Zone } from '@/schema/device';
import type { LandscapeDescription, ZoneReport } from '@/schema/records';
import type { ProgramFrequency, SprinklerTimerProgram } from '@/schema/watering';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import {
  calculateWaterLevel,
  createZone,
  currentWaterLevel,
  hasNewerProgram,
  isProgramOverWatering,
  levelAt,
  nextZoneStartTime,
} from '.';
import { clear, write } from '@/db/core';

/**
 * In June Denver is six hours behind UTC, which decides on which day a UTC time falls.
 */
const denver = { timezone_id: 'America/Denver' };
const device: DeviceRecord = { id: 'front', num_stations: 4, timezone: denver };
const zone: Zone = { station: 2 };

/** The time of day in Denver, on a day in June. */
const at = (time: string) => vi.setSystemTime(new Date(`2026-06-18T${time}:00-06:00`));

// The fake clock has to be in place before a test sets the time. Clearing the records keeps
// reports and programs of one test out of the next.
beforeEach(() => {
  vi.useFakeTimers();
  clear('records', 'common');
  write('system.locale-state.locale', 'en_US');
});
afterEach(() => void vi.useRealTimers());

describe('the water in the soil', () => {
  // Adds up to 0.5 + 0.2 + 0.1 = 0.8, from which the day takes up to 0.24. With a depth of 1 that
  // gives 80 percent in the morning, 68 at 15:00 with half of it used, and 56 at night.
  const wet = { starting_moisture: 0.5, effective_irrigation: 0.2, effective_rainfall: 0.1, etc: 0.24 };
  // Nothing comes in and 0.3 is used, so the sum falls below zero and has to stop at 0 percent.
  const dry = { starting_moisture: 0, effective_irrigation: 0, effective_rainfall: 0, etc: 0.3 };

  // Columns: title, time in Denver, report, depth of water that the soil can hold, expected
  // percentage. With a depth of 0.5 the 0.8 would make 160 percent, hence the limit of 100.
  it.each([
    ['is all there in the morning', '08:30', wet, 1, 80],
    ['is used up through the day', '15:00', wet, 1, 68],
    ['is used no further at night', '22:00', wet, 1, 56],
    ['is never more than the soil holds', '08:30', wet, 0.5, 100],
    ['is never less than none', '21:00', dry, 1, 0],
    ['fills a soil of unknown depth', '08:30', wet, undefined, 100],
    ['fills a soil of no depth', '08:30', {}, 0, 100],
    ['runs short also there', '21:00', dry, 0, 0],
  ])('%s', (_, time, report, depth, percent) => {
    at(time);
    const landscape = { id: 'l', device_id: 'front', readily_available_water: depth };
    expect(calculateWaterLevel(device, { station: 2, ...report }, landscape)).toBe(percent);
  });

  // The percentage runs between these two depths, 1.2 apart: 35 percent is 0.5 + 0.35 × 1.2 =
  // 0.92.
  const range = { replenishment_point: 0.5, field_capacity_depth: 1.7 };
  const set = { ...range, current_water_level: 0.92, readily_available_water: 1 };

  it('has a depth for each percentage', () => {
    expect([0, 35, 100].map(percent => levelAt(percent, range))).toEqual([0.5, 0.92, 1.7]);
    expect(levelAt(35, {})).toBeUndefined();
  });

  // What counts is the day in Denver at 08:30 on June 18. 14:00Z is 08:00 that morning, so the set
  // level wins with 35; 05:00Z is still 23:00 the evening before, so the report wins with 80.
  // Without a report even a level from a week ago is used, and a level of 0 counts as not set.
  it.each<[string, Partial<LandscapeDescription> | undefined, boolean, number | undefined]>([
    ['nothing is known', undefined, false, undefined],
    ['the day has no report', range, false, undefined],
    ['a level was set today', { ...set, updated_at: '2026-06-18T14:00:00Z' }, true, 35],
    ['the day’s report is newer', { ...set, updated_at: '2026-06-18T05:00:00Z' }, true, 80],
    ['there is no report', { ...set, updated_at: '2026-06-11T05:00:00Z' }, false, 35],
    ['no level was set', { ...set, current_water_level: 0, updated_at: '2026-06-18T14:00:00Z' }, true, 80],
  ])('is what was told last: %s', (_, landscape, isReported, percent) => {
    at('08:30');
    const zone_reports: readonly ZoneReport[] = isReported ? [{ station: 2, ...wet }] : [];
    write(['records', 'device-assets', 'front'], {
      2026: { '06': { 18: { date: '2026-06-18', device_id: 'front', zone_reports } } },
    });
    // The second description has the same station number on another device and a full soil. If
    // only the station were compared, 100 could come out.
    if (landscape !== undefined)
      write('records.landscape_descriptions', {
        l: { id: 'l', device_id: 'front', station: 2, ...landscape },
        other: { id: 'other', device_id: 'back', station: 2, ...set, current_water_level: 1.7 },
      });
    expect(currentWaterLevel(device, zone)).toBe(percent);
  });
});

describe('the programs of a zone', () => {
  const daily: SprinklerTimerProgram = {
    device_id: 'front',
    enabled: true,
    frequency: { type: 'days', days: [0, 1, 2, 3, 4, 5, 6] },
    run_times: [{ station: 2, run_time: 5 }],
  };

  it('tell when it is watered next', () => {
    at('12:00');
    write('records.sprinkler_timer_programs', {
      a: { ...daily, id: 'a', program: 'a', start_times: ['06:00'] },
      b: { ...daily, id: 'b', program: 'b', start_times: ['13:00'], enabled: false },
      c: { ...daily, id: 'c', program: 'c', start_times: ['18:00'] },
      d: {
        ...daily,
        id: 'd',
        program: 'd',
        start_times: ['14:00'],
        run_times: [{ station: 1, run_time: 5 }],
      },
    });
    // At noon a has already run today, b is switched off and d waters only station 1, so c at
    // 18:00 is next.
    expect(nextZoneStartTime(device, zone)).toBe(Date.parse('2026-06-18T18:00:00-06:00'));
    expect(nextZoneStartTime(device, { station: 4 })).toBeUndefined();
  });

  it('may be of a kind that only newer apps know: when they water nobody can tell here', () => {
    // The cast is needed because the schema doesn't have this kind of frequency.
    const frequency = { type: 'lunar' } as unknown as ProgramFrequency;
    const newer = { ...daily, id: 'a', program: 'a', frequency };
    write('records.sprinkler_timer_programs', { a: newer });
    // Without a station the question is about the whole device. Station 4 is in none of its
    // programs, so the unknown kind doesn't matter there.
    expect([undefined, 2, 4].map(station => hasNewerProgram('front', station))).toEqual([true, true, false]);
    // A program that is switched off no longer counts, and b is of a kind that is known here.
    write('records.sprinkler_timer_programs', { a: { ...newer, enabled: false }, b: { ...daily, id: 'b' } });
    expect(hasNewerProgram('front')).toBe(false);
  });

  // Too much means all three at once: the zone has smart watering, the program waters that zone,
  // and the program isn't a smart one. Each later row takes one of these away.
  it.each([
    ['waters too much beside smart watering', {}, true, true],
    ['is fine where nothing waters smart', {}, false, false],
    ['is smart itself', { is_smart_program: true }, true, false],
    ['waters other zones', { run_times: [{ station: 1, run_time: 5 }] }, true, false],
  ])('%s', (_, program, smart_watering_enabled, isTooMuch) => {
    expect(isProgramOverWatering({ ...daily, ...program }, { ...zone, smart_watering_enabled })).toBe(
      isTooMuch,
    );
  });
});

it('a new zone is called by its number until it has a name', () => {
  expect(createZone(device, 3)).toEqual({
    station: 3,
    name: 'Zone 3',
    num_sprinklers: 0,
    catch_cup_volumes: [],
    catch_cup_run_time: 0,
    smart_watering_enabled: false,
  });
});
