/** Work that is done one after the other; where it is about several things, for each of them by itself. */
export class InTurn {
  readonly #last = new Map<string, Promise<unknown>>();

  /** Begins once all that came before is over. What fails holds up nobody. */
  run<Result>(work: () => Result | Promise<Result>, about = ''): Promise<Result> {
    const turn = (this.#last.get(about) ?? Promise.resolve()).then(work);
    this.#last.set(
      about,
      turn.catch(() => {}),
    );
    return turn;
  }
}
