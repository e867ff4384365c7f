import {
  getActivePrograms,
  getBatteryInfo,
  setCellularSleepSettings,
  setLight,
  setManualPresetRuntime,
  setMeshDeviceId,
  setServerHostName,
  setUiLockout,
  tell,
} from '@/data/socket/writer';
import type { DeviceRecord } from '@/schema/device';
import { bring } from '@/data/program/bring';
import { deviceIsa } from '@/models/device-models';
import { fetch } from '@/data/fetch';
import { getService } from '@/lib/ble/core';
import { instructionsFor } from '@/data/attached/tell';
import { within } from '@/util/waiting';

type Step = (device: DeviceRecord, signal: AbortSignal) => Promise<unknown> | undefined;

const tellMeshDeviceId: Step = device => {
  const number = getService(device)?.['mesh-device-id'];
  return deviceIsa(device, 'comm-model/ble-mesh') && number !== undefined
    ? setMeshDeviceId(device.id, number)
    : undefined;
};

/** Brings the timer its programs. It is asked first, since its answer tells what people have switched there. */
const bringPrograms: Step = async ({ id }, signal) => {
  await getActivePrograms(id);
  await bring(id, { signal });
};

const writeLocalUiSettings: Step = async ({ local_ui_settings = {}, ...device }) => {
  if (!deviceIsa(device, 'device-feature/local-ui-settings')) return;
  const { ui_lockout_enabled, ui_lights_enabled } = local_ui_settings;
  if (typeof ui_lockout_enabled === 'boolean') await setUiLockout(device.id, ui_lockout_enabled);
  if (typeof ui_lights_enabled === 'boolean') await setLight(device.id, ui_lights_enabled);
};

const writePresetRuntime: Step = ({ manual_preset_runtime_sec: seconds, ...device }) =>
  seconds !== undefined && seconds !== null && deviceIsa(device, 'device-feature/has-preset-runtime')
    ? setManualPresetRuntime(device.id, seconds)
    : undefined;

/**
 * Tells a system on batteries when to sleep. If nobody has set that it keeps its own times: always awake, its battery
 * would soon be empty.
 */
const setSleepSettings: Step = ({ cellular_settings: settings, ...device }) =>
  settings?.sleep_settings !== undefined && deviceIsa(device, 'device-feature/sleep-plan')
    ? setCellularSleepSettings(device.id, settings)
    : undefined;

/** What people have set while the controller was out of reach. */
const writeAttached: Step = async (device, signal) => {
  for (const instruction of instructionsFor(device)) {
    if (!signal.aborted) await tell(device.id, instruction);
  }
};

const configureNetwork: Step = device =>
  (['comm-model/wifi', 'comm-model/cellular', 'comm-model/ethernet'] as const).some(link =>
    deviceIsa(device, link),
  )
    ? setServerHostName({ deviceId: device.id })
    : undefined;

/** How long people beside a timer wait for a cloud that doesn't answer. */
const askWithinMs = 8_000;

/** What the phone knows may be older than what the device was told since: the cloud has the newest. */
async function fetchNewest(id: string, signal: AbortSignal): Promise<DeviceRecord | undefined> {
  const found = Promise.all([
    fetch('device', id, { signal }),
    fetch('sprinkler_timer_programs', id, { signal }),
  ]);
  const [device, programs] = await within(found, { timeoutMs: askWithinMs, signal }).catch(() => []);
  return programs && device;
}

const settings: readonly Step[] = [writeLocalUiSettings, writePresetRuntime, setSleepSettings, writeAttached];

/** Tells the device all that people have set for it, but for its programs. */
export const writeSettings: Step = async (device, signal) => {
  for (const step of settings) {
    if (signal.aborted) return;
    await step(device, signal);
  }
};

/** Tells the device what the cloud keeps for it; without a network only what this phone still owes it. */
const writeNewest: Step = async ({ id }, signal) => {
  const newest = await fetchNewest(id, signal);
  if (newest === undefined) return bring(id, { signal, onlySure: true });
  await bringPrograms(newest, signal);
  await writeSettings(newest, signal);
  return undefined;
};

const steps: readonly Step[] = [tellMeshDeviceId, getBatteryInfo, writeNewest, configureNetwork];

/** Tells the device, one after the other, what the cloud keeps for it. */
export async function sendDeviceSettings(device: DeviceRecord, signal: AbortSignal): Promise<void> {
  for (const step of steps) {
    if (signal.aborted) return;
    await step(device, signal);
  }
}
