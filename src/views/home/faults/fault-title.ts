/*
 * Words the title of a fault, for the cards and for the notice alike. Only a `station_fault` with
 * stations is put in terms of zones.
 */
import type { Alert, DeviceRecord } from '@/schema/device';
import { alertToTitleKey } from '@/data/alerts';
import { numListToStringRange } from '@/util/strings';
import { t } from '@/locales/core';
import { zoneName } from '@/data/device';

/** "Herb bed has a wiring problem", or what else is the matter. */
export function faultTitle(device: DeviceRecord, { alert, stations = [] }: Alert): string {
  const [station, ...others] = stations;
  // Stations [4] give the name of zone 4, stations [4, 5] their numbers as a range, and an empty
  // list the general title.
  if (alert !== 'station_fault' || station === undefined) return t(alertToTitleKey(alert));
  return others.length === 0
    ? t('home.zone-fault', zoneName(device, station))
    : t('home.zone-faults', numListToStringRange(stations));
}
