/*
 * Lists the start times of a program and lets people add, change or remove them. The state
 * `position` links a press to the picker: it is set before any dialog is shown, and a position
 * equal to the number of times means a new one. A further start may first meet a refusal or a
 * warning. The picked time is put among the others, sorted, and written through changeProgram.
 */
import { Dialog, Row, Section, TimePicker, useIsFixed } from '@/components/core';
import { closeModal, isPro, readMmkv, showModal, writeMmkv } from '@/db/core';
import { refuseSecondStart, validIntervalHoursAndStartTimes } from '@/data/program/validation';
import { timeOnClock, toDatabaseTime } from '@/util/time';
import type { ProgramFacts } from './facts';
import { changeProgram } from '@/data/program/form';
import { incompleteProgramModal } from '../saving';
import { timeText } from '../descriptors';
import { useState } from 'react';
import { useT } from '@/locales/core';

const pickerModal = 'program-start-time';
const warningModal = 'multiple-start-time-warning-modal';
const dontAsk = ['common', 'message.dont-ask.multiple-start-time'] as const;
const mostStartTimes = 4;

const showPicker = () => showModal(pickerModal);

/** Each start waters all zones again, which not everybody expects. */
function MultipleStartTimesModal() {
  const t = useT();
  // The warning closes before the picker is shown. The position was set when the row was pressed,
  // so the picker still adds a new time.
  const goOn = () => {
    closeModal();
    showPicker();
  };
  const neverAskAgain = () => {
    writeMmkv(...dontAsk, true);
    goOn();
  };
  return (
    <Dialog
      id={warningModal}
      title={t('programs.multiple-start-time-warning.title')}
      buttons={[
        ...(isPro() ? [{ label: t('dont-ask'), onPress: neverAskAgain }] : []),
        { label: t('no'), onPress: closeModal },
        { label: t('yes'), look: 'main', onPress: goOn },
      ]}
    >
      {t('programs.multiple-start-time-warning.message')}
    </Dialog>
  );
}

/** The times of day at which the program starts, the earliest first. */
export function StartTimes({ program }: Pick<ProgramFacts, 'program'>) {
  const t = useT();
  const isFixed = useIsFixed();
  const [position, setPosition] = useState(0);
  // Rows, `position` and `without` count places in this sorted copy, not in the stored list.
  const times = (program.start_times ?? []).toSorted();
  // Goes by place and not by value, so that of two equal times only one is removed. A place past
  // the end removes nothing, which is how the picker adds: with two times and position 2 both
  // stay, and the new one joins them.
  const without = (removed: number) => times.filter((_, place) => place !== removed);
  const change = (start_times: readonly string[]) => changeProgram(edited => ({ ...edited, start_times }));

  const open = (edited: number) => {
    setPosition(edited);
    // Changing a time, or adding the very first, needs neither check nor warning.
    if (edited < times.length || times.length === 0) return showPicker();
    // The empty string stands for the time still to be picked, so that the check counts one start
    // more before anybody chooses it.
    if (!validIntervalHoursAndStartTimes({ ...program, start_times: [...times, ''] })) {
      refuseSecondStart();
      return showModal(incompleteProgramModal);
    }
    // The stored answer counts only while isPro() holds; otherwise the warning comes each time,
    // even if the flag is set.
    const asks = !isPro() || readMmkv(...dontAsk, 'boolean') !== true;
    return asks ? showModal(warningModal) : showPicker();
  };
  return (
    <>
      <Section title={t('programs.start-time')}>
        {times.map((time, index) => (
          <Row
            // Two starts may have the same time.
            key={index}
            logId="start-time"
            title={timeText(time)}
            sign="edit"
            onPress={() => open(index)}
            onRemove={() => change(without(index))}
          />
        ))}
        {times.length < mostStartTimes && !isFixed && (
          <Row
            logId="add-start-time"
            title={t('program-edit.add-start-time')}
            sign="add"
            onPress={() => open(times.length)}
          />
        )}
      </Section>
      <TimePicker
        id={pickerModal}
        title={t('programs.suggested-start-time')}
        value={timeOnClock(times[position])}
        onValueChange={time => change([...without(position), toDatabaseTime(time)].toSorted())}
      />
      <MultipleStartTimesModal />
    </>
  );
}
