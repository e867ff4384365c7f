import { isConnected, prove } from '@/lib/tcp/rk41-gen1';
import { Trouble } from '@/data/networking/attempt';
import type { WifiForm } from '@/schema/network';
import { attempt } from './attempt';
import { connectToTimerAp } from '../device-id/timer-wifi';
import { currentLine } from './line';
import { fetch } from '@/data/fetch';
import { joinCommand } from '@/data/networking/commands';
import { leaveTimerWifi } from '@/lib/tcp/own-wifi';
import { nextStep } from '../runner';
import { noteJoined } from '@/data/networking/wifi';
import { print } from '@/util/log';
import { read } from '@/db/core';
import { resetConnection } from '@/lib/websocket/core';
import { retry } from '@/util/retry';
import { saveCurrentDevice } from '../save-device';
import { sleep } from '@/util/waiting';
import { t } from '@/locales/core';
import { timerDefaults } from '../device-id/choose';
import { toldOf } from '@/data/networking/told';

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
async function hasLeft(signal: AbortSignal): Promise<boolean> {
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

/** A phone that comes back from the timer's Wi-Fi has no internet for a moment. */
const saves = { retries: 6, delayMs: 2_000, logId: 'save-after-timer-wifi' } as const;

async function isInCloud(id: string, signal: AbortSignal): Promise<boolean> {
  for (let asked = 0; asked < 10; asked += 1) {
    const device = await fetch('device', id, { signal });
    signal.throwIfAborted();
    if (device?.is_connected === true) return true;
    await sleep(2_000, signal);
  }
  return false;
}

/** The timer is on its own by now. The phone is back in its usual network, and the cloud gets to know the timer. */
const findInCloud = (form: WifiForm): Promise<void> =>
  attempt({ status: t('onboarding.network-connect.back-online') }, async signal => {
    const device = read('onboarding.current-device', {});
    const changes = {
      ...timerDefaults(device),
      network_interface: 'wifi',
      'socket-type': 'websocket',
    } as const;
    const saved = await retry(() => saveCurrentDevice(changes), { ...saves, signal }).catch(cause => {
      throw new Trouble({ text: t('onboarding.network-connected.unablet-save-device-switch-ap') }, { cause });
    });
    await resetConnection().catch(print);
    if (!(await isInCloud(saved.id, signal))) {
      throw new Trouble({
        ...toldOf('not-let-in', form.ssid),
        title: t('onboarding.network-connect.not-in-wifi'),
        main: { label: t('try-again'), run: connectToTimerAp },
      });
    }
    noteJoined(form);
    return () => nextStep('network-connect');
  });

/** Lets a timer that the phone talks to in the timer's own Wi-Fi join another. */
export const connectFromTimerWifi = (form: WifiForm): Promise<void> =>
  attempt({ status: t('onboarding.network-connect.joining', form.ssid) }, async signal => {
    await currentLine().send(joinCommand(form));
    if (!(await hasLeft(signal))) {
      const told = { ...toldOf('not-let-in', form.ssid), title: t('onboarding.network-connect.not-in-wifi') };
      throw new Trouble(told, { isFinal: true });
    }
    await leaveTimerWifi();
    return () => findInCloud(form);
  });
