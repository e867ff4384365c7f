import { fail } from './faults';

/** Each call of a native library with what was handed over, by names such as "BleManager.connect". */
export const calls: Record<string, (readonly unknown[])[]> = {};

/** What JavaScript and the libraries ask any object for. */
const asksAnything = new Set([
  'then',
  'toJSON',
  '$$typeof',
  '__esModule',
  '__expo_default_view__',
  'constructor',
  'getConstants',
  'removeListeners',
  'startObserving',
  'stopObserving',
]);
type Method = (...args: unknown[]) => unknown;

/** Classes are made, not called. */
const isMethod = (key: string, value: unknown): value is Method =>
  typeof value === 'function' && !/^[A-Z]/.test(key);

/** A native module as far as it is written down here. What else the app asks of it fails the test. */
export function nativeModule<M extends object>(name: string, known: M): M {
  return new Proxy(known, {
    get(target, key) {
      const value: unknown = Reflect.get(target, key);
      if (typeof key === 'symbol') return value;
      const full = `${name}.${key}`;
      if (!(key in target) && !asksAnything.has(key)) fail(new Error(`Nobody has written down ${full}`));
      if (!isMethod(key, value)) return value;
      return (...args: unknown[]) => {
        (calls[full] ??= []).push(args);
        return value.apply(target, args);
      };
    },
  });
}

/** What every module with events has; the events themselves go through React Native. */
export const events = { addListener: () => {}, removeListeners: () => {} };
