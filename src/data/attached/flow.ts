import { type Attached, type AttachedKind, placesFor, zonesWithout } from './kinds';
import type { AttachedParams, AttachedScreen } from '@/schema/routes';
import type { DeviceRecord } from '@/schema/device';

/**
 * All that these screens have to know of where they are: in the set-up of a new device, or behind the settings of one
 * that is in use.
 */
export interface AttachedFlow {
  /** People come to one of the screens. */
  readonly focus?: () => void;
  /** The device as people have changed it so far; nothing when it isn't there. */
  readonly device: () => Partial<DeviceRecord> | undefined;
  readonly change: (next: (device: Attached) => Attached) => void;
  readonly open: (kind: AttachedKind, screen: AttachedScreen, params?: AttachedParams) => void;
  /** All is said about the kind. */
  readonly finish: (kind: AttachedKind) => void;
  readonly isSetUp: boolean;
}

/** The zones of one thing are chosen: the next one follows, and in the end what has come of it. */
export function goOnFrom(flow: AttachedFlow, kind: AttachedKind, { index, back }: AttachedParams): void {
  const device = flow.device() ?? {};
  if (back !== undefined) flow.open(kind, back);
  else if (index + 1 < placesFor(device, kind)) flow.open(kind, 'zones', { index: index + 1 });
  else flow.open(kind, kind === 'pump' && zonesWithout(device, kind).length > 0 ? 'left-over' : 'summary');
}
