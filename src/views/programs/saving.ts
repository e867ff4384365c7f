import { closeModal, read, showModal } from '@/db/core';
import { deleteAfterSave, hasUnsavedEdits, saveOpenProgram } from '@/data/program/form';
import { leaveEditor, stay } from './leaving';
import { showWhile, tryUntilSaved } from '@/data/form';
import type { SprinklerTimerProgram } from '@/schema/watering';
import { fetch } from '@/data/fetch';
import { isNear } from '@/data/program/bring';
import { requestInAppReview } from '@/lib/request-review';
import { tidyProgram } from '@/data/program/tidy';
import { validProgram } from '@/data/program/validation';
import { visitSignal } from '@/components/screen/current-visit';

export const savingProgramModal = 'saving-program-modal';
export const deletingProgramModal = 'deleting-program-modal';
export const incompleteProgramModal = 'incomplete-program-modal';

const formPath = 'forms.sprinkler-timer-program';

/** The save goes on by itself in the cloud; the timer beside one wants the phone to stay near. */
function saveVisibly(deviceId: string | undefined) {
  return isNear(deviceId ?? '') ? showWhile(savingProgramModal, saveOpenProgram()) : saveOpenProgram();
}

/** Saves the program on which people work and leads them back to the others, or says what it lacks. */
export async function saveProgram(): Promise<void> {
  const { data, state } = read(formPath) ?? {};
  if (data === undefined || state?.saving !== undefined) return;
  if (!hasUnsavedEdits()) return leaveEditor();
  if (!validProgram(tidyProgram(data))) {
    stay();
    return showModal(incompleteProgramModal);
  }
  const visit = visitSignal();
  const saved = await saveVisibly(data.device_id);
  if (saved === undefined) return visit.aborted ? undefined : stay();
  void fetch('sprinkler_timer_programs', saved.device_id);
  void requestInAppReview();
  // Whoever went on writing meanwhile stays with what is still to be saved.
  if (!visit.aborted && !hasUnsavedEdits()) leaveEditor({ saved });
  return undefined;
}

/** Deletes the program in the cloud and on its timer. Resolves with whether it is gone. */
export async function deleteProgram(program: SprinklerTimerProgram): Promise<boolean> {
  const deleting = tryUntilSaved(deleteAfterSave, program);
  return (await showWhile(deletingProgramModal, deleting)) !== undefined;
}

/** Deletes the program that is open in the editor, and leaves it. */
export async function deleteOpenProgram(program: SprinklerTimerProgram): Promise<void> {
  closeModal();
  const visit = visitSignal();
  if ((await deleteProgram(program)) && !visit.aborted) leaveEditor();
}
