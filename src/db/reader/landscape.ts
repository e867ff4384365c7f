/*
 * Reads the figures of a landscape in two strengths, with ids optional or needed, from one shared
 * set of fields.
 */
import { type Fields, amount, count, needed, number, record, row, text } from './forms';
import type { LandscapeDescription } from '@/schema/landscape';

/**
 * The months are a row, since a place in it means something: one bad month costs all.
 */
const figures = {
  station: count,
  infiltration_rate: number,
  field_capacity: number,
  permanent_wilting_point: number,
  root_depth: number,
  plant_factor: number,
  application_rate: number,
  efficiency: number,
  micro_climate: number,
  rainfall_efficiency: number,
  drought_factor: number,
  max_allowable_depletion: number,
  readily_available_water: number,
  monthly_eto: row(number),
  landscape_coefficient: number,
  field_capacity_depth: number,
  replenishment_point: number,
  current_water_level: number,
  max_runtime: amount,
};

export const landscapeFigures = record<Partial<LandscapeDescription>>({
  ...figures,
  id: text,
  device_id: text,
});

/**
 * Without its own id or the device's, a description is none.
 */
export const landscapeDescription = record<LandscapeDescription>({
  ...figures,
  id: needed(text),
  device_id: needed(text),
} satisfies Fields<LandscapeDescription>);
