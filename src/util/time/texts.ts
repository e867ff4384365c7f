import { DateTime, type DateTimeFormatOptions, Duration, type DurationLike, Settings } from 'luxon';
import { type TimeValue, type Zone, datetime } from './moments';
import humanize from 'humanize-duration';
import { trueNow } from '../true-time';

/** A time stays on one line. */
const together = (text: string) => text.replace(/\s(?=[AP]M\b|[ap]\.\s?m\.)/g, '\u00A0');

const textFor = (value: TimeValue | undefined, write: (time: DateTime) => string) => {
  const time = value === undefined ? undefined : datetime(value);
  return time?.isValid === true ? together(write(time)) : '';
};

/**
 * "t" is the time of day as the language writes it. The phone takes long to find out how, the first time, and
 * home shows one as it opens: English needs not ask.
 */
const known = (pattern: string) =>
  pattern === 't' && Settings.defaultLocale === 'en-US' ? 'h:mm a' : pattern;

/** The time by luxon's tokens, such as "t" or "MMM d"; an empty text for no time. */
export const format = (value: TimeValue | undefined, pattern: string): string =>
  textFor(value, time => time.toFormat(known(pattern)));

type Preset = 'DATE_SHORT' | 'DATE_HUGE' | 'DATETIME_MED' | 'TIME_SIMPLE';

/** The time as people of the app's language write it; an empty text for no time. */
export const toLocaleString = (value: TimeValue | undefined, style: Preset | DateTimeFormatOptions): string =>
  textFor(value, time => time.toLocaleString(typeof style === 'string' ? DateTime[style] : style));

/**
 * "2:30 PM" for a time of today, else "May 5, 2:30 PM", with the year where that is another; by the clock of the zone,
 * if one is given.
 */
export const formatWhen = (value: TimeValue | undefined, zone?: Zone): string =>
  textFor(value, moment => {
    const time = datetime(moment, zone);
    const now = datetime(trueNow()).setZone(time.zone);
    if (time.hasSame(now, 'day')) return time.toLocaleString(DateTime.TIME_SIMPLE);
    const { year, ...date } = DateTime.DATETIME_MED;
    return time.toLocaleString(time.hasSame(now, 'year') ? date : { ...date, year });
  });

/** "Monday, June 3 at 7:00 AM", with the connecting word of the app's language. */
export const formatWeekdayDateAtTime = (value: TimeValue | undefined, word: string): string =>
  textFor(value, time => {
    const date = time.toLocaleString({ weekday: 'long', month: 'long', day: 'numeric' });
    return `${date} ${word} ${time.toLocaleString(DateTime.TIME_SIMPLE)}`;
  });

/** A start time such as "7:30 AM", from its minutes after midnight. */
export const minsFromMidnightToHumanString = (minutes: number): string =>
  together(DateTime.fromMillis(minutes * 60_000, { zone: 'UTC' }).toLocaleString(DateTime.TIME_SIMPLE));

type WholeUnit = 'weeks' | 'days' | 'hours' | 'minutes' | 'seconds' | 'milliseconds';

/** The duration as whole counts of the units, from the largest down; what is left over is dropped. */
export function durationToMap<const Unit extends WholeUnit>(
  duration: DurationLike,
  units: readonly Unit[],
): Readonly<Record<Unit, number>> {
  const parts = Duration.fromDurationLike(duration).shiftTo(...units, 'milliseconds');
  return Object.fromEntries(units.map(unit => [unit, parts.get(unit)])) as Record<Unit, number>;
}

/** The duration by luxon's tokens. */
export const formatDuration = (duration: DurationLike, pattern = 'h:mm:ss'): string =>
  Duration.fromDurationLike(duration).toFormat(pattern);

/** Hebrew counts one and two of something in words. */
const inHebrew: Readonly<Record<string, string>> = {
  '1 יום': 'יום אחד',
  '2 ימים': 'יומיים',
  '1 שעה': 'שעה אחת',
  '2 שעות': 'שעתיים',
  '1 דקה': 'דקה אחת',
  '2 דקות': 'שתי דקות',
  '1 שניה': 'שנייה אחת',
  '2 שניות': 'שתי שניות',
};

/**
 * "1 hour, 30 minutes" in the app's language, to the second or to so many units. The phones' own script
 * engine has no lists and units in words, which luxon's form of this needs.
 */
export const humanizeDuration = (duration: DurationLike, largest?: number): string =>
  humanize(Duration.fromDurationLike(duration).toMillis(), {
    // Hebrew has two codes.
    language: DateTime.now().locale?.replace(/^iw/, 'he').replace(/-.*/, '') ?? 'en',
    fallbacks: ['en'],
    units: ['d', 'h', 'm', 's'],
    round: true,
    ...(largest !== undefined && { largest }),
  }).replace(/(?<!\d)[12] [א-ת]+/g, found => inHebrew[found] ?? found);
