import type { Alert } from '@/schema/device';
import { alertToTitleKey } from '@/data/alerts';
import { numListToStringRange } from '@/util/strings';
import { t } from '@/locales/core';

/** "Zone 5 has a wiring fault", or what else is the matter. */
export function faultTitle({ alert, stations = [] }: Alert): string {
  if (alert !== 'station_fault' || stations.length === 0) return t(alertToTitleKey(alert));
  return t(stations.length === 1 ? 'home.zone-fault' : 'home.zone-faults', numListToStringRange(stations));
}
