import type { DeviceRecord, ScheduledMode } from '@/schema/device';
import { DateTime } from 'luxon';

type Mode = 'auto' | 'off';

/** When the mode began last and when it begins next, seen from now; `undefined` for never. */
function beginnings({ at = '', repeat_every_year }: ScheduledMode, now: DateTime) {
  const first = DateTime.fromISO(at, { zone: now.zone });
  if (!first.isValid) return {};
  if (first > now) return { next: first };
  if (repeat_every_year !== true) return { last: first };
  const years = Math.floor(now.diff(first, 'years').years);
  return { last: first.plus({ years }), next: first.plus({ years: years + 1 }) };
}

/** What the device's owner has planned for its mode: the one that began last, and when the next one begins. */
export function plannedModes({ scheduled_modes = {}, timezone }: DeviceRecord, moment: number) {
  const now = DateTime.fromMillis(moment, { zone: timezone?.timezone_id ?? 'UTC' });
  const modes = (['off', 'auto'] as const).map(mode => ({
    mode,
    ...beginnings(scheduled_modes[mode] ?? {}, now),
  }));
  const begun = modes.flatMap(({ mode, last }) => (last ? [{ mode, at: last.toMillis() }] : []));
  return {
    last: begun.toSorted((one, other) => other.at - one.at)[0] as { mode: Mode; at: number } | undefined,
    next: Math.min(...modes.map(({ next }) => next?.toMillis() ?? Infinity)),
  };
}
