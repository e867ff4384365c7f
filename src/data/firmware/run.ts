import type { FirmwareRecord, FirmwareUpdateState, UpdateMethod } from '@/schema/firmware';
import { Interrupted, troubleOf } from './failures';
import { clear, read, readActiveDeviceId } from '@/db/core';
import { disconnect, holdLink } from '@/lib/ble/core';
import { findUpdate, withImage } from './image';
import { forgetUpdate, isInProgress, noteUpdate, updateOf } from '@/data/device/update-state';
import { hideInBackground, showInBackground } from './background';
import { isUsingBle, setBleSocket } from '@/data/active-device';
import type { DeviceRecord } from '@/schema/device';
import type { Updater } from './updater';
import { error } from '@/util/log';
import { isBleConnected } from '@/data/device';
import { noteVersion } from './note-version';
import { pickUpdateMethod } from './method';
import { runsAlready } from './bluetooth';
import { updateByBlocks } from './by-blocks';
import { updateByBootloader } from './by-bootloader';
import { updateByCloud } from './by-cloud';
import { withinSession } from '@/data/within-session';

const updaters: Readonly<Record<UpdateMethod, Updater>> = {
  'ota-v1': updateByBootloader,
  'ota-v2': updateByBlocks,
  websocket: updateByCloud,
};

interface UpdateRequest {
  readonly device: DeviceRecord;
  /** A certain release; without one it gets what the cloud has for it. */
  readonly firmware?: FirmwareRecord;
}

interface Run {
  readonly method: UpdateMethod;
  readonly over: AbortController;
  /** Gives the version that the device got; nothing when it had the newest one already. */
  readonly done: Promise<string | undefined>;
}

const runs = new Map<string, Run>();

/** After the update the phone is linked to the device if it was so before. */
async function returnLink(device: DeviceRecord, wasLinked: boolean): Promise<void> {
  if (read('onboarding.current-device.id') === device.id) return;
  if (wasLinked && isUsingBle() && readActiveDeviceId() === device.id) await setBleSocket(device);
  else if (!wasLinked) await disconnect(device);
}

/** Runs the work with the phone's Bluetooth for itself. It ends when that is needed for something more important. */
async function withLink(
  device: DeviceRecord,
  signal: AbortSignal,
  run: (signal: AbortSignal) => Promise<void>,
): Promise<void> {
  const wasLinked = isBleConnected(device);
  const hold = holdLink(device);
  try {
    await run(AbortSignal.any([signal, hold.signal]));
  } catch (failure) {
    if (hold.signal.aborted) throw new Interrupted('The link was needed elsewhere', { cause: failure });
    throw failure;
  } finally {
    hold.letGo();
    if (!hold.signal.aborted) {
      void returnLink(device, wasLinked && !signal.aborted).catch(failure =>
        error('The link is gone:', failure),
      );
    }
  }
}

async function bring(
  { device, firmware }: UpdateRequest,
  method: UpdateMethod,
  report: (news: FirmwareUpdateState) => void,
  signal: AbortSignal,
): Promise<string | undefined> {
  const release = firmware ?? (await findUpdate({ device, method, signal }));
  signal.throwIfAborted();
  if (release === undefined) {
    report({ state: 'up-to-date' });
    return undefined;
  }
  // The cloud sends the image to the device by itself.
  const whole = method === 'websocket' ? release : await withImage(release, signal);
  const { firmware_version: version = '', buffer: image = new Uint8Array() } = whole;
  report({ state: 'starting-update' });
  const update = (ending: AbortSignal) =>
    updaters[method]({ device, release, version, image, report, signal: ending });
  await (method === 'websocket' ? update(signal) : withLink(device, signal, update));
  signal.throwIfAborted();
  report({ state: 'finished', percent: 100 });
  await noteVersion(device.id, version);
  return version;
}

function begin(request: UpdateRequest): Run {
  const { device } = request;
  const method = pickUpdateMethod(device);
  const over = new AbortController();
  const done = withinSession(over.signal, async signal => {
    const report = (news: FirmwareUpdateState) => {
      if (signal.aborted) return;
      const { mac_address } = device;
      noteUpdate(device.id, { ...news, mac_address, at: Date.now(), 'update-method': method });
      showInBackground(device, updateOf(device.id) ?? {});
    };
    const isRescue = updateOf(device.id)?.['bootloader-recovery'] === true;
    forgetUpdate(device.id);
    report({ state: 'fetching-firmware', ...(isRescue && { 'bootloader-recovery': true }) });
    try {
      return await bring(request, method, report, signal);
    } catch (failure) {
      error('The update failed:', failure);
      report({ state: 'error', trouble: troubleOf(failure) });
      throw failure;
    } finally {
      clear(['common', 'device-update-progress', device.id]);
      hideInBackground(device);
      // The person has signed out: the next one is shown nothing of this update.
      if (signal.aborted && !over.signal.aborted) forgetUpdate(device.id);
    }
  });
  const run = { method, over, done };
  runs.set(device.id, run);
  const forget = () => {
    if (runs.get(device.id) === run) runs.delete(device.id);
  };
  done.then(forget, forget);
  return run;
}

/** After so long without news an update through the cloud may be begun anew. */
const staleMs = 180_000;

const isStale = ({ method }: Run, deviceId: string) =>
  method === 'websocket' && Date.now() - (updateOf(deviceId)?.at ?? 0) >= staleMs;

/**
 * Brings new software to the device. There is one run for each: whoever asks for another joins it. It goes on whatever
 * people look at, and ends with the log-in. Rejects when it fails; why, tells `updateOf`.
 */
export function updateFirmware(request: UpdateRequest): Promise<string | undefined> {
  const { id } = request.device;
  const running = runs.get(id);
  if (running !== undefined && !isStale(running, id)) return running.done;
  running?.over.abort(new Error('The update was begun anew'));
  return begin(request).done;
}

/**
 * The release that the device should run; nothing when it does already. The cloud hears of an update by Bluetooth only
 * from the phone that brought it, and may have missed that: so a linked device is asked before it is offered one.
 */
export async function checkForFirmwareUpdate(
  device: DeviceRecord,
  signal?: AbortSignal,
): Promise<FirmwareRecord | undefined> {
  const method = pickUpdateMethod(device);
  const release = await findUpdate({ device, method, ...(signal && { signal }) });
  const canAsk = method !== 'websocket' && isBleConnected(device) && !isInProgress(updateOf(device.id));
  const version = release?.firmware_version;
  if (!canAsk || version === undefined || !(await runsAlready({ device, version, signal }))) return release;
  await noteVersion(device.id, version);
  return undefined;
}
