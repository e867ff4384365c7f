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

/** A device that the command has reached answers within this time. */
const silentMs = 5_000;

/** A phone that is beside the device is linked to it within this time. */
const linkedWithinMs = 25_000;

const isFound = (deviceId: string) => openWaysTo(deviceId).some(({ type }) => type === 'ble');

/**
 * Resolves as soon as the device takes commands over Bluetooth: that is before its programs and settings are up to
 * date.
 */
async function untilFound({ id }: DeviceRecord, linked: Promise<void>, signal: AbortSignal): Promise<void> {
  let stop = () => {};
  const found = new Promise<void>(resolve => {
    stop = watchTracked(
      () => isFound(id),
      isThere => isThere && resolve(),
    );
    // The app may have been linking to it already, as at its start.
    if (isFound(id)) resolve();
  });
  try {
    await within(Promise.race([linked, found]), { timeoutMs: linkedWithinMs, signal });
  } finally {
    stop();
  }
}

/**
 * Sends the command over Bluetooth when it gets no answer through the cloud: the cloud may have lost the device that it
 * claims to reach, or the phone the cloud.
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
  // The phone has one Bluetooth link. Whatever it does there with another device, to end the water is more urgent.
  if (endsWatering(asked.command)) takeLinkFor(device);

  const ending = new AbortController();
  void answered.then(isAnswered => isAnswered && ending.abort());
  try {
    await untilFound(device, linkQuietly(device), AbortSignal.any([wanted, ending.signal]));
  } catch (failure) {
    // A newer command to the device still needs the link.
    if (!wanted.aborted) stopLinking(device);
    // Stop was sent without asking whether the person may still control the device. Now there is time to ask.
    void mayStillControl(device.id);
    throw failure;
  }
  // A command that still waits for its answer repeats itself on the new way. Only what ends the water is sent once
  // more: said twice it does no harm.
  return endsWatering(asked.command)
    ? sendUnlessDone(asked, wanted)
    : sent.catch(() => sendUnlessDone(asked, wanted));
}

async function send(asked: Asked, wanted: AbortSignal, mayControl?: Promise<boolean>): Promise<unknown> {
  const { deviceId, command } = asked;
  // Stop goes out at once, whoever presses it. Before anything else the cloud tells whether this person may do it.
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
  // The slower way ends with the login, too: it must not bring the command later.
  withinSession(undefined, login => send(asked, AbortSignal.any([wanted, login]), mayControl));
