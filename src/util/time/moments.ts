import { DateTime, type DurationUnit, Info } from 'luxon';
import { trueNow } from '../true-time';

/** Any way of writing a moment: a date-time, a platform date, an ISO text or epoch milliseconds. */
export type TimeValue = DateTime | Date | string | number;

/** An IANA name, "UTC", "default" for the phone's own zone, or a device for the zone where it waters. */
export type Zone = string | { readonly timezone?: { readonly timezone_id?: string } };

/** A zone that the phone does not know counts as its own: the times of such a device stay readable. */
export function zoneOf(zone?: Zone) {
  const id = typeof zone === 'object' ? zone.timezone?.timezone_id : zone;
  const known = Info.normalizeZone(id);
  return known.isValid ? known : Info.normalizeZone('default');
}

export const now = (zone?: Zone): DateTime => DateTime.fromMillis(trueNow(), { zone: zoneOf(zone) });

/**
 * An ISO text as a date-time. What the text leaves open is read in the given zone: a date alone is its
 * midnight there, a time of day alone is that time today.
 */
export const fromIso = (text: string, zone?: Zone): DateTime =>
  DateTime.fromISO(text, { zone: zoneOf(zone) });

function read(value: TimeValue): DateTime {
  if (DateTime.isDateTime(value)) return value;
  if (typeof value === 'number') return DateTime.fromMillis(value);
  if (typeof value === 'string') {
    const isDateAlone = !/[T:]/i.test(value);
    return isDateAlone ? fromIso(value, 'UTC').toLocal() : fromIso(value);
  }
  return DateTime.fromJSDate(value);
}

/**
 * The moment as a date-time, shown in the zone when one is given; nothing gives the current moment. A date
 * without a time is midnight UTC, as the cloud means it: for a day where a device waters, see `fromIso`.
 */
export function datetime(value?: TimeValue | null, zone?: Zone): DateTime {
  const moment = read(value ?? trueNow());
  return zone === undefined ? moment : moment.setZone(zoneOf(zone));
}

export const datetimeUtc = (value: TimeValue): DateTime =>
  typeof value === 'string' ? fromIso(value, 'UTC') : datetime(value, 'UTC');

/** The same moment shown in another zone or, keeping the local time, the same clock time of another place. */
export const setZone = (value: TimeValue, zone: Zone, keepLocalTime = false): DateTime =>
  datetime(value).setZone(zoneOf(zone), { keepLocalTime });

/**
 * How the cloud and the devices write moments: on a day that there is. Only luxon knows which years have a 29th of
 * February.
 */
const wholeMoment =
  /^\d{4}-(?:(?:0[1-9]|1[0-2])-(?:0[1-9]|1\d|2[0-8])|(?:0[13-9]|1[0-2])-(?:29|30)|(?:0[13578]|1[02])-31)T(?:[01]\d|2[0-3]):[0-5]\d:[0-5]\d(?:\.\d{3})?(?:Z|[+-]\d\d:\d\d)$/;

/** Screens ask this each second; the phone itself reads a whole moment many times as fast as luxon. */
export const toMillis = (value: TimeValue): number =>
  typeof value === 'string' && wholeMoment.test(value) ? Date.parse(value) : datetime(value).toMillis();

/**
 * Whether the text tells a moment that there is. Long histories are full of them, and the start reads some before it
 * can draw: luxon, which a phone takes long to get going, is asked only about rare ones.
 */
export const isMoment = (text: string): boolean => wholeMoment.test(text) || datetime(text).isValid;

/** The text that records keep. A time that could not be read is refused, so that it is never saved. */
export function toIso(value?: TimeValue): string {
  const text = datetime(value).toISO();
  if (text === null) throw new RangeError(`Not a time: ${String(value)}`);
  return text;
}

export const isBefore = (a: TimeValue, b: TimeValue): boolean => toMillis(a) < toMillis(b);
export const isAfter = (a: TimeValue, b: TimeValue): boolean => toMillis(a) > toMillis(b);

/** The order in which the latest comes first; what has no time comes last. */
export const newestFirst = (one: TimeValue | undefined, other: TimeValue | undefined): number =>
  toMillis(other ?? 0) - toMillis(one ?? 0);

/** How much later a is than b, with its fraction; a missing time is now. Days are calendar days. */
export const diffIn = (
  a: TimeValue | null | undefined,
  b: TimeValue | null | undefined,
  unit: DurationUnit,
): number => datetime(a).diff(datetime(b), unit).as(unit);

/** The first of the times that are there. */
export const earliest = (...values: readonly (TimeValue | undefined)[]): DateTime | undefined =>
  DateTime.min(...values.flatMap(value => (value === undefined ? [] : [datetime(value)])));

/** A start time for a picker: on a day on which no clock is changed, so that every time of day is there. */
export const timeOnClock = (startTime: string | undefined): DateTime | undefined =>
  startTime === undefined ? undefined : fromIso(`2001-01-01T${startTime}`);
