import { type Attached, type AttachedKind, placesFor, zonesWithout } from './kinds';
import type { AttachedParams, AttachedScreen } from '@/schema/routes';
import type { DeviceRecord } from '@/schema/device';

/**
 * The screens about attached things serve the set-up of a new device as well as the settings of one
 * that is in use. This is where the two differ.
 */
export interface AttachedFlow {
  /** People come to one of the screens. */
  readonly focus?: () => void;
  /** The device as people have changed it so far; nothing when it isn't there. */
  readonly device: () => Partial<DeviceRecord> | undefined;
  readonly change: (next: (device: Attached) => Attached) => void;
  readonly open: (kind: AttachedKind, screen: AttachedScreen, params?: AttachedParams) => void;
  /** People have answered all questions about the kind. */
  readonly finish: (kind: AttachedKind) => void;
  readonly isSetUp: boolean;
}

/** Once the zones of one thing are chosen, the next thing is asked about; after the last one comes the summary. */
export function goOnFrom(flow: AttachedFlow, kind: AttachedKind, { index, back }: AttachedParams): void {
  const device = flow.device() ?? {};
  if (back !== undefined) flow.open(kind, back);
  else if (index + 1 < placesFor(device, kind)) flow.open(kind, 'zones', { index: index + 1 });
  else flow.open(kind, kind === 'pump' && zonesWithout(device, kind).length > 0 ? 'left-over' : 'summary');
}
