import type { SprinklerTimerProgram } from '@/schema/watering';
import { isEqual } from '@/util/equal';
import { setActivePrograms } from '@/data/socket/writer';

/** Which slots of each timer were on, by what it was last told, and by what it last said itself. */
const told = new Map<string, readonly string[]>();
const said = new Map<string, readonly string[]>();

/** The timer may not have heard of it yet: what it says itself is the older word. */
const isForCloudToBring = ({ updated_via }: SprinklerTimerProgram) => updated_via === 'wifi';

/** Switches on the slots of these programs, and all others off. */
export async function switchOn(
  programs: readonly Pick<SprinklerTimerProgram, 'program'>[],
  deviceId = '',
): Promise<void> {
  told.set(
    deviceId,
    programs.flatMap(({ program }) => program ?? []),
  );
  await setActivePrograms(deviceId, programs);
}

/**
 * Takes in which slots a timer says are on. Answers whether one was switched there, at the timer, and is no echo of
 * what it has been told, nor a plan from before that the cloud is still to change.
 */
export function switchedAtTimer(
  deviceId: string,
  active: readonly string[],
): (program: SprinklerTimerProgram) => boolean {
  const known = [told.get(deviceId), said.get(deviceId)].filter(slots => slots !== undefined);
  said.set(deviceId, active);
  return program => {
    const slot = program.program ?? '';
    return known.length === 0
      ? !isForCloudToBring(program)
      : known.every(slots => slots.includes(slot) !== active.includes(slot));
  };
}

const reports = new Map<string, object>();

/** Whether a timer that tells the program of its slot says anything new by that. */
export function changedAtTimer(
  deviceId: string,
  report: object & { readonly program?: string },
  stored: SprinklerTimerProgram | undefined,
): boolean {
  const place = `${deviceId}/${report.program}`;
  const last = reports.get(place);
  reports.set(place, report);
  return last === undefined ? stored === undefined || !isForCloudToBring(stored) : !isEqual(last, report);
}
