import { type AnswerTo, type AnsweredCommand, type DeviceCommand, commands } from '@/lib/protocol/commands';
import { type AskedDevice, waitFor } from '@/lib/socket';
import { readEvent } from './read-event';
import { writeTo } from './write';

/** A device that is being talked to, and how commands get to it at this time. */
export interface Line {
  readonly device: AskedDevice;
  readonly write: (command: DeviceCommand) => Promise<unknown>;
}

/** Whichever way leads to the device. */
export const lineOf = (deviceId: string): Line => ({
  device: deviceId,
  write: command => writeTo(deviceId, command),
});

/**
 * Asks the device and gives what it says to that, as in `const { ssid } = await ask(line, { event:
 * 'get_network_status', … }, signal)`. What answers a command, and within what time, stands in the table of commands:
 * after that it rejects with `TimedOut`.
 */
export async function ask<const Command extends AnsweredCommand>(
  { device, write }: Line,
  command: Command,
  signal?: AbortSignal,
): Promise<AnswerTo<Command>> {
  const { answers, withinMs } = commands[command.event];
  const names: readonly (string | undefined)[] = answers;
  const answer = await waitFor(device, ({ event }) => names.includes(event), {
    timeoutMs: withinMs,
    signal,
    send: () => write(command),
  });
  return readEvent(answer) as AnswerTo<Command>;
}
