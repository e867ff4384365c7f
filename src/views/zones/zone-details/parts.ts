import type { DeviceRecord, Zone } from '@/schema/device';

/** What each part of the screen about a zone gets: the zone is as people edit it. */
export interface PartProps {
  readonly device: DeviceRecord;
  readonly zone: Zone;
}
