import { betweenSteps, interstepModalPath } from '../progress';
import { disconnect, resetConnection } from '@/lib/websocket/core';
import { enterTimerWifi, joinTimerWifi, leaveTimerWifi } from '@/lib/tcp/own-wifi';
import { isCallDenied, ownWifiTrouble } from '@/data/networking/own-wifi-trouble';
import { isSignedIn, read, write } from '@/db/core';
import { isConnected } from '@/lib/tcp/rk41-gen1';
import { navigate } from '@/lib/navigation';
import { nextStep } from '../runner';
import { passSignal } from '../pass';
import { print } from '@/util/log';
import { t } from '@/locales/core';

/** Who gives up on the way to the timer, or looks for another one, gets their internet back. */
export function leaveOwnWifi(): void {
  if (isConnected())
    void leaveTimerWifi()
      .then(() => (isSignedIn() ? resetConnection() : undefined))
      .catch(print);
}

/** Goes on with the timer in whose Wi-Fi the phone is. There is no cloud in there. */
function wifiPairingConnected(): Promise<void> {
  disconnect();
  write('onboarding.current-device', { device_model: 'device-model/rk41g1', type: 'sprinkler_timer' });
  passSignal().addEventListener('abort', leaveOwnWifi);
  return nextStep('device-id');
}

/** Takes the phone back from the timer when people have closed the dialog meanwhile. */
async function whileWanted<Result>(work: Promise<Result>): Promise<Result> {
  const result = await work;
  if (read(interstepModalPath) === undefined) leaveOwnWifi();
  return result;
}

/** Takes the phone to the nearest of the first timers with Wi-Fi. Where it can't do so, people are told how. */
export const connectToTimerAp = (): Promise<void> =>
  betweenSteps(
    {
      status: t('onboarding.timer-wifi.joining'),
      failure: ownWifiTrouble,
      work: signal =>
        whileWanted(
          joinTimerWifi(signal).then(
            () => true,
            (failure: unknown) => {
              if (isCallDenied(failure)) throw failure;
              return false;
            },
          ),
        ),
    },
    hasJoined => (hasJoined ? wifiPairingConnected() : navigate('onboarding.device-id.wifi-pairing')),
  );

/** People say that their phone is in the timer's Wi-Fi; whether it is, the timer tells. */
export const confirmTimerWifi = (): Promise<void> =>
  betweenSteps(
    {
      status: t('onboarding.timer-wifi.joining'),
      failure: ownWifiTrouble,
      work: signal => whileWanted(enterTimerWifi(signal)),
    },
    wifiPairingConnected,
  );
