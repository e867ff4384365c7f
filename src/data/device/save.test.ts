/*
 * Checks how `saveDevice` brings a local edit into a cloud record that may have changed in the
 * meantime. Each test begins with a reset simulator and a freshly fetched timer, so the app's
 * stored copy starts out as the cloud has it. Writing to `simulator.tables.devices` then plays
 * another phone, which the stored copy doesn't notice, and the save is made from that outdated
 * copy. The later tests also reach the cloud through Bluetooth events and a noted firmware
 * version.
 */
import { afterAll, afterEach, beforeEach, expect, it, vi } from 'vitest';
import { read, readDevice, write } from '@/db/core';
import type { DeviceRecord } from '@/schema/device';
import { afterOtherSaves } from '@/data/after-other-saves';
import { fetch } from '@/data/fetch';
import { handleEventsVia } from '@/data/events/take-in';
import { noteVersion } from '@/data/firmware/note-version';
import { saveDevice } from '@/data/device';
import { startApp } from '@/data/testing/app';

const simulator = await vi.hoisted(async () => (await import('@simulator/testing')).startForApp());
afterAll(() => simulator.close());
// The simulator is shared by the whole file, so spies on its `merge` must come off again or they
// would change the tests that follow.
afterEach(() => vi.restoreAllMocks());

const path = ['records', 'devices', 'front_garden'] as const;
const stored = () => read(path)!;

beforeEach(async () => {
  vi.spyOn(console, 'log').mockReturnValue();
  simulator.reset();
  await startApp(simulator);
  await fetch('device', 'front_garden');
});

it('saves a device, and keeps a status that is newer than the cloud’s', async () => {
  // Dated a second ahead, so that it is later than any status the cloud can answer with.
  const newer = { run_mode: 'off', status_updated_at: new Date(Date.now() + 1000).toISOString() } as const;
  write([...path, 'status'], newer);
  const { record } = await saveDevice({ ...stored(), name: 'Front yard' });
  expect(record).toMatchObject({ name: 'Front yard', status: newer });
  expect(stored()).toEqual(record);
});

it('brings back no run mode that somebody has changed since', async () => {
  const before = stored();
  // Only the cloud turns 'off'; `before` still carries the old run mode into the save.
  simulator.tables.devices.merge('front_garden', { status: { ...before.status, run_mode: 'off' } });
  await saveDevice({ ...before, name: 'Front yard' });
  expect(simulator.tables.devices.find('front_garden')?.status?.run_mode).toBe('off');
});

it('leaves the record alone when the cloud refuses it', async () => {
  simulator.faults.add({ path: '/api/devices/*', method: 'PUT', fault: 'answers', status: 422 });
  const before = stored();
  // A refusal comes back as `failure` and doesn't reject, so callers have to look at it.
  const { record, failure } = await saveDevice({ ...before, name: 'Front yard' });
  expect([record, failure instanceof Error, stored()]).toEqual([undefined, true, before]);
});

it('keeps what another phone has changed meanwhile, and what another save here still brings', async () => {
  const { devices } = simulator.tables;
  // Copies the zones from the app's own record and changes one station, so each list still holds
  // the old values of the others.
  const paint = (station: number, change: object) =>
    stored().zones?.map(zone => (zone.station === station ? { ...zone, ...change } : zone));
  devices.merge('front_garden', { name: 'Renamed elsewhere', zones: paint(1, { soil_type: 'clay' }) });
  // Both saves start from the same stored record, so neither list knows the other's change or the
  // clay set elsewhere. Zone 1 must end with the name from here and the soil from there.
  await Promise.all([
    saveDevice({ ...stored(), zones: paint(1, { name: 'Big lawn' }) }),
    saveDevice({ ...stored(), zones: paint(2, { soil_type: 'sandy' }) }),
  ]);
  expect(devices.find('front_garden')).toMatchObject({
    name: 'Renamed elsewhere',
    zones: [{ name: 'Big lawn', soil_type: 'clay' }, { soil_type: 'sandy' }, {}, {}, {}, {}],
  });
});

it('brings back what another phone has undone, which sent the whole device as it was a moment before', async () => {
  const { devices } = simulator.tables;
  const paint = (station: number, change: object) =>
    stored().zones?.map(zone => (zone.station === station ? { ...zone, ...change } : zone));
  // Has to be read before the first save: it stands for the outdated copy that the other phone
  // sends back.
  const before = devices.find('front_garden')!;
  const [first, second, ...others] = before.zones!;
  await saveDevice({ ...stored(), zones: paint(1, { name: 'Big lawn' }) });
  // Zone 1 loses 'Big lawn' again here, while 'Ivy' is a real change of the other phone. The next
  // save edits only zone 3, yet has to restore the first and keep the second.
  devices.merge('front_garden', { ...before, zones: [first!, { ...second!, name: 'Ivy' }, ...others] });
  await saveDevice({ ...stored(), zones: paint(3, { name: 'Roses' }) });
  expect(devices.find('front_garden')?.zones?.slice(0, 3)).toMatchObject([
    { name: 'Big lawn' },
    { name: 'Ivy' },
    { name: 'Roses' },
  ]);
});

