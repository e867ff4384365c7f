import { closeModal, showModal } from '@/db/core';
import type { RemovalEvent } from './screen';
import { dispatch } from '@/lib/navigation';
import { visitSignal } from './current-visit';

interface Form {
  readonly isEdited: () => boolean;
  readonly save: () => Promise<unknown>;
}

/** The dialog that says that a save takes its time. */
export const savingModal = 'saving';

/** Most saves are over before anybody could read that there is one. */
const noticeableMs = 400;

async function waitFor(saved: Promise<unknown>): Promise<void> {
  const timer = setTimeout(() => showModal(savingModal, { clearStack: false }), noticeableMs);
  await saved;
  clearTimeout(timer);
  closeModal(savingModal);
}

let held: RemovalEvent | undefined;

/**
 * For a screen's `beforeRemove`: what was changed is saved first, then people go where they were going. That is so
 * also when it could not be saved and they don't want to try again: the form keeps what they entered.
 */
export function saveBeforeLeaving(event: RemovalEvent, form: Form): void {
  if (!form.isEdited()) return;
  event.preventDefault();
  const isSaving = held !== undefined;
  held = event;
  if (isSaving) return;
  const visit = visitSignal();
  void waitFor(form.save()).then(() => {
    const action = held?.data.action;
    held = undefined;
    if (action !== undefined && !visit.aborted) dispatch(action);
  });
}
