/*
 * Brings a device online by its cable, with a fixed address or one from the network. It first gets
 * a line to the device, asks whether the cable already works, and sends the command only if need
 * be. Failures reach the attempt as Trouble with words for people.
 */
import { type Line, ask } from '@/data/socket/ask';
import { Trouble, attempt } from '@/data/networking/attempt';
import { lineTo, noteWay } from './line';
import type { Ipv4Config } from '@/schema/network';
import { TimedOut } from '@/util/waiting';
import { bringOnline } from '@/data/networking/online';
import { cableCommand } from '@/data/networking/commands';
import { networkStatusDecision } from '@/data/device/network-status';
import { t } from '@/locales/core';
import { tellHost } from '@/data/networking/ask';
import { wordingOf } from '@/data/networking/wording';

async function isOnlineByCable(line: Line, signal: AbortSignal): Promise<boolean> {
  const question = { event: 'get_network_status', network_interface: 'ethernet_interface' } as const;
  // Only a timeout is reworded as a silent device; other failures, an abort among them, pass on
  // unchanged.
  const report = await ask(line, question, signal).catch(cause => {
    throw cause instanceof TimedOut ? new Trouble(wordingOf('silent'), { cause }) : cause;
  });
  return networkStatusDecision('ethernet', report, false) === 'ethernet-connected';
}

interface ByCable {
  readonly owner: AbortSignal;
  /** A fixed address; else the network gives it one. */
  readonly config?: Ipv4Config;
  /**
   * Returned to the attempt rather than called here, also when the cable was working already.
   */
  readonly done: () => void;
}

/** Lets the device use its cable. One that does so already is told nothing. */
export const goOnlineByCable = (deviceId: string, { owner, config, done }: ByCable): Promise<void> =>
  attempt(
    owner,
    { status: t('onboarding.network-connect.ethernet.connecting-description') },
    async signal => {
      const line = await lineTo(deviceId, signal);
      // With a fixed address this shortcut is skipped: being online by cable does not show that
      // the device uses that address.
      if (config === undefined && (await isOnlineByCable(line, signal))) return done;
      await tellHost(line);
      const outcome = await bringOnline({
        line,
        command: cableCommand(config),
        network_interface: 'ethernet_interface',
        attempt: 'ethernet',
        signal,
      });
      if (outcome !== 'connected' && outcome !== 'ethernet-connected') {
        throw new Trouble(wordingOf(outcome, t('onboarding.network-connect.your-network')));
      }
      noteWay(deviceId, 'ethernet');
      return done;
    },
  );
