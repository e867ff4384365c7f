import { clear, read, watch, write } from '../store';
import { isEqual } from '@/util/equal';
import { runOnUi } from '@/util/platform';

const fadeMs = 600;
let fading: ReturnType<typeof setTimeout> | undefined;

/** Dialogs change at once. Only while the last one fades away the next has to wait: phones would lose it. */
function showTop(): void {
  const top = read('common.modal-stack')?.[0];
  if (top !== undefined) {
    if (fading === undefined) write('common.showing-modal', top);
    return;
  }
  if (read('common.showing-modal') === undefined) return;
  clear('common.showing-modal');
  fading = setTimeout(() => {
    fading = undefined;
    showTop();
  }, fadeMs);
}

function changeStack(stack: readonly string[]): void {
  if (isEqual(stack, read('common.modal-stack', []))) return;
  write('common.modal-stack', stack);
  runOnUi(showTop);
}

/** Shows the dialog of that id: alone, or with `clearStack: false` on top of those that are open. */
export function showModal(id: string, { clearStack = true } = {}): void {
  const below = clearStack ? [] : read('common.modal-stack', []).filter(other => other !== id);
  changeStack([id, ...below]);
}

/**
 * For a dialog that opens by itself: it never pushes away one that the person is busy with. Returns whether it
 * is open now.
 */
export function showModalIfFree(id: string): boolean {
  const isFree = read('common.modal-stack', []).every(open => open === id);
  if (isFree) showModal(id);
  return isFree;
}

const isModalId = (value: unknown): value is string => typeof value === 'string' && /^\S+$/.test(value);

/**
 * Closes the dialogs of these ids, or all of them without ids. It may serve as a handler as it is: what else
 * it is called with, such as a press or a failure, is no id.
 */
export function closeModal(...ids: readonly unknown[]): void {
  const closing = ids.filter(isModalId);
  changeStack(
    closing.length === 0 ? [] : read('common.modal-stack', []).filter(open => !closing.includes(open)),
  );
}

/** The dialog is open, though another may lie over it. */
export const isModalOpen = (id: string): boolean => read('common.modal-stack', []).includes(id);

/** Resolves once none of these dialogs is open. */
export const untilClosed = (...ids: readonly string[]): Promise<void> =>
  new Promise(resolve => {
    if (!ids.some(isModalOpen)) return resolve();
    const stop = watch('common.modal-stack', () => {
      if (ids.some(isModalOpen)) return;
      stop();
      resolve();
    });
  });

/** Whether the dialog on show is one of these; without ids, whether any is. */
export function isShowingModal(...ids: readonly string[]): boolean {
  const showing = read('common.showing-modal');
  return showing !== undefined && (ids.length === 0 || ids.includes(showing));
}
