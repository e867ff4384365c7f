import { clear, closeModal, isModalOpen, isSignedIn, showModal, watch, write } from '@/db/core';
import type { SaveProblem } from '@/schema/forms/save-problem';
import { isEqual } from '@/util/equal';
import { withinSession } from '@/data/within-session';

/** The dialog that says that something could not be saved. */
export const saveFailedModal = 'save-failed';

/** True: try again. False: not now. "undo": take the change back. */
export type Decision = boolean | 'undo';

interface Question {
  readonly problem: SaveProblem;
  readonly decide: (decision: Decision) => void;
}

let questions: readonly Question[] = [];
let stopWatching = () => {};

/** Asks the next question, or closes the dialog when there is none. */
function showNext(): void {
  const [next] = questions;
  stopWatching();
  if (next === undefined) {
    closeModal(saveFailedModal);
    clear('forms.save-problem');
    return;
  }
  write('forms.save-problem', next.problem);
  stopWatching = watch('common.modal-stack', keepAsking);
  keepAsking();
}

/** Other dialogs that come and go must not take this one away unread. */
function keepAsking(): void {
  if (questions.length > 0 && !isModalOpen(saveFailedModal))
    showModal(saveFailedModal, { clearStack: false });
}

/** Takes the person's answer, which counts for all saves that have the same problem. */
export function decideOnFailedSave(decision: Decision): void {
  const problem = questions[0]?.problem;
  const decided = questions.filter(question => isEqual(question.problem, problem));
  questions = questions.filter(question => !decided.includes(question));
  showNext();
  for (const { decide } of decided) decide(decision);
}

/**
 * Says that something could not be saved; resolves once the person has decided what to do. The question ends with the
 * log-in under which the save began.
 */
export const askAboutSave = (problem: SaveProblem, login: AbortSignal): Promise<Decision> =>
  new Promise(resolve => {
    if (!isSignedIn() || login.aborted) return resolve(false);
    const question: Question = { problem, decide: resolve };
    login.addEventListener('abort', () => {
      if (!questions.includes(question)) return;
      questions = questions.filter(one => one !== question);
      showNext();
      resolve(false);
    });
    questions = [...questions, question];
    if (questions.length === 1) showNext();
  });

/** Asks whether to try again, as a rule where the phone keeps what was entered. */
export const askToTryAgain = (kind: 'kept' | 'dropped' = 'kept'): Promise<boolean> =>
  withinSession(undefined, async login => (await askAboutSave({ kind }, login)) === true);
