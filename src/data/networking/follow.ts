import { type AskedDevice, type SocketPayload, waitFor } from '@/lib/socket';
import { type Attempt, type Outcome, networkStatusDecision } from './status';
import type { DeviceCommand } from '@/lib/protocol/commands';
import { print } from '@/util/log';
import { sleep } from '@/util/waiting';

/** A device that is being talked to, and how commands get to it at this time. */
export interface Line {
  readonly device: AskedDevice;
  readonly send: (command: DeviceCommand) => Promise<unknown>;
}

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

const isInAnother = (wanted: string | undefined, { ssid = '' }: SocketPayload) =>
  wanted !== undefined && ssid !== '' && ssid !== wanted;

/** How long a device may take to come online. */
const limitMs = 60_000;
const pauseMs = 2_000;
/** A device that is busy with its network may miss a question. */
const answerMs = 5_000;

/**
 * Asks the device again and again how it gets on with its network, until that is decided. One that has said nothing
 * by the end of the minute is "silent". Rejects only when the signal fires.
 */
export async function followNetwork(
  { device, send }: Line,
  { attempt, network_interface, ssid, since, signal }: Followed,
): Promise<Outcome | 'silent'> {
  let isHeard = false;
  for (;;) {
    await sleep(pauseMs, signal);
    signal.throwIfAborted();
    try {
      const report = await waitFor(device, 'network_status', {
        timeoutMs: answerMs,
        signal,
        send: () => send({ event: 'get_network_status', network_interface }),
      });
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
