/*
 * Finds the text to show for the run in progress, with the manual label for runs without a
 * program.
 */
import { findOneProgram, getProgramName } from '@/data/program';
import type { DeviceRecord } from '@/schema/device';
import { isManualRun } from '@/data/watering-status';
import { t } from '@/locales/core';

/** What the run in progress is called. */
export function runningProgramName(device: DeviceRecord): string {
  const program = device.status?.watering_status?.program;
  if (program === undefined || isManualRun(device)) return t('manual-watering');
  // A program that can't be found is still named, from its id alone.
  return getProgramName(findOneProgram(device.id, program) ?? { program });
}
