import { DateTime } from 'luxon';
import type { DeviceCommand } from '@/lib/protocol/commands';
import type { SlotProgram } from './state';
import type { SprinklerTimerProgram } from '@/schema/watering';
import { isDeepStrictEqual } from 'node:util';
import { programFields } from '@/lib/protocol/events';

/** A smart program goes to the device day by day: the next one on which it waters. */
function nextDay({ watering_plan: plans = [], ...smart }: SprinklerTimerProgram, today: string) {
  const next = plans.find(({ date }) => date >= today);
  return {
    ...smart,
    enabled: smart.enabled === true && next !== undefined,
    frequency: { type: 'interval', interval: 1 } as const,
    program_start_date: next?.date ?? today,
    program_end_date:
      DateTime.fromISO(next?.date ?? today)
        .plus({ days: 1 })
        .toISODate() ?? '',
    start_times: next?.start_times ?? [],
    run_times: next?.run_times ?? [],
  };
}

/** What a device keeps of a program; nothing, where the program has no slot on it. */
function slotProgram(record: SprinklerTimerProgram, today: string): SlotProgram | undefined {
  const slot = record.program ?? '';
  if (slot === '') return undefined;
  const program = record.is_smart_program === true ? nextDay(record, today) : record;
  const kept = Object.entries(program).filter(
    ([name, value]) => Object.hasOwn(programFields, name) && value !== null && value !== undefined,
  );
  return { ...Object.fromEntries(kept), program: slot };
}

type Slots = Readonly<Record<string, SlotProgram>>;

/** What the device's places are to hold on that day by the account's programs. */
export const plannedSlots = (inCloud: readonly SprinklerTimerProgram[], today = ''): Slots =>
  Object.fromEntries(
    inCloud.flatMap(program => slotProgram(program, today) ?? []).map(one => [one.program, one]),
  );

/**
 * What the cloud has to tell the device so that it runs them. What came over Bluetooth the device knows from there, and
 * what somebody has changed at the device stays until its program is changed in the cloud.
 */
export function programInstructions(
  planned: Slots,
  onDevice: Slots,
  toldBefore: Slots = {},
): readonly DeviceCommand<'set_program'>[] {
  const isTheirs = (slot: string) =>
    onDevice[slot]?.updated_via === 'local' && isDeepStrictEqual(planned[slot], toldBefore[slot]);
  const gone = Object.keys(onDevice).filter(slot => planned[slot] === undefined && !isTheirs(slot));
  const changed = Object.values(planned).filter(
    program =>
      program.updated_via !== 'ble' &&
      !isDeepStrictEqual(program, onDevice[program.program]) &&
      !isTheirs(program.program),
  );
  return [...gone.map(program => ({ program, frequency: { type: 'not-set' } }) as const), ...changed].map(
    program => ({ event: 'set_program', ...program }),
  );
}
