/*
 * Checks that saving a small change doesn't cost a record the parts that this app can't read. Each
 * row of the table seeds one record in the simulated cloud, changes it through the app's own code,
 * and names what may differ afterwards. The test at the end runs the same steps for each row:
 * seed, save, then compare the cloud's record with the seed plus the change. The rows share one
 * simulator, which is reset before each of them.
 */
import type { RecordOf, TableName } from '@simulator/cloud/tables';
import { accountForm, writeUserForm } from '@/data/account';
import { afterAll, beforeEach, expect, it, vi } from 'vitest';
import { openDeroviveConfig, saveConfiguration, toggleDevice } from '@/data/derovive/config';
import { saveEditedZone, storedZone } from '@/data/landscape/save-zone';
import { saveMesh, saveNetworkTopology } from '@/data/networking/save-group';
import { fetch } from '@/data/fetch';
import { saveDevice } from '@/data/device';
import { saveProgram } from '@/data/program/cloud';
import { shareValve } from '@/data/sharing/people';
import { startApp } from './app';
import { write } from '@/db/core';

/**
 * Hoisted code runs before the static imports are evaluated, so the simulator is up by the time
 * the app's modules load.
 */
const simulator = await vi.hoisted(async () => (await import('@simulator/testing')).startForApp());
afterAll(() => simulator.close());

const timer = 'front_garden';
const { signal } = new AbortController();

/** What an app of next year may write, and this one knows nothing of. */
const newer = { next_year: { of: [null, 'anything'] } };

/**
 * Known fields hold values of unexpected types here, next to fields that are unknown altogether.
 * Both kinds have to survive.
 */
const zones = [
  { station: 1, name: 'Lawn', num_sprinklers: '4', ...newer },
  { station: 2, name: 'Beds', catch_cup_volumes: [1, 'full'], soil_type: { top: 'clay' } },
] as const;
const pump = { pump_id: 1, pump_start_delay_sec: 'long' };
/**
 * An entry with a known id but an odd field, one whose id is a number, and one without an id:
 * lists have to keep each of these.
 */
const members = [{ device_id: 'hub', ble_device_id: [1] }, { device_id: 7 }, newer];
const valve = {
  derovive_device_id: 'main_valve',
  devices: [{ device_id: 'cellar', flood_alert: 'always' }, { device_id: 7, flood_alert: true }, newer],
};
/**
 * It has the same devices under another id, so a change meant for `main_valve` that lands here as
 * well shows.
 */
const itsNeighbour = { ...valve, derovive_device_id: 'other_valve' };

beforeEach(async () => {
  vi.spyOn(console, 'log').mockReturnValue();
  // The reset comes before the sign-in, which already talks to the simulator.
  simulator.reset();
  await startApp(simulator);
});

