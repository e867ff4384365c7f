/*
 * Starts the app over and over: after a log-in, after Android has drawn it anew, and without the
 * internet. What these plays rely on is that the pocket outlives a run, so nobody logs in twice.
 */
import { people } from '@simulator/seed/people';
import { test } from '../fixtures';

test('who logs in finds the garden, and again after a restart', async ({ phone }) => {
  await phone.logIn(people.demo.email);
  await phone.until('Lawns');
  phone.start();
  await phone.until('Lawns');
  await phone.until(() => !phone.app.isSplashThere());
});

test('an Android phone that was short of memory draws the app anew', async ({ phone }) => {
  test.skip(phone.platform === 'ios', 'An iPhone ends the whole app.');
  await phone.logIn(people.demo.email);
  await phone.press('Water now', /Zone 3: Roses/);
  phone.app.makeAnew();
  await phone.press('Zones', /Front lawn/);
  await phone.until('Soil moisture');
});

test('without a network people read that, and go on by Bluetooth or once it is back', async ({
  phone,
  simulator,
}) => {
  await phone.logIn(people.demo.email);
  await phone.until('Lawns');
  // Cuts what goes through the internet. The radio is reached by a path, not a whole address, so
  // Bluetooth goes on.
  phone.hasInternet = false;
  // The new run takes over the missing internet from the phone's own network, so it starts offline
  // too.
  phone.start();
  await phone.press('Connect with Bluetooth');
  await phone.until('Lawns');
  await phone.until(() => simulator.radios.isTaken(simulator.device('front_garden')));
  phone.start();
  await phone.until('Check your internet connection');
  phone.hasInternet = true;
  await phone.press('Try again');
  await phone.until('Lawns');
});
