import type { GroupRunTime, SprinklerTimerProgram } from '@/schema/watering';
import { type Shape, readable } from '@/lib/protocol/readable';

const runs = { start_times: 'texts', run_times: 'stations' } as const;

const shape = {
  ...runs,
  program: 'text',
  name: 'text',
  enabled: 'flag',
  budget: 'number',
  frequency: {
    type: 'text',
    days: 'numbers',
    interval: 'number',
    interval_hours: 'number',
    interval_start_time: 'text',
  },
  group_run_times: [{ device_id: 'text', run_times: 'stations' }],
  is_smart_program: 'flag',
  program_start_date: 'text',
  program_end_date: 'text',
  watering_plan: [{ ...runs, date: 'text' }],
  long_term_program: { ...runs, frequency: { intervals: 'numbers' }, budgets: 'numbers' },
} as const satisfies { readonly [Field in keyof SprinklerTimerProgram]: Shape };

/** The program as far as it can be read: a field that makes no sense costs this program, and no other. */
export function readableProgram<Program extends SprinklerTimerProgram>(program: Program): Program {
  const read = readable(program, shape) as Program;
  const { group_run_times: groups, ...others } = read;
  const isWhole = (group: Partial<GroupRunTime>) =>
    group.device_id !== undefined && group.run_times !== undefined;
  return groups === undefined || groups.every(isWhole) ? read : (others as Program);
}
