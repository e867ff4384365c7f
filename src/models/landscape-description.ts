import type { LandscapeDescription } from '@/schema/records';
import type { TextKey } from '@/locales/core';

/**
 * One choice of what a zone's ground, plants or sprinklers are like. The key of its row is what the zone keeps;
 * `landscape` is what choosing it writes into the zone's landscape description.
 */
export interface LandscapeType {
  readonly name: TextKey;
  /** The text that says how to recognise it. */
  readonly detail: TextKey;
  readonly landscape: Partial<LandscapeDescription>;
}

export type SoilType = 'sandy' | 'sandy_loam' | 'loam' | 'clay_loam' | 'clay' | 'other';
export type PlantType =
  | 'cool_season_turf'
  | 'warm_season_turf'
  | 'annual_flowers'
  | 'trees'
  | 'shrubs_perennials'
  | 'desert_plants';
export type SprinklerType = 'spray' | 'rotor' | 'drip' | 'oscillator' | 'rotary' | 'impact';
export type SunlightType = 'mostly_shady' | 'mostly_sunny';
export type RainfallType = 'none-rain' | 'some-rain' | 'most-rain';
export type SlopeType = 'flat' | 'sloped';
export type DroughtLevel = 'none' | 'd0' | 'd1' | 'd2' | 'd3' | 'd4';

type LandscapeTypes<Key extends string> = Readonly<Record<Key, LandscapeType>>;

/** The row of the code that a zone has; that of the usual type while it has none, or one that nobody knows. */
export const typeOr = <Key extends string, Row>(
  types: Readonly<Record<Key, Row>>,
  code: string | null | undefined,
  usual: Key,
): Row => types[Object.keys(types).some(key => key === code) ? (code as Key) : usual];

/** The names that have a text of their own to tell the choice by. */
type Name = { [Key in TextKey]: `${Key}.detail` extends TextKey ? Key : never }[TextKey];

const row = (name: Name, landscape: LandscapeType['landscape']): LandscapeType => ({
  name,
  detail: `${name}.detail`,
  landscape,
});

const soil = (name: Name, infiltration_rate: number, field_capacity: number, wiltingPoint: number) =>
  row(name, { infiltration_rate, field_capacity, permanent_wilting_point: wiltingPoint });

export const soilTypes: LandscapeTypes<SoilType> = {
  sandy: soil('zone.soil-type.sandy', 0.6, 0.12, 0.05),
  sandy_loam: soil('zone.soil-type.sandy-loam', 0.4, 0.23, 0.1),
  loam: soil('zone.soil-type.loam', 0.35, 0.28, 0.12),
  clay_loam: soil('zone.soil-type.clay-loam', 0.2, 0.32, 0.18),
  clay: soil('zone.soil-type.clay', 0.1, 0.4, 0.25),
  other: soil('zone.soil-type.other', 0.35, 0.28, 0.12),
};

const plant = (name: Name, root_depth: number, plant_factor: number) =>
  row(name, { root_depth, plant_factor });

export const plantTypes: LandscapeTypes<PlantType> = {
  cool_season_turf: plant('zone.plant-type.cool-turf', 6, 0.8),
  warm_season_turf: plant('zone.plant-type.warm-turf', 8, 0.6),
  annual_flowers: plant('zone.plant-type.annual-flowers', 6, 0.8),
  trees: plant('zone.plant-type.trees', 24, 0.5),
  shrubs_perennials: plant('zone.plant-type.shrubs-perennials', 12, 0.5),
  desert_plants: plant('zone.plant-type.desert-plants', 12, 0.3),
};

const sprinkler = (name: Name, application_rate: number, efficiency: number) =>
  row(name, { application_rate, efficiency });

export const sprinklerTypes: LandscapeTypes<SprinklerType> = {
  spray: sprinkler('zone.sprinkler-type.spray', 1.5, 0.75),
  rotor: sprinkler('zone.sprinkler-type.rotor', 0.5, 0.75),
  drip: sprinkler('zone.sprinkler-type.drip', 0.5, 0.95),
  oscillator: sprinkler('zone.sprinkler-type.oscillator', 0.5, 0.75),
  rotary: sprinkler('zone.sprinkler-type.rotary', 0.5, 0.75),
  impact: sprinkler('zone.sprinkler-type.impact', 0.4, 0.75),
};

