import { type NetworkInterface, followNetwork } from './follow';
import type { Attempt } from '@/data/device/network-status';
import { BleFailure } from '@/lib/ble/core';
import type { DeviceCommand } from '@/lib/protocol/commands';
import type { Line } from '@/data/socket/ask';
import { print } from '@/util/log';
import { within } from '@/util/waiting';

/** How long a command may take to leave the phone. */
const sendMs = 10_000;

interface Online {
  readonly line: Line;
  /** What the device is told of its network. */
  readonly command: DeviceCommand;
  readonly network_interface: NetworkInterface;
  readonly attempt: Attempt;
  readonly signal: AbortSignal;
}

/** Tells the device of its network, and follows what comes of that. */
export async function bringOnline({ line, command, signal, ...followed }: Online) {
  const since = Date.now();
  try {
    await within(line.write(command), { timeoutMs: sendMs, signal });
  } catch (failure) {
    signal.throwIfAborted();
    if (failure instanceof BleFailure) throw failure;
    print('The device takes no command:', failure);
    return 'silent' as const;
  }
  const ssid = command.event === 'ap_connect' ? command.ssid : undefined;
  return followNetwork(line, { ...followed, ssid, since, signal });
}
