export interface ClockOptions {
  readonly speed?: number;
  readonly now?: number;
}

interface Timer {
  readonly at: number;
  readonly run: () => void;
}

/** The longest wait that a timer of Node can hold. */
const longestWait = 2 ** 31 - 1;

/**
 * The simulator's time. It follows real time, runs `speed` times as fast, or with speed 0 stands still until
 * `advance` moves it.
 */
export class Clock {
  #speed: number;
  #time: number;
  #since = performance.now();
  #timers: readonly Timer[] = [];
  #next: NodeJS.Timeout | undefined;

  constructor({ speed = 1, now = Date.now() }: ClockOptions = {}) {
    this.#speed = speed;
    this.#time = now;
  }

  get speed(): number {
    return this.#speed;
  }

  set speed(speed: number) {
    this.#settle(this.now());
    this.#speed = speed;
    this.#wait();
  }

  now(): number {
    return Math.round(this.#time + (performance.now() - this.#since) * this.#speed);
  }

  /** The time as an ISO text, `ms` from now. */
  iso(ms = 0): string {
    return new Date(this.now() + ms).toISOString();
  }

  /** Runs once when `ms` have passed; the answer takes it back. */
  after(ms: number, run: () => void): () => void {
    const timer = { at: this.now() + ms, run };
    this.#timers = [...this.#timers, timer].toSorted((one, other) => one.at - other.at);
    this.#wait();
    return () => {
      this.#timers = this.#timers.filter(other => other !== timer);
      this.#wait();
    };
  }

  /** Runs each time that `ms` have passed, until the answer is called. */
  every(ms: number, run: () => void): () => void {
    const again = () => {
      cancel = this.after(ms, again);
      run();
    };
    let cancel = this.after(ms, again);
    return () => cancel();
  }

  /** Moves the time on and runs all that falls due on the way, each at its own moment. */
  advance(ms: number): void {
    this.#runUntil(this.now() + ms);
  }

  stop(): void {
    this.#timers = [];
    clearTimeout(this.#next);
  }

  #settle(time: number) {
    this.#time = time;
    this.#since = performance.now();
  }

  #runUntil(end: number) {
    for (let timer = this.#timers[0]; timer && timer.at <= end; timer = this.#timers[0]) {
      this.#timers = this.#timers.slice(1);
      this.#settle(timer.at);
      timer.run();
    }
    this.#settle(end);
    this.#wait();
  }

  #wait() {
    clearTimeout(this.#next);
    const [timer] = this.#timers;
    if (!timer || this.#speed === 0) return;
    const ms = Math.max(0, (timer.at - this.now()) / this.#speed);
    this.#next = setTimeout(() => this.#runUntil(this.now()), Math.min(ms, longestWait));
  }
}
