/*
 * Shows which zones one program waters next, finding the program by its id and then the device by
 * the id in the program. Once both records are there, the inner component fixes a start time as it
 * mounts and works out the runs from it. The title reads the program for itself and falls back to
 * a general word without it.
 */
import { HeaderTitle, Page, Screen, Text } from '@/components/core';
import { computeStartTimes, formatDayAndTime, nextProgramStartTime } from '@/data/next-start-time';
import { useRead, useTracked } from '@/db/core';
import type { DeviceRecord } from '@/schema/device';
import type { SprinklerTimerProgram } from '@/schema/watering';
import { ZoneRuns } from '../zone-runs';
import { getProgramName } from '@/data/program';
import { isReadable } from '@/data/program/places';
import { todayAt } from '@/util/wall-clock';
import { useNow } from '@/components/live';
import { useState } from 'react';
import { useT } from '@/locales/core';

interface ProgramDetailsProps {
  readonly program_id: string;
}

interface PlannedZonesProps {
  readonly device: DeviceRecord;
  readonly program: SprinklerTimerProgram;
}

function PlannedZones({ device, program }: PlannedZonesProps) {
  const t = useT();
  // People go on looking at the same run while it starts, or while somebody changes the program.
  const [opened] = useState(() => nextProgramStartTime(device, program));
  // The start time fixed at opening is tried first. If the program has changed so that it gives no
  // runs for that moment, the next start is worked out afresh, and the list is empty only when
  // that gives nothing either.
  const runs = useTracked(() => {
    const planned = computeStartTimes(device, program, opened);
    return planned.length > 0
      ? planned
      : computeStartTimes(device, program, nextProgramStartTime(device, program));
  });
  const [first] = runs;
  // An empty plan has two readings: a program that can be read has nothing ahead, while one that
  // cannot be read is called a newer kind.
  const none = isReadable(program) ? 'program-details.not-planned' : 'programs.newer-kind';
  if (first === undefined) return <Text style="base-text">{t(none)}</Text>;
  return <ZoneRuns withDay title={formatDayAndTime(device, first.start)} device={device} runs={runs} />;
}

/** The zones that a program waters next, to the end of that day. */
export function ProgramDetailsScreen({ program_id }: ProgramDetailsProps) {
  const t = useT();
  const program = useRead(['records', 'sprinkler_timer_programs', program_id]);
  const device = useRead(['records', 'devices', program?.device_id ?? '']);
  // The day is part of the key below. When it changes, the zones mount anew and choose their start
  // time again; without it, they would hold on to the one from the day before.
  const day = useNow(() => todayAt(device ?? {}));
  return (
    <Screen>
      <Page focusable>
        {program === undefined || device === undefined ? (
          <Text style="base-text">{t('program-details.not-planned')}</Text>
        ) : (
          <PlannedZones key={`${program_id} ${day}`} device={device} program={program} />
        )}
      </Page>
    </Screen>
  );
}

export function ProgramDetailsTitle({ program_id }: ProgramDetailsProps) {
  const program = useRead(['records', 'sprinkler_timer_programs', program_id]);
  const t = useT();
  return <HeaderTitle>{program ? getProgramName(program) : t('programs')}</HeaderTitle>;
}
