import { type Asked, askedNow, isShownDone } from '@/data/command/asked';
import {
  type Wording,
  afterFailure,
  announce,
  commandModal,
  isOtherFailureOpen,
  isUnderWay,
  tellFailure,
  untilAnswered,
} from './dialog';
import { checkRight, mayStillControl } from '@/data/socket/rights';
import { closeModal, read, readActiveDeviceId, showModal, showModalIfFree } from '@/db/core';
import { ensureConnected, isReachable } from '@/data/active-device/connect';
import type { AnsweredCommand } from '@/lib/protocol/commands';
import type { DeviceRecord } from '@/schema/device';
import { endsWatering } from '@/data/socket/write';
import { fetch } from '@/data/fetch';
import { followAbsence } from '@/lib/app-state';
import { hasBeenDone } from '@/data/command/confirmed';
import { isHeardFromHere } from '@/data/socket/ways';
import { mayBeWatering } from '@/data/water';
import { requestInAppReview } from '@/lib/request-review';
import { sendEveryWay } from './every-way';
import { wish } from './wishes';

/** People look at what the device does now before they are asked for anything else. */
const reviewAfterMs = 1_000;

const deviceOf = (deviceId: string) => read(['records', 'devices', deviceId]);

/** `over`: people want something else by now, so there is nothing to tell. */
type Outcome = 'done' | 'failed' | 'over';

/** Tries until the command is done or people give up. Whoever waits for the outcome gets that of the last try. */
async function untilGivenUp(attempt: () => Promise<Outcome>, isDone = () => false): Promise<boolean> {
  for (;;) {
    const outcome = await attempt();
    if (outcome !== 'failed') return outcome === 'done';
    const next = await afterFailure(isDone);
    if (next !== 'again') return next === 'done';
  }
}

/**
 * The newest record of the device. That it is out of reach may be old news: the cloud is asked before people read it.
 */
async function newestOf(deviceId: string): Promise<DeviceRecord | undefined> {
  const device = deviceOf(deviceId);
  if (device !== undefined && !(isReachable(device) && isHeardFromHere(deviceId)))
    await fetch('device', deviceId);
  return deviceOf(deviceId);
}

/**
 * Links to the device where need be. People who turn to another device meanwhile are neither linked nor told of this
 * one there.
 */
async function reach(
  deviceId: string,
  wording: Wording,
  connect: typeof ensureConnected,
  isWanted: () => boolean,
): Promise<Outcome> {
  const before = readActiveDeviceId();
  const isOver = () => !isWanted() || ![before, deviceId].includes(readActiveDeviceId());
  let failure: unknown;
  try {
    const device = await newestOf(deviceId);
    if (device !== undefined && !isOver()) await connect(device);
    if (isOver()) return 'over';
    if (deviceOf(deviceId) !== undefined) return 'done';
  } catch (cause) {
    failure = cause;
  }
  if (isOver()) return 'over';
  // The dialog about the Bluetooth link, when it is open, says more.
  tellFailure(deviceId, wording, failure, showModalIfFree);
  return 'failed';
}

/**
 * Links to the device where need be, and says so. False when it is out of reach: people have then been told. Who puts
 * the dialog aside before the search has begun doesn't want it any more.
 */
export const reachDevice = (
  deviceId: string,
  wording: Wording,
  connect = ensureConnected,
): Promise<boolean> =>
  untilGivenUp(async () => {
    const isToldOf = announce(deviceId, wording);
    let hasBegun = false;
    const link = (device: DeviceRecord) => {
      hasBegun = true;
      return connect(device);
    };
    const outcome = await reach(deviceId, wording, link, () => hasBegun || isUnderWay(deviceId, wording));
    if (outcome === 'over' && isToldOf()) closeModal(commandModal);
    return outcome;
  });

