/** A record that somebody is editing. */
export interface EditedRecord<Item> {
  /** Their copy. Fields read and write it. */
  readonly data?: Item;
  /** The record as it was when it was copied. */
  readonly original?: Item;
  /** The cloud has the change, but the device could not be told of it yet. */
  readonly 'unfinished?'?: boolean;
  /** What of the copy the cloud has refused or people have put off: it is sent again only once people have changed it. */
  readonly refused?: object;
  /** The copy as it was to be saved when that failed. */
  readonly asked?: Item;
  /** When that was, in epoch milliseconds. */
  readonly askedAt?: number;
  /** Edits of other records that are not saved yet: who comes back to one of those finds them. */
  readonly 'set-aside'?: readonly EditedRecord<Item>[];
}
