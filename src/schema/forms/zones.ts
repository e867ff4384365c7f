import type { EditedRecord } from './edited-record';
import type { Zone } from '../device';
import type { ZoneParams } from '../routes';
import type { ZoneTests } from '../watering';

/** The zones of one device by their stations, while people decide which ones they use. */
export interface ZoneList {
  /** The device. */
  readonly id: string;
  readonly zones: Readonly<Record<string, Zone | undefined>>;
}

/** What people enter about their zones. */
export interface ZonesForms {
  /** The tests of each device's zones, as long as somebody follows them. */
  readonly 'zone-tests'?: Readonly<Record<string, ZoneTests>>;
  readonly 'zone-list'?: EditedRecord<ZoneList> & {
    readonly 'editing?'?: boolean;
  };
  /** The zone that was watered last for its measuring cups, and for how many minutes. */
  readonly 'catch-cup-test'?: Pick<ZoneParams, 'device_id' | 'station'> & { readonly minutes: number };
}
