import { isPlainObject } from '@/util/equal';

/** Somebody else has put something in the place that was chosen. The next try takes the place. */
export class PlaceTaken extends Error {
  /** What the other one is called. */
  readonly by: string;
  readonly id: string | undefined;

  constructor(by: string, id?: string) {
    super('The place is taken');
    this.by = by;
    this.id = id;
  }
}

/**
 * What came of a save: the record as the cloud has it now, or what went wrong. With both, the cloud has the
 * record and only the device could not be told: a next try must go on with that record.
 */
export interface Saved<Item> {
  readonly record?: Item;
  readonly failure?: Error;
}

/** The cloud has understood the change and doesn't take it: sending the same again is of no use. */
export class Refusal extends Error {
  /** The fields that are wrong, as far as the cloud names them. */
  readonly fields: readonly string[];
  /** This person may not change it, or no longer. */
  readonly isForbidden: boolean;

  constructor(reason: unknown, status?: number) {
    super('The cloud refused the change', { cause: reason });
    this.isForbidden = status === 403;
    this.fields = (Array.isArray(reason) ? (reason as readonly unknown[]) : [])
      .map(one => (isPlainObject(one) ? one.attribute : undefined))
      .filter(name => typeof name === 'string');
  }
}

/** What was to be changed is there no more, and the change goes with it. */
export class Gone extends Error {}

const goneStatuses: readonly unknown[] = [404, 410];
/** A log-in that has run out, a cloud that is too busy: the change itself may be fine. */
const passingStatuses: readonly unknown[] = [401, 408, 425, 429];

/** A save that failed, with whatever the cloud or the network gave as the reason. */
export function notSaved(reason: unknown, _answer?: unknown, status = 0): Saved<never> {
  if (goneStatuses.includes(status)) return { failure: new Gone('It is gone', { cause: reason }) };
  const isRefusal = status >= 400 && status < 500 && !passingStatuses.includes(status);
  if (isRefusal) return { failure: new Refusal(reason, status) };
  return {
    failure: reason instanceof Error ? reason : new Error('The cloud did not save it', { cause: reason }),
  };
}
