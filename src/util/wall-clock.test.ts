/*
 * Holds the plain-number clock against luxon's at each half hour within two days of clock changes,
 * in both directions: from day and minutes to a moment, and back.
 */
import { dayMs, wallClock } from './wall-clock';
import { expect, it } from 'vitest';
import { DateTime } from 'luxon';

it.each([
  // The zone, and days on which clocks change there.
  ['America/Los_Angeles', '2026-03-08', '2026-11-01'],
  ['Europe/Berlin', '2026-03-29', '2026-10-25'],
  ['Pacific/Auckland', '2026-09-27', '2026-04-05'],
  ['Australia/Lord_Howe', '2026-10-04', '2026-04-05'],
  ['Africa/Casablanca', '2026-02-15', '2026-03-22'],
])('tells the time in %s as clocks do, also on %s and %s', (zone, ...days) => {
  const clock = wallClock(zone);
  for (const date of days) {
    for (let hours = -48; hours <= 48; hours += 0.5) {
      // The second remainder keeps minutes from going negative: -0.5 hours gives -30, then 1410,
      // which is 23:30 on the day before.
      const minutes = (((hours * 60) % 1440) + 1440) % 1440;
      const local = DateTime.fromISO(date, { zone: 'UTC' }).plus({ hours });
      const day = Math.floor(local.toMillis() / dayMs);
      const shown = DateTime.fromMillis(clock.momentAt(day, minutes), { zone });
      const expected = DateTime.fromObject(
        { year: local.year, month: local.month, day: local.day, hour: local.hour, minute: local.minute },
        { zone },
      );
      // Compared as text, since a time that clocks show twice belongs to two moments and either
      // will do.
      expect(shown.toFormat('yyyy-MM-dd HH:mm')).toBe(expected.toFormat('yyyy-MM-dd HH:mm'));
      expect(clock.dayAt(expected.toMillis())).toBe(
        Math.floor((expected.toMillis() + expected.offset * 60_000) / dayMs),
      );
      expect(clock.minutesAt(expected.toMillis())).toBe(expected.hour * 60 + expected.minute);
    }
  }
});
