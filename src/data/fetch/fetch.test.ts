/*
 * Tests fetching as a whole: the app runs against a simulated cloud, and the tests look at what
 * was asked, what came into the store and what a restart finds on the phone. A plain fetch asks
 * even for what is fresh, whereas fetchOnce leaves that out, so tests of freshness count the
 * requests of the latter. Faults drop, delay or change answers, and those with a number of times
 * wear off by themselves.
 */
import { afterAll, afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { areProgramsKnown, fetch, fetchNextPage, fetchOnce, isFetched, isFetching } from '@/data/fetch';
import { clear, read, watch, write, writeDeviceLastAccessToDbAndMmkv, writeMmkv } from '@/db/core';
import { restartApp, startApp } from '@/data/testing/app';
import { expireFetch } from '@/data/fetch-times';
import { getDeroviveDevices } from '@/data/derovive';
import { handleWebsocketEvent } from '@/data/events/take-in';
import { person } from '@simulator/testing';
import { saveProgram } from '@/data/program/cloud';
import { update } from '@/lib/http';

/**
 * The app's modules are evaluated after this, so they find the simulator running.
 */
const simulator = await vi.hoisted(async () => (await import('@simulator/testing')).startForApp());
afterAll(() => simulator.close());

/** What the cloud is asked while this runs. */
async function requestsOf(run: () => Promise<unknown>): Promise<readonly string[]> {
  const before = simulator.requests.length;
  await run();
  // Cuts off the leading /api/, so /api/meshes becomes meshes. Paths outside it, such as
  // /status/system-status.json, stay whole.
  return simulator.requests.slice(before).map(({ path }) => path.replace(/^.api./, ''));
}

const idsOf = (type: string) => Object.keys(read(['records', type] as readonly string[]) ?? {});

beforeEach(async () => {
  vi.spyOn(console, 'log').mockReturnValue();
  simulator.reset();
  simulator.tables.users.merge('demo', { has_flume: true, has_derovive: true });
  await startApp(simulator);
  // The tests of programs rely on this: after a restart those of front_garden are in the store,
  // those of balcony aren't.
  writeMmkv('common', 'active-device-id', 'front_garden');
});
// Tests that fake the date don't set it back themselves. Left as it is, it would shift what counts
// as fresh in the next one.
afterEach(() => void vi.useRealTimers());

const front = { device_id: 'front_garden' };
const recentRun = { station: 1, start_time: simulator.clock.iso(-60_000), run_time: 1 };

/** The lists that the cloud gives, and what makes a record belong to each. */
const lists = [
  ['meshes', {}, () => fetch('meshes')],
  ['network_topologies', {}, () => fetch('network_topologies')],
  ['sprinkler_timer_programs', front, () => fetch('sprinkler_timer_programs', 'front_garden')],
  ['landscape_descriptions', front, () => fetch('landscape_descriptions', 'front_garden')],
  ['device_authorizations', front, () => fetch('device_authorizations', 'front_garden')],
  ['derovive_locations', {}, () => fetch('derovive_locations')],
  ['derovive_configs', {}, () => fetch('derovive_configs', 'demo')],
  ['watering_events', { ...front, irrigation: [recentRun] }, () => fetch('watering_events', 'front_garden')],
  ['flume_locations', {}, () => fetch('flume_locations', 'demo')],
  ['devices', { user_id: 'demo' }, () => fetch('devices')],
] as const;

/**
 * What these bring is added to the store, so "old" stays there after the cloud has dropped it. The
 * other lists remove what no longer comes.
 */
const onlyAdded = ['watering_events', 'flume_locations', 'devices'];
/**
 * Records from these lists are absent after a restart, until they are fetched again.
 */
const notLoadedAgain = ['derovive_locations', 'derovive_configs', 'devices'];

describe.each(lists)('%s', (type, fields, ask) => {
  // Gives the record an owner and a uid as well as its id, so one helper serves all the tables.
  // The fields of the list come last and win over these.
  const add = (id: string) => simulator.tables[type].merge(id, { uid: id, user_id: 'demo', ...fields });

  it('follow the cloud, in the store and on the phone', async () => {
    add('old');
    await ask();
    expect(idsOf(type)).toContain('old');
    simulator.tables[type].remove('old');
    add('new');
    await ask();
    const ids = idsOf(type);
    expect(ids.includes('old')).toBe(onlyAdded.includes(type));
    // Any id but "old" will do, be it "new" or one that the simulator had from the start.
    expect(ids.some(id => id !== 'old')).toBe(true);
    await restartApp();
    expect(idsOf(type)).toEqual(notLoadedAgain.includes(type) ? [] : ids);
  });

  // A status of 200 is no proof of an answer: a page or an object in place of the list must count
  // as a failure too, giving undefined and removing nothing.
  it.each([
    ['no network', { fault: 'dropsConnection' }],
    ['a broken cloud', { fault: 'answers', status: 500, body: { errors: 'x' } }],
    ['a page in place of an answer', { fault: 'answers', status: 200, body: '<html>' }],
    ['an answer of another shape', { fault: 'answers', status: 200, body: {} }],
  ] as const)('stay as they are after %s', async (_name, fault) => {
    // There must be something in the store that a failure could take away.
    add('old');
    await ask();
    const before = idsOf(type);
    simulator.faults.add({ path: '/api/*', ...fault });
    expect(await ask()).toBeUndefined();
    expect(idsOf(type)).toEqual(before);
    await restartApp();
    expect(idsOf(type)).toEqual(notLoadedAgain.includes(type) ? [] : before);
  });
});

describe('a second look', () => {
  // Five looks need only three requests: the meshes bring garden_mesh along, and the devices bring
  // garden_hub, so neither is asked for alone.
  async function look() {
    await fetchOnce('meshes');
    await fetchOnce('mesh', 'garden_mesh');
    await fetchOnce('devices', undefined, { minutes: 1 });
    await fetchOnce('device', 'garden_hub');
    await fetchOnce('device_authorizations', 'balcony');
  }
  const devices = 'devices?page=1&per-page=20';
  const authorizations = 'device_authorizations?device_id=balcony';

  it('asks for nothing that is fresh, nor for what the phone kept', async () => {
    // Only the date is faked. Timers must run on, as the requests to the simulator are real.
    vi.useFakeTimers({ toFake: ['Date'] });
    expect(await requestsOf(look)).toEqual(['meshes', devices, authorizations]);
    expect(await requestsOf(look)).toEqual([]);
    await restartApp();
    // The times of the other fetches have outlived the restart along with their records; the list
    // of devices has not.
    expect(await requestsOf(look)).toEqual([devices]);
    // Just over the minute that the devices are given. The others have no such limit and are still
    // fresh at 61 seconds.
    vi.setSystemTime(Date.now() + 61_000);
    expect(await requestsOf(look)).toEqual([devices]);
    // The first fetches are now 61 + 300 = 361 seconds old, which is too old for those without a
    // limit of their own as well.
    vi.setSystemTime(Date.now() + 300_000);
    expect(await requestsOf(look)).toEqual(['meshes', devices, authorizations]);
  });

  it('waits for what somebody else has just asked for, also when they leave before it comes', async () => {
    const visit = new AbortController();
    const ask = (signal?: AbortSignal) => fetchOnce('landscape_descriptions', 'front_garden', { signal });
    const asked = await requestsOf(async () => {
      const [first, second] = await Promise.all([ask(), ask()]);
      expect(second).toEqual(first);
    });
    // Two looks at the same moment share one request, and both get its answer.
    expect(asked).toHaveLength(1);
    // After this, looks at the same moment no longer share: each of the two sends its own request.
    expireFetch('landscape_descriptions', 'front_garden');
    expect(await requestsOf(() => Promise.all([ask(), ask()]))).toHaveLength(2);
    // Forgets all times of fetching, so that the next two looks can share a request again.
    clear('fetch');
    const left = ask(visit.signal);
    const stays = ask();
    // The one who leaves gets undefined, but must not take the answer away from the one who stays,
    // although they asked first.
    visit.abort();
    expect([await left, Object.keys((await stays) ?? {}).length > 0]).toEqual([undefined, true]);
  });

  it('waits for nothing that hangs: its connection may have died while the phone lay in a pocket', async () => {
    simulator.faults.add({ path: '/api/*', fault: 'answersLate', ms: 500, times: 1 });
    const hanging = fetch('landscape_descriptions', 'front_garden');
    // A fault with one time left disappears from the list when it is used, which shows that the
    // request has reached the simulator.
    const isUnderWay = () => simulator.faults.all.every(({ fault }) => fault !== 'answersLate');
    await vi.waitFor(() => expect(isUnderWay()).toBe(true));
    // The clock moves only once the request is out, so that the request appears to be ten seconds
    // old.
    vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + 10_000 });
    const again = fetchOnce('landscape_descriptions', 'front_garden');
    // The second look sends its own request, which is answered at once, while the first answer is
    // held back for 500 ms. Had it waited for the first, "late" would win.
    expect(await Promise.race([hanging.then(() => 'late'), again.then(() => 'soon')])).toBe('soon');
    // Lets the late answer come in here, and not during the next test.
    await hanging;
  });

  it('asks again after a failure, and when the clock was set back', async () => {
    const ask = () => fetchOnce('watering_events', 'balcony');
    await ask();
    simulator.faults.add({ path: '/api/*', fault: 'answers', status: 500, times: 1 });
    // A plain fetch, so that it asks and fails although the data is fresh. The failure must
    // outweigh the success just before it.
    await fetch('watering_events', 'balcony');
    expect(await requestsOf(ask)).toHaveLength(1);
    // A day back, the last fetch lies in the future. Taken as fresh, it would block new requests
    // until the clock caught up.
    vi.useFakeTimers({ toFake: ['Date'], now: Date.now() - 86_400_000 });
    expect(await requestsOf(ask)).toHaveLength(1);
  });
});

