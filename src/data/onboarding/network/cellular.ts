import { Trouble, attempt } from './attempt';
import { read, write } from '@/db/core';
import { subscribe, unsubscribe } from '@/lib/socket';
import type { Outcome } from '@/data/networking/status';
import type { ToldTrouble } from '@/schema/network';
import { bringOnline } from './online';
import { currentDevice } from './line';
import { deviceIsa } from '@/models/device-models';
import { goOnWithoutNetwork } from './skip';
import { nextStep } from '../runner';
import { passSignal } from '../pass';
import { readEvent } from '@/data/socket/event-handlers/read-event';
import { t } from '@/locales/core';
import { toldOf } from '@/data/networking/told';

const subscription = 'onboarding-watch-cellular';

/** From now on the record has what the modem tells of its network, until the pass ends. */
function followModem(): void {
  subscribe('ble', subscription, ({ payload }) => {
    const told = payload && readEvent(payload);
    if (told?.event !== 'network_status' || told.cell_status === undefined) return;
    if (read('onboarding.current-device') === undefined) return;
    write('onboarding.current-device.status.cellular_network_status', told.cell_status);
  });
  passSignal().addEventListener('abort', () => unsubscribe(subscription), { once: true });
}

const goOn = () => nextStep('network-connect');

const skipping = () => ({ label: t('onboarding.network-connect.without-cellular'), run: goOnWithoutNetwork });

/** A mobile network lets in whom it doesn't know yet when it likes. People need not stand there. */
const inProgress = (): ToldTrouble => ({
  title: t('home.cellular_connection_activating.title'),
  text: t('home.cellular_connection_activating'),
  picture: 'sim-card',
  main: { label: t('continue'), run: goOn },
});

const troubles: { readonly [Name in Outcome | 'silent']?: () => ToldTrouble } = {
  'waits-for-network': inProgress,
  'too-late': inProgress,
  'no-module': () => ({
    text: t('onboarding.network-connect.cellular-not-installed'),
    hints: [t('onboarding.network-connect.cellular-not-installed-help')],
    picture: 'sim-card',
    other: skipping(),
  }),
  'no-sim': () => ({
    text: t('onboarding.preinstruction.pdg.insert-sim'),
    hints: [t('onboarding.network-connect.insert-sim-help')],
    picture: 'sim-card',
    other: skipping(),
  }),
  'modem-fault': () => ({
    text: t('onboarding.network-connect.cellular-unknown-error'),
    hints: [t('onboarding.network-connect.cellular-unknown-error-help')],
    other: skipping(),
  }),
};

/** Lets the device use its mobile network. */
export const connectCellular = (): Promise<void> =>
  attempt({ status: t('onboarding.network-connect.connecting-to-cellular') }, async signal => {
    const device = currentDevice();
    if (!deviceIsa(device, 'comm-model/cellular')) {
      const text = t('onboarding.network-connect.device-fw-not-cell-capable');
      throw new Trouble({ text, other: skipping() }, { isFinal: true });
    }
    followModem();
    const { sleep_settings } = device.cellular_settings ?? {};
    const command = { event: 'connect_cellular', ...(sleep_settings && { sleep_settings }) } as const;
    const outcome = await bringOnline(command, 'cellular_interface', signal, 'set-up-cellular');
    if (outcome === 'connected') return goOn;
    const isFinal = outcome === 'waits-for-network' || outcome === 'too-late';
    throw new Trouble(troubles[outcome]?.() ?? toldOf(outcome), { isFinal });
  });
