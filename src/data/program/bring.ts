import { ask, lineOf } from '@/data/socket/ask';
import { isOn, isReadable, isSwitchKnown, noteInStep, owedTo, placesOn, wantedIn } from './places';
import { setActivePrograms, setProgram } from '@/data/socket/writer';
import { InTurn } from '@/util/in-turn';
import type { PlacedProgram } from '@/schema/watering';
import { error } from '@/util/log';
import { isEqual } from '@/util/equal';
import { waysTo } from '@/data/socket/ways';
import { within } from '@/util/waiting';

interface Options {
  readonly signal?: AbortSignal;
  /** Brings only what this phone surely owes the timer, as where the cloud can't tell what others have changed. */
  readonly onlySure?: boolean;
}

/** After half the time to answer, the timer is asked once more. */
const askAgainMs = 2_500;

/**
 * The places that the timer has switched on; undefined when it doesn't tell. An answer may get lost, and what this phone
 * knows by itself may be older than what somebody has switched since.
 */
async function askForActive(deviceId: string, signal?: AbortSignal): Promise<readonly string[] | undefined> {
  const line = lineOf(deviceId);
  const question = { event: 'get_active_programs' } as const;
  const again = setTimeout(() => void line.write(question).catch(() => {}), askAgainMs);
  try {
    return (await ask(line, question, signal)).programs;
  } catch {
    return undefined;
  } finally {
    clearTimeout(again);
  }
}

/** A timer beside the phone tells its status in less time. */
const heardWithinMs = 1_000;

/** Whether the timer has heard all that it was told before: over one link everything arrives in its order. */
const hasHeard = (deviceId: string, signal?: AbortSignal): Promise<boolean> =>
  within(ask(lineOf(deviceId), { event: 'get_device_status_info' }, signal), {
    timeoutMs: heardWithinMs,
    signal,
  }).then(
    () => true,
    () => false,
  );

async function bringNow(deviceId: string, { signal, onlySure }: Options): Promise<boolean> {
  if (owedTo(deviceId, onlySure).length === 0) return true;
  // By its answer the phone also learns what people have switched there. Not every timer is known to give one.
  const told = await askForActive(deviceId, signal);
  const owed = owedTo(deviceId, onlySure);
  for (const program of owed.filter(isReadable)) {
    signal?.throwIfAborted();
    // Timers repeat how a program came to them: this one wasn't planned with their buttons.
    await setProgram(deviceId, { ...program, updated_via: 'wifi' });
  }
  signal?.throwIfAborted();
  const switched = owed.filter(isSwitchKnown);
  const others = (told ?? placesOn(deviceId)).filter(slot =>
    switched.every(({ program }) => program !== slot),
  );
  await setActivePrograms(deviceId, [...others.map(program => ({ program })), ...switched.filter(isOn)]);
  // Sent doesn't mean applied, so ask the timer again.
  const isSo = (now: readonly string[]) => switched.every(one => now.includes(one.program) === isOn(one));
  const first = told && (await askForActive(deviceId, signal));
  // That may have been a late answer to the question before.
  const now = first === undefined || isSo(first) ? first : await askForActive(deviceId, signal);
  const isTaken = told === undefined ? await hasHeard(deviceId, signal) : now !== undefined && isSo(now);
  // What people have changed in that second is still to be brought.
  const isLast = (one: PlacedProgram) => isEqual(one, wantedIn(deviceId, one.program));
  if (isTaken) noteInStep(deviceId, owed.filter(isLast));
  return isTaken;
}

/** The phone is linked to it over Bluetooth, if only just. */
export const isNear = (deviceId: string): boolean => waysTo(deviceId)[0]?.type === 'ble';

/** What is under way to each timer. */
const bringing = new InTurn();

/**
 * Brings a timer that the phone is linked to whatever it is owed, after all that is under way to it. Resolves with
 * whether it has taken that in.
 */
export function bring(deviceId: string, options: Options = {}): Promise<boolean> {
  return bringing
    .run(() => bringNow(deviceId, options), deviceId)
    .catch(failure => {
      error('Could not bring the timer its programs:', failure);
      return false;
    });
}