describe('a fetch', () => {
  it('asks for nothing while nobody is signed in, but for the state of the cloud', async () => {
    write('common.session', {});
    const asked = await requestsOf(async () => {
      for (const [, , ask] of lists) expect(await ask()).toBeUndefined();
      await fetchOnce('system-status');
    });
    expect(asked).toEqual(['/status/system-status.json']);
    expect(read('common.session.system-status')).toEqual({ status: 'ok' });
    // Unlike the lists, the status doesn't stay after a failure: an old "ok" would say nothing
    // about a cloud that can't be reached.
    simulator.faults.add({ path: '/status/*', fault: 'dropsConnection' });
    await fetch('system-status');
    expect(read('common.session.system-status')).toBeUndefined();
  });

  it.each([
    ['the session ends', () => write('common.session.user_id', 'someone-else')],
    ['its owner leaves', (owner: AbortController) => owner.abort()],
  ])('writes nothing once %s', async (_name, end) => {
    // Puts devices into the store. Without ids given, the fetch of authorizations takes them from
    // there, and would have nothing to ask for.
    await fetch('devices');
    const before = read('records');
    const owner = new AbortController();
    const options = { signal: owner.signal };
    const answers = [
      fetch('user', 'demo', options),
      fetch('meshes', undefined, options),
      fetch('device-authorizations-for-device-ids', undefined, options),
      fetch('device_assets', { device_id: 'front_garden' }, options),
    ];
    // Runs before any answer can have come, as nothing has been awaited since the requests were
    // made.
    end(owner);
    expect(await Promise.all(answers)).toEqual(answers.map(() => undefined));
    // Compares the object itself, so even writing equal records would be noticed.
    expect(read('records')).toBe(before);
    // The fetches that were cut short must not be filed either, or the next look would take them
    // for fresh.
    expect(Object.keys(read('fetch', {}))).toEqual(['devices']);
  });

  it('undoes no save with an answer that was on its way meanwhile', async () => {
    // A second is meant to be long enough for both saves to finish first.
    const late = { method: 'GET', fault: 'answersLate', ms: 1_000, times: 1 } as const;
    simulator.faults.add({ path: '/api/sprinkler_timer_programs', ...late });
    simulator.faults.add({ path: '/api/devices/balcony', ...late });
    const answers = Promise.all([fetch('sprinkler_timer_programs', 'balcony'), fetch('device', 'balcony')]);
    await vi.waitFor(() => expect(simulator.faults.all).toHaveLength(1));
    const [{ record }] = await Promise.all([
      saveProgram({ device_id: 'balcony', name: 'Herbs' }),
      update('device', { id: 'balcony', name: 'Roof' }),
    ]);
    await answers;
    // This program is new, so a late list that lacks it must not remove it as gone from the cloud.
    expect(read(['records', 'sprinkler_timer_programs', record?.id ?? '', 'name'])).toBe('Herbs');
    expect(read(['records', 'devices', 'balcony', 'name'])).toBe('Roof');
  });

  it('undoes none of two saves in a row with answers that they have overtaken', async () => {
    // Leaves only the two faults added below, so the number that remain tells how many were used.
    simulator.faults.clear();
    const late = { path: '/api/devices/balcony', method: 'GET', fault: 'answersLate', ms: 300 } as const;
    // Two faults for one time each, so the list gets shorter with every GET: from 2 to 1, then to
    // 0.
    for (const times of [1, 1]) simulator.faults.add({ ...late, times });
    const answer = fetch('device', 'balcony');
    await vi.waitFor(() => expect(simulator.faults.all).toHaveLength(1));
    await update('device', { id: 'balcony', name: 'Roof' });
    // The second fault is used only when the device is asked for again, after the first save has
    // overtaken the first answer. The next save then overtakes that second answer too.
    await vi.waitFor(() => expect(simulator.faults.all).toHaveLength(0));
    await update('device', { id: 'balcony', name: 'Terrace' });
    await answer;
    expect(read(['records', 'devices', 'balcony', 'name'])).toBe('Terrace');
  });

  // Only an answer that the device is gone, or not for this person, may forget it. A broken cloud
  // says nothing about the device, nor does a dropped connection, for which 0 stands here.
  it.each([
    [404, undefined],
    [403, undefined],
    [500, 'allotment'],
    [0, 'allotment'],
  ])('forgets that a device was used lately only when it is gone: %s', async (status, kept) => {
    await fetch('device', 'allotment');
    writeDeviceLastAccessToDbAndMmkv('allotment');
    const fault = status === 0 ? 'dropsConnection' : 'answers';
    simulator.faults.add({ path: '/api/devices/*', fault, status, body: {} });
    expect(await fetch('device', 'allotment')).toBeUndefined();
    // Reads the state back from the phone, so the entry must have been removed there and not only
    // in the store.
    await restartApp();
    expect(read('records.last-accessed.allotment.id')).toBe(kept);
  });

  it('never replaces a status by an older one', async () => {
    await fetch('device', 'balcony');
    // Later than the status that the cloud has. The list may still bring the name, but must leave
    // this status alone.
    const status = { run_mode: 'off', status_updated_at: simulator.clock.iso(5) } as const;
    write(['records', 'devices', 'balcony', 'status'], status);
    await fetch('devices');
    expect(read(['records', 'devices', 'balcony'])).toMatchObject({ name: 'Balcony', status });
    // Now the cloud has the later status. It lacks a run mode, so the old "off" must go: a status
    // is replaced as a whole and not merged.
    simulator.tables.devices.merge('balcony', { status: { status_updated_at: simulator.clock.iso(9) } });
    await fetch('graph.search-devices');
    expect(read(['records', 'devices', 'balcony', 'status', 'run_mode'])).toBeUndefined();
  });

  it('lets go of what a device no longer has, by whichever list that is told', async () => {
    await fetch('device', 'greenhouse');
    const battery = read(['records', 'devices', 'greenhouse', 'battery']);
    // The cloud tells of the loss with null. The search must then drop mesh_id from the stored
    // device, and leave the battery as the earlier fetch brought it.
    simulator.tables.devices.merge('greenhouse', { mesh_id: null });
    await fetch('graph.search-devices');
    const newest = read(['records', 'devices', 'greenhouse']);
    expect([newest?.mesh_id, newest?.battery]).toEqual([undefined, battery]);
  });

  it('undoes nothing that the device itself has said meanwhile', async () => {
    await fetch('device', 'balcony');
    simulator.faults.add({ path: '/api/devices/balcony', fault: 'answersLate', ms: 100 });
    simulator.tables.devices.merge('balcony', { is_connected: false, name: 'Roof' });
    const late = fetch('device', 'balcony');
    // Comes from the device after the cloud was asked. The late answer may therefore change the
    // name, but neither the mode nor the connection, as a device that speaks is connected.
    handleWebsocketEvent({ payload: { device_id: 'balcony', event: 'change_mode', mode: 'off' } });
    await late;
    const balcony = { name: 'Roof', is_connected: true, status: { run_mode: 'off' } };
    expect(read(['records', 'devices', 'balcony'])).toMatchObject(balcony);
    // Asked after the event, so this time the cloud's word on the connection is the newer one and
    // holds.
    await fetch('device', 'balcony');
    expect(read(['records', 'devices', 'balcony', 'is_connected'])).toBe(false);
  });

  it('takes nothing from one device when it brings the programs of another', async () => {
    // Keeps what stands before the first underscore, so balcony_a counts as balcony. The list then
    // shows how many programs each device has.
    const programs = () => idsOf('sprinkler_timer_programs').map(id => id.split('_')[0]);
    await fetch('sprinkler_timer_programs', 'front_garden');
    await fetch('sprinkler_timer_programs', 'balcony');
    const all = ['front', 'front', 'front', 'front', 'balcony', 'balcony'];
    expect(programs()).toEqual(all);
    // Nothing is asked here, yet the look gives the stored programs and not undefined.
    expect(await fetchOnce('sprinkler_timer_programs', 'balcony')).toHaveProperty('balcony_a');
    simulator.tables.sprinkler_timer_programs.remove('balcony_a');
    await fetch('sprinkler_timer_programs', 'balcony');
    expect(programs()).toEqual(all.slice(0, -1));
    await restartApp();
    // Only the four programs of the active device are loaded at the start.
    expect(programs()).toEqual(all.slice(0, 4));
  });

  it('tells a device without programs from one whose programs are not known', async () => {
    const ask = () => fetch('sprinkler_timer_programs', 'front_garden');
    simulator.tables.sprinkler_timer_programs.removeWhere(() => true);
    const heal = simulator.faults.add({ path: '/api/*', fault: 'dropsConnection' });
    await ask();
    // The store holds no programs in either case. Only a fetch that succeeded can tell "none" from
    // "not known".
    expect(areProgramsKnown('front_garden')).toBe(false);
    heal();
    await ask();
    simulator.faults.add({ path: '/api/*', fault: 'dropsConnection' });
    await ask();
    // A later failure takes nothing back: that the device had no programs is still the last thing
    // known.
    expect(areProgramsKnown('front_garden')).toBe(true);
    await restartApp();
    expect(['front_garden', 'balcony'].map(areProgramsKnown)).toEqual([true, false]);
  });

  it('asks for the groups and people of all devices, and takes each batch in at once', async () => {
    await fetch('devices');
    // The devices name a single group between them, so one request is enough.
    expect(await requestsOf(() => fetch('meshes-for-mesh-ids'))).toEqual(['meshes/garden_mesh']);
    const ids = idsOf('devices');
    const ask = () => fetchOnce('device-authorizations-for-device-ids', { ids });
    const changed = vi.fn();
    const stop = watch('records', changed);
    const heal = simulator.faults.add({ path: '/api/*', fault: 'dropsConnection' });
    // One request for each of the 8 devices. All of them fail, so nothing is filed and the next
    // look asks for all 8 again.
    expect(await requestsOf(ask)).toHaveLength(8);
    heal();
    expect(await requestsOf(ask)).toHaveLength(8);
    stop();
    expect(idsOf('device_authorizations')).toHaveLength(17);
    // Eight answers make one change to the store, so whoever watches the records is told once. The
    // failed round before must not have changed anything.
    expect(changed).toHaveBeenCalledOnce();
    expect(await requestsOf(ask)).toEqual([]);
  });
});

