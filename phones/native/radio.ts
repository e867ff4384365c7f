import { host } from './given';

/** Asks what is in the air around the phone: Bluetooth, Wi-Fi, its position. */
export const askRadio = <T = unknown>(request: string, details: object = {}): Promise<T> =>
  new Promise((resolve, reject) =>
    host.askRadio(
      request,
      JSON.stringify(details),
      answer => resolve(JSON.parse(answer) as T),
      reason => reject(new Error(reason)),
    ),
  );