it.each<{
  readonly type: TableName;
  readonly id: string;
  /** The record as the cloud has it, with much that this app can't read. */
  readonly has: object;
  readonly save: () => Promise<unknown>;
  /** What the save changes in it. */
  readonly changed: object;
}>([
  {
    type: 'users',
    id: 'demo',
    has: { roles: ['owner', 5], business_name: 5, preferences: { units: ['liters'], ...newer }, ...newer },
    async save() {
      await fetch('user', 'demo');
      writeUserForm();
      write('forms.my-tavlo.tavlo-account.data.first_name', 'Ann');
      await accountForm.save();
    },
    changed: { first_name: 'Ann' },
  },
  {
    type: 'devices',
    id: timer,
    has: { zones, pumps: [pump, { pump_id: 'second' }, newer], notes: ['a list'], ...newer },
    // Renames the first zone and hands the others on as they were read. In the cloud the pumps
    // must still be three: the first with the added 9, the other two with what they had.
    async save() {
      const device = await fetch('device', timer);
      const [lawn, ...others] = device?.zones ?? [];
      const pumps = device?.pumps?.map(one => ({ ...one, max_run_till_recharge_sec: 9 }));
      await saveDevice({ ...device!, zones: [{ ...lawn!, name: 'Big lawn' }, ...others], pumps });
    },
    changed: {
      zones: [{ ...zones[0], name: 'Big lawn' }, zones[1]],
      pumps: [{ ...pump, max_run_till_recharge_sec: 9 }, { pump_id: 'second' }, newer],
    },
  },
  {
    type: 'sprinkler_timer_programs',
    id: `${timer}_a`,
    has: { run_times: [{ station: 1, run_time: 'long' }, newer], budget: 'all', ...newer },
    async save() {
      const programs = await fetch('sprinkler_timer_programs', timer);
      await saveProgram({ ...programs![`${timer}_a`]!, name: 'Big lawn' });
    },
    changed: { name: 'Big lawn' },
  },
  {
    type: 'meshes',
    id: 'garden_mesh',
    has: { devices: members, name: 5, ...newer },
    // Adds a member to those that the app could read. The expected list is matched in any order,
    // so where the new one lands doesn't matter.
    async save() {
      const mesh = await fetch('mesh', 'garden_mesh');
      const joined = { device_id: 'balcony', ble_device_id: '3' };
      await saveMesh({ ...mesh!, devices: [...(mesh?.devices ?? []), joined] });
    },
    changed: {
      devices: expect.arrayContaining([...members, { device_id: 'balcony', ble_device_id: '3' }]) as object,
    },
  },
  {
    type: 'network_topologies',
    id: 'garden_network',
    has: { bridge_devices: [{ device_id: 'hub' }, { device_id: 7 }, newer], ...newer },
    // The new list leaves out `hub`, which the app could read, so that entry must go. The entry
    // with the id 7 and the one without an id weren't removed by anybody and must stay, with the
    // timer between them.
    async save() {
      const network = await fetch('network_topology', 'garden_network');
      await saveNetworkTopology({ ...network!, bridge_devices: [{ device_id: timer }] });
    },
    changed: { bridge_devices: [{ device_id: 7 }, { device_id: timer }, newer] },
  },
  {
    type: 'device_authorizations',
    id: `${timer}_neighbour`,
    has: { abilities: { manage_users: 'some', control_device: true, ...newer } },
    // Nothing is fetched beforehand: the save starts from the two ids alone, and must still keep
    // the other abilities while it adds `control_derovive`.
    save: () => shareValve({ id: `${timer}_neighbour`, device_id: timer }, true),
    changed: {
      abilities: { manage_users: 'some', control_device: true, control_derovive: true, ...newer },
    },
  },
  {
    type: 'landscape_descriptions',
    id: 'ground',
    has: { device_id: timer, station: 1, monthly_eto: [1, 'dry'], root_depth: 6, ...newer },
    // `storedZone` is read without waiting, so both fetches have to be over first. Just the root
    // depth changes, from 6 to 9.
    async save() {
      await Promise.all([fetch('device', timer), fetch('landscape_descriptions', timer)]);
      const zone = storedZone(timer, 1)!;
      const ground = { ...zone['landscape-description'], root_depth: 9 };
      await saveEditedZone({ ...zone, 'landscape-description': ground });
    },
    changed: { root_depth: 9 },
  },
  {
    type: 'derovive_configs',
    id: 'rules',
    has: { user_id: 'demo', derovive_device_config: [valve, itsNeighbour, newer], ...newer },
    async save() {
      await openDeroviveConfig('main_valve', signal);
      toggleDevice({ id: timer }, true);
      await saveConfiguration();
    },
    changed: {
      derovive_device_config: [
        { ...valve, devices: expect.arrayContaining([...valve.devices, { device_id: timer }]) as object },
        itsNeighbour,
        newer,
      ],
    },
  },
])('gives $type back to the cloud with what this app can’t read in them', async one => {
  const { type, id, has, save, changed } = one;
  const table = simulator.tables[type] as { merge: (id: string, fields: object) => RecordOf<typeof type> };
  // Without the simulator's other descriptions, `ground` is the one that the app finds for station
  // 1 of the timer.
  if (type === 'landscape_descriptions') simulator.tables[type].removeWhere(() => true);
  if (type === 'derovive_configs') simulator.tables.users.merge('demo', { has_derovive: true });
  table.merge(id, has);
  await save();
  // `changed` replaces whole top-level fields of `has`, so a row has to spell out a changed list
  // in full. `toMatchObject` lets additional fields pass but compares the length of lists, so a
  // dropped entry fails.
  expect(simulator.tables[type].find(id)).toMatchObject({ ...has, ...changed });
});
