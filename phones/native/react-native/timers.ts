import { isAndroid } from '../given';
import { later } from '../clock';

/*
 * react-native 0.89, JavaTimerManager.kt and RCTTiming.mm: what `setTimeout` is to the app. An Android app's timers
 * stand still while it is out of sight, unless a headless task runs.
 */

interface Timer {
  readonly run: () => void;
  readonly everyMs?: number;
  isDue: boolean;
}

const timers = new Map<number, Timer>();
let ids = 0;
let isFrozen = () => false;

/** Told by who knows whether the app is out of sight. */
export const freezeWhile = (test: () => boolean): void => void (isFrozen = () => isAndroid && test());

function ring(id: number): void {
  const timer = timers.get(id);
  if (!timer) return;
  timer.isDue = isFrozen();
  if (timer.isDue) return;
  if (timer.everyMs === undefined) timers.delete(id);
  else later(() => ring(id), timer.everyMs);
  timer.run();
}

/** The app's timers go on, those first that fell due meanwhile. */
export function thaw(): void {
  for (const [id, { isDue }] of timers) if (isDue) later(() => ring(id));
}

function plan(run: () => void, ms: number, everyMs?: number): number {
  ids += 1;
  const id = ids;
  timers.set(id, { run, everyMs, isDue: false });
  later(() => ring(id), ms);
  return id;
}

const forget = (id: number): void => void timers.delete(id);
const began = Date.now();
export const elapsed = (): number => Date.now() - began;

type Run = (...args: readonly unknown[]) => void;

/** What React Native and the app find as the engine's own. */
export const timerGlobals = {
  setTimeout: (run: Run, ms = 0, ...args: readonly unknown[]) => plan(() => run(...args), ms),
  setInterval: (run: Run, ms = 0, ...args: readonly unknown[]) =>
    plan(() => run(...args), ms, Math.max(1, ms)),
  requestAnimationFrame: (run: (time: number) => void) => plan(() => run(elapsed()), 16),
  clearTimeout: forget,
  clearInterval: forget,
  cancelAnimationFrame: forget,
};

export const idleCallbacks = {
  requestIdleCallback: (run: (deadline: object) => void) =>
    plan(() => run({ didTimeout: false, timeRemaining: () => 40 }), 1),
  cancelIdleCallback: forget,
};
