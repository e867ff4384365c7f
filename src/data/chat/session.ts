import type { ChatClient, ChatEvent } from './client';
import { type ChatItem, isChatMessage, withMessage, withTranscript } from './messages';
import { type Limits, within } from '@/util/waiting';
import { type Talk, afterEvent, isDisconnected, silence, withState } from './talk';
import { error, warn } from '@/util/log';
import { publish, readUntil, topicSub, unsub } from '@/lib/pipeline';
import type { SupportChat } from '@/schema/chat';

/** Who types says so again and again; after this time without a word they have stopped. */
const typingMs = 15_000;
/** How long the service may take to say that a chat is over. */
const endingMs = 5_000;

const outcomes = ['on-connection-established', 'on-connection-broken', 'on-ended'] as const;

let created = 0;

/** One chat with the support, seen from this person's end. */
export class ChatSession {
  readonly #parts: Omit<SupportChat, keyof Talk>;
  readonly #client: ChatClient;
  /** Every chat has topics of its own, so that news of an earlier one never pass for news of this one. */
  readonly #name = `chat-${(created += 1)}`;
  readonly #changed: (chat: SupportChat) => void;
  #talk = silence;
  #connecting: Promise<unknown> | undefined;
  #typing: ReturnType<typeof setTimeout> | undefined;
  #wasConnected = false;
  #isAbandoned = false;

  constructor(
    parts: Omit<SupportChat, keyof Talk>,
    client: ChatClient,
    changed: (chat: SupportChat) => void,
  ) {
    this.#parts = parts;
    this.#client = client;
    this.#changed = changed;
    client.listen((event, item) => this.#hear(event, item));
  }

  get current(): SupportChat {
    return { ...this.#parts, ...this.#talk };
  }

  subscribe(event: ChatEvent, handler: (item: ChatItem) => void): void {
    topicSub(this.#topic(event), this.#name, handler);
  }

  /** Resolves once the chat stands; fails when it doesn't come about. */
  async connect(limits: Limits): Promise<void> {
    this.#become('connecting');
    try {
      const send = () => (this.#connecting = this.#client.connect());
      await readUntil(outcomes.map(this.#topic), () => true, { ...limits, send });
      if (isDisconnected(this.current)) throw new Error('The chat was over before it began');
    } catch (failure) {
      warn('Could not connect!', failure);
      this.disconnect();
      throw failure;
    }
  }

  /** Leaves the chat. It is over when the service says so, or says nothing for too long. */
  disconnect(): void {
    this.#become('disconnecting');
    void this.#leave();
    setTimeout(() => {
      if (this.#talk.state['connection-state'] === 'disconnecting') this.#publish('on-ended', {});
    }, endingMs);
  }

  /** Resolves once the service has the message. The same name again means the same message. */
  async sendMessage(text: string, name: string): Promise<void> {
    const { Id: id, AbsoluteTime: time } = await this.#client.sendMessage(text, name);
    if (id === undefined || time === undefined) throw new Error('The service says nothing of the message');
    const message = {
      id,
      'absolute-time': time,
      message: text,
      'content-type': 'chat-message/text-plain',
      'participant-role': 'customer',
    } as const;
    this.#change({ ...this.#talk, messages: withMessage(this.#talk.messages, message) });
  }

  /** Takes over what has been said so far. */
  async getTranscript(): Promise<void> {
    try {
      const items = await this.#client.getTranscript();
      const said = this.#talk.messages.filter(isChatMessage);
      this.#change({ ...this.#talk, messages: withTranscript(said, items) });
    } catch (failure) {
      error('Error retrieving transcript!', failure);
      this.disconnect();
    }
  }

  /** Nobody cares for this chat any more: the agent hears that the person has left, and here nothing is heard. */
  abandon(): void {
    if (this.#isAbandoned) return;
    this.#isAbandoned = true;
    clearTimeout(this.#typing);
    unsub(this.#name);
    const isOver = ['broken', 'ended'].includes(this.#talk.state['connection-state']);
    const left = isOver ? undefined : this.#leave();
    void Promise.resolve(left).then(() => this.#client.close());
  }

  readonly #topic = (event: ChatEvent) => `${this.#name}.${event}`;

  #publish(event: ChatEvent, item: ChatItem) {
    if (!this.#isAbandoned) publish(this.#topic(event), item);
  }

  #change(talk: Talk) {
    this.#talk = talk;
    if (!this.#isAbandoned) this.#changed(this.current);
  }

  #become(state: Talk['state']['connection-state']) {
    this.#change(withState(this.#talk, { 'connection-state': state }));
  }

  /** Who is still being let in leaves after that: before, the service knows of nobody who could. */
  async #leave(): Promise<void> {
    try {
      await this.#connecting;
      await within(this.#client.disconnectParticipant(), { timeoutMs: endingMs });
    } catch (failure) {
      warn('The service was not told that the person leaves the chat:', failure);
    }
  }

  #hear(event: ChatEvent, item: ChatItem) {
    if (this.#isAbandoned) return;
    this.#change(afterEvent(this.#talk, event, item));
    if (event === 'on-typing') this.#awaitSilence();
    if (event === 'on-connection-established') void this.#catchUp();
    this.#publish(event, item);
  }

  #awaitSilence() {
    clearTimeout(this.#typing);
    this.#typing = setTimeout(
      () => this.#change(withState(this.#talk, { 'agent-is-typing': false })),
      typingMs,
    );
  }

  /** What was said while the connection was away comes with no event of its own. */
  async #catchUp(): Promise<void> {
    const isFirst = !this.#wasConnected;
    this.#wasConnected = true;
    if (isFirst) return;
    try {
      const items = await this.#client.getTranscript();
      this.#change({ ...this.#talk, messages: withTranscript(this.#talk.messages, items) });
    } catch (failure) {
      warn('Could not ask what was said meanwhile:', failure);
    }
  }
}
