import { type AnsweredCommand, commands } from '@/lib/protocol/commands';
import { type Asked, askedNow, doneByNow } from './asked';
import { type SocketPayload, waitFor } from '@/lib/socket';
import { TimedOut, within } from '@/util/waiting';
import { ask, lineOf } from '@/data/socket/ask';
import { endsWatering, waysFor, writeTo } from '@/data/socket/write';
import { error, print } from '@/util/log';
import { read, watchTracked } from '@/db/core';
import { openWaysTo } from '@/data/socket/ways';
import { proves } from '@/data/water/proof';
import { readEvent } from '@/data/socket/read-event';
import { trueNow } from '@/util/true-time';
import { withinSession } from '@/data/within-session';

/**
 * Sends the command. Rejects at once when it can't leave the phone, and replaces ways that have died: nobody waits for
 * an answer that can't come.
 */
async function sendOrTell({ deviceId, command }: Asked, over: AbortSignal): Promise<void> {
  if (!(await writeTo(deviceId, command, over))) throw new Error('The cloud is out of reach');
  for (const way of waysFor(deviceId, command)) way.prove();
}

/** Has the device itself tell whether it has done what it was asked for. Rejects when it says nothing. */
async function isDoneThere({ deviceId, command, before }: Asked, signal: AbortSignal): Promise<boolean> {
  await ask(lineOf(deviceId), { event: 'get_device_status_info' }, signal);
  signal.throwIfAborted();
  const { status } = read(['records', 'devices', deviceId]) ?? {};
  return status !== undefined && proves({ event: 'device_status', ...status }, command, before);
}

/**
 * Repeats the command on a new way, since it may have got lost with the old one. To water twice, or to skip two zones,
 * is worse than to do nothing, so the device first tells whether it has heard it.
 */
async function sayAgain(asked: Asked, signal: AbortSignal): Promise<void> {
  const { deviceId, command } = asked;
  if (!endsWatering(command) && (await isDoneThere(asked, signal))) return;
  if (!signal.aborted) await writeTo(deviceId, command, signal);
}

/** Repeats the command on each new way that opens, until it is too old: by then people may want something else. */
function followWays(asked: Asked, signal: AbortSignal): () => void {
  const openNow = () => openWaysTo(asked.deviceId).map(({ type }) => type);
  const isFresh = () => trueNow() - asked.at < commands[asked.command.event].withinMs;
  let open = openNow();
  return watchTracked(
    () => openNow().join(),
    () => {
      const before = open;
      open = openNow();
      if (!isFresh() || open.every(way => before.includes(way))) return;
      sayAgain(asked, signal).catch(failure => error('Could not repeat', asked.command.event, failure));
    },
  );
}

/** The first event by which the device shows that it has done what was asked. */
async function answerTo(asked: Asked, signal: AbortSignal): Promise<SocketPayload> {
  const { deviceId, command, before } = asked;
  // The record of the device may be removed meanwhile. By its address people still hear that the water has stopped.
  const { mac_address } = read(['records', 'devices', deviceId]) ?? {};
  const over = new AbortController();
  const ending = AbortSignal.any([signal, over.signal]);
  let unfollow = () => {};
  try {
    return await waitFor(
      mac_address === undefined ? deviceId : { id: deviceId, mac_address },
      payload => {
        const event = readEvent(payload);
        return event !== undefined && proves(event, command, before);
      },
      {
        timeoutMs: commands[command.event].withinMs,
        signal,
        send: async () => {
          await sendOrTell(asked, ending);
          if (!over.signal.aborted) unfollow = followWays(asked, ending);
        },
      },
    );
  } finally {
    over.abort();
    unfollow();
  }
}

/** How long the cloud may take to answer: people have waited for the device already. */
const lookUpWithinMs = 10_000;

const lookUp = (asked: Asked, signal: AbortSignal): Promise<SocketPayload | undefined> =>
  within(doneByNow(asked, signal), { timeoutMs: lookUpWithinMs, signal }).catch(() => undefined);

/** The phone talks with the device itself. */
const isLinkedTo = (deviceId: string) => openWaysTo(deviceId).some(({ type }) => type !== 'websocket');

/**
 * For whoever tries again: what was asked for may have been done after all, as when only the answer got lost. The
 * device tells that, or the cloud, which also knows what is over by now.
 */
export const hasBeenDone = (asked: Asked): Promise<boolean> =>
  withinSession(undefined, async ending => {
    const isDoneNow = isLinkedTo(asked.deviceId) && (await isDoneThere(asked, ending).catch(() => false));
    return isDoneNow || (await lookUp(asked, ending)) !== undefined;
  });

/**
 * Sends the command and gives the event by which the device shows that it has done it. When
 * nothing comes in time the cloud has the last word: only if it knows of nothing either, this rejects with
 * `TimedOut`. A silent device stays as reachable as it was. The wait ends with the session.
 */
export const sendConfirmed = (
  deviceId: string,
  command: AnsweredCommand,
  signal?: AbortSignal,
): Promise<SocketPayload> =>
  withinSession(signal, async ending => {
    const asked = askedNow(deviceId, command);
    try {
      return await answerTo(asked, ending);
    } catch (failure) {
      if (!(failure instanceof TimedOut)) throw failure;
      const done = await lookUp(asked, ending);
      ending.throwIfAborted();
      if (done !== undefined) return done;
      if (command.event === 'change_mode')
        writeTo(deviceId, { event: 'reset_device_connection' }).catch(print);
      throw failure;
    }
  });

/** Sends the command over a way that was found later, unless the device says that it has heard it before. */
export async function sendUnlessDone(asked: Asked, signal: AbortSignal): Promise<void> {
  if (!endsWatering(asked.command) && (await isDoneThere(asked, signal))) return;
  await sendConfirmed(asked.deviceId, asked.command, signal);
}
