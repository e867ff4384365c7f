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
