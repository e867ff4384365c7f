/*
 * Switches smart watering on and off through the form that saves at once, and compares what the
 * simulated cloud has stored with what the form shows. Several tests let the cloud's record and
 * the phone's copy drift apart first, to see that a save carries no more than the change that was
 * made. Others let the save fail or come late while the form already holds another garden.
 */
import { afterAll, beforeEach, expect, it, vi } from 'vitest';
import { openSmartZones, setSmartStart, setSmartZones } from './zones';
import { read, write } from '@/db/core';
import { decideOnFailedSave } from '@/data/form';
import { fetch } from '@/data/fetch';
import { startApp } from '@/data/testing/app';

const simulator = await vi.hoisted(async () => (await import('@simulator/testing')).startForApp());
afterAll(() => simulator.close());

const id = 'front_garden';
const path = 'forms.programs.smart-watering.data';
const stored = () => simulator.tables.devices.find(id);
/**
 * Stations with smart watering on according to the cloud, not to the phone.
 */
const smart = () => stored()?.zones?.flatMap(zone => (zone.smart_watering_enabled ? [zone.station] : []));
const saves = () => simulator.requests.filter(({ method }) => method === 'PUT').length;

beforeEach(async () => {
  vi.spyOn(console, 'log').mockReturnValue();
  simulator.reset();
  await startApp(simulator);
  // The record has to be there before the form opens: openSmartZones does nothing for a timer that
  // it can't find.
  await fetch('device', id);
  openSmartZones(id);
});

it('looks after a zone from the moment on that people say so, and changes nothing else', async () => {
  const { zones = [], status } = stored() ?? {};
  simulator.tables.devices.merge(id, {
    zones: zones.map(zone => (zone.station === 1 ? { ...zone, name: 'By somebody else' } : zone)),
  });
  await fetch('device', id);
  // This rain delay exists on the phone alone. The save leaves the status out, so the cloud's
  // value is still 0 at the end.
  write(['records', 'devices', id, 'status'], { ...status, rain_delay: 24 });
  openSmartZones(id);
  expect(saves()).toBe(0);
  await setSmartZones([2], true);
  await setSmartStart('04:00');
  expect([smart(), saves(), stored()?.suggested_start_time]).toEqual([[2], 2, '04:00']);
  expect(stored()?.zones?.[0]?.name).toBe('By somebody else');
  expect(stored()?.status?.rain_delay).toBe(0);
  await setSmartStart(null);
  expect(stored()?.suggested_start_time).toBeNull();
});

it('leaves alone what somebody else has just turned on, where the phone knows of no such setting', async () => {
  const zones = (stored()?.zones ?? []).map(zone => ({ ...zone, smart_watering_enabled: undefined }));
  simulator.tables.devices.merge(id, { zones });
  await fetch('device', id);
  openSmartZones(id);
  // The phone isn't told of this. Its form has zone 2 as false, the same as before the edit, so
  // the save passes that zone on without a setting and the cloud keeps its true.
  simulator.tables.devices.merge(id, {
    zones: zones.map(zone => (zone.station === 2 ? { ...zone, smart_watering_enabled: true } : zone)),
  });
  await setSmartZones([1], true);
  expect(smart()).toEqual([1, 2]);
});

it('shows what is, when a change could not be saved', async () => {
  simulator.faults.add({ path: '/api/devices/*', method: 'PUT', fault: 'answers', status: 422 });
  // Not awaited yet: the save stays open until somebody answers the dialog, so awaiting it here
  // would never end.
  const changed = setSmartZones([1, 2], true);
  await vi.waitFor(() => expect(read('common.modal-stack')).toEqual(['save-failed']));
  decideOnFailedSave(false);
  await changed;
  // Giving up puts the form back to what the device record says.
  expect([read(path)?.zones, smart()]).toEqual([expect.objectContaining({ 1: false, 2: false }), []]);
});

it('forgets a change that could not be saved also where people have gone on to another garden', async () => {
  await fetch('device', 'back_garden');
  simulator.faults.add({ path: '/api/devices/*', method: 'PUT', fault: 'answers', status: 500 });
  const changed = setSmartZones([1], true);
  // The form holds the other garden by the time the save fails. The failed change must be dropped
  // without bringing the first garden back on the screen.
  openSmartZones('back_garden');
  await vi.waitFor(() => expect(read('common.modal-stack')).toEqual(['save-failed']));
  decideOnFailedSave(false);
  await changed;
  openSmartZones(id);
  expect(read(path)?.zones[1]).toBe(false);
});

it('turns it off in one garden after another, however slow the cloud is', async () => {
  const ids = [id, 'back_garden', 'allotment'];
  for (const one of ids) {
    const { zones = [] } = simulator.tables.devices.find(one) ?? {};
    const smart = zones.map(zone => ({ ...zone, smart_watering_enabled: true }));
    simulator.tables.devices.merge(one, { zones: smart });
    await fetch('device', one);
  }
  simulator.faults.add({ path: '/api/devices/*', fault: 'answersLate', ms: 100 });
  // Opening a garden and writing its change happen in one go, before the next garden takes over
  // the form. With answers 100 ms late, the saves are still under way by then, and each must reach
  // its own timer.
  await Promise.all(
    ids.map(one => {
      openSmartZones(one);
      return setSmartZones([1], false);
    }),
  );
  const isOn = (one: string) => simulator.tables.devices.find(one)?.zones?.[0]?.smart_watering_enabled;
  expect(ids.map(isOn)).toEqual([false, false, false]);
});

it('says what a timer lacks before it turns smart watering on', async () => {
  // Written after the form was opened; the check reads the device record afresh, so it notices.
  write(['records', 'devices', id, 'is_connected'], false);
  await setSmartZones([1], true);
  expect([read('common.modal-stack')?.[0], saves()]).toEqual(['timer-needs-connected', 0]);
});
