/*
 * Opens support chats, lets customers into them and plays the agent on the simulator's clock while
 * `isManned` is on. `open` gives out a participant token, `enter` trades it for a connection
 * token, and messages and websockets then find their chat by that second one. Chats stay in the
 * list when they are over, but `enter` and `contactOf` refuse them.
 */
import { type Fields, isFields, textOf } from '../http/fields';
import { Refusal, notAuthorized } from '../cloud/refusal';
import type { Clock } from '../clock';
import { Contact } from './contact';
import type { WebSocket } from 'ws';

const dayMs = 86_400_000;
/**
 * Compared with `length`, which counts UTF-16 units: 1,024 pass, 1,025 are refused.
 */
const longestMessage = 1_024;

const answers = [
  'Your timer reports a wiring fault there. Is its wire still firmly in its clamp?',
  'Then all is well. Happy watering!',
];

/** The maker's support, which people reach by chat. */
export class SupportDesk {
  readonly #clock: Clock;
  #contacts: readonly Contact[] = [];
  /** Ana greets, reads, types and answers by herself; else whoever plays her does it. */
  isManned = true;

  constructor(clock: Clock) {
    this.#clock = clock;
  }

  /** The chats, the latest one last. */
  get contacts(): readonly Contact[] {
    return this.#contacts;
  }

  /** The latest chat. */
  get contact(): Contact {
    const contact = this.#contacts.at(-1);
    if (!contact) throw new Error('Nobody has asked the support');
    return contact;
  }

  open(user: unknown): Fields {
    // Only the first word is kept for the greeting: `Garden Owner` becomes `Garden`.
    const [name = ''] = textOf(isFields(user) ? user.display_name : undefined).split(' ');
    const contact = new Contact(this.#clock, name);
    this.#contacts = [...this.#contacts, contact];
    return {
      chat_details: {
        contact_id: contact.id,
        participant_id: contact.participantId,
        participant_token: contact.participantToken,
      },
    };
  }

  /** Lets the customer in, again after each break; once a chat is over nobody gets in. */
  enter(token: string | undefined, url: string): Fields {
    const contact = this.#contacts.find(({ participantToken }) => participantToken === token);
    if (!contact || contact.isOver) throw notAuthorized(403);
    // The customer's join puts an item into the chat at once, so whoever enters again finds it
    // filled and isn't greeted twice.
    if (contact.items.length === 0) {
      contact.join('CUSTOMER');
      this.#later(1_000, contact, () => {
        contact.join();
        contact.say(`Hello ${contact.customer}, how can I help?`);
      });
    }
    const expiry = this.#clock.iso(dayMs);
    return {
      Websocket: {
        Url: `${url.replace(/^http/, 'ws')}/support?token=${contact.connectionToken}`,
        ConnectionExpiry: expiry,
      },
      ConnectionCredentials: { ConnectionToken: contact.connectionToken, Expiry: expiry },
    };
  }

  /** The chat that the customer is in. */
  contactOf(token: string | null | undefined): Contact {
    const contact = this.#contacts.find(({ connectionToken }) => connectionToken === token);
    if (!contact || contact.isOver) throw notAuthorized(403);
    return contact;
  }

  take(contact: Contact, { Content, ClientToken }: Fields): Fields {
    if (textOf(Content).length > longestMessage) throw new Refusal(400, { message: 'Content is too long' });
    const { Id, AbsoluteTime } = contact.take(textOf(Content), textOf(ClientToken));
    // The answers take turns by the number of messages heard, the new one included: the first
    // message gets answer 0, the second answer 1, the third answer 0 again.
    const answer = answers[(contact.heard.length - 1) % answers.length] ?? '';
    // All three delays count from now, not from one another: read after one second, typing after
    // two, the answer after five.
    this.#later(1_000, contact, () => contact.read());
    this.#later(2_000, contact, () => contact.type());
    this.#later(5_000, contact, () => contact.say(answer));
    return { Id, AbsoluteTime };
  }

  /**
   * The upgrade is done by now, so an unknown token can't be refused with a status; its socket is
   * dropped instead.
   */
  connect(socket: WebSocket, query: URLSearchParams): void {
    const contact = this.#contacts.find(({ connectionToken }) => connectionToken === query.get('token'));
    if (contact) contact.add(socket);
    else socket.terminate();
  }

  closeAll(): void {
    for (const contact of this.#contacts) contact.cut();
  }

  /**
   * Checks when the time has come, not when the act is planned: if the chat ends or `isManned` is
   * turned off in between, what was still to come is left out.
   */
  #later(ms: number, contact: Contact, act: () => void) {
    this.#clock.after(ms, () => {
      if (this.isManned && !contact.isOver) act();
    });
  }
}
