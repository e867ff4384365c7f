/*
 * Tells the person why a save failed and hands their answer to the form code. The problem is read
 * from the store, and its kind picks the title, the text and the buttons. Each button ends in
 * decideOnFailedSave, with true, false or 'undo'; nothing is decided or kept in this component
 * itself.
 */
import { type TextKey, useT } from '@/locales/core';
import { decideOnFailedSave, saveFailedModal } from '@/data/form';
import { Dialog } from '../modal/dialog';
import type { SaveProblem } from '@/schema/forms/save-problem';
import { toLocaleString } from '@/util/time';
import { useRead } from '@/db/core';

/** What people call the fields that the cloud may refuse. */
const fieldNames: Readonly<Record<string, TextKey>> = {
  name: 'program-edit.program-name',
  first_name: 'first-name',
  last_name: 'last-name',
  business_name: 'business-name',
  email: 'email',
};

/**
 * A new kind of problem does not compile until it has a title here.
 */
const titles = {
  kept: 'save-failed.title',
  dropped: 'save-failed.title',
  refused: 'save-refused.title',
  old: 'save-old.title',
  gone: 'save-gone.title',
  taken: 'save-taken.title',
} as const satisfies Readonly<Record<SaveProblem['kind'], TextKey>>;

function useProblemText(problem: SaveProblem): string {
  const t = useT();
  if (problem.kind === 'taken') {
    const { by, name } = problem;
    return name === undefined ? t('save-taken.text', by) : t('save-taken.text-of', by, name);
  }
  if (problem.kind === 'old') {
    const day = toLocaleString(problem.at, { month: 'long', day: 'numeric' });
    return problem.name === undefined ? t('save-old.text', day) : t('save-old.text-of', problem.name, day);
  }
  // Past this line only 'refused' is left; 'kept', 'dropped' and 'gone' each have a text named
  // after their kind.
  if (problem.kind !== 'refused') return t(`save-${problem.kind}.text`);
  if (problem.isForbidden === true) return t('save-refused.not-allowed');
  // A field without an entry in fieldNames drops out, as flatMap flattens the empty array away.
  // When no name is left, the general text stands in for a list with nothing in it.
  const names = problem.fields.flatMap(field => fieldNames[field] ?? []).map(key => t(key));
  return names.length === 0 ? t('save-refused.text') : t('save-refused.field-text', names.join(', '));
}

/** Says that something could not be saved, wherever the person is by then. It stands once in the root component. */
export function SaveFailedDialog() {
  const t = useT();
  // With no problem in the store, 'kept' stands in, so that the title, text and buttons can still
  // be looked up.
  const problem = useRead('forms.save-problem') ?? { kind: 'kept' };
  const text = useProblemText(problem);
  const leaveIt = () => decideOnFailedSave(false);
  const ok = { label: t('ok'), look: 'main', onPress: leaveIt } as const;
  const buttons = {
    gone: [ok],
    refused: [{ label: t('save-refused.undo'), onPress: () => decideOnFailedSave('undo') }, ok],
    old: [
      { label: t('save-old.drop'), onPress: () => decideOnFailedSave('undo') },
      { label: t('save'), look: 'main', onPress: () => decideOnFailedSave(true) },
    ],
    taken: [
      { label: t('not-now'), onPress: leaveIt },
      { label: t('save-taken.replace'), look: 'main', onPress: () => decideOnFailedSave(true) },
    ],
    other: [
      { label: t('not-now'), onPress: leaveIt },
      { label: t('try-again'), look: 'main', onPress: () => decideOnFailedSave(true) },
    ],
  } as const;
  // 'kept' and 'dropped' have no buttons under their own names; both share the pair that offers
  // another try.
  const isOther = problem.kind === 'kept' || problem.kind === 'dropped';
  // For 'old', a request to close does nothing: the person has to choose between dropping the
  // change and saving it. For the other kinds it counts as leaving things as they are.
  return (
    <Dialog
      id={saveFailedModal}
      title={t(titles[problem.kind])}
      onRequestClose={problem.kind === 'old' ? () => {} : leaveIt}
      buttons={buttons[isOther ? 'other' : problem.kind]}
    >
      {problem.kind === 'refused' && problem.name !== undefined ? `${problem.name}: ${text}` : text}
    </Dialog>
  );
}
