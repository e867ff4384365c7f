import {
  type LandscapeType,
  plantTypes,
  rainfallTypes,
  slopeTypes,
  soilTypes,
  sprinklerTypes,
  sunlightTypes,
  undergroundSprinklers,
} from '@/models/landscape-description';
import type { TraitFigures, ZoneTrait } from '@/schema/onboarding';
import type { EditableItem } from '@/data/landscape';
import type { Zone } from '@/schema/device';

/** A slope is a grade of the zone itself, all others are told by the figures of its ground and plants. */
type Type = Omit<LandscapeType, 'landscape'> &
  Partial<Pick<LandscapeType, 'landscape'>> & { readonly slope_grade?: number };

interface Trait {
  /** Where a zone keeps its type. */
  readonly field: Extract<
    keyof Zone,
    'soil_type' | 'landscape_type' | 'sprinkler_type' | 'sun_shade' | 'rainfall_type' | 'slope_type'
  >;
  readonly types: Readonly<Record<string, Type>>;
  /** What a controller can have of them, in this order; all when nothing is said. */
  readonly offered?: readonly string[];
  /** The figures that people who have measured can adjust. */
  readonly figures: readonly (EditableItem['path'] | 'slope_grade')[];
}

/** One question each, for all zones of a controller at once, in this order. */
export const traits: Readonly<Record<ZoneTrait, Trait>> = {
  soil: {
    field: 'soil_type',
    types: soilTypes,
    figures: ['infiltration_rate', 'field_capacity', 'permanent_wilting_point'],
  },
  plant: { field: 'landscape_type', types: plantTypes, figures: ['root_depth', 'plant_factor'] },
  sprinkler: {
    field: 'sprinkler_type',
    types: sprinklerTypes,
    offered: undergroundSprinklers,
    figures: ['application_rate', 'efficiency'],
  },
  sunlight: { field: 'sun_shade', types: sunlightTypes, figures: ['micro_climate'] },
  rainfall: { field: 'rainfall_type', types: rainfallTypes, figures: ['rainfall_efficiency'] },
  slope: { field: 'slope_type', types: slopeTypes, figures: ['slope_grade'] },
};

export const traitOrder = Object.keys(traits) as readonly ZoneTrait[];

export const typesOf = (trait: ZoneTrait): readonly string[] =>
  traits[trait].offered ?? Object.keys(traits[trait].types);

/** What a type stands for until somebody has measured. */
export function usualFigures(trait: ZoneTrait, type: string): TraitFigures {
  const { landscape, slope_grade } = traits[trait].types[type] ?? {};
  return slope_grade === undefined ? { ...landscape } : { slope_grade };
}
