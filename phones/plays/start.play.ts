import { people } from '@simulator/seed/people';
import { test } from '../fixtures';

test('who logs in finds the garden, and again after a restart', async ({ phone }) => {
  await phone.logIn(people.demo.email);
  await phone.until('Lawns');
  phone.start();
  await phone.until('Lawns');
});

test('without a network people read that, and go on by Bluetooth or once it is back', async ({
  phone,
  simulator,
}) => {
  await phone.logIn(people.demo.email);
  await phone.until('Lawns');
  phone.hasInternet = false;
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
