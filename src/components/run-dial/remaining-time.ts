import { formatDuration, humanizeDuration } from '@/util/time';
import type { RunInProgress } from '@/data/watering-status';

/** How long the station still waters, or its pump still needs to start: in figures, and as it is said. */
export function remainingTime({
  inPumpDelay,
  minsRemainingThisDelay = 0,
  minsRemainingThisStation,
}: RunInProgress): { readonly figures: string; readonly spoken: string } {
  const minutes = inPumpDelay ? minsRemainingThisDelay : minsRemainingThisStation;
  // A little less than a second too much is an error of the arithmetic, not time.
  const seconds = Math.ceil(minutes * 60 - 0.01);
  return {
    figures: formatDuration({ seconds }, seconds >= 3600 ? 'h:mm:ss' : 'mm:ss'),
    spoken: humanizeDuration({ seconds }),
  };
}
