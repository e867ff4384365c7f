/*
 * Plays people whose phone or answers differ from the usual: those who refuse permissions, who get
 * no notifications, who read Hebrew, or who share the phone with somebody else. The groups set the
 * pocket through `test.use` before the app starts, so its very first questions already meet these
 * answers. The plays then check that the app explains what is missing, and that it keeps nothing
 * of the person before.
 */
import { expect, test } from '../fixtures';
import type { Phone } from '../phone';
import { people } from '@simulator/seed/people';
import { unbox } from '@simulator/devices/boxes';
import { wifi } from '@simulator/wifi/networks';

test.describe('who allows nothing', () => {
  test.use({
    pocket: {
      answers: {
        ACCESS_FINE_LOCATION: 'never_ask_again',
        ACCESS_COARSE_LOCATION: 'never_ask_again',
        BLUETOOTH_SCAN: 'denied',
        BLUETOOTH_CONNECT: 'denied',
        CAMERA: 'never_ask_again',
        POST_NOTIFICATIONS: 'denied',
      },
    },
  });

  // Serves each refusal alike: the explanation has to show first, and its button has to lead to
  // the phone's settings.
  const readsWhatToAllow = async (phone: Phone, text: RegExp) => {
    await phone.until(text);
    await phone.press('Open settings');
    // `splice(0)` empties the list at each look. After ['settings:'] has been seen once, the list
    // is empty, so a second call can't pass on the first visit.
    await phone.until(() => phone.pocket.visited.splice(0).includes('settings:'));
  };

  test('sees the garden all the same, and reads what the camera and Bluetooth need', async ({
    phone,
    simulator,
  }) => {
    unbox(simulator, 'rk42');
    if (phone.platform === 'ios') simulator.faults.add({ phone: true, fault: 'refusesBluetooth' });
    await phone.logIn(people.demo.email);
    await phone.press('Zones', /Front lawn/, 'Change the photo', 'Take a photo');
    await readsWhatToAllow(phone, /Allow the camera/);
    // A restart leaves the camera's explanation behind. The login lives on in the pocket, so the
    // way goes straight to the account.
    phone.start();
    await phone.press('Account', 'Devices', 'Add a device', 'Set up a new device');
    await phone.press('Outdoor timer', 'Yes, it’s on');
    await readsWhatToAllow(phone, phone.platform === 'ios' ? /Turn on Bluetooth/ : /needs your location/);
    expect(phone.pocket.shown.size).toBe(0);
  });

  test('reads that the phone shows no notifications, however they are set in the app', async ({ phone }) => {
    await phone.logIn(people.demo.email);
    await phone.press('Account', 'Notifications', 'Send me notifications');
    await readsWhatToAllow(phone, /Your phone doesn’t show our notifications/);
  });
});

test.describe('whose phone shows no notifications', () => {
  test.use({ pocket: { answers: { POST_NOTIFICATIONS: 'denied' } } });

  test('reads after the set-up of a flood sensor that no alarm will come', async ({ phone, simulator }) => {
    // This runs before the unboxing, so the devices that are already there fall out of reach while
    // the two new ones stay within it.
    for (const { mac } of simulator.devices) simulator.faults.add({ device: mac, fault: 'outOfReach' });
    for (const model of ['tl1', 'wd1'] as const) unbox(simulator, model);
    const { preferences } = simulator.tables.users.all.find(({ id }) => id === 'new') ?? {};
    // The old preferences are spread in first, so that the new object differs in
    // `push_notifications` alone. The app wants notifications here while the phone refuses them,
    // which is the clash this play needs.
    simulator.tables.users.merge('new', { preferences: { ...preferences, push_notifications: true } });
    await phone.logIn(people.new.email);
    await phone.press('Set up a new device', 'Flood sensors', 'Next', 'Choose from a list');
    // Both sensors must be listed, in this order and with no line break between them, as a dot
    // doesn't match one.
    await phone.until(/5E:00:01.*5E:00:02/);
    await phone.press('Next');
    await phone.until('Which Wi-Fi should it use?');
    await phone.type('Password', wifi.home.password);
    await phone.press('Connect');
    // 'Next' is on many pages, so the page's own words have to show first; otherwise the press
    // could hit the page before.
    const goOn = async (from: string) => {
      await phone.until(from);
      await phone.press('Next');
    };
    await goOn('What do you want to call it?');
    await phone.type('Postal code', '93101');
    await phone.press('Next');
    for (const page of [
      'Now for your sensors',
      'Put each sensor in its place',
      'Your hub hears it clearly',
    ]) {
      await goOn(page);
    }
    await phone.press('Basement', 'Next');
    await goOn('When should it warn you?');
    await phone.until('Turn on notifications, or you won’t get flood alarms.');
    await phone.press('Notifications');
    await phone.until('Your phone doesn’t show our notifications.');
  });
});

test.describe('on a Hebrew phone', () => {
  test.use({ pocket: { locale: 'he-IL' } });

  test('the app speaks Hebrew from its first start', async ({ phone }) => {
    // Nobody has logged in or chosen a language, so the words can come from the phone's locale
    // alone.
    await phone.until('יצירת חשבון');
  });
});

test('the next person on the phone finds nothing of the one before', async ({ phone, simulator }) => {
  await phone.logIn(people.demo.email);
  await phone.press('Account', 'Profile', 'Log out');
  await phone.until('Do you really want to log out?');
  await phone.press('Log out');
  await phone.until('Log in');
  // Looks past the screen into the values of all MMKV stores, where traces would outlast the
  // log-out.
  const kept = [...phone.pocket.stores.values()].flatMap(({ kept: values }) => [...values.values()]);
  expect(kept.join()).not.toMatch(/Front garden|demo@/);
  await phone.logIn(people.new.email);
  await phone.until('Set up a new device');
  expect(phone.text).not.toContain('Front garden');
  // The push subscription has to change hands as well: one row that still belongs to somebody else
  // keeps this waiting.
  await phone.until(() => simulator.tables.mobile_push_subscriptions.all.every(one => one.user_id === 'new'));
});
