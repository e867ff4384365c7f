import { closeModal, isSignedIn, read, showModal, watch } from '@/db/core';

/** The dialog that says that something could not be saved. */
export const saveFailedModal = 'save-failed';

type Decide = (again: boolean) => void;

const waiting = new Set<Decide>();
let stopWatching = () => {};

/** What the person wants, for all that could not be saved. */
export function decideOnFailedSave(again: boolean): void {
  const asked = [...waiting];
  waiting.clear();
  stopWatching();
  closeModal(saveFailedModal);
  for (const decide of asked) decide(again);
}

/** Other dialogs that come and go must not take this one away unread; only a sign-out ends the matter. */
function keepAsking(): void {
  if (read('common.modal-stack', []).includes(saveFailedModal)) return;
  if (!isSignedIn()) decideOnFailedSave(false);
  else showModal(saveFailedModal, { clearStack: false });
}

/** Says that something could not be saved; resolves once the person has decided whether to try again. */
export const askToTryAgain = (): Promise<boolean> =>
  new Promise(decide => {
    if (!isSignedIn()) return decide(false);
    if (waiting.size === 0) stopWatching = watch('common.modal-stack', keepAsking);
    waiting.add(decide);
    showModal(saveFailedModal, { clearStack: false });
  });
