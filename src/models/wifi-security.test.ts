/*
 * Checks that WPA3 is offered by device model, while the other types stay in the same order for
 * both models.
 */
import { expect, it } from 'vitest';
import { securityTypesFor } from './wifi-security';

it.each([
  ['device-model/jnv', ['wpa2', 'wpa3', 'wpaMixed', 'wpa1', 'wep', 'open', 'unknown']],
  ['device-model/rk41g1', ['wpa2', 'wpaMixed', 'wpa1', 'wep', 'open', 'unknown']],
])('%s is offered %s', (device_model, types) => {
  expect(securityTypesFor({ id: 'd', device_model }).map(({ value }) => value)).toEqual(types);
});
