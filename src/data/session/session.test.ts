/*
 * Runs the login and account actions against a simulated cloud, with navigation mocked so that a
 * change of screen is just a recorded call. A test fills in the form at forms.session.data, starts
 * an action and then compares the store, the phone's storage and what the simulator has received.
 * The setup before each test empties these and fills in a login that works, so a test changes just
 * what its case is about.
 */
import { afterAll, beforeEach, expect, it, vi } from 'vitest';
import { createAccount, doEmailsMatch, enableNotifications, login, stopAsking } from './index';
import { destroyAllMmkvInstances, read, readMmkv, write } from '@/db/core';
import type { UserPreferences } from '@/schema/records';
import { restartApp } from '@/data/testing/app';
import { startOver } from '@/lib/navigation';
import { stopDeviceSession } from '@/data/active-device';

/**
 * Hoisted above the imports, so the simulator is running before the modules under test are loaded.
 */
const simulator = await vi.hoisted(async () => (await import('@simulator/testing')).startForApp());
afterAll(() => simulator.close());

vi.mock('@/lib/navigation');

const sessions = () => simulator.requests.filter(({ path }) => path === '/api/session');

// Storage is emptied before the restart, or the app would come up with the session of the test
// before. Clearing the mocks lets a test count its own calls of startOver.
beforeEach(async () => {
  vi.spyOn(console, 'log').mockReturnValue();
  vi.clearAllMocks();
  simulator.reset();
  destroyAllMmkvInstances();
  await restartApp();
  write('forms.session.data', { email: ' Demo@Tavlo.test ', password: 'green-garden' });
});

it('keeps the session, not the password, and sends one request however often it is pressed', async () => {
  // Both calls start before either has an answer. The expected list has one entry and
  // toMatchObject compares the length of arrays, so a second request would fail here.
  await Promise.all([login(), login()]);
  expect(sessions()).toMatchObject([{ body: { session: { email: 'demo@tavlo.test' } }, status: 200 }]);
  const session = { user_id: 'demo', nebix_api_key: expect.any(String), created_at: expect.any(String) };
  // toEqual takes no extra keys: a password kept beside the session would show up, in memory or in
  // storage.
  expect([read('common.session'), readMmkv('common', 'session')]).toEqual([session, session]);
  expect(read('forms.session.data')).toBeUndefined();
  expect(startOver).toHaveBeenCalledExactlyOnceWith('session.download-data-screen');
  await stopDeviceSession();
});

it.each([
  ['an administrator', 'login-refused', () => simulator.tables.users.merge('demo', { roles: ['admin'] })],
  [
    'anyone through a page that is no answer',
    'cloud-trouble',
    () => simulator.faults.add({ path: '/api/session', fault: 'answers', status: 200, body: {} }),
  ],
  [
    'anyone while the cloud is in trouble',
    'cloud-trouble',
    () => simulator.faults.add({ path: '/api/session', fault: 'answers', status: 500, body: '<p>' }),
  ],
])('does not let in %s', async (_case, problem, prepare) => {
  // Runs inside the test because the reset in beforeEach would undo it.
  prepare();
  await login();
  expect(read('forms.session.state.errors')).toBe(problem);
  expect(read('common.session.user_id')).toBeUndefined();
  expect(startOver).not.toHaveBeenCalled();
});

it('drops the answer for somebody who has left the screen', async () => {
  const asked = login();
  // Nothing is awaited between the two calls, so the answer can't be there yet when the asking
  // stops.
  stopAsking();
  await asked;
  expect([read('common.session.user_id'), read('forms.session.state')]).toEqual([undefined, undefined]);
});

it('tells people that their account is made, wherever they went meanwhile', async () => {
  const email = 'ada@tavlo.test';
  write('forms.session.data', {
    email,
    'email-confirm': email,
    'first-name': 'Ada',
    'last-name': 'Park',
    password: 'roses-for-2',
    'password-confirm': 'roses-for-2',
  });
  const asked = createAccount();
  // Unlike a login, what is done here outlasts leaving the screen: the user exists in the cloud
  // and the form says so, but nobody is signed in.
  stopAsking();
  await asked;
  expect(simulator.tables.users.all.some(user => user.email === email)).toBe(true);
  expect([read('forms.session.done'), read('common.session.user_id')]).toEqual([
    'account-created',
    undefined,
  ]);
  expect(startOver).not.toHaveBeenCalled();
});

it('asks the cloud for nothing while a field is empty', async () => {
  // A password of one space counts as empty.
  write('forms.session.data', { email: 'demo@tavlo.test', password: ' ' });
  await login();
  expect([read('forms.session.state.errors'), sessions()]).toEqual(['incomplete', []]);
});

it('turns on all messages and nothing else', async () => {
  await login();
  const preferences: UserPreferences = {
    units: 'metric',
    user_rating: 4,
    notify_rain_delay: false,
    notify_freeze_delay: true,
  };
  // The rain message starts as off and has to come on. Remembering the wifi is off too but is no
  // message, so a change that turned on every switch would fail.
  write('records.user', { id: 'demo', preferences: { ...preferences, remember_wifi_credentials: false } });
  await enableNotifications();
  expect(simulator.tables.users.find('demo')?.preferences).toMatchObject({
    ...preferences,
    notify_rain_delay: true,
    remember_wifi_credentials: false,
  });
  await stopDeviceSession();
});

// Two empty fields are equal once trimmed, yet don't count as a match.
it.each([
  [undefined, undefined, false],
  [' ', '', false],
  ['Kim@garden.org ', 'kim@garden.org', true],
  ['kim@garden.org', 'kim@garden.com', false],
])('%s and %s name the same address: %s', (email, confirmation, expected) => {
  expect(doEmailsMatch(email, confirmation)).toBe(expected);
});
