/*
 * Lets a test take a found device into set-up, and hands on the functions that the set-up screens
 * use. `choose` works out the device's model and type, begins a pass with them and saves the
 * device; the later steps are called through the exports below. As they are all exported from one
 * place, a test that imports this anew gets them from the same set of modules, sharing one state.
 * `runUntil` is for steps that need time to go by.
 */
import { deviceModelToType, identify } from '@/models/device-models';
import { holdTime, pass } from './time';
import type { Flow } from '@/schema/onboarding';
import { beginPass } from '@/data/onboarding/pass';
import { saveCurrentDevice } from '@/data/onboarding/save-device';
import { switchedOn } from '@/data/onboarding/device-id/choose';
import { vi } from 'vitest';

/**
 * The least that `choose` has to know of a device: its address, and the hardware version from
 * which the model is worked out.
 */
export interface Found {
  readonly mac: string;
  readonly state: { readonly hardware_version: string };
}

/** People say that this device beside them is the one which they set up. */
export async function choose(flow: Flow, { mac, state }: Found): Promise<void> {
  // The type is derived from the model, and the model from the hardware version, so the two can't
  // contradict each other.
  const device_model = identify({ hardware_version: state.hardware_version });
  const current = { mac_address: mac, device_model, type: deviceModelToType(device_model) };
  // The pass has to begin before the save, which is given only the outcome of `switchedOn` and no
  // flow.
  beginPass({ flow, 'current-device': current });
  await saveCurrentDevice(switchedOn(current));
}

/** Lets time run until then, for so many seconds at the most. */
export async function runUntil(
  garden: Parameters<typeof pass>[0],
  isReached: () => boolean,
  longest = 150,
): Promise<void> {
  // `pass` moves Vitest's fake timers, so they must be in place first. Real timers come back at
  // the end, which also ends any hold that the caller had begun: don't call this while time is
  // held for longer.
  holdTime();
  // Time goes in steps of 100 ms, so 150 seconds are at most 1,500 steps. `isReached` is asked
  // before each one: if it is true at once, no time goes by. Running out of time raises no error,
  // so callers must check for themselves what they waited for.
  await pass(garden, longest, isReached);
  vi.useRealTimers();
}

/* Whoever imports this file anew gets another phone. */
export { allDoneToDestination } from '@/data/onboarding/leave-setup';
export { attemptPath, cancelAttempt } from '@/data/networking/attempt';
export { chooseCustom } from '@/data/onboarding/smart-setup/step';
export { chooseDevice, pickDevice, showFound } from '@/data/onboarding/device-id/choose';
export { clearDiscoveredDevices, disconnect, scan } from '@/lib/ble/core';
export { closeInterstep, interstepModalPath } from '@/data/onboarding/progress';
export { confirmReset } from '@/data/link/ble';
export { confirmTimerWifi, connectToTimerAp } from '@/data/onboarding/device-id/timer-wifi';
export { connectAp, refreshApList } from '@/data/onboarding/network/wifi';
export { devicesNear, setupAll } from '@/data/onboarding/flood-sensors/choose';
export { endPass } from '@/data/onboarding/pass';
export { fetch } from '@/data/fetch';
export { holdTime, pass } from './time';
export { findDevice, findReset } from '@/data/onboarding/device-id/find';
export { getBridgedMeshes } from '@/data/networking/meshes';
export { goOnWithout } from '@/data/onboarding/zones/attached';
export { goOnWithoutNetwork } from '@/data/onboarding/network/skip';
export { hasNext, passOver } from '@/data/onboarding/finish-setup';
export {
  heardDevices,
  heardToReset,
  isFree,
  modelToFind,
  ownRecordOf,
} from '@/data/onboarding/device-id/candidates';
export { isCloudCapable } from '@/data/device';
export { joinHub } from '@/data/onboarding/network/hub';
export { getDevice } from '@/data/active-device/alternative';
export { navigate } from '@/lib/navigation';
export { networkConnect } from '@/data/onboarding/network/network-connect';
export { nextStep, setSteps } from '@/data/onboarding/runner';
export { read, write } from '@/db/core';
export { connect } from '@/lib/websocket/core';
export { noteInStep } from '@/data/program/places';
export { setBleSocket, startDeviceSession, stopDeviceSession, switchDevice } from '@/data/active-device';
export { whenRemoved } from '@/data/onboarding/half-made';
export { startApp } from './app';
export { saveAddress, saveRegion } from '@/data/onboarding/device-location';
export { saveCurrentDevice } from '@/data/onboarding/save-device';
export { saveLimits } from '@/data/onboarding/flood-sensors/limits';
export { saveRoom } from '@/data/onboarding/flood-sensors/place';
export { setLocale } from '@/locales/core';
export { setWiredStations } from '@/data/onboarding/zones/zone-connect';
export { setupFlow } from '@/data/onboarding/setup-flow';
