import { formatDuration } from '@/util/time';
import { onSecond } from '@/data/watering-status/seconds';
import { trueNow } from '@/util/true-time';

interface Countdown {
  /** When it reaches zero, in epoch milliseconds by the clock that the devices go by. */
  readonly end: number;
  /** The countdown ends early once this no longer holds. */
  readonly when?: () => boolean;
  /** Gets the milliseconds that are left: at once, then every second. */
  readonly onTick: (left: number) => void;
  /** Runs once, at the end or when it no longer holds. */
  readonly onComplete?: () => void;
}

/** Counts down to the end; returns how to stop it before. */
export function startCountdown({ end, when = () => true, onTick, onComplete }: Countdown): () => void {
  let stop = () => {};
  const tick = () => {
    const left = Math.max(0, end - trueNow());
    onTick(left);
    if (left > 0 && when()) return true;
    stop();
    onComplete?.();
    return false;
  };
  if (tick()) stop = onSecond(tick);
  return () => stop();
}

const hourMs = 3_600_000;

/** What the clock shows: a second that has begun is a second left, so that zero is the end. */
export function countdownText(left: number, pattern?: string): string {
  const shown = Math.ceil(left / 1000) * 1000;
  return formatDuration(shown, pattern ?? (shown >= hourMs ? 'h:mm:ss' : 'm:ss'));
}
