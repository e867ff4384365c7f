/*
 * Runs the app's push registration and its handling of pressed messages against a simulated cloud.
 * Navigation, local notifications and permissions are mocked, so a test reads the outcome from the
 * simulator's tables, the app's store and the calls that the mocks recorded. One simulator serves
 * all tests and is reset before each, and the app then starts anew. Faults added to the simulator
 * stand for a bad network, and much of the waiting is for requests that the app sends without
 * awaiting them.
 */
import { afterAll, beforeEach, expect, it, vi } from 'vitest';
import { clear, readActiveDeviceId, write } from '@/db/core';
import {
  clearNotifications,
  setInteractionHandler,
  showLocalNotification,
} from '@/platform/local-notifications';
import { navigate, startOver, topScreen } from '@/lib/navigation';
import { receiveNotifications, registerPns } from './index';
import { restartApp, startApp } from '@/data/testing/app';
import type { MobilePushSubscription } from '@/schema/records';
import { fetch } from '@/data/fetch';
import { isTellingAlarm } from '@/data/flood-sensors/alarm';
import { logOut } from '@/data/session/logout';
import { onAppStateChange } from '@/data/app-state';
import { requestNotifications } from '@/platform/permissions';
import { setLocale } from '@/locales/core';
import { stopDeviceSession } from '@/data/active-device';

/**
 * Hoisted above the imports, so that the simulator runs before any module of the app is loaded.
 */
const simulator = await vi.hoisted(async () => (await import('@simulator/testing')).startForApp());
afterAll(() => simulator.close());

vi.mock('@/lib/navigation');
vi.mock('@/platform/local-notifications');
vi.mock('@/platform/permissions');

const subscriptions = () => simulator.tables.mobile_push_subscriptions.all;
/**
 * Subscriptions are deleted in the background, so the count is tried until it fits.
 */
const left = (count: number) => vi.waitFor(() => expect(subscriptions()).toHaveLength(count));

/** The cloud writes about a device; the answer is how many phones that reached. */
const push = (deviceId = 'cellar') => {
  // An unknown device gives undefined, which fails a test that expects 0 as well as one that
  // expects 1.
  const device = simulator.tables.devices.find(deviceId);
  return device && simulator.pushes.tell(device, { text: 'flood-alarm' });
};

beforeEach(async () => {
  vi.spyOn(console, 'log').mockReturnValue();
  // Forgets calls but keeps implementations. It has to come before the app registers its handler,
  // which press takes from the last recorded call.
  vi.clearAllMocks();
  // Set again each time, because one test makes it answer false and clearing the calls would not
  // undo that.
  vi.mocked(requestNotifications).mockResolvedValue(true);
  simulator.reset();
  await startApp(simulator);
  setLocale('de_DE');
  receiveNotifications();
});

it('leaves one subscription after several launches, and none after a log-out', async () => {
  // The cloud needn't repeat what it was told.
  simulator.faults.add({
    path: '/api/mobile_push_subscriptions',
    fault: 'answersNonsense',
    // Only the id comes back. That suffices, since the app fills the stored record with the fields
    // it sent.
    change: answer => ({ id: (answer as MobilePushSubscription).id }),
  });
  await registerPns();
  await restartApp();
  // The variant changes after the first registrations, so app_key proves that the one left over is
  // a recent one.
  write('system.variant', 'pro');
  await Promise.all([registerPns(), registerPns()]);
  await left(1);
  const token = subscriptions()[0]?.token ?? '';
  expect(subscriptions()).toMatchObject([{ user_id: 'demo', service: 'fcm', app_key: 'tavlo_pro' }]);
  expect(push()).toBe(1);
  await vi.waitFor(() => expect(showLocalNotification).toHaveBeenCalledOnce());

  logOut();
  // Checked without waiting: what is on show goes at once, whether or not the cloud has answered.
  expect(clearNotifications).toHaveBeenCalledOnce();
  await left(0);
  expect(token).not.toBe('');
  expect(JSON.stringify(vi.mocked(console.log).mock.calls)).not.toContain(token);
});

it('shows nothing to whoever has signed out, nor to the next person, though the cloud knew nothing of it', async () => {
  await registerPns();
  simulator.faults.add({ path: '/api/*', fault: 'dropsConnection' });
  logOut();
  // The attempt must have failed before the faults are cleared, or the deletion would get through
  // after all.
  await vi.waitFor(() => expect(simulator.requests.at(-1)).toMatchObject({ method: 'DELETE', status: 0 }));
  simulator.faults.clear();
  await startApp(simulator, 'new@tavlo.test');
  await registerPns();
  expect(subscriptions()).toMatchObject([{ user_id: 'demo' }, { user_id: 'new' }]);
  // The push service hears a moment later that the old address is given up.
  await vi.waitFor(() => expect(push()).toBe(0), { timeout: 30_000 });
  expect(subscriptions()).toMatchObject([{ user_id: 'new' }]);

  // The message now does reach this phone, which is what makes the silence below mean something.
  simulator.tables.devices.merge('cellar', { user_id: 'new' });
  clear('common.session');
  expect(push()).toBe(1);
  // That nothing happens can't be waited for, so the message gets a moment to arrive.
  await new Promise(resolve => setTimeout(resolve, 20));
  expect(showLocalNotification).not.toHaveBeenCalled();
});

