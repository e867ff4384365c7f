import { clear, read, write } from '@/db/core';

/** A dot would make two levels of one name. */
const pathify = (name: string) => ['intervals', name.replaceAll('.', '_DOT_')] as const;

/** Stops the interval of that name, if it runs. */
export function clearDurableInterval(name: string): void {
  const path = pathify(name);
  clearInterval(read(path)?.handle);
  clear(path);
}

/** Runs the function every so many milliseconds, in place of an interval that has the name already. */
export function setDurableInterval(name: string, run: () => void, ms: number): void {
  clearDurableInterval(name);
  write(pathify(name), { ms, run, handle: setInterval(run, ms) });
}

/** Starts every interval anew: the phone may have let them sleep while the app was away. */
export function resetIntervals(): void {
  for (const [name, { run, ms }] of Object.entries(read('intervals', {}))) setDurableInterval(name, run, ms);
}
