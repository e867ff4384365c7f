import type { LandscapeDescription } from '@/schema/records';
import type { Zone } from '@/schema/device';

type Grown = Pick<LandscapeDescription, 'root_depth' | 'plant_factor' | 'application_rate' | 'efficiency'>;

const kind = (
  landscape_type: string,
  sprinkler_type: string,
  [root_depth, plant_factor, application_rate, efficiency]: readonly [number, number, number, number],
) => ({
  zone: { landscape_type, sprinkler_type, soil_type: 'loam', sun_shade: 'mostly_sunny', slope_grade: 0 },
  landscape: { root_depth, plant_factor, application_rate, efficiency } satisfies Grown,
});

/** What grows in the garden and how it is watered, with what the cloud knows of such plants and sprinklers. */
const kinds = {
  lawn: kind('cool_season_turf', 'spray', [6, 0.8, 1.5, 0.75]),
  meadow: kind('warm_season_turf', 'rotor', [8, 0.6, 0.5, 0.75]),
  bed: kind('annual_flowers', 'drip', [6, 0.8, 0.5, 0.95]),
  shrubs: kind('shrubs_perennials', 'drip', [12, 0.5, 0.5, 0.95]),
  trees: kind('trees', 'drip', [24, 0.5, 0.5, 0.95]),
};

type Plot = readonly [name: string, kind: keyof typeof kinds, more?: Partial<Zone>];

/** The zones of a device, numbered as they are listed. */
export const zonesOf = (...plots: readonly Plot[]): readonly Zone[] =>
  plots.map(([name, grows, more], index) => ({ station: index + 1, name, ...kinds[grows].zone, ...more }));

/** What the cloud knows of the plants and sprinklers of each zone, by station. */
export const landscapesOf = (zones: readonly Zone[] = []): ReadonlyMap<number, Grown> =>
  new Map(
    zones.flatMap(({ station, landscape_type }) =>
      Object.values(kinds)
        .filter(({ zone }) => zone.landscape_type === landscape_type)
        .map(({ landscape }) => [station, landscape] as const),
    ),
  );
