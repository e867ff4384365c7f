/*
 * Keeps a soil and plant description for each zone and works out the water figures that smart
 * watering plans with. Whatever path a record takes, by device record, by request or by reset, it
 * goes through the same calculation before it is stored, so the derived figures stay in step with
 * the entered ones. A change by request also makes smart watering plan anew.
 */
import { type ApiRoutes, type MemberCall, resource } from '../resource';
import { badField, notFound } from '../refusal';
import { controlledDevice, mayControl, mayUse } from '../access';
import type { DeviceRecord } from '@/schema/device';
import type { Fields } from '../../http/fields';
import type { LandscapeDescription } from '@/schema/records';
import type { Tables } from '../tables';

/** A lawn on loam under spray heads: what the cloud assumes of a zone until it is told more. */
const defaults = {
  infiltration_rate: 0.35,
  field_capacity: 0.29,
  permanent_wilting_point: 0.13,
  root_depth: 6,
  plant_factor: 0.8,
  application_rate: 1.5,
  efficiency: 0.75,
  micro_climate: 1,
  rainfall_efficiency: 0.8,
  drought_factor: 1,
  max_allowable_depletion: 0.5,
  max_runtime: 14,
  monthly_eto: [1.2, 1.7, 3.1, 4.3, 5.6, 6.5, 7.1, 6.3, 4.8, 3.2, 1.7, 1.1],
};

/**
 * Four decimals keep floating point noise out of the stored figures.
 */
const round = (value: number) => Math.round(value * 10_000) / 10_000;

/** The figures that the cloud works out from the others. */
function withWorkedOut(record: LandscapeDescription): LandscapeDescription {
  // The record wins over the defaults, and the four figures worked out below win over both, so a
  // value sent for one of those has no lasting effect.
  const all = { ...defaults, ...record };
  // With the defaults: full depth is 0.29 * 6 = 1.74, the water plants can draw is (0.29 - 0.13) *
  // 6 * 0.5 = 0.48, and the replenishment point is 1.74 - 0.48 = 1.26.
  const fullDepth = all.field_capacity * all.root_depth;
  const water =
    (all.field_capacity - all.permanent_wilting_point) * all.root_depth * all.max_allowable_depletion;
  return {
    ...all,
    landscape_coefficient: round(all.plant_factor * all.micro_climate * all.drought_factor),
    readily_available_water: round(water),
    field_capacity_depth: round(fullDepth),
    replenishment_point: round(fullDepth - water),
  };
}

/** Keeps one description for each zone of the device, with what the device's record brought along for it. */
export function describeZones(
  tables: Tables,
  device: DeviceRecord,
  brought: ReadonlyMap<number, object>,
): void {
  const zones = device.zones ?? [];
  const { landscape_descriptions: table } = tables;
  // Zones that the device no longer has lose their descriptions first; a device without zones
  // loses them all.
  table.removeWhere(one => one.device_id === device.id && !zones.some(zone => zone.station === one.station));
  for (const { station } of zones) {
    const found = table.all.find(one => one.device_id === device.id && one.station === station);
    // What was brought along is spread last and so wins over what the table held; a station with
    // nothing brought spreads to nothing.
    const record = table.merge(found?.id, { device_id: device.id, station, ...brought.get(station) });
    table.put(withWorkedOut(record));
  }
}

/**
 * Figures that are fractions of a whole and may not exceed 1; the other figures have no upper
 * bound.
 */
const shares: ReadonlySet<string> = new Set([
  'field_capacity',
  'permanent_wilting_point',
  'plant_factor',
  'efficiency',
  'micro_climate',
  'rainfall_efficiency',
  'drought_factor',
  'max_allowable_depletion',
]);

/** A figure that makes no sense is refused, and so is one zone's ground under the name of another's. */
function accepts({ world }: MemberCall, fields: Fields, before: LandscapeDescription | undefined): Fields {
  for (const name of ['device_id', 'station'] as const) {
    if (fields[name] !== before?.[name]) throw badField(name, "can't be changed");
  }
  for (const [name, value] of Object.entries(fields)) {
    // A plant_factor of 1.2 is refused while a root_depth of 12 passes. Text and NaN fail as well,
    // and the monthly list is left out because it is no single number.
    const most = shares.has(name) ? 1 : Infinity;
    const isFigure = name in defaults && name !== 'monthly_eto';
    if (isFigure && !(typeof value === 'number' && value >= 0 && value <= most))
      throw badField(name, 'is out of range');
  }
  return { ...fields, updated_at: world.clock.iso() };
}

export const landscapeRoutes: ApiRoutes = {
  ...resource({
    table: 'landscape_descriptions',
    type: 'landscape_description',
    methods: ['GET', 'PUT'],
    byDevice: true,
    accepts,
    sees: ({ world, user }, { device_id: id }) => mayUse(world.tables, user, world.tables.devices.find(id)),
    changes: ({ world, user }, { device_id: id }) =>
      mayControl(world.tables, user, world.tables.devices.find(id)),
    // The derived figures are stored before the planning starts, since the planner reads
    // readily_available_water from the table.
    saved: ({ world }, record) => {
      world.tables.landscape_descriptions.put(withWorkedOut(record));
      world.smartWatering.follow();
    },
  }),
  'PUT /landscape_descriptions/:id/reset': ({ world, user, params }) => {
    const record = world.tables.landscape_descriptions.find(params.id ?? '');
    if (!record) throw notFound();
    const { id, station, device_id } = record;
    // Called for its refusal only; the device itself isn't needed here.
    controlledDevice(world.tables, user, device_id);
    // Only the keys that tie the record to its zone are passed on, so every figure comes from the
    // defaults again.
    return world.tables.landscape_descriptions.put(withWorkedOut({ id, device_id, station }));
  },
};