it('takes back a subscription that comes about when nobody wants it any more', async () => {
  // The fault is used up by one request. Once it is gone from the list, that request has reached
  // the cloud and its answer is still held back.
  const late = { path: '/api/mobile_push_subscriptions', fault: 'answersLate', ms: 50, times: 1 } as const;
  simulator.faults.add(late);
  const registration = registerPns();
  await vi.waitFor(() => expect(simulator.faults.all).not.toContainEqual(late));
  // Overtakes the first registration, whose answer comes 50 ms late. One of the two subscriptions
  // has to be deleted again.
  await registerPns();
  await registration;
  await left(1);
  expect(push()).toBe(1);

  simulator.faults.add(late);
  void registerPns();
  await vi.waitFor(() => expect(simulator.faults.all).not.toContainEqual(late));
  // The creation is still under way. Its answer comes after the log-out, and the deletion then
  // uses the headers that were made before the request.
  logOut();
  await vi.waitFor(() => expect(simulator.requests.at(-1)?.method).toBe('DELETE'));
  await left(0);
});

it('registers once people are back in the app, when the cloud didn’t hear of the phone at first', async () => {
  simulator.faults.add({ path: '/api/mobile_push_subscriptions', fault: 'dropsConnection', times: 1 });
  await registerPns();
  expect(subscriptions()).toEqual([]);
  // Nothing calls registerPns here: coming back to the app must bring the second try.
  for (const state of ['background', 'active'] as const) onAppStateChange(state);
  await left(1);
  expect(push()).toBe(1);
  await stopDeviceSession();
});

it('registers also when notifications may not show: people can allow them later', async () => {
  vi.mocked(requestNotifications).mockResolvedValue(false);
  await registerPns();
  expect(console.log).toHaveBeenCalledWith(expect.stringContaining('Notification permissions denied'));
  await left(1);
});

/**
 * Passes on what the handler returns, so that a test can await the whole reaction to a press.
 */
const press = (device_id: string) =>
  vi.mocked(setInteractionHandler).mock.lastCall?.[0]({ event: { device_id } });

// Each row gives the device at hand, the screen on top and whether the alarm is still told
// afterwards. With programs.edit on top, cellar becomes the active device but its alarm goes on.
it.each([
  ['lays no alarm over the page of the sensor', 'front_garden', 'flood-sensor', false],
  ['opens that page, also for the sensor at hand,', 'cellar', 'flood-sensor', false],
  [
    'keeps telling of the alarm while people are held back on their way to it,',
    'cellar',
    'programs.edit',
    true,
  ],
])('%s whose message was pressed', async (_what, atHand, screen, isToldStill) => {
  const status = { flood_alarm_status: 'alarm', last_flood_alarm_at: new Date().toISOString() } as const;
  simulator.tables.devices.merge('cellar', { status });
  await Promise.all([fetch('device', 'cellar'), fetch('device', atHand)]);
  write('common.active-device-id', atHand);
  vi.mocked(topScreen).mockReturnValue(screen);
  // Without an alarm to begin with, a false after the press would prove nothing.
  expect(isTellingAlarm()).toBe(true);
  await press('cellar');
  expect([readActiveDeviceId(), isTellingAlarm()]).toEqual(['cellar', isToldStill]);
  // Either way of opening a page will do, but only one page may open.
  expect([vi.mocked(startOver), vi.mocked(navigate)].flatMap(open => open.mock.calls)).toHaveLength(1);
  await stopDeviceSession();
});

it('leaves people with the device that they had when the one of the message is gone', async () => {
  // The app must know the greenhouse before the cloud loses it, so that the press meets a record
  // that is out of date.
  await fetch('devices', { page: 1 });
  write('common.active-device-id', 'back_garden');
  simulator.tables.devices.remove('greenhouse');
  await press('greenhouse');
  expect(readActiveDeviceId()).toBe('back_garden');
  expect(startOver).toHaveBeenLastCalledWith('sprinkler-timer', {
    screen: 'home.core',
    device_id: 'back_garden',
  });
  await stopDeviceSession();
});

it('opens the device of a pressed notification, but none that is somebody else’s', async () => {
  write('common.active-device-id', 'front_garden');
  await press('front_garden');
  simulator.tables.devices.merge('attic', { type: 'flood_sensor', user_id: 'new' });
  await press('attic');
  await press('none');
  expect(readActiveDeviceId()).toBe('front_garden');
  expect(startOver).not.toHaveBeenCalled();

  // Of two presses at once the later one wins, and the page of the first never opens.
  await Promise.all([press('back_garden'), press('cellar')]);
  expect(readActiveDeviceId()).toBe('cellar');
  expect(startOver).toHaveBeenCalledExactlyOnceWith('flood-sensor', { screen: 'home.core' });

  write('common.active-device-id', 'front_garden');
  simulator.faults.add({ path: '/api/*', fault: 'dropsConnection' });
  void press('cellar');
  // One call is from the pair above, the second from this press, which opens the page without a
  // connection.
  await vi.waitFor(() => expect(startOver).toHaveBeenCalledTimes(2));
  expect(readActiveDeviceId()).toBe('cellar');
  await stopDeviceSession();
});
