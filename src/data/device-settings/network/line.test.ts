/*
 * Checks that the phone's single Bluetooth link returns to the device in use after another one has
 * borrowed it. The links are started without waiting for them, and the test lets held time pass
 * until each has come about.
 */
import { afterAll, afterEach, beforeEach, expect, it, vi } from 'vitest';
import { holdTime, pass, passMoment } from '@/data/testing/time';
import { leaveNetworks, lineTo } from './line';
import { readDevice, write } from '@/db/core';
import { startDeviceSession, stopDeviceSession, switchDevice } from '@/data/active-device';
import { fetch } from '@/data/fetch';
import { isBleConnected } from '@/data/device';
import { startApp } from '@/data/testing/app';

const simulator = await vi.hoisted(async () => (await import('@simulator/testing')).startForApp());
afterAll(() => simulator.close());

beforeEach(async () => {
  vi.spyOn(console, 'log').mockReturnValue();
  simulator.reset();
  holdTime();
  await startApp(simulator);
  write('system.os', 'android');
  startDeviceSession();
  await fetch('devices');
});
afterEach(async () => {
  await stopDeviceSession();
  vi.useRealTimers();
});

/**
 * The expectation makes the test fail here if the state never comes, not at some later step.
 */
async function until(isReached: () => boolean): Promise<void> {
  await pass(simulator, 60, isReached);
  expect(isReached()).toBe(true);
}
const isLinkedTo = (id: string) => () => isBleConnected(readDevice(id));

it('the phone goes back to the timer in use once another one has got its network', async () => {
  const [own, other] = ['front_garden', 'allotment'] as const;
  // Only Bluetooth leads to it.
  simulator.faults.add({ device: simulator.device(own).mac, fault: 'offline', ms: 0 });
  await passMoment(simulator);
  await fetch('device', own);
  void switchDevice(readDevice(own));
  await until(isLinkedTo(own));
  // The signal never aborts, and a rejection is swallowed, because the link itself is what the
  // next line checks.
  void lineTo(other, new AbortController().signal).catch(() => {});
  await until(isLinkedTo(other));
  leaveNetworks(other);
  await until(isLinkedTo(own));
});
