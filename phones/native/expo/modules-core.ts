import { nativeModule } from '../module';

/* expo-modules-core, EventEmitter.cpp, NativeModule.cpp and SharedObject.cpp: what Expo's modules are made of. */

type Run = (...details: readonly unknown[]) => void;

export class EventEmitter {
  readonly #ears = new Map<string, Set<Run>>();

  addListener(name: string, run: Run) {
    const ears = this.#ears.get(name) ?? new Set();
    this.#ears.set(name, ears.add(run));
    return { remove: () => this.removeListener(name, run) };
  }
  removeListener(name: string, run: Run): void {
    this.#ears.get(name)?.delete(run);
  }
  removeAllListeners(name: string): void {
    this.#ears.delete(name);
  }
  emit(name: string, ...details: readonly unknown[]): void {
    for (const run of this.#ears.get(name) ?? []) run(...details);
  }
  listenerCount(name: string): number {
    return this.#ears.get(name)?.size ?? 0;
  }
}

export class NativeModule extends EventEmitter {}

/** Something native that the app holds until it lets go. */
export class SharedObject extends EventEmitter {
  isReleased = false;

  release(): void {
    this.isReleased = true;
  }
}

export class SharedRef extends SharedObject {}

/** One of Expo's modules, as far as it is written down. */
export const expoModule = <M extends object>(name: string, known: M): M & NativeModule =>
  nativeModule(name, Object.assign(new NativeModule(), { __expo_module_name__: name }, known));
