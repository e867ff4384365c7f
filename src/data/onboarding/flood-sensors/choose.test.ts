/*
 * Runs the choice of hubs and flood sensors against a simulated cloud, with three devices written
 * into the store as if the phone had heard them. One test saves all three through a failure and a
 * second try; the other checks which of them devicesNear still lists once two are in the account.
 */
import { afterAll, afterEach, beforeEach, expect, it, vi } from 'vitest';
import { beginPass, endPass } from '../pass';
import { devicesNear, setupAll } from './choose';
import { read, write } from '@/db/core';
import { closeInterstep } from '../progress';
import { setLocale } from '@/locales/core';
import { setSteps } from '../runner';
import { startApp } from '@/data/testing/app';

const simulator = await vi.hoisted(async () => (await import('@simulator/testing')).startForApp());
afterAll(() => simulator.close());

vi.mock('@/lib/navigation');

const heard = { hub: 'tl1g2', first: 'wd1', second: 'wd1' };

beforeEach(async () => {
  vi.spyOn(console, 'log').mockReturnValue();
  simulator.reset();
  await startApp(simulator, 'new@tavlo.test');
  setLocale('en_US');
  setSteps([{ id: 'device-id', start: () => {} }]);
  beginPass({ flow: 'onboarding/flood-sensor-flow', 'devices-onboarded': [] });
  const records = Object.entries(heard).map(([mac_address, model]) => [
    mac_address,
    { 'ble-id': mac_address, mac_address, 'device-model': `device-model/${model}`, provisioned: false },
  ]);
  write('sockets.ble.devices', Object.fromEntries(records));
});
afterEach(endPass);

const inCloud = () =>
  simulator.tables.devices.all.flatMap(({ user_id, mac_address }) =>
    user_id === 'new' ? [mac_address] : [],
  );

it('sets up all that people chose, though the cloud took only some of it at first', async () => {
  simulator.faults.add({ path: '/api/devices', method: 'POST', fault: 'answers', status: 503, times: 1 });
  await setupAll(devicesNear());
  expect(read('onboarding.step-state.interstep')).toMatchObject({ error: expect.any(String) });
  // Promise.all fails with the first rejected save while the other two may still be under way, so
  // their arrival has to be waited for.
  await vi.waitFor(() => expect(inCloud()).toHaveLength(2));
  expect(read('onboarding.current-device')).toBeUndefined();

  // They close the dialog and press "Next" again.
  closeInterstep();
  // Two are in the account by now but not provisioned, so they count as free and are listed again.
  expect(devicesNear().map(({ mac_address }) => mac_address)).toEqual(Object.keys(heard));
  await setupAll(devicesNear());
  expect(read('onboarding')).toMatchObject({
    'current-device': { mac_address: 'hub' },
    'devices-to-onboard': [{ mac_address: 'first' }, { mac_address: 'second' }],
  });
  // Three, not five: the second try must not add the two saved before once more.
  expect(inCloud()).toHaveLength(3);
});

it('lists a sensor that was given up on or reset, but none that is at work at home', () => {
  const own = ['first', 'second'].map(mac_address => [mac_address, { id: mac_address, mac_address }]);
  write('records.devices', Object.fromEntries(own));
  write(['sockets', 'ble', 'devices', 'second', 'provisioned'], true);
  // Both sensors have records in the account, but only the second is provisioned, so it alone is
  // at home.
  expect(devicesNear().map(({ mac_address }) => mac_address)).toEqual(['hub', 'first']);
});
