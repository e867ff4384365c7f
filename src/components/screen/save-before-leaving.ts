import { savingModal, showWhile } from '@/data/form';
import type { RemovalEvent } from './screen';
import { dispatch } from '@/lib/navigation';
import { finishTyping } from '../inputs/typing';
import { visitSignal } from './current-visit';

interface Form {
  readonly isEdited: () => boolean;
  readonly save: () => Promise<unknown>;
}

let held: RemovalEvent | undefined;

/**
 * For a screen's `beforeRemove`: what was changed is saved first, then people go where they were going. That is so
 * also when it could not be saved and they don't want to try again: the form keeps what they entered.
 */
export function saveBeforeLeaving(event: RemovalEvent, form: Form): void {
  finishTyping();
  if (!form.isEdited()) return;
  event.preventDefault();
  const isSaving = held !== undefined;
  held = event;
  if (isSaving) return;
  const visit = visitSignal();
  void showWhile(savingModal, form.save()).then(() => {
    const action = held?.data.action;
    held = undefined;
    if (action !== undefined && !visit.aborted) dispatch(action);
  });
}
