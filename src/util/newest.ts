/** Work of which only the newest counts: whatever begins ends what was begun before. */
export class Newest {
  #current: AbortController | undefined;

  get isRunning(): boolean {
    return this.#current !== undefined;
  }

  /** Tells the work to stop, if there is any. */
  end(): void {
    this.#current?.abort();
    this.#current = undefined;
  }

  /** Runs the work in place of the one before. Its signal fires when it is no longer wanted. */
  async run<Result>(work: (signal: AbortSignal) => Promise<Result>): Promise<Result> {
    this.end();
    const own = new AbortController();
    this.#current = own;
    try {
      return await work(own.signal);
    } finally {
      if (this.#current === own) this.#current = undefined;
    }
  }
}
