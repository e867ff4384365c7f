/*
 * Checks that changes saved without a network reach the cloud at the next start. The table holds
 * one change for each of several forms, with how to save it and where the simulated cloud keeps
 * it. One shared test lets each save fail, restarts the app and then waits for the cloud to hold
 * the wanted value.
 */
import { accountForm, writeUserForm } from '@/data/account';
import { afterAll, afterEach, beforeEach, expect, it, vi } from 'vitest';
import { clear, read, write, writeMmkv } from '@/db/core';
import { forgetChoice, openDeroviveConfig, saveConfiguration, toggleDevice } from '@/data/derovive/config';
import { openRestrictions, restrictionsForm } from '@/data/smart-watering';
import { openZone, zoneForm } from '@/data/landscape';
import { restartApp, startApp } from '@/data/testing/app';
import { appLaunchSetup } from '@/data/app-launch';
import { decideOnFailedSave } from '@/data/form';
import { fetch } from '@/data/fetch';
import { stopDeviceSession } from '@/data/active-device';

const simulator = await vi.hoisted(async () => (await import('@simulator/testing')).startForApp());
afterAll(() => simulator.close());

vi.mock('@/lib/navigation');

const timer = 'front_garden';
/**
 * Nothing keeps the controller, so this signal never aborts.
 */
const { signal } = new AbortController();

beforeEach(async () => {
  vi.spyOn(console, 'log').mockReturnValue();
  simulator.reset();
  // Comes after the reset, which would otherwise undo it.
  simulator.tables.users.merge('demo', { has_derovive: true });
  await startApp(simulator);
  // Stored before the restart, so that the app comes up with this timer as the active one.
  writeMmkv('common', 'active-device-id', timer);
  await restartApp();
  await Promise.all([
    fetch('user', 'demo'),
    fetch('device', timer),
    fetch('device', 'cellar'),
    fetch('landscape_descriptions', timer),
  ]);
});
afterEach(stopDeviceSession);

interface Change {
  readonly save: () => Promise<unknown>;
  /**
   * A function, so that each retry of the last check looks at the cloud's tables afresh.
   */
  readonly inCloud: () => unknown;
  readonly wanted: unknown;
}

const changes: Readonly<Record<string, Change>> = {
  'whether people want messages': {
    async save() {
      writeUserForm();
      write('forms.my-tavlo.tavlo-account.data.preferences.email_notifications', true);
      await accountForm.save();
    },
    inCloud: () => simulator.tables.users.find('demo')?.preferences?.email_notifications,
    wanted: true,
  },
  'when a timer must not water': {
    async save() {
      openRestrictions(timer);
      write('forms.watering-restrictions.data.restricted_frequency', { type: 'even' });
      await restrictionsForm.save();
    },
    inCloud: () => simulator.tables.devices.find(timer)?.restricted_frequency,
    wanted: { type: 'even' },
  },
  'what shuts a valve': {
    async save() {
      // The `!` relies on the setup having fetched this device into the records.
      toggleDevice(read(['records', 'devices', 'cellar'])!, true);
      await saveConfiguration();
      // They go back.
      forgetChoice();
    },
    inCloud: () => simulator.tables.derovive_configs.all[0]?.derovive_device_config?.[0]?.devices,
    wanted: [{ device_id: 'cellar', flood_alert: true }],
  },
  'what a zone is called': {
    async save() {
      openZone(timer, 1, signal);
      write('forms.smart-attributes.data.zone.name', 'Meadow');
      await zoneForm.save();
    },
    inCloud: () => simulator.tables.devices.find(timer)?.zones?.[0]?.name,
    wanted: 'Meadow',
  },
};

it.each(Object.entries(changes))(
  'sends %s at the next start, when that was changed without a network',
  async (_name, { save, inCloud, wanted }) => {
    // Opened for every change, though only the valve's needs it, and before the fault so that the
    // cloud can still answer.
    await openDeroviveConfig('main_valve', signal);
    const heal = simulator.faults.add({ path: '*', fault: 'dropsConnection' });
    const saved = save();
    await vi.waitUntil(() => read('common.modal-stack', []).includes('save-failed'), 20_000);
    // Closes the matter of the failed save, which lets `saved` settle while the change stays on
    // the phone.
    decideOnFailedSave(false);
    await saved;
    // With the forms gone from memory, the change can only come back from what the phone has
    // stored.
    clear('forms');
    await restartApp();
    // The network returns after the restart and before the launch setup, so it is the launch that
    // has to send the change.
    heal();
    await appLaunchSetup();
    // Polls, because the launch setup may be done before the change has arrived.
    await vi.waitFor(() => expect(inCloud()).toEqual(wanted), 5_000);
  },
);
