import type { DeviceRecord } from './device';
import type { DrawerForm } from './forms/drawer';
import type { EditedRecord } from './forms/edited-record';

/**
 * What people are entering, one entry for each screen. Every area describes its own entry in a file of its own
 * and names it here.
 */
export interface Forms {
  readonly drawer?: DrawerForm;
  readonly 'device-detail'?: EditedRecord<DeviceRecord>;
}
