import { create, search } from '@/lib/http';
import type { DeviceRecord } from '@/schema/device';
import { isPlainObject } from '@/util/equal';
import { read } from '@/db/core';

type Found = { readonly device: DeviceRecord | undefined } | { readonly refusal: unknown };

const find = (mac_address: string) =>
  search(
    'device',
    { mac_address },
    {
      logTag: 'device-by-mac',
      success: (answer: readonly DeviceRecord[]): Found => ({ device: answer[0] }),
      error: (refusal: unknown): Found => ({ refusal }),
    },
  );

/** The device with that address among those that the person may use. */
async function searchForDevice(mac_address: string): Promise<DeviceRecord | undefined> {
  const found = await find(mac_address);
  if (found === undefined || 'refusal' in found) {
    throw new Error('Could not look for the device', { cause: found?.refusal });
  }
  return found.device;
}

/** Asks the cloud to give the device to the person, who holds it in their hands. Whether they may, the cloud decides. */
async function takeOverDevice(mac_address: string): Promise<void> {
  const user_id = read('common.session.user_id');
  const answer = await create(
    'device_transfer',
    { mac_address, user_id },
    {
      logTag: 'take-over-device',
      success: () => 'given' as const,
      error: (refusal: unknown) => new Error('The cloud does not give the device away', { cause: refusal }),
    },
  );
  if (answer !== 'given') throw answer ?? new Error('Nobody is signed in');
}

const isOfSomebodyElse = (refusal: unknown): boolean =>
  isPlainObject(refusal) && refusal.message === 'not authorized';

/** The record of a device that the cloud knows already, and that belongs to the person from now on. */
export async function attemptTakeover(mac_address: string): Promise<DeviceRecord | undefined> {
  const found = await find(mac_address);
  if (found === undefined) throw new Error('Nobody is signed in');
  if ('refusal' in found) {
    if (!isOfSomebodyElse(found.refusal)) {
      throw new Error('Could not look for the device', { cause: found.refusal });
    }
  } else if (found.device !== undefined && found.device.user_id === read('common.session.user_id')) {
    return found.device;
  }
  await takeOverDevice(mac_address);
  return searchForDevice(mac_address);
}
