import { type Attempt, type Outcome, networkStatusDecision } from '@/data/device/network-status';
import { type Line, ask } from '@/data/socket/ask';
import type { DeviceCommand } from '@/lib/protocol/commands';
import type { DeviceEvent } from '@/lib/protocol/events';
import { print } from '@/util/log';
import { sleep } from '@/util/waiting';

export type NetworkInterface = DeviceCommand<'get_network_status'>['network_interface'];

interface Followed {
  readonly attempt: Attempt;
  readonly network_interface: NetworkInterface;
  /** The Wi-Fi that it was told to join. For a moment it may still be in the one before. */
  readonly ssid?: string | undefined;
  /** When the attempt began, before the device was told of its network. */
  readonly since: number;
  readonly signal: AbortSignal;
}

const isInAnother = (wanted: string | undefined, { ssid = '' }: DeviceEvent<'network_status'>) =>
  wanted !== undefined && ssid !== '' && ssid !== wanted;

/** How long a device may take to come online. */
const limitMs = 60_000;
const pauseMs = 2_000;

/**
 * Asks the device again and again how it gets on with its network, until that is decided. One that has said nothing
 * by the end of the minute is "silent". Rejects only when the signal fires.
 */
export async function followNetwork(
  line: Line,
  { attempt, network_interface, ssid, since, signal }: Followed,
): Promise<Outcome | 'silent'> {
  let isHeard = false;
  for (;;) {
    await sleep(pauseMs, signal);
    signal.throwIfAborted();
    try {
      const report = await ask(line, { event: 'get_network_status', network_interface }, signal);
      isHeard = true;
      const isLate = Date.now() - since >= limitMs;
      const outcome = networkStatusDecision(attempt, report, isLate);
      const isStillElsewhere = outcome === 'connected' && isInAnother(ssid, report);
      if (outcome !== undefined && !isStillElsewhere) return outcome;
      if (isLate) return 'too-late';
    } catch (failure) {
      signal.throwIfAborted();
      print('No word from the device about its network:', failure);
      if (Date.now() - since >= limitMs) return isHeard ? 'too-late' : 'silent';
    }
  }
}
