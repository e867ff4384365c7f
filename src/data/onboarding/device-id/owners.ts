import { isFree, ownRecordOf } from './candidates';
import { watchTracked, writeDeviceToDb } from '@/db/core';
import type { BleDeviceRecord } from '@/schema/ble';
import { findByAddress } from '../take-over';

async function learnOwner(mac_address: string): Promise<void> {
  const found = await findByAddress(mac_address);
  if (found !== undefined && 'device' in found && found.device !== undefined) writeDeviceToDb(found.device);
}

/**
 * Until the signal fires the phone learns which of the devices that it hears at work are in the account: of many it has
 * loaded only some. Gives what resolves once the cloud has told of all that were heard by then.
 */
export function learnOwners(
  heard: () => readonly BleDeviceRecord[],
  signal: AbortSignal,
): () => Promise<unknown> {
  const asked = new Map<string, Promise<void>>();
  const unknown = () =>
    heard()
      .filter(record => !isFree(record) && ownRecordOf(record) === undefined)
      .map(({ mac_address }) => mac_address);
  const learn = (addresses: readonly string[]) => {
    for (const address of addresses) if (!asked.has(address)) asked.set(address, learnOwner(address));
  };
  if (!signal.aborted) {
    learn(unknown());
    signal.addEventListener('abort', watchTracked(unknown, learn), { once: true });
  }
  return () => Promise.all(asked.values());
}
