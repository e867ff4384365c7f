import type { ProgramForm, ProgramParams } from '@/schema/forms/programs';
import type { SprinklerTimerProgram } from '@/schema/watering';
import { layOver } from '@/db/reader/lay-over';
import { unsentEdits } from '@/data/form/unsent';
import { withWish } from '@/data/form/remembered';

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

/** The program has been made anew in another place: what people have changed in it and not saved goes along. */
export function moveDraft(program: SprinklerTimerProgram, moved: SprinklerTimerProgram): void {
  const { id = '' } = program;
  const { [id]: draft } = programDrafts();
  if (moved.id === undefined || draft?.data === undefined || draft.original === undefined) return;
  const { data, original } = draft;
  // What the move itself has changed, such as the name of a place, is nobody else's word.
  const edited = withWish(program, { data, original });
  keepDraft(moved.id, { data: layOver(moved, program, edited), original: moved });
  keepDraft(id, undefined);
}
