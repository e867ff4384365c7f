/*
 * Checks how values pass through mmkv.ts: written as JSON text, read back by type hint, and
 * cleared by key or expression. What goes wrong shows in the captured log.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import {
  clearMmkv,
  destroyAllMmkvInstances,
  readMmkv,
  withInstance,
  writeMmkv,
  writeMmkvAsync,
} from './mmkv';

const log = vi.spyOn(console, 'log').mockReturnValue();
beforeEach(() => {
  destroyAllMmkvInstances();
  // Comes last, so that nothing the destroying logs counts in a test.
  log.mockClear();
});

const logged = () => log.mock.calls.join('\n');
const keysOf = (instance: string) => withInstance(instance, 'test', ({ keys }) => keys());

// Numbers are kept as text, so 42 returns as '42'. A kept false reads as undefined, like a missing
// value. A hint that does not fit gives undefined without a warning, hence the empty log.
it.each([
  [{ a: [1, null], b: { c: false } }, 'map', { a: [1, null], b: { c: false } }],
  ['Ann', 'string', 'Ann'],
  [42, 'number', '42'],
  [true, 'boolean', true],
  [false, 'boolean', undefined],
  [[1, 'b'], 'vector', [1, 'b']],
  ['Ann', 'map', undefined],
] as const)('gives %j as a %s back as %j', (value, hint, found) => {
  writeMmkv(['users', 'u1'], ['preferences', 7], value);
  expect(readMmkv('users.u1', 'preferences.7', hint)).toEqual(found);
  expect(logged()).toBe('');
});

it('tells of what it can not keep, and of what a read without a hint did not find', async () => {
  writeMmkv('common', ['a', 'b'], new Set());
  expect(logged()).toContain('COULD NOT WRITE MMKV! Could not determine type of "Set" for path a.b');
  expect(keysOf('common')).toEqual([]);
  readMmkv('common', ['c', 'd']);
  expect(logged()).toContain('Maybe try a type hint for path:  c.d');
  await expect(writeMmkvAsync('common', '', 'text')).rejects.toThrow("key can't be blank");
});

it('clears one key, or each in which the expression is found', async () => {
  writeMmkv(['zone-images.1', 'zone-images.12', 'device-image'].map(key => ['images', key, {}] as const));
  // A path clears exactly one key: zone-images.1 goes, though zone-images.12 begins with the same
  // text.
  await clearMmkv('images', ['zone-images', 1]);
  expect(keysOf('images')).toEqual(['zone-images.12', 'device-image']);
  await clearMmkv('images', /image/);
  expect(keysOf('images')).toEqual([]);
});
