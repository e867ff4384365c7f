import { hasLeft, isInCloud } from '@/data/networking/leaves-own-wifi';
import { learnPrograms, restore } from './facts';
import { read, write } from '@/db/core';
import { Trouble } from '@/data/networking/attempt';
import type { WifiForm } from '@/schema/network';
import { attempt } from './attempt';
import { connectToTimerAp } from '../device-id/timer-wifi';
import { currentLine } from './line';
import { joinCommand } from '@/data/networking/commands';
import { leaveTimerWifi } from '@/lib/tcp/own-wifi';
import { nextStep } from '../runner';
import { noteEmptied } from '@/data/program/places';
import { noteJoined } from '@/data/networking/wifi';
import { print } from '@/util/log';
import { resetConnection } from '@/lib/websocket/core';
import { retry } from '@/util/retry';
import { saveCurrentDevice } from '../save-device';
import { switchedOn } from '../device-id/choose';
import { t } from '@/locales/core';
import { wordingOf } from '@/data/networking/wording';

/** A phone that comes back from the timer's Wi-Fi has no internet for a moment. */
const saves = { retries: 6, delayMs: 2_000, logId: 'save-after-timer-wifi' } as const;

/** The timer is on its own by now. The phone is back in its usual network, and the cloud gets to know the timer. */
export const findInCloud = (form: WifiForm): Promise<void> =>
  attempt({ status: t('onboarding.network-connect.back-online') }, async signal => {
    const device = read('onboarding.current-device', {});
    const changes = { ...switchedOn(device), network_interface: 'wifi' } as const;
    const saved = await retry(() => saveCurrentDevice(changes), { ...saves, signal }).catch(cause => {
      throw new Trouble({ text: t('onboarding.network-connected.unablet-save-device-switch-ap') }, { cause });
    });
    await resetConnection().catch(print);
    if (!(await isInCloud(saved.id, signal))) {
      throw new Trouble({
        ...wordingOf('not-let-in', form.ssid),
        title: t('onboarding.network-connect.not-in-wifi'),
        main: { label: t('try-again'), run: connectToTimerAp },
      });
    }
    noteJoined(form);
    // Only now is there a cloud that knows what its people have planned for it.
    noteEmptied(saved.id);
    await learnPrograms(signal);
    await restore(signal);
    return () => nextStep('network-connect');
  });

/** Lets a timer that the phone talks to in the timer's own Wi-Fi join another. */
export const connectFromTimerWifi = (form: WifiForm): Promise<void> =>
  attempt({ status: t('onboarding.network-connect.joining', form.ssid) }, async signal => {
    // Who stopped waiting and tries again may find it gone already.
    const unheard = await currentLine()
      .write(joinCommand(form))
      .then(
        () => undefined,
        (failure: unknown) => ({ failure }),
      );
    if (!(await hasLeft(signal))) {
      if (unheard !== undefined) throw unheard.failure;
      const told = {
        ...wordingOf('not-let-in', form.ssid),
        title: t('onboarding.network-connect.not-in-wifi'),
      };
      throw new Trouble(told, { isFinal: true });
    }
    write('onboarding.current-device.socket-type', 'websocket');
    await leaveTimerWifi();
    return () => findInCloud(form);
  });