it('brings all devices of a kind, or says that it could not', async () => {
  const sensors = { type: 'flood_sensor' } as const;
  // With the two sensors that are there already this makes 47: pages of 20, 20 and 7.
  for (let number = 0; number < 45; number++) {
    simulator.tables.devices.put({ id: `sensor${number}`, user_id: 'demo', ...sensors });
  }
  // The store changes when the first page has come, and from then on the connection drops, so the
  // second page fails.
  const afterFirstPage = watch('records.devices', () => {
    simulator.faults.add({ path: '/api/devices', fault: 'dropsConnection' });
  });
  const first = fetch('all-devices', sensors);
  // A kind is filed apart from all devices, so fetching the sensors doesn't count as fetching
  // everything.
  expect([isFetching('all-devices', sensors), isFetching('all-devices')]).toEqual([true, false]);
  expect(await first).toBeUndefined();
  expect([isFetching('all-devices', sensors), isFetched('all-devices', sensors)]).toEqual([false, false]);
  // Ends the watch. Otherwise the next page stored would bring the fault back.
  afterFirstPage();
  simulator.faults.clear();
  expect(Object.keys((await fetch('all-devices', sensors)) ?? {})).toHaveLength(47);
  expect([isFetched('all-devices', sensors), isFetched('all-devices')]).toEqual([true, false]);
});

