/*
 * Brings a device online over its mobile network, through a line that does not depend on the
 * network being set up. Success returns done to the attempt. An outcome that may still turn good
 * is noted as the device's way too, yet ends as a final trouble that offers to leave or to try
 * again.
 */
import { Trouble, attempt } from '@/data/networking/attempt';
import { lineTo, noteWay } from './line';
import { bringOnline } from '@/data/networking/online';
import { cellularCommand } from '@/data/networking/commands';
import { goBack } from '@/lib/navigation';
import { readDevice } from '@/db/core';
import { t } from '@/locales/core';
import { tellHost } from '@/data/networking/ask';
import { wordingOf } from '@/data/networking/wording';

/** Lets the device use its mobile network. */
export const goOnlineByCellular = (deviceId: string, owner: AbortSignal, done: () => void): Promise<void> =>
  attempt(owner, { status: t('onboarding.network-connect.connecting-to-cellular') }, async signal => {
    const line = await lineTo(deviceId, signal);
    await tellHost(line);
    const outcome = await bringOnline({
      line,
      command: cellularCommand(readDevice(deviceId).cellular_settings),
      network_interface: 'cellular_interface',
      attempt: 'cellular',
      signal,
    });
    // A device that reports its cable counts as online as well.
    if (outcome === 'connected' || outcome === 'ethernet-connected') {
      noteWay(deviceId, 'cellular');
      return done;
    }
    if (outcome !== 'waits-for-network' && outcome !== 'too-late') throw new Trouble(wordingOf(outcome));
    // It has taken the settings, and goes online when the network lets it. People need not stand there.
    noteWay(deviceId, 'cellular');
    const main = { label: t('done'), run: goBack };
    const other = { label: t('try-again'), run: () => void goOnlineByCellular(deviceId, owner, done) };
    // 'too-late' is told in the words of 'waits-for-network', since both leave the settings with
    // the device.
    throw new Trouble({ ...wordingOf('waits-for-network'), main, other }, { isFinal: true });
  });
