import { clamp } from './math';

/** Devices and phones report the same signal as −60 or as 60. */
const dbm = (rssi: number) => -Math.abs(rssi);

const ranges: Readonly<Record<string, readonly [none: number, full: number]>> = {
  flood_sensor: [-80, -50],
  sprinkler_timer: [-90, -58],
};
const otherRange = [-100, -55] as const;

/** How strong a signal is for this kind of device, from 0 to 1; undefined when nothing was measured. */
export function rssiStrength(type: string | undefined, rssi: number | undefined): number | undefined {
  if (rssi === undefined || !Number.isFinite(rssi)) return undefined;
  const [none, full] = ranges[type ?? ''] ?? otherRange;
  return clamp((dbm(rssi) - none) / (full - none), 0, 1);
}

interface AccessPoint {
  readonly ssid?: string;
  readonly sec_type?: string | number;
  readonly rssi: number;
}

/** Each network once, by its strongest access point, the strongest network first. */
export function apListFilter<Entry extends AccessPoint>(entries: readonly Entry[]): readonly Entry[] {
  const strongest = new Map<string, Entry>();
  for (const entry of entries) {
    const network = JSON.stringify([entry.ssid, entry.sec_type]);
    const known = strongest.get(network);
    if (known === undefined || dbm(entry.rssi) >= dbm(known.rssi)) strongest.set(network, entry);
  }
  return [...strongest.values()].sort((a, b) => dbm(b.rssi) - dbm(a.rssi));
}