it('has all devices although one of them can’t be read, and comes to an end also with a cloud that knows no pages', async () => {
  const { devices } = simulator.tables;
  // With the 8 devices that are there already this makes 48: pages of 20, 20 and 8.
  for (let number = 0; number < 40; number++) devices.put({ id: `timer${number}`, user_id: 'demo' });
  devices.merge('timer3', {
    name: 5 as unknown as string,
    num_stations: 1e9,
    zones: [null, { station: 1 }] as never,
  });
  // Breaks the fifth device of each page. A full page then has only 19 that can be read, and must
  // still not pass for the last one.
  const spoil = (answer: unknown) => (answer as object[]).map((one, place) => (place === 4 ? null : one));
  const heal = simulator.faults.add({ path: '/api/devices', fault: 'answersNonsense', change: spoil });
  const found = (await fetch('all-devices')) ?? {};
  // One device is lost on each of the three pages.
  expect(Object.keys(found)).toHaveLength(48 - 3);
  expect(found.timer3).toMatchObject({ user_id: 'demo', zones: [{ station: 1 }] });
  // Single fields that can't be read are left out, and so is the null among the zones; the rest of
  // the device stays.
  expect([found.timer3?.name, found.timer3?.num_stations]).toEqual([undefined, undefined]);
  heal();
  const first = devices.all.slice(0, 20);
  // Every page is now the same 20 devices. The second brings nothing new, which must end the loop.
  simulator.faults.add({ path: '/api/devices', fault: 'answersNonsense', change: () => first });
  expect(Object.keys((await fetch('all-devices')) ?? {})).toHaveLength(20);
});

