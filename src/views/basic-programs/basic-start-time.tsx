/*
 * Shows the start time as a row and opens a time picker to add or change it. Both ways of
 * deleting, on the row and in the picker, clear the list of starts.
 */
import { Row, Section, TimePicker } from '@/components/core';
import { timeOnClock, toDatabaseTime } from '@/util/time';
import type { SprinklerTimerProgram } from '@/schema/watering';
import { changeProgram } from '@/data/program/form';
import { showModal } from '@/db/core';
import { timeText } from '@/views/programs/descriptors';
import { useT } from '@/locales/core';

const pickerModal = 'timepicker-basic';

/**
 * Replaces the whole list: one argument leaves exactly one start, and a call without arguments
 * leaves an empty list, which is how a start is deleted.
 */
const setStart = (...start_times: readonly string[]) =>
  changeProgram(program => ({ ...program, start_times }));

interface BasicStartTimeProps {
  readonly title?: string;
  readonly program: SprinklerTimerProgram | undefined;
}

/** The one start of a basic program. */
export function BasicStartTime({ title, program }: BasicStartTimeProps) {
  const t = useT();
  // Undefined for an empty list too, which brings up the row for adding.
  const start = program?.start_times?.[0];
  const open = () => showModal(pickerModal);
  return (
    <>
      <Section title={title}>
        {start === undefined ? (
          <Row logId="add-start-time" title={t('program-edit.add-start-time')} sign="add" onPress={open} />
        ) : (
          <Row logId="start-time" title={timeText(start)} onPress={open} onRemove={() => setStart()} />
        )}
      </Section>
      <TimePicker
        id={pickerModal}
        title={t('programs.suggested-start-time')}
        value={timeOnClock(start)}
        onValueChange={time => setStart(toDatabaseTime(time))}
        neutralButton={{ label: t('delete'), onPress: () => setStart() }}
      />
    </>
  );
}
