/*
 * Checks what the list of devices shows, how it loads page by page, and what people may do with
 * devices that are shared with them. The first tests work on six devices written into the store;
 * later ones load from the simulated cloud, some as a person with many gardens, and count, delay
 * or break requests. Loading the list and asking for rights are separate steps: the list resolves
 * first and the rights follow, so a test that needs both has to wait for each.
 */
import { afterAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { clear, mergeRecs, read, readDevice, write, writeAuthorizationToDbAndMmkv } from '@/db/core';
import {
  fetchDevices,
  groupDevicesByUser,
  isListComplete,
  leaveDeviceList,
  listDevices,
  refreshDevices,
  searchFor,
} from '.';
import { isRightDue, mayControl, mayUse } from '@/data/device/access';
import { restartApp, startApp } from '@/data/testing/app';
import { addClients } from '@simulator/seed/clients';
import { addTimers } from '@simulator/seed/crowd';
import { fetch } from '@/data/fetch';
import { groupByPlace } from './on-map';
import { searchDevices } from '@/data/fetch/graph';
import { setLocale } from '@/locales/core';

const simulator = await vi.hoisted(async () => (await import('@simulator/testing')).startForApp());
afterAll(() => simulator.close());

const owner = (id: string, first_name: string) => ({ id, first_name, last_name: 'Park' });

beforeEach(async () => {
  vi.spyOn(console, 'log').mockReturnValue();
  simulator.reset();
  await startApp(simulator);
  setLocale('en_US');
  // Whatever the start has loaded goes, so that just the six devices below are listed.
  clear('records', 'forms');
  write('common.active-device-id', 'shed');
  write('records.devices', {
    shed: { id: 'shed', type: 'sprinkler_timer', name: 'Shed', user_id: 'demo', mac_address: '0a1b2c000001' },
    hub: { id: 'hub', type: 'bridge', name: 'Attic hub', user_id: 'demo' },
    arbour: { id: 'arbour', type: 'sprinkler_timer', name: 'Arbour (old)', user_id: 'demo' },
    boiler: { id: 'boiler', type: 'flood_sensor', name: 'Boiler', user_id: 'demo' },
    sink: { id: 'sink', type: 'flood_sensor', name: 'Sink', user_id: 'demo' },
    roof: {
      id: 'roof',
      type: 'sprinkler_timer',
      name: 'Roof',
      user_id: 'kim',
      user: owner('kim', 'Kim'),
      address: { street: '12 Rose Lane', city: 'Springfield' },
    },
  });
});

const shown = (groupFloodSensors = false) =>
  groupDevicesByUser(listDevices(), groupFloodSensors).map(({ title, data }) => [
    title,
    data.map(({ name }) => name),
  ]);

describe('the list of devices', () => {
  it('begins with the active one, and keeps timers, hubs and sensors together', () => {
    // Shed leads as the active device, ahead of Arbour. Attic hub comes after both timers, since
    // the kind of device counts before its name.
    expect(shown()).toEqual([
      ['My devices', ['Shed', 'Arbour (old)', 'Attic hub', 'Boiler', 'Sink']],
      ['Kim Park', ['Roof']],
    ]);
    expect(shown(true)[0]).toEqual(['My devices', ['Shed', 'Arbour (old)', 'Attic hub', 'Flood sensors']]);
  });

  it('says of all flood sensors together what the worst of them says', () => {
    const status = { flood_alarm_status: 'ok', temp_alarm_status: 'ok' } as const;
    const flooded = { status: { ...status, flood_alarm_status: 'alarm' }, is_connected: true } as const;
    mergeRecs('records.devices', {
      boiler: { id: 'boiler', type: 'flood_sensor', user_id: 'demo', is_connected: true, status },
      sink: { id: 'sink', type: 'flood_sensor', user_id: 'demo', ...flooded },
    });
    const [mine] = groupDevicesByUser(listDevices(), true);
    // The joint entry has the id of Boiler, the first sensor, but the status of Sink, the one with
    // the alarm.
    expect(mine?.data.at(-1)).toMatchObject({ id: 'boiler', name: 'Flood sensors', ...flooded });
  });

  it('shows professionals once more what they used last', () => {
    write('system.variant', 'pro');
    // The higher number is the later use, so Roof comes before Arbour. The entry "gone" has no
    // device to show and is passed over, though its number is the highest.
    write('records.last-accessed', {
      roof: { id: 'roof', 'last-accessed': 2 },
      arbour: { id: 'arbour', 'last-accessed': 1 },
      gone: { id: 'gone', 'last-accessed': 3 },
    });
    expect(shown()[0]).toEqual(['Last used', ['Roof', 'Arbour (old)']]);
    write('forms.device-list-collapsed', { 'last-accessed': 'collapsed' });
    expect(shown()[0]).toEqual(['Last used', []]);
    // A search shows its hits even under a collapsed title.
    searchFor('roof');
    expect(shown()[0]).toEqual(['Last used', ['Roof']]);
  });

  // As patterns, "(old" would be malformed and "." would match everything. The words of "roof rose
  // kim" are found in name, street and owner; a single word found nowhere, such as "oak", rules a
  // device out. Part of a MAC address matches with or without colons.
  it.each([
    ['ROO', ['Roof']],
    ['(old', ['Arbour (old)']],
    ['.', []],
    ['kim p', ['Roof']],
    ['roof rose kim', ['Roof']],
    ['roof oak', []],
    ['rose lane, spring', ['Roof']],
    ['2c00', ['Shed']],
    ['0a:1b:2c', ['Shed']],
  ])('finds "%s" wherever people read it, and takes no text for a pattern', (text, names) => {
    searchFor(text);
    expect(listDevices().map(({ name }) => name)).toEqual(names);
    searchFor('');
    expect(listDevices()).toHaveLength(6);
  });
});

it('puts devices on the map that only their address places, and those of one garden together', () => {
  const address = { street: '4 Hill Road' };
  const full_location = { geometry: { location: { lat: 34.4, lng: -119.7 } } };
  const location = { type: 'Point', coordinates: [-119.7, 34.4] } as const;
  // The coordinates of a point put the longitude first, so "typed" and "placed" lie on the same
  // spot. The device "nowhere" has neither a pin nor an address and gets no place on the map.
  const devices = [
    { id: 'typed', name: 'Front garden', address, location: null, full_location },
    { id: 'placed', name: 'Back garden', address, location },
    { id: 'nowhere' },
  ];
  const [place, ...others] = groupByPlace(devices);
  expect(place).toMatchObject({ ids: ['typed', 'placed'], title: '4 Hill Road · 2 devices' });
  expect(others).toEqual([]);
  // Alone at its place, a device gives its own name before the address, instead of a count after
  // it.
  expect(groupByPlace(devices.slice(0, 1))[0]?.title).toBe('Front garden · 4 Hill Road');
});

it('finds an address as the list shows it also in the cloud', async () => {
  const { signal } = new AbortController();
  const found = await searchDevices({ text: '12 Orchard Lane, Santa Barbara' }, signal);
  expect(Object.keys(found ?? {})).toContain('front_garden');
});

it('runs a search that was typed while a page was on its way, and none that nobody waits for', async () => {
  // The delay keeps the first page on its way long enough for the second call and the new text to
  // fall into that time.
  simulator.faults.add({ path: '/api/graph2', fault: 'answersLate', ms: 50 });
  const first = fetchDevices();
  void fetchDevices();
  write('forms.device-list.search-text', 'balcony');
  await Promise.all([first, fetchDevices()]);
  const searches = simulator.requests.filter(({ path }) => path === '/api/graph2');
  expect(searches.map(({ body }) => JSON.stringify(body).includes('balcony'))).toContain(true);
  expect(read('records.devices', {})).toHaveProperty('balcony');
  expect(read('forms.device-list.loading?')).toBeUndefined();
  // Nobody waits for this load: leaving the list clears its state at once, while the load is still
  // under way.
  void fetchDevices();
  leaveDeviceList();
  expect(read('forms.device-list')).toBeUndefined();
});

/** Resolves once the rights have come, for which the list itself doesn't wait. */
const rights = () =>
  vi.waitFor(() => expect(Object.values(read('records.devices', {})).some(isRightDue)).toBe(false), 5_000);

it('leaves room for what people press while it asks for the rights to many gardens', async () => {
  addClients(simulator.world);
  await startApp(simulator, 'keeper@tavlo.test');
  const send = globalThis.fetch;
  let [running, most] = [0, 0];
  const spy = vi.spyOn(globalThis, 'fetch').mockImplementation(async (url, init) => {
    if (typeof url !== 'string' || !url.includes('device_authorizations')) return send(url, init);
    // Counted up before sending and down once the answer or a failure is in, so the maximum is the
    // number of requests open at the same time.
    most = Math.max(most, (running += 1));
    return send(url, init).finally(() => (running -= 1));
  });
  // Resolves while rights may still be missing, so the maximum is final only after the next wait.
  await refreshDevices();
  await rights();
  spy.mockRestore();
  // Some phones send only five requests at a time.
  expect(most).toBe(3);
});

it('loads what is missing at a press, though the rights to the rest are still on their way', async () => {
  addClients(simulator.world);
  await startApp(simulator, 'keeper@tavlo.test');
  clear('fetch');
  const send = globalThis.fetch;
  let pages = 0;
  const spy = vi.spyOn(globalThis, 'fetch').mockImplementation(async (url, init) => {
    // A promise that never settles: a load that waited for the rights would hang the test.
    if (typeof url === 'string' && url.includes('device_authorizations')) return new Promise(() => {});
    // The count goes up for pages alone, and the third of them fails; a later request for a page
    // gets through.
    if (typeof url === 'string' && url.includes('graph2') && (pages += 1) === 3)
      throw new Error('Out of reach');
    return send(url, init);
  });
  // The failed page doesn't reject the refresh. It shows only in the list not being complete.
  await refreshDevices();
  expect(isListComplete()).toBe(false);
  await fetchDevices();
  expect(isListComplete()).toBe(true);
  leaveDeviceList();
  spy.mockRestore();
});

it('asks for nobody’s rights while the cloud is out of reach', async () => {
  addClients(simulator.world);
  await startApp(simulator, 'keeper@tavlo.test');
  await refreshDevices();
  await rights();
  // Without their stored rights the gardens are due to be asked for again, so that it means
  // something when no such request is sent.
  clear('fetch', 'records.device_authorizations');
  const spy = vi.spyOn(globalThis, 'fetch').mockRejectedValue(new Error('Out of reach'));
  await refreshDevices();
  const asked = spy.mock.calls.filter(([url]) => typeof url === 'string' && url.includes('authorizations'));
  spy.mockRestore();
  expect(asked).toHaveLength(0);
});

it('loads on until it is whole, also when people come back, and after a page that failed', async () => {
  addTimers(simulator, 60);
  const listed = () => listDevices(({ id }) => id.startsWith('bed')).length;
  await refreshDevices();
  expect([listed(), isListComplete()]).toEqual([60, true]);
  leaveDeviceList();

  clear('records.devices');
  const ask = vi.spyOn(globalThis, 'fetch');
  // Each page now comes 50 ms late, which leaves time to step in between the first page and the
  // last.
  const heal = simulator.faults.add({ path: '/api/graph2', fault: 'answersLate', ms: 50 });
  const load = refreshDevices();
  await vi.waitFor(() => expect(listed()).toBeGreaterThan(0));
  // Fails one request only, the next to be sent; after it the spy passes calls through again.
  ask.mockRejectedValueOnce(new Error('Out of reach'));
  await load;
  expect([listed() < 60, isListComplete()]).toEqual([true, false]);
  heal();
  // One call is enough to bring all that is still missing.
  await fetchDevices();
  expect([listed(), isListComplete()]).toEqual([60, true]);
});

describe('what people may do with a device that is shared with them', () => {
  const mayNow = () => [mayUse, mayControl].map(may => may(readDevice('front_garden')));
  /** Since the cloud has last told anything, so many hours have passed. */
  function pass(hours: number): void {
    // A moment that was never noted counts as 0 and so lands before 1970.
    const before = (moment = 0) => moment - hours * 3_600_000;
    const right = read(['records', 'device_authorizations', 'front_garden_keeper'])!;
    const { heard_at, named_at } = right;
    // The stored moments are moved back, while the clock stays as it is.
    writeAuthorizationToDbAndMmkv({ ...right, heard_at: before(heard_at), named_at: before(named_at) });
    clear('fetch');
  }
  // Each way makes the cloud name the garden. Only the list needs a further wait, since it
  // resolves before the rights are there.
  const ways = {
    'all devices': () => fetch('all-devices'),
    'a page of devices': () => fetch('devices', { page: 1, 'per-page': 20 }),
    'a search': () => fetch('graph.search-devices', {}),
    'the device': () => fetch('device', 'front_garden'),
    'the list': () => refreshDevices().then(rights),
  } as const;
  type Way = keyof typeof ways;
  /** These also ask for rights that were told long ago. The others only name devices. */
  const asking: readonly Way[] = ['all devices', 'the list'];

  beforeEach(async () => {
    // Starts the app anew as the keeper; the load that follows brings the right whose age the
    // tests change.
    await startApp(simulator, 'keeper@tavlo.test');
    await fetch('all-devices');
  });

  it.each(Object.keys(ways) as Way[])('is no more than the owner allows, though %s names it', async way => {
    // Changed in the cloud alone: the app knows nothing of it until it hears of the right again.
    simulator.tables.device_authorizations.merge('front_garden_keeper', { abilities: {} });
    // For the ways that ask for old rights, 25 hours are enough. The others get 192, far more than
    // the 62 of the weekend below, after which being named is enough.
    pass(asking.includes(way) ? 25 : 8 * 24);
    expect(mayNow()).toEqual([false, false]);
    await ways[way]();
    expect(mayNow()).toEqual([true, false]);
    // The answer has to be kept on the phone, or the restart would lose it.
    await restartApp();
    expect(mayNow()).toEqual([true, false]);
  });

  it.each<Way>(['a page of devices', 'a search', 'the device'])(
    'is known after a weekend as soon as %s names it: nobody waits at each garden for its buttons',
    async way => {
      // From Friday 18:00 to Monday 08:00 it is 62 hours.
      pass(62);
      expect(mayNow()).toEqual([false, false]);
      await ways[way]();
      expect(mayNow()).toEqual([true, true]);
    },
  );

  it.each(asking)(
    'is asked for again with %s, long before they may stand in a garden without a signal',
    async way => {
      // Renewed after 13 hours, the right is just 13 hours old at the end. Without that it would
      // be 26, more than the 25 after which the test above finds it lapsed.
      pass(13);
      await ways[way]();
      pass(13);
      expect(mayNow()).toEqual([true, true]);
    },
  );
});
