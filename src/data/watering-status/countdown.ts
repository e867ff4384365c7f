/** A report that differs by less leaves the clock alone: a countdown that jumps looks broken. */
const slackMs = 5000;

/**
 * A clock that runs down to the end of a run. It asks how much is left of the watering and how long the pumps
 * may still add to it, and is set anew only when it shows clearly more or less than that.
 */
export function createCountdown(): (left: number, pumps: number, now: number) => number {
  let end: number | undefined;
  return (left, pumps, now) => {
    const shown = Math.max(0, (end ?? Infinity) - now);
    if (shown > left + pumps + slackMs) end = now + left + pumps;
    else if (shown < left - slackMs) end = now + left;
    return Math.max(0, (end ?? now) - now);
  };
}
