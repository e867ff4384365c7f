import { read, write } from '@/db/core';
import type { Saved } from '@/data/saved';
import type { SprinklerTimerProgram } from '@/schema/watering';
import { fetch } from '@/data/fetch';
import { ownPrograms } from './slots';
import { programsEqual } from '@/models/sprinkler-timer-program';
import { saveProgramAndNotifyDevice } from './saving';

const path = 'forms.unanswered-program';

async function findMade(sent: SprinklerTimerProgram): Promise<SprinklerTimerProgram | undefined> {
  const { device_id = '', name } = sent;
  await fetch('sprinkler_timer_programs', device_id);
  return ownPrograms(device_id).find(program => program.name === name && programsEqual(program, sent));
}

/** Makes a new program. A next try goes on with what the one before has made unheard, in place of a second one. */
export async function createProgram(program: SprinklerTimerProgram): Promise<Saved<SprinklerTimerProgram>> {
  const [unanswered, userId] = [read(path), read('common.session.user_id')];
  const isSame = unanswered?.device_id === program.device_id && unanswered?.program === program.program;
  const made = unanswered && isSame ? await findMade(unanswered) : undefined;
  const saved = await saveProgramAndNotifyDevice({ ...program, ...(made && { id: made.id }) });
  if (read('common.session.user_id') === userId) {
    write(path, saved.record === undefined ? program : undefined);
  }
  return saved;
}
