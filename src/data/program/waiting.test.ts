import { afterAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { closeProgram, openProgram, saveOpenProgram } from './form';
import { read, write } from '@/db/core';
import type { ProgramParams } from '@/schema/forms/programs';
import type { SprinklerTimerProgram } from '@/schema/watering';
import { fetch } from '@/data/fetch';
import { saveProgramAndNotifyDevice } from './saving';
import { startApp } from '@/data/testing/app';

/* What becomes of a program that people have saved and the cloud doesn't have yet, whatever happens meanwhile. */

const simulator = await vi.hoisted(async () => (await import('@simulator/testing')).startForApp());
afterAll(() => simulator.close());

const front = 'front_garden';
const paramsOf = (slot: string) => ({
  id: `${front}_${slot}`,
  device_id: front,
  'program-letter': slot,
});
const data = 'forms.sprinkler-timer-program.data';
const inCloud = (slot: string) => simulator.tables.sprinkler_timer_programs.find(`${front}_${slot}`);
const known = (slot: string) => read(['records', 'sprinkler_timer_programs', `${front}_${slot}`])!;

/** People open the editor and change something there. */
function edit(params: ProgramParams, change: SprinklerTimerProgram): void {
  openProgram(params, 'editor');
  write(data, { ...read(data), ...change });
}

/** They press Save, and go back without waiting. */
function save(params: ProgramParams, change: SprinklerTimerProgram): Promise<unknown> {
  edit(params, change);
  const saved = saveOpenProgram();
  closeProgram('editor');
  return saved;
}

const slowly = () =>
  simulator.faults.add({ path: '/api/sprinkler_timer_programs*', fault: 'answersLate', ms: 200 });

beforeEach(async () => {
  vi.spyOn(console, 'log').mockReturnValue();
  simulator.reset();
  await startApp(simulator);
  write('system.locale-state.locale', 'en_US');
  await fetch('device', front);
  await fetch('sprinkler_timer_programs', front);
});

describe('on a slow network', () => {
  beforeEach(slowly);

  it('a program that people save and switch off at once is as they wanted it, and off', async () => {
    const saved = save(paramsOf('a'), { budget: 70 });
    await Promise.all([saved, saveProgramAndNotifyDevice({ ...known('a'), enabled: false })]);
    expect(inCloud('a')).toMatchObject({ budget: 70, enabled: false });
    expect(known('a')).toMatchObject({ budget: 70, enabled: false });
  });
});
