/*
 * Checks how times are read, moved between zones, compared and written. What depends on the phone
 * runs once for each of three zones, set through luxon's global settings. Those settings outlast a
 * test, so whatever changes the zone or the language has to put it back.
 */
import { DateTime, Settings } from 'luxon';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import {
  datetime,
  datetimeUtc,
  diffIn,
  durationToMap,
  earliest,
  format,
  formatDuration,
  formatWeekdayDateAtTime,
  fromIso,
  humanizeDuration,
  isAfter,
  isBefore,
  isMoment,
  minsFromMidnightToHumanString,
  minsFromMidnightToString,
  now,
  saturdayEndOfWeek,
  setZone,
  startTimeToMinutesInDay,
  sundayStartOfWeek,
  timeOnClock,
  toDatabaseTime,
  toIso,
  toLocaleString,
} from './time';

/**
 * Shows the clock in the time's own zone, so a wrong zone is seen even where the moment is right.
 */
const clock = (time: DateTime | undefined) => time?.toFormat('yyyy-MM-dd HH:mm');
const garden = { timezone: { timezone_id: 'America/Denver' } };

it('takes for a moment only what lies on a day that there is', () => {
  const two = (count: number) => String(count).padStart(2, '0');
  for (const year of [2027, 2028]) {
    for (let month = 0; month <= 13; month += 1) {
      // Day 0 of the following month is the last of this one, as `Date.UTC` counts months from 0:
      // 2028 with month 2 gives February 29. Months 0 and 13 have no days at all.
      const days = month >= 1 && month <= 12 ? new Date(Date.UTC(year, month, 0)).getUTCDate() : 0;
      for (let day = 0; day <= 32; day += 1) {
        const text = `${year}-${two(month)}-${two(day)}T06:15:00.000Z`;
        // The text stands in the pair so that a failure names its date.
        expect([text, isMoment(text)]).toEqual([text, day >= 1 && day <= days]);
      }
    }
  }
});

describe.each([
  // The phone's zone, and the days in 2026 on which its clocks go forward and back.
  ['America/Los_Angeles', '2026-03-08', '2026-11-01'],
  ['Europe/Berlin', '2026-03-29', '2026-10-25'],
  ['Pacific/Auckland', '2026-09-27', '2026-04-05'],
])('with the phone in %s', (phone, forward, back) => {
  // Read while the tests are being collected, before any `beforeEach` has changed it.
  const systemZone = Settings.defaultZone;
  beforeEach(() => {
    Settings.defaultZone = phone;
  });
  afterEach(() => {
    Settings.defaultZone = systemZone;
  });

  it('reads every way of writing a time as the same moment', () => {
    const at = '2026-03-05T16:00:00.000Z';
    for (const value of [at, Date.parse(at), new Date(at), DateTime.fromISO(at)]) {
      expect(toIso(datetime(value, 'UTC'))).toBe(at);
      // Denver is seven hours behind UTC until the clocks change on March 8, so 16:00 becomes
      // 09:00.
      expect(clock(datetime(value, garden))).toBe('2026-03-05 09:00');
      expect(datetime(value).zoneName).toBe(phone);
    }
  });

  it('reads a date alone as UTC, or in the zone of the garden where it is asked for', () => {
    expect(datetime('2026-03-05').toMillis()).toBe(Date.UTC(2026, 2, 5));
    expect(clock(datetimeUtc('2026-03-05'))).toBe('2026-03-05 00:00');
    expect(clock(fromIso('2026-03-05', garden))).toBe('2026-03-05 00:00');
    // A time without a date falls on today as the garden has it, which may be another day on the
    // phone.
    expect(clock(fromIso('06:30', garden))).toBe(`${now(garden).toISODate()} 06:30`);
  });

  it('keeps the moment or the clock time when it changes the zone', () => {
    const ten = fromIso('2026-06-01T10:00');
    // Without the third argument the moment stays and the clock may change; with it the clock
    // stays at 10:00 and the moment may change.
    expect(setZone(ten, garden).toMillis()).toBe(ten.toMillis());
    expect(clock(setZone(ten, garden, true))).toBe('2026-06-01 10:00');
    expect(clock(setZone(ten, { timezone: { timezone_id: 'Nowhere/Land' } }))).toBe('2026-06-01 10:00');
  });

  // Such a day lasts 23 or 25 hours, so dividing milliseconds by 24 hours would not give exactly
  // 1.
  it('counts a day when the clocks change as one day', () => {
    for (const day of [forward, back]) {
      expect(diffIn(fromIso(day).plus({ days: 1 }), fromIso(day), 'days')).toBe(1);
    }
  });
});

