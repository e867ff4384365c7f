import type {
  OnboardingDevice,
  SmartSetup,
  SmartSetupZone,
  TraitFigures,
  ZoneTrait,
} from '@/schema/onboarding';
import { traitOrder, traits, typesOf, usualFigures } from './traits';
import type { Zone } from '@/schema/device';

/** What people tell of a zone here. All else in its record is none of this step's business. */
const told = [
  'smart_watering_enabled',
  'soil_type',
  'landscape_type',
  'sprinkler_type',
  'geometry',
  'sun_shade',
  'slope_grade',
  'slope_type',
  'rainfall_type',
  'num_sprinklers',
  'set_landscape_description',
] as const satisfies readonly (keyof Zone)[];

const pick = <Item extends object, Key extends keyof Item>(item: Item, keys: readonly Key[]) =>
  Object.fromEntries(keys.map(key => [key, item[key]])) as Pick<Item, Key>;

export const zonesOf = ({ zones = {} }: SmartSetup): readonly SmartSetupZone[] => Object.values(zones);

const withZones = (setup: SmartSetup, change: (zone: SmartSetupZone) => SmartSetupZone): SmartSetup => ({
  ...setup,
  zones: Object.fromEntries(zonesOf(setup).map(zone => [zone.station, change(zone)])),
});

/** Takes up the device as it is. Who comes back to the step finds what they have told before. */
export function begun(setup: SmartSetup, { zones = [], restricted_frequency }: OnboardingDevice): SmartSetup {
  const { 'smart-before': before } = setup;
  const isNew = (station: number) => setup.zones?.[station] === undefined;
  const smart = zones.filter(zone => zone.smart_watering_enabled && isNew(zone.station));
  const own = [...told, 'landscape_description', 'setup-complete', 'answered?'] as const;
  return {
    ...setup,
    zones: Object.fromEntries(
      zones.map(zone => {
        const known = setup.zones?.[zone.station];
        return [zone.station, { ...zone, ...(known && pick(known, own)) }];
      }),
    ),
    'smart-before': [...(before ?? []), ...smart.map(({ station }) => station)],
    'watering-restrictions':
      before === undefined ? (restricted_frequency ?? undefined) : setup['watering-restrictions'],
  };
}

/** Smart watering looks after these zones. */
export const withSmartZones = (setup: SmartSetup, stations: readonly number[]): SmartSetup =>
  withZones(setup, zone => ({ ...zone, smart_watering_enabled: stations.includes(zone.station) }));

export const smartZones = (setup: SmartSetup): readonly SmartSetupZone[] =>
  zonesOf(setup).filter(zone => zone.smart_watering_enabled);

/** The next zone that people have not been through yet. */
export const nextZoneToSetup = (setup: SmartSetup): SmartSetupZone | undefined =>
  smartZones(setup).find(zone => zone['setup-complete'] !== true);

export const completed = (setup: SmartSetup, station: number): SmartSetup =>
  withZones(setup, zone => (zone.station === station ? { ...zone, 'setup-complete': true } : zone));

/** The zones still to come begin with what was told of this one. What was measured in a zone stays its own. */
export function withOthersAlike(setup: SmartSetup, station: number): SmartSetup {
  const example = setup.zones?.[station];
  if (example === undefined) return setup;
  const answers = pick(example, [
    'soil_type',
    'landscape_type',
    'sprinkler_type',
    'sun_shade',
    'slope_grade',
    'landscape_description',
  ]);
  return withZones(setup, zone => {
    if (zone.station === station || zone['setup-complete'] === true || !zone.smart_watering_enabled)
      return zone;
    const isSame = zone.sprinkler_type === example.sprinkler_type;
    return { ...zone, ...answers, geometry: isSame ? zone.geometry : undefined, 'answered?': true };
  });
}

/** The device's zones with all that people have told of them so far. */
export const answered = (zones: readonly Zone[], setup: SmartSetup): readonly Zone[] =>
  zones.map(zone => {
    const answers = setup.zones?.[zone.station];
    if (answers === undefined) return zone;
    const { landscape_description: landscape } = answers;
    return { ...zone, ...pick(answers, told), ...(landscape && { set_landscape_description: landscape }) };
  });

