/*
 * Checks what a start of the app brings back from the phone. Tests put records on the phone and in
 * the store with the db functions; restart then empties the store and calls db.init, so what is
 * read afterwards was kept on the phone. The phone's instances outlive a restart, which is why
 * they are destroyed before each test. The tests of a new start also hold the date still, because
 * it decides which days are loaded.
 */
import type * as KeyValue from '@/platform/key-value';
import * as db from '../core';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { config, urls } from '@/config/db';
import { currentDb, replaceDb } from '../store';
import { findDbInstances } from './mmkv';
import { getIn } from '../tree';

const platform = vi.hoisted(() => ({ broken: undefined as string | undefined }));
vi.mock('@/platform/key-value', async original => {
  const real = await original<typeof KeyValue>();
  const openStore = (name: string): KeyValue.KeyValueStore => {
    // withInstance catches this, logs it and returns undefined. An instance that is already open
    // never gets here, since open finds it in its map first; a refusal takes effect once init has
    // forgotten the open ones.
    if (name === platform.broken) throw new Error('The phone refuses');
    return real.openStore(name);
  };
  return { ...real, openStore };
});
vi.spyOn(console, 'log').mockReturnValue();

const user = { id: 'u1', first_name: 'Ann' };
const session = { user_id: 'u1', nebix_api_key: 'secret', created_at: '2024-05-01T00:00:00Z' };
const picture = { image_data: 'AP8H', image_url: 'https://files.test/a.jpg' };
const help = { id: 'h1', hw_match: 'rk42', locale: 'en_US', url_path: 'indexes/rk42.json' };
const day = { date: '2024-05-01', version: '1' };
const program = (id: string, device_id = 'd1') => ({ id, device_id, program: 'a', budget: 0 });

async function restart(): Promise<void> {
  replaceDb({});
  await db.init('dev');
}

beforeEach(async () => {
  // Has to come before the destroying: an instance that is still refused could not be opened
  // there, and its records would stay for the next test.
  platform.broken = undefined;
  db.destroyAllMmkvInstances();
  await restart();
});

it('starts with nothing but the phone, the settings and a session that loads', () => {
  expect(Object.keys(currentDb()).toSorted()).toEqual(['common', 'config', 'system']);
  // toEqual passes over undefined properties, so the app id that freshDb reads as undefined from
  // an empty phone does not count.
  expect(db.read('common')).toEqual({ session: { loading: true }, 'network-connected': true });
  expect(db.read('config')).toEqual(config.dev);
  expect(db.read('system')).toMatchObject({ os: 'android', dimensions: { width: 390 } });
});

