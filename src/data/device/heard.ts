/** Counts what devices say, so that news and answers have an order that no clock can upset. */
let count = 0;
const lastHeard = new Map<string, number>();

/** The device has said something. */
export const noteHeard = (deviceId: string): void => void lastHeard.set(deviceId, ++count);

/** This moment, for `hasSpokenSince`. */
export const momentNow = (): number => count;

/** What was asked for at that moment is older than what the device has said itself. */
export const hasSpokenSince = (deviceId: string, moment: number): boolean =>
  (lastHeard.get(deviceId) ?? 0) > moment;
