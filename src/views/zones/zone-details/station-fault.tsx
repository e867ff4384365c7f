import { Notice } from '@/components/core';
import type { PartProps } from '../shown-zone';
import { useT } from '@/locales/core';
import { zoneTextNumber } from '@/data/device';

/** Says what to do while the timer finds a fault in the zone's wiring. */
export function StationFault({ device, zone }: PartProps) {
  const t = useT();
  const isFaulty = device.status?.station_faults?.includes(zone.station) === true;
  return isFaulty && <Notice>{t('zone.zone-fault.message', zoneTextNumber(zone))}</Notice>;
}
