import { host } from './given';

/** What must not happen: each entry fails the test. */
export const faults: string[] = [];

export function fail(fault: unknown): void {
  const text = fault instanceof Error ? (fault.stack ?? fault.message) : String(fault);
  faults.push(text);
  host.print(`!! ${text}`);
}

/** What ends the whole app on a phone: an exception that nobody catches in Java or Objective-C. */
export const crash = (what: string): void => fail(`The app crashes: ${what}`);
