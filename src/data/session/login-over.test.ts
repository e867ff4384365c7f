/*
 * Runs the app against a simulated cloud to follow one unsent edit past the end of a login. The
 * setup leaves a new timer name waiting on the phone and the person logged out. Each test then
 * logs somebody in: `login` takes up or drops what waited, depending on the user id, and
 * `loadData` resumes what was taken up.
 */
import { afterAll, afterEach, beforeEach, expect, it, vi } from 'vitest';
import { loadData, login, stopLoading } from './index';
import { read, readDevice, write } from '@/db/core';
import { decideOnFailedSave } from '@/data/form';
import { deviceDetailForm } from '@/data/device-form';
import { fetch } from '@/data/fetch';
import { logInAgain } from './login-over';
import { openStore } from '@/platform/key-value';
import { startApp } from '@/data/testing/app';
import { stopDeviceSession } from '@/data/active-device';

const simulator = await vi.hoisted(async () => (await import('@simulator/testing')).startForApp());
afterAll(() => simulator.close());

vi.mock('@/lib/navigation');

const timer = 'front_garden';
const nameInCloud = () => simulator.tables.devices.find(timer)?.name;

/** Somebody renames their timer while the cloud can't be reached. Then their login runs out. */
beforeEach(async () => {
  vi.spyOn(console, 'log').mockReturnValue();
  simulator.reset();
  await startApp(simulator);
  await fetch('device', timer);
  deviceDetailForm.open(readDevice(timer));
  write('forms.device-detail.data.name', 'Meadow');
  const heal = simulator.faults.add({ path: '*', fault: 'dropsConnection' });
  // Not awaited yet: the save settles only after the dialog about its failure has been answered
  // below.
  const saved = deviceDetailForm.save();
  await vi.waitUntil(() => read('common.modal-stack', []).includes('save-failed'), 20_000);
  decideOnFailedSave(false);
  await saved;
  heal();
  // Has to follow the settled save, because it reads the waiting edits before the log-out empties
  // the stores.
  logInAgain();
});
afterEach(async () => {
  stopLoading();
  await stopDeviceSession();
});

async function logInAs(email: string): Promise<void> {
  write('forms.session.data', { email, password: 'green-garden' });
  await login();
  // Navigation is mocked, so no screen opens that would start the load.
  await loadData();
}

it('saves what they had changed once they are back', async () => {
  await logInAs('demo@tavlo.test');
  await vi.waitFor(() => expect(nameInCloud()).toBe('Meadow'), 5_000);
});

it('neither shows nor sends it for anybody else, and forgets it then', async () => {
  // Kim may control the same timer.
  await logInAs('kim@tavlo.test');
  await fetch('device', timer);
  deviceDetailForm.open(readDevice(timer));
  expect(read('forms.device-detail.data.name')).toBe('Front garden');
  // Would send an edit that still waited, so the unchanged name in the cloud shows that none did.
  await deviceDetailForm.resume();
  const kept = ['unsent-edits', 'edits-of-last-login'].flatMap(name => openStore(name).keys());
  expect([nameInCloud(), kept]).toEqual(['Front garden', []]);
});
