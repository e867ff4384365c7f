import { apListModal, noteJoined, withRememberedPassword } from '@/data/networking/wifi';
import { connectFromTimerWifi, findInCloud } from './timer-wifi';
import { read, showModal, write } from '@/db/core';
import { Trouble } from '@/data/networking/attempt';
import type { WifiForm } from '@/schema/network';
import { attempt } from './attempt';
import { bringOnline } from '@/data/networking/online';
import { currentLine } from './line';
import { joinCommand } from '@/data/networking/commands';
import { navigate } from '@/lib/navigation';
import { nextStep } from '../runner';
import { performApScan } from './facts';
import { t } from '@/locales/core';
import { wifiFlowOf } from '@/models/onboarding';
import { wifiTrouble } from '@/data/networking/wifi-trouble';

function enterAddress(form: WifiForm): void {
  write('onboarding.step-state.network-connect.wifi-ap-advanced.ap', form);
  navigate('onboarding.network-connect.wifi-advanced-setup');
}

function goOnOnline(): Promise<void> {
  write([
    ['onboarding.current-device.network_interface', 'wifi'],
    // Who goes back after having gone on without Wi-Fi can still choose one.
    ['onboarding.flow', wifiFlowOf(read('onboarding.flow')) ?? read('onboarding.flow')],
  ]);
  return nextStep('network-connect');
}

/** Lets the device join the network, and goes on once the device has reached the cloud. */
export function connectAp(form: WifiForm): Promise<void> {
  const { 'socket-type': way } = read('onboarding.current-device', {});
  // It has left its own Wi-Fi before, when people stopped waiting for it.
  if (way === 'websocket') return findInCloud(form);
  return way === 'tcp' ? connectFromTimerWifi(form) : connectFollowed(form);
}

const connectFollowed = (form: WifiForm): Promise<void> =>
  attempt({ status: t('onboarding.network-connect.joining', form.ssid) }, async signal => {
    const outcome = await bringOnline({
      line: currentLine(),
      command: joinCommand(form),
      network_interface: 'wifi_interface',
      attempt: 'set-up',
      signal,
    });
    if (outcome !== 'connected' && outcome !== 'ethernet-connected')
      throw wifiTrouble(outcome, form, enterAddress);
    noteJoined(form);
    return goOnOnline;
  });

const listPath = 'onboarding.step-state.network-connect.wifi-ap-list';

/** The strongest network is most often the right one. What people have chosen or typed stays. */
export function suggestNetwork(): void {
  const { ap, 'ap-list': networks = [] } = read(listPath, {});
  if (networks.some(({ ssid }) => ssid === ap?.ssid)) return;
  write(`${listPath}.ap`, withRememberedPassword(networks[0] ?? {}));
}

/** Lets the device look again; what it finds takes the place of what it found before. */
export const refreshApList = (): Promise<void> =>
  attempt({ status: t('onboarding.ap.connect.searching') }, async signal => {
    await performApScan(signal).catch(cause => {
      throw new Trouble({ text: t('onboarding.network-connected.scanning-for-wi-fi-failed') }, { cause });
    });
    return () => {
      suggestNetwork();
      showModal(apListModal);
    };
  });
