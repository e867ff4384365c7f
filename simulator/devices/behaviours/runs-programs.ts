import type { Behaviour, SimulatedDevice } from '../device';
import type { SlotProgram, Task } from '../state';
import { stop, waterNext } from '../watering';
import { isPaused } from './pauses-for-rain';
import { nextStart } from '../due';

/** What a program waters, by its watering budget. */
export const taskOf = ({ program, run_times = [], budget = 100 }: SlotProgram): Task => ({
  program,
  stations: run_times
    .map(({ station, run_time }) => ({ station, run_time: (run_time * budget) / 100 }))
    .filter(({ run_time }) => run_time > 0)
    .toSorted((one, other) => one.station - other.station),
});

/** Programs wait for one another, but the first of a day ends what the day before has left over. */
function startDue(device: SimulatedDevice, programs: readonly SlotProgram[]) {
  const { state, wallTime, clock } = device;
  const dueAt = clock.now();
  const tasks = programs
    .map(program => ({ ...taskOf(program), dueAt }))
    .filter(({ stations }) => stations.length > 0);
  if (tasks.length === 0 || state.usual_mode === 'off' || isPaused(device)) return;
  const dayOf = (moment: number) => wallTime.plus(moment - dueAt).toISODate();
  if (dayOf(state.run?.dueAt ?? dueAt) !== dayOf(dueAt)) stop(device);
  waterNext(device, tasks);
}

/** With no start in sight it looks again after half a day. */
const lookAgainMs = 12 * 3_600_000;

/** Waits for the next start of a program. */
export function watchPrograms(device: SimulatedDevice): void {
  const now = device.wallTime;
  const next = nextStart(now, Object.values(device.state.programs));
  if (!next) return device.later('programs', lookAgainMs, () => watchPrograms(device));
  return device.later('programs', next.at - now.toMillis(), () => {
    startDue(device, next.programs);
    watchPrograms(device);
  });
}

/** Waters by its programs. */
export const runsPrograms: Behaviour = { starts: watchPrograms };
