/*
 * Runs the app against a simulated cloud, makes saves fail, and checks what is sent, dropped or
 * asked about afterwards. The usual path is an edit written into a form's store, a fault, a save
 * that waits for the `save-failed` question, an answer to it, and often a restart. The tests share
 * one simulator and one store, so they depend on the reset before each of them. Results are read
 * mainly from the simulator's own table, since that is what the cloud ends up with.
 */
import { afterAll, beforeEach, expect, it, vi } from 'vitest';
import { clear, read, readDevice, readMmkv, write, writeMmkv } from '@/db/core';
import { decideOnFailedSave, saveAllEdits } from './index';
import { openRestrictions, restrictionsForm } from '@/data/smart-watering/restrictions';
import { restartApp, startApp } from '@/data/testing/app';
import { setSmartWatering, zoneForm } from '@/data/landscape';
import { deviceDetailForm } from '@/data/device-form';
import { fetch } from '@/data/fetch';
import { storedZone } from '@/data/landscape/save-zone';

/**
 * Hoisted above the static imports, so the simulator runs before any app module loads. That is
 * also why it is imported dynamically here.
 */
const simulator = await vi.hoisted(async () => (await import('@simulator/testing')).startForApp());
afterAll(() => simulator.close());

const id = 'front_garden';
const inCloud = () => simulator.tables.devices.find(id)?.name;
const isAsked = () => read('common.modal-stack', []).includes('save-failed');

beforeEach(async () => {
  vi.spyOn(console, 'log').mockReturnValue();
  simulator.reset();
  await startApp(simulator);
  await fetch('device', id);
});

/** Somebody renames their timer, which the cloud doesn't take, and puts that off. */
async function renameInVain(fault: { fault: 'dropsConnection' } | { fault: 'answers'; status: number }) {
  deviceDetailForm.open(readDevice(id));
  write('forms.device-detail.data.name', 'Meadow');
  const heal = simulator.faults.add({ path: '/api/devices/*', method: 'PUT', ...fault });
  // Not awaited yet: the question has to be answered in between.
  const saved = deviceDetailForm.save();
  await vi.waitUntil(isAsked, 20_000);
  decideOnFailedSave(false);
  await saved;
  heal();
}

async function startAgain(): Promise<void> {
  // Drops the copies in memory, so edits can only come back from what the phone has kept.
  clear('forms');
  await restartApp();
  await fetch('device', id);
  // Not awaited, because a test may first have to answer a question that this raises.
  void deviceDetailForm.resume();
}

it('forgets what others have overruled, also when they take their word back', async () => {
  await renameInVain({ fault: 'dropsConnection' });
  // The wish is 'Meadow' over 'Front garden'. 'Theirs' overrules it in the first round. In the
  // second the cloud equals the wish's original again, so a wish still kept would look
  // unchallenged and 'Meadow' would be sent.
  for (const name of ['Theirs', 'Front garden']) {
    simulator.tables.devices.merge(id, { name });
    await startAgain();
    await saveAllEdits();
    expect(inCloud()).toBe(name);
  }
});

it('sends at no start what the cloud has refused', async () => {
  await renameInVain({ fault: 'answers', status: 422 });
  await startAgain();
  await saveAllEdits();
  expect(inCloud()).toBe('Front garden');
});

it('asks once about what people wanted long ago, not at each start', async () => {
  await renameInVain({ fault: 'dropsConnection' });
  const kept = readMmkv('unsent-edits', 'forms.device-detail', 'map') as Readonly<Record<string, object>>;
  // Zero is the start of the epoch, which makes the wish old and leaves its edits as they were.
  const old = Object.entries(kept).map(([name, edits]) => [name, { ...edits, at: 0 }]);
  writeMmkv('unsent-edits', 'forms.device-detail', Object.fromEntries(old));
  await startAgain();
  await vi.waitUntil(isAsked, 20_000);
  decideOnFailedSave(false);
  await saveAllEdits();
  await startAgain();
  await saveAllEdits();
  expect([isAsked(), inCloud()]).toEqual([false, 'Front garden']);
});

