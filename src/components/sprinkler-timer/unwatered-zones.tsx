import { Notice } from '../notice';
import { numListToStringRange } from '@/util/strings';
import { useT } from '@/locales/core';

/** Zones that stay dry, in one line that is always in sight. */
export function UnwateredZones({ stations }: { readonly stations: readonly number[] }) {
  const t = useT();
  const text = stations.length === 1 ? 'programs.not-schedule-zone' : 'programs.not-schedule-zones';
  return <Notice look="warning">{t(text, numListToStringRange(stations))}</Notice>;
}
