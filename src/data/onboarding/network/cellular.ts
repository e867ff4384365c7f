/*
 * Has a device with a modem go online by its mobile network, inside an `attempt` that ends with
 * the step. The outcome of `bringOnline` decides what follows: a function that leads to the next
 * step, or a `Trouble` with its text and, for some outcomes, a button. Until the whole pass ends,
 * the modem's network status also flows from Bluetooth messages into the record of the device.
 */
import { currentDevice, currentLine } from './line';
import { read, write } from '@/db/core';
import { subscribe, unsubscribe } from '@/lib/socket';
import type { OnboardingDevice } from '@/schema/onboarding';
import { Trouble } from '@/data/networking/attempt';
import { attempt } from './attempt';
import { bringOnline } from '@/data/networking/online';
import { cellularCommand } from '@/data/networking/commands';
import { deviceIsa } from '@/models/device-models';
import { fmtMac } from '@/util/strings';
import { goOnWithoutNetwork } from './skip';
import { nextStep } from '../runner';
import { passSignal } from '../pass';
import { readEvent } from '@/data/socket/read-event';
import { t } from '@/locales/core';
import { wordingOf } from '@/data/networking/wording';

const subscription = 'onboarding-watch-cellular';

/** From now on the record has what the modem tells of its network, until the pass ends. */
function followModem(): void {
  subscribe('ble', subscription, ({ payload }) => {
    const told = payload && readEvent(payload);
    if (told?.event !== 'network_status' || told.cell_status === undefined) return;
    // A message can still come in when the record is gone, and a status must not be written
    // without its device.
    if (read('onboarding.current-device') === undefined) return;
    write('onboarding.current-device.status.cellular_network_status', told.cell_status);
  });
  // Bound to the pass and not to the attempt: the status stays fresh after this attempt has ended.
  passSignal().addEventListener('abort', () => unsubscribe(subscription), { once: true });
}

/** People compare it with what stands on the controller, or tell it to the support. */
const nameplateOf = ({ hardware_version, mac_address }: OnboardingDevice) =>
  [hardware_version, fmtMac(mac_address)].filter(part => part !== undefined && part !== '').join(' · ');

const goOn = () => nextStep('network-connect');

/** Lets the device use its mobile network. */
export const connectCellular = (): Promise<void> =>
  attempt({ status: t('onboarding.network-connect.connecting-to-cellular') }, async signal => {
    const device = currentDevice();
    const other = { label: t('onboarding.network-connect.without-cellular'), run: goOnWithoutNetwork };
    if (!deviceIsa(device, 'comm-model/cellular')) {
      const text = t('onboarding.network-connect.device-fw-not-cell-capable');
      throw new Trouble({ text, other }, { isFinal: true });
    }
    // Begins before the command goes out, so that no status told in the meantime is missed.
    followModem();
    const outcome = await bringOnline({
      line: currentLine(),
      command: cellularCommand(device.cellular_settings),
      network_interface: 'cellular_interface',
      attempt: 'set-up-cellular',
      signal,
    });
    // A device that got online by its cable doesn't need the mobile network any more, so both
    // count as success.
    if (outcome === 'connected' || outcome === 'ethernet-connected') return goOn;
    if (outcome !== 'waits-for-network' && outcome !== 'too-late') {
      if (outcome === 'silent') throw new Trouble(wordingOf(outcome));
      const told = wordingOf(outcome);
      throw new Trouble({ ...told, text: `${told.text}\n${nameplateOf(device)}`, other });
    }
    // 'too-late' ends here too, in the words of 'waits-for-network': people may go on although no
    // connection was reported.
    const main = { label: t('continue'), run: goOn };
    throw new Trouble({ ...wordingOf('waits-for-network'), main }, { isFinal: true });
  });
