import { type SearchOutcome, clearDiscoveredDevices, scanForDevice } from '@/lib/ble/core';
import { heardDevices, isCandidate, isFree, modelToFind, ownRecordOf } from './candidates';
import { hasNext } from '../finish-setup';
import { learnOwners } from './owners';
import { whenReset } from '@/data/onboarding/half-made';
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
  const judge = async (): Promise<'in-use' | 'not-found' | undefined> => {
    await within(ownersKnown(), { timeoutMs: answerMs, signal }).catch(() => {});
    const heard = heardDevices(model);
    // Who has set up the first device of the box before goes on with the next one, whatever the neighbors have.
    if (hasNext() && heard.some(ownRecordOf)) return 'not-found';
    return heard.some(record => ownRecordOf(record) === undefined) ? 'in-use' : undefined;
  };
  const timer = setTimeout(
    () => void judge().then(outcome => outcome !== undefined && enough.abort()),
    freeWithinMs,
  );
  const found = await scanForDevice(record => isCandidate(record, model), {
    seconds: searchSeconds,
    signal: AbortSignal.any([signal, enough.signal]),
  });
  clearTimeout(timer);
  const isOver = found.outcome === 'not-found' || (enough.signal.aborted && !signal.aborted);
  const outcome = isOver ? await judge() : undefined;
  enough.abort();
  return outcome === undefined ? found : { outcome };
}

/** Waits until this very device has been reset. */
export const findReset = (mac_address: string, signal: AbortSignal): Promise<SearchOutcome> =>
  scanForDevice(record => record.mac_address === mac_address && isFree(record), { signal });
