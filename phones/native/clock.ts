import { fail } from './faults';
import { host } from './given';

/** The native half's own time, which goes on whatever becomes of the app's timers. */
export const later = (run: () => void, ms = 0): void =>
  host.after(ms, () => {
    try {
      run();
    } catch (error) {
      fail(error);
    }
  });

/** An answer never comes in the same moment. */
export const soon = <T>(value: T): Promise<T> => new Promise(resolve => later(() => resolve(value), 1));

export const refuse = (code: string, message: string): Promise<never> =>
  new Promise((_resolve, reject) => later(() => reject(Object.assign(new Error(message), { code })), 1));
