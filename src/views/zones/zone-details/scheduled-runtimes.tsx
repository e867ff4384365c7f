/*
 * Lists the programs that water a zone and lets people change or remove its run time in each.
 * Every item brings its own two dialogs, told apart by the program's id: one sets the minutes, the
 * other confirms deleting the whole program. Both the row's remove action and a run time of 0 go
 * through the same function, which picks between the two kinds of removal. The list is tracked,
 * and with no programs nothing is shown.
 */
import { Dialog, Icon, Notice, Row, RunTimeDialog, Section } from '@/components/core';
import { closeModal, showModal, useTracked } from '@/db/core';
import {
  deleteWholeProgram,
  findProgramsWithZone,
  isOnlyRunTime,
  isProgramOverWatering,
  runTimeOf,
  showsOverWateringIcon,
  updateRuntimes,
} from '@/data/zones';
import type { PartProps } from '../shown-zone';
import { ProgramCircle } from '@/components/svg';
import type { SprinklerTimerProgram } from '@/schema/watering';
import { deviceIsa } from '@/models/device-models';
import { getProgramName } from '@/data/program';
import { humanizeDuration } from '@/util/time';
import { useT } from '@/locales/core';

/**
 * The id keeps the dialogs of several programs apart; with one shared name, a press on one row
 * would open them all.
 */
const runTimeModal = (id = '') => `adjust-program-zone-runtime-${id}`;
const deleteModal = (id = '') => `delete-program-${id}`;

interface ItemProps extends PartProps {
  readonly program: SprinklerTimerProgram;
}

/** How long a program waters the zone, with all that people can change about it here. */
function Item({ device, zone, program }: ItemProps) {
  const t = useT();
  const { station } = zone;
  const { id, budget = 100, start_times = [] } = program;
  const name = getProgramName(program);
  const runTime = runTimeOf(program, station) ?? 0;
  // The row shows the time after the budget: 20 minutes at 150 % are 20 × 150 / 100 = 30. The
  // dialog edits the 20, since the budget belongs to the program and not to this zone.
  const duration = humanizeDuration({ minutes: (runTime * budget) / 100 });
  const text =
    start_times.length > 1 ? t('zone.detail.runtime-format', duration, start_times.length) : duration;
  // A smart program gets neither a press nor a remove action, so its dialogs stay closed.
  const isSmart = program.is_smart_program === true;

  // If this is the program's only run time, nothing is removed yet: people are asked about the
  // whole program first. Otherwise updateRuntimes gets undefined in place of minutes.
  const remove = () => {
    if (isOnlyRunTime(program)) showModal(deleteModal(id));
    else void updateRuntimes(station, program, undefined);
  };
  return (
    <>
      <Row
        logId="run-time"
        left={
          <>
            {isProgramOverWatering(program, zone) && (
              <Icon
                name="alert"
                style="color-warning"
                accessibilityLabel={t('zone.potentially-over-watering')}
              />
            )}
            <ProgramCircle program={program} />
          </>
        }
        title={name}
        text={budget === 100 ? text : `${text} · ${t('budget-label-format', budget)}`}
        onPress={isSmart ? undefined : () => showModal(runTimeModal(id))}
        onRemove={isSmart ? undefined : remove}
      />
      <RunTimeDialog
        id={runTimeModal(id)}
        title={name}
        runtime={runTime}
        timeFormat={deviceIsa(device, 'device-feature/runs-seconds') ? 'hh-mm-ss' : 'hh-mm'}
        onCancel={closeModal}
        onSetRuntime={minutes => {
          // Closing comes first because remove may open the delete dialog, which a later
          // closeModal could close again.
          closeModal();
          if (minutes === 0) remove();
          else void updateRuntimes(station, program, minutes);
        }}
      />
      <Dialog
        id={deleteModal(id)}
        title={t('zone.delete-program', name)}
        buttons={[
          { label: t('cancel'), onPress: closeModal },
          {
            label: t('delete'),
            look: 'red',
            onPress: () => {
              closeModal();
              void deleteWholeProgram(program);
            },
          },
        ]}
      >
        {t('zone.delete-program.message')}
      </Dialog>
    </>
  );
}

/** The programs that water the zone, each with how long it does. */
export function ScheduledRunTimes({ device, zone }: PartProps) {
  const t = useT();
  const programs = useTracked(() => findProgramsWithZone(device, zone));
  if (programs.length === 0) return null;
  return (
    <>
      <Section title={t('zone.scheduled-run-times')}>
        {programs.map(program => (
          <Item key={program.id} device={device} zone={zone} program={program} />
        ))}
      </Section>
      {showsOverWateringIcon(programs, zone) && (
        <Notice look="warning">{t('zone.potentially-over-watering-message')}</Notice>
      )}
    </>
  );
}
