import { canControlBle, isBleOnly, isLinked } from '@/data/device';
import { checkRight, mayStillControl } from '@/data/socket/rights';
import { firstSuccess, sleep, within } from '@/util/waiting';
import { isHeardFromHere, openWaysTo } from '@/data/socket/ways';
import { isReachable, linkQuietly, stopLinking } from '@/data/active-device/connect';
import { read, watchTracked } from '@/db/core';
import { sendConfirmed, sendUnlessDone } from '@/data/command/confirmed';
import type { Asked } from '@/data/command/asked';
import type { DeviceRecord } from '@/schema/device';
import { endsWatering } from '@/data/socket/write';
import { takeLinkFor } from '@/lib/ble/core';
import { withinSession } from '@/data/within-session';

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
    // Stop goes out before anybody asks whether the device is still theirs: by now nothing is lost with it.
    void mayStillControl(device.id);
    throw failure;
  }
  // What still waits for its answer is carried on by the new way, and must not be said twice.
  return endsWatering(asked.command)
    ? sendUnlessDone(asked, wanted)
    : sent.catch(() => sendUnlessDone(asked, wanted));
}

async function send(asked: Asked, wanted: AbortSignal, mayControl?: Promise<boolean>): Promise<unknown> {
  const { deviceId, command } = asked;
  // The water is stopped at once, whoever wants that. For anything else only those are linked who may do it.
  if (command.event !== 'stop_watering') {
    await (mayControl ?? mayStillControl(deviceId));
    wanted.throwIfAborted();
    checkRight(deviceId, command);
  }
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
 * Bluetooth, wherever the device has that. It ends with the signal, and with the session. Whoever has asked already
 * whether this person may do it, and heard that just now, hands that over.
 */
export const sendEveryWay = (
  asked: Asked,
  wanted: AbortSignal,
  mayControl?: Promise<boolean>,
): Promise<unknown> =>
  // The way that was not needed in the end must not bring an old wish either.
  withinSession(undefined, login => send(asked, AbortSignal.any([wanted, login]), mayControl));