it('sends a photo once, however soon the next save comes', async () => {
  const { devices } = simulator.tables;
  const lawn = () => devices.find('front_garden')?.zones?.[0];
  const paint = (change: object) =>
    stored().zones?.map(zone => (zone.station === 1 ? { ...zone, ...change } : zone));
  await saveDevice({ ...stored(), zones: paint({ image_data: 'bGF3bg==' }) });
  // Noted between the saves: the second one must leave the photo's address as it is.
  const { image_url } = lawn() ?? {};
  await saveDevice({ ...stored(), zones: paint({ name: 'Big lawn' }) });
  expect(lawn()).toMatchObject({ name: 'Big lawn', image_url });
});

it('leaves in the cloud what this app can’t read, also within the list that it sends', async () => {
  const { devices } = simulator.tables;
  const [first, second, ...others] = devices.find('front_garden')?.zones ?? [];
  // Values of other types than the app reads: a number as text, a list of mixed types, an object
  // in place of a name.
  const newer = {
    ...second,
    num_sprinklers: '4',
    catch_cup_volumes: [1, 'full'],
    soil_type: { top: 'clay' },
  };
  devices.merge('front_garden', { zones: [first, newer, null, ...others] });
  await fetch('device', 'front_garden');
  const zones = stored().zones?.map(zone => (zone.station === 1 ? { ...zone, name: 'Big lawn' } : zone));
  await saveDevice({ ...stored(), zones });
  // Zone 2 must come back exactly as the cloud had it, though only zone 1 was edited; the null
  // entry is dropped from the list.
  expect(devices.find('front_garden')?.zones).toEqual([{ ...first, name: 'Big lawn' }, newer, ...others]);
});

it('brings no zone back that somebody has removed meanwhile', async () => {
  const zones = stored().zones ?? [];
  simulator.tables.devices.merge('front_garden', { zones: zones.slice(0, 5) });
  // The list sent still holds station 6, even with a new name, but an edit to a removed zone must
  // not create it anew.
  await saveDevice({
    ...stored(),
    zones: zones.map(zone => (zone.station === 6 ? { ...zone, name: 'Ivy' } : zone)),
  });
  expect(simulator.tables.devices.find('front_garden')?.zones).toHaveLength(5);
});

const front = 'front_garden';

/** What isn't sent is gone then, but for what the cloud itself notes of a device. */
function takeWhole(): void {
  const { devices } = simulator.tables;
  vi.spyOn(devices, 'merge').mockImplementation((id = '', fields) => {
    // These five fields survive without being sent; any other field that a save leaves out is
    // lost, which makes an incomplete request visible.
    const { user_id, created_at, is_connected, last_connected_at, device_gateway_topic } =
      devices.find(id) ?? {};
    const own = { user_id, created_at, is_connected, last_connected_at, device_gateway_topic };
    return devices.put({ ...own, ...fields, id } as DeviceRecord);
  });
}

// The actions are wrapped in functions because this table is built before `beforeEach` has fetched
// the timer that `readDevice` looks up.
it.each<[string, () => unknown]>([
  ['gives it a new name', () => saveDevice({ ...readDevice(front), name: 'Lawn' })],
  [
    'waters by Bluetooth',
    () =>
      handleEventsVia('ble')({
        mac_address: readDevice(front).mac_address!,
        payload: { event: 'change_mode', mode: 'manual', stations: [{ station: 1, run_time: 5 }] },
      }),
  ],
  ['brings new software by Bluetooth', () => noteVersion(front, '99')],
])('who %s loses nothing else of the timer, should the cloud take it as a whole', async (_what, act) => {
  const inCloud = () => simulator.tables.devices.find(front)!;
  // Taken before the action, as the values that must outlast it.
  const { mac_address, ble_network_key, address, hardware_version } = inCloud();
  takeWhole();
  await act();
  // An empty task queued behind the timer's other saves: once it has run, theirs are done and the
  // cloud can be looked at.
  await afterOtherSaves(front, () => Promise.resolve());
  expect(inCloud()).toMatchObject({ mac_address, ble_network_key, address, hardware_version });
  // The name is only checked for being empty, since the first case changes it on purpose.
  expect([inCloud().name === '', inCloud().zones?.length]).toEqual([false, 6]);
});

it('leaves the cloud’s record alone while a linked timer says each second that it waters: others may rename it', async () => {
  // Without a replacement the spy still calls the real `merge` and merely counts.
  const merge = vi.spyOn(simulator.tables.devices, 'merge');
  const water = async (current_station: number, seconds: number) => {
    for (let second = 0; second < seconds; second += 1) {
      const payload = {
        event: 'watering_in_progress',
        program: 'manual',
        current_station,
        total_run_time_sec: 600,
        time_remaining_sec: 600 - second,
      };
      handleEventsVia('ble')({ mac_address: readDevice(front).mac_address!, payload });
      await afterOtherSaves(front, () => Promise.resolve());
    }
    return merge.mock.calls.length;
  };
  // The counts add up over both calls: nine seconds at station 1 cost one write, and nine at
  // station 2 one more, so 18 events make two writes.
  expect([await water(1, 9), await water(2, 9)]).toEqual([1, 2]);
});
