import { canControlBle, isBleOnly, isLinked } from '@/data/device';
import { endsWatering, sendConfirmed, sendUnlessDone } from '@/data/socket/send';
import { firstSuccess, sleep, within } from '@/util/waiting';
import { isHeardFromHere, openWaysTo } from '@/data/socket/ways';
import { isOwner, mayControl } from '@/data/device/access';
import { isReachable, linkQuietly, stopLinking } from '@/data/link/connect';
import { read, watchTracked } from '@/db/core';
import type { Asked } from './asked';
import type { DeviceRecord } from '@/schema/device';
import { fetch } from '@/data/fetch';
import { takeLinkFor } from '@/lib/ble/core';
import { withinSession } from '../within-session';

/** A device that is reached answers sooner. */
const silentMs = 5_000;

/** Whoever stands beside the device is linked sooner. */
const linkedWithinMs = 25_000;

const isFound = (deviceId: string) => openWaysTo(deviceId).some(({ type }) => type === 'ble');

/** A device takes commands before it is all up to date. */
async function untilFound({ id }: DeviceRecord, linked: Promise<void>, signal: AbortSignal): Promise<void> {
  let stop = () => {};
  const found = new Promise<void>(resolve => {
    stop = watchTracked(
      () => isFound(id),
      isThere => isThere && resolve(),
    );
  });
  try {
    await within(Promise.race([linked, found]), { timeoutMs: linkedWithinMs, signal });
  } finally {
    stop();
  }
}

/** The cloud is near, or can't be asked. */
const toldWithinMs = 3_000;

/**
 * Somebody may have ended this person's access meanwhile, or have let them in only to look. Beside the device such
 * people can only stop the water.
 */
async function mayWater({ id }: DeviceRecord, signal: AbortSignal): Promise<boolean> {
  const asked = [fetch('device', id, { signal }), fetch('device_authorizations', id, { signal })];
  await within(Promise.all(asked), { timeoutMs: toldWithinMs, signal }).catch(() => {});
  const device = read(['records', 'devices', id]);
  return device !== undefined && mayControl(device);
}

/**
 * The cloud may have lost a device that it claims to reach, or the phone the cloud: silence tells. Then the phone
 * looks for the device itself.
 */
async function sendByBluetooth(
  asked: Asked,
  device: DeviceRecord,
  sent: Promise<unknown>,
  wanted: AbortSignal,
): Promise<unknown> {
  const answered = sent.then(
    () => true,
    () => false,
  );
  const isSilent = async () => (await Promise.race([answered, sleep(silentMs, wanted)])) !== true;
  if (isReachable(device) && isHeardFromHere(device.id) && !(await isSilent())) return sent;
  const allowed = isOwner(device) || mayWater(device, wanted);
  // The water is stopped first, and the question asked meanwhile.
  if (!endsWatering(asked.command) && !(await allowed)) throw new Error('This person may not use the device');
  wanted.throwIfAborted();
  // Of all that the phone may be doing with another device, nothing is as urgent as this.
  if (endsWatering(asked.command)) takeLinkFor(device);

  const ending = new AbortController();
  void answered.then(isAnswered => isAnswered && ending.abort());
  try {
    await untilFound(device, linkQuietly(device), AbortSignal.any([wanted, ending.signal]));
  } catch (failure) {
    // Who wants something else of the device by now still needs the link.
    if (!wanted.aborted) stopLinking(device);
    throw failure;
  }
  // What still waits for its answer is carried on by the new way, and must not be said twice.
  return endsWatering(asked.command)
    ? sendUnlessDone(asked, wanted)
    : sent.catch(() => sendUnlessDone(asked, wanted));
}

async function send(asked: Asked, wanted: AbortSignal): Promise<unknown> {
  const { deviceId, command } = asked;
  const sent = sendConfirmed(deviceId, command, wanted);
  const device = read(['records', 'devices', deviceId]);
  if (device === undefined || isLinked(device) || !canControlBle(device)) return sent;
  const linked = sendByBluetooth(asked, device, sent, wanted);
  // Where only Bluetooth leads to the device, nobody waits for the cloud.
  return isBleOnly(device)
    ? Promise.race([linked, sent.catch(() => linked)])
    : firstSuccess<unknown>([sent, linked]);
}

/**
 * Sends the command and waits until the device has done it. What the cloud doesn't bring there in time goes by
 * Bluetooth, wherever the device has that. It ends with the signal, and with the session.
 */
export const sendEveryWay = (asked: Asked, wanted: AbortSignal): Promise<unknown> =>
  withinSession(wanted, ending => send(asked, ending));
