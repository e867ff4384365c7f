import { beginOn, dayOfDevice, dayOnPhone, nextTurn } from '@/data/program';
import { isAfter, now } from '@/util/time';
import { DateRow } from './date-row';
import type { ProgramFacts } from './facts';
import { Section } from '@/components/core';
import { changeProgram } from '@/data/program/form';
import { deviceIsa } from '@/models/device-models';
import { useT } from '@/locales/core';

/** From which day on, and until when, the program waters. */
export function ProgramSchedule({ device, program }: ProgramFacts) {
  const t = useT();
  if (!deviceIsa(device, 'device-feature/program-start-and-end-dates')) return null;
  const { program_start_date: start, program_end_date: end, frequency } = program;
  const isEveryFewDays = frequency?.type === 'interval';
  // On the day of its end a program no longer waters, so that one which begins then would never do.
  const firstEndAfter = (first: string | null | undefined) =>
    dayOfDevice(dayOnPhone(first, device).plus({ days: 1 }), device);
  const setEnd = (program_end_date: string | null) =>
    changeProgram(edited => ({ ...edited, program_end_date }));

  const setStart = (date: string) =>
    changeProgram(edited => ({
      ...beginOn(edited, date),
      ...((end ?? '') !== '' && isAfter(firstEndAfter(date), end ?? date) && { program_end_date: null }),
    }));
  return (
    <Section title={t('program-edit.program-schedule')}>
      <DateRow
        name="program-start-date"
        label={t('program-edit.start-date')}
        device={device}
        // Of the day from which every few days count people know nothing any more.
        date={isEveryFewDays ? nextTurn(program, device) : start}
        isToday
        onChange={setStart}
        onClear={isEveryFewDays ? undefined : () => setStart(dayOfDevice(now(device), device))}
      />
      <DateRow
        name="program-end-date"
        label={t('program-edit.end-date')}
        device={device}
        date={end}
        earliest={firstEndAfter(start)}
        onChange={setEnd}
        onClear={() => setEnd(null)}
      />
    </Section>
  );
}