describe('the search for devices', () => {
  const search = async (text: string) =>
    Object.values((await fetch('graph.search-devices', { text })) ?? {}).map(({ name }) => name);

  // The text is trimmed, and case doesn't matter. It is taken literally and not as a pattern:
  // "g.rden" doesn't find garden, and a lone bracket does no harm. A MAC address is found with
  // colons or without.
  it.each([
    ['  GARDEN ', ['Front garden (left)', 'Back garden', 'Garden hub']],
    ['(left)', ['Front garden (left)']],
    ['g.rden', []],
    ['[', []],
    ['0a1b2c000007', ['Cellar']],
    ['0A:1B:2C:00:00:07', ['Cellar']],
    ['kim', ['Pond']],
    ['Kim Park', ['Pond']],
  ])('%s', async (text, names) => {
    const { devices, device_authorizations: access } = simulator.tables;
    devices.merge('front_garden', { name: 'Front garden (left)' });
    devices.put({ id: 'pond', type: 'sprinkler_timer', name: 'Pond', user_id: 'neighbour' });
    // The pond belongs to the neighbour and is only shared with the person. It can thus be found
    // by the name of its owner.
    access.put({ id: 'pond', device_id: 'pond', user_id: 'demo' });
    expect(await search(text)).toEqual(names);
  });

  it('goes on page by page, for each text on its own', async () => {
    const next = async (text: string) =>
      Object.keys((await fetchNextPage('graph.search-devices', { text, 'per-page': 3 })) ?? {}).length;
    // The search for "garden" begins with its own first page, and doesn't move the empty text on.
    expect([await next(''), await next(''), await next('garden')]).toEqual([3, 3, 3]);
    simulator.faults.add({ path: '/api/graph2', fault: 'answers', status: 500, times: 1 });
    // The failed page gives 0 and is asked for again next time. It then brings the last 2 of 8,
    // after 3 and 3.
    expect([await next(''), await next('')]).toEqual([0, 2]);
    expect([await next(''), await next('')]).toEqual([0, 0]);
    expect(idsOf('devices')).toHaveLength(8);
    // Page 4 is empty. Further calls must not count on past it.
    expect(JSON.stringify(simulator.requests.at(-1)?.body)).toContain('"page":4');
  });
});

