/*
 * Offers the programs of a device to run at once. Those in slots a to d are started by their
 * letters, alone or all together; saved ones are sent as a list of stations and minutes. The
 * promise of each start goes to the parent, which decides what follows a success. With no programs
 * in the store another dialog takes over, which leads to a new program or loads again.
 */
import { Dialog, NavRightButton, Pressable, Text, View, useLoadAgain } from '@/components/core';
import { bySlot, slotOf } from '@/models/sprinkler-timer-program';
import { closeModal, findMany, showModal, useTracked } from '@/db/core';
import { getProgramName, programDuration } from '@/data/program';
import { startPrograms, startWatering } from '@/data/command/water';
import { ProgramCircle } from '@/components/svg';
import type { SprinklerTimerProgram } from '@/schema/watering';
import { areProgramsKnown } from '@/data/fetch';
import { navigate } from '@/lib/navigation';
import { useT } from '@/locales/core';

/**
 * Both dialogs use this id and only one of them is rendered at a time, so the header button opens
 * whichever fits without knowing about the programs.
 */
const slotsModal = 'show-manual-run-program-slots';

interface ChoiceProps {
  readonly slots: readonly string[];
  readonly label: string;
  readonly disabled?: boolean;
  readonly onPress: () => void;
}

/**
 * One row of the dialog. It takes several slots because the row for all programs shows a circle
 * for each of them; the slot is the key of its circle, so the slots must differ.
 */
const Choice = ({ slots, label, disabled = false, onPress }: ChoiceProps) => (
  <Pressable
    logId="run-program"
    disabled={disabled}
    onPress={onPress}
    style={['row', 'p-10', 'r-10', { gap: 12 }, disabled && { opacity: 0.5 }]}
  >
    <View style={['row', { gap: 4 }]}>
      {slots.map(slot => (
        <ProgramCircle key={slot} program={slot} size={30} />
      ))}
    </View>
    <Text style={['h2', 'flex-1']}>{label}</Text>
  </Pressable>
);

/** There is nothing to choose from: the way to the first program, or to those that the cloud has not given yet. */
function NoProgramsDialog({ deviceId }: { readonly deviceId: string }) {
  const t = useT();
  // An empty store alone does not prove that there are no programs. Only when they are known is a
  // new one suggested; until then the main button loads them again.
  const areKnown = useTracked(() => areProgramsKnown(deviceId));
  const [notLoaded, load] = useLoadAgain('sprinkler_timer_programs', deviceId);
  // Closes the dialog before leaving, so that it does not stay open over the programs.
  const open = () => {
    closeModal();
    navigate('programs.core');
  };
  return (
    <Dialog
      id={slotsModal}
      title={t('programs.run-now')}
      buttons={[
        { label: t('cancel'), onPress: closeModal },
        areKnown
          ? { label: t('new-program'), look: 'main', onPress: open }
          : { label: t('try-again'), look: 'main', onPress: load },
      ]}
    >
      {areKnown ? t('programs.none-yet') : notLoaded}
    </Dialog>
  );
}

interface ProgramSlotsModalProps {
  readonly deviceId: string;
  /** Gets whether the device waters what people chose, once that is known. */
  readonly onStart: (isStarted: Promise<boolean>) => void;
}

/** Runs a program right now: one that the device holds, all of those, or one that is only saved in the app. */
export function ProgramSlotsModal({ deviceId, onStart }: ProgramSlotsModalProps) {
  const t = useT();
  const programs = useTracked(() => findMany('records.sprinkler_timer_programs', { device_id: deviceId }));
  // The pattern takes exactly one letter from a to d. Sorting by slot also sets the order of the
  // letters that are sent for all programs.
  const held = programs.filter(program => /^[a-d]$/.test(slotOf(program))).toSorted(bySlot);
  // Saved programs have no letter to sort by, so their names decide the order.
  const saved = programs
    .filter(program => slotOf(program) === '')
    .toSorted((a, b) => getProgramName(a).localeCompare(getProgramName(b)));
  // A program with no duration would water nothing, so its row is disabled. The row for all is
  // disabled only when every held program is like this: one with minutes is enough.
  const isEmpty = (program: SprinklerTimerProgram) => programDuration(program) === 0;
  // Returns a handler, so nothing starts while rendering. The letters are joined into a single
  // command: a, b and d become "abd", not three starts of which one could replace another.
  const run = (slots: readonly string[]) => () => onStart(startPrograms(deviceId, slots.join('')));

  // This looks at all programs of the device, and comes after the hook above so that the order of
  // hooks stays the same when the first program arrives.
  if (programs.length === 0) return <NoProgramsDialog deviceId={deviceId} />;
  return (
    <Dialog
      id={slotsModal}
      title={t('programs.run-now')}
      buttons={[{ label: t('cancel'), onPress: closeModal }]}
    >
      <Text style="base-text">{t('programs.manual-program-message')}</Text>
      <View>
        {held.length > 0 && (
          <Choice
            slots={held.map(slotOf)}
            label={t('all')}
            disabled={held.every(isEmpty)}
            onPress={run(held.map(slotOf))}
          />
        )}
        {held.map(program => (
          <Choice
            key={program.id}
            slots={[slotOf(program)]}
            label={getProgramName(program)}
            disabled={isEmpty(program)}
            onPress={run([slotOf(program)])}
          />
        ))}
        {saved.map(program => (
          <Choice
            key={program.id}
            slots={['manual']}
            label={getProgramName(program)}
            disabled={isEmpty(program)}
            onPress={() => onStart(startWatering(deviceId, program.run_times ?? []))}
          />
        ))}
      </View>
    </Dialog>
  );
}

/** Stands in the header of the screen where people pick zones. */
export function ProgramSlotsButton() {
  const t = useT();
  return <NavRightButton onPress={() => showModal(slotsModal)}>{t('programs')}</NavRightButton>;
}
