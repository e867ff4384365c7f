/*
 * Runs the zone form against a simulated cloud and checks what reaches it. Every test starts with
 * zone 2 of one timer open, edits by writing to the form's paths in the store, and then looks at
 * the PUT requests, the simulator's tables or the store itself. The tests share the simulator, the
 * store and the signal of the current visit, so the setup renews them in a fixed order: start the
 * app, fetch the records, and only then open the zone, which is taken up at once if its record is
 * known.
 */
import { afterAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { clear, read, write } from '@/db/core';
import {
  currentStation,
  openZone,
  setSmartWatering,
  smartLandscapeDescriptionPrefix,
  smartZonePrefix,
  zoneForm,
} from './index';
import { restartApp, startApp } from '@/data/testing/app';
import { decideOnFailedSave } from '@/data/form';
import { fetch } from '@/data/fetch';

/**
 * Hoisted code runs before the imports, so the simulator is up by the time the app's modules load.
 */
const simulator = await vi.hoisted(async () => (await import('@simulator/testing')).startForApp());
afterAll(() => simulator.close());

const timer = 'front_garden';
const devicePut = `PUT /api/devices/${timer}`;
const soilPut = 'PUT /api/landscape_descriptions';

const inCloud = (station: number) => ({
  zone: simulator.tables.devices.find(timer)?.zones?.find(zone => zone.station === station),
  landscape: simulator.tables.landscape_descriptions.all.find(
    one => one.device_id === timer && one.station === station,
  ),
});

/** What changed something in the cloud, without the ids of what is known of the ground. */
const changes = () =>
  simulator.requests
    .filter(({ method }) => method === 'PUT')
    .map(({ method, path }) => `${method} ${path.replace(/(descriptions)\/\w+/, '$1')}`);

/**
 * With a count of 1 only the first matching PUT gets the 422, and a second try goes through;
 * without a count the refusal goes on.
 */
const refuse = (path: string, times?: number) =>
  simulator.faults.add({ path, method: 'PUT', fault: 'answers', status: 422, times });
const isAsked = () => read('common.modal-stack', []).includes('save-failed');

let visit = new AbortController();

beforeEach(async () => {
  // Ends the visit of the previous test: openZone takes up nothing once its signal is aborted, so
  // a late fetch from there can't open a zone here.
  visit.abort();
  visit = new AbortController();
  vi.spyOn(console, 'log').mockReturnValue();
  simulator.reset();
  await startApp(simulator);
  await Promise.all([fetch('device', timer), fetch('landscape_descriptions', timer)]);
  openZone(timer, 2, visit.signal);
  simulator.requests = [];
});

/**
 * Touches both halves of the form, the zone and its ground, so that one save needs two requests.
 */
const chooseClay = () =>
  write([
    [`${smartZonePrefix}.soil_type`, 'clay'],
    [`${smartLandscapeDescriptionPrefix}.infiltration_rate`, 0.1],
  ]);

it('saves a zone and its ground with one request each, and what is new there stays', async () => {
  const before = inCloud(2);
  // Renamed after the zone was opened: the save must not bring back the device name from that
  // time.
  simulator.tables.devices.merge(timer, { name: 'Renamed elsewhere' });
  await fetch('device', timer);
  chooseClay();
  write(`${smartZonePrefix}.name`, ' Roses ');
  // Two saves at the same time must still end in one request for each half. The list is sorted
  // before it is compared, so either request may go first.
  await Promise.all([zoneForm.save(), zoneForm.save()]);
  expect(changes().toSorted()).toEqual([devicePut, soilPut]);
  expect(inCloud(2)).toEqual({
    zone: { ...before.zone, name: 'Roses', soil_type: 'clay' },
    landscape: { ...before.landscape, infiltration_rate: 0.1, updated_at: expect.any(String) },
  });
  expect(simulator.tables.devices.find(timer)?.name).toBe('Renamed elsewhere');
  expect(zoneForm.isEdited()).toBe(false);
});

it('sends nothing when nothing was changed, or only blanks around the name', async () => {
  await zoneForm.save();
  write(`${smartZonePrefix}.name`, `${read(`${smartZonePrefix}.name`)} `);
  // A figure that is emptied counts as no change: nothing is sent, and after the save the form
  // shows the cloud's value again.
  write(`${smartLandscapeDescriptionPrefix}.root_depth`, undefined);
  await zoneForm.save();
  expect(changes()).toEqual([]);
  expect(read(`${smartLandscapeDescriptionPrefix}.root_depth`)).toBe(inCloud(2).landscape?.root_depth);
});

it.each([
  ['the ground', '/api/landscape_descriptions/*', soilPut],
  ['the zone', '/api/devices/*', devicePut],
])('tries again only with what could not be saved: %s', async (_what, path, again) => {
  refuse(path, 1);
  chooseClay();
  write(`${smartZonePrefix}.image_data`, 'AAAA');
  const saved = zoneForm.save();
  await vi.waitFor(() => expect(isAsked()).toBe(true));
  // One PUT was refused and the other accepted; whatever comes after these two is the second try.
  expect(changes()).toHaveLength(2);
  decideOnFailedSave(true);
  await saved;
  expect(changes().slice(2)).toEqual([again]);
  expect(inCloud(2)).toMatchObject({ zone: { soil_type: 'clay' }, landscape: { infiltration_rate: 0.1 } });
  // The picture is kept on the phone by device and station, next to the address that the cloud's
  // zone has for it.
  expect(read(['records', 'device-images', timer, 'zone-images', '2'])).toEqual({
    station: 2,
    image_data: 'AAAA',
    image_url: inCloud(2).zone?.image_url,
  });
});

it('writes a late answer into no other zone', async () => {
  const third = inCloud(3);
  chooseClay();
  const saved = zoneForm.save();
  // Zone 3 is opened while the save of zone 2 is still under way, so its answer comes when the
  // form already holds another zone.
  openZone(timer, 3, visit.signal);
  await saved;
  expect(currentStation()).toBe(3);
  expect(read(smartZonePrefix)).toEqual(third.zone);
  expect(zoneForm.isEdited()).toBe(false);
  expect(inCloud(2).zone?.soil_type).toBe('clay');
  expect(inCloud(3)).toEqual(third);
});

it('saves what was entered for a zone also when people go on to the next one', async () => {
  chooseClay();
  // Nobody calls save here: openZone does so itself when the form holds unsaved edits of another
  // zone.
  openZone(timer, 3, visit.signal);
  await vi.waitFor(() => expect(inCloud(2)).toMatchObject({ zone: { soil_type: 'clay' } }));
  expect(currentStation()).toBe(3);
});

it('saves what was entered without a network also when the app was closed, and nobody opens the zone again', async () => {
  // Stays in force until heal is called, so every try to send the name fails before that.
  const heal = simulator.faults.add({ path: '/api/devices/*', method: 'PUT', fault: 'dropsConnection' });
  write(`${smartZonePrefix}.name`, 'Meadow');
  const saved = zoneForm.save();
  await vi.waitUntil(isAsked, 20_000);
  decideOnFailedSave(false);
  await saved;
  // Going on to zone 3 and saving there must not bring back the question that was already answered
  // with no.
  openZone(timer, 3, visit.signal);
  await zoneForm.save();
  expect(isAsked(), 'once is enough').toBe(false);
  heal();
  // With the form emptied, the name can't come from what is open on the screen: resume has to find
  // it among what was kept for later.
  clear('forms');
  await restartApp();
  await Promise.all([fetch('device', timer), fetch('landscape_descriptions', timer)]);
  void zoneForm.resume();
  await vi.waitUntil(() => inCloud(2).zone?.name === 'Meadow', 20_000);
});

it('hears what another phone has changed, but for what is being edited here', async () => {
  chooseClay();
  // The name is changed only elsewhere, the soil on both sides. The form takes over 'Herbs' but
  // keeps its own 'clay' against 'sandy'.
  const elsewhere = { name: 'Herbs', soil_type: 'sandy' };
  simulator.tables.devices.merge(timer, {
    zones: simulator.tables.devices
      .find(timer)
      ?.zones?.map(zone => (zone.station === 2 ? { ...zone, ...elsewhere } : zone)),
  });
  // openZone accepts records up to 30 seconds old. A clock that is 60 seconds ahead makes them too
  // old, so it asks the cloud again.
  vi.spyOn(Date, 'now').mockReturnValue(Date.now() + 60_000);
  openZone(timer, 2, visit.signal);
  await vi.waitFor(() => expect(read(smartZonePrefix)).toMatchObject({ name: 'Herbs', soil_type: 'clay' }));
  await zoneForm.save();
  expect(inCloud(2).zone).toMatchObject({ name: 'Herbs', soil_type: 'clay' });
});

it('finds out what the ground is like when the phone does not know it yet', async () => {
  // Without these records there is nothing to compare the entered depth with, so the save can only
  // work out once they have been fetched.
  write('records.landscape_descriptions', undefined);
  openZone(timer, 4, visit.signal);
  write(`${smartLandscapeDescriptionPrefix}.root_depth`, 9);
  await zoneForm.save();
  expect(inCloud(4).landscape?.root_depth).toBe(9);
});

describe('smart watering', () => {
  it('is turned on and off at once', async () => {
    await setSmartWatering(true);
    expect(inCloud(2).zone?.smart_watering_enabled).toBe(true);
    await setSmartWatering(false);
    expect(inCloud(2).zone?.smart_watering_enabled).toBe(false);
    expect(changes()).toEqual([devicePut, devicePut]);
  });

  it('shows as off when it could not be turned on', async () => {
    // Refused every time, so the switch was already written as on when the save fails. Declining
    // another try makes setSmartWatering write back the stored value, here off.
    refuse('/api/devices/*');
    const turned = setSmartWatering(true);
    await vi.waitFor(() => expect(isAsked()).toBe(true));
    decideOnFailedSave(false);
    await turned;
    expect(read(`${smartZonePrefix}.smart_watering_enabled`)).toBe(false);
  });

  it('stays off while the timer lacks something', async () => {
    // The check comes before the switch is written, so a timer that is offline leads to the dialog
    // and to no request.
    write(['records', 'devices', timer, 'is_connected'], false);
    await setSmartWatering(true);
    expect(read('common.modal-stack')).toEqual(['timer-needs-connected']);
    expect(changes()).toEqual([]);
  });
});
