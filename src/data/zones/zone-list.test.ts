/*
 * Plays through removing, adding and saving the zones of a device against a simulated cloud, and
 * checks that programs and photos follow. Every test starts with the form open on the same device,
 * which has six stations. Removing and adding change only that form; saving sends the device first
 * and then the programs that watered a zone now gone. A planned failure makes the save stop at a
 * question, so such a test holds on to the promise, waits for the question, answers it (true tries
 * again, false gives up) and only then awaits the save.
 */
import {
  addZones,
  editZones,
  getNonActiveZones,
  removeZones,
  saveZoneList,
  stopEditingZones,
  zonesIn,
} from '.';
import { afterAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { clear, read, readDevice, write, writeZoneImageToDbAndMmkv } from '@/db/core';
import { restartApp, startApp } from '@/data/testing/app';
import { decideOnFailedSave } from '@/data/form';
import { fetch } from '@/data/fetch';
import { saveWhereItIs } from '@/data/program';
import { sendWaitingPrograms } from '@/data/program/form';

/**
 * Hoisted code runs before the imports are evaluated, so the simulator is already up when the
 * app's modules load.
 */
const simulator = await vi.hoisted(async () => (await import('@simulator/testing')).startForApp());
afterAll(() => simulator.close());

const front = 'front_garden';
const isEditing = () => read('forms.zone-list.editing?');
const isAsked = () => read('common.modal-stack', []).includes('save-failed');
/**
 * Read from the simulator's tables, so this is what the cloud has, not what the app believes.
 */
const stations = () => simulator.tables.devices.find(front)?.zones?.map(zone => zone.station);
/** The programs as the cloud has them, each with the stations that it waters. */
const programs = () =>
  Object.fromEntries(
    simulator.tables.sprinkler_timer_programs.all
      .filter(({ device_id: id }) => id === front)
      .map(({ id, run_times = [] }) => [
        id.slice(front.length + 1),
        run_times.map(one => one.station).join(''),
      ]),
  );
/**
 * Unlike the stations and programs, photos are looked up in the app's own store.
 */
const photos = () => Object.keys(read(['records', 'device-images', front, 'zone-images'], {}));
/**
 * Reads are left out: a save fetches photos and soil again even when it changes nothing.
 */
const changes = () =>
  simulator.requests.filter(({ method }) => method !== 'GET').map(({ method, path }) => `${method} ${path}`);
/**
 * Refuses once unless told otherwise, so a second try of the same request goes through.
 */
const refuse = (path: string, times = 1) =>
  simulator.faults.add({ path, method: 'PUT', fault: 'answers', status: 422, times });
const remove = (...gone: readonly number[]) => removeZones(gone.map(station => ({ station })));

// The order counts. The form copies the device as the store has it, so it opens after the fetches,
// and a test that changes the device's zones in the cloud before choosing has to fetch and open it
// again. Emptying the requests after the start leaves only those of the test itself.
beforeEach(async () => {
  vi.spyOn(console, 'log').mockReturnValue();
  simulator.reset();
  await startApp(simulator);
  await fetch('device', front);
  await fetch('sprinkler_timer_programs', front);
  await fetch('landscape_descriptions', front);
  const image = { image_data: 'AAAA', image_url: 'kept' };
  for (const station of [1, 2]) writeZoneImageToDbAndMmkv(front, { station, ...image });
  simulator.requests = [];
  write('system.locale-state.locale', 'en_US');
  editZones(front);
});

// Program c watered only 5 and 6, so it disappears altogether instead of staying behind empty.
it('removing zones takes them out of all programs, and what belonged to them goes', async () => {
  remove(2, 5, 6);
  await saveZoneList();
  expect(stations()).toEqual([1, 3, 4]);
  expect(programs()).toEqual({ a: '1', b: '34', saved: '134' });
  expect(photos()).not.toContain('2');
  expect(Object.values(read('records.landscape_descriptions', {}))).toHaveLength(3);
  expect(isEditing()).toBe(false);
});

describe('nothing is half done', () => {
  it('when the app has not heard of the programs yet', async () => {
    write('records.sprinkler_timer_programs', {});
    // Without the records but with their fetch time, the app would take the programs for loaded.
    // Both have to go for it to know nothing of them.
    clear('fetch.sprinkler_timer_programs');
    remove(2);
    await saveZoneList();
    expect(programs().a).toBe('1');
  });

  it('without a word when people have left the page by then', async () => {
    simulator.faults.add({
      path: '/api/devices/*',
      method: 'PUT',
      fault: 'answers',
      status: 500,
      times: 1,
    });
    remove(2);
    const saving = saveZoneList();
    // Leaving doesn't discard a list that is on its way, so the second try still has the removal
    // to send.
    stopEditingZones();
    await vi.waitFor(() => expect(isAsked()).toBe(true));
    decideOnFailedSave(true);
    await saving;
    expect(stations()).toEqual([1, 3, 4, 5, 6]);
  });

  it('by undoing what people change in a program while the others let go of the zone', async () => {
    simulator.faults.add({ path: '/api/sprinkler_timer_programs/*', fault: 'answersLate', ms: 200 });
    remove(1, 3, 5);
    const saving = saveZoneList();
    // Once a has let go of zone 1, the round through the programs is under way. The late answers
    // keep it open long enough for a change to c to fall into it.
    await vi.waitFor(() => expect(programs().a).toBe('2'));
    // Both changes to c have to survive: the budget that was set by hand, and the loss of station
    // 5, which leaves 6 alone.
    const known = read(['records', 'sprinkler_timer_programs', `${front}_c`])!;
    await saveWhereItIs({ ...known, budget: 60 });
    await saving;
    expect(simulator.tables.sprinkler_timer_programs.find(`${front}_c`)).toMatchObject({
      budget: 60,
      run_times: [{ station: 6 }],
    });
  });

  it('after people have left the page and given up', async () => {
    const path = '/api/devices/*';
    simulator.faults.add({ path, method: 'PUT', fault: 'answers', status: 500, times: 1 });
    remove(2);
    const saving = saveZoneList();
    stopEditingZones();
    await vi.waitFor(() => expect(isAsked()).toBe(true));
    expect(read('forms.save-problem'), 'nobody reads that it is safe').toEqual({ kind: 'dropped' });
    decideOnFailedSave(false);
    await saving;
    // As the page was left, the end of the save discards the form although it still differs from
    // the device. Opened again, it shows zone 2, which the cloud never let go.
    editZones(front);
    expect(read('forms.zone-list.data.zones.2')).toBeDefined();
  });

  it('when people come back and choose more while the first choice is on its way', async () => {
    remove(2);
    const saving = saveZoneList();
    stopEditingZones();
    editZones(front);
    // This choice is made after the first list went out, so the first save takes only zone 2 away.
    // Zone 3 waits in the form for the next one.
    remove(3);
    await saving;
    expect(stations()).toEqual([1, 3, 4, 5, 6]);
    await saveZoneList();
    expect([isEditing(), stations()]).toEqual([false, [1, 4, 5, 6]]);
  });

  it('by putting another program out of its place', async () => {
    // Merged straight into the cloud's table and not fetched, so the app doesn't know of this
    // place when it saves the programs.
    simulator.tables.sprinkler_timer_programs.merge(`${front}_b`, { program: 'a' });
    remove(2);
    await saveZoneList();
    expect(simulator.tables.sprinkler_timer_programs.find(`${front}_b`)?.program).toBe('a');
  });

  it('when the cloud refuses the zones', async () => {
    refuse('/api/devices/*');
    remove(2);
    const saved = saveZoneList();
    await vi.waitUntil(isAsked);
    // The device goes first, and its refusal ends the save before programs or photos are touched:
    // all six zones, both stations of a and both photos are still there.
    expect([stations()?.length, programs().a, photos(), isEditing()]).toEqual([6, '12', ['1', '2'], true]);
    decideOnFailedSave(true);
    await saved;
    expect([stations(), programs().a, isEditing()]).toEqual([[1, 3, 4, 5, 6], '1', false]);
  });

  it('when the cloud refuses a program: only what is left is sent again', async () => {
    refuse('/api/sprinkler_timer_programs/*');
    remove(2);
    const saved = saveZoneList();
    await vi.waitUntil(isAsked);
    decideOnFailedSave(false);
    await saved;
    // Here the device was saved, so five zones are left, but a still waters 1 and 2. The form
    // stays open for another try.
    expect([stations()?.length, programs().a, isEditing()]).toEqual([5, '12', true]);
    simulator.requests = [];
    await saveZoneList();
    expect(programs()).toMatchObject({ a: '1', saved: '13456' });
    // The device already has the chosen zones, so the second save skips it and goes on with the
    // programs.
    expect(changes().filter(change => change.includes('devices'))).toEqual([]);
    expect(isEditing()).toBe(false);
  });
});

/** A program that was made with the timer's buttons may water a station that has no zone in the app. */
it('a program keeps the stations that never had a zone here', async () => {
  const { zones = [] } = readDevice(front);
  // Stations 3 and 4 lose their zones before the form opens. They are therefore not among those
  // that the save finds gone, and b keeps both.
  simulator.tables.devices.merge(front, { zones: zones.filter(({ station }) => ![3, 4].includes(station)) });
  await fetch('device', front);
  editZones(front);
  remove(2);
  await saveZoneList();
  expect([stations(), programs()]).toEqual([[1, 5, 6], { a: '1', b: '34', c: '56', saved: '13456' }]);
});

it('a program keeps a zone that somebody else has added again meanwhile', async () => {
  const { zones } = readDevice(front);
  refuse('/api/sprinkler_timer_programs/*');
  remove(2);
  const saved = saveZoneList();
  await vi.waitUntil(isAsked);
  // Between the refusal and the second try the cloud's device gets zone 2 back, though the app
  // last saved it without. Letting go of it now would leave a zone that is there unwatered.
  simulator.tables.devices.merge(front, { zones });
  decideOnFailedSave(true);
  await saved;
  expect(programs()).toMatchObject({ a: '12', saved: '123456' });
});

// Station numbers count per device: station 2 of the other one is a different valve and keeps its
// 7 minutes. The program itself stays, since it still waters something.
it('a program that waters another device too stays without the zone', async () => {
  const group_run_times = [
    { device_id: front, run_times: [{ station: 2, run_time: 5 }] },
    { device_id: 'back_garden', run_times: [{ station: 2, run_time: 7 }] },
  ];
  simulator.tables.sprinkler_timer_programs.merge(`${front}_a`, {
    run_times: [{ station: 2, run_time: 5 }],
    group_run_times,
  });
  await fetch('sprinkler_timer_programs', front);
  remove(2);
  await saveZoneList();
  expect(simulator.tables.sprinkler_timer_programs.find(`${front}_a`)).toMatchObject({
    run_times: [],
    group_run_times: [{ device_id: front, run_times: [] }, group_run_times[1]],
  });
});

// Station 4 has no zone, yet b must not live on for its sake once the last zone is gone. Only c
// remains, with no stations here, because it also waters another device.
it('without any zone there is no program left, also none for stations that never had one', async () => {
  const { zones = [] } = readDevice(front);
  simulator.tables.devices.merge(front, { zones: zones.filter(({ station }) => station !== 4) });
  const elsewhere = { device_id: 'back_garden', run_times: [{ station: 2, run_time: 7 }] };
  simulator.tables.sprinkler_timer_programs.merge(`${front}_c`, { group_run_times: [elsewhere] });
  await fetch('device', front);
  editZones(front);
  remove(1, 2, 3, 5, 6);
  await saveZoneList();
  expect([stations(), programs(), photos()]).toEqual([[], { c: '' }, []]);
  expect(simulator.tables.sprinkler_timer_programs.find(`${front}_c`)?.group_run_times).toContainEqual(
    elsewhere,
  );
});

describe('programs that could not be saved as a zone was removed', () => {
  beforeEach(async () => {
    refuse('/api/sprinkler_timer_programs/*');
    remove(2);
    const saved = saveZoneList();
    await vi.waitUntil(isAsked);
    decideOnFailedSave(false);
    await saved;
    stopEditingZones();
    // With the form cleared and the app restarted, only what was noted outside the form can still
    // tell that zone 2 has to leave the programs.
    clear('forms');
    await restartApp();
    expect(programs().a).toBe('12');
  });

  it('let go of it by themselves later, also when the app was closed since', async () => {
    await sendWaitingPrograms();
    expect([programs().a, stations()]).toEqual(['1', [1, 3, 4, 5, 6]]);
  });

  it('water it on where somebody has added it again', async () => {
    const { zones = [] } = simulator.tables.devices.find(front) ?? {};
    // The waiting removal is out of date as soon as the cloud's device has the station again, so a
    // keeps 1 and 2.
    simulator.tables.devices.merge(front, { zones: [...zones, { station: 2, name: 'Roses' }] });
    await sendWaitingPrograms();
    expect(programs().a).toBe('12');
  });
});

it('a zone that was removed and added again begins anew; another phone’s new name stays', async () => {
  remove(3);
  const list = () => zonesIn(read('forms.zone-list.data') ?? { id: front, zones: {} });
  expect(getNonActiveZones(readDevice(front), list()).map(zone => zone.station)).toEqual([3]);
  // Zone 3 comes back newly made, under the same station, before anything was saved. The save thus
  // doesn't count it as gone, and b keeps it, but its old name and soil type are lost.
  addZones(getNonActiveZones(readDevice(front), list()));
  const { zones = [] } = readDevice(front);
  simulator.tables.devices.merge(front, {
    zones: zones.map(zone => (zone.station === 4 ? { ...zone, name: 'Thyme' } : zone)),
  });
  // The new name arrives while the form is open with the old one. Zone 4 was not touched there, so
  // saving must not put the old name back.
  await fetch('device', front);
  await saveZoneList();
  const saved = simulator.tables.devices.find(front)?.zones ?? [];
  // The list is in order of station and counts from 0, so index 2 is station 3.
  expect(saved[2]).toMatchObject({ station: 3, name: 'Zone 3' });
  expect(saved[2]?.soil_type).toBeUndefined();
  expect(saved[3]?.name).toBe('Thyme');
  expect(programs().b).toBe('34');
});

it('saving without a change asks nothing of the cloud', async () => {
  await saveZoneList();
  expect([changes(), isEditing()]).toEqual([[], false]);
});
