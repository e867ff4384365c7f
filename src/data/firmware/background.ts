import { type LongTask, startLongTask, stopLongTask, updateLongTask } from '@/platform/long-task';
import { withName, wordingOf } from './wording';
import type { DeviceRecord } from '@/schema/device';
import type { FirmwareUpdateState } from '@/schema/firmware';
import { InTurn } from '@/util/in-turn';
import { isEqual } from '@/util/equal';
import { isInProgress } from '@/data/device/update-state';
import { t } from '@/locales/core';
import { warn } from '@/util/log';

/** The updates that the phone keeps alive, as people read of them. It shows one at a time: the one that began first. */
const kept = new Map<string, LongTask>();

/** A task that ends before it has begun would stay for ever. */
const taskWork = new InTurn();
const tellPhone = (work: () => Promise<void>): void =>
  void taskWork.run(work).catch(failure => warn('The phone can’t show the update:', failure));

/** What people see of it now: a phone would draw the same once more. */
let shown: LongTask | undefined;

function noticeOf(device: DeviceRecord, update: FirmwareUpdateState): LongTask {
  const { percent = 0 } = update;
  return {
    title: t('background-action.firmware-upgrade-task.title'),
    text: withName(t, wordingOf(update, device).title, device.name),
    percent: percent > 0 && percent < 100 ? percent : undefined,
  };
}

function showFirst(): void {
  const [notice] = kept.values();
  if (notice === undefined || isEqual(notice, shown)) return;
  shown = notice;
  tellPhone(() => updateLongTask(notice));
}

/** The phone lets the update go on when people put the app away, and tells them how far it is. */
export function showInBackground(device: DeviceRecord, update: FirmwareUpdateState): void {
  if (!isInProgress(update)) return hideInBackground(device);
  const notice = noticeOf(device, update);
  const isNew = kept.size === 0;
  kept.set(device.id, notice);
  if (!isNew) return showFirst();
  shown = notice;
  tellPhone(() => startLongTask(notice));
}

export function hideInBackground({ id }: DeviceRecord): void {
  if (!kept.delete(id)) return;
  if (kept.size === 0) tellPhone(stopLongTask);
  else showFirst();
}