describe('a new start', () => {
  const moment = Date.parse('2024-05-02T12:00:00Z');
  // Only Date is faked, so real timers run on. A start reads the days from two before to two after
  // this moment: 2024-04-30 to 2024-05-04.
  beforeEach(() => void vi.useFakeTimers({ toFake: ['Date'], now: moment }));
  afterEach(() => void vi.useRealTimers());

  function useTheApp(): void {
    db.writeSessionToDbAndMmkv({ ...session, loading: false, 'system-status': { status: 'maintenance' } });
    db.writeUserToDbAndMmkv(user);
    db.writeUserToDbAndMmkv({ id: 'u2' });
    db.writeMeshToDbAndMmkv('u1', { id: 'm1', ble_network_key: 'k' });
    db.writeTopologyToDbAndMmkv('u1', { id: 't1' });
    db.writeMmkv(['users', 'u1'], ['flume_locations', 'f1'], { id: 'f1' });
    db.writeMmkv('common', 'active-device-id', 'd1');
    for (const id of ['d1', 'd2']) {
      db.writeDeviceToDb({ id });
      db.writeDeviceLastAccessToDbAndMmkv(id);
      // Only keys made of two \w+ parts are read back as records, and \w matches no hyphen, so the
      // id becomes p_of_d1.
      db.writeProgramToDbAndMmkv(program(`p-of-${id}`.replaceAll('-', '_'), id));
      db.writeLandscapeToDbAndMmkv({ id: `l_${id}`, device_id: id });
      db.writeMmkv(['devices', id], ['device_authorizations', `a_${id}`], { id: `a_${id}`, device_id: id });
      db.writeZoneImageToDbAndMmkv(id, { ...picture, station: 12 });
      db.writeDeviceImageToDbAndMmkv(id, picture);
      db.writeMmkv(['device-assets', id], ['2024', '05', '01'], { ...day, device_id: id });
    }
    db.writeMasterHelpIndexToDbAndMmkv({ h1: help });
    db.writeHelpIndexToDbAndMmkv({ id: 'h1', version: '3', categories: [] });
    db.writeChatToDbAndMmkv({ 'chat-details': { contact_id: 'c1' } });
    db.writeDeroviveConfigToDbAndMmkv({ id: 'x1' });
  }

  it('finds the session, the account, the active device and nothing else', async () => {
    useTheApp();
    await restart();
    // The system status must not come back, and loading is true although false was written,
    // because loadSession sets it anew.
    expect(db.read('common.session')).toEqual({ ...session, loading: true });
    expect(db.readActiveDeviceId()).toBe('d1');
    // Compares the whole branch, so one record too many fails as well. Programs, landscapes,
    // images and days come from the active d1 alone; authorizations and last accesses are read
    // from the instances of both devices.
    expect(db.read('records')).toEqual({
      user,
      meshes: { m1: { id: 'm1', ble_network_key: 'k' } },
      network_topologies: { t1: { id: 't1' } },
      flume_locations: { f1: { id: 'f1' } },
      sprinkler_timer_programs: { p_of_d1: program('p_of_d1') },
      landscape_descriptions: { l_d1: { id: 'l_d1', device_id: 'd1' } },
      device_authorizations: {
        a_d1: { id: 'a_d1', device_id: 'd1' },
        a_d2: { id: 'a_d2', device_id: 'd2' },
      },
      'last-accessed': {
        d1: { id: 'd1', 'last-accessed': moment },
        d2: { id: 'd2', 'last-accessed': moment },
      },
      'device-images': {
        d1: { 'device-image': picture, 'zone-images': { 12: { ...picture, station: 12 } } },
      },
      'device-assets': { d1: { 2024: { '05': { '01': { ...day, device_id: 'd1' } } } } },
      master_help_index: { h1: help },
    });
    expect(db.loadHelpIndex('h1')?.version).toBe('3');
    expect(db.readMmkv('help_cache', ['help_indexes', 'h1'])).toEqual({ id: 'h1', version: '3' });
  });

  it('adds to what the store has of a device all that the phone kept, once people turn to it', async () => {
    useTheApp();
    await restart();
    const newer = { device_id: 'd2', date: '2024-05-01', version: '2' };
    // This goes to the store only; the phone still has version 1 of that day. readAll skips a path
    // that the store already fills, so version 2 must survive.
    db.write(['records', 'device-assets', 'd2', '2024', '05', '01'], newer);
    db.loadDevice('d2');
    expect(db.read('records.sprinkler_timer_programs.p_of_d2')).toEqual(program('p_of_d2', 'd2'));
    expect(db.read('records.device-assets.d2')).toEqual({ 2024: { '05': { '01': newer } } });
  });

  it('reads of years of watering only what home may show, and the rest once somebody asks', async () => {
    db.writeMmkv('common', 'active-device-id', 'd1');
    const dates = ['2023-12-31', '2024-04-27', '2024-05-01', '2024-05-03'];
    for (const date of dates)
      db.writeMmkv(['device-assets', 'd1'], date.split('-'), { ...day, date, device_id: 'd1' });
    await restart();
    const known = () =>
      dates.filter(
        date => getIn(currentDb(), ['records', 'device-assets', 'd1', ...date.split('-')]) !== undefined,
      );
    expect(known()).toEqual(['2024-05-01', '2024-05-03']);
    // Bounds are compared as text once their hyphens are dots: 2024.04.27 lies between 2024.04.01
    // and 9999, while 2023.12.31 sorts before the first and stays unread.
    db.loadDaysOfDevice('d1', '2024-04-01', '9999');
    expect(known()).toEqual(['2024-04-27', '2024-05-01', '2024-05-03']);
  });

  it('does without what the phone refuses to open', async () => {
    useTheApp();
    platform.broken = 'users.u1';
    await restart();
    expect(db.read('records.user')).toBeUndefined();
    expect(db.read('common.session.user_id')).toBe('u1');
    expect(db.read('records.sprinkler_timer_programs')).toBeDefined();
  });

  it('does not bring back what was deleted', async () => {
    useTheApp();
    await db.deleteMeshFromDbAndMmkv('u1', { id: 'm1' });
    await db.deleteProgramFromDbAndMmkv(program('p_of_d1'));
    await db.deleteZoneImageFromDbAndMmkv('d1', 12);
    expect(db.read('records.device-images.d1' as string)).toEqual({
      'device-image': picture,
      'zone-images': {},
    });
    await db.deleteDeviceImagesFromDbAndMmkv('d1');
    await restart();
    expect(db.read('records.meshes')).toBeUndefined();
    // The program of d2 is still on the phone, but a start reads programs of the active device
    // only.
    expect(db.read('records.sprinkler_timer_programs')).toBeUndefined();
    expect(db.read('records.device-images')).toBeUndefined();
  });

  it('keeps a fetch time only where the records are there too', async () => {
    useTheApp();
    const fetched = { page: 1, at: 5000 };
    // After the restart the store has the mesh and the program of d1, so those two times stay. It
    // has no devices or for-you records, and the programs of d2 are not loaded, so the other three
    // go.
    const asked = {
      meshes: ['{}'],
      devices: ['{}'],
      'for-you': ['{}'],
      sprinkler_timer_programs: ['{:device_id "d1"}', '{:device_id "d2"}'],
    };
    for (const [type, keys] of Object.entries(asked)) {
      for (const key of keys) db.writeMmkv(['fetch', type], key, fetched);
    }
    await restart();
    expect(db.read('fetch')).toEqual({
      meshes: { '{}': fetched },
      sprinkler_timer_programs: { '{:device_id "d1"}': fetched },
    });
  });

  it('takes the addresses of the chosen server and all else from the build', async () => {
    db.writeMmkv('config', 'server-urls', { server: 'alpha' });
    await db.init('prod');
    expect(db.read('config')).toEqual({ ...config.prod, ...urls.alpha });
    // Every plain object answers to this name, so a bare lookup would find something.
    // isKnownServer must turn it down, and the addresses then follow the environment, here the
    // default prod.
    db.writeMmkv('config', 'server-urls', { server: '__proto__' });
    await db.init();
    expect(db.read('config')).toEqual(config.prod);
  });
});

it('forgets everything at log-out and stops what still ran', async () => {
  vi.useFakeTimers();
  const run = vi.fn();
  // The timers are faked before this, so the handle belongs to the fake clock. init finds it in
  // the old store, hence no replaceDb here; left running, it would fire five times in the 5000 ms
  // below.
  db.write(['intervals', 'poll'], { ms: 1000, run, handle: setInterval(() => run(), 1000) });
  db.write('sockets.active-device', { 'socket-type': 'ble' });
  db.writeSessionToDbAndMmkv(session);
  db.generateAppId();
  db.destroyAllMmkvInstances();
  expect(findDbInstances(/^/)).toEqual([]);
  await db.init('dev');
  vi.advanceTimersByTime(5000);
  vi.useRealTimers();
  expect(run).not.toHaveBeenCalled();
  expect(db.read('common')).toEqual({ session: { loading: true }, 'network-connected': true });
  expect(db.read('sockets.active-device.socket-type')).toBe('ble');
});

it('gives each installation an id with the prefix of its build', async () => {
  db.generateAppId();
  const id = db.read('common.nebix-app-id');
  expect(id).toMatch(/^tavlo-[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/);
  await restart();
  expect(db.read('common.nebix-app-id')).toBe(id);
});
