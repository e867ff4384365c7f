import type { ProgramForm, ProgramParams } from '@/schema/forms/programs';
import type { SprinklerTimerProgram } from '@/schema/watering';
import { unsentEdits } from '@/data/form/unsent';

const drafts = unsentEdits<Omit<ProgramForm, 'state'>>('forms.sprinkler-timer-program');

/** What tells one program from another while people edit: a new one is known by the place that it is for. */
export const nameOfProgram = ({ id, device_id, 'program-letter': slot }: ProgramParams): string =>
  id ?? `${device_id}/${slot ?? 'saved'}`;

/** Edits that were neither saved nor given up when the app was closed, or people were called away. */
export const programDrafts = drafts.all;

/** Keeps the edits of the program also over an end of the app, or forgets them. */
export const keepDraft = drafts.keep;

/** People have changed something of the program elsewhere in the app: that is their last word in the draft, too. */
export function changeInDraft(
  id: string,
  change: (program: SprinklerTimerProgram) => SprinklerTimerProgram,
): void {
  const { [id]: draft } = programDrafts();
  if (draft?.data === undefined || draft.original === undefined) return;
  keepDraft(id, { ...draft, data: change(draft.data), original: change(draft.original) });
}
