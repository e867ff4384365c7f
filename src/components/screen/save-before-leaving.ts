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

/** Those whose save goes on though people no longer wait for it: it holds up nobody a second time. */
const leftBehind = new Set<Form>();

/**
 * For a screen's `beforeRemove`: what was changed is saved first, then people go where they were going. That is so
 * also when it could not be saved and they don't want to try again, or to wait: the form keeps what they entered.
 */
export function saveBeforeLeaving(event: RemovalEvent, form: Form): void {
  finishTyping();
  if (!form.isEdited()) return;
  let isUnderWay = true;
  const saving = form.save().finally(() => {
    isUnderWay = false;
    leftBehind.delete(form);
  });
  if (leftBehind.has(form)) return;
  event.preventDefault();
  const isHeld = held !== undefined;
  held = event;
  if (isHeld) return;
  const visit = visitSignal();
  void holdWhile(savingModal, saving).then(() => {
    if (isUnderWay) leftBehind.add(form);
    const action = held?.data.action;
    held = undefined;
    if (action !== undefined && !visit.aborted) dispatch(action);
  });
}
