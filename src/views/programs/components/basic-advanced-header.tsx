/*
 * Shows whether a program is basic or advanced, and lets people convert it. A tap on the control
 * converts nothing by itself: it opens the dialog for the chosen kind, and only ok there passes
 * the conversion to changeProgram. The selected index is read from the program, so after cancel it
 * still stands for the old kind.
 */
import { Dialog, SegmentedControl, View } from '@/components/core';
import { closeModal, showModal } from '@/db/core';
import { isSlotBasicProgrammable, toBasicProgram } from '@/data/program';
import type { ProgramFacts } from './facts';
import type { SprinklerTimerProgram } from '@/schema/watering';
import { changeProgram } from '@/data/program/form';
import { columnStyle } from '@/components/page/column';
import { useT } from '@/locales/core';

const toBasicModal = 'convert-to-basic-program-modal';
const toAdvancedModal = 'convert-to-advanced-program-modal';

/**
 * Everything else in the program carries over into the copy; only the flag is cleared.
 */
const toAdvancedProgram = (program: SprinklerTimerProgram) => ({ ...program, is_basic_program: false });

/** The two kinds of programs that an outlet of a hose timer can have. */
export function BasicAdvancedHeader({ device, program }: ProgramFacts) {
  const t = useT();
  if (!isSlotBasicProgrammable(device, program.program ?? undefined)) return null;
  // Takes the conversion as a function and hands it on uncalled, so nothing is converted while the
  // dialogs are merely drawn.
  const buttons = (convert: typeof toBasicProgram) =>
    [
      { label: t('cancel'), onPress: closeModal },
      {
        label: t('ok'),
        look: 'main',
        onPress: () => {
          closeModal();
          changeProgram(convert);
        },
      },
    ] as const;
  return (
    <View style={[columnStyle, 'ph-16', 'pt-16']}>
      <SegmentedControl
        logId="program-kind"
        values={[t('programs.basic'), t('programs.advanced')]}
        selectedIndex={program.is_basic_program === true ? 0 : 1}
        onTabPress={index => showModal(index === 0 ? toBasicModal : toAdvancedModal)}
      />
      <Dialog id={toBasicModal} title={t('programs.basic-program')} buttons={buttons(toBasicProgram)}>
        {t('program-edit.convert-to-basic')}
      </Dialog>
      <Dialog
        id={toAdvancedModal}
        title={t('programs.advanced-program')}
        buttons={buttons(toAdvancedProgram)}
      >
        {t('program-edit.convert-to-advanced')}
      </Dialog>
    </View>
  );
}
