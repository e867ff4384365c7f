/* react-native 0.89, ReactInstance.cpp: the app's own modules that the native half may call. */

interface Callable {
  readonly RCTDeviceEventEmitter: { readonly emit: (name: string, detail: unknown) => void };
  readonly AppRegistry: {
    readonly runApplication: (name: string, parameters: object, mode: number) => void;
    readonly startHeadlessTask: (id: number, key: string, data: object) => void;
  };
}

const made = new Map<string, () => unknown>();

export const registerCallableModule = (name: string, make: () => unknown): void => void made.set(name, make);

/** Nothing before the app has told that it has such a module. */
export const callable = <N extends keyof Callable>(name: N) => made.get(name)?.() as Callable[N] | undefined;

export const emit = (name: string, detail: unknown): void =>
  callable('RCTDeviceEventEmitter')?.emit(name, detail);
