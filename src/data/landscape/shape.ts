import { type TextKey, t } from '@/locales/core';
import type { Zone, ZoneGeometry } from '@/schema/device';

export type ShapeKind = 'arc' | 'circle' | 'rectangle';
export type ShapeMeasure = Exclude<keyof ZoneGeometry, 'type'>;

/** What a sprinkler of this type waters by its nature. Drip lines water only where they lie. */
const byNature: Readonly<Record<string, ShapeKind>> = {
  impact: 'arc',
  spray: 'circle',
  rotor: 'circle',
  rotary: 'circle',
  oscillator: 'rectangle',
};

/** The zone's sprinklers water an area that can be drawn. */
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
