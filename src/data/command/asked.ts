import type { AnsweredCommand } from '@/lib/protocol/commands';
import type { DeviceStatus } from '@/schema/device';
import type { IrrigationEvent } from '@/schema/records';
import type { SocketPayload } from '@/lib/socket';
import { fetch } from '@/data/fetch';
import { proves } from '@/data/water/proof';
import { read } from '@/db/core';
import { sleep } from '@/util/waiting';
import { toMillis } from '@/util/time';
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

/** To within this time agree the clocks of devices with the true time, and that of the cloud. */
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
  const { status_updated_at: told } = status;
  if (told === undefined || told === before?.status_updated_at || toMillis(told) < at - slackMs.cloud)
    return false;
  return proves({ event: 'device_status', ...status }, command, before);
}

/** The run is one that the command asked for. */
function isAskedFor({ command }: Asked, { program = 'manual', station }: IrrigationEvent): boolean {
  if (command.event !== 'change_mode' || command.mode !== 'manual') return false;
  if (command.program !== undefined) return command.program.includes(program);
  return program === 'manual' && command.stations?.some(asked => asked.station === station) === true;
}

/** What was asked for may be over by now: a phone can sleep through a whole run. */
async function hasWatered(asked: Asked, signal: AbortSignal): Promise<boolean> {
  if (asked.command.event !== 'change_mode') return false;
  const days = await fetch('watering_events', asked.deviceId, { signal });
  return Object.values(days ?? {})
    .flatMap(({ irrigation = [] }) => irrigation)
    .some(run => isAskedFor(asked, run) && toMillis(run.start_time) >= asked.at - slackMs.device);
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
  if (!isShownDone(asked, status) && !(await hasWatered(asked, signal))) return undefined;
  return { event: 'device_status', device_id: deviceId, ...status };
}
