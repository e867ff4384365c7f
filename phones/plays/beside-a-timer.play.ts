/*
 * Takes the front garden's timer off the cloud before anybody logs in, so that Bluetooth is the
 * way left between app and timer. One play waters and stops, and reads the timer's own state
 * beside the screen, so a changed button alone doesn't pass. The other, skipped on Android, takes
 * Bluetooth from the phone and gives it back while the app is put away.
 */
import { expect, test } from '../fixtures';
import { people } from '@simulator/seed/people';

test('a timer without a cloud waters and stops by Bluetooth, though the app was put away', async ({
  phone,
  simulator,
}) => {
  const timer = simulator.device('front_garden');
  simulator.faults.add({ device: timer.mac, fault: 'offline', ms: 0 });
  // Android still asks about messages when the app wants to ask about Bluetooth.
  phone.pocket.readsForMs = 1_000;
  await phone.logIn(people.demo.email);
  await phone.until(() => simulator.radios.isTaken(timer));
  await phone.press('Water now', /Zone 3: Roses/, 'More zones', /^Water .*minutes/);
  await phone.until(() => timer.state.run !== undefined);
  await phone.until('Manual watering');
  phone.app.putAway();
  phone.app.comeBack();
  await phone.press('Stop');
  await phone.until(() => timer.state.run === undefined);
  await phone.until('Next watering');
  expect(simulator.radios.isTaken(timer)).toBe(true);
});

test('an iPhone whose Bluetooth was off for a while links to the timer again, also with the app put away', async ({
  phone,
  simulator,
}) => {
  test.skip(phone.platform === 'android', 'Its timers rest until people are back.');
  const timer = simulator.device('front_garden');
  simulator.faults.add({ device: timer.mac, fault: 'offline', ms: 0 });
  await phone.logIn(people.demo.email);
  await phone.until('Next watering');
  phone.app.putAway();
  simulator.faults.add({ phone: true, fault: 'bluetoothOff' });
  // The app must notice the loss before Bluetooth returns; otherwise the last wait could pass on
  // the link from before.
  await phone.until('Connecting…');
  simulator.faults.remove({ phone: true, fault: 'bluetoothOff' });
  await phone.until(() => simulator.radios.isTaken(timer));
});
