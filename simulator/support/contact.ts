/*
 * Keeps one support chat: the tokens that lead to it, what was said and done in it, and the
 * sockets on which the customer listens. Messages, joins and leaves are stored in `items` and then
 * sent to every socket, while typing and read receipts are only sent and leave no trace in
 * `items`. A socket that is added late gets nothing replayed, so what it missed has to be read
 * from `items`.
 */
import { type Fields, isFields, textOf } from '../http/fields';
import type { Clock } from '../clock';
import type { WebSocket } from 'ws';
import { randomUUID } from 'node:crypto';

const agentName = 'Ana';

const event = (name: string) => `application/vnd.amazonaws.connect.event.${name}`;

type Role = 'AGENT' | 'CUSTOMER' | 'SYSTEM';

interface Item extends Fields {
  readonly Id: string;
  readonly AbsoluteTime: string;
}

/** One chat, as the chat service holds it between a customer and an agent. */
export class Contact {
  readonly id = randomUUID();
  readonly participantId = randomUUID();
  /**
   * The app gets this when the chat opens and trades it for the connection token.
   */
  readonly participantToken = randomUUID();
  /**
   * Names the chat in later calls and in the websocket's address; it stays the same when the
   * customer connects again.
   */
  readonly connectionToken = randomUUID();
  readonly customer: string;
  isOver = false;
  /**
   * Each new item makes a new array, so one that was handed out earlier doesn't grow.
   */
  items: readonly Item[] = [];
  readonly #clock: Clock;
  readonly #sockets = new Set<WebSocket>();
  /** By the name that the app gave them: what comes twice counts once. */
  readonly #taken = new Map<string, Item>();

  constructor(clock: Clock, customer: string) {
    this.#clock = clock;
    this.customer = customer;
  }

  /** What the customer said. */
  get heard(): readonly string[] {
    return this.items
      .filter(({ ParticipantRole, Type }) => ParticipantRole === 'CUSTOMER' && Type === 'MESSAGE')
      .map(({ Content }) => textOf(Content));
  }

  /** How many ways lead to the customer now. */
  get connections(): number {
    return this.#sockets.size;
  }

  add(socket: WebSocket): void {
    this.#sockets.add(socket);
    // Without this, `connections` would count sockets that are gone and `#tell` would go on
    // sending to them.
    socket.on('close', () => this.#sockets.delete(socket));
    socket.on('message', (data: Buffer) => this.#hear(socket, data.toString()));
  }

  /** The customer's connections break; they may be made again. */
  cut(): void {
    for (const socket of this.#sockets) socket.terminate();
  }

  /**
   * When a name comes again, the item first stored under it is returned, and nothing is added or
   * sent. The texts aren't compared: `a` and then `b` under one name both give the item with `a`.
   */
  take(text: string, name: string): Item {
    const known = this.#taken.get(name);
    if (known) return known;
    const item = this.#say('CUSTOMER', text);
    this.#taken.set(name, item);
    return item;
  }

  join(role: Role = 'AGENT'): void {
    this.#happen('participant.joined', role);
  }

  type(): void {
    this.#tell({ ...this.#item('AGENT'), Type: 'EVENT', ContentType: event('typing') });
  }

  say(text: string): void {
    this.#say('AGENT', text);
  }

  /** The agent has seen all that the customer said. */
  read(): void {
    const last = this.items.findLast(
      ({ ParticipantRole, Type }) => ParticipantRole === 'CUSTOMER' && Type === 'MESSAGE',
    );
    // The receipt names the latest customer message only; before the first one there is nothing to
    // confirm.
    if (!last) return;
    const receipt = { ReadTimestamp: this.#clock.iso(), RecipientParticipantId: randomUUID() };
    this.#tell({
      ...this.#item('AGENT'),
      Type: 'MESSAGEMETADATA',
      ContentType: event('message.read'),
      MessageMetadata: { MessageId: last.Id, Receipts: [receipt] },
    });
  }

  /** Somebody leaves, and with them the chat is over. */
  end(role: Role = 'AGENT'): void {
    // A second call would otherwise put another pair of leaving and ending events into the chat.
    if (this.isOver) return;
    this.#happen('participant.left', role);
    this.#happen('chat.ended', 'SYSTEM');
    this.isOver = true;
  }

  #item(role: Role) {
    const DisplayName = role === 'AGENT' ? agentName : role === 'CUSTOMER' ? this.customer : 'SYSTEM_MESSAGE';
    return { Id: randomUUID(), AbsoluteTime: this.#clock.iso(), ParticipantRole: role, DisplayName };
  }

  #say(role: Role, Content: string): Item {
    return this.#keep({ ...this.#item(role), Type: 'MESSAGE', ContentType: 'text/plain', Content });
  }

  #happen(name: string, role: Role) {
    this.#keep({ ...this.#item(role), Type: 'EVENT', ContentType: event(name) });
  }

  #keep(item: Item): Item {
    this.items = [...this.items, item];
    this.#tell(item);
    return item;
  }

  /** Chat items travel as a text within the frame. */
  #tell(item: Fields) {
    // The contact ids are put on here only, so the stored items are without them.
    const content = JSON.stringify({ ...item, ContactId: this.id, InitialContactId: this.id });
    for (const socket of this.#sockets) {
      socket.send(JSON.stringify({ topic: 'aws/chat', contentType: 'application/json', content }));
    }
  }

  /**
   * Answers the frames that keep the line up; what the customer writes comes through `take`
   * instead. A subscription gets its own list of topics back, and a topic that isn't in the table
   * gets no answer.
   */
  #hear(socket: WebSocket, text: string) {
    const frame: unknown = JSON.parse(text);
    const { topic, content } = isFields(frame) ? frame : {};
    const answers: Fields = {
      'aws/subscribe': { content: { status: 'success', topics: isFields(content) ? content.topics : [] } },
      'aws/heartbeat': {},
      'aws/ping': { statusCode: 200, statusContent: 'OK' },
    };
    const answer = answers[textOf(topic)];
    if (isFields(answer)) socket.send(JSON.stringify({ topic, ...answer }));
  }
}
