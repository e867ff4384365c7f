import type { DeviceRecord } from '@/schema/device';
import { error } from '@/util/log';
import { fetch } from '@/data/fetch';
import { getDeviceStatus } from '@/data/socket/writer';
import { metaWateringStatus } from '@/data/watering-status';
import { onSecond } from '@/data/watering-status/seconds';
import { readActiveDevice } from '@/db/core';
import { trueNow } from '@/util/true-time';

/** A device tells by itself what comes next, within this time. */
const tellsWithinMs = 5_000;
/** So long it has to answer before it is asked again. */
const pauseMs = 30_000;

/** The station's time is up, and nothing has been heard of what comes after it. */
function isNewsLost(device: DeviceRecord): boolean {
  const run = metaWateringStatus(device);
  return run.isWatering && run.isOverdue && trueNow() - run.stationEndTime > tellsWithinMs;
}

async function ask(deviceId: string): Promise<void> {
  await Promise.all([getDeviceStatus(deviceId), fetch('device', deviceId)]);
}

/** Asks how the device is when its run should have gone on or ended by now. Returns how to stop that. */
export function watchForLostNews(): () => void {
  let askedAt = -Infinity;
  return onSecond(() => {
    const device = readActiveDevice();
    if (device === undefined || trueNow() - askedAt < pauseMs || !isNewsLost(device)) return;
    askedAt = trueNow();
    ask(device.id).catch(failure => error('Could not ask how the device is:', failure));
  });
}
