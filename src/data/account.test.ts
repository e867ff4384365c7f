/*
 * Checks profile, password and deletion against a simulated cloud that runs for the whole file.
 * Before each test it is reset and the app is started signed in; the tests then compare what the
 * app's store and the simulator hold.
 */
import { accountForm, changePassword, deleteAccount, writeUserForm } from './account';
import { afterAll, beforeEach, expect, it, vi } from 'vitest';
import { isSignedIn, read, write } from '@/db/core';
import { fetch } from '@/data/fetch';
import { logOut } from './session/logout';
import { startApp } from './testing/app';

/**
 * Hoisted code runs before the imports, so the simulator is up when the app's modules load.
 */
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
  // The cloud's copy changes while the form has an unsaved edit. Filling the form again must bring
  // in the new last name and still keep metric.
  simulator.tables.users.merge('demo', { last_name: 'Brown', has_flume: true });
  await fetch('user', 'demo');
  writeUserForm();
  expect(read('forms.my-tavlo.tavlo-account.data')).toMatchObject({
    last_name: 'Brown',
    preferences: { units: 'metric' },
  });
  await accountForm.save();
  const { method, body } = simulator.requests.at(-1) ?? {};
  // The last name equals the known record, so it isn't sent; has_flume is never picked up by
  // saveProfile.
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

it('is signed out by a deletion that the cloud has done, and by nothing else', async () => {
  const { faults } = simulator;
  const [path, method] = ['/api/users/*', 'DELETE'];
  // None of these is 404 or 401, the two statuses that deleteAccount doesn't turn into an error.
  for (const status of [403, 422, 500, 504]) {
    const heal = faults.add({ path, method, fault: 'answers', status, body: {} });
    await expect(deleteAccount(), `after a ${status}`).rejects.toThrow('is deleted');
    // Takes the fault away, so that the next status is the only one answering.
    heal();
  }
  // A login that has run out tells nothing of the account, whatever was tried before.
  const heal = faults.add({ path, method, fault: 'answers', status: 401 });
  expect([await deleteAccount(), isSignedIn()]).toEqual(['login-over', true]);
  heal();
  expect([await deleteAccount(), isSignedIn()]).toEqual(['deleted', false]);
});

it('lets the next person stay when the deletion of the last one is answered late', async () => {
  // The late answer leaves time to sign out. deleteAccount has read the id before its first wait,
  // so the request still concerns the first person.
  simulator.faults.add({ path: '/api/users/*', method: 'DELETE', fault: 'answersLate', ms: 50 });
  const deletion = deleteAccount();
  logOut();
  await startApp(simulator, 'kim@tavlo.test');
  await deletion;
  // A logOut after the late answer would have hit kim's session.
  expect(isSignedIn()).toBe(true);
});

it('keeps a name that blanks were typed over', async () => {
  await fetch('user', 'demo');
  writeUserForm();
  write('forms.my-tavlo.tavlo-account.data.first_name', '   ');
  write('forms.my-tavlo.tavlo-account.data.last_name', ' Brown ');
  await accountForm.save();
  const { first_name, last_name } = simulator.tables.users.find('demo') ?? {};
  // The blanks fall back to the known Robin, while Brown only loses the blanks around it.
  expect([first_name, last_name]).toEqual(['Robin', 'Brown']);
  expect(read('forms.my-tavlo.tavlo-account.data.first_name')).toBe('Robin');
});
