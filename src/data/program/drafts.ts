import type { ProgramForm, ProgramParams } from '@/schema/forms/programs';
import { read, readMmkv, write, writeMmkv } from '@/db/core';
import type { SprinklerTimerProgram } from '@/schema/watering';

type Draft = Omit<ProgramForm, 'state'>;
type Drafts = Readonly<Record<string, Draft>>;

const path = 'forms.program-drafts';
const kept = ['program-drafts', 'drafts'] as const;

/** What tells one program from another while people edit: a new one is known by the place that it is for. */
export const nameOfProgram = ({ id, device_id, 'program-letter': slot }: ProgramParams): string =>
  id ?? `${device_id}/${slot ?? 'saved'}`;

/** Edits that were neither saved nor given up when the app was closed, or people were called away. */
export function programDrafts(): Drafts {
  const known = read(path);
  return known ?? ((readMmkv(...kept, 'map') ?? {}) as Drafts);
}

/** Keeps the edits of the program also over an end of the app, or forgets them. */
export function keepDraft(name: string, draft: Draft | undefined): void {
  const { [name]: before, ...others } = programDrafts();
  if (before === undefined && draft === undefined) return;
  const drafts = draft === undefined ? others : { ...others, [name]: draft };
  write(path, drafts);
  writeMmkv(...kept, drafts);
}

/** People have changed something of the program elsewhere in the app: that is their last word in the draft, too. */
export function changeInDraft(
  id: string,
  change: (program: SprinklerTimerProgram) => SprinklerTimerProgram,
): void {
  const { [id]: draft } = programDrafts();
  if (draft?.data === undefined || draft.original === undefined) return;
  keepDraft(id, { ...draft, data: change(draft.data), original: change(draft.original) });
}
