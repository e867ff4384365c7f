/*
 * Runs the app against the simulator to test what it fetches besides device records: help pages,
 * cards and the offer of a test build. Many tests measure by the number of requests, so each one
 * begins with a reset simulator and a newly started app. Faults make the simulator fail or answer
 * in another way.
 */
import { afterAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { fetch, fetchOnce, findHelp } from '@/data/fetch';
import { getForYouParams, getForYouUrl, readForYouCards } from './for-you';
import { read, readMmkv, write } from '@/db/core';
import { restartApp, startApp } from '@/data/testing/app';
import type { DeviceRecord } from '@/schema/device';
import { installAddress } from './test-builds';

/**
 * Hoisted, so that the simulator is up before the imported modules of the app are evaluated.
 */
const simulator = await vi.hoisted(async () => (await import('@simulator/testing')).startForApp());
afterAll(() => simulator.close());

beforeEach(async () => {
  vi.spyOn(console, 'log').mockReturnValue();
  simulator.reset();
  await startApp(simulator);
});

/**
 * Counts whatever reaches the simulator meanwhile, so nothing else may be under way when this is
 * called.
 */
async function filesOf(run: () => Promise<unknown>): Promise<number> {
  const before = simulator.requests.length;
  await run();
  return simulator.requests.length - before;
}

describe('help', () => {
  const ask = () => fetch('help-content', { hw_match: 'rk42' });
  const pages = 7;

  /** The versions are moments, or numbers. */
  const count = (answer: unknown): unknown =>
    JSON.parse(JSON.stringify(answer).replaceAll(/("version":)"[^"]+"/g, '$17'));

  // In the second case every version becomes the number 7: there is only one group, so "$17" means
  // that group followed by a 7.
  it.each([
    ['moment', (answer: unknown) => answer],
    ['number', count],
  ])('is downloaded once, and again where its version, a %s, has changed', async (_kind, change) => {
    simulator.faults.add({ path: '/help/*', fault: 'answersNonsense', change });
    // The first download takes 9 requests, 7 of them for pages. With nothing changed a single one
    // is enough.
    expect(await filesOf(ask)).toBe(2 + pages);
    expect(await ask()).toMatchObject({ id: 'rk42', categories: [{ title: 'Watering' }, {}] });
    expect(await filesOf(ask)).toBe(1);

    const entry = findHelp('rk42');
    const [page] = Object.values(entry?.categories ?? {});
    // Only this page gets another version, so 2 requests are expected below: the index and the
    // page.
    const changed = { ...entry, categories: { [page?.id ?? '']: { ...page, version: 'new' } } };
    simulator.faults.clear();
    simulator.faults.add({
      path: '/help/master.json',
      fault: 'answers',
      status: 200,
      body: { rk42: changed },
    });
    expect(await filesOf(ask)).toBe(2);
  });

  it('is there without the cloud, in English where the language has none', async () => {
    write('system.locale-state', { locale: 'fr_FR' });
    await ask();
    await restartApp();
    write('common.session.user_id', 'demo');
    simulator.faults.add({ path: '/help/*', fault: 'dropsConnection' });
    expect(await ask()).toMatchObject({ id: 'rk42' });
    expect(read(['records', 'help_indexes', 'rk42'])).toMatchObject({ id: 'rk42' });
    expect(readMmkv('help_categories', ['help_categories', 'rk42_pause_for_rain'])).toHaveProperty('items');
  });

  // The first attempt makes 4 requests, one of which fails. The second makes 2, as only the index
  // and the failed page are needed, and the third none, since the fetch is filed by then.
  it('counts as fetched only when all of it came', async () => {
    const askOnce = () => fetchOnce('help-content', { hw_match: 'wd1' });
    simulator.faults.add({ path: '/help/categories/*', fault: 'answers', status: 500, times: 1 });
    expect(await filesOf(askOnce)).toBe(4);
    expect(await filesOf(askOnce)).toBe(2);
    expect(await filesOf(askOnce)).toBe(0);
  });
});

describe('cards for you', () => {
  const timer: DeviceRecord = { id: 'd', type: 'sprinkler_timer', hardware_version: 'RK42-0001' };
  // A postal code is trimmed and escaped, so " K1A/0B1 " becomes K1A%2F0B1, and a blank one
  // becomes "all". The timer goes by RK42, from its hardware version RK42-0001. The flood sensor
  // goes by WD1 and "all", although it has that same hardware version and a postal code.
  it.each<[DeviceRecord | undefined, 'pro' | 'retail' | undefined, string]>([
    [undefined, undefined, 'all?device_id=none&utm_medium=app&utm_source=TLapp'],
    [
      { id: 'd', address: { postal_code: ' ' } },
      'retail',
      'all?device_id=none&utm_medium=app&utm_source=TLapp',
    ],
    [timer, 'pro', 'all?device_id=RK42&utm_medium=app&utm_source=TLProapp'],
    [
      { ...timer, address: { postal_code: ' K1A/0B1 ' } },
      'retail',
      'K1A%2F0B1?device_id=RK42&utm_medium=app&utm_source=TLapp',
    ],
    [
      { ...timer, type: 'flood_sensor', address: { postal_code: '80301' } },
      'retail',
      'all?device_id=WD1&utm_medium=app&utm_source=TLapp',
    ],
  ])('of %j in the edition %s', (device, variant, path) => {
    write('system.variant', variant);
    expect(getForYouUrl(getForYouParams(device))).toBe(`${simulator.url}/for-you/cards/${path}`);
  });

  it('stay when a later fetch fails, and come once a day', async () => {
    const ask = () => fetchOnce('for_you', getForYouParams(timer), { days: 1 });
    expect(await filesOf(ask)).toBe(1);
    expect(await filesOf(ask)).toBe(0);
    expect(readForYouCards(timer)).toHaveLength(2);
    expect(readForYouCards(undefined)).toEqual([]);
    simulator.faults.add({ path: '/for-you/*', fault: 'dropsConnection' });
    // A plain fetch, because fetchOnce would ask for nothing within the day and never meet the
    // fault.
    await fetch('for_you', getForYouParams(timer));
    expect(readForYouCards(timer)).toHaveLength(2);
  });
});

describe('a test build of the app', () => {
  const build = { os: 'Android', environment: 'DEV', name: 'Tavlo', build: '12' };
  const account = { url: `${simulator.url}/apps`, email: 'demo@tavlo.test', password: 'green-garden' };
  const ask = () => fetchOnce('app-update', undefined, { minutes: 10 });

  beforeEach(() => {
    // The app runs build 11 here, so a build must be higher than that to be offered.
    write([
      ['config.update-info', account],
      ['config.app_build_number', 11],
      ['config.credential-hosts', []],
      ['system.os', 'android'],
    ]);
  });

  // The expected id is the place in the list, counted from 0. Builds compare as numbers: "113"
  // beats 14, though as text it would sort before it. An empty object keeps build 12, and "x" is
  // passed over.
  it.each<[string, object[], string | undefined]>([
    ['the newest', [{ build: 14 }, { build: '113' }, { build: 'x' }, {}], '1'],
    ['the later one of two alike', [{}, {}, { build: 5 }], '1'],
    ['none that runs already', [{ build: 11 }], undefined],
    [
      'none for another phone, environment or edition',
      [{ os: 'ios' }, { environment: 'rc' }, { name: 'PROfi' }],
      undefined,
    ],
  ])('that is offered is %s', async (_name, builds, id) => {
    builds.forEach((fields, index) =>
      simulator.tables.app_builds.merge(String(index), { ...build, ...fields }),
    );
    await ask();
    expect(read('records.app-update.id')).toBe(id);
    expect(await filesOf(ask)).toBe(0);
  });

  // The id is escaped, as its slash and ampersand would otherwise change the address: a/1&2
  // becomes a%2F1%262.
  it('is installed from its own address, or on an iPhone by its description', () => {
    const offered = { id: 'a/1&2', url: 'https://apps.example/tavlo.apk' };
    expect(installAddress(offered)).toBe(offered.url);
    write('system.os', 'ios');
    expect(installAddress(offered)).toBe(
      `itms-services://?action=download-manifest&url=${account.url}/manifests/a%2F1%262`,
    );
  });

  // A full look takes 2 requests. When the first one fails the second isn't sent, hence 1, whereas
  // an unusable answer from /apps/apps leaves it at 2. Neither is filed as fetched, so the next
  // look makes 2 again.
  it.each([
    ['fails', '/apps/*', 500, 1],
    ['answers in another way', '/apps/apps', 200, 2],
  ])('stays on offer when the service %s, which is asked again then', async (_how, path, status, asked) => {
    write('records.app-update', { id: 'x' });
    simulator.faults.add({ path, fault: 'answers', status, body: {}, times: 1 });
    expect(await filesOf(ask)).toBe(asked);
    expect(read('records.app-update.id')).toBe('x');
    expect(await filesOf(ask)).toBe(2);
    // Without an address and account to ask with, no request goes out.
    write('config.update-info', undefined);
    expect(await filesOf(() => fetch('app-update'))).toBe(0);
  });
});
