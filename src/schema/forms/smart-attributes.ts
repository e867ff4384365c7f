import type { DeviceRecord, Zone } from '../device';
import type { EditedRecord } from './edited-record';
import type { LandscapeDescription } from '../records';

/** A zone that people describe, together with what smart watering knows of its ground and plants. */
export interface EditedZone {
  readonly 'device-id': string;
  readonly station: number;
  readonly zone: Zone;
  readonly 'landscape-description': Partial<LandscapeDescription>;
}

/** What people tell smart watering. */
export interface SmartAttributesForms {
  readonly 'smart-attributes'?: EditedRecord<EditedZone>;
  /** When a timer must not water. */
  readonly 'watering-restrictions'?: EditedRecord<Pick<DeviceRecord, 'id' | 'restricted_frequency'>>;
  /** The timer that can't water smart yet, while a dialog says what it lacks. */
  readonly 'smart-preconditions'?: {
    readonly 'device-id': string;
    /** Goes on all the same. */
    readonly 'on-continue'?: () => void;
  };
}
