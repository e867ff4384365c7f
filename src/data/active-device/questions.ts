import { bookOf, mayWaterForUs, note, reportIn } from '@/data/water';
import { read, readActiveDeviceId, readDevice } from '@/db/core';
import { error } from '@/util/log';
import { fetch } from '@/data/fetch';
import { getDeviceStatus } from '@/data/socket/writer';
import { isQuestionDue } from '@/data/water/book';
import { metaWateringStatus } from '@/data/watering-status';
import { onSecond } from '@/data/watering-status/seconds';
import { toldAt } from '@/data/device/status';
import { trueNow } from '@/util/true-time';

/** Whether what the app knows can't be right: a run's time is up, or nothing is seen of water that was asked for. */
function isUnclear(id: string): boolean {
  if (id !== readActiveDeviceId() && !mayWaterForUs(id)) return false;
  const run = metaWateringStatus(readDevice(id));
  return run.isWatering ? run.isOverdue : mayWaterForUs(id);
}

/** Of a device that is silent itself the cloud may know more. Only what is newer than the last command counts. */
async function askCloud(id: string): Promise<void> {
  const { status = {} } = (await fetch('device', id)) ?? {};
  if ((toldAt(status) ?? 0) <= (bookOf(id).turn?.at ?? 0)) return;
  note(id, reportIn({ event: 'device_status', device_id: id, ...status }, status));
}

async function ask(id: string): Promise<void> {
  const isSilent = bookOf(id).question?.askedAt !== undefined;
  await Promise.all([getDeviceStatus(id), isSilent && askCloud(id)]);
}

/** Asks each device that has yet to say how its water is. Returns how to stop that. */
export const watchForQuestions = (): (() => void) =>
  onSecond(() => {
    const active = readActiveDeviceId();
    for (const id of new Set([
      ...(active === undefined ? [] : [active]),
      ...Object.keys(read('records.water', {})),
    ])) {
      if (isUnclear(id)) note(id, { kind: 'doubt' });
      if (isQuestionDue(bookOf(id), trueNow()))
        ask(id).catch(failure => error('Could not ask how the device is:', failure));
    }
  });
