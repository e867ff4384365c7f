/** What people look for among their devices, while a list of them is open. */
interface DeviceListState {
  readonly 'loading?'?: boolean;
  /** The cloud has no more devices than the phone. */
  readonly 'whole?'?: boolean;
  readonly 'search-text'?: string;
  /** The field to search in is open. */
  readonly 'searching?'?: boolean;
  /** A press chooses devices for the map. */
  readonly 'multi-select?'?: boolean;
  /** The ids of those that were chosen. */
  readonly selected?: readonly string[];
}

/** Why a device has not moved to another group, or not wholly. */
export type MoveProblem =
  | 'not-loaded'
  | 'no-hub'
  | 'watering'
  | 'out-of-reach'
  /** It is in its old group again. */
  | 'put-back'
  /** It is between the groups, and can be helped on. */
  | 'unfinished'
  /** It has moved, but its new hub doesn't hear it. */
  | 'not-heard';

interface GroupMove {
  readonly device_id: string;
  readonly mesh_id: string;
  readonly problem: MoveProblem;
}

export interface DevicesForms {
  /** The last move that went wrong. */
  readonly 'group-move'?: GroupMove;
  readonly 'device-list'?: DeviceListState;
  /** The owners whose devices are folded away, also when people come back to the list. */
  readonly 'device-list-collapsed'?: Readonly<Record<string, 'collapsed'>>;
}