// May 3, 2026 is a Sunday: the cases are the first day of a week, its middle and its last evening.
it('counts weeks from Sunday to Saturday', () => {
  for (const date of ['2026-05-03', '2026-05-06', '2026-05-09T23:00']) {
    expect(clock(sundayStartOfWeek(fromIso(date, garden)))).toBe('2026-05-03 00:00');
    expect(clock(saturdayEndOfWeek(fromIso(date, garden)))).toBe('2026-05-09 23:59');
  }
});

// Midnight is 0 and what cannot be read is undefined, so callers must not treat the two alike. The
// last minute of a day is 1439, which leaves 24:00 out.
it.each([
  ['00:00', 0],
  ['7:30', 450],
  ['23:59', 1439],
  ['24:00', undefined],
  ['12:60', undefined],
  ['', undefined],
  ['noon', undefined],
  [undefined, undefined],
  [DateTime.fromISO('2026-05-01T07:30'), 450],
  [DateTime.invalid('none'), undefined],
])('reads the start time %s as %s minutes after midnight', (time, minutes) => {
  expect(startTimeToMinutesInDay(time)).toBe(minutes);
});

it('writes times of day for records and for people', () => {
  expect([0, 450, 1439].map(minsFromMidnightToString)).toEqual(['00:00', '07:30', '23:59']);
  // The clocks go forward that night, so 06:05 is only 5 hours and 5 minutes after midnight; the
  // text must come from the clock.
  expect(toDatabaseTime(fromIso('2026-03-08T06:05', garden))).toBe('06:05');
  // The `\s` also accepts the narrow no-break space that some locale data puts before AM.
  expect(minsFromMidnightToHumanString(450)).toMatch(/^7:30\sAM$/);
});

it('shows a time of day that the clocks leave out today', () => {
  // This is noon in Denver on the day when its clocks jump from 2:00 to 3:00.
  vi.useFakeTimers({ now: Date.parse('2026-03-08T18:00:00Z') });
  Settings.defaultZone = 'America/Denver';
  expect(format(timeOnClock('02:30'), 't')).toMatch(/^2:30\sAM$/);
  vi.useRealTimers();
  Settings.defaultZone = 'system';
});

it('compares moments, and leaves out the times that are missing', () => {
  // In UTC these are 08:00 and 09:00, though the texts sort the other way round.
  const [early, late] = ['2026-05-01T10:00:00+02:00', '2026-05-01T09:00:00Z'];
  expect([isBefore(early, late), isAfter(early, late)]).toEqual([true, false]);
  expect([isBefore(early, early), isAfter(early, early)]).toEqual([false, false]);
  expect(toIso(earliest(undefined, late, early)?.toUTC())).toBe('2026-05-01T08:00:00.000Z');
  expect(earliest(undefined)).toBeUndefined();
  expect(diffIn(late, early, 'minutes')).toBe(60);
});

// Saving throws, while showing gives an empty text.
it('never saves a time that cannot be read, and shows nothing for it', () => {
  expect(() => toIso('soon')).toThrow('Not a time: soon');
  expect(format('soon', 't')).toBe('');
  expect(toLocaleString(undefined, 'DATE_SHORT')).toBe('');
});

describe('texts', () => {
  afterEach(() => {
    Settings.defaultLocale = '';
  });

  it('follow the language of the app', () => {
    // A function, because a luxon time keeps the language that was set when it was made.
    const at = () => fromIso('2026-06-01T07:00', garden);
    Settings.defaultLocale = 'en-US';
    expect(formatWeekdayDateAtTime(at(), 'at')).toMatch(/^Monday, June 1 at 7:00\sAM$/);
    expect(humanizeDuration({ hours: 1, minutes: 30.5 })).toBe('1 hour, 30 minutes, 30 seconds');
    // 25 hours and 40 minutes carry over into a day, and the 1 keeps just the largest unit.
    expect(humanizeDuration({ hours: 25, minutes: 40 }, 1)).toBe('1 day');
    Settings.defaultLocale = 'de-DE';
    expect(toLocaleString(at(), 'DATE_HUGE')).toBe('Montag, 1. Juni 2026');
    expect(humanizeDuration({ minutes: 30 })).toBe('30 Minuten');
    // The older code for Hebrew, which has to give Hebrew texts too.
    Settings.defaultLocale = 'iw-IL';
    expect(humanizeDuration({ minutes: 30 })).toBe('30 דקות');
    expect(humanizeDuration({ days: 2, hours: 1, minutes: 12 })).toBe('יומיים, שעה אחת, 12 דקות');
  });

  it('break a duration into whole units', () => {
    // A bare number is in milliseconds; the half second left over is dropped.
    expect(durationToMap(3_661_500, ['hours', 'minutes', 'seconds'])).toEqual({
      hours: 1,
      minutes: 1,
      seconds: 1,
    });
    // Only the units asked for are filled, so the hour stays within the 61 minutes.
    expect(durationToMap({ seconds: 3661 }, ['minutes'])).toEqual({ minutes: 61 });
    expect(formatDuration({ seconds: 3661 })).toBe('1:01:01');
  });
});
