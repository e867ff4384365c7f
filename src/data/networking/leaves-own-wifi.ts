import { isConnected, prove } from '@/lib/tcp/rk41-gen1';
import { Trouble } from './attempt';
import { fetch } from '@/data/fetch';
import { print } from '@/util/log';
import { read } from '@/db/core';
import { send } from '@/lib/websocket/core';
import { sleep } from '@/util/waiting';
import { t } from '@/locales/core';

/*
 * The first timers with Wi-Fi say nothing of how they get on with a network. They close their own when they have
 * joined another: by that they are known to have left.
 */

const secondMs = 1_000;
/** How long a timer may take to join, and how long nobody answers in its own Wi-Fi once it has left. */
const joinsWithin = 30;
const isGoneAfter = 6;
const askEvery = 4;

/** Whether the timer has left its own Wi-Fi. One that is still there didn't get into the other. */
export async function hasLeft(signal: AbortSignal): Promise<boolean> {
  let silent = 0;
  for (let seconds = 1; seconds <= joinsWithin || silent > 0; seconds += 1) {
    await sleep(secondMs, signal);
    signal.throwIfAborted();
    silent = isConnected() ? 0 : silent + 1;
    if (silent >= isGoneAfter) return true;
    if (seconds % askEvery === 0) prove();
  }
  return false;
}

/** For about a minute: so long other devices may take to come online, too. */
const mostQuestions = 25;

/**
 * Waits until the cloud hears of the device, which takes a moment; false when it doesn't. Rejects when the cloud never
 * answers: then nothing is known of the device.
 */
export async function isInCloud(id: string, signal: AbortSignal): Promise<boolean> {
  let isTold = false;
  for (let asked = 0; asked < mostQuestions; asked += 1) {
    const device = await fetch('device', id, { signal });
    signal.throwIfAborted();
    if (device?.is_connected === true) return true;
    isTold ||= device !== undefined;
    // The cloud may not say so yet of a new device that answers through it.
    if (device !== undefined) send({ event: 'get_device_status_info', device_id: id }).catch(print);
    await sleep(2_000, signal);
    if (device !== undefined && read(['records', 'devices', id])?.is_connected === true) return true;
  }
  if (isTold) return false;
  throw new Trouble({
    text: t('onboarding.network-connected.loading-network-error'),
    hints: [t('onboarding.network-connect.check-internet')],
  });
}
