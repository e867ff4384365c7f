/*
 * Sets up new timers the way their buyers would: with a fresh account, through the timer's own
 * Wi-Fi, and with the local network refused. `joinHomeWifi` and `finish` hold the pages that the
 * two successful ways share, and must run in that order after the timer is found. Each helper
 * first waits for words of its page, so nothing is pressed on the page before.
 */
import { expect, test } from '../fixtures';

import type { Phone } from '../phone';
import type { SimulatedDevice } from '@simulator/devices/device';
import { flowing } from '@simulator/devices/watering';
import { people } from '@simulator/seed/people';
import { unbox } from '@simulator/devices/boxes';
import { wifi } from '@simulator/wifi/networks';

async function createAccount(phone: Phone): Promise<void> {
  // The same words are pressed twice in this helper: here they open the form, at the end they send
  // it.
  await phone.press('Create account');
  await phone.type('First name', 'Ada');
  await phone.type('Last name', 'Green');
  for (const field of ['Email', 'Repeat your email']) await phone.type(field, 'ada@tavlo.test');
  for (const field of ['Password', 'Repeat your password']) await phone.type(field, 'green-garden-1');
  await phone.press('Create account');
}

async function joinHomeWifi(phone: Phone): Promise<void> {
  await phone.until('Which Wi-Fi should it use?');
  await phone.type('Password', wifi.home.password);
  await phone.press('Connect');
}

/** From the timer's name to its garden, by the water of the first zone. */
async function finish(phone: Phone, timer: SimulatedDevice): Promise<void> {
  await phone.until('What do you want to call it?');
  await phone.press('Next');
  await phone.type('Postal code', '93101');
  await phone.press('Next');
  await phone.until('Which numbers have a wire?');
  await phone.press('Zone 1', 'Next');
  await phone.until('Does zone 1 work?');
  await phone.press('Test');
  // Looks at the simulated timer, not the screen: water has to flow at station 1 before the
  // countdown counts as real.
  await phone.until(() => flowing(timer.state)?.station === 1);
  // It counts down while people go on.
  await phone.until(/ 0:[1-5]\d /);
  await phone.press('Next');
  await phone.type('Zone 1', 'Roses');
  await phone.press('Next', 'Your own programs', 'See my garden');
  await phone.until('Water now');
}

test('a first timer leads from the first screen to a garden', async ({ phone, simulator }) => {
  // The timer is unboxed before the app looks around, so that it is there to be found.
  const timer = unbox(simulator, 'rk42');
  await createAccount(phone);
  await phone.press('Not now', 'Set up a new device', 'Outdoor timer', 'Yes, it’s on', 'Yes, this is mine');
  await joinHomeWifi(phone);
  await finish(phone, timer);
});

test('a timer without Bluetooth is set up in its own Wi-Fi, however long people read what an iPhone asks', async ({
  phone,
  simulator,
}) => {
  const timer = unbox(simulator, 'rk41g1');
  simulator.faults.add({ phone: true, fault: 'noMobileData' });
  // Each question of the phone stays open for five seconds, so the set-up has to wait for the
  // answer rather than run ahead of it.
  phone.pocket.readsForMs = 5_000;
  await phone.logIn(people.new.email);
  await phone.press('Set up a new device', 'Wi-Fi timer', 'Use the timer’s own Wi-Fi');
  await joinHomeWifi(phone);
  await finish(phone, timer);
  // Once the garden shows, no timer may be left in `ownWifi`: the phone has to be out of the
  // timer's network again.
  expect(simulator.ownWifi.timer).toBeUndefined();
});

test('who doesn’t let the app into the local network is told what to allow', async ({ phone, simulator }) => {
  unbox(simulator, 'rk41g1');
  // `answers` can't be replaced, as it is readonly, but its entries can be filled in. That has to
  // happen before the app asks.
  Object.assign(phone.pocket.answers, { ACCESS_LOCAL_NETWORK: 'never_ask_again', LOCAL_NETWORK: 'denied' });
  await phone.logIn(people.new.email);
  await phone.press('Set up a new device', 'Wi-Fi timer', 'Use the timer’s own Wi-Fi');
  if (phone.platform === 'ios') await phone.press('I’ve joined it');
  // The two platforms explain it in different words, so each is held to its own.
  await phone.until(phone.platform === 'ios' ? 'Local Network' : 'nearby devices');
  await phone.press('Open settings');
  await phone.until(() => phone.pocket.visited.includes('settings:'));
});
