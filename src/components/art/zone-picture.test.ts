/*
 * Checks how the type of plants and the name decide together: "Roses" is a lawn under turf but
 * roses under shrubs. Other rows hold the limits of words, so that "Potatoes" gives no pots and
 * "Bedroom" no flower bed.
 */
import { expect, it } from 'vitest';
import { zonePicture } from './zone-picture';

it.each([
  ['Front lawn', 'cool_season_turf', 'zone-lawn'],
  ['Roses', 'cool_season_turf', 'zone-lawn'],
  ['Roses', 'shrubs_perennials', 'zone-roses'],
  ['Pond edge', 'shrubs_perennials', 'zone-shrubs'],
  ['Porch pots', 'annual_flowers', 'zone-pots'],
  ['Potatoes', 'annual_flowers', 'zone-vegetables'],
  ['Zone 3', 'desert_plants', 'zone-desert'],
  ['Lawn along the hedge', null, 'zone-lawn'],
  ['Heckenrosen', '', 'zone-hedge'],
  ['Bedroom side', undefined, 'zone-garden'],
  [undefined, 'seaweed', 'zone-garden'],
])('%s with %s shows %s', (name, landscape_type, expected) => {
  expect(zonePicture({ name, landscape_type })).toBe(expected);
});
