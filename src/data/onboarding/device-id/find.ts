import { type SearchOutcome, clearDiscoveredDevices, scanForDevice } from '@/lib/ble/core';
import { heardDevices, isCandidate, isFree, modelToFind, ownRecordOf } from './candidates';
import { whenReset } from '../half-made';

/** "in-use" says that a device of that kind is near, but still belongs to a network, and isn't theirs. */
export type FindOutcome = SearchOutcome | { readonly outcome: 'in-use' };

/** A free device is heard within seconds. Where only others are, nobody has to wait any longer. */
const freeWithinMs = 8_000;
const searchSeconds = 22;

/** Looks for a device that can be set up now. */
export async function findDevice(signal: AbortSignal): Promise<FindOutcome> {
  const model = modelToFind();
  await whenReset();
  const enough = new AbortController();
  const isInUse = () => heardDevices(model).some(record => ownRecordOf(record) === undefined);
  const timer = setTimeout(() => isInUse() && enough.abort(), freeWithinMs);
  clearDiscoveredDevices();
  const found = await scanForDevice(record => isCandidate(record, model), {
    seconds: searchSeconds,
    signal: AbortSignal.any([signal, enough.signal]),
  });
  clearTimeout(timer);
  const isOver = found.outcome === 'not-found' || (enough.signal.aborted && !signal.aborted);
  return isOver && isInUse() ? { outcome: 'in-use' } : found;
}

/** Waits until this very device has been reset. */
export const findReset = (mac_address: string, signal: AbortSignal): Promise<SearchOutcome> =>
  scanForDevice(record => record.mac_address === mac_address && isFree(record), { signal });
