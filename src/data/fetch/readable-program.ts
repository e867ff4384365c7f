import { type Shape, readable } from '@/lib/protocol/readable';
import type { SprinklerTimerProgram } from '@/schema/watering';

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
export const readableProgram = <Program extends SprinklerTimerProgram>(program: Program): Program =>
  readable(program, shape) as Program;
