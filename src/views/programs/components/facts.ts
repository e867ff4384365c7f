import type { DeviceRecord } from '@/schema/device';
import type { SprinklerTimerProgram } from '@/schema/watering';

/** The program as it stands in the form, and the device to which it belongs. */
export interface ProgramFacts {
  readonly device: DeviceRecord;
  readonly program: SprinklerTimerProgram;
}