it('brings photos up to date, and removes those that are gone', async () => {
  const photo = (text: string) => ({ image_data: Buffer.from(text).toString('base64') });
  // Saves through the cloud as another client would, so the app learns of the new photos only by
  // fetching.
  const save = (device: object) =>
    person(simulator, 'demo@tavlo.test').ask('PUT devices/balcony', { device });
  const download = async () => {
    await fetch('device', 'balcony');
    await fetch('device-image', 'balcony');
    await fetch('zone-images', 'balcony');
    // The photo of the device itself comes first, then those of its zones.
    const { 'device-image': own, 'zone-images': zones = {} } =
      read(['records', 'device-images', 'balcony']) ?? {};
    return [own, ...Object.values(zones)].map(image => atob(image?.image_data ?? ''));
  };
  const pictures = async () => (await requestsOf(download)).filter(path => path.startsWith('/assets'));

  await save({ ...photo('box'), zones: [1, 2].map(station => ({ station, ...photo(`zone ${station}`) })) });
  expect(await download()).toEqual(['box', 'zone 1', 'zone 2']);
  expect(await pictures()).toEqual([]);

  // Zone 1 comes without a photo and zone 2 not at all, so both lose theirs, while zone 3 is new.
  await save({ ...photo('new box'), zones: [{ station: 1 }, { station: 3, ...photo('zone 3') }] });
  simulator.faults.add({ path: '/assets/*', fault: 'dropsConnection', times: 1 });
  // The one dropped request was for the new photo of the device. Its old one stays meanwhile, and
  // the next download brings the new one.
  expect(await download()).toEqual(['box', 'zone 3']);
  expect(await download()).toEqual(['new box', 'zone 3']);

  simulator.tables.devices.merge('balcony', { image_url: undefined, zones: [] });
  // The one empty text stands for the device's own photo, which is gone; no zones are left.
  expect(await download()).toEqual(['']);
  await restartApp();
  // The photos must be gone from the phone as well, or the restart would bring them back.
  expect(read('records.device-images')).toBeUndefined();
});

