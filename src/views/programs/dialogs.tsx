/*
 * Holds the dialogs around saving, leaving and deleting programs, and two that inform about zones
 * and slots. A mounted dialog comes up when showModal is called with its id, so whoever opens one
 * needs only that id or a small show function. Where a choice leads to more work, the dialog
 * closes first and the saving or leaving code takes over.
 */
import { closeModal, showModal, useRead } from '@/db/core';
import { deletingProgramModal, incompleteProgramModal, saveProgram, savingProgramModal } from './saving';
import { discardChanges, discardChangesModal, stay } from './leaving';
import type { DeviceRecord } from '@/schema/device';
import { Dialog } from '@/components/core';
import { NoZonesDialog } from '@/views/modals/no-zones-dialog';
import { WaitDialog } from '@/views/modals/wait-dialog';
import { slotLetters } from '@/data/program';
import { useT } from '@/locales/core';

export const updatingProgramModal = 'programs.updating';

/** They say what is under way, also once people have left the screen that began it. */
export function ProgramsAtWork() {
  const t = useT();
  // The saving dialog comes up only when isNear holds for the timer; other saves run without it.
  return (
    <>
      <WaitDialog id={savingProgramModal} title={t('programs.saving-program.message')} />
      <WaitDialog id={deletingProgramModal} title={t('programs.deleting-program.message')} />
      <WaitDialog id={updatingProgramModal} title={t('programs.updating')} />
    </>
  );
}

/** Says what a program still lacks. */
export function IncompleteProgramModal() {
  const t = useT();
  return (
    <Dialog
      id={incompleteProgramModal}
      title={t('programs.incomplete-program')}
      buttons={[{ label: t('ok'), look: 'main', onPress: closeModal }]}
    >
      {useRead('forms.incomplete-program-message')}
    </Dialog>
  );
}

/** Asks what to do with edits that nobody has saved. */
export function DiscardChangesModal() {
  const t = useT();
  // Closing has to come first: saveProgram may at once show the dialog about an incomplete
  // program, and a later closeModal would take that one away. The held navigation stays, so a
  // successful save can still go on to where people were called.
  const save = () => {
    closeModal();
    void saveProgram();
  };
  // Dismissing the dialog counts as cancelling. With a bare closeModal the held navigation would
  // survive, and a later save would follow it.
  return (
    <Dialog
      id={discardChangesModal}
      title={t('discard-changes')}
      onRequestClose={stay}
      buttons={[
        { label: t('cancel'), onPress: stay },
        { label: t('discard'), onPress: discardChanges },
        { label: t('save'), look: 'main', onPress: save },
      ]}
    >
      {t('discard-changes-message')}
    </Dialog>
  );
}

const deleteProgramModal = 'delete-program-modal';

export const showDeleteProgramModal = (): void => showModal(deleteProgramModal);

interface DeleteProgramModalProps {
  /** What the program is called. */
  readonly name: string;
  readonly onDelete: () => void;
}

export function DeleteProgramModal({ name, onDelete }: DeleteProgramModalProps) {
  const t = useT();
  // Closes before onDelete, since deleting puts up a wait dialog of its own.
  const confirm = () => {
    closeModal();
    onDelete();
  };
  return (
    <Dialog
      id={deleteProgramModal}
      title={t('programs.delete-program?', name)}
      buttons={[
        { label: t('cancel'), onPress: closeModal },
        { label: t('delete'), look: 'red', onPress: confirm },
      ]}
    >
      {t('programs.delete-program-message')}
    </Dialog>
  );
}

const noZonesModal = 'no-zones-setup';

export const showNoZonesModal = (): void => showModal(noZonesModal);

/** There is nothing to plan for yet. */
export const NoZonesModal = () => (
  <NoZonesDialog id={noZonesModal}>{useT()('programs.zones-needed-for-programming')}</NoZonesDialog>
);

const introModal = 'programs-intro-modal';

export const showProgramsIntroModal = (): void => showModal(introModal);

/** Says how many programs a timer holds, to whoever has just set it up. */
export function ProgramsIntroModal({ device }: { readonly device: DeviceRecord }) {
  const t = useT();
  // Three slots give the text key ending in "abc"; any other count, such as four, gives the one
  // ending in "abcd".
  const letters = slotLetters(device).length === 3 ? 'abc' : 'abcd';
  const slots = t(`programs.custom-programs-intro.${letters}`);
  return (
    <Dialog
      id={introModal}
      title={t('programs.custom-programs-intro.title')}
      buttons={[{ label: t('ok'), look: 'main', onPress: closeModal }]}
    >
      {t('programs.custom-programs-intro.message', slots)}
    </Dialog>
  );
}
