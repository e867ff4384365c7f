import { closeModal, showModal } from '@/db/core';
import { dispatch, navigate, screenBelow } from '@/lib/navigation';
import { forgetEdits, hasUnsavedEdits } from '@/data/program/form';
import type { RemovalEvent } from '@/components/screen/screen';

export const discardChangesModal = 'discard-changes-modal';

/** Where people were going when they were asked. */
let held: RemovalEvent['data']['action'] | undefined;
let isLeaving = false;

/** For the editor's `beforeRemove`: nobody loses edits without having been asked, whichever way they leave. */
export function askBeforeLeaving({ data, preventDefault }: RemovalEvent): void {
  if (isLeaving) return;
  held = undefined;
  if (!hasUnsavedEdits()) return;
  preventDefault();
  held = data.action;
  showModal(discardChangesModal);
}

const leadsBack: readonly string[] = ['GO_BACK', 'POP'];

/** Returns to the programs, where a saved one shows, or goes on to where people were called. */
export function leaveEditor({ toPrograms = true } = {}): void {
  const action = held;
  held = undefined;
  isLeaving = true;
  if (action === undefined || (toPrograms && leadsBack.includes(action.type))) navigate('programs.core');
  else dispatch(action);
  isLeaving = false;
}

export function stay(): void {
  held = undefined;
  closeModal();
}

/**
 * Who came from picking zones finds them as they were; but nobody is led back to the questions about a program that
 * they have given up.
 */
export function discardChanges(): void {
  closeModal();
  forgetEdits();
  leaveEditor({ toPrograms: screenBelow()?.startsWith('basic-programs.') === true });
}
