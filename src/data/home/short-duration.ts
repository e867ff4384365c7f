/*
 * Splits a duration into hours, minutes and seconds and joins the translated parts above zero with
 * spaces, so a duration of zero gives an empty text.
 */
import type { DurationLike } from 'luxon';
import { durationToMap } from '@/util/time';
import { t } from '@/locales/core';

/** "1 h 35 min", for where room is short. */
export function shortDuration(duration: DurationLike): string {
  const { hours, minutes, seconds } = durationToMap(duration, ['hours', 'minutes', 'seconds']);
  return [
    hours > 0 && t('programs.x-hours', hours),
    minutes > 0 && t('programs.x-minutes', minutes),
    seconds > 0 && t('programs.x-seconds', seconds),
  ]
    .filter(Boolean)
    .join(' ');
}
