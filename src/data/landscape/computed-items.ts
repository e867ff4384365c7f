/*
 * Puts together the zone figures that are worked out rather than entered. Run time and evaporation
 * follow the landscape passed in, while the water level is turned into a depth with the stored
 * description.
 */
import type { LandscapeDescription, ZoneReport } from '@/schema/records';
import { calculateAdjustedStandardRuntime, calculateEtc, calculateEto } from './figures';
import { currentWaterLevel, levelAt } from './soil-moisture';
import type { DeviceRecord } from '@/schema/device';
import { todaysDeviceAsset } from '@/data/device-assets';

/** The figures that follow from those that people can change and the weather, as of today. */
export function computedItems(
  device: DeviceRecord,
  station: number,
  landscape: Partial<LandscapeDescription>,
  stored: LandscapeDescription | undefined,
) {
  // Without a report for this station, both evaporation figures fall back on the landscape's own
  // numbers.
  const report: ZoneReport | undefined = todaysDeviceAsset(device)?.zone_reports?.find(
    one => one.station === station,
  );
  const percent = currentWaterLevel(device, { station });
  // A value stays undefined where its inputs are missing, but its entry is still listed.
  return [
    {
      title: 'standard-runtime',
      unit: 'smart-attributes.schedule-adjustments.runtime-minutes',
      value: calculateAdjustedStandardRuntime(landscape),
    },
    { title: 'et-o', unit: 'units/in-day:cm-day', value: calculateEto(landscape, report) },
    { title: 'et-c', unit: 'units/in-day:cm-day', value: calculateEtc(landscape, report) },
    {
      title: 'current-water-level',
      unit: 'units/in:cm',
      value: percent === undefined ? undefined : levelAt(percent, stored ?? {}),
    },
  ] as const;
}
