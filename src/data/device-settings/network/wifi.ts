import { Trouble, attempt, showAttempt } from '@/data/networking/attempt';
import { apListModal, noteJoined, withRememberedPassword } from '@/data/networking/wifi';
import { clear, read, readDevice, showModal, write } from '@/db/core';
import { hasOwnWifi, leaveNetworks, lineTo, noteWay } from './line';
import { heardBy, tellHost } from '@/data/networking/ask';
import type { WifiForm } from '@/schema/network';
import { bringOnline } from '@/data/networking/online';
import { goBack } from '@/lib/navigation';
import { isInCloud } from '@/data/networking/leaves-own-wifi';
import { joinCommand } from '@/data/networking/commands';
import { joinFromOwnWifi } from './own-wifi';
import { print } from '@/util/log';
import { t } from '@/locales/core';
import { wifiTrouble } from '@/data/networking/wifi-trouble';
import { within } from '@/util/waiting';

const state = 'forms.device-detail.state';
/** What the device hears, and which of it people have chosen. */
export const listPath = `${state}.wifi-ap-list` as const;
/** The network whose name people type. Without one they choose from the list. */
export const typedPath = `${state}.wifi-ap-advanced` as const;

/** Lets the device look for networks. The strongest is most often the right one. */
export const lookAround = (deviceId: string, owner: AbortSignal, isAskedFor = false): Promise<void> =>
  attempt(owner, { status: t('onboarding.ap.connect.searching') }, async signal => {
    const line = await lineTo(deviceId, signal);
    const found = await heardBy(line, signal).catch(cause => {
      throw new Trouble({ text: t('onboarding.network-connected.scanning-for-wi-fi-failed') }, { cause });
    });
    return () => {
      const { ap } = read(listPath, {});
      const isStillThere = found.some(({ ssid }) => ssid === ap?.ssid);
      write(listPath, { 'ap-list': found, ap: isStillThere ? ap : withRememberedPassword(found[0] ?? {}) });
      if (isAskedFor) showModal(apListModal);
    };
  });

/** People type the address on the same page. */
const enterAddress = (ap: WifiForm) => write(typedPath, { ap });

const leave = () => {
  clear(typedPath);
  goBack();
};

/** The page waits so long for the cloud to hear of the device as well. */
const backOnlineMs = 20_000;

const joinByBluetooth = (deviceId: string, form: WifiForm, owner: AbortSignal): Promise<void> =>
  attempt(owner, { status: t('onboarding.network-connect.joining', form.ssid) }, async signal => {
    const line = await lineTo(deviceId, signal);
    await tellHost(line);
    const outcome = await bringOnline({
      line,
      command: joinCommand(form),
      network_interface: 'wifi_interface',
      attempt: 'wifi',
      signal,
    });
    if (outcome !== 'connected' && outcome !== 'ethernet-connected')
      throw wifiTrouble(outcome, form, enterAddress);
    noteJoined(form);
    noteWay(deviceId, 'wifi');
    showAttempt(signal, { status: t('onboarding.network-connect.back-online') });
    // The device itself has said that it is there.
    await within(isInCloud(deviceId, signal), { timeoutMs: backOnlineMs, signal }).catch(print);
    return leave;
  });

/** Moves the device to another Wi-Fi. Only the device itself can say that it is there. */
export const joinWifi = (deviceId: string, form: WifiForm, owner: AbortSignal): Promise<void> =>
  hasOwnWifi(readDevice(deviceId))
    ? joinFromOwnWifi(deviceId, { form, owner, done: leave })
    : joinByBluetooth(deviceId, form, owner);

/** People come to the page, for the first time or from another app where they have looked up the password. */
export function beginWifi(deviceId: string, owner: AbortSignal): void {
  // As long as this is there, the link stays while people are away.
  if (read(listPath) === undefined) write(listPath, {});
  if (read(`${listPath}.ap-list`) === undefined) void lookAround(deviceId, owner);
}

/** People leave the page: what they typed is gone, passwords above all. */
export function endWifi(deviceId: string): void {
  clear(listPath, typedPath);
  leaveNetworks(deviceId);
}
