import { within } from '@/util/waiting';

interface LinkParts {
  readonly url: () => string;
  /** The first message on every new connection. */
  readonly hello: () => object;
  readonly hear: (text: string) => void;
  readonly noteOpen: (isOpen: boolean) => void;
}

interface Connection {
  readonly socket: WebSocket;
  /** Resolves once the connection takes messages. */
  readonly opened: Promise<void>;
}

/** What waits for the connection is either sent within this time or given up: no device acts on an old wish. */
const openWithinMs = 10_000;
const firstPauseMs = 1_000;
const longestPauseMs = 60_000;
/** Whoever sent nothing for so long was asleep: the other end may have given up without a word. */
const asleepMs = 60_000;

const untilOpen = (socket: WebSocket) =>
  new Promise<void>((resolve, reject) => {
    socket.addEventListener('open', () => resolve());
    socket.addEventListener('close', () => reject(new Error('The connection was closed')));
  });

/** One websocket that is opened again, after growing pauses, for as long as it is wanted. */
export class Link {
  readonly #parts: LinkParts;
  /** The newest connection. Whatever an older one still does goes unheard. */
  #current: Connection | undefined;
  #isWanted = false;
  #pauseMs = firstPauseMs;
  #openedAt = Infinity;
  #sentAt = 0;
  #nextTry: ReturnType<typeof setTimeout> | undefined;
  /** Runs while a word of the other end is due. */
  #patience: ReturnType<typeof setTimeout> | undefined;
  #dueAt = 0;

  constructor(parts: LinkParts) {
    this.#parts = parts;
  }

  /** Resolves once the link is open, at once when it is; rejects when that fails now. */
  async connect(): Promise<void> {
    this.#isWanted = true;
    const { readyState = WebSocket.CLOSED } = this.#current?.socket ?? {};
    if (readyState > WebSocket.OPEN) {
      this.#drop(this.#current);
      this.#open();
    }
    await this.#current?.opened;
  }

  /** Sends the message; throws when the link is not open. */
  send(message: object): void {
    const socket = this.#current?.socket;
    if (socket?.readyState !== WebSocket.OPEN) throw new Error('The connection is closed');
    this.#sentAt = Date.now();
    socket.send(JSON.stringify(message));
  }

  /**
   * Sends something that the other end answers. Connections can die without closing: one on which nothing at all
   * arrives within that time is replaced by a new one.
   */
  ask(message: object, withinMs: number): void {
    this.send(message);
    const due = Date.now() + withinMs;
    if (this.#patience !== undefined && this.#dueAt <= due) return;
    this.#stopWaiting();
    this.#dueAt = due;
    this.#patience = setTimeout(() => this.#replace(), withinMs);
  }

  /** Closes the link for good. */
  disconnect(): void {
    this.#isWanted = false;
    this.#pauseMs = firstPauseMs;
    clearTimeout(this.#nextTry);
    this.#drop(this.#current);
  }

  /** Doesn't wait for the end of a pause: things may have changed. */
  wake(): void {
    if (Date.now() - this.#sentAt > asleepMs) return this.#replace();
    this.#pauseMs = firstPauseMs;
    if (this.#isWanted) this.#tryAgain();
  }

  #replace(): void {
    this.#drop(this.#current);
    this.#pauseMs = firstPauseMs;
    if (this.#isWanted) this.#tryAgain();
  }

  #stopWaiting(): void {
    clearTimeout(this.#patience);
    this.#patience = undefined;
  }

  #open(): void {
    clearTimeout(this.#nextTry);
    const socket = new WebSocket(this.#parts.url());
    const connection: Connection = { socket, opened: this.#begin(socket) };
    this.#current = connection;
    this.#sentAt = Date.now();
    socket.addEventListener('message', ({ data }) => {
      if (this.#current !== connection || typeof data !== 'string') return;
      this.#stopWaiting();
      this.#parts.hear(data);
    });
    socket.addEventListener('close', () => this.#drop(connection));
    connection.opened.catch(() => this.#drop(connection));
  }

  async #begin(socket: WebSocket): Promise<void> {
    await within(untilOpen(socket), { timeoutMs: openWithinMs });
    if (this.#current?.socket !== socket) throw new Error('The connection is not wanted any more');
    socket.send(JSON.stringify(this.#parts.hello()));
    this.#openedAt = Date.now();
    this.#parts.noteOpen(true);
  }

  #drop(connection: Connection | undefined): void {
    if (connection === undefined || this.#current !== connection) return;
    this.#current = undefined;
    this.#stopWaiting();
    connection.socket.close();
    this.#parts.noteOpen(false);
    if (!this.#isWanted) return;
    // A cloud that takes connections only to drop them again is in trouble, too.
    if (Date.now() - this.#openedAt > longestPauseMs) this.#pauseMs = firstPauseMs;
    this.#openedAt = Infinity;
    this.#nextTry = setTimeout(() => this.#tryAgain(), this.#pauseMs);
    this.#pauseMs = Math.min(this.#pauseMs * 2, longestPauseMs);
  }

  #tryAgain(): void {
    // A failure has set the next try already.
    this.connect().catch(() => {});
  }
}
