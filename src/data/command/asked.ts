import { proves, wantedBy } from '@/data/water/proof';
import type { AnsweredCommand } from '@/lib/protocol/commands';
import type { DeviceStatus } from '@/schema/device';
import type { SocketPayload } from '@/lib/socket';
import { fetch } from '@/data/fetch';
import { read } from '@/db/core';
import { runOf } from '@/data/watering-status/run';
import { sleep } from '@/util/waiting';
import { toMillis } from '@/util/time';
import { toldAt } from '@/data/device/status';
import { trueNow } from '@/util/true-time';

/** A command that somebody waits for. */
export interface Asked {
  readonly deviceId: string;
  readonly command: AnsweredCommand;
  /** The device's status at that time. */
  readonly before: DeviceStatus | undefined;
  /** When it was given, by the cloud's clock. */
  readonly at: number;
}

export const askedNow = (deviceId: string, command: AnsweredCommand): Asked => ({
  deviceId,
  command,
  before: read(['records', 'devices', deviceId])?.status,
  at: trueNow(),
});

/** How far the clocks of devices, and that of the cloud, may be from the true time. */
const slackMs = { device: 5_000, cloud: 1_000 } as const;

/** The network may need a moment after the phone has slept. */
const pausesMs = [0, 1_000, 3_000];

async function askCloud(deviceId: string, signal: AbortSignal) {
  for (const pause of pausesMs) {
    await sleep(pause, signal);
    const device = await fetch('device', deviceId, { signal });
    if (device !== undefined || signal.aborted) return device;
  }
  return undefined;
}

/** The device shows it done, and has told so since it was asked: how it was then proves nothing. */
export function isShownDone({ at, command, before }: Asked, status: DeviceStatus): boolean {
  const isOld = status.status_updated_at === before?.status_updated_at;
  const isSince = (toldAt(status) ?? 0) >= at - slackMs.cloud;
  return !isOld && isSince && proves({ event: 'device_status', ...status }, command, before);
}

interface Watered {
  readonly program?: string;
  readonly station: number;
}

/** The stations of the run that is on, as far as it has begun since then. */
function stationsSince(moment: number, status: DeviceStatus): readonly Watered[] {
  const { program, stations = [], started_watering_at: began } = runOf({ status }) ?? {};
  const isSince = began !== undefined && toMillis(began) >= moment;
  return isSince
    ? stations.map(({ station }) => ({ station, ...(program !== undefined && { program }) }))
    : [];
}

/**
 * Whether the device has watered what was asked for, or is at it: a phone can sleep through a whole run. Each station
 * has to be among that, since somebody else may have watered one of them.
 */
async function hasWatered({ deviceId, command, at }: Asked, status: DeviceStatus, signal: AbortSignal) {
  const wanted = wantedBy(command);
  if (wanted === undefined) return false;
  const since = at - slackMs.device;
  const days = await fetch('watering_events', deviceId, { signal });
  const watered: readonly Watered[] = [
    ...Object.values(days ?? {})
      .flatMap(({ irrigation = [] }) => irrigation)
      .filter(({ start_time }) => toMillis(start_time) >= since),
    ...stationsSince(since, status),
  ];
  if (typeof wanted === 'string') return watered.some(({ program = 'manual' }) => wanted.includes(program));
  const byHand = watered.filter(({ program = 'manual' }) => program === 'manual');
  return wanted.every(station => byHand.some(one => one.station === station));
}

/**
 * No answer came, or the phone slept when it did: asks the cloud whether the device has done it. The result is what
 * the device would have said.
 */
export async function doneByNow(asked: Asked, signal: AbortSignal): Promise<SocketPayload | undefined> {
  const { deviceId } = asked;
  const device = await askCloud(deviceId, signal);
  if (device === undefined) return undefined;
  const { status = {} } = device;
  if (!isShownDone(asked, status) && !(await hasWatered(asked, status, signal))) return undefined;
  return { event: 'device_status', device_id: deviceId, ...status };
}
