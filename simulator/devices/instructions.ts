import type { DeviceState, SlotProgram } from './state';
import { DateTime } from 'luxon';
import type { DeviceCommand } from '@/lib/protocol/commands';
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

/**
 * What the cloud has to tell the device on that day so that it runs the account's programs. What came over Bluetooth the
 * device knows from there.
 */
export function programInstructions(
  inCloud: readonly SprinklerTimerProgram[],
  onDevice: DeviceState['programs'],
  today = '',
): readonly DeviceCommand<'set_program'>[] {
  const wanted = new Map(
    inCloud.flatMap(program => slotProgram(program, today) ?? []).map(one => [one.program, one]),
  );
  const gone = Object.keys(onDevice).filter(slot => !wanted.has(slot));
  const changed = [...wanted.values()].filter(
    program => program.updated_via !== 'ble' && !isDeepStrictEqual(program, onDevice[program.program]),
  );
  return [...gone.map(program => ({ program, frequency: { type: 'not-set' } }) as const), ...changed].map(
    program => ({ event: 'set_program', ...program }),
  );
}
