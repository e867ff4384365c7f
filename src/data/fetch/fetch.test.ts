import { afterAll, beforeEach, describe, expect, it, vi } from 'vitest';
import * as db from '@/db/core';
import { fetch, fetchNextPage, fetchOnce } from '@/data/fetch';

const simulator = await vi.hoisted(async () => {
  const { startSimulator } = await import('@simulator/start');
  const started = await startSimulator({ clock: { speed: 0 } });
  process.env.EXPO_PUBLIC_SIMULATOR_URL = started.url;
  return started;
});
afterAll(() => simulator.close());

const asked = () => simulator.requests.map(({ method, path }) => `${method} ${path.replace('/api/', '')}`);

function signIn(): void {
  const { user_id, nebix_api_key } = simulator.accounts.signIn('demo@tavlo.test', 'green-garden');
  db.writeSessionToDbAndMmkv({ user_id, nebix_api_key });
}

const restart = () => db.init('dev');

beforeEach(async () => {
  vi.spyOn(console, 'log').mockReturnValue();
  simulator.reset();
  db.destroyAllMmkvInstances();
  await restart();
  signIn();
  db.writeMmkv('common', 'active-device-id', 'front_garden');
});

const front = { device_id: 'front_garden' };
const run = { station: 1, start_time: simulator.clock.iso(-60_000), run_time: 1 };
const derovive = { id: 'old', uid: 'old', user_id: 'demo' };

describe('a record that the cloud no longer has', () => {
  it.each([
    ['meshes', {}, () => fetch('meshes'), false],
    ['meshes', {}, () => fetch('meshes', { user_id: 'demo' }), true],
    ['network_topologies', {}, () => fetch('network_topologies'), false],
    ['sprinkler_timer_programs', front, () => fetch('sprinkler_timer_programs', 'front_garden'), false],
    ['landscape_descriptions', front, () => fetch('landscape_descriptions', 'front_garden'), false],
    ['device_authorizations', front, () => fetch('device_authorizations', 'front_garden'), false],
    [
      'watering_events',
      { ...front, irrigation: [run] },
      () => fetch('watering_events', 'front_garden'),
      true,
    ],
    ['flume_locations', {}, () => fetch('flume_locations', 'demo'), true],
    ['derovive_locations', derovive, () => fetch('derovive_locations'), false],
    ['derovive_configs', derovive, () => fetch('derovive_configs', 'demo'), false],
  ] as const)('of %s', async (type, fields, ask, stays) => {
    simulator.tables.users.merge('demo', { has_flume: true, has_derovive: true });
    const table = simulator.tables[type];
    const ids = () => Object.keys(db.read(['records', type], {}));
    table.merge('old', { user_id: 'demo', ...fields });
    await ask();
    expect(ids()).toContain('old');
    table.remove('old');
    await ask();
    expect(ids().includes('old')).toBe(stays);
    const kept = ids();
    await restart();
    console.info(type, kept, ids());
  });
});
