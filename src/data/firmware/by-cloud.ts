import { prove, resetConnection, send } from '@/lib/websocket/core';
import { subscribe, unsubscribe } from '@/lib/socket';
import type { FirmwareUpdateState } from '@/schema/firmware';
import { NotHeard } from './failures';
import type { SocketPayload } from '@/lib/socket';
import type { Updater } from './updater';
import { fetch } from '@/data/fetch';
import { isSameVersion } from './image';
import { retry } from '@/util/retry';
import { sleep } from '@/util/waiting';

/** From here on the device installs what it has. */
const nearlyAll = 98;

/** How far the device says that it is. */
function progressOf({ offset, size }: SocketPayload): FirmwareUpdateState {
  const percent = Number(size) > 0 ? Math.round((Number(offset ?? 0) / Number(size)) * 100) : 0;
  if (percent >= nearlyAll) return { state: 'installing', percent: 99 };
  return { state: 'sending-blocks', percent: Math.max(1, percent), 'ble-update?': false };
}

const questionMs = 3_000;
/** While blocks are on their way the device reports by itself, so it is asked only once in so many turns. */
const patientQuestions = 5;
/** So many questions without any progress, and the update is over. */
const mostQuestions = 100;

/** Has the cloud bring the image to the device, and follows that until the device says that it runs it. */
export const updateByCloud: Updater = async ({ device, release, version, report, signal }) => {
  const id = `firmware-update ${device.id}`;
  const device_id = device.id;
  let isInstalled = false;
  let isInstalling = false;
  let questions = 0;
  const wake = new AbortController();
  try {
    subscribe('websocket', id, ({ payload }) => {
      if (payload?.device_id !== device_id) return;
      if (payload.event === 'firmware_update_progress') {
        const progress = progressOf(payload);
        questions = 0;
        isInstalling = progress.state === 'installing';
        report(progress);
      }
      isInstalled ||= payload.event === 'device_info' && isSameVersion(payload.fw_version as string, version);
      if (isInstalled) wake.abort();
    });
    await retry(resetConnection, { retries: 4, delayMs: 1_000, signal, logId: 'websocket-update' });
    report({ state: 'starting-update' });
    const { url, firmware_file, firmware_file_size } = release;
    const image = { firmware_version: version, url, firmware_file, firmware_file_size };
    await send({ event: 'update_firmware', device_id, ...image });
    while (!isInstalled) {
      await sleep(questionMs, AbortSignal.any([signal, wake.signal]));
      signal.throwIfAborted();
      questions += 1;
      if (questions > mostQuestions) {
        // It may be done all the same, and have told only the cloud so.
        const known = await fetch('device', device_id, { signal });
        if (isInstalled || isSameVersion(known?.firmware_version, version)) return;
        throw new NotHeard('The device does not get on with its update');
      }
      if (!isInstalling && questions % patientQuestions !== 0) continue;
      // A connection that died without a word would tell nothing of an update that went well.
      prove();
      await send({ event: 'get_device_info', device_id });
    }
  } finally {
    unsubscribe(id);
  }
};
