/** What was in the received bytes, and those that belong to a message whose end has not come yet. */
export interface Partition<Item> {
  readonly items: readonly Item[];
  readonly rest?: Uint8Array;
}
