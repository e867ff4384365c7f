import { Gone, type Saved, notSaved } from '@/data/form/saved';
import { attemptTakeover, removeOld } from './take-over';
import { noteHalfMade, whenRemoved } from '@/data/onboarding/half-made';
import {
  read,
  write,
  writeDeviceImageToDbAndMmkv,
  writeDeviceToDb,
  writeZoneImageToDbAndMmkv,
} from '@/db/core';
import type { DeviceRecord } from '@/schema/device';
import { InTurn } from '@/util/in-turn';
import type { OnboardingDevice } from '@/schema/onboarding';
import { compactMap } from '@/util/collection';
import { create } from '@/lib/http';
import { error } from '@/util/log';
import { getDeviceAttr } from '@/models/device-types';
import { isEqual } from '@/util/equal';
import { isa } from '@/models/device-hierarchy';
import { kinds } from '@/db/reader';
import { layOver } from '@/db/reader/lay-over';
import { passSignal } from './pass';
import { saveEditedDevice } from '@/data/device-form';
import { trimName } from '@/util/strings';

/**
 * A device that has not told what hardware it is counts as the usual one of its model. A new timer saves water where it
 * can; one that was in use before keeps what its owner has set.
 */
const asCreated = ({ device_model, ...device }: OnboardingDevice) =>
  compactMap({
    ...(isa(device_model, 'device-model/sprinkler-timer') && {
      smart_watering_enabled: true,
      water_sense_mode: 'auto',
    }),
    ...device,
    'socket-type': undefined,
    ...(device.hardware_version === undefined && {
      hardware_version: getDeviceAttr(device_model, 'hardware-version'),
      force_attributes: true,
    }),
  });

const createDevice = (device: OnboardingDevice) =>
  create('device', asCreated(device), {
    logTag: 'saved-device-onboarding',
    reads: kinds.devices,
    success: (record): Saved<DeviceRecord> => {
      writeDeviceToDb(record);
      return { record };
    },
    error: notSaved,
  });

const hasId = (device: OnboardingDevice): device is OnboardingDevice & DeviceRecord =>
  device.id !== undefined;

/** The photos that people took stay on the phone, with the addresses that the cloud has given them. */
function keepPhotos(device: OnboardingDevice, saved: DeviceRecord): void {
  writeDeviceImageToDbAndMmkv(saved.id, { image_data: device.image_data, image_url: saved.image_url });
  for (const { station, image_data } of device.zones ?? []) {
    const image_url = saved.zones?.find(zone => zone.station === station)?.image_url;
    if (image_data !== undefined && image_url !== undefined) {
      writeZoneImageToDbAndMmkv(saved.id, { station, image_data, image_url });
    }
  }
}

/** What comes with a device that belonged to somebody else: its model and its modules. */
const whatStays = ({
  type,
  hardware_version,
  firmware_version,
  num_stations,
  smart_accessories,
}: DeviceRecord): Partial<DeviceRecord> =>
  compactMap({ type, hardware_version, firmware_version, num_stations, smart_accessories });

/** Begins with a new record: all else in the old one, such as its programs, was about somebody else's garden. */
async function beginAnew(device: OnboardingDevice, old: DeviceRecord): Promise<Saved<DeviceRecord>> {
  await removeOld(old);
  return (await createDevice({ ...whatStays(old), ...device })) ?? notSaved(undefined);
}

/** Brings the device into the account. One that is registered already is taken over, once at the most. */
async function register(device: OnboardingDevice, signal: AbortSignal): Promise<DeviceRecord> {
  let { record, failure } = (await createDevice(device)) ?? notSaved(undefined);
  if (record === undefined) {
    error('Error creating device', failure);
    const known = await attemptTakeover(device, failure, signal);
    if (known?.['anew?'] === true) ({ record, failure } = await beginAnew(device, known.record));
    else if (known !== undefined) {
      const { ble_network_key, mesh_id } = known.record;
      writeDeviceToDb(known.record);
      // Another phone may have set the device up meanwhile, with its own key or that of a group: only that one opens it.
      const opener = compactMap({ ble_network_key, mesh_id });
      record = await updateDevice({ ...known.record, ...device, ...opener }, signal);
    }
  }
  if (record === undefined) throw failure ?? new Error('The device was not created');
  noteHalfMade(record, signal);
  return record;
}

async function updateDevice(
  device: OnboardingDevice & DeviceRecord,
  signal: AbortSignal,
): Promise<DeviceRecord> {
  const { record, failure } = await saveEditedDevice(device);
  const { id: _id, ...unsaved } = device;
  // Another phone may have given up on it, or have begun anew.
  if (failure instanceof Gone) return register(unsaved, signal);
  if (record === undefined) throw failure ?? new Error('The device was not saved');
  return record;
}

/** Saves a device in the cloud, where its last owner or an earlier set-up may have left it. Rejects when that fails. */
export async function saveSetUpDevice(given: OnboardingDevice): Promise<DeviceRecord> {
  const device = trimName(given);
  const signal = passSignal();
  await whenRemoved();
  const saved = await (hasId(device) ? updateDevice(device, signal) : register(device, signal));
  keepPhotos(device, saved);
  return saved;
}

/** A second save must know that the first has created the device. */
const saves = new InTurn();

const isSame = (one: OnboardingDevice | undefined, other: OnboardingDevice): boolean =>
  one !== undefined && one.mac_address === other.mac_address;

/** The device as it stood after the last save, and what the cloud answered: that isn't sent again. */
let inCloud: { readonly device: OnboardingDevice; readonly record: DeviceRecord } | undefined;

async function saveNow(signal: AbortSignal): Promise<DeviceRecord> {
  const sent = read('onboarding.current-device');
  signal.throwIfAborted();
  if (sent === undefined) throw new Error('No device is being set up');
  if (inCloud !== undefined && isEqual(sent, inCloud.device)) return inCloud.record;
  const saved = await saveSetUpDevice(sent);
  const device = read('onboarding.current-device');
  // What people have entered since stays, and so does what only the app knows. The photo is in the cloud now.
  if (!signal.aborted && device !== undefined && isSame(device, sent)) {
    const known = compactMap({ ...sent, ...saved, image_data: undefined, force_attributes: undefined });
    // "None" is an answer, too.
    const next = layOver<OnboardingDevice>(known, sent, device);
    write('onboarding.current-device', next);
    inCloud = device === sent ? { device: next, record: saved } : undefined;
  }
  return saved;
}

/** Saves the device that is being set up, with these changes. What the cloud answers is added to what is known of it. */
export async function saveCurrentDevice(changes: Partial<OnboardingDevice> = {}): Promise<DeviceRecord> {
  const signal = passSignal();
  const device = read('onboarding.current-device');
  if (device !== undefined && Object.keys(changes).length > 0) {
    write('onboarding.current-device', { ...device, ...changes });
  }
  try {
    return await saves.run(() => saveNow(signal));
  } catch (failure) {
    if (!signal.aborted) error('Error saving current device', failure);
    throw failure;
  }
}
