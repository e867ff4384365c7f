import { type DeviceCommand, commands, questions } from '@/lib/protocol/commands';
import { type Fields, isFields, textOf } from '../http/fields';
import { mayControl, mayUse } from './access';
import type { Accounts } from './accounts';
import type { DeviceEvent } from '@/lib/protocol/events';
import type { DeviceFleet } from '../devices/fleet';
import type { DeviceRecord } from '@/schema/device';
import type { Faults } from '../faults';
import type { Tables } from './tables';
import type { User } from '@/schema/records';
import type { WebSocket } from 'ws';

interface Parts {
  readonly tables: Tables;
  readonly accounts: Accounts;
  readonly faults: Faults;
  readonly devices: DeviceFleet;
}

/** What an app sends: most of it is for a device. */
interface Message extends Fields {
  readonly event: string;
}

/** Whoever may only look at a device can ask how it is. */
const isQuestion = ({ event }: Message) => Object.hasOwn(questions, event);

const isCommand = (message: Message): message is Message & DeviceCommand =>
  Object.hasOwn(commands, message.event);

/** Who waters nothing by hand stops. */
const meant = (message: Message): Message =>
  message.event === 'change_mode' && Array.isArray(message.stations) && message.stations.length === 0
    ? { event: 'stop_watering', device_id: message.device_id }
    : message;

function parse(text: string): Message | undefined {
  try {
    const message: unknown = JSON.parse(text);
    return isFields(message) ? meant({ ...message, event: textOf(message.event) }) : undefined;
  } catch {
    return undefined;
  }
}

/** The cloud's live connections: commands go in to the devices, and what devices say comes out to their people. */
export class Sockets {
  readonly #people = new Map<WebSocket, User | undefined>();
  /** Connections that have died without being closed: nothing gets through any more. */
  readonly #dead = new WeakSet<WebSocket>();
  readonly #parts: Parts;
  /** By which hub each connection hears a device: by the one of the moment at which the app asked. */
  readonly #hubs = new WeakMap<WebSocket, Map<string, unknown>>();
  /** What arrived from apps, the pings aside. */
  readonly heard: Message[] = [];

  constructor(parts: Parts) {
    this.#parts = parts;
  }

  add(socket: WebSocket): void {
    this.#people.set(socket, undefined);
    socket.on('message', (data: Buffer) => this.#hear(socket, data.toString()));
    socket.on('close', () => this.#people.delete(socket));
  }

  /** Sends it to everyone who may use the device and is connected. */
  tell(device: DeviceRecord, event: DeviceEvent): void {
    const { tables, faults } = this.#parts;
    const listeners = [...this.#people].filter(
      ([socket, user]) =>
        user && !this.#dead.has(socket) && mayUse(tables, user, device) && this.#isHeard(socket, device),
    );
    if (listeners.length === 0) return;
    const whole = JSON.stringify({ ...event, device_id: device.id });
    const isCut = faults.strike(device.mac_address ?? '', 'cutsFrame') !== undefined;
    const frame = isCut ? whole.slice(0, whole.length / 2) : whole;
    for (const [socket] of listeners) socket.send(frame);
  }

  /** Looks whether a fault has struck: those that are open now die of it, and new ones work. */
  follow(): void {
    if (!this.#parts.faults.strikeConnections()) return;
    for (const socket of this.#people.keys()) this.#dead.add(socket);
  }

  closeAll(): void {
    for (const socket of this.#people.keys()) socket.terminate();
  }

  #isHeard(socket: WebSocket, { id, device_gateway_topic: hub }: DeviceRecord): boolean {
    const known = this.#hubs.get(socket)?.get(id);
    return known === undefined || known === hub;
  }

  #hear(socket: WebSocket, text: string) {
    const message = parse(text);
    if (!message || this.#dead.has(socket)) return;
    if (message.event === 'ping') return socket.send(JSON.stringify({ event: 'pong' }));
    if (message.event === 'app_connection') {
      const key = message.nebix_session_token;
      this.#people.set(socket, typeof key === 'string' ? this.#parts.accounts.userOf(key) : undefined);
      const hubs = this.#parts.tables.devices.all.map(one => [one.id, one.device_gateway_topic] as const);
      this.#hubs.set(socket, new Map(hubs));
      return;
    }
    this.heard.push(message);
    const user = this.#people.get(socket);
    if (message.event === 'send_network_topology')
      return this.#callAll(textOf(message.network_topology_id), user);
    const device = this.#parts.tables.devices.find(textOf(message.device_id));
    if (!isCommand(message) || !user || !device) return;
    const may = isQuestion(message) ? mayUse : mayControl;
    if (!may(this.#parts.tables, user, device)) return;
    if (message.event === 'subscribe_device') {
      this.#hubs.get(socket)?.set(device.id, device.device_gateway_topic);
      return;
    }
    this.#parts.devices.pass(device, message, () => socket.terminate());
  }

  /** The hubs call all that share the network, and pass on how well they hear each. */
  #callAll(networkId: string, user: User | undefined) {
    const { tables, devices } = this.#parts;
    for (const { device_id } of tables.network_topologies.find(networkId)?.devices ?? []) {
      const device = tables.devices.find(device_id);
      if (!user || !device || !mayUse(tables, user, device)) continue;
      devices.pass(device, { event: 'get_device_status_info' }, () => {});
    }
  }
}
