import type { LandscapeDescription, ZoneReport } from '@/schema/records';
import { calculateAdjustedStandardRuntime, calculateEtc, calculateEto } from './figures';
import { calculateWaterLevel, levelAt } from '@/data/zones/soil-moisture';
import type { DeviceRecord } from '@/schema/device';
import type { UnitKey } from '@/locales/units';
import { todaysDeviceAsset } from '@/data/device-assets';

/** What a figure is shown in: shares as percentages, a bare number without a unit. */
type Unit = UnitKey | 'percent';

/**
 * The figures that people can change, by the names of their texts, each with its field in what is known of the
 * zone's ground.
 */
export const editableItemDetails = [
  { title: 'application-rate', path: 'application_rate', unit: 'units/in-hr:cm-hr' },
  { title: 'efficiency', path: 'efficiency', unit: 'percent' },
  { title: 'infiltration-rate', path: 'infiltration_rate', unit: 'units/in-hr:cm-hr' },
  { title: 'root-zone', path: 'root_depth', unit: 'units/in:cm' },
  { title: 'plant-factor', path: 'plant_factor', unit: 'percent' },
  { title: 'microflimate-factor', path: 'micro_climate', unit: 'percent' },
  { title: 'rainfall-efficiency', path: 'rainfall_efficiency', unit: 'percent' },
  { title: 'max-allowable-depletion', path: 'max_allowable_depletion', unit: 'percent' },
  { title: 'field-capacity', path: 'field_capacity', unit: 'percent' },
  { title: 'permanent-wilting-point', path: 'permanent_wilting_point', unit: 'percent' },
] as const satisfies readonly { readonly title: string; readonly path: string; readonly unit: Unit }[];

export type EditableItem = (typeof editableItemDetails)[number];

/** The figures that follow from those and the weather, as of today. */
export function computedItems(
  device: DeviceRecord,
  station: number,
  landscape: Partial<LandscapeDescription>,
  stored: LandscapeDescription | undefined,
) {
  const report: ZoneReport | undefined = todaysDeviceAsset(device)?.zone_reports?.find(
    one => one.station === station,
  );
  const percent = calculateWaterLevel(device, report, stored);
  return [
    {
      title: 'standard-runtime',
      unit: 'smart-attributes.schedule-adjustments.runtime-minutes',
      value: calculateAdjustedStandardRuntime(landscape),
    },
    { title: 'et-o', unit: 'units/in-day:cm-day', value: calculateEto(landscape, report) },
    { title: 'et-c', unit: 'units/in-day:cm-day', value: calculateEtc(landscape, report) },
    { title: 'current-water-level', unit: 'units/in:cm', value: levelAt(percent, stored ?? {}) },
  ] as const;
}
