import { type TextKey, t } from '@/locales/core';
import type { Zone, ZoneGeometry } from '@/schema/device';

export type ShapeKind = 'arc' | 'circle' | 'rectangle';
export type ShapeMeasure = Exclude<keyof ZoneGeometry, 'type'>;

/** The shape that each type of sprinkler waters. Drip lines have none: they water only where they lie. */
const byNature: Readonly<Record<string, ShapeKind>> = {
  impact: 'arc',
  spray: 'circle',
  rotor: 'circle',
  rotary: 'circle',
  oscillator: 'rectangle',
};

/** Whether the zone's sprinklers water an area that can be drawn. */
export const zoneHasShape = (zone: Partial<Zone>): boolean =>
  byNature[zone.sprinkler_type ?? ''] !== undefined;

const isKind = (type: string | undefined): type is ShapeKind => type !== undefined && type in measuresOf;

/** The numbers that describe each kind of shape. */
export const measuresOf: Readonly<Record<ShapeKind, readonly ShapeMeasure[]>> = {
  arc: ['radius', 'angle'],
  circle: ['radius'],
  rectangle: ['width', 'length'],
};

/** The kind of the zone's area: one that was drawn before stays, unless the sprinkler turns only part of the way. */
export function getGeometryType({ geometry, sprinkler_type }: Partial<Zone>): ShapeKind | undefined {
  const drawn = isKind(geometry?.type) ? geometry.type : undefined;
  const natural = byNature[sprinkler_type ?? ''];
  if (drawn === 'arc' || natural === 'arc') return 'arc';
  if (drawn === 'circle' || natural === 'circle') return 'circle';
  return drawn ?? natural;
}

const texts: Readonly<Record<ShapeKind, TextKey>> = {
  arc: 'smart-attributes.sprinkler-shape.arc',
  circle: 'smart-attributes.sprinkler-shape.circle',
  rectangle: 'smart-attributes.sprinkler-shape.rectangle',
};

/** The area in a few words; undefined as long as something of it is missing. */
export function sprinklerShapeToText(geometry: ZoneGeometry | undefined): string | undefined {
  if (!isKind(geometry?.type)) return undefined;
  const measures = measuresOf[geometry.type].map(name => [name, geometry[name]] as const);
  if (measures.some(([, value]) => value === undefined)) return undefined;
  return t(
    texts[geometry.type],
    ...measures.map(([name, value]) => (name === 'angle' ? value : t('units/ft:m', value))),
  );
}

/** The measures that a new drawing begins with, large enough to be seen. */
const atFirst = { width: 15, length: 15, radius: 15, angle: 180 };

export type Measures = Readonly<Record<ShapeMeasure, number>>;

/** The zone's area as it is drawn, with some of its measures changed. */
export const drawnMeasures = ({ geometry }: Partial<Zone>, changes: Partial<Measures> = {}): Measures => ({
  ...atFirst,
  ...geometry,
  ...changes,
});

/**
 * The whole area as it is drawn, with the measures that people left as they were; undefined for a zone without an area.
 */
export function drawnArea(zone: Partial<Zone>, changes?: Partial<Measures>): ZoneGeometry | undefined {
  const type = getGeometryType(zone);
  if (type === undefined || !zoneHasShape(zone)) return undefined;
  const measures = drawnMeasures(zone, changes);
  return { type, ...Object.fromEntries(measuresOf[type].map(name => [name, measures[name]])) };
}