it('takes back what the cloud has got without an answer, also when people try that again', async () => {
  await renameInVain({ fault: 'dropsConnection' });
  // Plays a save that arrived although its answer was lost: the cloud has 'Meadow', the form still
  // takes 'Front garden' as the original.
  simulator.tables.devices.merge(id, { name: 'Meadow' });
  // Now the entry equals the form's original, so comparing just those two would find nothing to
  // send.
  write('forms.device-detail.data.name', 'Front garden');
  simulator.faults.add({ path: '/api/devices/*', method: 'GET', fault: 'dropsConnection', times: 1 });
  const saved = deviceDetailForm.save();
  await vi.waitUntil(isAsked, 20_000);
  decideOnFailedSave(true);
  await saved;
  expect(inCloud()).toBe('Front garden');
});

it('sends nothing later of a switch that people have left as it was', async () => {
  const isSmart = () => simulator.tables.devices.find(id)?.zones?.[0]?.smart_watering_enabled;
  const zones = simulator.tables.devices.find(id)?.zones ?? [];
  simulator.tables.devices.merge(id, {
    zones: zones.map(zone => ({ ...zone, smart_watering_enabled: false })),
  });
  await Promise.all([fetch('device', id), fetch('landscape_descriptions', id)]);
  zoneForm.open(storedZone(id, 1)!);
  // Without a method the fault hits reads as well as writes.
  const heal = simulator.faults.add({ path: '/api/devices/*', fault: 'dropsConnection' });
  const switched = setSmartWatering(true);
  await vi.waitUntil(isAsked, 20_000);
  decideOnFailedSave(false);
  await switched;
  expect(zoneForm.isEdited()).toBe(false);
  heal();
  await zoneForm.resume();
  expect(isSmart()).toBe(false);
});

const byDay = { type: 'days', days: [1, 2] } as const;

it.each([
  [
    'a timer',
    deviceDetailForm,
    () => deviceDetailForm.open(readDevice(id)),
    'device-detail.data.name',
    'Meadow',
  ],
  ['a zone', zoneForm, () => zoneForm.open(storedZone(id, 1)!), 'smart-attributes.data.zone.name', 'Meadow'],
  [
    'the days without water',
    restrictionsForm,
    () => openRestrictions(id),
    'watering-restrictions.data.restricted_frequency',
    byDay,
  ],
] as const)(
  'keeps what waits of %s when an answer gets lost after a start',
  async (_what, form, open, field, value) => {
    simulator.tables.devices.merge(id, { notes: 'Ring twice' });
    await Promise.all([fetch('device', id), fetch('landscape_descriptions', id)]);
    open();
    write(`forms.${field}`, value);
    const heal = simulator.faults.add({ path: '/api/devices/*', method: 'PUT', fault: 'dropsConnection' });
    const saved = form.save();
    await vi.waitUntil(isAsked, 20_000);
    decideOnFailedSave(false);
    await saved;
    heal();
    // Changed while the edit waits. Sending the whole old copy would bring 'Ring twice' back.
    simulator.tables.devices.merge(id, { notes: 'The key is with Kim' });
    clear('forms');
    await restartApp();
    // Fails one read only, so the wish has to outlast the first `resume` for the second to send
    // it.
    simulator.faults.add({ path: '/api/devices/*', method: 'GET', fault: 'dropsConnection', times: 1 });
    await form.resume();
    await fetch('device', id);
    await form.resume();
    const { name, notes, zones, restricted_frequency } = simulator.tables.devices.find(id) ?? {};
    // One check serves all three forms: the value may be in any of these places, and the days are
    // compared by content.
    expect([name, zones?.[0]?.name, restricted_frequency]).toContainEqual(value);
    expect(notes).toBe('The key is with Kim');
  },
);