/** The device's zones watered by programs, but for those that smart watering looked after before. */
export const asBefore = (zones: readonly Zone[], { 'smart-before': before = [] }: SmartSetup) =>
  zones.map((zone): Zone => ({ ...zone, smart_watering_enabled: before.includes(zone.station) }));

/*
 * One question for all zones of a controller: which types are there, and which zone has which.
 */

const withTypes = (
  setup: SmartSetup,
  trait: ZoneTrait,
  types: Readonly<Record<string, TraitFigures>>,
): SmartSetup => ({ ...setup, 'selected-types': { ...setup['selected-types'], [trait]: types } });

export const selectedTypes = (setup: SmartSetup, trait: ZoneTrait) => setup['selected-types']?.[trait] ?? {};

export const typeOfZone = (zone: Zone | undefined, trait: ZoneTrait): string | undefined =>
  zone?.[traits[trait].field] ?? undefined;

/** These zones have the type, and no others. */
export function withZonesOfType(
  setup: SmartSetup,
  trait: ZoneTrait,
  type: string,
  stations: readonly number[],
): SmartSetup {
  return withZones(setup, zone => {
    const hasIt = stations.includes(zone.station);
    if (hasIt === (typeOfZone(zone, trait) === type)) return zone;
    const changed = { ...zone, [traits[trait].field]: hasIt ? type : undefined };
    // An area was drawn for one kind of sprinkler.
    return trait === 'sprinkler' ? { ...changed, geometry: undefined } : changed;
  });
}

/** The type is in the garden, or isn't any more: then no zone has it. */
export function withTypeToggled(setup: SmartSetup, trait: ZoneTrait, type: string): SmartSetup {
  const { [type]: known, ...others } = selectedTypes(setup, trait);
  if (known === undefined) return withTypes(setup, trait, { ...others, [type]: usualFigures(trait, type) });
  return withZonesOfType(withTypes(setup, trait, others), trait, type, []);
}

export function withFigures(
  setup: SmartSetup,
  trait: ZoneTrait,
  type: string,
  changes: TraitFigures,
): SmartSetup {
  const types = selectedTypes(setup, trait);
  return withTypes(setup, trait, { ...types, [type]: { ...types[type], ...changes } });
}

/** The selected type that comes after this one, or first of all. */
export function nextType(setup: SmartSetup, trait: ZoneTrait, after?: string): string | undefined {
  const types = selectedTypes(setup, trait);
  const selected = typesOf(trait).filter(type => types[type] !== undefined);
  if (after === undefined) return selected[0];
  return selected.includes(after) ? selected[selected.indexOf(after) + 1] : undefined;
}

export const zonesWithout = (setup: SmartSetup, trait: ZoneTrait): readonly SmartSetupZone[] =>
  zonesOf(setup).filter(zone => typeOfZone(zone, trait) === undefined);

/** A share of rain alone is nothing to water by. */
const enough = traitOrder.filter(trait => trait !== 'rainfall');

function describedByTypes(zone: SmartSetupZone, setup: SmartSetup): SmartSetupZone {
  const figures: readonly TraitFigures[] = traitOrder.map(
    trait => selectedTypes(setup, trait)[typeOfZone(zone, trait) ?? ''] ?? {},
  );
  const { slope_grade = zone.slope_grade, ...ofTypes } = Object.assign({}, ...figures) as TraitFigures;
  // Figures that came with the zone were measured there.
  const landscape = { ...ofTypes, ...zone.set_landscape_description };
  const isDescribed = Object.keys(landscape).length > 0;
  const isSmart = isDescribed || enough.some(trait => typeOfZone(zone, trait) !== undefined);
  return {
    ...zone,
    slope_grade,
    landscape_description: isDescribed ? landscape : undefined,
    smart_watering_enabled: isSmart || zone.smart_watering_enabled === true,
  };
}

/** The controller's zones as their types describe them. Smart watering looks after all of which anything is known. */
export const answeredByTypes = (zones: readonly Zone[], setup: SmartSetup): readonly Zone[] =>
  answered(
    zones,
    withZones(setup, zone => describedByTypes(zone, setup)),
  );
