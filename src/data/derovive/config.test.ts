/*
 * Runs the form for a valve's rules against a simulated cloud. The helpers change only the form in
 * the app, while `kept` reads the simulator's own table, so an expectation on it holds only once a
 * save has arrived there. Before each test three devices are linked and saved for the one valve,
 * and the tests go on from that state with faults, restarts or cleared records.
 */
import { afterAll, beforeEach, expect, it, vi } from 'vitest';
import { clear, read, write } from '@/db/core';
import {
  forgetChoice,
  isDeviceLinked,
  openDeroviveConfig,
  rulesForm,
  saveConfiguration,
  switchEvent,
  toggleDevice,
  unlinkDeroviveDevice,
} from './config';
import { getDeroviveDevices, isDeroviveDeviceSetup } from '.';
import { restartApp, startApp } from '@/data/testing/app';
import { decideOnFailedSave } from '@/data/form';
import { fetch } from '@/data/fetch';
import { publishAppState } from '@/lib/app-state';
import { unlinkDeroviveAccount } from './link';

/**
 * Hoisted code runs before the static imports, so the simulator is up when the app's modules load;
 * that is also why it has to import its own helper dynamically.
 */
const simulator = await vi.hoisted(async () => (await import('@simulator/testing')).startForApp());
afterAll(() => simulator.close());

const valve = 'main_valve';
const { signal } = new AbortController();
const open = () => openDeroviveConfig(valve, signal);
const kept = () => simulator.tables.derovive_configs.all[0]?.derovive_device_config?.[0]?.devices;

function link(deviceId: string): void {
  const device = simulator.tables.devices.find(deviceId);
  if (device !== undefined) toggleDevice(device, true);
}

beforeEach(async () => {
  vi.spyOn(console, 'log').mockReturnValue();
  simulator.reset();
  simulator.tables.users.merge('demo', { has_derovive: true });
  await startApp(simulator);
  await open();
  link('cellar');
  link('greenhouse');
  link('balcony');
  await saveConfiguration();
});

it('lets a chosen device shut the water off, and saves the events also when the app is put away', async () => {
  // The order is that of linking, since `toggleDevice` appends. The events come from `newLink`,
  // which is why they differ by device.
  expect(kept()).toEqual([
    { device_id: 'cellar', flood_alert: true },
    { device_id: 'greenhouse', valve_shutoff_failure: true },
    { device_id: 'balcony' },
  ]);
  const visit = new AbortController();
  await openDeroviveConfig(valve, visit.signal);
  // A switched event leaves the list of devices as it was, so `isFit` holds and no
  // `saveConfiguration` is needed.
  switchEvent('balcony', 'off_mode_on_shutoff', true);
  publishAppState('background');
  await vi.waitFor(() => expect(kept()?.at(-1)).toEqual({ device_id: 'balcony', off_mode_on_shutoff: true }));
});

it('forgets with a valve what was chosen for it and never saved', async () => {
  link('laundry');
  await unlinkDeroviveDevice(valve);
  expect(isDeroviveDeviceSetup(valve)).toBe(false);
  await open();
  // The cellar was saved and the laundry only chosen: the first goes with the emptied rules, the
  // second with the discarded form.
  expect(['cellar', 'laundry'].map(isDeviceLinked)).toEqual([false, false]);
  await saveConfiguration();
  expect(kept()).toEqual([]);
});

it('keeps the devices that the phone did not know of when people chose another', async () => {
  await restartApp();
  clear('forms.my-tavlo.derovive-config');
  const heal = simulator.faults.add({
    path: '/api/derovive/*/config*',
    fault: 'answers',
    status: 500,
  });
  await open();
  heal();
  link('laundry');
  // The form was opened on unknown rules, so `shown` has no devices and the choice is the laundry
  // alone. The save fetches the three from the cloud first and lays that one change over them,
  // which makes four.
  expect(await saveConfiguration()).toBe(true);
  expect(kept()?.map(({ device_id }) => device_id)).toEqual(['cellar', 'greenhouse', 'balcony', 'laundry']);
});

it('keeps a device that people took out before they went back', async () => {
  await open();
  const cellar = simulator.tables.devices.find('cellar');
  if (cellar !== undefined) toggleDevice(cellar, false);
  forgetChoice();
  await open();
  await saveConfiguration();
  expect(kept()).toHaveLength(3);
});

it('forgets with the service only the valves that it brought, and no neighbour’s', async () => {
  const theirs = { id: 'theirs', uid: 'theirs', user_id: 'neighbour', devices: [{ uid: 'barn_valve' }] };
  write(['records', 'derovive_locations', 'theirs'], theirs);
  await unlinkDeroviveAccount(signal);
  expect(getDeroviveDevices().map(({ uid }) => uid)).toEqual(['barn_valve']);
});

/** The cloud can't be reached, and people put that off. */
async function saveInVain(): Promise<void> {
  simulator.faults.add({ path: '/api/*', fault: 'dropsConnection' });
  // Not awaited yet: the save settles only after the dialog has been answered below.
  const saved = saveConfiguration();
  await vi.waitUntil(() => read('common.modal-stack', []).includes('save-failed'), 20_000);
  decideOnFailedSave(false);
  await saved;
}

const heal = () => simulator.faults.remove({ path: '/api/*', fault: 'dropsConnection' });

it('keeps an event that was switched without a network, also where the app knows no rules after a start', async () => {
  await open();
  switchEvent('cellar', 'flood_alert', false);
  await saveInVain();
  clear('forms');
  await restartApp();
  heal();
  simulator.faults.add({ path: '/api/derovive/*/config*', fault: 'dropsConnection' });
  // The valve's place tells `ownerOf` whose rules to look for, while the rules themselves stay
  // unknown. `openRules` then starts from the original of the waiting change instead of from empty
  // rules.
  await fetch('derovive_locations');
  await open();
  heal();
  await open();
  await saveConfiguration();
  expect(kept()?.[0]).toEqual({ device_id: 'cellar', flood_alert: false });
});

it('sends by itself the first devices that people have chosen for a valve', async () => {
  for (const { id } of simulator.tables.derovive_configs.all) simulator.tables.derovive_configs.remove(id);
  clear('records.derovive_configs');
  await open();
  link('cellar');
  await saveInVain();
  heal();
  // The cloud has no devices for the valve, so [cellar] against [] isn't fit to go by itself; it
  // goes because a save was already asked for.
  await rulesForm.resume();
  expect(kept()?.map(({ device_id }) => device_id)).toEqual(['cellar']);
});
