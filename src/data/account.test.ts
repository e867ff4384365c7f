import { accountForm, changePassword, deleteAccount, writeUserForm } from './account';
import { afterAll, beforeEach, expect, it, vi } from 'vitest';
import { isSignedIn, read, write } from '@/db/core';
import { restartApp, startApp } from './testing/app';
import { fetch } from '@/data/fetch';
import { logOut } from './session/logout';

const simulator = await vi.hoisted(async () => (await import('@simulator/testing')).startForApp());
afterAll(() => simulator.close());

beforeEach(async () => {
  vi.spyOn(console, 'log').mockReturnValue();
  simulator.reset();
  await startApp(simulator);
});

it('saves what was edited in the profile, and nothing that the form only shows', async () => {
  await fetch('user', 'demo');
  writeUserForm();
  write('forms.my-tavlo.tavlo-account.data.preferences.units', 'metric');
  simulator.tables.users.merge('demo', { last_name: 'Brown', has_flume: true });
  await fetch('user', 'demo');
  writeUserForm();
  expect(read('forms.my-tavlo.tavlo-account.data')).toMatchObject({
    last_name: 'Brown',
    preferences: { units: 'metric' },
  });
  await accountForm.save();
  const { method, body } = simulator.requests.at(-1) ?? {};
  expect([method, body]).toEqual(['PUT', { user: { id: 'demo', preferences: { units: 'metric' } } }]);
  expect(simulator.tables.users.find('demo')).toMatchObject({
    last_name: 'Brown',
    has_flume: true,
    preferences: { units: 'metric', push_notifications: false },
  });
});

it('tells a refused password from one that holds', async () => {
  expect(await changePassword('short')).toBe(false);
  expect(await changePassword('roses-for-2')).toBe(true);
  expect(() => simulator.accounts.signIn('demo@tavlo.test', 'roses-for-2')).not.toThrow();
});

it('is signed out by a deletion that the cloud has done, also when only the answer got lost', async () => {
  const { faults } = simulator;
  const [path, method] = ['/api/users/*', 'DELETE'];
  for (const status of [401, 403, 422, 500]) {
    const heal = faults.add({ path, method, fault: 'answers', status, body: {} });
    await expect(deleteAccount(), `after a ${status}`).rejects.toThrow('still there');
    heal();
  }
  expect(isSignedIn()).toBe(true);
  const heal = faults.add({ path, method, fault: 'answers', status: 504 });
  await expect(deleteAccount()).rejects.toThrow('still there');
  heal();
  await restartApp();
  faults.add({ path, method, fault: 'answers', status: 401 });
  await deleteAccount();
  expect(isSignedIn()).toBe(false);
});

it('lets the next person stay when the deletion of the last one is answered late', async () => {
  simulator.faults.add({ path: '/api/users/*', method: 'DELETE', fault: 'answersLate', ms: 50 });
  const deletion = deleteAccount();
  logOut();
  await startApp(simulator, 'kim@tavlo.test');
  await deletion;
  expect(isSignedIn()).toBe(true);
});

it('keeps a name that blanks were typed over', async () => {
  await fetch('user', 'demo');
  writeUserForm();
  write('forms.my-tavlo.tavlo-account.data.first_name', '   ');
  write('forms.my-tavlo.tavlo-account.data.last_name', ' Brown ');
  await accountForm.save();
  const { first_name, last_name } = simulator.tables.users.find('demo') ?? {};
  expect([first_name, last_name]).toEqual(['Robin', 'Brown']);
  expect(read('forms.my-tavlo.tavlo-account.data.first_name')).toBe('Robin');
});
