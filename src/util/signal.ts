import type { DeviceType } from '@/schema/device';
import type { OrNewer } from '@/schema/newer';
import { clamp } from './math';

/** Devices and phones report the same signal as −60 or as 60. */
const dbm = (rssi: number) => -Math.abs(rssi);

/** Who hears the signal: a kind of device, or whatever joins a Wi-Fi network. */
type Listener = DeviceType | 'wifi';

const ranges: Readonly<Record<Listener, readonly [none: number, full: number]>> = {
  flood_sensor: [-80, -50],
  sprinkler_timer: [-90, -58],
  bridge: [-100, -55],
  wifi: [-100, -55],
};

const isListener = (name: string): name is Listener => Object.hasOwn(ranges, name);

/** How strong a signal is for its listener, from 0 to 1; undefined when nothing was measured. */
export function rssiStrength(listener: OrNewer<Listener>, rssi: number | undefined): number | undefined {
  if (rssi === undefined || !Number.isFinite(rssi)) return undefined;
  const [none, full] = ranges[isListener(listener) ? listener : 'wifi'];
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
