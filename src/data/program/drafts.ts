import type { EditedProgram, ProgramForm, ProgramParams } from '@/schema/forms/programs';
import type { EditedRecord } from '@/schema/forms/edited-record';
import { compactMap } from '@/util/collection';
import { ownPrograms } from '@/data/schedule/slots';
import { waitingIn } from '@/data/form/waiting';

type Draft = EditedRecord<EditedProgram>;

const drafts = waitingIn<Draft>('forms.sprinkler-timer-program');

/** What tells one program from another while people edit: a new one is known by its place, and when it was saved. */
export const nameOfProgram = ({
  id,
  device_id,
  'program-letter': slot,
  'saved-at': at,
}: ProgramParams): string =>
  id ?? [device_id, slot ?? 'saved', at].filter(part => part !== undefined).join('/');

/** What the editor is opened with for that program. */
export const paramsOf = ({ id, device_id = '', program, 'saved-at': at }: EditedProgram): ProgramParams => ({
  device_id,
  ...compactMap({
    id,
    'program-letter': program ?? undefined,
    'saved-at': id === undefined ? at : undefined,
  }),
});

/** What people have changed in programs and the cloud doesn't have yet, also where they were called away. */
export const programDrafts = drafts.all;

/** Keeps the edits of the program also over an end of the app, or forgets them. */
export const keepDraft = drafts.keep;

const draftsOf = (deviceId: string): readonly EditedProgram[] =>
  Object.values(programDrafts()).flatMap(({ data }) => (data?.device_id === deviceId ? data : []));

/** What people have begun for the slot: its own program, or a new one where it is empty. */
export const draftIn = (
  deviceId: string,
  { id, program: slot }: Pick<EditedProgram, 'id' | 'program'>,
): EditedProgram | undefined =>
  draftsOf(deviceId).find(one => one.id === id && (id !== undefined || one.program === slot));

/** What people have begun and no program's row tells of: others have deleted it, or it is yet to be made. */
export function loneDrafts(deviceId: string): readonly EditedProgram[] {
  const programs = ownPrograms(deviceId);
  return draftsOf(deviceId).filter(draft => {
    const { id, program: slot } = draft;
    if (id !== undefined) return programs.every(program => program.id !== id);
    const isFree = (slot ?? '') !== '' && programs.every(({ program }) => program !== slot);
    return !isFree || draftIn(deviceId, { program: slot }) !== draft;
  });
}

/** People have changed something of the program elsewhere in the app: that is their last word in the draft, too. */
export function changeInDraft(id: string, change: (program: EditedProgram) => EditedProgram): void {
  const { [id]: draft } = programDrafts();
  const { data, original, asked }: Partial<ProgramForm> = draft ?? {};
  if (data === undefined || original === undefined) return;
  const changed = { data: change(data), original: change(original), ...(asked && { asked: change(asked) }) };
  keepDraft(id, { ...draft, ...changed });
}
