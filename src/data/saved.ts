/**
 * What came of a save: the record as the cloud has it now, or what went wrong. With both, the cloud has the
 * record and only the device could not be told: a next try must go on with that record.
 */
export interface Saved<Item> {
  readonly record?: Item;
  readonly failure?: Error;
}

/** A save that failed, with whatever the cloud or the network gave as the reason. */
export const notSaved = (reason: unknown): Saved<never> => ({
  failure: reason instanceof Error ? reason : new Error('The cloud refused the change', { cause: reason }),
});
