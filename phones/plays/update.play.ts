import { keepFirmware } from '@simulator/cloud/firmware';
import { people } from '@simulator/seed/people';
import { test } from '../fixtures';

test('a timer gets its update by Bluetooth, though people put the app away in the middle', async ({
  phone,
  simulator,
}) => {
  const timer = simulator.device('Greenhouse');
  const version = Number(timer.state.firmware_version) + 1;
  keepFirmware(simulator.world, timer.state.hardware_version, version);
  await phone.logIn(people.demo.email);
  await phone.until('Front garden');
  await phone.press('Account', 'Devices', /Greenhouse/, /^Update/);
  // An Android app goes on out of sight only because the phone knows of work to wait for, and says so.
  await phone.until(() => phone.app.longTask() !== undefined);
  await phone.until(/Part \d/);
  phone.app.putAway();
  await phone.until(() => Number(timer.state.firmware_version) === version);
  phone.app.comeBack();
  await phone.until('Greenhouse is up to date');
  await phone.until(() => phone.app.longTask() === undefined);
});
