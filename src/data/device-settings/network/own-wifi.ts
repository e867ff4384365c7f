import { Trouble, attempt } from '@/data/networking/attempt';
import { disconnect, resetConnection } from '@/lib/websocket/core';
import { enterTimerWifi, joinTimerWifi, leaveTimerWifi } from '@/lib/tcp/own-wifi';
import { hasLeft, isInCloud } from '@/data/networking/leaves-own-wifi';
import { isCallDenied, ownWifiTrouble } from '@/data/networking/own-wifi-trouble';
import type { WifiForm } from '@/schema/network';
import { ask } from '@/data/socket/ask';
import { joinCommand } from '@/data/networking/commands';
import { lineTo } from './line';
import { noteJoined } from '@/data/networking/wifi';
import { print } from '@/util/log';
import { readDevice } from '@/db/core';
import { replace } from '@/lib/navigation';
import { t } from '@/locales/core';
import { tellHost } from '@/data/networking/ask';
import { wordingOf } from '@/data/networking/wording';
import { write } from '@/lib/tcp/rk41-gen1';

/*
 * The first timers with Wi-Fi have no Bluetooth. They are told another network in their own Wi-Fi, where the phone has
 * no internet meanwhile.
 */

/** Asks the timer who it is, since each of these has the same address in its own Wi-Fi. */
async function makeSure(deviceId: string, signal: AbortSignal): Promise<void> {
  const { id } = await ask({ device: {}, write }, { event: 'get_device_info' }, signal);
  const { mac_address, name } = readDevice(deviceId);
  if (id === mac_address) return;
  throw new Trouble({ text: t('device-details.another-timer', name ?? t('device.name.generic')) });
}

async function enter(deviceId: string, signal: AbortSignal): Promise<() => void> {
  try {
    await makeSure(deviceId, signal);
  } catch (failure) {
    await leaveTimerWifi();
    throw failure;
  }
  return () => {
    disconnect();
    replace('my-tavlo.device-detail.update-wifi', { 'device-id': deviceId });
  };
}

const onTheWay = () => ({ status: t('onboarding.timer-wifi.joining') });

/** Takes the phone into the timer's own Wi-Fi. Where it can't do so, people are told how. */
export const goToTimer = (deviceId: string, owner: AbortSignal): Promise<void> =>
  attempt(owner, onTheWay(), async signal => {
    try {
      await joinTimerWifi(signal, readDevice(deviceId).mac_address);
    } catch (failure) {
      signal.throwIfAborted();
      if (isCallDenied(failure)) throw new Trouble(ownWifiTrouble(failure));
      print('The phone doesn’t join the timer’s Wi-Fi:', failure);
      return () => replace('my-tavlo.device-detail.update-wifi-g1-step2', { 'device-id': deviceId });
    }
    return enter(deviceId, signal);
  });

/** People say that their phone is in the timer's Wi-Fi; whether it is, the timer tells. */
export const confirmTimer = (deviceId: string, owner: AbortSignal): Promise<void> =>
  attempt(owner, onTheWay(), async signal => {
    await enterTimerWifi(signal).catch(cause => {
      throw new Trouble(ownWifiTrouble(cause), { cause });
    });
    return enter(deviceId, signal);
  });

const notLetIn = (form: WifiForm) => ({
  ...wordingOf('not-let-in', form.ssid),
  title: t('onboarding.network-connect.not-in-wifi'),
});

interface Joining {
  readonly form: WifiForm;
  readonly owner: AbortSignal;
  /** Runs once the cloud has heard of the timer. */
  readonly done: () => void;
}

/** The phone is back in its usual network, where the cloud tells of the timer. */
const findInCloud = (deviceId: string, { form, owner, done }: Joining): Promise<void> =>
  attempt(owner, { status: t('onboarding.network-connect.back-online') }, async signal => {
    await resetConnection().catch(print);
    if (await isInCloud(deviceId, signal)) {
      noteJoined(form);
      return done;
    }
    const again = () => replace('my-tavlo.device-detail.update-wifi-g1-step1', { 'device-id': deviceId });
    throw new Trouble({ ...notLetIn(form), main: { label: t('try-again'), run: again } });
  });

/** Tells the timer its new Wi-Fi. It has joined that once it has left its own. */
export const joinFromOwnWifi = (deviceId: string, joining: Joining): Promise<void> => {
  const { form, owner } = joining;
  return attempt(owner, { status: t('onboarding.network-connect.joining', form.ssid) }, async signal => {
    const line = await lineTo(deviceId, signal);
    await tellHost(line);
    await line.write(joinCommand(form));
    if (!(await hasLeft(signal))) throw new Trouble(notLetIn(form), { isFinal: true });
    await leaveTimerWifi();
    return () => findInCloud(deviceId, joining);
  });
};
