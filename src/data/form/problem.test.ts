/*
 * Checks how `nameIn` names a record in a question: professionals also read the street of its
 * device, found by `device_id` or else by the record's own id, and a record without a name gets
 * none.
 */
import { clear, write } from '@/db/core';
import { expect, it } from 'vitest';
import { nameIn } from './problem';

const garden = { id: 'd', name: 'Front garden', address: { street: '12 Hill Road' } };
const program = { id: 'p', device_id: 'd', name: 'Lawns' };

it.each([
  ['retail', garden, 'Front garden'],
  ['pro', garden, 'Front garden · 12 Hill Road'],
  ['pro', program, 'Lawns · 12 Hill Road'],
  ['pro', { id: 'new', name: 'Lawns' }, 'Lawns'],
  ['pro', { id: 'd', device_id: 'd' }, undefined],
] as const)('a question about a change names it: %s, %o', (variant, record, name) => {
  write('system.variant', variant);
  write('records.devices', { d: garden });
  expect(nameIn(record).name).toBe(name);
  clear('system.variant');
});
