import { Gone, Refusal, type Saved, notSaved } from '@/data/form/saved';
import { create, search } from '@/lib/http';
import type { DeviceRecord } from '@/schema/device';
import { isPlainObject } from '@/util/equal';
import { read } from '@/db/core';

type Found = { readonly device: DeviceRecord | undefined } | { readonly refusal: unknown };

/** The device with that address, if the person may use it. */
export const findByAddress = (mac_address: string) =>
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
  const found = await findByAddress(mac_address);
  if (found === undefined || 'refusal' in found) {
    throw new Error('Could not look for the device', { cause: found?.refusal });
  }
  return found.device;
}

/** The addresses of devices that the cloud was asked for, which may still hold what their last owner had set. */
const takenOver = new Set<string>();

/** Nothing of a last owner is left, or nobody had it before. */
export const noteBegunAnew = (mac_address: string): void => void takenOver.delete(mac_address);

/** Asks the cloud to give the device to the person, who holds it in their hands. Whether they may, the cloud decides. */
async function takeOverDevice(mac_address: string): Promise<void> {
  const user_id = read('common.session.user_id');
  // The answer may get lost.
  takenOver.add(mac_address);
  const answer = await create(
    'device_transfer',
    { mac_address, user_id },
    { logTag: 'take-over-device', success: (): Saved<never> => ({}), error: notSaved },
  );
  if (answer?.failure instanceof Refusal || answer?.failure instanceof Gone) noteBegunAnew(mac_address);
  if (answer === undefined || answer.failure !== undefined) {
    throw new Error('The cloud does not give the device away', { cause: answer?.failure });
  }
}

const isOfSomebodyElse = (refusal: unknown): boolean =>
  isPlainObject(refusal) && refusal.message === 'not authorized';

interface Known {
  readonly record: DeviceRecord;
  /** It belonged to the person before. */
  readonly 'own?': boolean;
}

/** The record of a device that the cloud knows already, and that belongs to the person from now on. */
export async function attemptTakeover(mac_address: string): Promise<Known | undefined> {
  const found = await findByAddress(mac_address);
  if (found === undefined) throw new Error('Nobody is signed in');
  if ('refusal' in found) {
    if (!isOfSomebodyElse(found.refusal)) {
      throw new Error('Could not look for the device', { cause: found.refusal });
    }
  } else if (found.device !== undefined && found.device.user_id === read('common.session.user_id')) {
    return { record: found.device, 'own?': !takenOver.has(mac_address) };
  }
  await takeOverDevice(mac_address);
  const record = await searchForDevice(mac_address);
  return record && { record, 'own?': false };
}
