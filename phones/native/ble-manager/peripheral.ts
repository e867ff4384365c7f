import { isAndroid } from '../given';

/*
 * react-native-ble-manager 12.5, Peripheral.java and BleManager.mm: each callback is called once, and whoever waits when
 * the link ends hears a failure. Android does one thing after the other.
 */

export type Tell = (...answer: readonly unknown[]) => void;

export class Peripheral {
  readonly id: string;
  isLinked = false;
  isLinking = false;
  readonly #waiting = new Set<Tell>();
  #last: Promise<unknown> = Promise.resolve();
  /** Ends the wait for a command whose answer won't come any more. */
  #forget = () => {};

  constructor(id: string) {
    this.id = id;
  }

  /** Gives the callback, which now also hears of it if the link ends before. */
  await(callback: Tell): Tell {
    const tell: Tell = (...answer) => {
      if (this.#waiting.delete(tell)) callback(...answer);
    };
    this.#waiting.add(tell);
    return tell;
  }

  tellAll(...answer: readonly unknown[]): void {
    for (const tell of this.#waiting) tell(...answer);
  }

  do(ask: () => Promise<unknown>, callback: Tell): void {
    if (!this.isLinked) {
      return callback(isAndroid ? 'Peripheral not connected' : 'Peripheral not found or not connected');
    }
    const tell = this.await(callback);
    const act = async () => {
      if (!this.#waiting.has(tell)) return;
      await ask().then(
        answer => tell(null, answer),
        (error: unknown) => tell(error instanceof Error ? error.message : error),
      );
    };
    if (!isAndroid) return void act();
    const forgotten = () => new Promise<void>(resolve => (this.#forget = resolve));
    this.#last = this.#last.then(() => Promise.race([act(), forgotten()]));
  }

  unlink(reason: string): void {
    this.isLinked = false;
    this.isLinking = false;
    this.tellAll(reason);
    this.#forget();
    this.#last = Promise.resolve();
  }
}