async function send(
  asked: Asked,
  wording: Wording,
  wanted: AbortSignal,
  mayControl?: Promise<boolean>,
): Promise<Outcome> {
  const absence = followAbsence();
  try {
    await sendEveryWay(asked, wanted, mayControl);
    return 'done';
  } catch (failure) {
    if (wanted.aborted) return 'over';
    // A phone that was put away hears nothing: the device is asked before people are told anything.
    if ((await absence.isBack()) && (await hasBeenDone(asked))) return 'done';
    // Several timers can be silent at once, as behind a hub that is off: people read of one after the other.
    while (isOtherFailureOpen(asked.deviceId)) await untilAnswered(asked.deviceId);
    if (wanted.aborted) return 'over';
    const show = (modal: string) => showModal(modal, { clearStack: false });
    tellFailure(asked.deviceId, wording, failure, show, mayWaterMeanwhile(asked));
    return 'failed';
  } finally {
    absence.stop();
  }
}

/** Water runs while the device takes the command, or is about to: people can stop it. */
function mayWaterMeanwhile({ deviceId, command }: Asked): boolean {
  if (endsWatering(command)) return false;
  return (command.event === 'change_mode' && command.mode === 'manual') || mayBeWatering(deviceId);
}

async function run(asked: Asked, wording: Wording): Promise<Outcome> {
  const { deviceId, command } = asked;
  const wanted = wish(deviceId, command);
  // Another dialog says that the device is gone. To end the water that people have begun there, none is needed.
  const isGone = deviceOf(deviceId) === undefined;
  const isToldOf = isGone ? () => false : announce(deviceId, wording, mayWaterMeanwhile(asked));
  let outcome: Outcome = 'done';
  let mayControl: Promise<boolean> | undefined;
  if (!endsWatering(command)) {
    const link = async (device: DeviceRecord) => {
      mayControl = mayStillControl(deviceId);
      await mayControl;
      checkRight(deviceId, command);
      await ensureConnected(device);
    };
    outcome = await reach(deviceId, wording, link, () => !wanted.aborted);
    // The dialog about the link may have taken the place of this one.
    if (outcome === 'done' && isToldOf()) showModal(commandModal, { clearStack: false });
  }
  if (outcome === 'done') outcome = await send(asked, wording, wanted, mayControl);
  // Nothing says "done": the screen shows what the device does now, and the dialog would cover Stop.
  if (outcome !== 'failed' && isToldOf()) closeModal(commandModal);
  if (outcome === 'done') setTimeout(() => void requestInAppReview(), reviewAfterMs);
  return outcome;
}

/**
 * Runs the command and tells people how that goes. True once the device has confirmed it, also when that took more
 * than one try. A second tap on the same button does nothing, and leaving the screen takes nothing back.
 */
export async function runCommand(
  deviceId: string,
  command: AnsweredCommand,
  wording: Wording,
): Promise<boolean> {
  if (isUnderWay(deviceId, wording)) return false;
  const asked = askedNow(deviceId, command);
  let isAgain = false;
  const attempt = async (): Promise<Outcome> => {
    // The first try may have arrived after all, and a second one would water twice.
    if (isAgain && !endsWatering(command)) {
      announce(deviceId, wording, mayWaterMeanwhile(asked));
      if (await hasBeenDone(asked)) {
        closeModal(commandModal);
        return 'done';
      }
    }
    isAgain = true;
    return run(asked, wording);
  };
  // A record that never showed the water shows no end of it either: then the book knows whether it may flow.
  const isStillOn = () => command.event === 'stop_watering' && mayBeWatering(deviceId);
  return untilGivenUp(attempt, () => !isStillOn() && isShownDone(asked, deviceOf(deviceId)?.status ?? {}));
}

/**
 * Runs the command without a dialog, for what people see on the screen anyway. False when the device has not done it,
 * and "over" once people want something else.
 */
export async function runQuietly(deviceId: string, command: AnsweredCommand): Promise<boolean | 'over'> {
  const asked = askedNow(deviceId, command);
  const wanted = wish(deviceId, command);
  try {
    await sendEveryWay(asked, wanted);
    return true;
  } catch {
    return wanted.aborted ? 'over' : hasBeenDone(asked);
  }
}
