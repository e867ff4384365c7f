import { type Report, type WaterEntry, afterEntry, isDoubtful, mayFlow, mayStartAgain } from './book';
import { findOneProgram, programDuration } from '@/data/schedule/queries';
import { isPro, read, readActiveDeviceId, writeWaterToDbAndMmkv } from '@/db/core';
import type { DeviceCommand } from '@/lib/protocol/commands';
import type { DeviceEvent } from '@/lib/protocol/events';
import type { DeviceStatus } from '@/schema/device';
import type { WaterBook } from '@/schema/watering';
import { getPumpRuntimesForStations } from '@/util/pumps';
import { isEqual } from '@/util/equal';
import { isInRainDelay } from '@/data/device/status';
import { metaWateringStatus } from '@/data/watering-status';
import { minuteMs } from '@/util/wall-clock';
import { reported } from './reported';
import { toMillis } from '@/util/time';
import { trueNow } from '@/util/true-time';
import { wantedBy } from './proof';

export const bookOf = (deviceId: string): WaterBook => read(['records', 'water', deviceId]) ?? {};

/** Enters into the book what is sent to a device about its water, and what the device reports. */
export function note(deviceId: string, entry: WaterEntry | undefined): void {
  const book = bookOf(deviceId);
  const after = entry === undefined ? book : afterEntry(book, entry, trueNow());
  // A device that waters reports it each second. Most reports change nothing here, and are not stored.
  if (!isEqual(after, book)) writeWaterToDbAndMmkv(deviceId, after);
}

/** How long a device may take to begin. */
const startMins = 1;

/** When the water of this command, sent now, is over at the latest. */
function endOf(deviceId: string, { stations = [], program = '' }: DeviceCommand<'change_mode'>): number {
  const programs = program.split('').map(slot => findOneProgram(deviceId, slot) ?? {});
  const minutes =
    stations.reduce((sum, { run_time }) => sum + run_time, 0) +
    programs.reduce((sum, one) => sum + programDuration(one), 0);
  const pumps = getPumpRuntimesForStations(read(['records', 'devices', deviceId]) ?? {});
  return trueNow() + (minutes + pumps + startMins) * minuteMs;
}

/** What to enter into the book when this command is sent; nothing when it has nothing to do with water. */
export function entryFor(deviceId: string, command: DeviceCommand): WaterEntry | undefined {
  switch (command.event) {
    case 'get_device_status_info':
      return { kind: 'question' };
    case 'stop_watering':
      return { kind: 'stop' };
    case 'change_mode': {
      const wanted = wantedBy(command);
      return wanted === undefined
        ? { kind: 'stop' }
        : { kind: 'start', wanted, until: endOf(deviceId, command) };
    }
    // Where the answer to one of these gets lost, the device's status shows whether it has heard the command.
    case 'skip_active_station':
    case 'rain_delay':
      return { kind: 'doubt' };
    default:
      return undefined;
  }
}

/** What the event reports of the device's water. `before` is the device's status until then. */
export function reportIn(event: DeviceEvent, before: DeviceStatus | undefined): Report | undefined {
  const { run, mode } = reported(event, before);
  const hasNewMode = mode !== undefined && mode !== 'manual' && mode !== before?.run_mode;
  if (run === undefined && !hasNewMode) return undefined;
  const isStatus = event.event === 'device_status';
  const at = isStatus ? event.status_updated_at : undefined;
  return {
    kind: 'report',
    ...(run !== undefined && { run }),
    hasNewMode,
    hasNewPause: isStatus && isInRainDelay({ status: event }) !== isInRainDelay({ status: before }),
    isStatus,
    // Only what the cloud passes on names its device.
    isDirect: event.device_id === undefined,
    ...(at !== undefined && { at: toMillis(at) }),
  };
}

/** Whether the report contradicts the last command and may be late. The record then stays, and the device is asked. */
export function isLate(deviceId: string, report: Report | undefined): boolean {
  return report !== undefined && isDoubtful(bookOf(deviceId), report, trueNow());
}

/** Whether water that was started with this phone may still flow. */
export const mayWaterForUs = (deviceId: string): boolean => mayFlow(bookOf(deviceId), trueNow());

/** Whether a start that people have seen done may reach the device once more. */
export const mayStartLate = (deviceId: string): boolean => mayStartAgain(bookOf(deviceId), trueNow());

/** The device waters, or was asked to and has not said that it doesn't: people can stop it. */
export function mayBeWatering(deviceId: string): boolean {
  const device = read(['records', 'devices', deviceId]);
  return device !== undefined && (metaWateringStatus(device).isWatering || mayWaterForUs(deviceId));
}

/**
 * Whether the person may want to stop that water. Professionals look after many gardens, in which some program always
 * runs: for them only the device at hand counts, and water that they have turned on themselves.
 */
const isOfConcern = (deviceId: string): boolean =>
  !isPro() || deviceId === readActiveDeviceId() || mayWaterForUs(deviceId);

/**
 * A device that waters now, the active one first. `besides` is left out: where people are, they can stop its water
 * already.
 */
export function wateringDeviceId(besides?: string): string | undefined {
  const ids = [readActiveDeviceId() ?? '', ...Object.keys(read('records.devices', {}))];
  return ids.find(id => id !== besides && isOfConcern(id) && mayBeWatering(id));
}
