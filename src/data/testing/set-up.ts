import { deviceModelToType, identify } from '@/models/device-models';
import type { Flow } from '@/schema/onboarding';
import { beginPass } from '@/data/onboarding/pass';
import { saveCurrentDevice } from '@/data/onboarding/save-device';
import { timerDefaults } from '@/data/onboarding/device-id/choose';
import { vi } from 'vitest';

interface Found {
  readonly mac: string;
  readonly state: { readonly hardware_version: string };
}

/** People say that this device beside them is the one which they set up. */
export async function choose(flow: Flow, { mac, state }: Found): Promise<void> {
  const device_model = identify({ hardware_version: state.hardware_version });
  const current = { mac_address: mac, device_model, type: deviceModelToType(device_model) };
  beginPass({ flow, 'current-device': current });
  await saveCurrentDevice(timerDefaults(current));
}

interface Garden {
  readonly clock: { readonly advance: (ms: number) => unknown };
}

/** Lets time run, for the phone and the garden alike, until then. */
export async function runUntil({ clock }: Garden, isReached: () => boolean): Promise<void> {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'Date'] });
  for (let times = 0; times < 1_500 && !isReached(); times += 1) {
    clock.advance(100);
    await vi.advanceTimersByTimeAsync(100);
    await new Promise(resolve => setImmediate(() => setImmediate(resolve)));
  }
  vi.useRealTimers();
}

/* Whoever imports this file anew gets another phone. */
export { disconnect } from '@/lib/ble/core';
export { endPass } from '@/data/onboarding/pass';
export { isFree, ownRecordOf } from '@/data/onboarding/device-id/candidates';
export { fetch } from '@/data/fetch';
export { getDevice } from '@/data/active-device/alternative';
export { navigate } from '@/lib/navigation';
export { networkConnect } from '@/data/onboarding/network/network-connect';
export { nextStep, setSteps } from '@/data/onboarding/runner';
export { read, write } from '@/db/core';
export { removeGivenUp } from '@/data/onboarding/half-made';
export { saveCurrentDevice } from '@/data/onboarding/save-device';
export { setLocale } from '@/locales/core';
export { startApp } from './app';
