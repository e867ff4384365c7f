import { type DeviceCommand, commands } from '@/lib/protocol/commands';
import { type Fields, isFields } from '../http/fields';
import { endOfMessage, networkFields } from '@/lib/protocol/tcp';
import type { DeviceEvent } from '@/lib/protocol/events';

const end = Buffer.of(endOfMessage);

/** The timer's own names for a network, as its behaviours know them. */
const plainly = ({ event, ...said }: Fields): Fields =>
  event === 'ap_connect'
    ? {
        event,
        ...Object.fromEntries(
          Object.entries(networkFields).flatMap(([theirs, [ours]]) =>
            said[theirs] === undefined ? [] : [[ours, said[theirs]]],
          ),
        ),
      }
    : { event, ...said };

function commandIn(text: string): DeviceCommand | undefined {
  try {
    const message: unknown = JSON.parse(text);
    if (!isFields(message) || !Object.hasOwn(commands, String(message.event))) return undefined;
    return plainly(message) as unknown as DeviceCommand;
  } catch {
    return undefined;
  }
}

/** Reads commands off a stream. */
export class Reader {
  #text = '';

  /** The commands that are complete now. What makes no sense is passed over. */
  read(bytes: Buffer): readonly DeviceCommand[] {
    const parts = (this.#text + bytes.toString('latin1')).split(end.toString('latin1'));
    this.#text = parts.pop() ?? '';
    return parts.flatMap(part => commandIn(Buffer.from(part, 'latin1').toString()) ?? []);
  }
}

/** What the timer says, as it goes over the air; of itself it also tells the address, as it stands on its label. */
export const write = (event: DeviceEvent, mac: string): Buffer =>
  Buffer.concat([
    Buffer.from(JSON.stringify(event.event === 'device_info' ? { ...event, id: mac.toUpperCase() } : event)),
    end,
  ]);
