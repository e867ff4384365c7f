import { budgetedRunTimes, isSmartSlot } from '@/models/sprinkler-timer-program';
import { findMany, read } from '@/db/core';
import type { SprinklerTimerProgram } from '@/schema/watering';
import { holderOf } from './slots';
import { t } from '@/locales/core';

/** The program in a slot of the device. */
export const findOneProgram = (deviceId: string, slot: string): SprinklerTimerProgram | undefined =>
  holderOf(findMany('records.sprinkler_timer_programs', { device_id: deviceId }), slot);

/** What people call the program. Without a name that is its slot, or for a smart one "Smart watering". */
export function getProgramName({ name, program }: SprinklerTimerProgram): string {
  const named = name?.trim() ?? '';
  if (named !== '') return named;
  if (isSmartSlot(program)) return t('smart-watering');
  return (program ?? '') === ''
    ? t('programs.manual-program-title')
    : t('program-name', program?.toUpperCase());
}

/** How many minutes one run of the program takes. */
export const programDuration = (program: Pick<SprinklerTimerProgram, 'run_times' | 'budget'>): number =>
  budgetedRunTimes(program).reduce((minutes, { run_time }) => minutes + run_time, 0);

/** The stations that nothing waters: neither smart watering nor an enabled program. */
export function unwateredZones(deviceId: string): readonly number[] {
  const programs = findMany('records.sprinkler_timer_programs', { device_id: deviceId, enabled: true });
  const watered = new Set(programs.flatMap(({ run_times = [] }) => run_times.map(({ station }) => station)));
  return (read(['records', 'devices', deviceId])?.zones ?? [])
    .filter(zone => zone.smart_watering_enabled !== true && !watered.has(zone.station))
    .map(zone => zone.station)
    .toSorted((a, b) => a - b);
}
