import type { DeviceState, SlotProgram } from './state';
import type { DeviceCommand } from '@/lib/protocol/commands';
import type { SprinklerTimerProgram } from '@/schema/watering';
import { isDeepStrictEqual } from 'node:util';
import { programFields } from '@/lib/protocol/events';

/** What a device keeps of a program; nothing, where the program has no slot on it. */
function slotProgram(program: SprinklerTimerProgram): SlotProgram | undefined {
  const slot = program.program ?? '';
  if (slot === '' || program.is_smart_program === true) return undefined;
  const kept = Object.entries(program).filter(
    ([name, value]) => Object.hasOwn(programFields, name) && value !== null && value !== undefined,
  );
  return { ...Object.fromEntries(kept), program: slot };
}

/**
 * What the cloud has to tell the device so that it runs the account's programs. What came over Bluetooth the
 * device knows from there.
 */
export function programInstructions(
  inCloud: readonly SprinklerTimerProgram[],
  onDevice: DeviceState['programs'],
): readonly DeviceCommand<'set_program'>[] {
  const wanted = new Map(inCloud.flatMap(slotProgram).flatMap(one => (one ? [[one.program, one]] : [])));
  const gone = Object.keys(onDevice).filter(slot => !wanted.has(slot));
  const changed = [...wanted.values()].filter(
    program => program.updated_via !== 'ble' && !isDeepStrictEqual(program, onDevice[program.program]),
  );
  return [...gone.map(program => ({ program, frequency: { type: 'not-set' } }) as const), ...changed].map(
    program => ({ event: 'set_program', ...program }),
  );
}
