/*
 * Checks that edits and photos reach the zone they were made for, even when another zone has been
 * opened since. The tests run the app against a simulated cloud and compare its tables with the
 * form and the local records.
 */
import { afterAll, beforeEach, expect, it, vi } from 'vitest';
import { changeZone, saveZonePhoto } from '.';
import { openZone, smartZonePrefix, zoneForm } from '@/data/landscape';
import { fetch } from '@/data/fetch';
import { read } from '@/db/core';
import { startApp } from '@/data/testing/app';

const simulator = await vi.hoisted(async () => (await import('@simulator/testing')).startForApp());
afterAll(() => simulator.close());

const device_id = 'front_garden';
/**
 * Zones are found by position, so station 1 is at index 0.
 */
const inCloud = (station: number) => simulator.tables.devices.find(device_id)?.zones?.[station - 1];
const photoOf = (station: number) =>
  read(['records', 'device-images', device_id, 'zone-images', String(station), 'image_data']);

/** People go from one zone to the next. */
let visit = new AbortController();
function open(station: number): void {
  // The signal of the visit before ends first, as when people leave that zone.
  visit.abort();
  visit = new AbortController();
  openZone(device_id, station, visit.signal);
}

beforeEach(async () => {
  vi.spyOn(console, 'log').mockReturnValue();
  simulator.reset();
  await startApp(simulator);
  await fetch('device', device_id);
});

it('a photo that comes when people are at the next zone is still that of the first', async () => {
  open(1);
  const before = inCloud(2)?.image_url;
  open(2);
  changeZone({ device_id, station: 2 }, { name: 'Being typed' });
  // The form is about zone 2 by now, so the photo is saved from the stored zone 1 and the name
  // being typed stays unsaved.
  await saveZonePhoto({ device_id, station: 1 }, 'AAAA');
  expect([photoOf(1), photoOf(2)]).toEqual(['AAAA', undefined]);
  expect(inCloud(2)?.image_url).toBe(before);
  expect(read(smartZonePrefix)).toMatchObject({ station: 2, name: 'Being typed' });
  // Saving the form afterwards must not carry the photo along to zone 2.
  await zoneForm.save();
  expect(inCloud(2)).toMatchObject({ name: 'Being typed' });
  expect(photoOf(2)).toBeUndefined();
});

it('a name for another zone than the edited one changes nothing', () => {
  open(2);
  expect(changeZone({ device_id, station: 1 }, { name: 'Late' })).toBe(false);
  expect(read(`${smartZonePrefix}.name`)).toBe(inCloud(2)?.name);
});
