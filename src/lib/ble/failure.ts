import type { BleError } from '@/schema/ble';

/** No link came about, for a reason that people can do something about. */
export class BleFailure extends Error {
  override readonly name = 'BleFailure';
  constructor(
    message: string,
    readonly reason: BleError,
    /** How often it is worth trying again before people are told. */
    readonly retries = 0,
    cause?: unknown,
  ) {
    super(message, { cause });
  }
}
