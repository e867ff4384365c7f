/*
 * Lets people decide what goes into one slot of a device: open the program that is there, start a
 * new one, or bring in another program of the device. The letter of the slot comes from the store,
 * so it has to be set before the first dialog is shown; without it the dialog speaks of slot a.
 * Picking or replacing leads to the second dialog, where a press on a program starts the move.
 */
import { Dialog, Row } from '@/components/core';
import { bySlot, slotOf } from '@/models/sprinkler-timer-program';
import { closeModal, showModal, useRead, useTracked } from '@/db/core';
import { getProgramName, moveProgramToSlot, ownPrograms, programSlots } from '@/data/program';
import { navigationModal, openSlot } from '../actions';
import type { DeviceRecord } from '@/schema/device';
import type { DialogButton } from '@/components/modal/card';
import { ProgramMark } from './program-mark';
import type { SprinklerTimerProgram } from '@/schema/watering';
import { View } from '@/components/core';
import { showWhile } from '@/data/form';
import { updatingProgramModal } from '../dialogs';
import { useT } from '@/locales/core';

const pickModal = 'pick-or-replace-program-modal';

interface SlotDialogProps {
  readonly letter: string;
  /** What could take the slot's place: the other programs of the device. */
  readonly others: readonly SprinklerTimerProgram[];
}

/** Another program takes the slot; what was there is kept beside the slots. */
function PickModal({ letter, others }: SlotDialogProps) {
  const t = useT();
  // The picker closes before the move starts. The promise of the move goes to showWhile together
  // with the other dialog, and nothing here waits for its result.
  const pick = (program: SprinklerTimerProgram) => {
    closeModal();
    void showWhile(updatingProgramModal, moveProgramToSlot(program, letter));
  };
  return (
    <Dialog
      id={pickModal}
      title={t('programs.pick-program')}
      buttons={[{ label: t('cancel'), onPress: closeModal }]}
    >
      <View>
        {others.map(program => (
          <Row
            key={program.id}
            logId="pick-program"
            left={<ProgramMark program={program} />}
            title={getProgramName(program)}
            text={
              slotOf(program) === '' ? undefined : t('programs.moves-from', slotOf(program).toUpperCase())
            }
            sign="none"
            onPress={() => pick(program)}
          />
        ))}
      </View>
    </Dialog>
  );
}

/** Asks what to do with the slot that people have pressed. */
export function NavigationModal({ device }: { readonly device: DeviceRecord }) {
  const t = useT();
  const letter = useRead('programs.program-letter-being-edited') ?? 'a';
  const slot = useTracked(() => programSlots(device).find(({ program }) => program === letter));
  const programs = useTracked(() => ownPrograms(device.id));
  // Programs without a slot stay in the list, since '' differs from any letter. For letter b and
  // programs in a, in b and in no slot, the first and the last remain.
  const others = programs.filter(program => slotOf(program) !== letter).toSorted(bySlot);
  // A slot that isn't found and one that has no id both count as empty.
  const isEmpty = slot?.id === undefined;

  const replace: DialogButton = {
    label: t(isEmpty ? 'pick' : 'replace'),
    onPress: () => showModal(pickModal),
  };
  // Offered only when the slot has an id, so the check for a slot can't fail while the button is
  // there.
  const edit: DialogButton = {
    label: t('edit'),
    look: 'main',
    onPress: () => slot && openSlot(device, slot),
  };
  // Opens the slot with its letter and no id, even when a program is there already. It has the
  // main look only while the slot is empty; otherwise that look belongs to edit.
  const create: DialogButton = {
    label: t('new'),
    look: isEmpty ? 'main' : 'outline',
    onPress: () => openSlot(device, { program: letter }),
  };
  return (
    <>
      <Dialog
        id={navigationModal}
        title={isEmpty ? t('program-name', letter.toUpperCase()) : t('programs.program-slot')}
        buttons={[
          { label: t('cancel'), onPress: closeModal },
          ...(others.length > 0 ? [replace] : []),
          create,
          ...(isEmpty ? [] : [edit]),
        ]}
      >
        {t(isEmpty ? 'programs.fill' : 'programs.modify', letter.toUpperCase())}
      </Dialog>
      <PickModal letter={letter} others={others} />
    </>
  );
}
