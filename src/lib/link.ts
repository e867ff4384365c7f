import { TimedOut, within } from '@/util/waiting';

/** What a connection tells of itself. */
export interface Ears<Data> {
  readonly opened: () => void;
  readonly heard: (data: Data) => void;
  /** It is over, with the reason if something went wrong. */
  readonly closed: (reason?: Error) => void;
}

/** One connection as the phone makes it. */
interface Connection<Data> {
  /** As that of a websocket: 0 while it opens, 1 when it is open, more once it is over. */
  readonly readyState: number;
  readonly send: (data: Data) => void;
  readonly close: () => void;
}

interface LinkParts<Data> {
  readonly open: (ears: Ears<Data>) => Connection<Data>;
  /** The first message on every new connection. */
  readonly hello?: () => Data;
  readonly hear: (data: Data) => void;
  readonly noteOpen: (isOpen: boolean) => void;
  /** The connection, or the try to make one, came to an end that nobody here asked for. */
  readonly noteLost?: (reason?: Error) => void;
  /** What waits for the connection is either sent within this time or given up: no device acts on an old wish. */
  readonly openWithinMs: number;
  readonly longestPauseMs: number;
}

interface Attempt<Data> {
  readonly connection: Connection<Data>;
  /** Resolves once the connection takes messages. */
  readonly opened: Promise<void>;
}

const isOpen = 1;
const isOver = 3;

const firstPauseMs = 1_000;
/** Whoever sent nothing for so long was asleep: the other end may have given up without a word. */
const asleepMs = 60_000;

/** One connection that is made again, after growing pauses, for as long as it is wanted. */
export class Link<Data> {
  readonly #parts: LinkParts<Data>;
  /** The newest connection. Whatever an older one still does goes unheard. */
  #current: Attempt<Data> | undefined;
  #isWanted = false;
  #pauseMs = firstPauseMs;
  #openedAt = Infinity;
  #sentAt = 0;
  #nextTry: ReturnType<typeof setTimeout> | undefined;
  /** Runs while a word of the other end is due. */
  #patience: ReturnType<typeof setTimeout> | undefined;
  #dueAt = 0;

  constructor(parts: LinkParts<Data>) {
    this.#parts = parts;
  }

  /** Resolves once the link is open, at once when it is; rejects when that fails now. */
  async connect(): Promise<void> {
    this.#isWanted = true;
    const { readyState = isOver } = this.#current?.connection ?? {};
    if (readyState > isOpen) {
      this.#drop();
      this.#open();
    }
    await this.#current?.opened;
  }

  /** Sends the message; throws when the link is not open. */
  send(message: Data): void {
    const connection = this.#current?.connection;
    if (connection?.readyState !== isOpen) throw new Error('The connection is closed');
    this.#sentAt = Date.now();
    connection.send(message);
  }

  /**
   * Sends something that the other end answers. Connections can die without closing: one on which nothing at all
   * arrives within that time is replaced by a new one.
   */
  ask(message: Data, withinMs: number): void {
    this.send(message);
    const due = Date.now() + withinMs;
    if (this.#patience !== undefined && this.#dueAt <= due) return;
    this.#stopWaiting();
    this.#dueAt = due;
    this.#patience = setTimeout(() => {
      this.#replace();
      this.#parts.noteLost?.(new TimedOut('No answer'));
    }, withinMs);
  }

  /** Closes the link for good. */
  disconnect(): void {
    this.#isWanted = false;
    this.#pauseMs = firstPauseMs;
    clearTimeout(this.#nextTry);
    this.#drop();
  }

  /** Doesn't wait for the end of a pause: things may have changed. */
  wake(): void {
    if (Date.now() - this.#sentAt > asleepMs) return this.#replace();
    this.#pauseMs = firstPauseMs;
    if (this.#isWanted) this.#tryAgain();
  }

  #replace(): void {
    this.#drop();
    this.#pauseMs = firstPauseMs;
    if (this.#isWanted) this.#tryAgain();
  }

  #stopWaiting(): void {
    clearTimeout(this.#patience);
    this.#patience = undefined;
  }

  #open(): void {
    clearTimeout(this.#nextTry);
    let opened = () => {};
    let failed: (reason: Error) => void = () => {};
    const untilOpen = new Promise<void>((resolve, reject) => {
      opened = resolve;
      failed = reject;
    });
    const connection = this.#parts.open({
      opened,
      heard: data => {
        if (this.#current?.connection !== connection) return;
        this.#stopWaiting();
        this.#parts.hear(data);
      },
      closed: reason => {
        failed(reason ?? new Error('The connection was closed'));
        this.#lose(connection, reason);
      },
    });
    this.#current = { connection, opened: this.#begin(connection, untilOpen) };
    this.#sentAt = Date.now();
    this.#current.opened.catch((failure: Error) => this.#lose(connection, failure));
  }

  async #begin(connection: Connection<Data>, untilOpen: Promise<void>): Promise<void> {
    await within(untilOpen, { timeoutMs: this.#parts.openWithinMs });
    if (this.#current?.connection !== connection) throw new Error('The connection is not wanted any more');
    const hello = this.#parts.hello?.();
    if (hello !== undefined) connection.send(hello);
    this.#openedAt = Date.now();
    this.#parts.noteOpen(true);
  }

  #lose(connection: Connection<Data>, reason: Error | undefined): void {
    if (this.#current?.connection !== connection) return;
    this.#drop();
    this.#parts.noteLost?.(reason);
  }

  #drop(): void {
    const connection = this.#current?.connection;
    if (connection === undefined) return;
    this.#current = undefined;
    this.#stopWaiting();
    connection.close();
    this.#parts.noteOpen(false);
    if (!this.#isWanted) return;
    const { longestPauseMs } = this.#parts;
    // Whoever takes connections only to drop them again is in trouble, too.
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
