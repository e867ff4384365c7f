import { holdWhile, savingModal } from '@/data/form';
import type { RemovalEvent } from './screen';
import { dispatch } from '@/lib/navigation';
import { finishTyping } from '../inputs/typing';
import { visitSignal } from './current-visit';

interface Form {
  readonly isEdited: () => boolean;
  readonly save: () => Promise<unknown>;
}

let held: RemovalEvent | undefined;

/** The saves for which people no longer wait: they hold up nobody a second time. */
const leftBehind = new WeakSet<Promise<unknown>>();

/**
 * For a screen's `beforeRemove`: what was changed is saved first, then people go where they were going. That is so
 * also when it could not be saved and they don't want to try again, or to wait: the form keeps what they entered.
 */
export function saveBeforeLeaving(event: RemovalEvent, form: Form): void {
  finishTyping();
  if (!form.isEdited()) return;
  const saving = form.save();
  if (leftBehind.has(saving)) return;
  event.preventDefault();
  const isSaving = held !== undefined;
  held = event;
  if (isSaving) return;
  const visit = visitSignal();
  void holdWhile(savingModal, saving).then(() => {
    leftBehind.add(saving);
    const action = held?.data.action;
    held = undefined;
    if (action !== undefined && !visit.aborted) dispatch(action);
  });
}
