/** What people look for among their devices, while a list of them is open. */
interface DeviceListState {
  readonly 'loading?'?: boolean;
  /** The last page that was asked for didn't come. */
  readonly 'failed?'?: boolean;
  /** The cloud has no more devices that fit this text. */
  readonly 'complete-for'?: string;
  readonly 'search-text'?: string;
  /** The field to search in is open. */
  readonly 'searching?'?: boolean;
  /** A press chooses devices for the map. */
  readonly 'multi-select?'?: boolean;
  /** The ids of those that were chosen. */
  readonly selected?: readonly string[];
}

export interface DevicesForms {
  readonly 'device-list'?: DeviceListState;
  /** The owners whose devices are folded away, also when people come back to the list. */
  readonly 'device-list-collapsed'?: Readonly<Record<string, 'collapsed'>>;
}
