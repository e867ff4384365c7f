import { type SearchOutcome, clearDiscoveredDevices, scanForDevice } from '@/lib/ble/core';
import { heardDevices, isCandidate, isFree, modelToFind, ownRecordOf } from './candidates';
import { learnOwners } from './owners';
import { whenReset } from '@/data/active-device/half-made';
import { within } from '@/util/waiting';

/** "in-use" says that a device of that kind is near, but still belongs to a network, and isn't theirs. */
export type FindOutcome = SearchOutcome | { readonly outcome: 'in-use' };

/** A free device is heard within seconds. Where only others are, nobody has to wait any longer. */
const freeWithinMs = 8_000;
const searchSeconds = 22;
/** How long the cloud may take to say whose the others are. */
const answerMs = 5_000;

/** Looks for a device that can be set up now. */
export async function findDevice(signal: AbortSignal): Promise<FindOutcome> {
  const model = modelToFind();
  await whenReset();
  const enough = new AbortController();
  clearDiscoveredDevices();
  const ownersKnown = learnOwners(() => heardDevices(model), AbortSignal.any([signal, enough.signal]));
  const isInUse = async () => {
    await within(ownersKnown(), { timeoutMs: answerMs, signal }).catch(() => {});
    return heardDevices(model).some(record => ownRecordOf(record) === undefined);
  };
  const timer = setTimeout(() => void isInUse().then(isOthers => isOthers && enough.abort()), freeWithinMs);
  const found = await scanForDevice(record => isCandidate(record, model), {
    seconds: searchSeconds,
    signal: AbortSignal.any([signal, enough.signal]),
  });
  clearTimeout(timer);
  const isOver = found.outcome === 'not-found' || (enough.signal.aborted && !signal.aborted);
  const isOthers = isOver && (await isInUse());
  enough.abort();
  return isOthers ? { outcome: 'in-use' } : found;
}

/** Waits until this very device has been reset. */
export const findReset = (mac_address: string, signal: AbortSignal): Promise<SearchOutcome> =>
  scanForDevice(record => record.mac_address === mac_address && isFree(record), { signal });
