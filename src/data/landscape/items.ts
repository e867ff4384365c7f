import type { LandscapeDescription } from '@/schema/records';
import type { UnitKey } from '@/locales/units';

/** What a figure is shown in: shares as percentages, a bare number without a unit. */
type Unit = UnitKey | 'percent';
type Range = readonly [from: number, to: number];

/** The smallest and largest sensible values of a zone's figures, for sliders, fields and whatever else sets them. */
export const ranges = {
  application_rate: [0.1, 2.5],
  efficiency: [0.4, 1],
  infiltration_rate: [0.1, 0.6],
  root_depth: [4, 24],
  plant_factor: [0.1, 1],
  micro_climate: [0.5, 1],
  rainfall_efficiency: [0, 1],
  max_allowable_depletion: [0.35, 0.65],
  field_capacity: [0.1, 0.5],
  permanent_wilting_point: [0.02, 0.3],
} as const satisfies { readonly [Figure in keyof LandscapeDescription]?: Range };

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
] as const satisfies readonly {
  readonly title: string;
  readonly path: keyof typeof ranges;
  readonly unit: Unit;
}[];

export type EditableItem = (typeof editableItemDetails)[number];

/**
 * The values that people can enter for a figure. The limit for dry soil depends on that for full soil, and the reverse.
 */
export function rangeOf(
  figure: EditableItem['path'],
  { field_capacity: full = 1, permanent_wilting_point: dry = 0 }: Partial<LandscapeDescription>,
): Range {
  const [from, to] = ranges[figure];
  const apart = 0.01;
  if (figure === 'field_capacity') {
    return [Math.max(from, Math.min(dry, ranges.permanent_wilting_point[1]) + apart), to];
  }
  if (figure === 'permanent_wilting_point') {
    return [from, Math.min(to, Math.max(full, ranges.field_capacity[0]) - apart)];
  }
  return [from, to];
}
