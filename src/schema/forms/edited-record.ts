/** A record that somebody is editing. */
export interface EditedRecord<Item> {
  /** Their copy. Fields read and write it. */
  readonly data?: Item;
  /** The record as it was when it was copied. */
  readonly original?: Item;
  /** The copy as they wanted it saved. Nobody knows yet what has come of that. */
  readonly asked?: Item;
  /** When they wanted that, in epoch milliseconds. */
  readonly at?: number;
  /** What the cloud has refused of the edits, and the fields that it has named. */
  readonly refused?: { readonly edits: object; readonly fields: readonly string[] };
  /** The cloud has the change, but the device could not be told of it yet. */
  readonly 'unfinished?'?: boolean;
}
