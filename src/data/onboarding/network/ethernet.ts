/*
 * Brings a device online by its cable and opens what comes next. `connectEthernet` sends the cable
 * command, with a fixed address or without one, and waits for the outcome. A device that reports
 * another connection instead is let through as well; the remaining outcomes become a `Trouble` for
 * people to read.
 */
import type { Ipv4Config } from '@/schema/network';
import { Trouble } from '@/data/networking/attempt';
import { attempt } from './attempt';
import { bringOnline } from '@/data/networking/online';
import { cableCommand } from '@/data/networking/commands';
import { currentLine } from './line';
import { navigate } from '@/lib/navigation';
import { nextStep } from '../runner';
import { t } from '@/locales/core';
import { wordingOf } from '@/data/networking/wording';
import { write } from '@/db/core';

/** Goes on by the way that the device says it has found. */
function goOnOnline(isByCable: boolean): void | Promise<void> {
  write('onboarding.current-device.network_interface', isByCable ? 'ethernet' : 'wifi');
  return isByCable ? navigate('onboarding.network-connect.ethernet-success') : nextStep('network-connect');
}

/** Lets the device use its cable: with the address that the network gives it, or with this one. */
export function connectEthernet(config?: Ipv4Config): Promise<void> {
  const manually = {
    label: t('onboarding.network-connect.ethernet.configure-manually'),
    run: () => navigate('onboarding.network-connect.ethernet-advanced-setup'),
  };
  // Only an attempt without a fixed address offers to type one in: `connectEthernet()` gives `{
  // other: manually }`, `connectEthernet(config)` gives `{}`.
  const other = config === undefined ? { other: manually } : {};
  const status = t('onboarding.network-connect.ethernet.connecting-description');
  return attempt({ status, ...other }, async signal => {
    const outcome = await bringOnline({
      line: currentLine(),
      command: cableCommand(config),
      network_interface: 'ethernet_interface',
      attempt: 'set-up',
      signal,
    });
    const isByCable = outcome === 'ethernet-connected';
    if (!isByCable && outcome !== 'connected') {
      const told = wordingOf(outcome, t('onboarding.network-connect.your-network'));
      // Without a cable no address helps, so that message has a picture in place of the button.
      throw new Trouble(
        outcome === 'no-cable' ? { ...told, picture: 'network-cable' } : { ...told, ...other },
      );
    }
    // 'connected' gets here with `isByCable` false, and is noted as Wi-Fi.
    return () => goOnOnline(isByCable);
  });
}
