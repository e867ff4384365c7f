import type { DeviceRecord, DeviceStatus } from '@/schema/device';
import { read, writeDeviceToDb } from '@/db/core';
import { toIso, toMillis } from '@/util/time';
import type { EventName } from '@/lib/protocol/events';
import type { SocketType } from '@/lib/socket';
import { afterOtherSaves } from '@/data/after-other-saves';
import { askForNewest } from '@/data/device/save';
import { isEqual } from '@/util/equal';
import { kinds } from '@/db/reader';
import { momentNow } from '@/data/device/heard';
import { runOf } from '@/data/watering-status/run';
import { sanitizeDevice } from '@/models/sprinkler-timer';
import { trueNow } from '@/util/true-time';
import { update } from '@/lib/http';
import { writeDevices } from '@/data/fetch/devices';

/** What a handler knows of the event beside its content. */
export interface Origin {
  readonly event: EventName;
  readonly via: SocketType;
}

/** The last news of each device that the cloud is still to hear. */
const news = new Map<string, object>();

/** When the cloud was last to hear of each device's status. */
const toldAt = new Map<string, number>();
const tellsEveryMs = 60_000;

/** What the device waters, without what is new in each report. */
function stepIn(status: DeviceStatus | undefined) {
  const run = runOf({ status }) ?? {};
  const { program, current_station, stations, total_run_time_sec, pump_status, rain_sensor_hold } = run;
  const step = { program, current_station, stations, total_run_time_sec, pump_status, rain_sensor_hold };
  return { ...step, mode: status?.run_mode, hasBegun: run.started_watering_station_at !== undefined };
}

/**
 * A device that waters says so each second. The cloud hears of each new step, and else once a minute: what others change
 * while it is told could get lost.
 */
const isNoNews = ({ id, status }: DeviceRecord, before: DeviceStatus | undefined): boolean =>
  isEqual(stepIn(status), stepIn(before)) && Math.abs(Date.now() - (toldAt.get(id) ?? 0)) < tellsEveryMs;

/** Tells the cloud what the device has said. All else in the record is the cloud's, as others have set it. */
async function relay(said: DeviceRecord, event: EventName): Promise<void> {
  const { record: newest } = (await askForNewest(said.id)) ?? {};
  if (newest === undefined) return;
  const askedAt = momentNow();
  const { status: _, ...known } = newest;
  await update('device', sanitizeDevice({ ...known, ...said, force_attributes: true }), {
    logTag: `save-device-keep-status_${event}`,
    reads: kinds.devices,
    success: saved => {
      // By now the person may have signed out, or the device may be gone.
      if (read(['records', 'devices', saved.id]) !== undefined) writeDevices([saved], askedAt);
    },
  });
}

/** The true time is known to a second or so, and may go back that far when it is worked out anew. */
const precisionMs = 2_000;

/** The moment of these news: later than that of the last ones, so that of the two nobody takes the older for the newer. */
function momentAfter(last: string | undefined): string {
  const now = trueNow();
  const next = last === undefined ? now : toMillis(last) + 1;
  return toIso(next > now && next < now + precisionMs ? next : now);
}

/**
 * Keeps what a device reported. What it said over Bluetooth the cloud has not heard, so it is told; should that
 * fail, the app still shows what the device said.
 */
export async function saveDeviceAndKeepStatus(device: DeviceRecord, { event, via }: Origin): Promise<void> {
  const before = read(['records', 'devices', device.id])?.status;
  const status_updated_at = momentAfter(device.status?.status_updated_at);
  writeDeviceToDb({ ...device, status: { ...device.status, status_updated_at } });
  if (via !== 'ble' || (event.startsWith('watering_in_progress') && isNoNews(device, before))) return;
  toldAt.set(device.id, Date.now());
  const own = {};
  news.set(device.id, own);
  // Of several reports that wait for their turn, the last tells all.
  await afterOtherSaves(device.id, async () => {
    const status = read(['records', 'devices', device.id])?.status;
    if (news.get(device.id) === own && status !== undefined) await relay({ id: device.id, status }, event);
  });
}

/**
 * Keeps the charge of a device's battery, and tells the cloud what is new of it if it was told over Bluetooth. A device
 * that is being set up is saved with it by its set-up.
 */
export async function saveBattery(device: DeviceRecord, { event, via }: Origin): Promise<void> {
  const { id, battery } = device;
  const isKnown = isEqual(battery, read(['records', 'devices', id])?.battery);
  writeDeviceToDb(device);
  if (via !== 'ble' || isKnown || read('onboarding.current-device.id') === id) return;
  await afterOtherSaves(id, () => relay({ id, battery }, event));
}
