import { closeModal, read, showModal, write } from '@/db/core';
import { saveFailedModal } from './try-again';
import { withinSession } from '@/data/within-session';

/** Most work is over before anybody could read that there is any. */
const noticeableMs = 400;

/** Nobody has to wait longer than this. */
const patienceMs = 5_000;

const longWaits = 'forms.long-waits';

/** For each dialog that holds people back: what lets each of them go on. */
const releases = new Map<string, Set<() => void>>();

/** Lets people go on with something else, while the work continues. */
export const goOn = (modal: string): void => {
  for (const release of releases.get(modal) ?? []) release();
};

const setLong = (modal: string, isLong: boolean) => {
  const others = read(longWaits, []).filter(other => other !== modal);
  write(longWaits, isLong ? [...others, modal] : others);
};

/** Shows the dialog as long as people wait for the work. Returns how to stop that. */
function tellOf(modal: string): () => void {
  let shownAt: number | undefined;
  const look = () => {
    const open = read('common.modal-stack', []);
    if (open.includes(modal)) shownAt ??= Date.now();
    if (shownAt !== undefined && Date.now() - shownAt >= patienceMs) setLong(modal, true);
    // While people are asked whether to try again nothing happens, and nothing may lie over that question.
    if (open.includes(modal) || open.includes(saveFailedModal)) return;
    // Another dialog has taken its place, as when people stop the water: it is back after that.
    if (shownAt === undefined || open.length === 0) showModal(modal, { clearStack: false });
    shownAt ??= Date.now();
  };
  const timer = setInterval(look, noticeableMs);
  return () => clearInterval(timer);
}

/**
 * Holds people back with a dialog while the work takes, if that is long enough to be noticed. Resolves when the work
 * has ended, whatever came of it, or as soon as people go on without it.
 */
export async function holdWhile(modal: string, work: Promise<unknown>): Promise<void> {
  const stop = tellOf(modal);
  const here = releases.get(modal) ?? new Set();
  releases.set(modal, here);
  await withinSession(
    undefined,
    ending =>
      new Promise<void>(resolve => {
        const release = () => {
          here.delete(release);
          resolve();
        };
        here.add(release);
        work.then(release, release);
        ending.addEventListener('abort', release);
      }),
  );
  stop();
  if (here.size > 0) return;
  releases.delete(modal);
  setLong(modal, false);
  closeModal(modal);
}

/** Like `holdWhile`, but gives what comes of the work, also when people have gone on long before. */
export async function showWhile<Result>(modal: string, work: Promise<Result>): Promise<Result> {
  await holdWhile(modal, work);
  return work;
}

/** The dialog that says that a save takes its time. It stands once in the root component. */
export const savingModal = 'saving';