it('a guest finds the valve that is shared with them beside their own, until that ends', async () => {
  const { users, derovive_locations: places, derovive_configs: rules, ...tables } = simulator.tables;
  for (const id of ['demo', 'neighbour']) {
    users.merge(id, { has_derovive: true });
    places.merge(`home_of_${id}`, {
      uid: `home_of_${id}`,
      user_id: id,
      devices: [{ uid: `valve_of_${id}` }],
    });
  }
  const rule = { derovive_device_id: 'valve_of_demo', devices: [{ device_id: 'front_garden' }] };
  // Ties the owner's valve to front_garden, the device through which the guest is given access to
  // it.
  rules.merge('rules', { user_id: 'demo', derovive_device_config: [rule] });
  const access = (control_derovive: boolean) =>
    tables.device_authorizations.merge('front_garden_neighbour', {
      abilities: { control_device: true, control_derovive },
    });
  // The app was started for the owner before the test. From here on it is the guest's.
  await startApp(simulator, 'kim@tavlo.test');
  const valves = async () => {
    // The device and the right to it must be known before the places are asked for, as the shared
    // valve depends on them.
    await Promise.all([fetch('device', 'front_garden'), fetch('device_authorizations', 'front_garden')]);
    await fetch('derovive_locations', 'neighbour');
    return getDeroviveDevices().map(({ uid }) => uid);
  };
  access(true);
  expect(await valves()).toEqual(['valve_of_neighbour', 'valve_of_demo']);
  // As it is asked for while the valve turns.
  await fetch('derovive_locations', 'demo');
  // Fetching the owner's places alone must neither drop the guest's valve nor list the shared one
  // twice.
  expect(getDeroviveDevices()).toHaveLength(2);
  access(false);
  // The valve goes with the right to it, although the right to control the device itself remains.
  expect(await valves()).toEqual(['valve_of_neighbour']);
});
