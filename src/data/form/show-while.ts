import { closeModal, showModal } from '@/db/core';

/** Most work is over before anybody could read that there is any. */
const noticeableMs = 400;

/** Shows a dialog for as long as the work takes, if that is long enough to be noticed. */
export async function showWhile<Result>(modal: string, work: Promise<Result>): Promise<Result> {
  const timer = setTimeout(() => showModal(modal, { clearStack: false }), noticeableMs);
  try {
    return await work;
  } finally {
    clearTimeout(timer);
    closeModal(modal);
  }
}

/** The dialog that says that a save takes its time. It stands once in the root component. */
export const savingModal = 'saving';
