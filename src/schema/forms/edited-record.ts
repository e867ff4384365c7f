/** A record that somebody is editing. */
export interface EditedRecord<Item> {
  /** Their copy. Fields read and write it. */
  readonly data?: Item;
  /** The record as it was when it was copied. */
  readonly original?: Item;
  /**
   * The copy as it was when they last wanted it saved, by a press on Save or, where a page has no button, by leaving
   * it. It is there until the cloud has answered.
   */
  readonly asked?: Item;
  /**
   * What was sent before `asked` without an answer, as far as that has changed since. The cloud may have it all the
   * same, and then it is nobody else's change.
   */
  readonly sent?: readonly Partial<Item>[];
  /** When they wanted `asked` to be saved, in epoch milliseconds. */
  readonly at?: number;
  /** The edits that the cloud has refused, and the fields that it has named as wrong. */
  readonly refused?: { readonly edits: object; readonly fields: readonly string[] };
  /** The cloud has the change, but the device could not be told of it yet. */
  readonly 'unfinished?'?: boolean;
}
