import { type NetworkInterface, followNetwork } from '@/data/networking/follow';
import type { Attempt } from '@/data/networking/status';
import type { DeviceCommand } from '@/lib/protocol/commands';
import { currentLine } from './line';
import { within } from '@/util/waiting';

/** How long a command may take to leave the phone. */
const sendMs = 10_000;

/** Tells the device of its network, and follows what comes of that. */
export async function bringOnline(
  command: DeviceCommand,
  network_interface: NetworkInterface,
  signal: AbortSignal,
  attempt: Attempt = 'set-up',
) {
  const since = Date.now();
  const line = currentLine();
  await within(line.send(command), { timeoutMs: sendMs, signal });
  return followNetwork(line, { attempt, network_interface, since, signal });
}
