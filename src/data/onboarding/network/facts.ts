import * as networking from '@/data/networking/ask';
import { currentDevice, currentLine } from './line';
import { deviceIsa, identify, isa } from '@/models/device-models';
import { read, write } from '@/db/core';
import type { DeviceEvent } from '@/lib/protocol/events';
import type { DeviceRecord } from '@/schema/device';
import type { OnboardingDevice } from '@/schema/onboarding';
import { ask } from '@/data/socket/ask';
import { bring } from '@/data/program/bring';
import { compactMap } from '@/util/collection';
import { deviceZonesDefault } from '@/models/sprinkler-timer';
import { fetch } from '@/data/fetch';
import { isUnfinished } from '@/data/device/identity';
import { print } from '@/util/log';
import { saveCurrentDevice } from '../save-device';
import { writeSettings } from '@/data/link/bring-up-to-date';

/** Some devices tell only their family over Bluetooth: what is known better stays. */
function hardwareOf(device: OnboardingDevice, told: string | undefined): string | undefined {
  const [known, family] = [device.hardware_version, told].map(version =>
    identify(version === undefined ? undefined : { hardware_version: version }),
  );
  const isVaguer = family === undefined || (known !== family && isa(known, family));
  return isVaguer ? device.hardware_version : told;
}

function factsOf({ id, num_stations, fw_version, hw_version }: DeviceEvent<'device_info'>) {
  const device = currentDevice();
  return {
    mac_address: id,
    num_stations,
    firmware_version: fw_version,
    hardware_version: hardwareOf(device, hw_version),
    zones: deviceZonesDefault({ num_stations, zones: device.zones }),
  };
}

const batteryCommand = (device: OnboardingDevice) =>
  deviceIsa(device, 'comm-model/ble-mesh')
    ? ({ event: 'get_device_health' } as const)
    : ({ event: 'get_battery_status' } as const);

async function batteryOf(device: OnboardingDevice, signal: AbortSignal) {
  if (!deviceIsa(device, 'device-feature/battery-operated')) return undefined;
  const { mv, charging } = await ask(currentLine(), batteryCommand(device), signal);
  return compactMap({ mv, charging });
}

/** Gives nothing when the device doesn't tell: the set-up can do without that answer. */
async function ifTold<Facts>(asked: Promise<Facts>, signal: AbortSignal): Promise<Facts | undefined> {
  try {
    return await asked;
  } catch (failure) {
    signal.throwIfAborted();
    print('The device doesn’t tell:', failure);
    return undefined;
  }
}

const inStep = { event: 'sync_request' } as const;

async function accessoriesOf(device: OnboardingDevice, signal: AbortSignal) {
  if (deviceIsa(device, 'device-feature/smart-accessories')) {
    const told = await ifTold(ask(currentLine(), inStep, signal), signal);
    return told?.entries;
  }
  await currentLine().write(inStep);
  return undefined;
}

async function cellularSettingsOf(device: OnboardingDevice, signal: AbortSignal) {
  if (!deviceIsa(device, 'comm-model/cellular')) return undefined;
  const told = await ifTold(ask(currentLine(), { event: 'get_cellular_settings' }, signal), signal);
  return told && compactMap({ sleep_settings: told.sleep_settings });
}

/** Asks the device what it is and how it is. */
export async function learnFacts(signal: AbortSignal): Promise<void> {
  const info = factsOf(await ask(currentLine(), { event: 'get_device_info' }, signal));
  const device = currentDevice();
  const facts = compactMap({
    ...info,
    smart_accessories: await accessoriesOf(device, signal),
    cellular_settings: await cellularSettingsOf(device, signal),
    battery: await batteryOf(device, signal),
  });
  signal.throwIfAborted();
  write('onboarding.current-device', { ...currentDevice(), ...facts });
}

/** Has the cloud know what the device has told. */
export const saveFacts = (): Promise<unknown> => saveCurrentDevice({ force_attributes: true });

/** The device's record, if people had it in use before. */
function usedBefore(): DeviceRecord | undefined {
  const device = read(['records', 'devices', currentDevice().id ?? '']);
  return device === undefined || isUnfinished(device) ? undefined : device;
}

/** Learns what people have planned for a timer: what the phone still knows may be old. Rejects without an answer. */
export async function learnPrograms(signal: AbortSignal): Promise<void> {
  const device = usedBefore();
  if (device === undefined) return;
  const programs = await fetch('sprinkler_timer_programs', device.id, { signal });
  if (programs === undefined) throw new Error('The programs of the timer are not known');
}

/** Not every timer is known to tell whether it has its programs: people go on with those, too. */
const mostTries = 3;

/** A device that was in use before and knows nothing any more gets back all that its people have set. */
export async function restore(signal: AbortSignal): Promise<void> {
  const device = usedBefore();
  if (device === undefined) return;
  for (let tries = 1; tries <= mostTries && !(await bring(device.id, { signal })); tries += 1) {
    // A command got lost, or the link did: the next question makes another one.
    await ifTold(ask(currentLine(), { event: 'get_device_info' }, signal), signal);
  }
  await writeSettings(device, signal);
}

/** A timer that was off when it was reset may be off still, and people are about to read that it waters. */
export async function switchOn(): Promise<void> {
  if (deviceIsa(currentDevice(), 'device-model/sprinkler-timer')) {
    await currentLine().write({ event: 'change_mode', mode: 'auto' });
  }
}

/** Tells the device where it finds the cloud. */
export const tellHost = (): Promise<void> => networking.tellHost(currentLine());

/** Lets the device look for Wi-Fi networks. Rejects when it doesn't tell of any in time. */
export async function performApScan(signal: AbortSignal): Promise<void> {
  const found = await networking.heardBy(currentLine(), signal);
  write('onboarding.step-state.network-connect.wifi-ap-list.ap-list', found);
}
