/*
 * Pins down what callers of the store may rely on: how paths are read, written and cleared, when
 * listeners are called, which reads are tracked, and how records are queried and merged. The store
 * is one shared module state, so it is emptied before each test.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import {
  clear,
  currentDb,
  findMany,
  findOne,
  mergeRecs,
  read,
  replaceDb,
  update,
  watch,
  write,
} from './store';
import { noReads, trackReads } from './tracking';

const device = (id: string, more = {}) => ({ id, ...more });

beforeEach(() => replaceDb({}));

describe('reading and writing', () => {
  it('takes a dotted text and a list of keys for the same path, and never splits a key of a list', () => {
    write('common.session.user_id', 'u1');
    expect(read(['common', 'session', 'user_id'])).toBe('u1');
    write(['records', 'devices', 'a.b'], device('a.b'));
    // Had the key been split at its dot, the only key here would be `a`.
    expect(Object.keys(read('records.devices') ?? {})).toEqual(['a.b']);
  });

  it('gives the fallback only for what is missing', () => {
    write(['records', 'devices', 'd'], { id: 'd', mesh_id: null, num_stations: 0 });
    // Zero and null count as present; only undefined brings the fallback.
    expect(read(['records', 'devices', 'd', 'num_stations'], 4)).toBe(0);
    expect(read(['records', 'devices', 'd', 'mesh_id'], 'm')).toBeNull();
    expect(read(['records', 'devices', 'd', 'name'], 'none')).toBe('none');
  });

  it('clears the last key and keeps its branch', () => {
    write('common.session.user_id', 'u1');
    clear('common.session');
    expect(currentDb()).toEqual({ common: {} });
    clear('common');
    expect(currentDb()).toEqual({});
    // Clearing a path that does not exist must not create the branches leading to it.
    clear(['records', 'devices', 'gone']);
    expect(currentDb()).toEqual({});
  });

  it('keeps ids with the names of built-in properties as plain keys', () => {
    expect(read(['records', 'devices', 'constructor'])).toBeUndefined();
    // On an ordinary object, assigning to this key would set the prototype; the last check makes
    // sure that other objects got no `id` from it.
    write(['records', 'devices', '__proto__'], device('__proto__'));
    expect(read(['records', 'devices', '__proto__'])?.id).toBe('__proto__');
    expect(({} as { id?: string }).id).toBeUndefined();
  });

  it('changes one item of a list, adds the next or removes one', () => {
    write('records.devices.d', { id: 'd', zones: [{ station: 1 }, { station: 2 }] });
    const [first] = read('records.devices.d.zones') ?? [];
    write(['records', 'devices', 'd', 'zones', 1, 'name'], 'Hedge');
    // Index 2 equals the length of the list, so this appends.
    write(['records', 'devices', 'd', 'zones', 2], { station: 3 });
    expect(read('records.devices.d.zones')).toEqual([
      { station: 1 },
      { station: 2, name: 'Hedge' },
      { station: 3 },
    ]);
    // Items that a write does not touch keep their identity, which lets readers compare by
    // reference.
    expect(read(['records', 'devices', 'd', 'zones', 0])).toBe(first);
    const last = vi.fn();
    watch(['records', 'devices', 'd', 'zones', 2], last);
    // The paths are cleared in the given order: first the name of station 2 at index 1, then
    // station 1 at index 0. Station 3 thereby moves from index 2 to 1, and the listener at index 2
    // must hear of it although neither path names that index.
    clear(['records', 'devices', 'd', 'zones', 1, 'name'], ['records', 'devices', 'd', 'zones', 0]);
    expect(last).toHaveBeenCalledOnce();
    expect(read('records.devices.d.zones')).toEqual([{ station: 2 }, { station: 3 }]);
  });

  it('writes nothing for an empty list', () => {
    write('common.session.loading', true);
    // An empty list leaves the same tree, so nobody is notified either.
    write([]);
    expect(read('common.session.loading')).toBe(true);
  });
});

describe('watching', () => {
  it('tells a listener once for a write of several paths, and with all of them in place', () => {
    const seen = vi.fn(() => read('common.session'));
    watch('common', seen);
    write([
      ['common.session.user_id', 'u'],
      ['common.session.loading', false],
      ['common.network-connected', true],
    ]);
    expect(seen).toHaveBeenCalledOnce();
    expect(seen).toHaveReturnedWith({ user_id: 'u', loading: false });
  });

  it('leaves alone whoever reads another path or a value that stays equal', () => {
    write('records.devices', { a: device('a', { zones: [{ station: 1 }] }), b: device('b') });
    const a = vi.fn();
    const stop = watch(['records', 'devices', 'a'], a);
    const before = read(['records', 'devices', 'a']);
    // Device `a` is a new but equal object here: its listener stays silent, and the store goes on
    // returning the old object.
    write('records.devices', {
      a: device('a', { zones: [{ station: 1 }] }),
      b: device('b', { name: 'new' }),
    });
    expect(a).not.toHaveBeenCalled();
    expect(read(['records', 'devices', 'a'])).toBe(before);
    write(['records', 'devices', 'a', 'name'], 'Lawn');
    expect(a).toHaveBeenCalledOnce();
    stop();
    clear('records');
    expect(a).toHaveBeenCalledOnce();
  });

  it('ends with the newest value for everybody when a listener writes too', () => {
    const seen: unknown[] = [];
    // Registered first, so it writes again while the change to `gone` is still being told. The
    // second listener may or may not see `gone`, but must end with `other`.
    watch('common.active-device-id', id => {
      if (id === 'gone') write('common.active-device-id', 'other');
    });
    watch('common.active-device-id', id => seen.push(id));
    write('common.active-device-id', 'gone');
    expect(seen.at(-1)).toBe('other');
  });

  it('notes what a function read, also through another tracked function', () => {
    write('common.session.user_id', 'u');
    const reads = noReads();
    trackReads(reads, () => {
      // The inner call has its own list, yet its read must also reach the outer one, ahead of the
      // outer function's own read.
      trackReads(noReads(), () => read('common.session.user_id'));
      return read('common.network-connected');
    });
    expect(reads.list.map(({ keys }) => keys.join('.'))).toEqual([
      'common.session.user_id',
      'common.network-connected',
    ]);
  });
});

describe('records', () => {
  // Runs after the outer `beforeEach`, so the two devices go into an empty store.
  beforeEach(() => write('records.devices', { a: device('a', { name: 'Lawn' }), b: device('b') }));

  it('finds by id, by ids and by query', () => {
    expect(findOne('records.devices', 'b')?.id).toBe('b');
    // A pattern has to match the whole value: `la` fails on `Lawn`, while `la.*` fits.
    expect(findOne('records.devices', { name: /la/i })).toBeUndefined();
    expect(findOne('records.devices', { name: /la.*/i })?.id).toBe('a');
    // Unknown ids are left out and leave no gap in the result.
    expect(findMany('records.devices', ['b', 'gone']).map(found => found.id)).toEqual(['b']);
    // A field queried as undefined finds the records that lack it, here only `b`.
    expect(findMany('records.devices', { name: undefined }).map(found => found.id)).toEqual(['b']);
    expect(findMany('records.devices', {})).toHaveLength(2);
    expect(findMany('records.meshes', { id: 'm' })).toEqual([]);
    // Queries work on a list just as on a map of records.
    write(['records', 'devices', 'a', 'zones'], [{ station: 1 }, { station: 2, name: 'Hedge' }]);
    expect(findOne(['records', 'devices', 'a', 'zones'], { station: 2 })?.name).toBe('Hedge');
  });

  it('merges records by id and updates in place', () => {
    // The merge goes by id only: `a` stays, `b` is replaced as a whole and `c` is added.
    mergeRecs('records.devices', { b: device('b', { name: 'Hedge' }), c: device('c') });
    expect(Object.keys(read('records.devices') ?? {})).toEqual(['a', 'b', 'c']);
    update(['records', 'devices', 'b', 'name'], name => `${name}!`);
    expect(read(['records', 'devices', 'b', 'name'])).toBe('Hedge!');
  });
});
