import type { DeviceRecord, DeviceStatus } from '@/schema/device';
import { compactMap } from '@/util/collection';
import { hasSpokenSince } from './heard';
import { minuteMs } from '@/util/wall-clock';
import { t } from '@/locales/core';
import { toMillis } from '@/util/time';
import { trueNow } from '@/util/true-time';

const hourMs = 60 * minuteMs;

type HasStatus = Pick<DeviceRecord, 'status'>;

/** By so much the clocks of devices and the cloud may differ. */
const clockMs = 30_000;

/**
 * When the status was told, as far as that is known. A time that is still to come was noted by a clock that was ahead:
 * whoever took it for the newest would hear nothing else until then.
 */
export function toldAt({ status_updated_at: told }: DeviceStatus, now = trueNow()): number | undefined {
  if (told === undefined) return undefined;
  const at = toMillis(told);
  return at <= now + clockMs ? at : undefined;
}

/** The status that was told last; the first device's own when nobody knows when. */
function latestStatus(...devices: readonly (HasStatus | undefined)[]): DeviceStatus | undefined {
  let latest = devices[0]?.status;
  let latestAt = -Infinity;
  for (const status of devices.map(device => device?.status)) {
    const at = toldAt(status ?? {});
    if (at !== undefined && at >= latestAt) [latest, latestAt] = [status, at];
  }
  return latest;
}

/** The device with the newest status that any of the records knows. */
export function withLatestStatus(
  device: DeviceRecord,
  ...others: readonly (HasStatus | undefined)[]
): DeviceRecord {
  const status = latestStatus(device, ...others);
  return status === undefined ? device : { ...device, status };
}

/** What a device tells itself, and sooner than the cloud passes it on. None says that it's offline. */
const ownWords = ({ status, is_connected, last_connected_at, battery }: DeviceRecord) =>
  compactMap({ status, battery, ...(is_connected === true && { is_connected, last_connected_at }) });

/**
 * The device as the cloud has answered, with what is known better here: what the device itself has said since the
 * moment of the question, or else a newer status.
 */
export const withNewsSince = (
  askedAt: number,
  answer: DeviceRecord,
  known: DeviceRecord | undefined,
): DeviceRecord =>
  known !== undefined && hasSpokenSince(answer.id, askedAt)
    ? { ...answer, ...ownWords(known) }
    : withLatestStatus(answer, known);

/** When the device's rain delay ends, or has ended; undefined without one. */
function endOfRainDelay({ status }: HasStatus): number | undefined {
  const { rain_delay = 0, rain_delay_started_at } = status ?? {};
  if (rain_delay <= 0 || typeof rain_delay_started_at !== 'string') return undefined;
  const end = toMillis(rain_delay_started_at) + rain_delay * hourMs;
  return Number.isNaN(end) ? undefined : end;
}

/** The hours that are left of a rain delay; 0 or less once it has run out, undefined without one. */
export function getRainDelay(device: HasStatus, now = trueNow()): number | undefined {
  const end = endOfRainDelay(device);
  return end === undefined ? undefined : (end - now) / hourMs;
}

/** When the device may water again: now, unless a rain delay still runs. */
export const rainDelayEnd = (device: HasStatus, now: number): number =>
  Math.max(now, endOfRainDelay(device) ?? now);

export const isInRainDelay = (device: HasStatus): boolean => (getRainDelay(device) ?? 0) > 0;

/** The run mode in words. One that nobody has told, or that only a newer app knows, is not "Off". */
export function getRunModeString({ status }: HasStatus): string {
  const known = (['auto', 'manual', 'off'] as const).find(mode => mode === status?.run_mode);
  return known === undefined ? '–' : t(known);
}
