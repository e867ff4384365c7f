import { type SearchOutcome, clearDiscoveredDevices, scanForDevice } from '@/lib/ble/core';
import { heardDevices, isCandidate, isFree, modelToFind } from './candidates';

/** "in-use" says that a device of that kind is near, but still belongs to a network. */
export type FindOutcome = SearchOutcome | { readonly outcome: 'in-use' };

/** A free device is heard within seconds. Where only others are, nobody has to wait any longer. */
const searchSeconds = [8, 14] as const;

/** Looks for a device that can be set up now. */
export async function findDevice(signal: AbortSignal): Promise<FindOutcome> {
  const model = modelToFind();
  clearDiscoveredDevices();
  for (const seconds of searchSeconds) {
    const found = await scanForDevice(record => isCandidate(record, model), { seconds, signal });
    if (found.outcome !== 'not-found') return found;
    if (heardDevices(model).length > 0) return { outcome: 'in-use' };
  }
  return { outcome: 'not-found' };
}

/** Waits until this very device has been reset. */
export const findReset = (mac_address: string, signal: AbortSignal): Promise<SearchOutcome> =>
  scanForDevice(record => record.mac_address === mac_address && isFree(record), { signal });
