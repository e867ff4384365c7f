import { closeModal, read, showModal } from '@/db/core';
import { saveFailedModal } from './try-again';

/** Most work is over before anybody could read that there is any. */
const noticeableMs = 400;

/** Shows a dialog for as long as the work takes, if that is long enough to be noticed. */
export async function showWhile<Result>(modal: string, work: Promise<Result>): Promise<Result> {
  let timer = setTimeout(show, noticeableMs);
  function show() {
    // While people are asked whether to try again nothing happens, and nothing may lie over that question.
    if (read('common.modal-stack', []).includes(saveFailedModal)) timer = setTimeout(show, noticeableMs);
    else showModal(modal, { clearStack: false });
  }
  try {
    return await work;
  } finally {
    clearTimeout(timer);
    closeModal(modal);
  }
}

/** The dialog that says that a save takes its time. It stands once in the root component. */
export const savingModal = 'saving';
