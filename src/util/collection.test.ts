/*
 * Pins down how the map helpers treat missing values, nesting, lists and keys from outside.
 */
import { compactMap, deepMerge, dissocIn, mergeSum, renameKeys } from './collection';
import { expect, it } from 'vitest';
import { kebabCase } from './strings';

it('keeps the fields that are there, and 0 and the empty text among them', () => {
  expect(compactMap({ a: 0, b: '', c: false, d: null, e: undefined })).toEqual({ a: 0, b: '', c: false });
});

it('lays changes over a record at every depth, and replaces lists', () => {
  const device = { id: 'd', status: { rssi: -60, alerts: [1, 2] }, zones: { front: { size: 2 } } };
  // An undefined field or a whole undefined change leaves the base as it was, while an empty list
  // does replace the old one.
  const merged = deepMerge(device, { status: { rssi: undefined, alerts: [] } }, undefined, {
    zones: { front: { size: 0 } },
  });
  expect(merged).toEqual({ id: 'd', status: { rssi: -60, alerts: [] }, zones: { front: { size: 0 } } });
  // `JSON.parse` makes "__proto__" an ordinary own key, where an object literal would set the
  // prototype. The merge must copy it as data and leave `Object.prototype` untouched.
  const outside = JSON.parse('{"__proto__":{"admin":true},"constructor":{"x":1}}') as object;
  expect(Object.keys(deepMerge({}, outside))).toEqual(['__proto__', 'constructor']);
  expect(({} as { admin?: boolean }).admin).toBeUndefined();
});

it('adds up figures at every depth', () => {
  const days = [
    { total: 1, stations: { 1: { run_time: 5 } } },
    { total: undefined, stations: { 1: { run_time: 2, gallons: 3 }, 2: { run_time: 1 } } },
  ];
  // Station 1 runs 5 + 2 = 7; the undefined total adds nothing to the 1.
  expect(mergeSum(days)).toEqual({
    total: 1,
    stations: { 1: { run_time: 7, gallons: 3 }, 2: { run_time: 1 } },
  });
  expect(mergeSum([])).toEqual({});
});

// Removing the only field of `a` removes `a` too. A path that leads nowhere, or through a number,
// changes nothing.
it.each([
  [['a', 'b'], { c: 1 }],
  [['c'], { a: { b: 1 } }],
  [['a', 'x'], { a: { b: 1 }, c: 1 }],
  [['c', 'x'], { a: { b: 1 }, c: 1 }],
])('without %j leaves %j', (path, expected) => {
  expect(dissocIn({ a: { b: 1 }, c: 1 }, path)).toEqual(expected);
});

it('writes the keys of maps in another way, at every depth, and leaves all else', () => {
  const event = { ContactId: 'AbC', Parts: [{ contentType: 'textPlain' }, null, 'SomeText'] };
  expect(renameKeys(event, kebabCase)).toEqual({
    'contact-id': 'AbC',
    parts: [{ 'content-type': 'textPlain' }, null, 'SomeText'],
  });
});
