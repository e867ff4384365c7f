import { endOfMessage, networkFields } from '@/lib/protocol/tcp';
import type { DeviceCommand } from '@/lib/protocol/commands';
import type { Partition } from '../partition';
import type { SocketPayload } from '@/lib/socket';
import { bytesToText } from '@/util/bytes';
import { compactMap } from '@/util/collection';
import { isPlainObject } from '@/util/equal';
import { parseJson } from '@/util/json';
import { snakeifyEvent } from '../common';

type Message = Readonly<Record<string, unknown>>;

/** Of a command to join a network nothing else may be said: the timer knows no other fields. */
function serialize(command: Message): Message {
  if (command.event !== 'ap_connect') return command;
  const fields = Object.entries(networkFields).map(([name, names]) => [
    name,
    names.map(known => command[known]).find(value => value !== undefined),
  ]);
  return compactMap({ event: command.event, ...Object.fromEntries(fields) });
}

/** The command as the timer reads it. */
export const encode = (command: DeviceCommand): Uint8Array =>
  new TextEncoder().encode(JSON.stringify(serialize(command)) + String.fromCharCode(endOfMessage));

/** What the timer said, without the end of the message; undefined for what makes no sense. */
export function decode(bytes: Uint8Array): SocketPayload | undefined {
  const message = parseJson(bytesToText(bytes));
  if (!isPlainObject(message)) return undefined;
  const { id, ...fields } = snakeifyEvent(message);
  return typeof id === 'string' ? { ...fields, id: id.toLowerCase() } : fields;
}

/** No timer has so much to say: the end of such a message got lost. */
const longest = 65_536;

/** Takes the whole messages out of what has arrived, in whichever pieces that was. */
export function partitionStream(bytes: Uint8Array): Partition<SocketPayload> {
  const items: SocketPayload[] = [];
  let start = 0;
  for (let end = bytes.indexOf(endOfMessage); end >= 0; end = bytes.indexOf(endOfMessage, start)) {
    const message = decode(bytes.subarray(start, end));
    if (message !== undefined) items.push(message);
    start = end + 1;
  }
  const rest = bytes.slice(start);
  return rest.length > longest ? { items } : { items, rest };
}
