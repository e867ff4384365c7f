/*
 * Checks that one press moves a weather limit to the next round figure in the person's own units,
 * though values go in and come out in the stored unit. In metric, 0.13 in shows as about 0.33 cm,
 * so the neighbours are 0.3 and 0.4.
 */
import { expect, it } from 'vitest';
import { localizeUnit } from '@/locales/units';
import { stepWeatherLimit } from './weather';
import { write } from '@/db/core';

it.each([
  ['imperial', 'precip_in', 0.13, 0.1, 0.15],
  ['imperial', 'precip_in', 0.15, 0.1, 0.2],
  ['imperial', 'precip_in', 1, 0.95, 1],
  ['imperial', 'precip_prob', 50, 45, 55],
  ['metric', 'precip_in', 0.13, 0.3, 0.4],
  ['metric', 'wind_speed_mph', 20, 32, 33],
] as const)('%s: one press leads from a %s of %d to %d or %d', (units, name, value, less, more) => {
  // The units reach stepWeatherLimit through the stored user, not as an argument.
  write('records.user', { id: 'u', preferences: { units } });
  const unit = { precip_in: 'units/in:cm', wind_speed_mph: 'units/mph:kph', precip_prob: undefined } as const;
  const shown = (limit: number) => (unit[name] === undefined ? limit : localizeUnit(unit[name], limit)[1]);
  const down = stepWeatherLimit(name, value, -1);
  expect(shown(down)).toBeCloseTo(less, 6);
  expect(shown(stepWeatherLimit(name, value, 1))).toBeCloseTo(more, 6);
  // The way back leads to the next one, too.
  expect(shown(stepWeatherLimit(name, down, 1))).toBeGreaterThan(less);
});
