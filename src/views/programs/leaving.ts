import { closeModal, read, readActiveDeviceId, showModal } from '@/db/core';
import { dispatch, navigate, screenBelow } from '@/lib/navigation';
import { forgetEdits, hasUnsavedEdits, isLeftToWait } from '@/data/program/form';
import type { RemovalEvent } from '@/components/screen/screen';
import type { SprinklerTimerProgram } from '@/schema/watering';
import { switchDevice } from '@/data/active-device';

export const discardChangesModal = 'discard-changes-modal';

/** Where people were going when they were asked. */
let held: RemovalEvent['data']['action'] | undefined;
let isLeaving = false;

/** For the editor's `beforeRemove`: nobody loses edits without having been asked, whichever way they leave. */
export function askBeforeLeaving({ data, preventDefault }: RemovalEvent): void {
  if (isLeaving) return;
  held = undefined;
  if (!hasUnsavedEdits() || isLeftToWait()) return;
  preventDefault();
  held = data.action;
  showModal(discardChangesModal);
}

const leadsBack: readonly string[] = ['GO_BACK', 'POP'];

/** Opens the programs where one shows that has this place on its timer, or none. */
function showPrograms({ program, device_id }: SprinklerTimerProgram): void {
  const isKept = (program ?? '') === '';
  if (!isKept || screenBelow() !== 'programs.saved-programs') navigate('programs.core');
  if (isKept) navigate('programs.saved-programs', { device_id });
}

interface Leaving {
  readonly toPrograms?: boolean;
  readonly saved?: SprinklerTimerProgram;
}

/** Returns to the programs, where a saved one shows, or goes on to where people were called. */
export function leaveEditor({ toPrograms = true, saved }: Leaving = {}): void {
  const action = held;
  held = undefined;
  isLeaving = true;
  if (action === undefined || (toPrograms && leadsBack.includes(action.type))) {
    if (saved === undefined) navigate('programs.core');
    else showPrograms(saved);
  } else dispatch(action);
  isLeaving = false;
}

/** Who was called to another timer goes on with the one whose program is open. */
function turnBack(): void {
  const device = read(['records', 'devices', read('forms.sprinkler-timer-program.data.device_id', '')]);
  if (device !== undefined && device.id !== readActiveDeviceId())
    void switchDevice(device, { success: () => {} });
}

export function stay(): void {
  const wasCalled = held !== undefined && !leadsBack.includes(held.type);
  held = undefined;
  closeModal();
  if (wasCalled) turnBack();
}

/**
 * Who came from picking zones finds them as they were; but nobody is led back to the questions about a program that
 * they have given up.
 */
export function discardChanges(): void {
  closeModal();
  forgetEdits();
  leaveEditor({ toPrograms: screenBelow()?.startsWith('basic-programs.') === true });
}
