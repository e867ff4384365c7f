/*
 * Runs each task that React schedules through `later`, whatever its priority, and runs it again
 * for as long as it returns a function.
 */
import { elapsed } from './timers';
import { later } from '../clock';

/* react-native 0.89, RuntimeSchedulerBinding.cpp: React draws when the phone has time for it. */

type Work = (isLate: boolean) => unknown;
interface Task {
  run: Work | undefined;
}

function schedule(task: Task): void {
  later(() => {
    const more = task.run?.(false);
    // A function is the rest of the work; anything else ends the task.
    if (typeof more !== 'function') return;
    task.run = more as Work;
    schedule(task);
  });
}

export const runtimeScheduler = {
  unstable_scheduleCallback: (_priority: number, run: Work): Task => {
    const task = { run };
    schedule(task);
    return task;
  },
  // The planned turn still comes, but finds nothing to run.
  unstable_cancelCallback: (task: Task) => void (task.run = undefined),
  unstable_shouldYield: () => false,
  unstable_requestPaint: () => {},
  unstable_now: elapsed,
  unstable_getCurrentPriorityLevel: () => 3,
  unstable_ImmediatePriority: 1,
  unstable_UserBlockingPriority: 2,
  unstable_NormalPriority: 3,
  unstable_LowPriority: 4,
  unstable_IdlePriority: 5,
};