/** What hangs on pipes in the ground. The others hang on hoses. */
export const undergroundSprinklers = ['spray', 'rotor', 'drip'] as const;

export const sunlightTypes: LandscapeTypes<SunlightType> = {
  mostly_shady: row('zone.sunlight.mostly-shady', { micro_climate: 0.7 }),
  mostly_sunny: row('zone.sunlight.mostly-sunny', { micro_climate: 1 }),
};

/** The hours of direct sun that a factor stands for. */
export const microToSunlight: ReadonlyMap<number, TextKey> = new Map<number, TextKey>([
  [0.5, 'zone.sunlight.2-or-less-hours'],
  [0.6, 'zone.sunlight.2-4-hours'],
  [0.7, 'zone.sunlight.4-6-hours'],
  [0.8, 'zone.sunlight.6-8-hours'],
  [0.9, 'zone.sunlight.8-10-hours'],
  [1, 'zone.sunlight.10+-hours'],
]);

/** Which of the two a place with this factor is. */
export const sunlightKey = (factor: number): SunlightType => (factor < 0.9 ? 'mostly_shady' : 'mostly_sunny');

export const rainfallTypes: LandscapeTypes<RainfallType> = {
  'none-rain': row('zone.rain-fall.no-rain', { rainfall_efficiency: 0 }),
  'some-rain': row('zone.rain-fall.some-rain', { rainfall_efficiency: 0.5 }),
  'most-rain': row('zone.rain-fall.most-rain', { rainfall_efficiency: 0.8 }),
};

/** The share of the rain that counts as long as nobody has said how much does. */
export const usualRainfallEfficiency = 0.8;

/** The kind of place that lets this share of the rain reach the zone. */
export function rainfallKey(efficiency: number): RainfallType {
  if (efficiency < 0.25) return 'none-rain';
  return efficiency < 0.65 ? 'some-rain' : 'most-rain';
}

/** Choosing a slope sets a grade of the zone itself, in percent. */
export const slopeTypes: Readonly<
  Record<SlopeType, Omit<LandscapeType, 'landscape'> & { readonly slope_grade: number }>
> = {
  flat: { name: 'zone.slope.mostly-flat', detail: 'zone.slope.mostly-flat.detail', slope_grade: 0 },
  sloped: { name: 'zone.slope.sloped', detail: 'zone.slope.sloped.detail', slope_grade: 8 },
};

/** Any ground that rises at all is sloped. */
export const slopeKey = (grade: number | undefined): SlopeType | undefined =>
  grade === undefined ? undefined : grade > 0 ? 'sloped' : 'flat';

/** The grades that a zone can have, each with the class it belongs to, from flat to steep. */
export const grades: ReadonlyMap<number, TextKey> = new Map<number, TextKey>([
  [0, 'zone.slope.0-3-percent'],
  [4, 'zone.slope.4-6-percent'],
  [8, 'zone.slope.7-12-percent'],
  [12, 'zone.slope.13+-percent'],
  [16, 'zone.slope.13+-percent'],
]);

/** The class that a slope grade belongs to. */
export const gradeToStr = (grade: number | undefined): TextKey | undefined =>
  grade === undefined ? undefined : [...grades].findLast(([from]) => from <= grade)?.[1];

const drought = (name: Name, drought_factor: number) => row(name, { drought_factor });

export const droughtSettings: LandscapeTypes<DroughtLevel> = {
  none: drought('zone.drought.no-drought', 1),
  d0: drought('zone.drought.abnormally-dry', 0.9),
  d1: drought('zone.drought.moderate-drought', 0.8),
  d2: drought('zone.drought.severe-drought', 0.7),
  d3: drought('zone.drought.extreme-drought', 0.6),
  d4: drought('zone.drought.exceptional-drought', 0.5),
};

/** The level that asks for so much less water; none for what lies between two of them. */
export function droughtKey(factor: number): DroughtLevel {
  if (factor <= (droughtSettings.d4.landscape.drought_factor ?? 0)) return 'd4';
  const levels = ['d3', 'd2', 'd1', 'd0'] as const;
  return levels.find(level => droughtSettings[level].landscape.drought_factor === factor) ?? 'none';
}
