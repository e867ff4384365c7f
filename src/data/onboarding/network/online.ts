import { type NetworkInterface, followNetwork } from '@/data/networking/follow';
import type { Attempt } from '@/data/networking/status';
import { BleFailure } from '@/lib/ble/core';
import type { DeviceCommand } from '@/lib/protocol/commands';
import { currentLine } from './line';
import { print } from '@/util/log';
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
  try {
    await within(line.send(command), { timeoutMs: sendMs, signal });
  } catch (failure) {
    signal.throwIfAborted();
    if (failure instanceof BleFailure) throw failure;
    print('The device takes no command:', failure);
    return 'silent' as const;
  }
  return followNetwork(line, { attempt, network_interface, since, signal });
}
