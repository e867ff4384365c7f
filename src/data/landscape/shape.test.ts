/*
 * Checks which shape a zone gets from its sprinkler type and earlier drawing, and how that shape
 * reads as text.
 */
import { expect, it } from 'vitest';
import { getGeometryType, sprinklerShapeToText, zoneHasShape } from './shape';
import type { ZoneGeometry } from '@/schema/device';
import { write } from '@/db/core';

// An arc from either side wins, then a circle; a drawn rectangle stays only if the sprinkler
// suggests neither.
it.each([
  ['impact', undefined, 'arc'],
  ['impact', 'rectangle', 'arc'],
  ['spray', undefined, 'circle'],
  ['rotor', 'arc', 'arc'],
  ['rotary', 'rectangle', 'circle'],
  ['oscillator', undefined, 'rectangle'],
  ['oscillator', 'circle', 'circle'],
  ['drip', undefined, undefined],
  ['drip', 'circle', 'circle'],
  [undefined, 'star', undefined],
])('a %s zone with a drawn %s has a %s', (sprinkler_type, type, kind) => {
  expect(getGeometryType({ sprinkler_type, geometry: { type } })).toBe(kind);
  // A drawn circle gives drip lines a kind, yet they still have no area to draw.
  expect(zoneHasShape({ sprinkler_type })).toBe(sprinkler_type !== undefined && sprinkler_type !== 'drip');
});

// Measures foreign to the kind are ignored, like a circle's angle; a missing one leaves no text.
it.each<[ZoneGeometry | undefined, string | undefined]>([
  [{ type: 'arc', radius: 15, angle: 90 }, '15 ft, 90°'],
  [{ type: 'circle', radius: 15, angle: 90 }, '15 ft all around'],
  [{ type: 'rectangle', width: 30, length: 12 }, '30 ft × 12 ft'],
  [{ type: 'arc', radius: 15 }, undefined],
  [{ type: 'star', radius: 15 }, undefined],
  [undefined, undefined],
])('%j reads "%s"', (geometry, text) => {
  write('system.locale-state.locale', 'en_US');
  // Non-breaking spaces become plain ones to match the table.
  expect(sprinklerShapeToText(geometry)?.replaceAll('\u00A0', ' ')).toBe(text);
});
