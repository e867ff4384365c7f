/** The soil, plants and sprinklers of one zone, and what smart watering works out from them. */
export interface LandscapeDescription {
  readonly id: string;
  readonly device_id: string;
  readonly station?: number;
  /** Rates in inches an hour, depths in inches, shares from 0 to 1. */
  readonly infiltration_rate?: number;
  readonly field_capacity?: number;
  readonly permanent_wilting_point?: number;
  readonly root_depth?: number;
  readonly plant_factor?: number;
  readonly application_rate?: number;
  readonly efficiency?: number;
  readonly micro_climate?: number;
  readonly rainfall_efficiency?: number;
  readonly drought_factor?: number;
  readonly max_allowable_depletion?: number;
  readonly readily_available_water?: number;
  readonly monthly_eto?: readonly number[];
  readonly landscape_coefficient?: number;
  readonly field_capacity_depth?: number;
  readonly replenishment_point?: number;
  readonly current_water_level?: number;
  readonly max_runtime?: number;
  readonly [field: string]: unknown;
}

/** What people are asked about a zone. */
export type ZoneQuestion =
  | 'soil-type'
  | 'plant-type'
  | 'sprinkler-type'
  | 'sprinkler-shape'
  | 'sunlight'
  | 'rainfall'
  | 'slope-type'
  | 'head-count';
