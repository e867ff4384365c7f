import { fail } from './faults';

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
      if (!(key in target) && !asksAnything.has(key)) {
        fail(new Error(`Nobody has written down ${name}.${key}`));
      }
      return isMethod(key, value) ? value.bind(target) : value;
    },
  });
}

/** What every module with events has; the events themselves go through React Native. */
export const events = { addListener: () => {}, removeListeners: () => {} };
